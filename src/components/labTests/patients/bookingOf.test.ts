/*
 * Checks that bookingOf goes by the order of the family: the cart of B comes first, yet test 9 of
 * A is listed before test 7 of B.
 */
import { bookingOf } from './bookingOf';

test('names the tests of each patient in the place of the patient, whoever came into the cart first', () => {
  const family = [
    { id: 'A', uhid: 'UHID.A' },
    { id: 'B', uhid: 'UHID.B' },
  ] as Parameters<typeof bookingOf>[1];
  const carts = [
    { patientId: 'B', cartItems: [{ id: 7, isSelected: true }] },
    { patientId: 'A', cartItems: [{ id: 9, isSelected: true }] },
  ];
  expect(bookingOf(carts, family)).toMatchObject({
    patientUhids: ['UHID.A', 'UHID.B'],
    itemIdsPerPatient: [[9], [7]],
  });
});
