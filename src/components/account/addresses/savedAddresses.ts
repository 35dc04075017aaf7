/*
 * Reads, adds, changes and deletes the addresses of a patient in such a way that a lost answer
 * does not leave the result in doubt. Each change gives settleBy three things: a way to fetch the
 * present list, the request itself, and a test that finds the wanted result in such a list. The
 * test returns undefined when the change is not there. If the list cannot be fetched either, the
 * outcome is a SaveError marked 'unsure'.
 */
import { within } from '@/common/within';
import type { VeloraClient } from '@/graphql/client/client';
import {
  DELETE_PATIENT_ADDRESS,
  GET_PATIENT_ADDRESS_LIST,
  SAVE_PATIENT_ADDRESS,
  UPDATE_PATIENT_ADDRESS,
} from '@/graphql/documents/account/addresses';
import type { ResultOf, VariablesOf } from '@/graphql/graphql';
import { SaveError, settleBy } from '../profiles/saving/settle';

type Answer = ResultOf<typeof GET_PATIENT_ADDRESS_LIST>;
export type SavedAddress = NonNullable<
  NonNullable<NonNullable<Answer['getPatientAddressList']>['addressList']>[number]
>;
export type NewAddress = VariablesOf<typeof SAVE_PATIENT_ADDRESS>['PatientAddressInput'];
export type AddressUpdate = VariablesOf<typeof UPDATE_PATIENT_ADDRESS>['UpdatePatientAddressInput'];

const LIMIT = 20_000;
const fetchPolicy = 'no-cache';

/** The addresses of a patient as the back end has them at this moment. */
export async function askForAddresses(client: VeloraClient, patientId: string): Promise<SavedAddress[]> {
  const query = client.query({ query: GET_PATIENT_ADDRESS_LIST, variables: { patientId }, fetchPolicy });
  const { data } = await within(LIMIT, query, 'Fetching the addresses');
  return (data.getPatientAddressList?.addressList ?? []).filter((address) => address !== null);
}

/**
 * Returns a function, so the list is fetched only when it is called and not when the change is
 * prepared.
 */
const askAfterTrouble = (client: VeloraClient, patientId: string) => () =>
  askForAddresses(client, patientId).catch((error: Error) => {
    throw new SaveError('unsure', error.message);
  });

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

/** Closer than anybody can point on a map. */
const isNear = (one?: number | null, other?: number | null) => Math.abs((one ?? 0) - (other ?? 0)) < 0.00001;

/** Whether an address already says everything that was sent. */
const holds = (address: SavedAddress, sent: NewAddress | AddressUpdate) =>
  compared.every((name) => (address[name] ?? '') === (sent[name] ?? '')) &&
  isNear(address.latitude, sent.latitude) &&
  isNear(address.longitude, sent.longitude);

/**
 * The id alone proves nothing, as the address was there before. Its fields must also match what
 * was sent.
 */
export const updateAddress = (client: VeloraClient, patientId: string, update: AddressUpdate) =>
  settleBy(
    askAfterTrouble(client, patientId),
    async () => {
      const { data } = await client.mutate({
        mutation: UPDATE_PATIENT_ADDRESS,
        variables: { UpdatePatientAddressInput: update },
      });
      const address = data.updatePatientAddress?.patientAddress;
      if (!address) throw new Error('The answer holds no address');
      return address as SavedAddress;
    },
    (addresses) => addresses.find((one) => one.id === update.id && holds(one, update)),
  );

/**
 * Here success is an absence: a list without the id gives true, one that still has it gives
 * undefined.
 */
export const deleteAddress = (client: VeloraClient, patientId: string, id: string) =>
  settleBy(
    askAfterTrouble(client, patientId),
    async () => {
      await client.mutate({ mutation: DELETE_PATIENT_ADDRESS, variables: { id }, fetchPolicy });
      return true;
    },
    (addresses) => (addresses.some((one) => one.id === id) ? undefined : true),
  );

/**
 * Adds one address, however often it is tried: before it is sent again the back end is asked whether the last
 * attempt got through. One that did is corrected to what the form says by now.
 */
export function createAddition() {
  // Lives as long as the returned function, so each form needs its own. The id is set once the
  // address is known to exist.
  let last: { sent: NewAddress; known: Set<string>; id?: string } | undefined;

  return async function add(client: VeloraClient, sent: NewAddress, known: SavedAddress[]) {
    const ask = askAfterTrouble(client, sent.patientId);
    // Finds the last attempt's address: one that was not known before it and that says what was
    // sent then.
    const added = (addresses: SavedAddress[]) =>
      last && addresses.find((one) => !last?.known.has(one.id) && holds(one, last!.sent));

    // Suppose a and b were known and the answer to the first try was lost. If the list now holds
    // a, b and c, and c matches that try, c is taken. It is returned if it also matches the
    // present form, and otherwise updated. If the list cannot be fetched, ask throws and nothing
    // is sent twice.
    if (last) {
      const addresses = await ask();
      const earlier = last.id ? addresses.find(({ id }) => id === last?.id) : added(addresses);
      if (earlier) {
        last.id = earlier.id;
        if (holds(earlier, sent)) return earlier;
        const { patientId, ...fields } = sent;
        return updateAddress(client, patientId, { id: earlier.id, ...fields });
      }
    }
    // Set before sending, so that a failed try is remembered. The known ids stay those of the
    // first try: a later list might already contain the address that got through, and it would
    // then be passed over.
    last = { sent, known: last?.known ?? new Set(known.map(({ id }) => id)) };
    const saved = await settleBy(
      ask,
      async () => {
        const { data } = await client.mutate({
          mutation: SAVE_PATIENT_ADDRESS,
          variables: { PatientAddressInput: sent },
        });
        const address = data.savePatientAddress?.patientAddress;
        if (!address) throw new Error('The answer holds no address');
        return address as SavedAddress;
      },
      added,
    );
    last.id = saved.id;
    return saved;
  };
}
