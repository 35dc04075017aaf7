/*
 * Lays out the detailed findings of a consultation from top to bottom: symptoms, prescribed
 * medicines and tests, diagnosis, advice and referral. Data comes in through `details`, and
 * `orders` is passed on untouched to `Prescribed`, so nothing is loaded or kept here. Symptoms and
 * advice are shaped in place, while the other sections receive their fields as they are.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhrGeneralAdviceIcon } from '@/components/ui/icons/PhrGeneralAdviceIcon';
import { PhrSymptomIcon } from '@/components/ui/icons/PhrSymptomIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { BulletRow } from '../parts/BulletRow';
import { Diagnosis, Referral } from '../prescribed/Conclusions';
import { DetailedFindings } from '../prescribed/DetailedFindings';
import { Finding, Label } from '../prescribed/Finding';
import { Prescribed } from '../prescribed/Prescribed';
import type { usePrescribed } from '../prescribed/usePrescribed';
import type { Details } from './model';

type FindingsProps = { details: Details; orders: ReturnType<typeof usePrescribed> };

/** What the doctor has found, prescribed and advised. */
export const Findings = ({ details, orders }: FindingsProps) => (
  <DetailedFindings>
    <Finding title="Symptoms" Icon={PhrSymptomIcon}>
      {details.symptoms?.map((symptom, at) => (
        <Fragment key={at}>
          {!!symptom?.title && <Text style={styles.symptom}>{symptom.title}</Text>}
          <BulletRow title={withText('Duration', symptom?.duration)} value="Active" />
          <BulletRow title="Nature of Condition" value={symptom?.natureOfCondition} />
          <BulletRow title={withText('Medically Relevant Details', symptom?.medicallyRelevantDetails)} />
        </Fragment>
      ))}
    </Finding>
    <Prescribed
      medicines={details.medicinePrescription}
      tests={details.diagnosticPrescription}
      orders={orders}
    />
    <Diagnosis diagnosis={details.diagnosis} />
    <Advice advice={details.generalAdvice} />
    <Referral speciality={details.referralSpecialtyName} description={details.referralDescription} />
  </DetailedFindings>
);

/**
 * Without a text the label stands alone, so a symptom lacking a duration still gets its "Duration"
 * row.
 */
const withText = (label: string, text?: string | null) => (text ? `${label}\n${text}` : label);

function Advice({ advice }: { advice: Details['generalAdvice'] }) {
  // Missing advice and an empty list differ: null or undefined shows "No advice", while an empty
  // list shows nothing at all.
  if (!advice)
    return (
      <View style={styles.bare}>
        <Label text="No advice" />
      </View>
    );
  if (!advice.length) return null;
  // A null line becomes an empty one, so "Rest", null, "Walk" keeps a blank line between the two.
  const text = advice.map((line) => line ?? '').join('\n');
  // If the lines are all blank, the trimmed text is empty and the heading appears without a row.
  return (
    <Finding title="General Advice" Icon={PhrGeneralAdviceIcon}>
      {!!text.trim() && <BulletRow title={text} />}
    </Finding>
  );
}

const styles = StyleSheet.create({
  bare: { marginHorizontal: 20 },
  symptom: { ...fonts.IBMPlexSansSemiBold(14), paddingVertical: 4, color: colors.APP_GREEN },
});
