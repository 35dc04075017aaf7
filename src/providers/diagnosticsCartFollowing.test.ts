/*
 * Plays 300 random but repeatable lives of a cart through withConsequences and compares what each
 * patient ends up with against a result computed in one go from the final cart. livesOf draws
 * which items, patients and unticked tests take part, then runs the steps in a random order that
 * respects their needs. The expected side applies itemsFor to the final items, with those that the
 * patient unticked marked as isDeselected.
 */
import { itemsAfterTap, itemsFor } from '@/helpers/labTests/itemRules';
import { withConsequences } from './diagnosticsCartFollowing';
import { withItems } from './diagnosticsCartPatients';
import { diagnosticsCartValues, type DiagnosticsCartItem } from './diagnosticsCartValues';

const family = [
  { id: 'asha', gender: 'FEMALE', dateOfBirth: '1988-07-21' },
  { id: 'rohan', gender: 'MALE', dateOfBirth: '1986-01-09' },
  { id: 'noor', gender: 'OTHER', dateOfBirth: '1990-01-01' },
];
const item = (id: number, inclusions = [id], gender = 'ALL'): DiagnosticsCartItem => ({
  id: String(id),
  gender,
  inclusions,
  price: 400,
  isSelected: true,
});
/**
 * Lies in the cart from the start and is not among `items`, so no step takes it out and the cart
 * never runs empty.
 */
const first = item(116);
const items = [
  ...[101, 102, 103, 113, 7, 9].map((id) => item(id)),
  item(114, [114], 'FEMALE'),
  item(201, [101, 102, 104, 105, 107]),
  item(202, [102, 103, 104, 107]),
  item(203, [102, 104, 113]),
  item(204, [101, 105, 108, 109, 111, 112], 'FEMALE'),
  item(206, [101, 110, 113]),
];

type Cart = typeof diagnosticsCartValues;
type Step = (cart: Cart) => Partial<Cart>;

const isIt =
  ({ id }: DiagnosticsCartItem) =>
  (one: DiagnosticsCartItem) =>
    one.id === id;
const put =
  (one: DiagnosticsCartItem): Step =>
  ({ cartItems }) => ({ cartItems: [one, ...cartItems] });
const takeOut =
  (one: DiagnosticsCartItem): Step =>
  ({ cartItems }) => ({ cartItems: cartItems.filter((other) => !isIt(one)(other)) });
const choose =
  (patient: (typeof family)[number]): Step =>
  ({ cartItems, patientCartItems }) => ({
    patientCartItems: withItems(patientCartItems, patient.id, itemsFor(patient, cartItems)),
  });
const untick =
  (patient: (typeof family)[number], one: DiagnosticsCartItem): Step =>
  ({ patientCartItems }) => ({
    patientCartItems: patientCartItems.map(({ patientId, cartItems }) => ({
      patientId,
      cartItems:
        patientId === patient.id
          ? itemsAfterTap(patient, cartItems, { ...one, isSelected: true })
          : cartItems,
    })),
  });

/** The same numbers for the same seed. */
function randomFrom(seed: number) {
  let state = seed;
  return () => {
    // The product stays below 2^53, so it is exact. The modulus is prime, so a seed from 1 to 300
    // never leads to 0, and the quotient stays strictly between 0 and 1: an index made from it is
    // in range.
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

/** A life of a cart: steps in any order, each after those that it needs. */
function livesOf(seed: number) {
  const random = randomFrom(seed);
  const some = <One>(all: readonly One[], part: number) => all.filter(() => random() < part);
  const held = some(items, 0.6);
  const removed = some(held, 0.3);
  const patients = some(family, 0.7);
  const unticked = patients.flatMap((patient) =>
    // Whoever decides on one of two similar tests decides on both, if both are there.
    some(held, 0.25).flatMap((one) => (one.id === '7' || one.id === '9' ? [] : { patient, one })),
  );
  // Needs are matched by identity: a step waits for the very item or patient object that another
  // gives. The fresh {} of the other steps satisfies nobody.
  const steps: { needs: unknown[]; gives: unknown; does: Step }[] = [
    ...held.map((one) => ({ needs: [], gives: one, does: put(one) })),
    ...patients.map((patient) => ({ needs: [], gives: patient, does: choose(patient) })),
    ...unticked.map(({ patient, one }) => ({ needs: [patient, one], gives: {}, does: untick(patient, one) })),
    ...removed.map((one) => ({ needs: [one], gives: {}, does: takeOut(one) })),
  ];

  let cart: Cart = { ...diagnosticsCartValues, cartItems: [first] };
  const given = new Set<unknown>();
  while (steps.length) {
    // Never empty while steps are left: putting items and choosing patients need nothing, and once
    // those are done every other step is free.
    const possible = steps.filter(({ needs }) => needs.every((one) => given.has(one)));
    const step = possible[Math.floor(random() * possible.length)]!;
    steps.splice(steps.indexOf(step), 1);
    given.add(step.gives);
    cart = { ...cart, ...withConsequences(cart, step.does(cart), family) };
  }
  return { cart, patients, unticked };
}

const selected = (cartItems: readonly DiagnosticsCartItem[]) =>
  cartItems.filter(({ isSelected }) => isSelected).map(({ id }) => id);

test('whatever the order of the taps, each gets what follows from the cart and what was unticked', () => {
  for (let seed = 1; seed <= 300; seed++) {
    const { cart, patients, unticked } = livesOf(seed);
    // Keyed by patient, because patients are chosen in random order and withItems puts a new one
    // first.
    const booked = Object.fromEntries(
      cart.patientCartItems.map(({ patientId, cartItems }) => [patientId, selected(cartItems)]),
    );
    const expected = patients.map((patient) => {
      const isUnticked = (one: DiagnosticsCartItem) =>
        unticked.some((tap) => tap.patient === patient && isIt(tap.one)(one));
      const own = cart.cartItems.map((one) => ({ ...one, isDeselected: isUnticked(one) }));
      return [patient.id, selected(itemsFor(patient, own))];
    });
    // The seed stands on both sides so that a failed comparison prints which life to replay.
    expect({ seed, booked }).toEqual({ seed, booked: Object.fromEntries(expected) });
  }
});
