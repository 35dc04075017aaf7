import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** A dashed line. */
export function Divider() {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.clip, { marginTop: width * 0.02 }]}>
      <View style={styles.dashes} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Phones can dash only a whole border: two lines, of which the lower one is cut off.
  clip: { height: 1, overflow: 'hidden' },
  dashes: { height: 2, borderWidth: 2, borderStyle: 'dashed', borderColor: 'rgba(2, 71, 91, 0.3)' },
});
