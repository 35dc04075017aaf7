import { isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import type { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

type Cart = Pick<
  ReturnType<typeof pharmacyCartSelector>,
  'serverCartItems' | 'cartPrescriptionType' | 'prescriptionDetails' | 'consultProfile'
>;
type Text = string | null | undefined;
type Address = { name?: Text };
type Patient = { firstName?: Text; lastName?: Text } | undefined;

function nameOnPrescription(cart: Cart): Text {
  if (cart.cartPrescriptionType === 'CONSULT') return cart.consultProfile?.firstName;
  if (cart.cartPrescriptionType !== 'UPLOADED') return undefined;
  return cart.prescriptionDetails?.find((one) => one?.meta?.patientName)?.meta?.patientName;
}

/** In whose name the cart is billed, as far as that is settled yet. */
export function billTo(cart: Cart, address: Address | undefined, patient: Patient) {
  if (!address) return patient?.firstName ? `${patient.firstName} ${patient.lastName ?? ''}` : '----';
  const patientName = isPrescriptionRequiredForCart(cart.serverCartItems) && nameOnPrescription(cart);
  return patientName || address.name || '';
}

/**
 * The patient to whom medicines on prescription are billed, which nobody may change. Undefined for other carts, which
 * are billed to the name that stands with the address.
 */
export function billedPatient(cart: Cart, address: Address, patient: Patient) {
  if (!isPrescriptionRequiredForCart(cart.serverCartItems)) return undefined;
  const isWithoutFiles = cart.cartPrescriptionType === 'UPLOADED' && !cart.prescriptionDetails?.length;
  return (isWithoutFiles ? address.name : nameOnPrescription(cart) || patient?.firstName) ?? '';
}
