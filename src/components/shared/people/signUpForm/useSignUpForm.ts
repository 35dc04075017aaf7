/*
 * Holds the state behind the sign-up form: whether its sheet is open, the form's fields, and what
 * follows a save. Submitting passes save to the form state; save stores the profile, reports it to
 * analytics, calls the host's callbacks and finally closes the sheet.
 */
import { useEffect, useRef, useState } from 'react';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { storage } from '@/platform/storage';
import type { ProfileForm } from '../form/model';
import { useProfileForm } from '../form/useProfileForm';
import { useSaveProfile } from '../saving/useSaveProfile';
import { formFilled } from './events';

export type NewProfileRecord = { added: true; id: string; profileData: Patient };

export type SignUpFormCallbacks = {
  /** Leaves the host: the close icon calls it, and with `formEditProfile` a successful save. */
  goBack?: () => void;
  formEditProfile?: boolean;
  onNewProfileAdded?: (record: NewProfileRecord) => void;
  /** The hospital of the consultation for which the profile is made. */
  facilityId?: string;
  /** On "Diagnostics cart page" a successful save calls `goBackCallback`. */
  movedFrom?: string;
  goBackCallback?: (result: { data: { updatePatient: { patient: Patient } } }) => void;
};

const OPENING_DELAY = 500;

const rules = { isEmailEnough: true };

export function useSignUpForm(host: SignUpFormCallbacks & { open?: boolean; navSrc: string }) {
  const state = useProfileForm(rules);
  const saveProfile = useSaveProfile();
  const currentPatient = useCurrentPatient();
  const [isOpen, setIsOpen] = useState(false);
  // Survives renders, so repeated saves while the host stays mounted send the analytics event
  // once.
  const isReported = useRef(false);

  const { open } = host;
  // If open turns false or the host unmounts within the 500 ms, the timer is cancelled. A sheet
  // that is already open stays open.
  useEffect(() => {
    if (!open) return undefined;
    const timer = setTimeout(() => setIsOpen(true), OPENING_DELAY);
    return () => clearTimeout(timer);
  }, [open]);

  async function save(form: ProfileForm) {
    const { profile, isExistingUser, refreshed } = await saveProfile(form, {
      referralCode: (await storage.get('deeplinkReferalCode')) ?? '',
      whatsappOptIn: true,
      facilityId: host.facilityId,
    });
    if (!isReported.current) {
      isReported.current = true;
      // Not awaited, and its errors are swallowed, so analytics can neither delay nor fail a save.
      void formFilled({ form, currentPatient, navSrc: host.navSrc, isExistingUser }).catch(() => {});
    }
    if (host.formEditProfile) host.goBack?.();
    if (host.movedFrom === 'Diagnostics cart page')
      host.goBackCallback?.({ data: { updatePatient: { patient: profile } } });

    // Prefers the record from the refreshed family and falls back to the one the save returned.
    // The callbacks above do not wait for this refresh.
    const profileData = (await refreshed).find(({ id }) => id === profile.id) ?? profile;
    host.onNewProfileAdded?.({ added: true, id: profile.id, profileData });
    setIsOpen(false);
  }

  // Whoever leaves in the middle of a save would not learn what became of it.
  const dismiss = () => {
    if (!state.isBusy) setIsOpen(false);
  };

  return {
    state,
    isOpen,
    currentPatient,
    open: () => setIsOpen(true),
    // Without goBack the icon only closes the sheet; during a save it does nothing.
    close: () => (host.goBack && !state.isBusy ? host.goBack() : dismiss()),
    dismiss,
    submit: () => void state.submit(save),
  };
}
