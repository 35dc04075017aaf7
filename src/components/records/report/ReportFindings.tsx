/*
 * Turns a report into rows of values, test by test. Each value gets a verdict from the classifier
 * and the explanation found under the key of test name and parameter name, and its row hands
 * presses back to the callbacks of useTestReport. A report with a reports list gets a folding card
 * per test; any other shows the same body bare. Nothing is kept in state here.
 */
import { StyleSheet, View } from 'react-native';
import { LabTestIcon } from '@/components/ui/icons/LabTestIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { verdictOn } from './classifier';
import { isOwn, resultsOf, testsOf, type Report } from './model';
import { ResultRow } from './ResultRow';
import { TestReportCollapseCard } from './TestReportCollapseCard';
import { keyOf } from './useExplanations';
import type { useTestReport } from './useTestReport';

/**
 * The types follow the hook, and TestReport spreads its whole result in, from which just these
 * four are used.
 */
type ReportFindingsProps = { report: Report } & Pick<
  ReturnType<typeof useTestReport>,
  'explanations' | 'explain' | 'history' | 'isOwnPage'
>;

/**
 * The two sets differ only in letter case, so a change to one must not be copied blindly into the
 * other.
 */
const ids = { history: 'button-barchart', more: 'button-READ MORE' };
const ownIds = { history: 'button-barChart', more: 'button-Read more' };

/** The tests of a report, each with its values. */
export function ReportFindings({ report, isOwnPage, explanations, explain, history }: ReportFindingsProps) {
  return testsOf(report).map((test, at) => {
    const { labTestName } = test;
    const results = resultsOf(test);
    const findings = (
      <View key={at} style={styles.body}>
        <View style={styles.title}>
          <LabTestIcon style={styles.icon} />
          <Text style={styles.heading}>Impressions</Text>
        </View>
        {results.map((value, index) => (
          <ResultRow
            key={index}
            value={value}
            ids={isOwnPage ? ownIds : ids}
            verdict={verdictOn(value, isOwn(test))}
            explanation={explanations.get(keyOf(labTestName, value.parameterName))}
            onExplain={(explanation) => explain(explanation, test)}
            onHistory={
              value.loincCode && report.uhid !== null ? () => history.open(labTestName, value) : undefined
            }
          />
        ))}
      </View>
    );
    // Without a reports list even a test that has no values keeps its heading. With one, a test
    // whose labTestResults is missing or empty yields false, which React draws as nothing.
    if (!report.reports) return findings;
    return (
      !!test.labTestResults?.length && (
        <TestReportCollapseCard key={test.id ?? at} heading={labTestName ?? ''} containerStyle={styles.card}>
          {findings}
        </TestReportCollapseCard>
      )
    );
  });
}

const styles = StyleSheet.create({
  card: { marginTop: 10 },
  body: { paddingTop: 10, paddingBottom: 16, paddingHorizontal: 20 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  heading: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
});
