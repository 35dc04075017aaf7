/*
 * Holds the behaviour of the sign-up screen: prefilling, the referral code, the consent, going
 * back and saving. The form is filled once from the route's patient and the profile in storage.
 * `submit` hands `save` to the form state, which calls it with the form; success opens the home
 * tabs, and a refusal signs the user out.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { goTo } from '@/helpers/goTo';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { LOGIN_PROFILE } from '@/common/storageKeys';
import { useBackPress } from '@/components/ui/useBackPress';
import { isRefused } from '@/helpers/settle';
import { publish } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { prefilled, type ProfileForm } from '@/components/shared/people/form/model';
import { logSignUp, useProfileForm } from '@/components/shared/people/form/useProfileForm';
import { useSaveProfile } from '@/components/shared/people/saving/useSaveProfile';
import { useReferral } from './useReferral';

export type SignUpParams = { patient?: Partial<Patient> };

/**
 * A missing entry is read as 'null' and unreadable JSON is caught, so both give null and the
 * prefill still runs.
 */
async function storedProfile() {
  try {
    return JSON.parse((await storage.get(LOGIN_PROFILE)) ?? 'null') as Partial<Patient> | null;
  } catch {
    return null;
  }
}

export function useSignUp({ patient }: SignUpParams) {
  const state = useProfileForm();
  const referral = useReferral();
  const saveProfile = useSaveProfile();
  const { signOut } = useAuth();
  const [whatsappOptIn, setWhatsappOptIn] = useState(true);

  // The updater receives the form as it is when storage answers, including anything typed by then.
  const prefill = useEffectEvent((stored: Partial<Patient> | null) =>
    state.setForm((form) => prefilled(form, patient, stored)),
  );
  useEffect(() => void storedProfile().then((stored) => prefill(stored)), []);
  // Whoever leaves in the middle of a save would not learn what became of it.
  const goBack = () => {
    if (!state.isBusy) publish(PubSubTypes.Back, undefined);
  };
  // The back key gets the same guard as the arrow on the screen.
  useBackPress(true, goBack);

  async function save(form: ProfileForm) {
    try {
      await saveProfile(form, { referralCode: referral.code, whatsappOptIn, gotIt: Boolean(patient) });
      goTo({ name: AppRoutes.TabBar });
    } catch (error) {
      // Any error but a refusal is passed on to `state.submit`, and the user stays on this screen.
      if (!isRefused(error)) throw error;
      await signOut();
      logSignUp('Error going back to login');
      setTimeout(() => goTo({ name: AppRoutes.Login, isReset: true }), 0);
    }
  }

  return {
    state,
    referral,
    whatsappOptIn,
    toggleWhatsapp: () => setWhatsappOptIn(!whatsappOptIn),
    goBack,
    submit: () => void state.submit(save),
  };
}
