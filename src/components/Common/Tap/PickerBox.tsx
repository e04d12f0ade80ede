/*
 * Draws a bordered row of content and an icon on top of Tap, and leaves the picking and its state
 * to the caller.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/assets/images/icons/Icon';
import { Colors, radius, space, surface } from '@/theme';
import { Tap } from './Tap';

/**
 * No style can be passed, as the box sets its own; children must be plain nodes, since they go
 * into a View and not to Pressable, which would also take a function.
 */
type Props = Omit<ComponentProps<typeof Tap>, 'style' | 'children'> & { icon: IconName; children: ReactNode };

/** Looks like a field, shows what was picked, and opens whatever there is to pick from. */
export const PickerBox = ({ icon, children, ...tap }: Props) => (
  <Tap {...tap} style={styles.box}>
    <View style={surface.fill}>{children}</View>
    <Icon name={icon} size={22} color={Colors.GREY_24} />
  </Tap>
);

const styles = StyleSheet.create({
  box: {
    ...surface.row,
    alignSelf: 'stretch',
    gap: space.s,
    borderWidth: 1.5,
    borderColor: Colors.SUVA_GREY,
    borderRadius: radius.m,
    backgroundColor: Colors.WHITE,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
});
