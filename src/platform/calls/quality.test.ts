/*
 * Feeds the quality judge with written-out series of looks and checks the counters it relies on.
 */
import { countersOf, createQuality, isBad } from './quality';

/** What is said after which look, (b)ad or (g)ood. */
const judge = (looks: string, hasVideo = true) => {
  const quality = createQuality();
  // Looks are numbered from one, and those without a change are filtered out, so `{ 2: 'warned' }`
  // means that the second look alone said something.
  const said = [...looks].map((look, n) => [n + 1, quality.next(look === 'b', hasVideo)]);
  return Object.fromEntries(said.filter(([, change]) => change));
};

// In the last row the bad eighth look restarts the count, so the picture returns at look 13, after
// looks 9 to 13. The wait then doubles to ten: looks 19 to 28.
test.each([
  ['one bad look is nothing', 'gbgbg', {}],
  ['a warning is lifted by three good looks', 'bbggg', { 2: 'warned', 5: 'lifted' }],
  ['a network that stays bad costs the picture', 'bbbbb', { 2: 'warned', 5: 'disabled' }],
  [
    'the picture returns after five good looks, the second time after ten',
    'bbbbbggbgggggbbbbbgggggggggg',
    { 2: 'warned', 5: 'disabled', 13: 'enabled', 15: 'warned', 18: 'disabled', 28: 'enabled' },
  ],
])('%s', (_what, looks, said) => {
  expect(judge(looks)).toEqual(said);
});

test('without a picture there is none to turn off', () => {
  expect(judge('bbbbbbbb', false)).toEqual({ 2: 'warned' });
});

test.each([
  ['all is well', { received: 200, lost: 2, roundTrip: 0.1 }, false],
  ['a fifth is lost', { received: 180, lost: 20, roundTrip: 0.1 }, true],
  ['nothing comes', { received: 100, lost: 0, roundTrip: 0.1 }, true],
  ['answers take a second', { received: 200, lost: 0, roundTrip: 1 }, true],
])('a look: %s', (_what, now, bad) => {
  expect(isBad({ received: 100, lost: 0, roundTrip: 0 }, now)).toBe(bad);
});

test('what is counted: all that arrives, and the way in use', () => {
  const reports = [
    { type: 'inbound-rtp', packetsReceived: 100, packetsLost: 3 },
    { type: 'inbound-rtp', packetsReceived: 50 },
    { type: 'outbound-rtp', packetsReceived: 9 },
    { type: 'candidate-pair', nominated: true, currentRoundTripTime: 0.2 },
    { type: 'candidate-pair', currentRoundTripTime: 9 },
  ];
  expect(countersOf(reports)).toEqual({ received: 150, lost: 3, roundTrip: 0.2 });
});
