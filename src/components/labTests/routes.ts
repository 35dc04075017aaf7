/*
 * Ties each lab test route to the parameters it takes and makes the group available to navigation.
 * The routes table is the one source: its type extends the app's route parameters, and its value
 * goes to screensOf together with the loader of the screens and nearScreens. The parameter types
 * come in with import type, which leaves nothing at run time, so this table does not pull in the
 * features that declare them.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { EmptyTestsCartParams } from './cart/empty/EmptyTestsCart';
import type { CouponScreenParams } from './checkout/coupon/useCouponScreen';
import type { ReviewOrderParams } from './checkout/review/types';
import type { TestDetailsParams } from './details/data/params';
import type { TestsParams } from './home/types';
import type { TestWidgetListingParams } from './listing/categories/useCategories';
import type { ListingParams } from './listing/params';
import { nearScreens } from './nearScreens';
import type { TestOrderParams } from './orders/details/model';
import type { YourOrdersTestParams } from './orders/list/useYourOrdersTest';
import type { PreviousOrdersParams } from './orders/previous/usePreviousOrders';
import type { TestRatingParams } from './orders/rating/model';
import type { RefundParams } from './orders/refund/useRefundOrderDetails';
import type { TestPdfRenderParams } from './orders/report/TestPdfRender';
import type { AddPatientsParams } from './patients/add/events';
import type { ModifyPatientTestParams } from './patients/change/model';
import type { LabTestResultParams } from './paymentResult/model';
import type { PrescriptionCameraParams } from './prescriptions/camera/PrescriptionCamera';
import type { PrescriptionCheckoutParams } from './prescriptions/checkout/usePrescriptionCheckout';
import type { PrescriptionOrderConfirmedParams } from './prescriptions/confirmed/usePrescriptionOrder';
import type { EPrescriptionSelectionParams } from './prescriptions/records/useEPrescriptionSelection';
import type { SearchParams } from './search/types';
import type { TestSlotSelectionParams } from './slots/page/model';

/**
 * A type with "| undefined" lets a route be opened without parameters. PaymentStatusDiag leaves
 * that out, so whoever opens it has to pass them; TestUploadPrescription names no type at all.
 * CartPage and TestSlotSelection share one type, so a change to it touches both routes.
 */
export const routes = {
  [AppRoutes.Tests]: takes<TestsParams | undefined>(),
  [AppRoutes.EmptyTestsCart]: takes<EmptyTestsCartParams | undefined>(),
  [AppRoutes.TestPdfRender]: takes<TestPdfRenderParams | undefined>(),
  [AppRoutes.SearchTestScene]: takes<SearchParams | undefined>(),
  [AppRoutes.TestDetails]: takes<TestDetailsParams | undefined>(),
  [AppRoutes.TestListing]: takes<ListingParams | undefined>(),
  [AppRoutes.TestPreviousOrders]: takes<PreviousOrdersParams | undefined>(),
  [AppRoutes.TestWidgetListing]: takes<TestWidgetListingParams | undefined>(),
  [AppRoutes.TestSlotSelection]: takes<TestSlotSelectionParams | undefined>(),
  [AppRoutes.ReviewOrder]: takes<ReviewOrderParams | undefined>(),
  [AppRoutes.YourOrdersTest]: takes<YourOrdersTestParams | undefined>(),
  [AppRoutes.TestOrderDetails]: takes<TestOrderParams | undefined>(),
  [AppRoutes.RefundOrderDetails]: takes<RefundParams | undefined>(),
  [AppRoutes.TestRatingScreen]: takes<TestRatingParams | undefined>(),
  [AppRoutes.AddPatients]: takes<AddPatientsParams | undefined>(),
  [AppRoutes.ModifyPatientTest]: takes<ModifyPatientTestParams | undefined>(),
  [AppRoutes.CouponScreen]: takes<CouponScreenParams | undefined>(),
  [AppRoutes.TestUploadPrescription]: takes(),
  [AppRoutes.EPrescriptionSelection]: takes<EPrescriptionSelectionParams | undefined>(),
  [AppRoutes.PrescriptionCamera]: takes<PrescriptionCameraParams | undefined>(),
  [AppRoutes.PrescriptionOrderConfirmed]: takes<PrescriptionOrderConfirmedParams | undefined>(),
  [AppRoutes.PrescriptionCheckout]: takes<PrescriptionCheckoutParams | undefined>(),
  [AppRoutes.CartPage]: takes<TestSlotSelectionParams | undefined>(),
  [AppRoutes.PaymentStatusDiag]: takes<LabTestResultParams>(),
};

/**
 * Adds to the module's own RouteParams through declaration merging, which works for an interface
 * and not for a type alias. It exists for the type checker alone.
 */
declare module '@/common/navigation' {
  // The body stays empty because all entries come from the table: a route added above is known to
  // navigation without a second edit here.
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The import sits in a function, so the screens module is not loaded when this one is, but when
 * that function is called. A plain import at the top would load it along with the routes.
 */
export const labTestsRoutes = screensOf(routes, () => import('./screens'), nearScreens);
