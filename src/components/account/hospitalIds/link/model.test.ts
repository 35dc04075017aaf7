/*
 * Checks the rules of choosing without a screen: taps are run one after another over a selection,
 * which is then turned into the linked ids.
 */
import { linkedSet, startOf, tap, withLinks, type LinkUHIDParams } from './model';

const family = [
  { id: 'a', uhid: 'A', isLinked: true },
  { id: 'b', uhid: 'B', isUhidPrimary: true },
  { id: 'c', uhid: 'C' },
];
/**
 * A tap is told the bond and does not look it up, so these have to agree with the flags above.
 */
const bonds = { A: 'linked', B: 'primary', C: 'none' } as const;

/** What is chosen after taps on these, with "SELECT" pressed. */
const chosenBy = (action: LinkUHIDParams['action'], taps: (keyof typeof bonds)[]) =>
  taps.reduce((selection, uhid) => tap(action, selection, uhid, bonds[uhid]), {
    ...startOf(family),
    isSelecting: true,
  });

test('only who is free can be linked, and those linked before go along', () => {
  // 'A' does not come from its tap, which is ignored, but from being linked before.
  expect(linkedSet('link', family, chosenBy('link', ['A', 'B', 'C']))).toEqual(['A', 'C']);
  // The second tap on 'C' takes it out again.
  expect(linkedSet('link', family, chosenBy('link', ['C', 'C']))).toEqual(['A']);
});

test('only who is linked can be delinked, and nobody is primary without them', () => {
  const selection = chosenBy('delink', ['A', 'B', 'C']);
  expect(selection.chosen).toEqual(['A']);
  // Without 'A' no linked id is left, so 'B' loses its primary flag too.
  const released = withLinks('B', linkedSet('delink', family, selection))(family);
  expect(released.some(({ isUhidPrimary, isLinked }) => isUhidPrimary || isLinked)).toBe(false);
});

test('somebody without a hospital id can neither become the primary nor be linked', () => {
  const selection = startOf([{ id: 'x', uhid: null }]);
  // The very same object comes back, not an equal copy.
  expect(tap('firstlink', selection, null, 'none')).toBe(selection);
});
