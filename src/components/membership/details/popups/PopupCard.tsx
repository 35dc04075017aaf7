/*
 * Lays the content of a popup into a scrolling card over a dimmed screen and passes the close
 * callback on to the overlay.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';

type PopupCardProps = { name: string; children: ReactNode; onClose: () => void };

/** A white card in the upper part of the dimmed screen. */
export function PopupCard({ name, children, onClose }: PopupCardProps) {
  // The hook renders the card again when the window changes, so the top gap stays at 15% of the
  // height: 120 for a window 800 high.
  const { height } = useWindowDimensions();
  return (
    <Overlay
      darkness={0.31}
      name={name}
      ignoresTaps
      onClose={onClose}
      style={[styles.layer, { paddingTop: height * 0.15 }]}
    >
      <ScrollView bounces={false} style={styles.card} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </Overlay>
  );
}

/**
 * Without flexGrow 0 the scroll view would stretch to fill the layer, even around a short text.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-start', paddingBottom: 20 },
  card: { flexGrow: 0, width: '90%', borderRadius: 10, backgroundColor: colors.WHITE },
  content: { gap: 16, padding: 20 },
});
