/*
 * Plays 60 seeded runs of 25 random steps on the cart provider and compares the cart after each
 * step with a separate record of wishes. Each step changes the cart and, where the user's choice
 * changes, the wishes too; a step that leaves the wishes alone must leave the choices in the cart
 * alone. `check` then works out from the wishes what each patient should have. One provider serves
 * all runs, so each run begins by resetting the cart.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { startBooking } from '@/components/shared/labTestCart/newBooking';
import type { UIElements } from '@/components/ui/UIElementsContext';
import { itemRows } from '@/helpers/labTests/itemNotices';
import { itemsAfterTap, itemsFor, withOwnChoices } from '@/helpers/labTests/itemRules';
import { cartItemOf } from '@/helpers/labTests/items';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { FamilyContext } from '@/providers/kitContexts';
import { itemsAt, newsOf } from '../place/recheck';

const family = [
  { id: 'asha', gender: 'FEMALE', dateOfBirth: '1988-07-21' },
  { id: 'rohan', gender: 'MALE', dateOfBirth: '1986-01-09' },
  { id: 'noor', gender: 'OTHER', dateOfBirth: '1990-01-01' },
] as Patient[];

/**
 * Without `inclusions` a record is a single test that holds just itself. The packages below
 * overlap on purpose: 201 and 202 share 102, 104 and 107, so a patient can have the same test by
 * two ways.
 */
const priced = (itemId: number, inclusions = [itemId], gender = 'B') => ({
  itemId,
  itemName: `Test ${itemId}`,
  gender,
  inclusions,
  diagnosticPricing: [{ groupPlan: 'ALL', status: 'active', mrp: 400, price: 300 + itemId }],
});
/** Everybody keeps the first, so that nobody leaves the booking by having nothing. */
const catalogue = [
  priced(116),
  ...[101, 102, 103, 113].map((id) => priced(id)),
  priced(114, [114], 'F'),
  priced(201, [101, 102, 104, 105, 107]),
  priced(202, [102, 103, 104, 107]),
  priced(203, [102, 104, 113]),
  priced(204, [101, 105, 108, 109, 111, 112], 'F'),
];
/**
 * The first item is split off so that `add` and `remove`, which draw from `others`, cannot touch
 * it.
 */
const [basic, ...others] = catalogue.map((record) => cartItemOf(record));
/**
 * Away lacks two single tests and a package. Of 201, the tests 101 and 102 are still sold there by
 * themselves.
 */
const cities = { home: catalogue, away: catalogue.filter(({ itemId }) => ![114, 201, 103].includes(itemId)) };
type City = keyof typeof cities;

const idOf = ({ id }: DiagnosticsCartItem) => Number(id);
const selected = (items: readonly DiagnosticsCartItem[]) =>
  items.filter(({ isSelected }) => isSelected).map(idOf);

/** The same numbers for the same seed. */
function randomFrom(seed: number) {
  let state = seed;
  // The product stays below 2^53, so the arithmetic is exact. From a seed of 1 to 60 the state
  // never becomes 0, and the result lies strictly between 0 and 1, which keeps the index in `one`
  // within its list.
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

const Providers = ({ children }: PropsWithChildren) => (
  <FamilyContext value={family}>
    <DiagnosticsCartProvider>{children}</DiagnosticsCartProvider>
  </FamilyContext>
);

/** What somebody has asked for, kept apart from the cart. */
type Wishes = { items: Set<number>; unticked: Map<string, Set<number>> };

test('in any order and left by any way, the cart holds what was chosen, and says why something is left out', async () => {
  const { result } = await renderHook(useDiagnosticsCart, { wrapper: Providers });
  await waitFor(() => expect(result.current.showMultiPatientMsg).toBeUndefined());
  // Read anew at each use, since every render puts a new value into `result.current` and a kept
  // one would go stale.
  const cart = () => result.current;
  const cartOf = (patient: Patient) =>
    cart().patientCartItems.find(({ patientId }) => patientId === patient.id);

  async function live(seed: number) {
    const random = randomFrom(seed);
    // An empty list gives undefined in spite of the type; `pressItem` allows for that with
    // `row?.`.
    const one = <Thing,>(things: readonly Thing[]) => things[Math.floor(random() * things.length)]!;
    const wishes: Wishes = { items: new Set([116]), unticked: new Map() };
    let city: City = 'home';

    // Moving does not touch the wishes: items that the next city lacks must stay in the cart. What
    // patients lose is taken from the state before the move, and the news must name at least that.
    function visit(next: City) {
      const { cartItems, patientCartItems } = cart();
      const after = itemsAt(cartItems, cartItems.map(idOf), cities[next]);
      const { missing } = newsOf(cartItems, after, patientCartItems, false);
      const lost = patientCartItems.flatMap((own) =>
        own.cartItems.filter(
          (item) => item.isSelected && !cities[next].some(({ itemId }) => itemId === idOf(item)),
        ),
      );
      expect(missing).toEqual(expect.arrayContaining(lost.map(({ name }) => name)));
      cart().setCartItems(after);
      city = next;
    }
    const steps = {
      add() {
        const item = one(others);
        if (wishes.items.has(idOf(item)) || !cities[city].some(({ itemId }) => itemId === idOf(item))) return;
        cart().addCartItem(item);
        wishes.items.add(idOf(item));
      },
      remove() {
        const id = idOf(one(others));
        cart().removeCartItem(id);
        wishes.items.delete(id);
        // Forgotten for every patient, so that the item comes back ticked if it is added again.
        for (const own of wishes.unticked.values()) own.delete(id);
      },
      pressPatient() {
        const patient = one(family);
        // `delete` tells whether the patient was in the booking, which makes this a toggle: one
        // press brings the patient in with nothing unticked, the next takes the patient out and
        // forgets the choices.
        if (wishes.unticked.delete(patient.id)) return cart().removePatientItem(patient.id);
        cart().addPatientCartItem(patient.id, itemsFor(patient, cart().cartItems));
        wishes.unticked.set(patient.id, new Set());
      },
      pressItem() {
        const patient = one(family);
        const own = cartOf(patient)?.cartItems ?? [];
        const row = one(itemRows(patient, own, false));
        if (!row?.isForPatient || row.isIncluded || idOf(row.item) === 116) return;
        cart().addPatientCartItem(patient.id, itemsAfterTap(patient, own, row.item));
        const unticked = wishes.unticked.get(patient.id)!;
        // `row` was read before the tap, so a selected item is one that the tap has just unticked.
        if (row.item.isSelected) unticked.add(idOf(row.item));
        else unticked.delete(idOf(row.item));
      },
      travel: () => visit(city === 'home' ? 'away' : 'home'),
      // The wishes stay as they are, so this pass over the patients' items must not change any
      // choice.
      restart: () => cart().setPatientCartItems(withOwnChoices),
      // A change of an order and a repeated collection are side bookings. The loop ends them
      // before the check, which then expects the user's own cart back as it was.
      changeOrder() {
        cart().beginOrderChange({ id: 'placed', patientId: 'rohan' }, [101]);
        cart().addCartItem(one(others));
      },
      collectAgain: () => cart().beginResample({ id: 'placed', patientId: 'asha' }, [one(others)]),
      orderAgain() {
        const offered = [basic!, one(others)];
        const isReplaced = random() < 0.3;
        const answer = isReplaced ? 'REPLACE' : 'KEEP MY CART';
        // Answers the question at once, after making sure that it names every item in the cart.
        const showVelAlert: UIElements['showVelAlert'] = ({ description, CTAs }) => {
          for (const { name } of cart().cartItems) expect(description).toContain(name);
          CTAs!.find(({ text }) => text === answer)!.onPress!();
        };
        // The wishes change in the callback alone. If the booking does not go ahead, the check
        // still expects the old cart.
        startBooking(cart(), offered, family[0], { showVelAlert, hideVelAlert() {} }, () => {
          wishes.items = new Set(offered.map(idOf));
          wishes.unticked = new Map([['asha', new Set()]]);
          city = 'home';
        });
      },
    };

    function check(after: string) {
      const { cartItems, patientCartItems } = cart();
      const held = {
        items: cartItems.map(idOf).toSorted(),
        patients: Object.fromEntries(
          patientCartItems.map(({ patientId, cartItems: own }) => [patientId, selected(own)]),
        ),
      };
      // Patients without an entry in `unticked` must be missing from the cart as well. For the
      // others, `itemsFor` gets the cart's items with the wished ticks instead of the stored ones.
      const expected = family.flatMap((patient) => {
        const unticked = wishes.unticked.get(patient.id);
        if (!unticked) return [];
        const own = cartItems.map((item) => ({ ...item, isDeselected: unticked.has(idOf(item)) }));
        return [[patient.id, selected(itemsFor(patient, own))] as const];
      });
      // Seed and step stand on both sides so that a failure shows how to repeat it. Sorting goes
      // by text, which is also the order of numbers here, as the ids all have three digits.
      expect({ seed, after, held }).toEqual({
        seed,
        after,
        held: { items: [...wishes.items].toSorted(), patients: Object.fromEntries(expected) },
      });
      // An item that is not selected needs a reason: either the user unticked it or its row
      // carries a notice.
      const unexplained = family.flatMap((patient) =>
        itemRows(patient, cartOf(patient)?.cartItems ?? [], false).filter(
          ({ item, notice }) => !item.isSelected && !item.isDeselected && !notice,
        ),
      );
      expect({ seed, after, unexplained }).toEqual({ seed, after, unexplained: [] });
    }

    await act(async () => {
      cart().emptyCart();
      cart().setCartItems([basic!]);
    });
    for (let count = 0; count < 25; count++) {
      // The first number of these seeds is at most about 0.00135, so each run opens with `add`,
      // the first of the nine steps. Seed 1 then draws about 0.085, which times nine others gives
      // index 0, test 101.
      const name = one(Object.keys(steps) as (keyof typeof steps)[]);
      await act(async () => steps[name]());
      if (cart().sideBooking) await act(async () => cart().endSideBooking());
      check(name);
    }
  }
  for (let seed = 1; seed <= 60; seed++) await live(seed);
});
