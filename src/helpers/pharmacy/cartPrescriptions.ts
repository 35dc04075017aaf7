/*
 * Uploads prescription files to a patient's records and builds the cart changes that add or remove
 * them. Each upload yields a file id and a path, which become the entries given to the caller's
 * save callback. Saving is left to that callback, so nothing here waits for the cart. A failed
 * upload is logged and told to the user instead of being thrown.
 */
import { FILE_LIMIT, inTime } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import type { SERVER_CART_SAVE_CART_V2 } from '@/graphql/documents/pharmacy/cart';
import { UPLOAD_DOCUMENT } from '@/graphql/documents/records/writing';
import type { VariablesOf } from '@/graphql/graphql';
import { CommonBugFender } from '@/platform/logging';

type CartInput = VariablesOf<typeof SERVER_CART_SAVE_CART_V2>['cartInputDataV2'];
type Patient = { id: string; uhid?: string | null };
/** A file as the pickers of prescriptions give it. */
type PhysicalPrescription = { base64: string; fileType: string; title: string };
/**
 * Keeps the caller's own fields of a file next to what the upload added.
 */
type Uploaded<File> = File & { uploadedUrl: string; lumyxPrescriptionFileId: string };
/** Saves a change of the cart; with the flag it takes a prescription out. */
export type SavePrescriptions = (input: CartInput, isRemoval?: boolean) => void;

/**
 * Whatever is neither PNG nor PDF is sent as JPEG: 'image/PNG' gives PNG, 'image/heic' gives JPEG.
 */
function uploadTypeOf(fileType: string) {
  const type = fileType.toLowerCase();
  if (type.includes('png')) return 'PNG';
  return type.includes('pdf') ? 'PDF' : 'JPEG';
}

async function upload<File extends PhysicalPrescription>(
  client: VeloraClient,
  patientId: string,
  file: File,
): Promise<Uploaded<File>> {
  const sent = client.mutate({
    mutation: UPLOAD_DOCUMENT,
    variables: {
      UploadDocumentInput: {
        base64FileInput: file.base64,
        category: 'HealthChecks',
        fileType: uploadTypeOf(file.fileType),
        patientId,
      },
    },
  });
  // An answer without uploadDocument leaves all three undefined and so fails the check below.
  const { status, fileId, filePath } =
    (await inTime(sent, 'Uploading a file', FILE_LIMIT)).data.uploadDocument ?? {};
  // Only an explicit false counts as a refusal; a missing status passes as long as both the id and
  // the path are there, since the cart entry needs both.
  if (status === false || !fileId || !filePath) throw new Error('The file was not stored');
  return { ...file, uploadedUrl: filePath, lumyxPrescriptionFileId: fileId };
}

/** Stores files with the records of a patient, all of them or none. */
export const updatePrescriptionUrls = <File extends PhysicalPrescription>(
  client: VeloraClient,
  patientId: string,
  files: readonly File[],
) => Promise.all(files.map((file) => upload(client, patientId, file)));

/** Stores photos and documents, and hands `save` what puts them into the patient's cart. */
export async function uploadPhysicalPrescriptionsToServerCart(
  client: VeloraClient,
  { id: patientId, uhid }: Patient,
  files: readonly PhysicalPrescription[],
  save: SavePrescriptions,
  tellFailure: (message: string) => void,
  setLoading?: (isLoading: boolean) => void,
) {
  // Without files the cart is still saved, with the type and the patient but no
  // prescriptionDetails, and the loading state is not touched.
  if (!files.length) return save({ prescriptionType: 'UPLOADED', patientId });
  setLoading?.(true);
  try {
    // Rejects as soon as one upload fails, so save either gets an entry for every file, in the
    // given order, or is not called.
    const stored = await updatePrescriptionUrls(client, patientId, files);
    return save({
      prescriptionType: 'UPLOADED',
      prescriptionDetails: stored.map((file) => ({
        fileUrl: file.uploadedUrl,
        lumyxFileId: file.lumyxPrescriptionFileId,
        uhid,
        meta: { fileName: file.title, fileType: file.fileType },
      })),
      patientId,
    });
  } catch (error) {
    void CommonBugFender('uploadPhysicalPrescriptionsToServerCart', error);
    return tellFailure('Error occurred while uploading prescriptions.');
  } finally {
    // Runs after save or tellFailure has been called, on both ways out.
    setLoading?.(false);
  }
}

/**
 * The entry names the file by its id, and the flag is what tells save that this is a removal and
 * not an addition.
 */
export const removePrescriptionFromCart = (
  lumyxFileId: string,
  patient: { id: string } | null | undefined,
  save: SavePrescriptions,
) => save({ patientId: patient?.id ?? '', prescriptionDetails: [{ lumyxFileId, fileUrl: '' }] }, true);
