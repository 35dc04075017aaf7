/*
 * Lays out its children as a horizontal strip and reports a drag to the page as 'Scrolled', with
 * no item attached. Without `onItemClick` a drag goes unreported. The caller's `style` comes last
 * and can override the gap or direction.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { useDrag } from '@/components/ui/useDrag';
import type { OnItemClick } from '../types';

type CardStripProps = { onItemClick?: OnItemClick; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Cards that are moved sideways, which the page is told. */
export const CardStrip = ({ onItemClick, style, children }: CardStripProps) => (
  <ScrollView
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    {...useDrag({ onDrag: () => onItemClick?.({}, 'Scrolled') })}
    contentContainerStyle={[styles.strip, style]}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ strip: { gap: 12, paddingHorizontal: 16 } });
