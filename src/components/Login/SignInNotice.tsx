import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackKey } from '@/navigation/useScene';
import { HtmlText } from '@/components/Common/HtmlText';
import { IconButton, Tap } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { openLink } from '@/platform/links';
import { Colors, WINDOW_DIMENSIONS, inkOn, radius, relativeHeight, space, surface } from '@/theme';
import { NEED_TO_SIGN_IN_MODAL } from './data';

export const SignInNotice = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  const { title, HTMLContent, linkText, linkURL } = NEED_TO_SIGN_IN_MODAL;
  useBackKey(() => {
    if (isVisible) onClose();
    return isVisible;
  });
  return (
    <Modal transparent visible={isVisible} animationType="slide" onRequestClose={onClose}>
      <View style={[surface.backdrop, styles.atFoot]}>
        <View role="dialog" aria-label={title} style={[styles.panel, { paddingBottom: bottom + space.l }]}>
          <View style={surface.row}>
            <Heading style={surface.fill}>{title}</Heading>
            <IconButton icon="close" label={Translation('component_key_CLOSE')} onPress={onClose} />
          </View>
          <ScrollView contentContainerStyle={styles.texts}>
            <HtmlText html={HTMLContent} ground={Colors.WHITE_SMOKE} />
            <Tap role="link" aria-label={linkText} onPress={() => void openLink(linkURL)}>
              <AppText style={styles.link}>{linkText}</AppText>
            </Tap>
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  atFoot: { justifyContent: 'flex-end' },
  panel: {
    width: WINDOW_DIMENSIONS.WIDTH,
    minHeight: relativeHeight(2),
    maxHeight: relativeHeight(1.2),
    padding: space.l,
    backgroundColor: Colors.WHITE_SMOKE,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
  },
  texts: { gap: space.m, paddingVertical: space.s },
  link: { color: inkOn(Colors.WHITE_SMOKE, Colors.BB_VIOLET), textDecorationLine: 'underline' },
});
