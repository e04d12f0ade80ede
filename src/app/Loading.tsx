import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

/** Most starts are over before a text could be read; then none is drawn. */
const PATIENCE = 1000;

/** Stands before any text or theme is there, so it brings its own. */
export const Loading = () => {
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return <View style={styles.page}>{isLate && <Text allowFontScaling={false}>Loading ...</Text>}</View>;
};

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
