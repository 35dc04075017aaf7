/*
 * Shows the request form until a request has ended, then the result dialog in its place. The form
 * first reports the outcome, which is kept here, and then its completion, which switches the
 * dialogs. Closing either one ends in onClose.
 */
import { useState } from 'react';
import { requestMode, type DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { BookingRequestOverlay } from './BookingRequestOverlay';
import { BookingRequestSubmittedOverlay } from './BookingRequestSubmittedOverlay';

type BookingRequestProps = {
  doctor: DoctorRecord;
  /** Empty for the doctor's own hospital. */
  hospitalId?: string;
  onClose: () => void;
};

const SOMETHING = 'Something went wrong! \nPlease try again';

/** The form of a booking request, and then its result. Draw it last, while it is open. */
export function BookingRequest({ doctor, hospitalId = '', onClose }: BookingRequestProps) {
  const [outcome, setOutcome] = useState({ hasFailed: false, message: '' });
  const [isComplete, setIsComplete] = useState(false);

  if (isComplete)
    return (
      <BookingRequestSubmittedOverlay
        doctor={doctor.displayName ?? ''}
        error={outcome.hasFailed}
        errorMessage={outcome.message || SOMETHING}
        setdisplayoverlay={onClose}
      />
    );
  return (
    <BookingRequestOverlay
      doctor={doctor}
      hospitalId={hospitalId}
      consultMode={requestMode(doctor)}
      setdisplayoverlay={(hasFailed, message) => {
        // Only undefined means that the user closed the form. An empty message is still a result,
        // as after a success, so a test for falsiness would close the form without showing it.
        if (message === undefined) onClose();
        else setOutcome({ hasFailed, message });
      }}
      onRequestComplete={setIsComplete}
    />
  );
}
