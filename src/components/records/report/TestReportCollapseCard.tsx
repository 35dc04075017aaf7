/*
 * Wraps CollapseCard with an open state of its own, so tests fold independently.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CollapseCard, type CollapseCardProps } from '../parts/CollapseCard';

/**
 * Leaves out what the card sets itself.
 */
type TestReportCollapseCardProps = Omit<CollapseCardProps, 'collapse' | 'onPress' | 'buttonID'>;

/** One test of a report, which folds away by itself. */
export function TestReportCollapseCard({ labelViewStyle, ...card }: TestReportCollapseCardProps) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <CollapseCard
      {...card}
      buttonID="button-collapse"
      collapse={isOpen}
      onPress={setIsOpen}
      labelViewStyle={[!isOpen && styles.closed, labelViewStyle]}
    />
  );
}

/**
 * Placed before the caller's labelViewStyle, which can therefore override it.
 */
const styles = StyleSheet.create({ closed: { borderBottomWidth: 0 } });
