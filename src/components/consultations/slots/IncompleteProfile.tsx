import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import type { SlotSelectionState } from './useSlotSelection';

/** Nobody can be booked for whom the hospital does not know. */
export const IncompleteProfile = ({ screen }: { screen: SlotSelectionState }) => (
  <SignUpForm
    // A form that was closed opens again when it stands in the way.
    key={screen.formsNeeded}
    open
    btn={null}
    title="Add Patient details"
    navSrc="Consult checkout screen"
    facilityId={screen.doctor?.doctorHospital?.[0]?.facility?.id}
    goBack={screen.leaveForProfile}
  />
);
