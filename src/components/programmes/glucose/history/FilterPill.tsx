/*
 * Draws a rounded button that keeps no state of its own. The parent owns isOpen, which drives the
 * expanded state for screen readers as well as the border, the font weight and the arrow.
 */
import { StyleSheet } from 'react-native';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

type FilterPillProps = { text: string; isOpen: boolean; onPress: () => void };

/** Tells what the readings are narrowed to, and opens the choice. */
export const FilterPill = ({ text, isOpen, onPress }: FilterPillProps) => (
  <Touchable aria-expanded={isOpen} onPress={onPress} style={[styles.pill, isOpen && styles.open]}>
    <Text style={[styles.text, isOpen && fonts.IBMPlexSansBold(12)]}>{text}</Text>
    <DownArrow style={[styles.arrow, isOpen && styles.up]} />
  </Touchable>
);

/**
 * The radius is half the height, which makes the ends round. As the height is fixed, the thicker
 * border of the open pill does not move what lies below it.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.Grey4,
  },
  open: { borderWidth: 2 },
  text: { ...fonts.IBMPlexSansMedium(12), color: colors.Grey1 },
  arrow: { width: 12, height: 12 },
  up: { transform: [{ rotate: '180deg' }] },
});
