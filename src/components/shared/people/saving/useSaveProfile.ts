import { useState } from 'react';
import { ownProfile } from '@/helpers/ownProfile';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { patientsOf, storedProfiles } from '@/providers/auth/profiles';
import { useClient } from '@/graphql/client/context';
import { Relation } from '@/graphql/enums/patients';
import { isRefused, SaveError } from '@/helpers/settle';
import { storage } from '@/platform/storage';
import { fieldsOf, type ProfileForm } from '../form/model';
import { createProfileAddition, updatePatient } from './changes';
import { deviceCode } from './registrations';
import { useSwitchPatient } from '../useSwitchPatient';
import { useFamily } from './useFamily';

type Registration = {
  referralCode: string;
  whatsappOptIn: boolean;
  facilityId?: string;
  /** What "gotIt" is set to; without it, whether the number had a profile. */
  gotIt?: boolean;
};

type SavedProfile = {
  profile: Patient;
  /** The user did not find themselves among the hospital's patients of their number. */
  isExistingUser: boolean;
  /** The family with the saved profile in it. */
  refreshed: Promise<Patient[]>;
};

/** The profile that was made with the number and never filled in. */
const incompleteProfile = (family: Patient[]) => ownProfile(family.filter(({ uhid }) => !uhid));

/** Completes the number's unfinished profile with what the form says, or adds one where all are complete. */
export function useSaveProfile() {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const switchPatient = useSwitchPatient();
  const { refreshAfterSave } = useFamily();
  const [addition] = useState(createProfileAddition);

  async function knownFamily() {
    const stored = patientsOf(await storedProfiles());
    if (stored.length) return stored;
    return getPatientApiCall().then(patientsOf, (error: Error) => {
      throw new SaveError('notSaved', error.message);
    });
  }

  return async function save(form: ProfileForm, registration: Registration): Promise<SavedProfile> {
    const { facilityId, whatsappOptIn, gotIt } = registration;
    const referralCode = registration.referralCode.trim() || null;
    const isExistingUser = (await storage.get('preVeloraUser')) === 'true';
    const family = await knownFamily();
    const fields = { ...fieldsOf(form), ...(isExistingUser && { relation: Relation.ME }) };
    const more = { referralCode, deviceCode: await deviceCode(), ...(facilityId && { facilityId }) };

    const incomplete = isExistingUser ? undefined : incompleteProfile(family);
    let profile: Patient;
    if (incomplete) {
      const { id, mobileNumber } = incomplete;
      profile = await updatePatient(client, {
        id,
        mobileNumber,
        whatsappOptIn,
        ...fields,
        uhid: '',
        ...more,
      });
    } else {
      const mobileNumber = family[0]?.mobileNumber ?? `+91${await storage.get('phoneNumber')}`;
      const added = await addition
        .add(client, { ...fields, photoUrl: '', mobileNumber }, family)
        .catch(asNotSaved);
      const update = await updatePatient(client, { id: added.id, relation: fields.relation, ...more });
      profile = { ...added, ...update };
    }

    addition.done();
    // At sign-in another profile of this number was selected.
    if (isExistingUser) switchPatient(profile);
    // The profile is saved, whatever the device can keep of it.
    await Promise.allSettled([
      storage.set('userLoggedIn', 'true'),
      storage.set('signUp', 'false'),
      storage.set('gotIt', String(gotIt ?? family.length > 0)),
      storage.remove('preVeloraUser'),
    ]);
    return { profile, isExistingUser, refreshed: refreshAfterSave(profile) };
  };
}

/** A person that the back end refuses to add changes nobody, so there is nothing to sign out of. */
function asNotSaved(error: unknown): never {
  if (isRefused(error)) throw new SaveError('notSaved', error.message);
  throw error;
}
