/*
 * Renders the cautions for one medicine: a foldable drug warning, its interactions, and an icon
 * with advice for each situation the overview has text on. The table of situations drives those
 * rows, so its order is the order on screen. Texts pass through aboutProduct, which cleans the
 * HTML and puts in the product's name; the folded ones then lose their tags, while the
 * interactions stay HTML. With nothing to tell, the component renders null.
 */
import { StyleSheet, View } from 'react-native';
import type { MedicineOverview } from '@/common/pharmacyTypes';
import { AlcoholIcon } from '@/components/ui/icons/AlcoholIcon';
import { BreastfeedingIcon } from '@/components/ui/icons/BreastfeedingIcon';
import { DrivingIcon } from '@/components/ui/icons/DrivingIcon';
import { KidneyIcon } from '@/components/ui/icons/KidneyIcon';
import { LiverIcon } from '@/components/ui/icons/LiverIcon';
import { PrengancyIcon } from '@/components/ui/icons/PrengancyIcon';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Fact } from './Fact';
import { FoldedText } from './FoldedText';
import { aboutProduct, withoutTags } from './texts';

/**
 * The const assertion keeps every field a literal type, so overview[field] is checked against
 * MedicineOverview.
 */
const situations = [
  { label: 'Alcohol', field: 'AlcoholContent', Icon: AlcoholIcon },
  { label: 'Pregnancy', field: 'PregnancyContent', Icon: PrengancyIcon },
  { label: 'Breastfeeding', field: 'BreastfeedingMothersContent', Icon: BreastfeedingIcon },
  { label: 'Driving', field: 'DrivingContent', Icon: DrivingIcon },
  { label: 'Liver', field: 'LiverContent', Icon: LiverIcon },
  { label: 'Kidney', field: 'KidneyContent', Icon: KidneyIcon },
] as const;

type PrecautionWarningsProps = { name: string; overview: MedicineOverview };

/** When to be careful with a medicine. */
export function PrecautionWarnings({ name, overview }: PrecautionWarningsProps) {
  const { WarningsAndPrecautions: warning, DrugInteractions: interactions } = overview;
  // An empty text counts as a missing one, and its icon goes with it. With only LiverContent and
  // AlcoholContent filled, two rows remain, Alcohol first.
  const known = situations.filter(({ field }) => overview[field]);
  const hasAdvice = !!interactions || known.length > 0;
  if (!warning && !hasAdvice) return null;
  // The !! before warning matters: an empty string left of && would itself become a child of the
  // View, and React Native takes text only inside Text.
  return (
    <View style={styles.section}>
      <SectionName leftText="In Depth Precautions & Warning" isInside />
      {!!warning && (
        <Fact title="Drug Warning">
          <FoldedText
            text={withoutTags(aboutProduct(warning, name))}
            lines={2}
            more="READ MORE"
            less="READ LESS"
            isWhole
          />
        </Fact>
      )}
      <Fact title="Drug Interactions" html={aboutProduct(interactions, name)} />
      {hasAdvice && <Text style={styles.subheading}>Safety Advice</Text>}
      {known.map(({ label, field, Icon }) => (
        <View key={field} style={styles.advice}>
          <View style={styles.situation}>
            <Icon style={styles.icon} />
            <Text style={styles.label}>{label}</Text>
          </View>
          <View style={styles.text}>
            <FoldedText
              text={withoutTags(aboutProduct(overview[field], name))}
              lines={3}
              more="Read more"
              less="Read less"
            />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The fixed quarter of the width lines the icons up in a column across the rows, and flex: 1 gives
 * the advice the rest.
 */
const styles = StyleSheet.create({
  section: {
    gap: 12,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.D4_GRAY,
  },
  subheading: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  advice: { flexDirection: 'row', gap: 12 },
  situation: { width: '25%', alignItems: 'center', gap: 4 },
  icon: { width: 32, height: 32, resizeMode: 'contain' },
  label: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  text: { flex: 1 },
});
