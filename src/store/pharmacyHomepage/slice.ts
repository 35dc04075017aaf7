import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { storage } from '@/platform/storage';
import { settersOf } from '../setters';

/** A record of the back end that the pharmacy screens read field by field. */
type Content = Record<string, unknown>;

const initialState = {
  stores: [] as Content[],
  storesInventory: [] as Content[],
  prescriptionType: null as string | null,
  ePrescriptions: [] as Content[],
  physicalPrescriptions: [] as Content[],
  consultProfile: null as Content | null,
  showPrescriptionAtStore: false,
  pinCode: '',
  addresses: null as Content[] | null,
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
  subscriptionCoupon: null as Content | null,
  subscriptionHCUsed: 0,
  subscriptionBillTotal: 0,
  selectedCardToken: '',
  medicinePageWidgetApiResponse: null as Content | null,
  medicinePageCategoryTreeData: [] as Content[],
  medicineHomeBannerData: [] as Content[],
  medicineHotSellersData: null as Content | null,
  tatDetailsForPrescriptionOptions: null as Content | null,
  axdcCode: '',
  isPharmacyPincodeServiceable: true,
  vdcType: '',
  buyAgainProducts: [] as Content[],
  locationCode: '',
  tatDecidedPercentage: 0,
  prescriptionMessageCallTiming: '',
  defaultAddressResponse: {} as Content,
  patientAddressList: {} as Content,
  medicineHomePageApiResponse: {} as Content,
  skuArray: [] as string[],
};
type State = typeof initialState;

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
    setdefaultAddressResponse: setDefaultAddressResponse,
    setEprescriptions(state, { payload }: PayloadAction<{ items: State['ePrescriptions'] }>) {
      state.ePrescriptions = payload.items;
    },
    setPhysicalPrescriptions(state, { payload }: PayloadAction<{ items: State['physicalPrescriptions'] }>) {
      state.physicalPrescriptions = payload.items;
    },
    setOnHoldOptionOrder(state, { payload }: PayloadAction<State['onHoldOptionOrder'] | undefined>) {
      state.onHoldOptionOrder = [...state.onHoldOptionOrder, ...(payload ?? [])];
      void storage.set('onHoldItems', JSON.stringify(state.onHoldOptionOrder)).catch(() => {});
    },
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
    resetPharmacyHomePageData: () => initialState,
  },
});

/** The action of every setter, by its name. */
export const pharmacyHomepageActions = slice.actions;
export const { clearCartInfo, resetPharmacyHomePageData } = slice.actions;
export const pharmacyHomepageSelector = (state: { pharmacyHomepage: State }) => state.pharmacyHomepage;
export default slice.reducer;
