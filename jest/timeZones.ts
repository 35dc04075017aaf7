declare const setTimeZone: (zone?: string) => void;

/** Runs the tests where the network is, in the west and in the far east. */
export function inTimeZones(tests: (zone: string) => void) {
  describe.each(['Asia/Kolkata', 'America/Los_Angeles', 'Pacific/Auckland'])('in %s', (zone) => {
    beforeAll(() => setTimeZone(zone));
    afterAll(() => setTimeZone());
    tests(zone);
  });
}

/** Stops the clock at a local time. */
export const setClock = (now: string) => jest.useFakeTimers({ now: new Date(now) });
