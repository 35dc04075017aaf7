/*
 * Declares the pharmacy screens: which routes exist, which params each one takes, and how their
 * components are found. The `routes` table is the source of both the types and the runtime
 * entries. Its type is added to the app-wide route params, and its value goes to `screensOf`
 * together with the screens that are imported directly and a loader for the others. The param
 * types come in through `import type`, so reading this table does not load the screens they are
 * declared in.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { LocationSearchParams } from '@/components/shared/addresses/search/LocationSearch';
import type {
  ReturnMedicineOrderDetailsParams,
  ReturnMedicineOrderParams,
  ReturnRefundPreferenceParams,
  ReviewReturnOrderParams,
} from '@/components/shared/orders/medicines/returns';
import type { BrandPagesParams } from './brands/brandPages/useBrandLinks';
import type { PharmacyCartParams } from './cart/screen/usePharmacyCart';
import type { MedicineParams } from './home/types';
import type { MedicineListingParams } from './listing/useMedicineListing';
import type { MedicineSearchListingParams } from './listing/useMedicineSearchListing';
import { nearScreens } from './nearScreens';
import type { ViewCouponsListParams } from './offers/couponList/useViewCouponsList';
import type { OrderDetailsParams } from './orders/details/model';
import type { MyOrdersScreenParams } from './orders/list/MyOrdersScreen';
import type { YourOrdersSceneParams } from './orders/list/YourOrdersScene';
import type { OrderModifiedParams } from './orders/modified/OrderModifiedScreen';
import type { PaymentStatusScreenParams } from './orders/payment/PaymentStatusScreen';
import type { RefundStatusParams } from './orders/payment/RefundStatus';
import type { PharmacyResultParams } from './paymentResult/model';
import type { FormParams, MapParams } from './places/addresses/model';
import type { SelectDeliveryAddressParams } from './places/select/useDeliveryAddress';
import type { ChennaiNonCartOrderFormParams } from './prescriptions/choose/ChennaiNonCartOrderForm';
import type { PrescriptionOrder } from './prescriptions/order/summary/model';
import type { UploadPrescriptionParams } from './prescriptions/order/UploadPrescription';
import type { ProductPageParams } from './product/model';
import type { MedicineSearchParams } from './search/model';

/**
 * A type that includes `undefined` marks a screen that may be opened without params. Those without
 * it expect an object: `ReviewReturnOrder`, for one, reads `params.selectedOrders` straight away.
 * When adding a route, also give it a component, either in `screens` or in `nearScreens`. The type
 * of `screens` is built from the keys of this table.
 */
export const routes = {
  [AppRoutes.Medicine]: takes<MedicineParams | undefined>(),
  [AppRoutes.ViewCouponsList]: takes<ViewCouponsListParams | undefined>(),
  [AppRoutes.MedicineListing]: takes<MedicineListingParams | undefined>(),
  [AppRoutes.MedicineSearchListing]: takes<MedicineSearchListingParams | undefined>(),
  [AppRoutes.MedicineSearch]: takes<MedicineSearchParams | undefined>(),
  [AppRoutes.MedicineBuyAgain]: takes<{ movedFrom?: string } | undefined>(),
  [AppRoutes.MedicineCartPrescription]: takes(),
  [AppRoutes.ChennaiNonCartOrderForm]: takes<ChennaiNonCartOrderFormParams | undefined>(),
  [AppRoutes.ProductDetailPage]: takes<ProductPageParams | undefined>(),
  [AppRoutes.ReturnMedicineOrder]: takes<ReturnMedicineOrderParams>(),
  [AppRoutes.ReturnRefundPreference]: takes<ReturnRefundPreferenceParams>(),
  [AppRoutes.ReviewReturnOrder]: takes<ReviewReturnOrderParams>(),
  [AppRoutes.ReturnMedicineOrderDetails]: takes<ReturnMedicineOrderDetailsParams>(),
  [AppRoutes.PharmacyCart]: takes<PharmacyCartParams | undefined>(),
  [AppRoutes.ReviewPharmacyCart]: takes(),
  [AppRoutes.PharmacyCartUploadPrescription]: takes(),
  [AppRoutes.MyOrdersScreen]: takes<MyOrdersScreenParams>(),
  [AppRoutes.YourOrdersScene]: takes<YourOrdersSceneParams>(),
  [AppRoutes.OrderDetailsScene]: takes<OrderDetailsParams | undefined>(),
  [AppRoutes.AddNewAddressPharmacy]: takes<MapParams | undefined>(),
  [AppRoutes.EditAddressPharmacy]: takes<FormParams | undefined>(),
  [AppRoutes.LocationSearchPharmacy]: takes<LocationSearchParams | undefined>(),
  [AppRoutes.UploadPrescriptionMain]: takes(),
  [AppRoutes.UploadPrescriptionList]: takes(),
  [AppRoutes.UploadPrescription]: takes<UploadPrescriptionParams>(),
  [AppRoutes.UploadPrescriptionNext]: takes(),
  [AppRoutes.SelectDeliveryAddress]: takes<SelectDeliveryAddressParams | undefined>(),
  [AppRoutes.SamplePrescription]: takes(),
  [AppRoutes.PrescriptionOrderSummary]: takes<PrescriptionOrder | undefined>(),
  [AppRoutes.OrderModifiedScreen]: takes<OrderModifiedParams>(),
  [AppRoutes.ShopByBrand]: takes(),
  [AppRoutes.BrandPages]: takes<BrandPagesParams>(),
  [AppRoutes.SpecialOffersScreen]: takes<{ movedFrom?: string } | undefined>(),
  [AppRoutes.PaymentStatusPharma]: takes<PharmacyResultParams>(),
  [AppRoutes.PaymentStatusScreen]: takes<PaymentStatusScreenParams>(),
  [AppRoutes.RefundStatus]: takes<RefundStatusParams>(),
};

/**
 * Augments the existing module rather than declaring a new one, which works because this file has
 * imports of its own and so is a module itself.
 */
declare module '@/common/navigation' {
  // Has to be an interface, since interfaces of the same name merge and type aliases do not. The
  // body stays empty because `extends` brings in the members, so a new route in the table needs no
  // edit here.
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * `./screens` is passed as a function and not imported at the top, so its module is not evaluated
 * until the function is called. `nearScreens` is a plain import and is loaded along with this
 * module.
 */
export const pharmacyRoutes = screensOf(routes, () => import('./screens'), nearScreens);
