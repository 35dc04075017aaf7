/*
 * Draws one day of the site grid: a header with the date, then one cell for each site. A free cell
 * is a radio button that reports the index of its site; any other cell value is itself the text to
 * show and cannot be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { ifKnown } from '@/helpers/text';
import type { Site } from './records';
import type { Day } from './siteGrid';
import { DAY_WIDTH } from './useSiteGrid';

/**
 * The selector gives its site names and arrows this height too, which keeps each name level with
 * its cells.
 */
export const ROW_HEIGHT = 50;

type DayColumnProps = {
  day: Day;
  /**
   * Must have the order of day.cells, and at least as many entries, because a cell finds its site
   * by index alone.
   */
  sites: readonly Site[];
  /** The site that is chosen on this day. */
  selected?: number;
  onChoose: (site: number) => void;
};

/** What is free on a day, site by site. */
export const DayColumn = ({ day, sites, selected, onChoose }: DayColumnProps) => (
  <View style={styles.column}>
    <View style={styles.cell}>
      <Text style={styles.day}>{day.day}</Text>
      <Text style={styles.month}>{day.month}</Text>
    </View>
    {day.cells.map((cell, index) => {
      const site = sites[index]!;
      // The keys come from the site, so ids must differ within a column.
      if (cell !== 'free')
        return (
          <View key={site.id} style={styles.cell}>
            <Text style={styles.taken}>{cell}</Text>
          </View>
        );
      // Undefined matches no index, so a day without a choice shows no mark, while 0 rightly
      // selects the first site.
      const isSelected = index === selected;
      // The capital letter matters: JSX would take a lowercase name for a built-in element.
      const Mark = isSelected ? RadioButtonIcon : RadioButtonUnselectedIcon;
      return (
        <Touchable
          key={site.id}
          role="radio"
          aria-checked={isSelected}
          accessibilityLabel={`${ifKnown`${site.name}, `}${day.day} ${day.month}`}
          onPress={isSelected ? undefined : () => onChoose(index)}
          style={styles.cell}
        >
          <Mark />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  column: { width: DAY_WIDTH },
  cell: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  day: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  month: { ...fonts.IBMPlexSansRegular(11), color: colors.SHERPA_BLUE },
  taken: { ...fonts.IBMPlexSansRegular(11), color: colors.TEXT_LIGHT_BLUE },
});
