/*
 * Lays out what the doctor wrote in a fixed order: symptoms, prescribed medicines and tests,
 * diagnosis, general advice and referral. Symptoms and advice are turned into rows here, with a
 * label in their place when the field is missing; the other parts go to components shared through
 * the prescribed folder. Nothing is loaded or stored here: the details and the order actions both
 * come from the page.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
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
import type { CaseSheet } from './caseSheet';

type Details = CaseSheet['details'];
/**
 * The type of orders follows the return type of usePrescribed, so a change to that hook shows up
 * here at compile time. The page calls the hook once and passes the result down, so the actions in
 * this list and the page's own order button work on the same object.
 */
type FindingsProps = { details: Details; orders: ReturnType<typeof usePrescribed> };

/** Everything that the doctor has written. */
export const Findings = ({ details, orders }: FindingsProps) => (
  <DetailedFindings>
    <Finding title="Symptoms" Icon={PhrSymptomIcon}>
      {details.symptoms ? <Symptoms symptoms={details.symptoms} /> : <Label text="No Symptoms" />}
    </Finding>
    <Prescribed
      medicines={details.medicinePrescription}
      tests={details.diagnosticPrescription}
      radiology={details.radiologyPrescription}
      isJunior={details.doctorType === 'JUNIOR'}
      hasVerb
      orders={orders}
    />
    <Diagnosis diagnosis={details.diagnosis} />
    <Finding title="General Advice" Icon={PhrGeneralAdviceIcon}>
      {details.otherInstructions?.length ? (
        details.otherInstructions.map((one, at) => <BulletRow key={at} title={one?.instruction} />)
      ) : (
        <Label text="No advice" />
      )}
    </Finding>
    <Referral speciality={details.referralSpecialtyName} description={details.referralDescription} />
  </DetailedFindings>
);

/**
 * An entry that is null or has no symptom name yields false, which React draws as nothing, so its
 * duration and severity are left out with it. A line break joins caption and value in one title: a
 * since of "2 days" becomes "Duration" with "2 days" below it. The && keeps the caption from being
 * built when the value is missing.
 */
const Symptoms = ({ symptoms }: { symptoms: NonNullable<Details['symptoms']> }) =>
  symptoms.map(
    (one, at) =>
      !!one?.symptom && (
        <Fragment key={at}>
          <Text style={styles.symptom}>{one.symptom}</Text>
          <BulletRow title={one.since && `Duration\n${one.since}`} value="Active" />
          <BulletRow title={one.howOften} value="Acute" />
          <BulletRow title={one.severity && `Medically Relevant Details\n${one.severity}`} />
        </Fragment>
      ),
  );

const styles = StyleSheet.create({
  symptom: { ...fonts.IBMPlexSansSemiBold(14), paddingVertical: 4, color: colors.APP_GREEN },
});
