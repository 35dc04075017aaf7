/*
 * Saves changes to the profiles of a family so that a lost answer need not leave the result open.
 * Each change hands `settle` two functions: one sends the mutation, the other looks for its effect
 * in a freshly fetched family. The second runs only when sending failed without a refusal. An
 * addition also keeps state between attempts, because a new person has no id to look for until the
 * back end gives one.
 */
import type { Patient } from '@/providers/appCommonValues';
import type { VeloraClient } from '@/graphql/client/client';
import {
  ADD_NEW_PROFILE,
  DELETE_PROFILE,
  EDIT_PROFILE,
  UPDATE_PATIENT,
} from '@/graphql/documents/account/profiles';
import type { VariablesOf } from '@/graphql/graphql';
import { askForFamily, SaveError, settle } from './settle';

export type NewProfile = VariablesOf<typeof ADD_NEW_PROFILE>['PatientProfileInput'];
export type PatientUpdate = VariablesOf<typeof UPDATE_PATIENT>['patientInput'];
export type ProfileEdit = VariablesOf<typeof EDIT_PROFILE>['editProfileInput'];

const compared = [
  'firstName',
  'lastName',
  'dateOfBirth',
  'gender',
  'relation',
  'emailAddress',
  'photoUrl',
] as const;
/**
 * Fits both a stored patient and the input of a mutation. In `holds` a sent null or undefined is
 * not compared, and a stored null equals a sent '', so { emailAddress: null } holds {
 * emailAddress: '' }.
 */
type Fields = { [Name in (typeof compared)[number]]?: unknown };

/** Whether the back end holds everything that was sent of a person. */
export const holds = (patient: Fields, sent: Fields) =>
  compared.every((name) => sent[name] == null || (patient[name] ?? '') === sent[name]);

/** Changes the fields that are given. */
export const updatePatient = (client: VeloraClient, patientInput: PatientUpdate): Promise<Patient> =>
  settle(
    client,
    async () => {
      const { data } = await client.mutate({
        mutation: UPDATE_PATIENT,
        variables: { patientInput },
        fetchPolicy: 'no-cache',
      });
      const patient = data.updatePatient?.patient;
      // `settleBy` passes a `SaveError` straight on, so this case does not lead to a query for the
      // family.
      if (!patient?.id) throw new SaveError('refused', 'The answer holds no profile');
      return patient as Patient;
    },
    (family) => family.find((one) => one.id === patientInput.id && holds(one, patientInput)),
  );

export const editProfile = (client: VeloraClient, editProfileInput: ProfileEdit): Promise<Patient> =>
  settle(
    client,
    async () => {
      await client.mutate({
        mutation: EDIT_PROFILE,
        variables: { editProfileInput },
        fetchPolicy: 'no-cache',
      });
      // The answer is not read: the caller gets back the fields it sent, not a full profile.
      return editProfileInput as Patient;
    },
    (family) => family.find((one) => one.id === editProfileInput.id && holds(one, editProfileInput)),
  );

/**
 * After a lost answer the absence of the id is the proof.
 */
export const deleteProfile = (client: VeloraClient, patientId: string): Promise<true> =>
  settle(
    client,
    async () => {
      const { data } = await client.mutate({
        mutation: DELETE_PROFILE,
        variables: { patientId },
        fetchPolicy: 'no-cache',
      });
      if (!data.deleteProfile?.status) throw new SaveError('refused', 'The profile was not deleted');
      return true as const;
    },
    (family) => (family.some((one) => one.id === patientId) ? undefined : true),
  );

/**
 * Adds one person, however often it is tried: before a profile is sent again the back end is asked whether
 * the last attempt got through. One that did is corrected to what the form says by now.
 */
export function createAddition() {
  // `known` has the ids from before the attempt, so an older member with the same details is not
  // taken for the new person.
  let last: { profile: NewProfile; known: Set<string>; id?: string } | undefined;

  const addedIn = (family: Patient[]) =>
    last && family.find((one) => !last?.known.has(one.id) && holds(one, last!.profile));

  async function send(client: VeloraClient, profile: NewProfile) {
    const { data } = await client.mutate({
      mutation: ADD_NEW_PROFILE,
      variables: { PatientProfileInput: profile },
      fetchPolicy: 'no-cache',
    });
    const patient = data.addNewProfile?.patient;
    // A plain `Error`, so that `settleBy` goes on to look for the person in the family.
    if (!patient?.id) throw new Error('The answer holds no profile');
    return { ...patient, relation: profile.relation } as Patient;
  }

  return {
    async add(client: VeloraClient, profile: NewProfile, family: Patient[]): Promise<Patient> {
      if (last) {
        const now = await askForFamily(client);
        const id = last.id;
        // A known id decides alone, since the details may have been edited after that attempt.
        const earlier = id ? now.find((one) => one.id === id) : addedIn(now);
        if (earlier) {
          last.id = earlier.id;
          if (holds(earlier, profile)) return earlier;
          const { mobileNumber: _number, facilityId: _facility, ...fields } = profile;
          return { ...earlier, ...(await editProfile(client, { id: earlier.id, ...fields })) };
        }
      }
      // Stored before sending, so a failed attempt can be recognised later: with known ids 1 and
      // 2, a matching member 3 is the one it added.
      last = { profile, known: new Set(family.map(({ id }) => id)) };
      const added = await settle(client, () => send(client, profile), addedIn);
      last.id = added.id;
      return added;
    },
    /** Makes the next addition another person. */
    done: () => {
      last = undefined;
    },
  };
}
