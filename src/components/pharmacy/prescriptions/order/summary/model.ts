import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { general } from '@/config/strings/general';
import type { SAVE_PRESCRIPTION_MEDICINE_ORDER_OMS } from '@/graphql/documents/pharmacy/placement';
import type { VariablesOf } from '@/graphql/graphql';
import { deviceType } from '@/graphql/thisDevice';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { appVersion } from '@/platform/device';

/** A file that the health records may hold already. */
type PhysicalPrescription = PickedFile & { lumyxPrescriptionFileId?: string | null };

/** What the user has attached, and what the pharmacist is to make of it. */
export type PrescriptionOrder = {
  physicalPrescription: PhysicalPrescription[];
  ePrescription: EPrescription[];
  selectedMedicineOption: string;
  prescriptionOption: string;
  /** Set with the option "duration" only. */
  durationDays?: number | string | null;
};

type OrderInput = NonNullable<
  VariablesOf<typeof SAVE_PRESCRIPTION_MEDICINE_ORDER_OMS>['prescriptionMedicineOMSInput']
>;

const joined = (texts: readonly (string | null | undefined)[]) => texts.filter(Boolean).join();

/** `files` are the addresses under which the physical prescriptions were stored. */
export function orderInput(
  order: PrescriptionOrder,
  files: readonly string[],
  { patientId, addressId, storeId }: { patientId: string; addressId: string; storeId?: string },
): OrderInput {
  const { physicalPrescription, ePrescription, prescriptionOption, durationDays } = order;
  const days = Number.parseInt(String(durationDays), 10);
  return {
    patientId,
    medicineDeliveryType: 'HOME_DELIVERY',
    ...(storeId && { shopId: storeId }),
    appointmentId: joined(ePrescription.map((one) => one.appointmentId)),
    patinetAddressId: addressId,
    prescriptionImageUrl: joined([...files, ...ePrescription.map((one) => one.uploadedUrl)]),
    lumyxPrescriptionFileId: joined(
      [...physicalPrescription, ...ePrescription].map((one) => one.lumyxPrescriptionFileId),
    ),
    isEprescription: ePrescription.length ? 1 : 0,
    bookingSource: 'MOBILE',
    deviceType,
    prescriptionOptionSelected: prescriptionOption,
    durationDays: prescriptionOption === 'duration' && days ? days : null,
    appVersion,
  };
}

/** The message after the order, which names the same time for the call as the page did. */
export const successText = (callTime: string) =>
  callTime
    ? general.Prescription_Success.replace(/within one hour .*(?=\.)/, callTime)
    : general.Prescription_Success;
