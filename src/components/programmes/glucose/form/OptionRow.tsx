/*
 * Draws one option of a list as a row: its icon, a heading with an optional line under it, and a
 * circle that is filled when the option is chosen. The row keeps no state; the list says whether
 * it is selected and what a press does. Icons are looked up by the name that the option carries,
 * and sizes shrink a little on small devices.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BowlIcon } from '@/components/ui/icons/BowlIcon';
import { BurgerIcon } from '@/components/ui/icons/BurgerIcon';
import { EmptyCircleGrayIcon } from '@/components/ui/icons/EmptyCircleGrayIcon';
import { FilledCircleBlueIcon } from '@/components/ui/icons/FilledCircleBlueIcon';
import { MoonIcon } from '@/components/ui/icons/MoonIcon';
import { NoodleBowlIcon } from '@/components/ui/icons/NoodleBowlIcon';
import { SunIcon } from '@/components/ui/icons/SunIcon';
import { VegetableBowlIcon } from '@/components/ui/icons/VegetableBowlIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { GlucoseChoice } from '@/config/tables/glucoseQuestions';
import { isSmallDevice } from '@/helpers/deviceFacts';
import { generateTestID } from '@/helpers/testId';

/**
 * Taken off both sides of every icon and mark: on a small device 18 by 20 becomes 16 by 18, and
 * the mark goes from 14 to 12.
 */
const less = isSmallDevice ? 2 : 0;
const iconStyle = { width: 18 - less, height: 20 - less };
const tallIconStyle = { width: 20 - less, height: 24 - less };

/**
 * The keys must match the icon names in the options. A name that is not here gives undefined, and
 * the row simply starts with its text.
 */
const icons = new Map<string, ReactNode>([
  ['sunIcon', <SunIcon key="sun" style={tallIconStyle} />],
  ['bowlIcon', <BowlIcon key="bowl" style={iconStyle} />],
  ['noodleBowlIcon', <NoodleBowlIcon key="noodles" style={iconStyle} />],
  ['moonIcon', <MoonIcon key="moon" style={tallIconStyle} />],
  ['burgerIcon', <BurgerIcon key="burger" style={iconStyle} />],
  ['vegetableBowlIcon', <VegetableBowlIcon key="vegetables" style={iconStyle} />],
]);

type OptionRowProps = { option: GlucoseChoice; isSelected: boolean; onPress: () => void };

/** One of the options of a list, with a mark that tells whether it is chosen. */
export function OptionRow({ option, isSelected, onPress }: OptionRowProps) {
  const { heading, subheading, icon } = option;
  // The capital letter is needed: JSX would take a lower-case name for a built-in element instead
  // of this variable.
  const Mark = isSelected ? FilledCircleBlueIcon : EmptyCircleGrayIcon;
  return (
    <Touchable
      {...generateTestID(`button-${heading}`)}
      isChosen={isSelected}
      onPress={onPress}
      style={styles.row}
    >
      {icons.get(icon)}
      <View style={styles.texts}>
        <Text style={[styles.heading, isSelected && fonts.IBMPlexSansBold(14)]}>{heading}</Text>
        {!!subheading && <Text style={styles.subheading}>{subheading}</Text>}
      </View>
      <Mark style={styles.mark} />
    </Touchable>
  );
}

/**
 * The automatic left margin pushes the mark to the far end of the row, however short the texts
 * are. The bold font of a chosen row comes after heading in its style array, so it replaces the
 * medium one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  texts: { flexShrink: 1, gap: 2, width: isSmallDevice ? '72%' : '77%' },
  heading: { ...fonts.IBMPlexSansMedium(14), color: colors.Grey1 },
  subheading: { ...fonts.IBMPlexSansRegular(12), lineHeight: 16, color: colors.Grey2 },
  mark: { width: 14 - less, height: 14 - less, marginLeft: 'auto' },
});
