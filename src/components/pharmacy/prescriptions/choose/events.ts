/*
 * Reports to CleverTap which prescription option was selected when the customer proceeds, sending
 * 'NA' where the type is null or not among `choices`.
 */
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';

const choices: Record<string, string | undefined> = {
  UPLOADED: 'Prescription Now',
  CONSULT: 'Doctor Consult',
  LATER: 'Prescription Later',
};

export const Events = {
  cartPrescriptionOptionSelectedProceedClicked: (type: string | null) =>
    attempt(
      () =>
        postCleverTapEvent('Cart Prescription Option Selected & Proceed Click', {
          'Option selected': choices[type ?? ''] ?? 'NA',
        }),
      'medicineCartPrescription_onPressContinue',
    ),
};
