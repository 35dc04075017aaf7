/*
 * Lets the user of a number say which stored profile is theirs, and takes them on from there. On
 * mount it reads the referral code and the stored profiles and marks the choice as pending.
 * Confirming sends an update that makes the chosen profile the account holder; success goes on
 * through `enter` to the home tabs, and failure through `leave` to the login screen. The refs hold
 * what is needed for analytics but never drawn.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { goTo } from '@/helpers/goTo';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { patientsOf, storedProfiles } from '@/providers/auth/profiles';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { Relation } from '@/graphql/enums/patients';
import { onCleverTapUserLogin } from '@/helpers/identities';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender, CommonLogEvent } from '@/platform/logging';
import { targetOf } from '@/helpers/parkedLinks';
import { ports } from '@/helpers/ports';
import { exitApp, onBackPress } from '@/platform/back';
import { storage } from '@/platform/storage';
import { referralProgramSelector } from '@/store/referralProgram/slice';
import { updatePatient } from '@/components/shared/people/saving/changes';
import { canBeReferred, deviceCode } from '@/components/shared/people/saving/registrations';
import { useFamily } from '@/components/shared/people/saving/useFamily';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { creditReferrer } from './creditReferrer';
import { profileConfirmed } from './events';

const log = (text: string) => void CommonLogEvent(AppRoutes.MultiSignup, text);

/**
 * Kept outside the hook, so the count outlives the screen: the first press makes it 1, and any
 * later one exits.
 */
let backPresses = 0;

/** The back key closes the application, except for its first press in a run of the application. */
function pressBack() {
  try {
    if (backPresses) exitApp();
    else backPresses = 1;
  } catch (error) {
    void CommonBugFender('Multi_Sign_up_backpressed', error);
  }
  // By React Native's convention true means the press was handled, so the default back action does
  // not follow.
  return true;
}

export function useMultiSignup() {
  const client = useClient();
  const { signOut } = useAuth();
  const switchPatient = useSwitchPatient();
  const { refreshAfterSave } = useFamily();
  const { agentReferralCode } = useSelector(referralProgramSelector);
  const [profiles, setProfiles] = useState<Patient[]>([]);
  const [chosenId, setChosenId] = useState<string>();
  const { isBusy, run } = useSaving();
  const isReported = useRef(false);
  const referralCode = useRef('');

  const readReferralCode = useEffectEvent(async () => {
    // Set before the device check, so a check that rejects leaves the code in place and only a
    // plain no clears it.
    referralCode.current = (await storage.get('deeplinkReferalCode')) ?? '';
    // The code is only for analytics, so it also counts where nobody can say whether the device may be referred.
    if (!(await canBeReferred(client))) referralCode.current = '';
  });

  useEffect(() => onBackPress(pressBack), []);
  useEffect(() => {
    void readReferralCode().catch(() => {});
    void storedProfiles().then((answer) => setProfiles(patientsOf(answer)));
    // Stays 'true' until `enter` stores 'false', so the pending choice is still on record after a
    // restart.
    void storage.set('multiSignUp', 'true').catch(() => {});
  }, []);

  async function enter(profile: Patient) {
    void refreshAfterSave(profile).catch(() => {});
    switchPatient(profile);
    // The user goes on even when the device cannot store this.
    await Promise.allSettled([
      storage.set('userLoggedIn', 'true'),
      storage.set('multiSignUp', 'false'),
      storage.set('gotIt', 'false'),
      // Left by somebody who began to add a profile and came back.
      storage.remove('preVeloraUser'),
    ]);
    void onCleverTapUserLogin({ ...profile, 'Msg-whatsapp': true });
    // `enter` can run again while the hook stays mounted; the ref keeps the report to the first
    // time.
    if (!isReported.current) {
      isReported.current = true;
      profileConfirmed(profile, referralCode.current);
    }
    void creditReferrer(client, profile.id);
    goTo({ name: AppRoutes.TabBar });
    // Read after the tabs are asked for, so that the linked view is pushed after them. A failed
    // read counts as no link.
    const link = targetOf(await storage.get('deeplink').catch(() => null));
    if (link) ports.linkRouter?.pushTheView(link);
  }

  async function leave() {
    await signOut();
    // Not before: signing out closes what a browser tells.
    handleGraphQlError();
    log('Navigating back to Login');
    // The timer lets the current call and its waiting promise callbacks finish before the
    // navigation is asked for.
    setTimeout(() => goTo({ name: AppRoutes.Login, isReset: true }), 0);
  }

  async function confirm(id: string) {
    Keyboard.dismiss();
    log('Update API clicked');
    const update = {
      id,
      relation: Relation.ME,
      referralCode: agentReferralCode,
      deviceCode: await deviceCode(),
      whatsappOptIn: true,
    };
    // A lost connection and a refusal both end as undefined here, and so both lead to `leave`.
    const profile = await updatePatient(client, update).catch(() => undefined);
    await (profile ? enter(profile) : leave());
  }

  return {
    profiles,
    chosenId,
    choose: setChosenId,
    busy: isBusy,
    confirm: () => {
      // Without a chosen profile a press does nothing.
      if (chosenId) void run('MultiSignup_updatePatient', () => confirm(chosenId));
    },
    addProfile: async () => {
      await storage.set('preVeloraUser', 'true');
      goTo({ name: AppRoutes.SignUp });
    },
  };
}
