/*
 * Wraps its children in a card that starts open and keeps for itself whether it is open.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { viewStyles } from '@/components/ui/theme';
import { CollapseCard } from '../parts/CollapseCard';

/** What a doctor has found and advised, folded away into a card. */
export function DetailedFindings({ children }: { children: ReactNode }) {
  // CollapseCard calls onPress with the state it should take next, so the setter can be passed as
  // it is. A true collapse means that the content shows.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <CollapseCard
      heading="DETAILED FINDINGS"
      collapse={isOpen}
      onPress={setIsOpen}
      containerStyle={!isOpen && styles.card}
    >
      {children}
    </CollapseCard>
  );
}

const styles = StyleSheet.create({ card: { ...viewStyles.cardViewStyle, margin: 20 } });
