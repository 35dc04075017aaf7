declare const setTimeZone: (zone?: string) => void;

/** Runs the tests once in the east and once in the west of Greenwich. */
export function inTimeZones(tests: () => void) {
  describe.each(['Asia/Kolkata', 'America/Los_Angeles'])('in %s', (zone) => {
    beforeAll(() => setTimeZone(zone));
    afterAll(() => setTimeZone());
    tests();
  });
}

/** Stops the clock at a local time. */
export const setClock = (now: string) => jest.useFakeTimers({ now: new Date(now) });
