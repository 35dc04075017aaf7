/*
 * Takes one customer's cart through the calls for prices, slots and packages, to show that the
 * helpers build inputs which are accepted. The priced items become the cart, and both later
 * requests start from it. The first proposal then goes back through the price helper.
 */
import { fetchPatientAddressList } from '@/graphql/calls/account';
import {
  diagnosticGetCustomizedSlotsV2,
  getDiagnosticsByItemIdCityId,
  getDiagnosticsPackageRecommendationsBulk,
} from '@/graphql/calls/labTests';
import { pharmacyCustomer } from '../../../jest/pharmacyCustomer';
import { cartItemOf } from './items';
import { createSlotInput } from './lines';
import { getSelectedUniquePatientCartItems } from './patients';
import {
  createIndividualPatientPayloadForPackageRecommendations,
  packageRecommendationsHelper,
} from './recommendations';

test('the back end offers slots and packages for a cart that was made of its items', async () => {
  const { client, patients } = await pharmacyCustomer('9817400093');
  const family = patients.filter((one) => one !== null);
  const [patient] = family;
  const priced = await getDiagnosticsByItemIdCityId(client, 9, [101, 102]);
  const cartItems = (priced.data.findDiagnosticsByItemIDsAndCityID?.diagnostics ?? []).map((item) =>
    cartItemOf(item),
  );
  const carts = [{ patientId: patient!.id, cartItems }];
  // Makes sure that both items were priced; otherwise the later calls would run on a smaller or
  // empty cart.
  expect(getSelectedUniquePatientCartItems(carts).selectedUniqueItemIds).toEqual([101, 102]);

  const book = await fetchPatientAddressList(client, patient!.id);
  const address = book.data.getPatientAddressList!.addressList![0]!;
  const slots = createSlotInput(address, { cityId: '9', stateId: '36' }, carts, { isMember: true });
  // Three days ahead, at 86,400,000 milliseconds each. The "en-CA" locale writes the local date as
  // year, month and day with hyphens.
  const day = new Date(Date.now() + 3 * 86_400_000).toLocaleDateString('en-CA');
  const { data } = await diagnosticGetCustomizedSlotsV2(
    client,
    slots.addressObject,
    slots.lineItems,
    slots.total,
    day,
    slots.serviceabilityObj,
  );
  expect(data.getCustomizedSlotsv2?.available_slots?.length).toBeGreaterThan(0);

  // Without a city the default one is asked about, and without an order the inputs are the cart's
  // own tests.
  const ask = createIndividualPatientPayloadForPackageRecommendations(carts, family, { isMember: true });
  const answer = await getDiagnosticsPackageRecommendationsBulk(client, ask);
  // One cart was sent, so the first entry is taken as this patient's.
  const [ofPatient] = answer.data.getDiagnosticPackageRecommendationsBulk?.packageRecommendationsBulk ?? [];
  const proposed = ofPatient?.packageRecommendations?.[0];
  // Membership is the same as in the request, so both use the same plan.
  const found = packageRecommendationsHelper(proposed!, true, carts);
  expect(found.addToCartObject.name).toBe(proposed?.itemName);
  // Holds only while the proposal costs more than the two tests together.
  expect(found.priceDiff).toBeGreaterThan(0);
});
