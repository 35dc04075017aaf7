/*
 * Follows three links before any answer arrives, then lets the attribution service answer, and
 * expects one report, for the latest link.
 */
import { clevertapEventForAppsflyerDeeplink } from '@/helpers/launchSource';
import * as openings from '@/platform/attribution/openings';
import { trackAttributionLink } from './events';

jest.mock('@/helpers/launchSource', () => ({
  // Returns the address itself, so the reported source shows which link it came from.
  sourceOf: (address: string) => address,
  clevertapEventForAppsflyerDeeplink: jest.fn(),
}));

test('a link that the attribution service looks up is reported once, whatever links came before it', () => {
  const listeners = new Set<Parameters<typeof openings.onDeepLink>[0]>();
  jest.spyOn(openings, 'onDeepLink').mockImplementation((listener) => {
    // Holds the listeners still registered, so leftovers can be counted at the end.
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  for (const address of ['first', 'second', 'third']) trackAttributionLink(address);
  for (const listener of listeners) listener({ isDeferred: false, status: 'success', data: {} });
  expect(jest.mocked(clevertapEventForAppsflyerDeeplink).mock.calls).toEqual([['third']]);
  expect(listeners.size).toBe(0);
});
