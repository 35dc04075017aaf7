import { lazy } from 'react';
import { AppRoutes } from '@/common/routes';
import type { ScreenEntry } from '@/common/screenEntry';

const doctorDetails = lazy(() =>
  import('./doctors/profile/DoctorDetails').then((module) => ({ default: module.DoctorDetails })),
);

export const consultationsRoutes: ScreenEntry[] = [
  {
    name: AppRoutes.AllSpecialities,
    component: lazy(() =>
      import('./doctors/search/AllSpecialities').then((module) => ({ default: module.AllSpecialities })),
    ),
  },
  {
    name: AppRoutes.DoctorSearchListing,
    component: lazy(() =>
      import('./doctors/listing/DoctorSearchListing').then((module) => ({
        default: module.DoctorSearchListing,
      })),
    ),
  },
  {
    name: AppRoutes.SelectLocation,
    component: lazy(() =>
      import('./doctors/place/SelectLocation').then((module) => ({ default: module.SelectLocation })),
    ),
  },
  {
    name: AppRoutes.SlotSelection,
    component: lazy(() =>
      import('./slots/SlotSelection').then((module) => ({ default: module.SlotSelection })),
    ),
  },
  {
    name: AppRoutes.PaymentCheckout,
    component: lazy(() =>
      import('./checkout/online/PaymentCheckout').then((module) => ({ default: module.PaymentCheckout })),
    ),
  },
  {
    name: AppRoutes.PaymentCheckoutPhysical,
    component: lazy(() =>
      import('./checkout/inPerson/PaymentCheckoutPhysical').then((module) => ({
        default: module.PaymentCheckoutPhysical,
      })),
    ),
  },
  {
    name: AppRoutes.ViewCoupons,
    component: lazy(() =>
      import('./checkout/coupons/ViewCoupons').then((module) => ({ default: module.ViewCoupons })),
    ),
  },
  {
    name: AppRoutes.Consult,
    component: lazy(() =>
      import('./appointments/list/Consult').then((module) => ({ default: module.Consult })),
    ),
  },
  {
    name: AppRoutes.AppointmentDetails,
    component: lazy(() =>
      import('./appointments/visit/upcoming/AppointmentDetails').then((module) => ({
        default: module.AppointmentDetails,
      })),
    ),
  },
  {
    name: AppRoutes.AppointmentDetailsPhysical,
    component: lazy(() =>
      import('./appointments/visit/inPerson/AppointmentDetailsPhysical').then((module) => ({
        default: module.AppointmentDetailsPhysical,
      })),
    ),
  },
  {
    name: AppRoutes.AppointmentOnlineDetails,
    component: lazy(() =>
      import('./appointments/online/AppointmentOnlineDetails').then((module) => ({
        default: module.AppointmentOnlineDetails,
      })),
    ),
  },
  {
    name: AppRoutes.AskVeloraQuickBook,
    component: lazy(() =>
      import('./quickBook/AskVeloraQuickBook').then((module) => ({ default: module.AskVeloraQuickBook })),
    ),
  },
  {
    name: AppRoutes.ConsultCheckout,
    component: lazy(() =>
      import('./webPayment/modes/ConsultCheckout').then((module) => ({
        default: module.ConsultCheckout,
      })),
    ),
  },
  {
    name: AppRoutes.ConsultPaymentnew,
    component: lazy(() =>
      import('./webPayment/page/ConsultPaymentnew').then((module) => ({
        default: module.ConsultPaymentnew,
      })),
    ),
  },
  {
    name: AppRoutes.ConsultPaymentStatus,
    component: lazy(() =>
      import('./webPayment/status/ConsultPaymentStatus').then((module) => ({
        default: module.ConsultPaymentStatus,
      })),
    ),
  },
  { name: AppRoutes.DoctorDetails, component: doctorDetails },
  // From the profile of a colleague.
  { name: AppRoutes.AssociateDoctorDetails, component: doctorDetails },
  {
    name: AppRoutes.ChatRoom,
    component: lazy(() => import('./room/ChatRoom').then((module) => ({ default: module.ChatRoom }))),
  },
];
