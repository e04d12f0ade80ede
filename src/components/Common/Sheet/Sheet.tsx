import { use, useSyncExternalStore, type ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Translation } from '@/locales';
import { ShownContext } from '@/navigation/useScreenFrame';
import { groupName } from '@/platform/groupName';
import { Modal } from '@/platform/modal';
import { currentAlert, watchAlerts } from '@/state/alerts';
import { Colors, WINDOW_DIMENSIONS, radius, relativeHeight, space, surface } from '@/theme';
import { IconButton, Shield } from '../Tap';
import { Heading } from '../Text';

interface Props {
  title: string;
  onClose: () => void;
  children: ReactNode;
  /** Tall whatever it holds, for content that does its own scrolling, such as a document. */
  tall?: boolean;
  /** Comes up from the lower edge instead of standing in the middle. */
  atFoot?: boolean;
  /** Stays in reach under what scrolls. */
  footer?: ReactNode;
}

/**
 * A card over the page for as long as it is drawn. The cross closes it, and so does the back key before it does
 * anything else. When a link in it opens another scene, it steps aside until its own is back.
 */
export const Sheet = ({ title, onClose, children, tall, atFoot, footer }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const shown = use(ShownContext);
  const alert = useSyncExternalStore(watchAlerts, currentAlert);
  if (!shown) return null;
  return (
    <Modal transparent visible animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <KeyboardAvoidingView behavior="padding" style={[surface.backdrop, atFoot && styles.low, { paddingTop: top }]}>
        <View
          role="dialog"
          aria-label={groupName(title)}
          style={[styles.card, atFoot && [styles.atFoot, { paddingBottom: bottom }], tall && styles.tall]}
        >
          <View style={styles.header}>
            <Heading style={styles.title}>{title}</Heading>
            <IconButton
              icon="close"
              label={Translation('component_key_CLOSE')}
              color={Colors.GREY_24}
              onPress={onClose}
            />
          </View>
          {tall ? (
            children
          ) : (
            <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
              {children}
            </ScrollView>
          )}
          {footer && <View style={styles.footer}>{footer}</View>}
          {/* An alert can lie over it, whose own shield would be beneath. */}
          <Shield after={alert} />
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
};

const TALLEST = relativeHeight(1.2);

const styles = StyleSheet.create({
  card: {
    width: '94%',
    maxWidth: 520,
    maxHeight: TALLEST,
    // Gives way to the keyboard.
    flexShrink: 1,
    backgroundColor: Colors.WHITE,
    borderRadius: radius.l,
    overflow: 'hidden',
  },
  tall: { height: TALLEST },
  low: { justifyContent: 'flex-end' },
  atFoot: { width: '100%', maxWidth: WINDOW_DIMENSIONS.WIDTH, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  header: { ...surface.row, paddingLeft: space.l, paddingRight: space.s, paddingVertical: space.s },
  title: { flex: 1, paddingVertical: space.s },
  content: { paddingHorizontal: space.l, paddingBottom: space.l, gap: space.m },
  footer: { ...surface.padded, borderTopWidth: 1, borderTopColor: Colors.WHISPER },
});
