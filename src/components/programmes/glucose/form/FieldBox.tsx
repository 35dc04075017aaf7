/*
 * Draws one form field as a pressable box: an icon, the chosen text, an arrow and, once filled, a
 * small heading on the top border. It holds no state, so whether it is open, disabled or missing
 * is decided by the parent. A press is only handed on through onPress, and the new value comes
 * back later as text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DatePrickIcon } from '@/components/ui/icons/DatePrickIcon';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { GapTimeIcon } from '@/components/ui/icons/GapTimeIcon';
import { KindEntryIcon } from '@/components/ui/icons/KindEntryIcon';
import { MealDetailsIcon } from '@/components/ui/icons/MealDetailsIcon';
import { MealTypeIcon } from '@/components/ui/icons/MealTypeIcon';
import { TimePrickIcon } from '@/components/ui/icons/TimePrickIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { Field } from './model';

const iconStyle = { width: 18, height: 18 };

/**
 * Keyed by Field number. An id without an entry, such as VALUE, gives undefined, and the box is
 * then drawn without an icon.
 */
const icons = new Map<number, ReactNode>([
  [Field.KIND, <KindEntryIcon key="kind" style={iconStyle} />],
  [Field.MEAL, <MealTypeIcon key="meal" style={iconStyle} />],
  [Field.DETAILS, <MealDetailsIcon key="details" style={iconStyle} />],
  [Field.GAP, <GapTimeIcon key="gap" style={iconStyle} />],
  [Field.DAY, <DatePrickIcon key="day" style={iconStyle} />],
  [Field.TIME, <TimePrickIcon key="time" style={iconStyle} />],
]);

type FieldBoxProps = {
  id: number;
  heading: string;
  /**
   * Empty while nothing is chosen. The heading then stands in as a grey placeholder and the small
   * label is left out, so the heading is not shown twice.
   */
  text: string;
  isOpen: boolean;
  /**
   * Takes the handler away altogether, besides fading the box and telling screen readers.
   */
  isDisabled: boolean;
  isMissing: boolean;
  onPress: () => void;
};

/** A field whose value is chosen elsewhere. */
export function FieldBox({ id, heading, text, isOpen, isDisabled, isMissing, onPress }: FieldBoxProps) {
  return (
    <Touchable
      {...generateTestID(`button-${heading}`)}
      accessibilityLabel={text ? `${heading}, ${text}` : heading}
      aria-expanded={isOpen}
      aria-disabled={isDisabled}
      onPress={isDisabled ? undefined : onPress}
      style={[styles.box, isMissing && styles.missing, isDisabled && styles.disabled]}
    >
      {icons.get(id)}
      <View style={styles.divider} />
      <Text numberOfLines={2} style={[styles.text, !text && styles.placeholder]}>
        {text || heading}
      </Text>
      <DownArrow style={styles.arrow} />
      {!!text && <Text style={styles.label}>{heading}</Text>}
    </Touchable>
  );
}

/**
 * The order in the box's style array matters: missing comes after box, so its red border colour
 * wins over the grey one.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 48,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.Grey4,
  },
  missing: { borderColor: colors.RED_BORDER },
  disabled: { opacity: 0.3 },
  divider: { width: 1, height: 20, backgroundColor: colors.Grey4 },
  text: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 15, color: colors.Grey1 },
  placeholder: { color: colors.Grey3 },
  arrow: { width: 14, height: 14 },
  label: {
    ...fonts.IBMPlexSansRegular(10),
    position: 'absolute',
    top: -8,
    left: 10,
    paddingHorizontal: 4,
    color: colors.Grey2,
    backgroundColor: colors.WHITE,
  },
});
