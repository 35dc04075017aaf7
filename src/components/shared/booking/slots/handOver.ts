/*
 * Turns a doctor and the user's choices into what a checkout is opened with: the tabs, the route,
 * the fee and the input of the booking. The title of the tab carries the way to consult through
 * all of it, and isOnlineTab reads it wherever route, price or appointment type depend on it. The
 * functions keep no state.
 */
import { AppRoutes } from '@/common/routes';
import { consultModeTab } from '@/config/strings/consultations';
import { deviceType } from '@/graphql/thisDevice';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { billFor, isOnlineTab } from '../amounts';
import type { BookingInput, ModeTab } from '../types';
import type { Reader } from '../useReader';

/** The ways to consult that a checkout offers. */
export function checkoutTabs({ doctorType, availableModes }: DoctorRecord): ModeTab[] {
  const online = { title: consultModeTab.CONSULT_ONLINE };
  const visit = { title: consultModeTab.MEET_IN_PERSON };
  // Comes first because it overrules availableModes: such a doctor gets the online tab even where
  // the modes say BOTH.
  if (doctorType === 'PAYROLL') return [online];
  if (availableModes?.includes('BOTH')) return [online, visit];
  // ONLINE without BOTH gives the online tab alone. Anything else, including absent modes, gives
  // the visit, so the list is never empty.
  return [availableModes?.includes('ONLINE') ? online : visit];
}

/**
 * Any title that isOnlineTab does not accept leads to the checkout for visits.
 */
export const checkoutRoute = (tab: string) =>
  isOnlineTab(tab) ? AppRoutes.PaymentCheckout : AppRoutes.PaymentCheckoutPhysical;

/** What a consultation costs this user, before any coupon or membership that is bought along. */
export function feeFor(doctor: DoctorRecord, selectedTab: string, isMember: boolean) {
  const { onlineConsultationFees, physicalConsultationFees } = doctor;
  const price = isOnlineTab(selectedTab) ? onlineConsultationFees : physicalConsultationFees;
  return billFor({ doctor, selectedTab, price, isMember }).fee;
}

/**
 * The tab is the title of a ModeTab, not a mode such as ONLINE.
 */
type Choice = {
  doctor: DoctorRecord;
  tab: string;
  slot: string;
  patientId: string;
  hospitalId: string;
  reader: Reader;
};

/** What the chosen time is booked by. */
export function bookingInput({ doctor, tab, slot, patientId, hospitalId, reader }: Choice): BookingInput {
  const price = feeFor(doctor, tab, reader.isMember);
  const { hasMemberPrice } = billFor({ doctor, selectedTab: tab, price, isMember: reader.isMember });
  // Goes along only when there is such an id and the bill has a member price; otherwise
  // subscriptionDetails is null.
  const userSubscriptionId = reader.membership.orvanaSubscriptionId;
  return {
    patientId,
    doctorId: doctor.id,
    appointmentDateTime: slot,
    appointmentType: isOnlineTab(tab) ? 'ONLINE' : 'PHYSICAL',
    hospitalId,
    bookingSource: 'MOBILE',
    deviceType,
    actualAmount: price,
    pinCode: reader.place?.pincode,
    subscriptionDetails:
      userSubscriptionId && hasMemberPrice ? { userSubscriptionId, plan: 'CARE_PLAN' } : null,
  };
}

/** The first place of a doctor that is a hospital. */
export const hospitalIdOf = (places: DoctorRecord['doctorHospital']) =>
  places?.find((place) => place?.facility?.facilityType === 'HOSPITAL')?.facility?.id ?? '';
