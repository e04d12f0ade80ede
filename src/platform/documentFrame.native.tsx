/*
 * Draws a PDF and tells its parent through onReport whether it loaded or failed. A pressed link
 * goes to openLink, which turns away all but web, phone and mail addresses and answers false
 * rather than throwing.
 */
import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import { Colors } from '@/theme';
import type { DocumentFrameProps } from './documentFrame.types';
import { openLink } from './links';

/** A document once read stays on the phone and opens without a network. */
export const DocumentFrame = ({ address, title, onReport }: DocumentFrameProps) => (
  <View aria-label={title} style={styles.pages}>
    <Pdf
      source={{ uri: address, cache: true }}
      trustAllCerts={false}
      fitPolicy={0}
      style={styles.pages}
      onLoadComplete={() => onReport('shown')}
      onError={() => onReport('unreachable')}
      onPressLink={(link) => void openLink(link)}
    />
  </View>
);

const styles = StyleSheet.create({ pages: { flex: 1, backgroundColor: Colors.WHITE } });
