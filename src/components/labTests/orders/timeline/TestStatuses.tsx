/*
 * Shows a one-line summary of the tests that unfolds into a status for each. The heading is worked
 * out from statusInclusions, while the open part prefers the groups of pending reports and falls
 * back to the flat list when there are none. The open state lives in the view from
 * useTimelineView, so this component keeps none of its own.
 */
import { compact } from 'es-toolkit/array/compact';
import { StyleSheet, View } from 'react-native';
import { OrderStatusBadge } from '@/components/shared/orders/labTests/OrderStatusBadge';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { FoldRow } from './FoldRow';
import { awaitsSecondSample, testsSummary, type TestStatus, type Tracking } from './model';
import type { TimelineView } from './useTimelineView';

/**
 * stepStatus is the step under which the tests stand. It goes to testsSummary, which words a
 * partly completed order differently.
 */
type TestStatusesProps = { tracking: Tracking; stepStatus: string; view: TimelineView };

/** How far each test is. Those whose reports come together stand together. */
export function TestStatuses({ tracking, stepStatus, view }: TestStatusesProps) {
  // The back end's lists may be null or hold null entries. They are dropped first, so that
  // testsSummary counts real tests only.
  const tests = compact(tracking.statusInclusions ?? []);
  const groups = compact(tracking.groupedPendingReportInclusions ?? []);
  // Checked before the groups are used: without tests there is no heading to open them with.
  if (!tests.length) return null;
  return (
    <>
      <Separator />
      <FoldRow
        testID="testStatuses"
        text={testsSummary(tests, stepStatus)}
        isOpen={view.areTestsOpen}
        onPress={view.toggleTests}
      />
      {view.areTestsOpen &&
        (groups.length ? (
          groups.map(({ inclusions, reportTATMessage: message }, index) => (
            <View key={index} style={!!message && styles.group}>
              <TestList tests={compact(inclusions ?? [])} isGroup />
              {!!message && <Text style={styles.message}>{message}</Text>}
            </View>
          ))
        ) : (
          <TestList tests={tests} />
        ))}
    </>
  );
}

/**
 * Tests without a name are left out before the index is given, so a separator stands only between
 * rows that are drawn. With three tests of which the first is nameless, two rows remain and one
 * separator lies between them. Separators are for groups; the flat list has none.
 */
const TestList = ({ tests, isGroup }: { tests: readonly TestStatus[]; isGroup?: boolean }) =>
  tests
    .filter(({ itemName }) => itemName)
    .map((test, index) => (
      <View key={index}>
        {isGroup && index > 0 && <Separator />}
        <View style={styles.test}>
          <Text style={styles.name}>{test.itemName}</Text>
          <View style={styles.status}>
            <OrderStatusBadge titleText={test.orderStatus} customText={awaitsSecondSample(test)} />
          </View>
        </View>
      </View>
    ));

const styles = StyleSheet.create({
  group: { borderWidth: 1, borderRadius: 10, borderColor: colors.SEPARATOR_LINE, overflow: 'hidden' },
  test: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, padding: 8 },
  status: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', minWidth: 70 },
  name: {
    ...fonts.IBMPlexSansRegular(12),
    width: '40%',
    minWidth: 70,
    lineHeight: 18,
    color: colors.SHERPA_BLUE,
  },
  message: {
    ...fonts.IBMPlexSansMedium(11),
    lineHeight: 16,
    padding: 8,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.CARD_BG,
  },
});
