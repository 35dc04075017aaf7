import { StyleSheet, View } from 'react-native';
import { LabTestIcon } from '@/components/ui/icons/LabTestIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { CollapseCard } from '../parts/CollapseCard';
import { resultsOf, testsOf, type Report } from './model';
import { ResultRow } from './ResultRow';
import { keyOf } from './useExplanations';
import type { useSelfReport } from './useSelfReport';

type ReportFindingsProps = { report: Report } & Pick<
  ReturnType<typeof useSelfReport>,
  'explanations' | 'explain' | 'history'
>;

/** The tests of a report, each with its values. */
export function ReportFindings({ report, explanations, explain, history }: ReportFindingsProps) {
  return testsOf(report).map((test, at) => {
    const { labTestName } = test;
    const results = resultsOf(test);
    if (!results.length) return null;
    return (
      <CollapseCard key={test.id ?? at} heading={labTestName ?? ''} containerStyle={styles.card}>
        <View style={styles.body}>
          <View style={styles.title}>
            <LabTestIcon style={styles.icon} />
            <Text style={styles.heading}>Impressions</Text>
          </View>
          {results.map((value, index) => (
            <ResultRow
              key={index}
              value={value}
              explanation={explanations.get(keyOf(labTestName, value.parameterName))}
              onExplain={(explanation) => explain(explanation, test)}
              onHistory={
                value.loincCode && report.uhid !== null ? () => history.open(labTestName, value) : undefined
              }
            />
          ))}
        </View>
      </CollapseCard>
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
