/*
 * Maps pharmacy routes to functions that load their components on demand. Loading happens in two
 * steps: the route table first imports this module, and the function of a route then imports the
 * one screen it needs. Route and component types are tied together by the type of `screens`. Both
 * local imports are types only, so at runtime this module does not import the route table back and
 * no cycle arises.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { nearScreens } from './nearScreens';
import type { routes } from './routes';

/**
 * Covers the routes of the table less those in `nearScreens`, so a screen belongs in one of the
 * two places. `Medicine` and `MedicineSearch` are declared as routes but have no entry here for
 * that reason. Moving a screen between the two means taking its entry out of one and adding it to
 * the other.
 */
export const screens: Screens<Omit<typeof routes, keyof typeof nearScreens>> = {
  // The entries follow one pattern: import the module, then pick the component by its export name.
  // A renamed export therefore has to be renamed here too. Keep the path a literal, as bundlers
  // resolve dynamic imports from it. Once a module is loaded, further calls get the same instance.
  [AppRoutes.ViewCouponsList]: async () =>
    (await import('./offers/couponList/ViewCouponsList')).ViewCouponsList,
  [AppRoutes.MedicineListing]: async () => (await import('./listing/MedicineListing')).MedicineListing,
  [AppRoutes.MedicineSearchListing]: async () =>
    (await import('./listing/MedicineSearchListing')).MedicineSearchListing,
  [AppRoutes.MedicineBuyAgain]: async () => (await import('./buyAgain/MedicineBuyAgain')).MedicineBuyAgain,
  [AppRoutes.MedicineCartPrescription]: async () =>
    (await import('./prescriptions/choose/MedicineCartPrescription')).MedicineCartPrescription,
  [AppRoutes.ChennaiNonCartOrderForm]: async () =>
    (await import('./prescriptions/choose/ChennaiNonCartOrderForm')).ChennaiNonCartOrderForm,
  [AppRoutes.ProductDetailPage]: async () => (await import('./product/ProductDetailPage')).ProductDetailPage,
  [AppRoutes.ReturnMedicineOrder]: async () =>
    (await import('./returns/request/ReturnMedicineOrder')).ReturnMedicineOrder,
  [AppRoutes.ReturnRefundPreference]: async () =>
    (await import('./returns/refund/ReturnRefundPreference')).ReturnRefundPreference,
  [AppRoutes.ReviewReturnOrder]: async () =>
    (await import('./returns/review/ReviewReturnOrder')).ReviewReturnOrder,
  [AppRoutes.ReturnMedicineOrderDetails]: async () =>
    (await import('./returns/details/ReturnMedicineOrderDetails')).ReturnMedicineOrderDetails,
  [AppRoutes.PharmacyCart]: async () => (await import('./cart/screen/PharmacyCart')).PharmacyCart,
  [AppRoutes.ReviewPharmacyCart]: async () =>
    (await import('./cart/review/ReviewPharmacyCart')).ReviewPharmacyCart,
  [AppRoutes.MyOrdersScreen]: async () => (await import('./orders/list/MyOrdersScreen')).MyOrdersScreen,
  [AppRoutes.YourOrdersScene]: async () => (await import('./orders/list/YourOrdersScene')).YourOrdersScene,
  [AppRoutes.OrderDetailsScene]: async () =>
    (await import('./orders/details/OrderDetailsScene')).OrderDetailsScene,
  // Lives with the prescription screens, not with those of the cart.
  [AppRoutes.PharmacyCartUploadPrescription]: async () =>
    (await import('./prescriptions/forCart/PharmacyCartUploadPrescription')).PharmacyCartUploadPrescription,
  [AppRoutes.AddNewAddressPharmacy]: async () =>
    (await import('./places/addresses/map/AddNewAddressPharmacy')).AddNewAddressPharmacy,
  [AppRoutes.EditAddressPharmacy]: async () =>
    (await import('./places/addresses/form/EditAddressPharmacy')).EditAddressPharmacy,
  // One search for every address.
  [AppRoutes.LocationSearchPharmacy]: async () =>
    (await import('@/components/shared/addresses/search/LocationSearch')).LocationSearch,
  [AppRoutes.UploadPrescriptionMain]: async () =>
    (await import('./prescriptions/list/UploadPrescriptionMain')).UploadPrescriptionMain,
  // Here the component does not share the name of its route.
  [AppRoutes.UploadPrescriptionList]: async () =>
    (await import('./prescriptions/list/UploadedPrescriptionsView')).UploadedPrescriptionsView,
  [AppRoutes.UploadPrescription]: async () =>
    (await import('./prescriptions/order/UploadPrescription')).UploadPrescription,
  [AppRoutes.UploadPrescriptionNext]: async () =>
    (await import('./prescriptions/order/UploadPrescriptionNext')).UploadPrescriptionNext,
  [AppRoutes.SelectDeliveryAddress]: async () =>
    (await import('./places/select/SelectDeliveryAddress')).SelectDeliveryAddress,
  [AppRoutes.SamplePrescription]: async () =>
    (await import('./prescriptions/sample/SamplePrescription')).SamplePrescription,
  [AppRoutes.PrescriptionOrderSummary]: async () =>
    (await import('./prescriptions/order/summary/PrescriptionOrderSummary')).PrescriptionOrderSummary,
  [AppRoutes.OrderModifiedScreen]: async () =>
    (await import('./orders/modified/OrderModifiedScreen')).OrderModifiedScreen,
  [AppRoutes.ShopByBrand]: async () => (await import('./brands/shopByBrand/ShopByBrand')).ShopByBrand,
  [AppRoutes.BrandPages]: async () => (await import('./brands/brandPages/BrandPages')).BrandPages,
  [AppRoutes.SpecialOffersScreen]: async () =>
    (await import('./offers/SpecialOffersScreen')).SpecialOffersScreen,
  // Not to be confused with the next entry: this one shows `paymentResult`, while
  // `PaymentStatusScreen` belongs to the orders folder. Their params differ as well.
  [AppRoutes.PaymentStatusPharma]: async () =>
    (await import('./paymentResult/PaymentStatusPharma')).PaymentStatusPharma,
  [AppRoutes.PaymentStatusScreen]: async () =>
    (await import('./orders/payment/PaymentStatusScreen')).PaymentStatusScreen,
  [AppRoutes.RefundStatus]: async () => (await import('./orders/payment/RefundStatus')).RefundStatus,
};
