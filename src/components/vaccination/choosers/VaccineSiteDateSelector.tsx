/*
 * Lays sites against days: the names stand in a fixed column on the left, and the days scroll
 * sideways beside them as one DayColumn each. An outer vertical scroll moves both together, so
 * names and cells stay level. The hook useSiteGrid supplies the grid, the selection and the
 * scrolling, and this component only draws them and passes presses on as a pair of day and site
 * index. An empty site list leaves the grid without rows and adds a hint to change vaccine or
 * city.
 */
import { StyleSheet, View } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import { ArrowLeft } from '@/components/ui/icons/ArrowLeft';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { vaccineBooking } from '@/config/strings/vaccination';
import { DayColumn, ROW_HEIGHT } from './DayColumn';
import { PayerStrip } from './PayerStrip';
import type { Site } from './records';
import type { Chosen } from './siteGrid';
import { DAY_WIDTH, useSiteGrid, type SiteReports } from './useSiteGrid';

type VaccineSiteDateSelectorProps = SiteReports & {
  /**
   * Its order fixes the rows: the index of a site here is also the index of its cell on every day.
   */
  siteList: readonly Site[];
  /** The choice of site and day that was made when the selector was last on the page. */
  chosen: Chosen;
  /**
   * Decides whether the choice of payer appears at all; isRetail and onRetailChanged matter only
   * then.
   */
  showFilterStrip: boolean;
  isRetail: boolean;
  onRetailChanged: (isRetail: boolean) => void;
  /**
   * City and vaccine type serve only the text shown when there are no sites; nothing is filtered
   * by them here.
   */
  city: string;
  vaccineType: string;
};

/** Sites by days. Other sites need another selector: give it a key. */
export function VaccineSiteDateSelector(props: VaccineSiteDateSelectorProps) {
  const { siteList, chosen, showFilterStrip, isRetail, onRetailChanged, city, vaccineType } = props;
  // The whole props go in because they carry the report callbacks. The days ref ties the hook to
  // the horizontal list. As every column has the same width, day 3 starts at 3 times DAY_WIDTH, so
  // the list can reach a day it has not drawn yet. The selection is also passed as extraData,
  // since the grid alone would not tell the list to redraw its marks.
  const { grid, selected, days, choose, ...scrolling } = useSiteGrid(siteList, chosen, props);
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {vaccineBooking.select_a_hospital_clininc}
      </Text>
      {showFilterStrip && <PayerStrip isRetail={isRetail} onRetailChanged={onRetailChanged} />}
      <ScrollView nestedScrollEnabled style={styles.grid}>
        <View style={styles.columns}>
          <View style={styles.sites}>
            <Touchable
              accessibilityLabel="Earlier days"
              onPress={scrolling.showEarlier}
              style={[styles.arrow, styles.earlier]}
            >
              <ArrowLeft />
            </Touchable>
            {siteList.map(({ id, name, city: place }) => (
              <View key={id} style={styles.site}>
                <Text numberOfLines={3} style={[styles.name, nameSize(name)]}>
                  {name}
                </Text>
                <Text numberOfLines={1} style={styles.place}>
                  {place}
                </Text>
              </View>
            ))}
          </View>
          <FlatList
            ref={days}
            horizontal
            showsHorizontalScrollIndicator={false}
            data={grid}
            extraData={selected}
            keyExtractor={({ date }) => date}
            getItemLayout={(_, index) => ({ length: DAY_WIDTH, offset: DAY_WIDTH * index, index })}
            renderItem={({ item, index }) => (
              <DayColumn
                day={item}
                sites={siteList}
                selected={selected?.day === index ? selected.site : undefined}
                onChoose={(site) => choose({ day: index, site })}
              />
            )}
          />
          <Touchable accessibilityLabel="Later days" onPress={scrolling.showLater} style={styles.arrow}>
            <ArrowRight />
          </Touchable>
        </View>
      </ScrollView>
      {!siteList.length && (
        <Text style={styles.none}>
          {`Vaccine ${vaccineType} is not available in  ${city}  for now.\nPlease change your vaccine or city preference to see available slots.`}
        </Text>
      )}
    </View>
  );
}

/** A long name is written smaller, so that it fits its row. */
function nameSize(name: string | null | undefined) {
  // A missing name counts as length 0 and keeps the normal size.
  const { length } = name ?? '';
  // The longer limit is tested first, as such a name would pass the other test too. A name of 51
  // characters gets size 6, one of 31 to 50 gets size 9, and one of 30 yields false, which a style
  // array ignores.
  if (length > 50) return { fontSize: 6, lineHeight: 8 };
  return length > 30 && { fontSize: 9, lineHeight: 11 };
}

/**
 * Arrows are as high as a day's header cell, so the first site starts level with the first row of
 * cells.
 */
const styles = StyleSheet.create({
  card: viewStyles.pageCard,
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  grid: { maxHeight: 400, marginTop: 8 },
  columns: { flexDirection: 'row' },
  sites: { width: '36%', borderRightWidth: 1, borderColor: colors.SEPARATOR_LINE },
  arrow: { width: 28, height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  earlier: { alignSelf: 'flex-end' },
  site: { height: ROW_HEIGHT, justifyContent: 'center', paddingRight: 4 },
  name: { ...fonts.IBMPlexSansMedium(12), lineHeight: 15, color: colors.SHERPA_BLUE },
  place: { ...fonts.IBMPlexSansRegular(10), color: colors.SHERPA_BLUE },
  none: { ...fonts.IBMPlexSansRegular(12), marginTop: 12, lineHeight: 18, color: colors.SHERPA_BLUE },
});
