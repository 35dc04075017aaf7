/*
 * Sends additions, edits and deletions of family profiles to the back end and finds out whether
 * they took effect. Each change gives its helper a way to send it, a way to ask for the family
 * afresh, and a test that recognises the change in that family. So a change whose answer was lost
 * can still be found. Additions also need the family known beforehand and an object that lives
 * across the tries.
 */
import type { Patient } from '@/providers/appCommonValues';
import { patientsOf } from '@/providers/auth/profiles';
import { editPatientProfile } from '@/graphql/calls/account';
import type { VeloraClient } from '@/graphql/client/client';
import {
  ADD_NEW_PROFILE,
  DELETE_PROFILE,
  GET_PATIENTS_MOBILE,
  UPDATE_PATIENT,
} from '@/graphql/documents/account/profiles';
import type { VariablesOf } from '@/graphql/graphql';
import { createAddition } from '@/helpers/addition';
import { noResult, settle } from '@/helpers/settle';
import { storage } from '@/platform/storage';

export type NewProfile = VariablesOf<typeof ADD_NEW_PROFILE>['PatientProfileInput'];
type PatientUpdate = VariablesOf<typeof UPDATE_PATIENT>['patientInput'];
export type ProfileEdit = Parameters<typeof editPatientProfile>[1];

/** The family as the back end has it at this moment. */
export async function askForFamily(client: VeloraClient): Promise<Patient[]> {
  // The device stores the number without its country code, while the query wants it with +91 in
  // front.
  const mobileNumber = `+91${await storage.get('phoneNumber')}`;
  return patientsOf(await client.query({ query: GET_PATIENTS_MOBILE, variables: { mobileNumber } }));
}

/** A profile as it is by now: another phone may have changed it since this one has read it. */
export const askForPatient = async (client: VeloraClient, known: Patient) =>
  (await askForFamily(client)).find(({ id }) => id === known.id) ?? known;

/**
 * Only these seven fields decide whether a change is found again; others that are sent, such as a
 * referral code, are not compared. A sent null or undefined is skipped, and a field the patient
 * lacks counts as ''. So a sent emailAddress of '' matches a patient whose address is null, while
 * a sent relation of 'SON' does not match a missing one.
 */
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
 * The values are `unknown` so that patients and the inputs of different mutations can be compared
 * with each other.
 */
type Fields = { [Name in (typeof compared)[number]]?: unknown };

/** Whether the back end holds everything that was sent of a person. */
export const holds = (patient: Fields, sent: Fields) =>
  compared.every((name) => sent[name] == null || (patient[name] ?? '') === sent[name]);

/** Changes the fields that are given. */
export const updatePatient = (client: VeloraClient, patientInput: PatientUpdate): Promise<Patient> =>
  settle({
    send: async () => {
      const { data } = await client.mutate({
        mutation: UPDATE_PATIENT,
        variables: { patientInput },
      });
      const patient = data.updatePatient?.patient;
      // An answer without a patient ID is treated as no result, so that an empty patient never
      // reaches the caller as a saved one.
      if (!patient?.id) throw noResult();
      return patient as Patient;
    },
    ask: () => askForFamily(client),
    // The ID alone would prove nothing, since the patient was there before the update; the sent
    // fields must have arrived too.
    resultIn: (family) => family.find((one) => one.id === patientInput.id && holds(one, patientInput)),
  });

export const editProfile = (client: VeloraClient, editProfileInput: ProfileEdit): Promise<Patient> =>
  settle({
    send: async () => {
      await editPatientProfile(client, editProfileInput);
      // The answer of the call is not used: what comes back is the input itself, with only the
      // fields that were given. A caller who needs the whole patient has to lay it over the one at
      // hand.
      return editProfileInput as Patient;
    },
    ask: () => askForFamily(client),
    resultIn: (family) =>
      family.find((one) => one.id === editProfileInput.id && holds(one, editProfileInput)),
  });

export const deleteProfile = (client: VeloraClient, patientId: string): Promise<true> =>
  settle({
    send: async () => {
      const { data } = await client.mutate({
        mutation: DELETE_PROFILE,
        variables: { patientId },
      });
      const isDeleted = data.deleteProfile?.status;
      // The status goes along, so that a plain `false` can be told from a status that is missing.
      if (!isDeleted) throw noResult(isDeleted);
      return true as const;
    },
    ask: () => askForFamily(client),
    // Here absence is the proof: once nobody has the ID the result is `true`, and while somebody
    // has it there is none.
    resultIn: (family) => (family.some((one) => one.id === patientId) ? undefined : true),
    isEnding: true,
  });

/** Adds one person, however often it is tried. */
export function createProfileAddition() {
  // Each call makes a separate addition, which `add` and `done` share. Keep one object for all
  // tries at the same person; a new one knows nothing of the earlier tries.
  const addition = createAddition<NewProfile, Patient>();

  return {
    add: (client: VeloraClient, sent: NewProfile, known: Patient[]) =>
      addition.add({
        sent,
        known,
        holds,
        ask: () => askForFamily(client),
        send: async () => {
          const { data } = await client.mutate({
            mutation: ADD_NEW_PROFILE,
            variables: { PatientProfileInput: sent },
          });
          const patient = data.addNewProfile?.patient;
          if (!patient?.id) throw noResult();
          // The relation is taken from what was sent, whatever the answer says of it.
          return { ...patient, relation: sent.relation } as Patient;
        },
        correct: async (earlier) => {
          // The number and the facility belong to the adding only and are kept out of the edit;
          // the underscored names exist just to drop them.
          const { mobileNumber: _number, facilityId: _facility, ...fields } = sent;
          // The edit gives back only its own fields, so they are laid over the earlier profile to
          // make a whole patient.
          return { ...earlier, ...(await editProfile(client, { id: earlier.id, ...fields })) };
        },
      }),
    /** Makes the next addition another person. */
    done: addition.done,
  };
}
