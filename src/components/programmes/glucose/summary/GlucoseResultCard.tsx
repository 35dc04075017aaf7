/*
 * Shows a saved reading as a coloured card with a thank-you line, a verdict and three columns for
 * the entry type, the value and the meal. The range type picks the colours from a map, while
 * verdictOf picks the wording from the range type, the deviation and the value. Without a known
 * range type the card still shows its columns, but has no verdict and no colours of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { nameFormater } from '@/helpers/text';
import { verdictOf, type Verdict } from './model';

type Scheme = { ground?: string; heading?: string; verdict?: string; figure?: string; label?: string };

/**
 * The keys are the range types that verdictOf tells apart, so colours and wording have to be
 * extended together.
 */
const schemes = new Map<string | null | undefined, Scheme>([
  [
    'ACCEPTABLE',
    {
      ground: colors.bgPostMeal,
      heading: colors.EarthGreen4,
      verdict: colors.EarthGreen1,
      figure: colors.EarthGreen3,
      label: colors.EarthGreen4,
    },
  ],
  [
    'BORDERLINE',
    {
      ground: colors.YELLOW_12,
      heading: colors.YELLOW_5,
      verdict: colors.YELLOW_3,
      figure: colors.YELLOW_3,
      label: colors.YELLOW_4,
    },
  ],
  [
    'OUT_OF_RANGE',
    {
      ground: colors.RED_12,
      heading: colors.RED_9,
      verdict: colors.RED_2,
      figure: colors.RED_2,
      label: colors.RED_4,
    },
  ],
]);

type GlucoseResultCardProps = Verdict & { readingType?: string | null; mealType?: string | null };

/** What the back end makes of a reading. */
export function GlucoseResultCard({ readingType, mealType, ...result }: GlucoseResultCardProps) {
  // The rest object is kept whole because verdictOf also needs deviationType, to tell a low value
  // from a high one.
  const { rangeType, bloodGlucose } = result;
  // An empty scheme leaves each colour undefined, so the styles below it apply unchanged.
  const scheme = schemes.get(rangeType) ?? {};
  const verdict = verdictOf(result);
  // Pairs of a label and a value. The label is also the React key, so the three must differ. A
  // value of 110 is shown with its unit, while null or 0 becomes an empty text and is drawn as
  // dashes.
  const columns = [
    [texts.entryTypeTxt, nameFormater(readingType, 'title')],
    [texts.valueTxt, bloodGlucose ? `${bloodGlucose} ${texts.glucoseUnitTxt}` : ''],
    [texts.mealTypeTxt, nameFormater(mealType, 'title')],
  ];
  return (
    <View style={[styles.card, { backgroundColor: scheme.ground }]}>
      <Text style={[styles.heading, { color: scheme.heading }]}>{texts.addValThankYouTxt}</Text>
      {!!verdict && (
        <Text role="heading" aria-level={2} style={[styles.verdict, { color: scheme.verdict }]}>
          {verdict}
        </Text>
      )}
      <View style={styles.columns}>
        {columns.map(([label, value]) => (
          <View key={label} style={styles.column}>
            <Text style={[styles.value, { color: scheme.figure }]}>{value || texts.dashedLines}</Text>
            <Text style={[styles.label, { color: scheme.label }]}>{label}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { margin: 16, padding: 16, borderRadius: 6, opacity: 0.8 },
  heading: { ...fonts.IBMPlexSansMedium(12), textAlign: 'center' },
  verdict: { ...fonts.IBMPlexSansBold(20), marginVertical: 8, textAlign: 'center' },
  columns: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  column: { alignItems: 'center', gap: 4 },
  value: fonts.IBMPlexSansSemiBold(12),
  label: fonts.IBMPlexSansMedium(12),
});
