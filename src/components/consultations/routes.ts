import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.ConsultHomeScreen,
  AppRoutes.AllSpecialities,
  AppRoutes.DoctorSearchListing,
  AppRoutes.SelectLocation,
  AppRoutes.SlotSelection,
  AppRoutes.PaymentCheckout,
  AppRoutes.PaymentCheckoutPhysical,
  AppRoutes.ViewCoupons,
  AppRoutes.Consult,
  AppRoutes.AppointmentDetails,
  AppRoutes.AppointmentDetailsPhysical,
  AppRoutes.ConfirmPackageConsult,
  AppRoutes.SearchAppointmentScreen,
  AppRoutes.PostShareAppointmentSelectorScreen,
  AppRoutes.AppointmentOnlineDetails,
  AppRoutes.AskVeloraQuickBook,
  AppRoutes.ConsultCheckout,
  AppRoutes.ConsultPaymentnew,
  AppRoutes.ConsultPaymentStatus,
  AppRoutes.DoctorDetails,
  // From the profile of a colleague.
  AppRoutes.AssociateDoctorDetails,
  AppRoutes.ChatRoom,
  AppRoutes.ConsultPackageList,
  AppRoutes.ConsultPackageDetail,
  AppRoutes.PackageCheckout,
  AppRoutes.ConsultPackagePostPurchase,
  AppRoutes.ConsultPackageCancellation,
  AppRoutes.PackagePaymentStatus,
  AppRoutes.ChooseDoctor,
  AppRoutes.AppointmentDetailsOld,
  AppRoutes.PaymentStatusConsult,
] as const;

export const consultationsRoutes = screensOf(names, () => import('./screens'));
