import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { names } from './routes';

export const screens: Screens<typeof names> = {
  [AppRoutes.Tests]: async () => (await import('./home/Tests')).Tests,
  [AppRoutes.MedAndTestCart]: async () => (await import('./cartChooser/MedAndTestCart')).MedAndTestCart,
  [AppRoutes.EmptyTestsCart]: async () => (await import('./emptyCart/EmptyTestsCart')).EmptyTestsCart,
  [AppRoutes.TestPdfRender]: async () => (await import('./report/TestPdfRender')).TestPdfRender,
  [AppRoutes.SearchTestScene]: async () => (await import('./search/SearchTestScene')).SearchTestScene,
  [AppRoutes.TestCartPage]: async () => (await import('./oneTap/OneTapBooking')).OneTapBooking,
  [AppRoutes.TestDetails]: async () => (await import('./details/page/TestDetails')).TestDetails,
  [AppRoutes.TestListing]: async () => (await import('./listing/TestListing')).TestListing,
  [AppRoutes.TestPreviousOrders]: async () =>
    (await import('./previous/TestPreviousOrders')).TestPreviousOrders,
  [AppRoutes.TestWidgetListing]: async () =>
    (await import('./categories/TestWidgetListing')).TestWidgetListing,
  [AppRoutes.TestSlotSelection]: async () => (await import('./slotPage/TestSlotSelection')).TestSlotSelection,
  [AppRoutes.ReviewOrder]: async () => (await import('./review/ReviewOrder')).ReviewOrder,
  [AppRoutes.YourOrdersTest]: async () => (await import('./orders/list/YourOrdersTest')).YourOrdersTest,
  [AppRoutes.TestOrderDetails]: async () =>
    (await import('./orders/details/TestOrderDetails')).TestOrderDetails,
  [AppRoutes.RefundOrderDetails]: async () =>
    (await import('./orders/refund/RefundOrderDetails')).RefundOrderDetails,
  [AppRoutes.TestRatingScreen]: async () =>
    (await import('./orders/rating/TestRatingScreen')).TestRatingScreen,
  [AppRoutes.AddPatients]: async () => (await import('./addPatients/AddPatients')).AddPatients,
  [AppRoutes.ModifyPatientTest]: async () =>
    (await import('./modifyPatients/ModifyPatientTest')).ModifyPatientTest,
  [AppRoutes.CouponScreen]: async () => (await import('./coupon/CouponScreen')).CouponScreen,
  [AppRoutes.TestUploadPrescription]: async () =>
    (await import('./uploadPrescription/TestUploadPrescription')).TestUploadPrescription,
  [AppRoutes.EPrescriptionSelection]: async () =>
    (await import('./prescriptionSteps/records/EPrescriptionSelection')).EPrescriptionSelection,
  [AppRoutes.PrescriptionCamera]: async () =>
    (await import('./prescriptionSteps/camera/PrescriptionCamera')).PrescriptionCamera,
  [AppRoutes.CartPage]: async () => (await import('./cartPage/CartPage')).CartPage,
  [AppRoutes.PrescriptionCheckout]: async () =>
    (await import('./cartPage/checkout/PrescriptionCheckout')).PrescriptionCheckout,
  [AppRoutes.PrescriptionOrderConfirmed]: async () =>
    (await import('./prescriptionSteps/confirmed/PrescriptionOrderConfirmed')).PrescriptionOrderConfirmed,
  [AppRoutes.PaymentStatusDiag]: async () =>
    (await import('./paymentResult/PaymentStatusDiag')).PaymentStatusDiag,
};
