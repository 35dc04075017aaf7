/*
 * Draws one radio row with its mark and, while it is chosen, the content that belongs to it. The
 * row is controlled: a press is only reported, and the parent keeps the choice and sees to it that
 * one row at a time is chosen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleCheckIcon } from '@/components/ui/icons/CircleCheckIcon';
import { CircleUncheckIcon } from '@/components/ui/icons/CircleUncheckIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type ChoiceRowProps = {
  title: string;
  testID: string;
  isChosen: boolean;
  /**
   * Also called when the row is already chosen.
   */
  onPress: () => void;
  /** A line parts it from what follows. */
  isRuled?: boolean;
  /** Shown while the row is chosen. */
  children?: ReactNode;
};

/** One of several things of which one is chosen. */
export function ChoiceRow({ title, testID, isChosen, onPress, isRuled, children }: ChoiceRowProps) {
  const Mark = isChosen ? CircleCheckIcon : CircleUncheckIcon;
  // The children stand outside the touchable, so a press on a button among them is not a press on
  // the row. They are unmounted when another row is chosen, so what must outlast that, such as the
  // typed text in `CancelReasons`, has to be kept by the parent.
  return (
    <View style={isRuled && styles.ruled}>
      <Touchable
        {...generateTestID(testID)}
        accessibilityLabel={title}
        role="radio"
        aria-checked={isChosen}
        onPress={onPress}
        style={styles.row}
      >
        <Text style={styles.title}>{title}</Text>
        <Mark style={styles.mark} />
      </Touchable>
      {isChosen && children && <View style={styles.more}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  ruled: { borderBottomWidth: 1, borderBottomColor: colors.SEPARATOR_LINE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
  },
  title: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  mark: { width: 20, height: 20 },
  more: { gap: 12, paddingBottom: 16 },
});
