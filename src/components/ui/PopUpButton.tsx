/*
 * Passes everything on to `TextButton` but fixes the place: `style` is left out of the props and
 * set last.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TextButton } from './TextButton';

/** Ends a `BottomPopUp`. */
export const PopUpButton = (props: Omit<ComponentProps<typeof TextButton>, 'style'>) => (
  <TextButton {...props} style={styles.place} />
);

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end', marginTop: 16, marginRight: 20, paddingVertical: 10 },
});
