import type { SERVER_CART_SAVE_CART_V2 } from '@/graphql/documents/pharmacy/cart';
import { CartSource } from '@/graphql/enums/pharmacy';
import type { VariablesOf } from '@/graphql/graphql';

type Text = string | null;

/** A prescription that the health records already hold. */
export type EPrescription = {
  id: string;
  uploadedUrl: string;
  appointmentId?: Text;
  date: string;
  doctorName: string;
  forPatient: string;
  uhid?: Text;
  patientId?: Text;
  lumyxPrescriptionFileId?: Text;
  /** Their names, parted by commas. */
  medicines: string;
};

/** Stands for the doctor where a prescription came with an order of medicines, which does not name one. */
export const nameOfOrder = (id: string) => `Meds Rx ${id.includes('-') ? id.split('-')[0] : ''}`;

/** The key by which the cart knows a prescription. */
const cartKeyOf = ({ lumyxPrescriptionFileId, id }: Pick<EPrescription, 'id' | 'lumyxPrescriptionFileId'>) =>
  lumyxPrescriptionFileId || id;

type CartInput = VariablesOf<typeof SERVER_CART_SAVE_CART_V2>['cartInputDataV2'];
type Owner = { id: string; uhid?: Text };

/** Hands `save` what puts prescriptions, and what they order, into the patient's cart of medicines. */
export function uploadEPrescriptionsToServerCart(
  prescriptions: readonly EPrescription[],
  { id: patientId, uhid }: Owner,
  save: (input: CartInput) => void,
  medicineOrderCartLineItems: { medicineSKU: string; quantity: number }[] = [],
  cartSource: keyof typeof CartSource = CartSource.NA,
) {
  if (!prescriptions.length) return save({ prescriptionType: 'UPLOADED', patientId });
  return save({
    prescriptionType: 'UPLOADED',
    prescriptionDetails: prescriptions.map((one) => ({
      fileUrl: one.uploadedUrl,
      lumyxFileId: cartKeyOf(one),
      // The prescription may be a relative's.
      uhid: one.uhid || uhid,
      appointmentId: one.appointmentId,
      meta: {
        doctorName: one.doctorName,
        patientName: one.forPatient,
        medicineNames: one.medicines,
        createdAt: one.date,
      },
    })),
    medicineOrderCartLineItems,
    cartSource,
    patientId,
  });
}
