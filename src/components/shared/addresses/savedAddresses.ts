import { pick } from 'es-toolkit/object/pick';
import type { VeloraClient } from '@/graphql/client/client';
import {
  DELETE_PATIENT_ADDRESS,
  GET_PATIENT_ADDRESS_LIST,
  SAVE_PATIENT_ADDRESS,
  UPDATE_PATIENT_ADDRESS,
} from '@/graphql/documents/account/addresses';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import { createAddition } from '@/helpers/addition';
import { settle } from '@/helpers/settle';

type Answer = ResultOf<typeof GET_PATIENT_ADDRESS_LIST>;
export type SavedAddress = NonNullable<
  NonNullable<NonNullable<Answer['getPatientAddressList']>['addressList']>[number]
>;
export type NewAddress = VariablesOf<typeof SAVE_PATIENT_ADDRESS>['PatientAddressInput'];
export type AddressUpdate = VariablesOf<typeof UPDATE_PATIENT_ADDRESS>['UpdatePatientAddressInput'];

/** The addresses of a patient as the back end has them at this moment. */
export async function askForAddresses(client: VeloraClient, patientId: string): Promise<SavedAddress[]> {
  const { data } = await client.query({
    query: GET_PATIENT_ADDRESS_LIST,
    variables: { patientId },
  });
  return (data.getPatientAddressList?.addressList ?? []).filter((address) => address !== null);
}

const compared = [
  'addressLine1',
  'addressLine2',
  'landmark',
  'city',
  'state',
  'zipcode',
  'mobileNumber',
  'addressType',
  'otherAddressType',
  'name',
] as const;

const replaced = [...compared, 'stateCode', 'latitude', 'longitude'] as const;

/** Two points count as one when they are closer than anybody can point on a map. */
const isNear = (one?: number | null, other?: number | null) => Math.abs((one ?? 0) - (other ?? 0)) < 0.00001;

/** Whether an address already says everything that was sent. */
const holds = (address: SavedAddress, sent: NewAddress | AddressUpdate) =>
  compared.every((name) => (address[name] ?? '') === (sent[name] ?? '')) &&
  isNear(address.latitude, sent.latitude) &&
  isNear(address.longitude, sent.longitude);

/**
 * Changes the fields that differ from those of the address as it is `known` here. The back end replaces all of it, so the
 * others go along as they are by now: another phone may have changed them.
 */
export async function updateAddress(
  client: VeloraClient,
  patientId: string,
  known: Partial<SavedAddress> & { id: string },
  fields: Omit<AddressUpdate, 'id'>,
) {
  const { id } = known;
  const stored = (await askForAddresses(client, patientId)).find((one) => one.id === id) ?? known;
  const isLeft = (name: (typeof replaced)[number]) =>
    !(name in fields) || (name in known && (fields[name] || '') === (known[name] || ''));
  const update = { ...fields, ...pick(stored, replaced.filter(isLeft)), id } as AddressUpdate;
  return settle({
    send: async () => {
      const { data } = await client.mutate({
        mutation: UPDATE_PATIENT_ADDRESS,
        variables: { UpdatePatientAddressInput: update },
      });
      const address = data.updatePatientAddress?.patientAddress;
      if (!address) throw new Error('The answer holds no address');
      return address as SavedAddress;
    },
    ask: () => askForAddresses(client, patientId),
    resultIn: (addresses) => addresses.find((one) => one.id === id && holds(one, update)),
  });
}

export const deleteAddress = (client: VeloraClient, patientId: string, id: string) =>
  settle({
    send: async () => {
      await client.mutate({ mutation: DELETE_PATIENT_ADDRESS, variables: { id } });
      return true;
    },
    ask: () => askForAddresses(client, patientId),
    resultIn: (addresses) => (addresses.some((one) => one.id === id) ? undefined : true),
    isEnding: true,
  });

/** Adds one address, however often it is tried. */
export function createAddressAddition() {
  const addition = createAddition<NewAddress, SavedAddress>();

  return (client: VeloraClient, sent: NewAddress, known: SavedAddress[]) =>
    addition.add({
      sent,
      known,
      holds,
      ask: () => askForAddresses(client, sent.patientId),
      send: async () => {
        const { data } = await client.mutate({
          mutation: SAVE_PATIENT_ADDRESS,
          variables: { PatientAddressInput: sent },
        });
        const address = data.savePatientAddress?.patientAddress;
        if (!address) throw new Error('The answer holds no address');
        return address as SavedAddress;
      },
      correct: (earlier) => {
        const { patientId, ...fields } = sent;
        return updateAddress(client, patientId, earlier, fields);
      },
    });
}
