import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.Tests,
  AppRoutes.MedAndTestCart,
  AppRoutes.EmptyTestsCart,
  AppRoutes.TestPdfRender,
  AppRoutes.SearchTestScene,
  AppRoutes.TestCartPage,
  AppRoutes.TestDetails,
  AppRoutes.TestListing,
  AppRoutes.TestPreviousOrders,
  AppRoutes.TestWidgetListing,
  AppRoutes.TestSlotSelection,
  AppRoutes.ReviewOrder,
  AppRoutes.YourOrdersTest,
  AppRoutes.TestOrderDetails,
  AppRoutes.RefundOrderDetails,
  AppRoutes.TestRatingScreen,
  AppRoutes.AddPatients,
  AppRoutes.ModifyPatientTest,
  AppRoutes.CouponScreen,
  AppRoutes.TestUploadPrescription,
  AppRoutes.EPrescriptionSelection,
  AppRoutes.PrescriptionCamera,
  AppRoutes.PrescriptionOrderConfirmed,
  AppRoutes.PrescriptionCheckout,
  AppRoutes.CartPage,
  AppRoutes.PaymentStatusDiag,
] as const;

export const labTestsRoutes = screensOf(names, () => import('./screens'));
