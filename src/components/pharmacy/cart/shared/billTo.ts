import { isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import type { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

type Cart = Pick<
  ReturnType<typeof pharmacyCartSelector>,
  'serverCartItems' | 'cartPrescriptionType' | 'prescriptionDetails' | 'consultProfile'
>;
type Text = string | null | undefined;

function nameOnPrescription(cart: Cart): Text {
  if (cart.cartPrescriptionType === 'CONSULT') return cart.consultProfile?.firstName;
  if (cart.cartPrescriptionType !== 'UPLOADED') return undefined;
  return cart.prescriptionDetails?.find((one) => one?.meta?.patientName)?.meta?.patientName;
}

/**
 * In whose name the order is billed: for medicines on prescription the patient's, which nobody may change;
 * otherwise the name that stands with the address.
 */
export function billTo(
  cart: Cart,
  address: { name?: Text } | undefined,
  patient: { firstName?: Text; lastName?: Text } | undefined,
) {
  const isByPrescription = isPrescriptionRequiredForCart(cart.serverCartItems);
  if (!address) {
    const name = patient?.firstName ? `${patient.firstName} ${patient.lastName ?? ''}`.trim() : '----';
    return { name, isByPrescription };
  }
  const patientName = isByPrescription && (nameOnPrescription(cart) || patient?.firstName);
  const name = patientName || address.name || '';
  return { name, isByPrescription };
}
