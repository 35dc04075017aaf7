/*
 * Checks whose id goes to the back end when new records are counted, depending on the profile kept
 * in storage.
 */
import { phrNotificationCountApi } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { storage } from '@/platform/storage';
import { fetchPhrNotificationCount } from './phrNotificationCount';

// The mock also serves the import made inside the function. It answers undefined, so the setter
// passed in is not called.
jest.mock('@/graphql/calls/records', () => ({ phrNotificationCountApi: jest.fn() }));

test.each([
  ['the patient while nobody is chosen in the health records', undefined, 'patient'],
  ['the patient while the records of all show', 'ALL', 'patient'],
  ['whoever is chosen in the health records', 'chosen', 'chosen'],
])('new records are counted for %s', async (_, stored, counted) => {
  // The first row stores nothing, leaving the key unset.
  if (stored) await storage.set('selectPHRUserId', stored);
  await fetchPhrNotificationCount({} as VeloraClient, 'patient', jest.fn());
  expect(phrNotificationCountApi).toHaveBeenLastCalledWith({}, counted);
});
