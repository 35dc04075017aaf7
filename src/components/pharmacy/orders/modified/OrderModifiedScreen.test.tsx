/*
 * Checks the screen of a modified order in two ways. The first test signs in, looks among the
 * patient's orders for one whose bill added a product, and renders the screen with it. The table
 * after it runs changesOf alone on small bills made here, mostly to prove which differences must
 * not be reported.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { askForOrder } from '@/components/shared/orders/medicines/askForOrder';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { exactRupees, spacedExactRupees } from '@/helpers/money';
import { familyOf, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { changesOf, type BilledItem } from './model';
import { OrderModifiedScreen } from './OrderModifiedScreen';

test('shows what the bill of an order changed, and where to ask about it', async () => {
  const mobile = '9833900001';
  const { client } = await signInForTests(mobile);
  const [patient] = await (await familyOf(mobile))();
  const { data } = await client.query({
    query: GET_MEDICINE_ORDERS_OMS__LIST,
    variables: { patientId: patient!.id, pageSize: 50 },
  });
  const listed = data.getMedicineOrdersOMSList!.medicineOrdersList!;
  // The details are fetched at once, and Promise.all keeps them in the order of the list; one
  // failed request fails the test.
  const details = await Promise.all(
    listed.map(({ orderAutoId }) =>
      askForOrder(client, patient!.id, { orderAutoId: orderAutoId ?? undefined }),
    ),
  );
  // A billed item without an ordered quantity was not in the order, which marks a bill with an
  // added product.
  const order = details
    .map((answer) => answer!.medicineOrderDetails!)
    .find((one) => one.billedItems?.some(({ orderedQty }) => !orderedQty))!;
  // The names rest on the position of the items in the bill: the first is skipped, and the next
  // three must be the dearer, the missing and the added one.
  const [, dearer, missing, added] = order.billedItems!;

  await showTo(mobile, OrderModifiedScreen, { orderDetails: order });
  await screen.findByText(`Your order #${order.orderAutoId} has been modified.`);
  screen.getByText(`${missing!.itemName} is out of stock`);
  screen.getByText(`${added!.itemName} is added`);
  screen.getByText(spacedExactRupees(dearer!.orderedMrp));
  screen.getByText(exactRupees(dearer!.billedMrp));
  // Of one there was less.
  screen.getByText('QTY-2');
  // getByText throws on no match and also on several, so exactly one original and one revised
  // number may be on screen.
  screen.getByText('QTY-1');

  // The spy resolves without opening anything, and the test then looks only at the address it was
  // given.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await userEvent.press(screen.getByTestId('button-billingQueries'));
  expect(open).toHaveBeenCalledWith(expect.stringContaining('pharmacy-chat'));
});

const tablets = { medicineSKU: 'A', medicineName: 'A', mrp: 99.4, quantity: 2 };
const syrup = { medicineSKU: 'B', medicineName: 'B', mrp: 50, quantity: 1 };
/**
 * Builds one shipment with one invoice. The items are turned into a JSON string because the model
 * parses itemDetails itself.
 */
const bill = (...items: Partial<BilledItem>[]) => ({
  medicineOrderInvoice: [{ itemDetails: JSON.stringify(items) }],
});
/**
 * Set against tablets, both differences vanish by rounding up: 99.4 and 99.9 become 100, and 1.5
 * packs become 2.
 */
const billedA = { itemId: 'A', itemName: 'A TABLET', mrp: 99.9, issuedQty: 1.5, mou: 15 };
const billedB = { itemId: 'B', itemName: 'B', mrp: 50, issuedQty: 1, mou: 1 };
const none = { removed: [], added: [], changed: [] };

test.each([
  ['parts of a rupee and of a pack do not count', [bill(billedA, billedB)], none],
  ['every shipment has a bill of its own', [bill(billedA), bill(billedB)], none],
  [
    'the packs of a product may stand on two bills',
    [bill({ ...billedA, issuedQty: 1 }), bill({ ...billedA, issuedQty: 1 }, billedB)],
    none,
  ],
  [
    'what is not billed yet is neither out of stock nor less than was ordered',
    [bill({ ...billedA, issuedQty: 1 }), { medicineOrderInvoice: [] }],
    none,
  ],
  ['without a bill nothing is known', [], none],
  ['an unreadable bill says nothing', [{ medicineOrderInvoice: [{ itemDetails: '{' }] }], none],
  [
    'fewer packs at a higher price',
    [bill({ ...billedA, mrp: 110, issuedQty: 1 }, billedB)],
    {
      ...none,
      changed: [
        {
          sku: 'A',
          name: 'A TABLET (15 tabs)',
          price: { original: 99.4, revised: 110 },
          quantity: { original: 2, revised: 1 },
        },
      ],
    },
  ],
])('%s', (_, medicineOrderShipments, expected) => {
  // The order stays the same in every case and only the shipments vary. In the last case 110
  // differs from 100 and 1 pack from 2, so price and quantity are both reported, with the
  // unrounded prices.
  expect(changesOf({ medicineOrderLineItems: [tablets, syrup], medicineOrderShipments })).toEqual(expected);
});
