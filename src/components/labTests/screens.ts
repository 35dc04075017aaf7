/*
 * Maps lab test routes to functions that fetch their screen components on demand. Nothing but the
 * route names is imported as a value; the components come through import() inside each function,
 * so loading this table loads none of the pages. Routes and nearScreens are imported as types
 * alone, which matters because the routes module itself reaches this one with import().
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { nearScreens } from './nearScreens';
import type { routes } from './routes';

/**
 * The type takes the keys of routes less those of nearScreens, so a route that moves into
 * nearScreens has to leave this table. AppRoutes.Tests, for one, is among the routes but has no
 * entry here.
 */
export const screens: Screens<Omit<typeof routes, keyof typeof nearScreens>> = {
  // Each entry awaits the module and picks its named export, so renaming a component means
  // changing its entry too. A module is evaluated once; a later call gets the same component.
  [AppRoutes.EmptyTestsCart]: async () => (await import('./cart/empty/EmptyTestsCart')).EmptyTestsCart,
  [AppRoutes.TestPdfRender]: async () => (await import('./orders/report/TestPdfRender')).TestPdfRender,
  [AppRoutes.SearchTestScene]: async () => (await import('./search/SearchTestScene')).SearchTestScene,
  [AppRoutes.TestDetails]: async () => (await import('./details/page/TestDetails')).TestDetails,
  [AppRoutes.TestListing]: async () => (await import('./listing/TestListing')).TestListing,
  [AppRoutes.TestPreviousOrders]: async () =>
    (await import('./orders/previous/TestPreviousOrders')).TestPreviousOrders,
  [AppRoutes.TestWidgetListing]: async () =>
    (await import('./listing/categories/TestWidgetListing')).TestWidgetListing,
  [AppRoutes.TestSlotSelection]: async () =>
    (await import('./slots/page/TestSlotSelection')).TestSlotSelection,
  [AppRoutes.ReviewOrder]: async () => (await import('./checkout/review/ReviewOrder')).ReviewOrder,
  [AppRoutes.YourOrdersTest]: async () => (await import('./orders/list/YourOrdersTest')).YourOrdersTest,
  [AppRoutes.TestOrderDetails]: async () =>
    (await import('./orders/details/TestOrderDetails')).TestOrderDetails,
  [AppRoutes.RefundOrderDetails]: async () =>
    (await import('./orders/refund/RefundOrderDetails')).RefundOrderDetails,
  [AppRoutes.TestRatingScreen]: async () =>
    (await import('./orders/rating/TestRatingScreen')).TestRatingScreen,
  [AppRoutes.AddPatients]: async () => (await import('./patients/add/AddPatients')).AddPatients,
  [AppRoutes.ModifyPatientTest]: async () =>
    (await import('./patients/change/ModifyPatientTest')).ModifyPatientTest,
  [AppRoutes.CouponScreen]: async () => (await import('./checkout/coupon/CouponScreen')).CouponScreen,
  [AppRoutes.TestUploadPrescription]: async () =>
    (await import('./prescriptions/upload/TestUploadPrescription')).TestUploadPrescription,
  [AppRoutes.EPrescriptionSelection]: async () =>
    (await import('./prescriptions/records/EPrescriptionSelection')).EPrescriptionSelection,
  [AppRoutes.PrescriptionCamera]: async () =>
    (await import('./prescriptions/camera/PrescriptionCamera')).PrescriptionCamera,
  // Takes the same parameters as TestSlotSelection but leads to a page of its own.
  [AppRoutes.CartPage]: async () => (await import('./cart/page/CartPage')).CartPage,
  [AppRoutes.PrescriptionCheckout]: async () =>
    (await import('./prescriptions/checkout/PrescriptionCheckout')).PrescriptionCheckout,
  [AppRoutes.PrescriptionOrderConfirmed]: async () =>
    (await import('./prescriptions/confirmed/PrescriptionOrderConfirmed')).PrescriptionOrderConfirmed,
  [AppRoutes.PaymentStatusDiag]: async () =>
    (await import('./paymentResult/PaymentStatusDiag')).PaymentStatusDiag,
};
