/*
 * Holds a loader for each consultation route that is not among the near screens. A loader imports
 * the module of its screen when it is called and picks the component out of it, so evaluating this
 * table loads none of the screens. `routes` asks for the table through a dynamic import, while
 * this side refers back to `routes` and `nearScreens` by type alone; at run time there is
 * therefore no circle between them.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { nearScreens } from './nearScreens';
import type { routes } from './routes';

/**
 * The keys wanted are those of `routes` less those of `nearScreens`. `ConsultHomeScreen` and
 * `DoctorSearchListing`, for example, are declared as routes but have no loader here. A screen
 * that moves from one table to the other has to leave the first.
 */
export const screens: Screens<Omit<typeof routes, keyof typeof nearScreens>> = {
  // The path is written out in every loader because the bundler has to find it when it builds; a
  // path put together at run time could not be resolved.
  [AppRoutes.AllSpecialities]: async () => (await import('./doctors/search/AllSpecialities')).AllSpecialities,
  [AppRoutes.SelectLocation]: async () => (await import('./doctors/place/SelectLocation')).SelectLocation,
  [AppRoutes.SlotSelection]: async () => (await import('./slots/SlotSelection')).SlotSelection,
  [AppRoutes.PaymentCheckout]: async () =>
    (await import('./checkout/online/PaymentCheckout')).PaymentCheckout,
  // Takes the same parameters as `PaymentCheckout`, but is a component of its own.
  [AppRoutes.PaymentCheckoutPhysical]: async () =>
    (await import('./checkout/inPerson/PaymentCheckoutPhysical')).PaymentCheckoutPhysical,
  [AppRoutes.ViewCoupons]: async () => (await import('./checkout/coupons/ViewCoupons')).ViewCoupons,
  [AppRoutes.Consult]: async () => (await import('./appointments/list/Consult')).Consult,
  [AppRoutes.AppointmentDetails]: async () =>
    (await import('./appointments/visit/upcoming/AppointmentDetails')).AppointmentDetails,
  [AppRoutes.AppointmentDetailsPhysical]: async () =>
    (await import('./appointments/visit/inPerson/AppointmentDetailsPhysical')).AppointmentDetailsPhysical,
  [AppRoutes.ConfirmPackageConsult]: async () =>
    (await import('./packages/booking/ConfirmPackageConsult')).ConfirmPackageConsult,
  [AppRoutes.SearchAppointmentScreen]: async () =>
    (await import('./appointments/search/SearchAppointmentScreen')).SearchAppointmentScreen,
  [AppRoutes.PostShareAppointmentSelectorScreen]: async () =>
    (await import('./appointments/share/PostShareAppointmentSelectorScreen'))
      .PostShareAppointmentSelectorScreen,
  [AppRoutes.AppointmentOnlineDetails]: async () =>
    (await import('./appointments/online/AppointmentOnlineDetails')).AppointmentOnlineDetails,
  [AppRoutes.AskVeloraQuickBook]: async () =>
    (await import('./quickBook/AskVeloraQuickBook')).AskVeloraQuickBook,
  [AppRoutes.ConsultCheckout]: async () =>
    (await import('./webPayment/modes/ConsultCheckout')).ConsultCheckout,
  [AppRoutes.ConsultPaymentnew]: async () =>
    (await import('./webPayment/page/ConsultPaymentnew')).ConsultPaymentnew,
  // Easily mixed up with `PaymentStatusConsult` further down. The two are separate routes with
  // different modules and different parameter types.
  [AppRoutes.ConsultPaymentStatus]: async () =>
    (await import('./webPayment/status/ConsultPaymentStatus')).ConsultPaymentStatus,
  [AppRoutes.DoctorDetails]: async () => (await import('./doctors/profile/DoctorDetails')).DoctorDetails,
  // Two routes share one component. Whichever is opened second gets the module that is already
  // loaded, and a change to `DoctorDetails` affects both.
  [AppRoutes.AssociateDoctorDetails]: async () =>
    (await import('./doctors/profile/DoctorDetails')).DoctorDetails,
  [AppRoutes.ChatRoom]: async () => (await import('./room/ChatRoom')).ChatRoom,
  [AppRoutes.ConsultPackageList]: async () =>
    (await import('./packages/sale/list/ConsultPackageList')).ConsultPackageList,
  [AppRoutes.ConsultPackageDetail]: async () =>
    (await import('./packages/sale/detail/ConsultPackageDetail')).ConsultPackageDetail,
  [AppRoutes.PackageCheckout]: async () =>
    (await import('./packages/checkout/PackageCheckout')).PackageCheckout,
  [AppRoutes.ConsultPackagePostPurchase]: async () =>
    (await import('./packages/held/page/ConsultPackagePostPurchase')).ConsultPackagePostPurchase,
  [AppRoutes.ConsultPackageCancellation]: async () =>
    (await import('./packages/held/cancellation/ConsultPackageCancellation')).ConsultPackageCancellation,
  [AppRoutes.PackagePaymentStatus]: async () =>
    (await import('./packages/result/PackagePaymentStatus')).PackagePaymentStatus,
  [AppRoutes.ChooseDoctor]: async () => (await import('./transfer/ChooseDoctor')).ChooseDoctor,
  [AppRoutes.AppointmentDetailsOld]: async () =>
    (await import('./appointments/old/AppointmentDetailsOld')).AppointmentDetailsOld,
  [AppRoutes.PaymentStatusConsult]: async () =>
    (await import('./paymentResult/PaymentStatusConsult')).PaymentStatusConsult,
  [AppRoutes.ConsultPaymentScreen]: async () =>
    (await import('./paymentRecord/ConsultPaymentScreen')).ConsultPaymentScreen,
};
