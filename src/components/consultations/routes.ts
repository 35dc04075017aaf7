/*
 * Declares which parameters each screen of the consultations takes, and turns that table into the
 * routes the application registers. The table serves twice: its type is merged into the parameters
 * known to navigation, and its value goes to `screensOf` together with the loaders of the screens.
 * The parameter types come from the screens' own folders through `import type`, which leaves
 * nothing behind at run time, so none of those modules is loaded for the sake of its types. A new
 * route needs an entry here and a component in `screens` or `nearScreens`.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { CheckoutParams } from '@/components/shared/booking/types';
import type { SharedFile } from '@/platform/incomingShares/types';
import type { ListParams } from './appointments/list/model';
import type { OldDetailsParams } from './appointments/old/model';
import type { OnlineDetailsParams } from './appointments/online/model';
import type { SearchParams } from './appointments/search/SearchAppointmentScreen';
import type { VisitParams } from './appointments/visit/model';
import type { ViewCouponsParams } from './checkout/coupons/ViewCoupons';
import type { ListingParams } from './doctors/listing/params';
import type { SelectLocationParams } from './doctors/place/model';
import type { DoctorDetailsParams } from './doctors/profile/model';
import type { AllSpecialitiesParams } from './doctors/search/AllSpecialities';
import type { ConsultHomeParams } from './home/types';
import { nearScreens } from './nearScreens';
import type { ConfirmParams } from './packages/booking/useConfirmConsult';
import type { PackageResultParams } from './packages/result/model';
import type { PackageDetailParams } from './packages/sale/detail/useConsultPackageDetail';
import type { HeldPackageParams, PackageCancellationParams, PackageCheckoutParams } from './packages/types';
import type { ConsultPaymentScreenParams } from './paymentRecord/ConsultPaymentScreen';
import type { ConsultResultParams } from './paymentResult/model';
import type { AskVeloraQuickBookParams } from './quickBook/useQuickBook';
import type { RoomOpening } from './room/core/types';
import type { SlotSelectionParams } from './slots/model';
import type { ChooseDoctorParams } from './transfer/model';
import type { ConsultCheckoutParams, PaymentPageParams, PaymentStatusParams } from './webPayment/types';

/**
 * Left without a type annotation on purpose of inference: each key keeps its own parameter type,
 * which a general record type would blur. A type with `| undefined` admits opening the screen
 * without parameters, as for `DoctorDetails`; `SlotSelection` has to be given some.
 */
export const routes = {
  [AppRoutes.ConsultHomeScreen]: takes<ConsultHomeParams | undefined>(),
  [AppRoutes.AllSpecialities]: takes<AllSpecialitiesParams | undefined>(),
  [AppRoutes.DoctorSearchListing]: takes<ListingParams | undefined>(),
  [AppRoutes.SelectLocation]: takes<SelectLocationParams | undefined>(),
  [AppRoutes.SlotSelection]: takes<SlotSelectionParams>(),
  [AppRoutes.PaymentCheckout]: takes<CheckoutParams>(),
  [AppRoutes.PaymentCheckoutPhysical]: takes<CheckoutParams>(),
  [AppRoutes.ViewCoupons]: takes<ViewCouponsParams | undefined>(),
  [AppRoutes.Consult]: takes<ListParams | undefined>(),
  [AppRoutes.AppointmentDetails]: takes<VisitParams>(),
  [AppRoutes.AppointmentDetailsPhysical]: takes<VisitParams>(),
  [AppRoutes.ConfirmPackageConsult]: takes<ConfirmParams>(),
  [AppRoutes.SearchAppointmentScreen]: takes<SearchParams | undefined>(),
  [AppRoutes.PostShareAppointmentSelectorScreen]: takes<{ sharedFiles?: SharedFile[] } | undefined>(),
  [AppRoutes.AppointmentOnlineDetails]: takes<OnlineDetailsParams>(),
  [AppRoutes.AskVeloraQuickBook]: takes<AskVeloraQuickBookParams>(),
  [AppRoutes.ConsultCheckout]: takes<ConsultCheckoutParams>(),
  [AppRoutes.ConsultPaymentnew]: takes<PaymentPageParams>(),
  [AppRoutes.ConsultPaymentStatus]: takes<PaymentStatusParams>(),
  [AppRoutes.DoctorDetails]: takes<DoctorDetailsParams | undefined>(),
  // From the profile of a colleague.
  [AppRoutes.AssociateDoctorDetails]: takes<DoctorDetailsParams | undefined>(),
  [AppRoutes.ChatRoom]: takes<RoomOpening>(),
  [AppRoutes.ConsultPackageList]: takes(),
  [AppRoutes.ConsultPackageDetail]: takes<PackageDetailParams>(),
  [AppRoutes.PackageCheckout]: takes<PackageCheckoutParams>(),
  [AppRoutes.ConsultPackagePostPurchase]: takes<HeldPackageParams>(),
  [AppRoutes.ConsultPackageCancellation]: takes<PackageCancellationParams>(),
  [AppRoutes.PackagePaymentStatus]: takes<PackageResultParams>(),
  [AppRoutes.ChooseDoctor]: takes<ChooseDoctorParams>(),
  [AppRoutes.AppointmentDetailsOld]: takes<OldDetailsParams>(),
  [AppRoutes.PaymentStatusConsult]: takes<ConsultResultParams>(),
  [AppRoutes.ConsultPaymentScreen]: takes<ConsultPaymentScreenParams>(),
};

/**
 * Merges into the interface of the navigation module. Only interfaces merge, so this cannot become
 * a type alias. If another declaration gave one of these routes a different parameter type, the
 * compiler would reject the two together.
 */
declare module '@/common/navigation' {
  // The body is empty because its members are derived from `routes`; a parameter type changed
  // above is carried over without an edit here.
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The import stands inside a function, so this line does not load `screens` itself; that happens
 * when the function is called. `nearScreens` is an ordinary import and is evaluated together with
 * this module.
 */
export const consultationsRoutes = screensOf(routes, () => import('./screens'), nearScreens);
