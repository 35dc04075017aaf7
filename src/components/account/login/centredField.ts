import { StyleSheet } from 'react-native';

/** Lays a floating label over the middle of its field. */
export const centred = StyleSheet.create({
  label: { left: 0, right: 0, textAlign: 'center' },
  text: { textAlign: 'center', paddingRight: 11 },
});
