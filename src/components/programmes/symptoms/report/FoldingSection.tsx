/*
 * Draws a card whose head folds and unfolds its children. Each section keeps its own state, so
 * closing one leaves the others as they are.
 */
import { useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlackArrowDown } from '@/components/ui/icons/BlackArrowDown';
import { BlackArrowUp } from '@/components/ui/icons/BlackArrowUp';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { texts } from './texts';

type FoldingSectionProps = { title: string; Icon: ComponentType<IconProps>; children: ReactNode };

/** A part of the report, open until its head is pressed. */
export function FoldingSection({ title, Icon, children }: FoldingSectionProps) {
  // Closing removes the children from the tree instead of hiding them, so what they hold in state
  // is lost: a condition unfolded inside comes back as it first was when the section opens again.
  const [isOpen, setIsOpen] = useState(true);
  // The capital matters: JSX takes a lower-case name for a built-in element, not for this
  // variable.
  const Arrow = isOpen ? BlackArrowUp : BlackArrowDown;
  return (
    <View style={styles.card}>
      <Touchable
        {...generateTestID(`button-${title}`)}
        accessibilityLabel={title}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.head}
      >
        <Icon style={styles.icon} resizeMode="contain" />
        <Text style={[texts.heading, styles.title]}>{title}</Text>
        <Arrow style={styles.arrow} resizeMode="contain" />
      </Touchable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

/**
 * The title takes the free width, which keeps the arrow at the far end.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, paddingHorizontal: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  icon: { width: 24, height: 24 },
  title: { flex: 1 },
  arrow: { width: 16, height: 16 },
  content: { gap: 12, paddingBottom: 12 },
});
