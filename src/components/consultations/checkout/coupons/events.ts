/*
 * Reports to CleverTap that the coupon row was pressed or a coupon was applied, both with the same
 * facts about patient, doctor and consultation. Without a patient nothing is sent.
 */
import { birthDate, nameOf } from '@/helpers/analytics/people';
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';
import { consultType, doctorAttributes, type AtCheckout } from '../parts/events';

const about = ({ params, patient }: AtCheckout) => ({
  'Patient ID': patient?.id,
  'Patient Name': nameOf(patient),
  ...doctorAttributes(params),
  'Consult Type': consultType(params),
  'Date Of Birth': birthDate(patient),
  Gender: patient?.gender,
});

export function couponPressed(at: AtCheckout) {
  if (!at.patient) return;
  // The attributes are built inside the callback, so an error while building them is raised within
  // attempt, as one from sending is.
  attempt(
    () => postCleverTapEvent('Consult Profile Selection: Coupon Tab Clicked', about(at)),
    'PaymentCheckout_postEventApplyCouponClick',
  );
}

export function couponApplied(at: AtCheckout, code: string, selectedFrom: string) {
  if (!at.patient) return;
  attempt(
    () =>
      postCleverTapEvent('Consult Profile Selection: Coupon applied', {
        ...about(at),
        'Coupon Code': code,
        'Coupon Selected from': selectedFrom,
      }),
    'PaymentCheckout_postEventCouponApplied',
  );
}
