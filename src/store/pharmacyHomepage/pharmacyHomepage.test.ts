/*
 * Runs the homepage's loads through the real store with a test customer and checks what ends up in
 * the slice. Actions are dispatched as the screens would send them, and the sagas answer later, so
 * results are awaited with `waitFor`. Failure, clearing and the list of held orders have their own
 * checks.
 */
import { waitFor } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { pharmacyCustomer } from '../../../jest/pharmacyCustomer';
import { PharmacyActionTypes } from '../actionTypes';
import { store } from '../store';
import { clearCartInfo, pharmacyHomepageActions, resetPharmacyHomePageData } from './slice';

const homepage = () => store.getState().pharmacyHomepage;

// The tests share one store, so each has to start from the initial state.
beforeEach(() => store.dispatch(resetPharmacyHomePageData()));

test('loads what the pharmacy shows to a customer', async () => {
  const { client, patients, patientId } = await pharmacyCustomer('9805100001');
  const place = { axdcCode: '', pharmacyPincode: '500033' };
  const ask = (type: keyof typeof PharmacyActionTypes, payload: object, beside?: object) =>
    store.dispatch({ type, payload, ...beside });
  ask('MEDICINE_HOMEPAGE_WIDGETS_CALLS', place);
  ask('MEDICINE_HOMEPAGE_BANNERS_CALL', place);
  ask('GET_PATIENT_ADDRESS_LIST', { client, patientId });
  ask('BUY_SKU_LIST', { client, patientId });
  const about = { patientUhid: patients[0]!.uhid, mobile_number: '+919805100001', plan_id: 'ORVANAPlan' };
  const banners = {
    banner_context: 'PHARMACY_HOME',
    user_state: 'LOGGED_IN',
    banner_display_type: ['banner'],
  };
  // The client goes beside the payload here, because `medicineHomepage` spreads the whole payload
  // into the query's variables.
  ask('MEDICINE_HOMEPAGE_API_CALLS', { ...about, ...banners }, { client });

  await waitFor(() => {
    const { medicineHotSellersData, medicineHomeBannerData, addresses, skuArray, ...rest } = homepage();
    expect(medicineHotSellersData?.products?.length).toBeGreaterThan(0);
    expect(rest.medicinePageWidgetApiResponse?.metadata?.length).toBeGreaterThan(0);
    expect(medicineHomeBannerData.length).toBeGreaterThan(0);
    expect(addresses?.length).toBeGreaterThan(0);
    // One answer fills both fields: the whole of it and the list taken from it have to agree.
    expect(rest.patientAddressList.data?.getPatientAddressList?.addressList).toEqual(addresses);
    expect(skuArray.length).toBeGreaterThan(0);
    expect(rest.medicineHomePageApiResponse.GetCashbackDetailsOfPlanById?.success).toBe(true);
  });

  // The wait above has made sure that there is at least one address, so the last one exists.
  const address = homepage().addresses!.at(-1)!;
  ask('DEFAULT_ADDRESS', { client, patientAddressId: address.id });
  await waitFor(() =>
    expect(homepage().defaultAddressResponse).toMatchObject({
      makeAdressAsDefault: { patientAddress: { id: address.id, defaultAddress: true } },
    }),
  );

  store.dispatch(pharmacyHomepageActions.setMinimumCartValue(150));
  store.dispatch(clearCartInfo());
  // Clearing drops what was loaded for a place or patient but keeps settings, here the minimum of
  // 150.
  expect(homepage()).toMatchObject({ addresses: null, medicineHotSellersData: null, minimumCartValue: 150 });
});

test('a failed load changes nothing', async () => {
  const { client } = await pharmacyCustomer('9700000422');
  const before = homepage();
  const query = jest.spyOn(client, 'query');
  store.dispatch({ type: 'GET_PATIENT_ADDRESS_LIST', payload: { client, patientId: 'somebody else' } });
  // The saga has called the client by the time `dispatch` returns, so the spy's first result is
  // already the promise to wait for.
  await expect(query.mock.results[0]?.value).rejects.toThrow('GraphQL error');
  // Compares by identity: a reducer that wrote even an equal value into a new object would fail
  // this.
  expect(homepage()).toBe(before);
});

test('orders on hold add up, in the store and on the device', async () => {
  const { setOnHoldOptionOrder } = pharmacyHomepageActions;
  store.dispatch(setOnHoldOptionOrder([{ id: '3' }]));
  store.dispatch(setOnHoldOptionOrder([{ id: '7' }]));
  // An undefined payload adds nothing, and the two earlier entries stay.
  store.dispatch(setOnHoldOptionOrder(undefined));
  expect(homepage().onHoldOptionOrder).toEqual([{ id: '3' }, { id: '7' }]);
  // The reducer does not wait for the device's storage, so the written text may appear a little
  // later than the state.
  await waitFor(async () => expect(await storage.get('onHoldItems')).toBe('[{"id":"3"},{"id":"7"}]'));
});
