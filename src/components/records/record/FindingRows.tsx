/*
 * Lays out the findings of a record as groups of rows, under an icon and the word "Impressions"
 * unless they are about insurance. A group may carry a heading, and each of its findings becomes a
 * bullet row with title and value, followed by its longer texts.
 */
import { StyleSheet, View } from 'react-native';
import { LabTestIcon } from '@/components/ui/icons/LabTestIcon';
import { PhrAllergyBlackIcon } from '@/components/ui/icons/PhrAllergyBlackIcon';
import { PhrMedicationBlackIcon } from '@/components/ui/icons/PhrMedicationBlackIcon';
import { PhrRestrictionBlackIcon } from '@/components/ui/icons/PhrRestrictionBlackIcon';
import { PhrSymptomIcon } from '@/components/ui/icons/PhrSymptomIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { BulletRow } from '../parts/BulletRow';
import type { Finding, Findings } from './findings';

const icons = {
  allergy: PhrAllergyBlackIcon,
  medication: PhrMedicationBlackIcon,
  restriction: PhrRestrictionBlackIcon,
  condition: PhrSymptomIcon,
  labTest: LabTestIcon,
};

/** What a record found, row by row. */
export function FindingRows({ kind, groups }: Findings) {
  // Insurance has no entry in `icons`. Leaving `Icon` undefined drops the whole title line, not
  // just the picture.
  const Icon = kind === 'insurance' ? undefined : icons[kind];
  return (
    <View style={styles.body}>
      {Icon && (
        <View style={styles.title}>
          <Icon style={styles.icon} />
          <Text style={styles.heading}>Impressions</Text>
        </View>
      )}
      {groups.map(({ heading, rows }, at) => (
        <View key={at}>
          {!!heading && <Text style={styles.group}>{heading}</Text>}
          {rows.map((row) => (
            <FindingRow key={row.title} {...row} />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The title is the React key of a finding and each text in `more` is a key too, so neither may
 * repeat among its siblings. Only below a title is `more` indented; the insured sum, whose title
 * is empty, starts at the left edge.
 */
function FindingRow({ title, value, more = [] }: Finding) {
  return (
    <>
      <BulletRow title={title} value={value} />
      {more.length > 0 && (
        <View style={[styles.more, !!title && styles.besideDot]}>
          {more.map((text) => (
            <Text key={text} style={styles.text}>
              {text}
            </Text>
          ))}
        </View>
      )}
    </>
  );
}

/**
 * `more` wraps, so the start and end of a duration stand side by side while they fit and below
 * each other otherwise.
 */
const styles = StyleSheet.create({
  body: { paddingVertical: 12, paddingHorizontal: 20 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  icon: { width: 20, height: 20 },
  heading: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  group: { ...fonts.IBMPlexSansSemiBold(14), marginTop: 10, lineHeight: 20, color: colors.SHERPA_BLUE },
  more: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, paddingBottom: 4 },
  besideDot: { paddingLeft: 13 },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
