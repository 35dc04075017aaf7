/*
 * Runs the account calls against a signed-in test client and checks what they send, store and
 * reject with. Because `updatePatientAppVersion` returns before its work is done, the first test
 * waits on the storage or on the recorded mutations after its calls.
 */
import { waitFor } from '@testing-library/react-native';
import { signInForTests } from '../../../jest/signIn';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { attribution } from '@/platform/attribution';
import { appVersion } from '@/platform/device';
import { storage } from '@/platform/storage';
import { deLinkUHIDs, saveTokenDevice, updatePatientAppVersion } from './account';

test('the installed version is reported once for each patient, and again after an update', async () => {
  jest.spyOn(attribution, 'getDeviceId').mockResolvedValue('installation-1');
  const { client } = await signInForTests('9711000031');
  const { data } = await client.query({ query: GET_PATIENTS_MOBILE });
  const id = data.getPatientByMobileNumber?.patients?.[0]?.id ?? '';
  const mutate = jest.fn(client.mutate);
  // A copy of the client with a recording `mutate` that still passes calls through, so real
  // answers and refusals come back.
  const counting = { ...client, mutate: mutate as typeof client.mutate };
  const reportedFor = () =>
    mutate.mock.calls.map(([{ variables }]) => (variables as { patientId: string }).patientId);
  const stranger = { id: 'somebody-else' };

  await updatePatientAppVersion(counting, { id });
  // The installation's key is written last, so once it is there the version is stored too and the
  // next call has nothing to send.
  await waitFor(async () => expect(await storage.get(`${id}-appsflyerId`)).toBe('installation-1'));
  await updatePatientAppVersion(counting, { id });
  await updatePatientAppVersion(counting, stranger);
  await waitFor(() => expect(reportedFor()).toEqual([id, stranger.id]));

  // What the back end refuses goes again with the next call.
  await expect(mutate.mock.results[1]!.value).rejects.toThrow('INVALID_PATIENT');
  await updatePatientAppVersion(counting, stranger);
  await waitFor(() => expect(reportedFor()).toEqual([id, stranger.id, stranger.id]));

  // An older stored version stands for an update of the application.
  await storage.set(`${id}-appVersion`, '0.0.1');
  await updatePatientAppVersion(counting, { id });
  await waitFor(async () => expect(await storage.get(`${id}-appVersion`)).toBe(appVersion));
  expect(reportedFor()).toEqual([id, stranger.id, stranger.id, id]);
});

test('without a token nothing is sent; a refused link is passed on as a record', async () => {
  const { client } = await signInForTests('9711000032');
  // The result is a plain `undefined`, not a promise.
  expect(saveTokenDevice(client, '', 'anybody')).toBeUndefined();
  await expect(deLinkUHIDs(client, 'unknown', [])).rejects.toEqual({
    error: expect.objectContaining({ message: 'GraphQL error: INVALID_UHID' }),
  });
});
