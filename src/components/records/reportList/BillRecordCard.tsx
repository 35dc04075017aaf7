/*
 * Draws the tests of one hospital bill as a card: number and date above, a row for each test with
 * results, the site and a download button below. What concerns the whole bill is read from its
 * first entry, while each row reads its own. The card keeps no state; presses go up through the
 * two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { HospitalUploadPhrIcon } from '@/components/ui/icons/HospitalUploadPhrIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { doctorTitled } from '@/helpers/text';
import { tagName } from '../parts/cardTexts';
import { TagView } from '../parts/TagView';
import { nameOf, testsOf } from '../report/model';
import { dateText } from './cardTexts';
import { idOf, type ListedReport, type ReportEntry } from './model';

type BillRecordCardProps = {
  /**
   * Needs at least one entry, because the head of the card reads the first without a check.
   */
  testReportItems: ReportEntry[];
  /** The list shows the records of the whole family, so each card names whose it is. */
  allProfileSelected: boolean;
  /**
   * Gets the report of the pressed row alone.
   */
  onHealthCardPress: (report: ListedReport) => void;
  /**
   * Gets the whole bill, with the tests that have no row because they lack results.
   */
  onDownloadLabTestReports: (bill: ReportEntry[]) => void;
};

/**
 * For a single test `testsOf` has already looked for results, but the tests of a document come
 * from it unchecked, so their lists are checked here. One test with results is enough to keep the
 * row.
 */
const hasResults = ({ data }: ReportEntry) =>
  testsOf(data).some(({ labTestResults }) => labTestResults?.length);

/** The tests of one hospital bill. */
export function BillRecordCard(props: BillRecordCardProps) {
  const { testReportItems: bill, allProfileSelected } = props;
  // Where entries of a bill differ in these fields, the first one wins. `first` keeps the
  // remaining fields, from which the date is made.
  const { billNo, userName, siteDisplayName, ...first } = bill[0]!.data;
  const date = dateText(first);
  // An empty name falls back as well, which `??` would let through.
  const site = siteDisplayName || 'N/A';
  // Also spoken with the download button, so that the buttons of several cards can be told apart.
  const title = billNo ? `Bill No: ${billNo}` : 'Hospital Record';
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.small}>{date}</Text>
      </View>
      {bill.filter(hasResults).map((entry) => {
        // Only the first match is replaced, and its space goes too: 'Dr. X' becomes 'DR.X'. An
        // empty text stays empty, and the row then shows a non-breaking space, which keeps its
        // second line as high as in the other rows.
        const doctor = doctorTitled(entry.data.labTestRefferedBy).replace('Dr. ', 'DR.');
        return (
          <Touchable
            {...generateTestID(`button-${nameOf(entry.data)}`)}
            key={idOf(entry)}
            onPress={() => props.onHealthCardPress(entry.data)}
            style={styles.test}
          >
            <View style={styles.fill}>
              <Text numberOfLines={1} style={styles.name}>
                {nameOf(entry.data)}
              </Text>
              <Text {...generateTestID(doctor)} numberOfLines={1} style={styles.small}>
                {doctor || '\u00A0'}
              </Text>
            </View>
            <ArrowRight />
          </Touchable>
        );
      })}
      <View style={styles.foot}>
        <HospitalUploadPhrIcon />
        <Text numberOfLines={1} style={styles.site}>
          {site}
        </Text>
        <Touchable
          {...generateTestID('button-DOWNLOAD')}
          accessibilityLabel={`DOWNLOAD ${title}`}
          hitSlop={12}
          onPress={() => props.onDownloadLabTestReports(bill)}
        >
          <Text style={styles.download}>DOWNLOAD</Text>
        </Touchable>
      </View>
      {allProfileSelected && !!userName && (
        <View style={styles.tag}>
          <TagView shortName={tagName(userName)} isHiglighterAvailable />
        </View>
      )}
    </View>
  );
}

const line = 'rgba(2, 71, 91, 0.2)';

/**
 * The tag stands 12 above the card's top edge, just as far as the card's vertical margin reaches,
 * and lets touches through to what lies beneath. In the head and the foot `flex: 1` with a
 * `minWidth` lets long texts shrink beside their neighbours; the site keeps at least 90, and the
 * row wraps when even that does not fit.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginVertical: 12, paddingHorizontal: 16 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: line,
  },
  title: {
    ...fonts.IBMPlexSansSemiBold(16),
    flex: 1,
    minWidth: 0,
    lineHeight: 22,
    color: colors.SHERPA_BLUE,
  },
  test: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingVertical: 10,
    borderBottomWidth: 0.5,
    borderBottomColor: line,
  },
  fill: { flex: 1 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  small: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingVertical: 14 },
  site: { ...fonts.IBMPlexSansRegular(12), flex: 1, minWidth: 90, color: colors.SHERPA_BLUE },
  download: { ...fonts.IBMPlexSansBold(13), color: colors.APP_GREEN },
  tag: { position: 'absolute', top: -12, right: 16, pointerEvents: 'none' },
});
