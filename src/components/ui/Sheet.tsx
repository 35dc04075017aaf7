import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from './Overlay';
import { viewStyles } from './theme';
import { useWindowEdges } from './windowEdges';

/** Content that rises from the bottom over the dimmed screen. Draw it only while it is open. */
export function Sheet({ children, style, ...overlay }: ComponentProps<typeof Overlay>) {
  const { bottom } = useWindowEdges();
  return (
    <Overlay {...overlay} style={styles.layer}>
      <View style={[styles.sheet, style, { paddingBottom: 16 + bottom }]}>{children}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: { ...viewStyles.sheet, padding: 16 },
});
