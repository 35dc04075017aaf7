/*
 * Draws a title row that can be pressed and, while it is open, the content below it. It keeps no
 * state: the parent passes isOpen and has to change it when onPress is called, which also lets the
 * parent decide how many rows are open at once.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrowUpGreen } from '@/components/ui/icons/ArrowUpGreen';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type AccordionProps = {
  title: string;
  isOpen: boolean;
  onPress: () => void;
  /**
   * Hides the arrow alone; the row can still be pressed and still tells screen readers whether it
   * is expanded.
   */
  showDropdownIcon: boolean;
  /**
   * Mounted only while the row is open, so state held inside is lost on closing and must live
   * further up if it is to last.
   */
  children: ReactNode;
};

/** A row that shows what belongs to it while it is open. */
export function Accordion({ title, isOpen, onPress, showDropdownIcon, children }: AccordionProps) {
  const Arrow = isOpen ? ArrowUpGreen : DownArrow;
  return (
    <>
      <Touchable
        {...generateTestID(`button-filter-${title}`)}
        accessibilityLabel={title}
        aria-expanded={isOpen}
        onPress={onPress}
        style={[styles.row, isOpen && styles.openRow]}
      >
        <Text style={[styles.title, isOpen && styles.openTitle]}>{title}</Text>
        {showDropdownIcon && <Arrow style={styles.arrow} />}
      </Touchable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    borderBottomWidth: 1,
    borderBottomColor: colors.SEPARATOR_LINE,
  },
  openRow: { borderBottomColor: colors.APP_GREEN },
  title: { ...fonts.IBMPlexSansRegular(13), flex: 1, color: colors.SHERPA_BLUE },
  openTitle: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_GREEN },
  arrow: { width: 18, height: 18 },
  content: { paddingLeft: 8 },
});
