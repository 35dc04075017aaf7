import type { FiledPrescription } from './filing';
import { isFile, type HeldFile, type HeldPrescription } from './types';

/** Gives the address under which the laboratory opens a file of the record platform. */
type Publish = (fileUrl: string) => Promise<string>;

/** The prescriptions as the order names them. */
export const buildPrescriptionEntries = (
  held: readonly HeldPrescription[],
  filed: ReadonlyMap<HeldFile, FiledPrescription>,
  publish: Publish,
) =>
  Promise.all(
    held.map(async (one) => {
      if (isFile(one)) {
        const { name, fileUrl } = filed.get(one)!;
        return { prescriptionName: name, prescriptionUrl: await publish(fileUrl), prescriptionItems: [] };
      }
      return {
        prescriptionName: one.name || one.blobName,
        prescriptionUrl: one.fileUrl ? await publish(one.fileUrl) : one.uploadedUrl,
        prescriptionItems: (one.diagnosticPrescription ?? []).map(({ itemId, itemname }) => ({
          itemId: Number(itemId) || null,
          itemName: itemname || null,
        })),
      };
    }),
  );

export type OrderEntry = Awaited<ReturnType<typeof buildPrescriptionEntries>>[number];
