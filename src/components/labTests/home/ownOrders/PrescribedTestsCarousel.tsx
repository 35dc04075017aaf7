import { dateFormatterDDMM } from '@/helpers/dates';
import { countOf } from '@/helpers/text';
import { PagedCards } from './PagedCards';
import { PrescribedTestsCard } from './PrescribedTestsCard';
import type { TestPrescription } from './types';

type PrescribedTestsCarouselProps = {
  data: TestPrescription[];
  onPressBookNow: (prescription: TestPrescription) => void;
  onPressViewPrescription: (prescription: TestPrescription) => void;
};

const on = (moment: string) => `on ${dateFormatterDDMM(moment, 'DD MMM, YYYY , hh:mm a')}`;

const headingOf = (count: number) => `${countOf(count, 'Test')} Prescribed by`;

/** Lab tests that doctors have prescribed to the family. */
export const PrescribedTestsCarousel = ({ data, ...props }: PrescribedTestsCarouselProps) => (
  <PagedCards
    data={data}
    keyOf={({ caseSheet, prescriptionDateTime }) => `${caseSheet?.id} ${String(prescriptionDateTime)}`}
    pageTestID="button-prescCardItem"
    decelerationRate="fast"
    renderCard={(prescription) => (
      <PrescribedTestsCard
        heading1={headingOf(prescription.caseSheet?.diagnosticPrescription?.length ?? 0)}
        docName={prescription.doctorName}
        docQualification={prescription.doctorCredentials}
        dateTime={prescription.prescriptionDateTime && on(prescription.prescriptionDateTime)}
        patientName={prescription.patientName && `for ${prescription.patientName}`}
        buttonTitle={prescription.orderCount === 0 ? 'Book Now' : 'Book Again'}
        onPressBookNow={() => props.onPressBookNow(prescription)}
        onPressViewPrescription={() => props.onPressViewPrescription(prescription)}
      />
    )}
  />
);
