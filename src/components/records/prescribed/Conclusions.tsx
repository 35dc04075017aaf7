/*
 * Shows what a doctor concluded, the diagnosis and the referral, each as a titled block of bullet
 * rows. Both take plain data and put a label in the block where there is nothing to say.
 */
import { PhrDiagnosisIcon } from '@/components/ui/icons/PhrDiagnosisIcon';
import { PhrGeneralAdviceIcon } from '@/components/ui/icons/PhrGeneralAdviceIcon';
import { BulletRow } from '../parts/BulletRow';
import { Finding, Label } from './Finding';

type Text = string | null | undefined;

type DiagnosisProps = { diagnosis?: readonly ({ name?: Text } | null)[] | null };

export const Diagnosis = ({ diagnosis }: DiagnosisProps) => (
  <Finding title="Diagnosis / Provisional Diagnosis" Icon={PhrDiagnosisIcon}>
    {diagnosis ? (
      diagnosis.map((one, at) => <BulletRow key={at} title={one?.name} />)
    ) : (
      <Label text="No diagnosis" />
    )}
  </Finding>
);

/**
 * A speciality of null or undefined leaves out the whole block, even if there is a description. An
 * empty string keeps the block, and "No advice" shows when the description is empty too.
 */
type ReferralProps = { speciality: Text; description: Text };

/** To whom the doctor sends the patient next, if to anybody. */
export const Referral = ({ speciality, description }: ReferralProps) =>
  speciality != null && (
    <Finding title="Referral" Icon={PhrGeneralAdviceIcon}>
      <BulletRow title={speciality && `Consult \n${speciality}`} />
      <BulletRow title={description && `Reason for Referral\n${description}`} />
      {!speciality && !description && <Label text="No advice" />}
    </Finding>
  );
