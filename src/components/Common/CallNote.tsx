import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Colors, radius, space, surface, text } from '@/theme';
import { AppText, Callable } from './Text';

/** Says whom to call when a page is not the help that is needed now. Its numbers can be tapped. */
export const CallNote = ({ children }: { children: string }) => (
  <View style={styles.box}>
    <Icon name="phone" size={20} color={Colors.GREY_24} />
    <AppText style={[text.small, surface.fill, { color: Colors.GREY_24 }]}>
      <Callable>{children}</Callable>
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: space.s,
    backgroundColor: Colors.MISTY_ROSE,
    borderRadius: radius.m,
    padding: space.s + space.xs,
  },
});
