import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/config';
import { Translation } from '@/locales';
import { documentFile } from '@/locales/documentFile';
import { space, surface } from '@/theme';
import { LinkButton } from '../Tap';
import { DocumentText } from './DocumentText';
import { DocumentView } from './DocumentView';

/**
 * One of the app's own documents. Android draws its pages as pictures, of which a screen reader learns nothing, so the
 * text is to be had by itself, also in large letters. Without the internet it stands in for the pages.
 */
export const OwnDocument = ({ name, title }: { name: string; title: string }) => {
  const [isText, setText] = useState<boolean>();
  // Whoever has asked for the pages is told why they don't come.
  const standIn = useCallback(() => setText((chosen) => chosen ?? true), []);
  return (
    <View style={surface.fill}>
      <View style={styles.way}>
        <LinkButton
          text={Translation(isText ? 'components_Common_DocumentView_pages' : 'components_Common_DocumentView_text')}
          onPress={() => setText(!isText)}
        />
      </View>
      {isText ? (
        <DocumentView key="text" address={name} title={title} frame={DocumentText} />
      ) : (
        <DocumentView
          address={`${config.contentHost}/resources/${documentFile(name)}`}
          title={title}
          onUnreachable={standIn}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ way: { paddingHorizontal: space.l } });
