import { StyleSheet, Text, View } from 'react-native';

/** Stands before any text or theme is there, so it brings its own. */
export const Loading = () => (
  <View style={styles.page}>
    <Text allowFontScaling={false}>Loading ...</Text>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
