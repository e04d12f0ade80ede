import { useCallback } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useBackKey } from '@/navigation/useScene';
import { IconButton } from '@/components/Common/Tap';
import { Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, WINDOW_DIMENSIONS, radius, space, surface } from '@/theme';
import { DocumentView } from './DocumentView';
import { MythFact } from './MythFact';
import type { ShownResource } from './useOpenResource';

/** A large card over the page. Back closes the card before anything else. */
export const ResourceModal = ({ resource, onClose }: { resource: ShownResource; onClose: () => void }) => {
  useBackKey(
    useCallback(() => {
      onClose();
      return true;
    }, [onClose]),
  );
  const isQuiz = resource.type === 'Myth or Fact';
  const title = isQuiz ? Translation('components_Home_ResourceCard_ResourceCard_1') : resource.title;
  return (
    <Modal transparent visible animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <View style={surface.backdrop}>
        <View role="dialog" aria-label={title} style={styles.card}>
          <View style={styles.header}>
            <Heading style={styles.title}>{title}</Heading>
            <IconButton
              icon="close"
              label={Translation('component_key_CLOSE')}
              color={Colors.GREY_24}
              onPress={onClose}
            />
          </View>
          {isQuiz ? <MythFact {...resource} /> : <DocumentView address={resource.pdfLink} title={title} />}
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '94%',
    maxWidth: 520,
    height: Math.round(WINDOW_DIMENSIONS.HEIGHT / 1.2),
    backgroundColor: Colors.WHITE,
    borderRadius: radius.l,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: space.l,
    paddingRight: space.s,
    paddingVertical: space.s,
  },
  title: { flex: 1 },
});
