/*
 * Checks the order titles for bills of different lengths, a bill that cannot be parsed and an
 * order without any items.
 */
import { getOrderTitle } from './titles';

const billed = (itemDetails: string) => ({
  medicineOrderShipments: [{ medicineOrderInvoice: [{ itemDetails }] }],
});
/**
 * The bill holds its items as JSON text, hence the stringify.
 */
const items = (...names: string[]) => JSON.stringify(names.map((itemName) => ({ itemName })));
test.each([
  ['one', billed(items('A')), 'A'],
  ['two', billed(items('A', 'B')), 'A + 1 item '],
  ['three', billed(items('A', 'B', 'C')), 'A + 2 items '],
  ['an unreadable bill', { ...billed('{'), medicineOrderLineItems: [{ medicineName: 'D' }] }, 'D'],
  ['nothing', {}, 'Medicines'],
])('the title of an order with %s', (_, given, title) => expect(getOrderTitle(given)).toBe(title));
