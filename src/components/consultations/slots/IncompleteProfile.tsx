import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import type { SlotSelectionState } from './useSlotSelection';

/** The form for a patient without a hospital id, for whom nothing can be booked yet. */
export const IncompleteProfile = ({ screen }: { screen: SlotSelectionState }) => (
  <SignUpForm
    // A new key opens the form again when the user has closed it and then goes on.
    key={screen.formsNeeded}
    open
    btn={null}
    title="Add Patient details"
    navSrc="Consult checkout screen"
    facilityId={screen.doctor?.doctorHospital?.[0]?.facility?.id}
    goBack={screen.leaveForProfile}
  />
);
