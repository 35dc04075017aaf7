import { StyleSheet, View } from 'react-native';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { advice, verdictOf, type Verdict } from './model';

type Scheme = { ground?: string; strong?: string; soft?: string };

const schemes = new Map<string | null | undefined, Scheme>([
  ['ACCEPTABLE', { ground: colors.bgPostMeal, strong: colors.EarthGreen1, soft: colors.EarthGreen3 }],
  ['BORDERLINE', { ground: colors.YELLOW_12, strong: readable.amber, soft: readable.amber }],
  ['OUT_OF_RANGE', { ground: colors.RED_12, strong: colors.RED_2, soft: colors.RED_4 }],
]);

type GlucoseResultCardProps = Verdict & { readingType?: string | null; mealType?: string | null };

/** What the back end makes of a reading. */
export function GlucoseResultCard({ readingType, mealType, ...result }: GlucoseResultCardProps) {
  const { rangeType, bloodGlucose } = result;
  const scheme = schemes.get(rangeType) ?? {};
  const verdict = verdictOf(result);
  const whatToDo = advice.get(verdict);
  const columns = [
    [texts.entryTypeTxt, nameFormater(readingType, 'title')],
    [texts.valueTxt, bloodGlucose ? `${bloodGlucose} ${texts.glucoseUnitTxt}` : ''],
    [texts.mealTypeTxt, nameFormater(mealType, 'title')],
  ];
  return (
    <View style={[styles.card, { backgroundColor: scheme.ground }]}>
      <Text {...generateTestID(texts.addValThankYouTxt)} style={[styles.heading, { color: scheme.soft }]}>
        {texts.addValThankYouTxt}
      </Text>
      {!!verdict && (
        <Text
          {...generateTestID(verdict)}
          role="heading"
          aria-level={2}
          style={[styles.verdict, { color: scheme.strong }]}
        >
          {verdict}
        </Text>
      )}
      {!!whatToDo && <Text style={[styles.advice, { color: scheme.strong }]}>{whatToDo}</Text>}
      <View style={styles.columns}>
        {columns.map(([label, value]) => (
          <View key={label} style={styles.column}>
            <Text style={[styles.value, { color: scheme.strong }]}>{value || texts.dashedLines}</Text>
            <Text style={[styles.label, { color: scheme.soft }]}>{label}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { margin: 16, padding: 16, borderRadius: 6 },
  heading: { ...fonts.IBMPlexSansMedium(12), textAlign: 'center' },
  verdict: { ...fonts.IBMPlexSansBold(20), marginVertical: 8, textAlign: 'center' },
  advice: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, marginBottom: 8, textAlign: 'center' },
  columns: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  column: { alignItems: 'center', gap: 4 },
  value: fonts.IBMPlexSansSemiBold(12),
  label: fonts.IBMPlexSansMedium(12),
});
