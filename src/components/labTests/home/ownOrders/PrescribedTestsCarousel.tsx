/*
 * Turns prescriptions into cards to swipe through, by mapping each record to the texts of
 * PrescribedTestsCard and tying both handlers to that record. PagedCards does the paging; its keys
 * join the case sheet's id with the date, so prescriptions of one case sheet stay apart as long as
 * their dates differ.
 */
import { dateFormatterDDMM } from '@/helpers/dates';
import { PagedCards } from './PagedCards';
import { PrescribedTestsCard } from './PrescribedTestsCard';
import type { TestPrescription } from './types';

type PrescribedTestsCarouselProps = {
  data: TestPrescription[];
  /**
   * The button reads “Book Now” only for an order count of exactly 0; a count of 2 gives “Book
   * Again”, and so does a missing one.
   */
  onPressBookNow: (prescription: TestPrescription) => void;
  onPressViewPrescription: (prescription: TestPrescription) => void;
};

/**
 * Called only with a date at hand: a missing one is passed on as it is, and the card then drops
 * the line instead of showing a bare “on”.
 */
const on = (moment: string) => `on ${dateFormatterDDMM(moment, 'DD MMM, YYYY , hh:mm a')}`;

/** Lab tests that doctors have prescribed to the family. */
export const PrescribedTestsCarousel = ({ data, ...props }: PrescribedTestsCarouselProps) => (
  <PagedCards
    data={data}
    keyOf={({ caseSheet, prescriptionDateTime }) => `${caseSheet?.id} ${String(prescriptionDateTime)}`}
    pageTestID="button-prescCardItem"
    decelerationRate="fast"
    dotsAt={35}
    renderCard={(prescription) => (
      <PrescribedTestsCard
        heading1={`${prescription.caseSheet?.diagnosticPrescription?.length ?? 0} Tests Prescribed by`}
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
