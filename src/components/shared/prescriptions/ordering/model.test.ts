/*
 * Checks how prescribed medicines become names and SKUs, and how SKUs become cart lines.
 */
import { linesOf, medicinesOf } from './model';

test('an order is complete when the pharmacy sells all of it, and takes nothing out of the cart', () => {
  const two = [
    { id: 'A', medicineName: 'One' },
    { id: 'B', medicineName: 'Two' },
  ];
  expect(medicinesOf(two)).toEqual({ isComplete: true, names: 'One, Two', skus: ['A', 'B'] });
  expect(medicinesOf([...two, { id: null, medicineName: 'Three' }]).isComplete).toBe(false);
  // 0 sold equals 0 prescribed, so an empty list is complete, unlike null.
  expect(medicinesOf([]).isComplete).toBe(true);
  expect(medicinesOf(null).isComplete).toBe(false);
  // A is not held and gets 1; B keeps its 3.
  expect(linesOf(['A', 'B'], [{ sku: 'B', quantity: 3 }])).toEqual([
    { medicineSKU: 'A', quantity: 1 },
    { medicineSKU: 'B', quantity: 3 },
  ]);
});
