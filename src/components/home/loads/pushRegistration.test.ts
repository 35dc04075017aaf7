/*
 * Checks that a failed save of the device token leaves no mark and is repeated.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { storage } from '@/platform/storage';
import { saveDeviceTokenOnce } from './pushRegistration';

test('a token that did not arrive is sent again, one that did is not', async () => {
  const mutate = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ data: {} });
  const client = { mutate } as unknown as VeloraClient;
  await saveDeviceTokenOnce(client, 'asha');
  expect(await storage.get('saveTokenDeviceApiCall')).toBeNull();
  await Promise.all([saveDeviceTokenOnce(client, 'asha'), saveDeviceTokenOnce(client, 'asha')]);
  await saveDeviceTokenOnce(client, 'rohan');
  // The failed call and one retry, which both parallel callers share; the call for 'rohan' finds
  // the mark and sends nothing.
  expect(mutate).toHaveBeenCalledTimes(2);
});
