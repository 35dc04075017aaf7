/*
 * Keeps the state behind the pharmacy's homepage: loaded content, the chosen place and its hub,
 * and orders on hold. Most fields have a plain generated setter; the reducers written out below
 * exist where a field needs a different payload, several fields must change together, or the
 * device keeps a copy. The sagas of routines.ts fill the content, and `followPincode` maintains
 * the four values about the pin code. Two actions empty the state, one in part and one in full.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CategoryTile, HomeWidgets, PharmacyBanner } from '@/common/pharmacyTypes';
import type { GET_PATIENT_ADDRESS_LIST, SET_DEFAULT_ADDRESS } from '@/graphql/documents/account/addresses';
import type { MEDICINE_HOMEPAGE_API_CALLS } from '@/graphql/documents/pharmacy/discovery';
import type { ResultOf } from '@/graphql/graphql';
import type { PlanCoupon } from '@/helpers/membership/membershipPlans';
import { storage } from '@/platform/storage';
import { settersOf } from '../setters';

/** A record of the back end that the pharmacy screens read field by field. */
type Content = Record<string, unknown>;

/**
 * Address types come from the query itself, so a field dropped there fails to compile where it is
 * read.
 */
type AddressList = ResultOf<typeof GET_PATIENT_ADDRESS_LIST>;
type Address = NonNullable<NonNullable<AddressList['getPatientAddressList']>['addressList']>[number];
type Store = { storeid?: string; storename?: string; address?: string; phone?: string };

/**
 * Also the source of the state's type and of the generated setters: a new field here gets its
 * setter without further code.
 */
const initialState = {
  stores: [] as Store[],
  storesInventory: [] as Content[],
  prescriptionType: null as string | null,
  ePrescriptions: [] as Content[],
  physicalPrescriptions: [] as Content[],
  consultProfile: null as Content | null,
  showPrescriptionAtStore: false,
  pinCode: '',
  addresses: null as Address[] | null,
  coupon: null as Content | null,
  deliveryAddressId: '',
  newAddressAdded: '',
  storeId: '',
  varaPlanName: '',
  isProuctFreeCouponApplied: false,
  onHoldOptionOrder: [] as { id: string }[],
  deliveryTime: '',
  autoOrvanaPlanAdded: false,
  varaSubscriptionId: '',
  corporateSubscription: false,
  pdpBreadCrumbs: [] as Content[],
  orders: [] as Content[],
  asyncPincode: null as Content | null,
  minimumCartValue: 0,
  minCartValueForCOD: 0,
  maxCartValueForCOD: 0,
  cartPriceNotUpdateRange: 0,
  pdpDisclaimerMessage: '',
  pharmaHomeNudgeMessage: null as Content | null,
  pharmaCartNudgeMessage: null as Content | null,
  pharmaPDPNudgeMessage: null as Content | null,
  productSubstitutes: [] as Content[],
  subscriptionCoupon: null as PlanCoupon | null,
  subscriptionHCUsed: 0,
  subscriptionBillTotal: 0,
  selectedCardToken: '',
  medicinePageWidgetApiResponse: null as HomeWidgets | null,
  hasPageLayoutFailed: false,
  medicinePageCategoryTreeData: [] as (CategoryTile & { Child?: CategoryTile[] })[],
  medicineHomeBannerData: [] as PharmacyBanner[],
  /** The row of trending products; null when the page has none. */
  medicineHotSellersData: null as HomeWidgets['hot_sellers'] | null,
  tatDetailsForPrescriptionOptions: null as Content | null,
  /** The cart's pin code, once the next three values hold for it. */
  checkedPincode: '',
  axdcCode: '',
  isPharmacyPincodeServiceable: true,
  vdcType: '',
  buyAgainProducts: [] as Content[],
  locationCode: '',
  tatDecidedPercentage: 0,
  prescriptionMessageCallTiming: '',
  defaultAddressResponse: {} as Partial<ResultOf<typeof SET_DEFAULT_ADDRESS>>,
  patientAddressList: {} as { data?: AddressList },
  medicineHomePageApiResponse: {} as Partial<ResultOf<typeof MEDICINE_HOMEPAGE_API_CALLS>>,
  hasHomePageFailed: false,
  skuArray: [] as string[],
};
type State = typeof initialState;
/**
 * The four fields that are only meaningful together; `setServiceability` writes them as one.
 */
type Serviceability = 'checkedPincode' | 'axdcCode' | 'isPharmacyPincodeServiceable' | 'vdcType';

/**
 * Takes three generated setters out of the rest. One returns below as `setdefaultAddressResponse`,
 * `setEprescriptions` with another payload stands in for the second, and the third is not offered
 * as an action.
 */
const {
  setEPrescriptions: _ePrescriptions,
  setDefaultAddressResponse,
  setTatDetailsForPrescriptionOptions: _tatDetails,
  ...setters
} = settersOf(initialState);

const slice = createSlice({
  name: 'pharmacyHomepage',
  initialState,
  reducers: {
    ...setters,
    // Accepts a part but writes all four fields, giving the missing ones their defaults.
    // `setServiceability({ checkedPincode: '' })` therefore also clears the hub and counts the
    // place as served, so the values of the former pin code do not stay while `followPincode` asks
    // about the new one.
    setServiceability(state, { payload }: PayloadAction<Partial<Pick<State, Serviceability>>>) {
      const { axdcCode = '', isPharmacyPincodeServiceable = true, vdcType = '' } = payload;
      const { checkedPincode = '' } = payload;
      Object.assign(state, { checkedPincode, axdcCode, isPharmacyPincodeServiceable, vdcType });
    },
    setdefaultAddressResponse: setDefaultAddressResponse,
    // The payload wraps the list in `items`, and the list replaces the former one.
    setEprescriptions(state, { payload }: PayloadAction<{ items: State['ePrescriptions'] }>) {
      state.ePrescriptions = payload.items;
    },
    // Comes after the spread of the generated setters and so overrides the one of the same name,
    // which would not unwrap `items`.
    setPhysicalPrescriptions(state, { payload }: PayloadAction<{ items: State['physicalPrescriptions'] }>) {
      state.physicalPrescriptions = payload.items;
    },
    setOnHoldOptionOrder(state, { payload }: PayloadAction<State['onHoldOptionOrder'] | undefined>) {
      // Adds to the list instead of replacing it, without looking for duplicates: '3' and then '7'
      // gives both, and adding '3' again would list it twice.
      state.onHoldOptionOrder = [...state.onHoldOptionOrder, ...(payload ?? [])];
      // Writes the whole list, not just the addition. The text is made before the reducer returns,
      // while the draft state can still be read; a failed write is ignored and the store keeps the
      // list.
      void storage.set('onHoldItems', JSON.stringify(state.onHoldOptionOrder)).catch(() => {});
    },
    // Fields not named here survive, such as the cart value limits, the orders on hold and the
    // values about the pin code. A new field that belongs to a place or a patient has to be added
    // to this list to be cleared.
    clearCartInfo: (state) => ({
      ...state,
      deliveryAddressId: '',
      newAddressAdded: '',
      storeId: '',
      pinCode: '',
      varaPlanName: '',
      deliveryTime: '',
      stores: [],
      medicinePageCategoryTreeData: [],
      medicineHomeBannerData: [],
      addresses: null,
      prescriptionType: null,
      subscriptionCoupon: null,
      medicinePageWidgetApiResponse: null,
      medicineHotSellersData: null,
      tatDetailsForPrescriptionOptions: null,
    }),
    // Replaces everything, including what `clearCartInfo` keeps.
    resetPharmacyHomePageData: () => initialState,
  },
});

/** The action of every setter, by its name. */
export const pharmacyHomepageActions = slice.actions;
export const { clearCartInfo, resetPharmacyHomePageData } = slice.actions;
/**
 * Reads the key `pharmacyHomepage`, under which the reducer has to be mounted.
 */
export const pharmacyHomepageSelector = (state: { pharmacyHomepage: State }) => state.pharmacyHomepage;
export default slice.reducer;
