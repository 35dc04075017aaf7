import { useRef } from 'react';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { useClient } from '@/graphql/client/context';
import { updatePrescriptionUrls } from '@/helpers/pharmacy/cartPrescriptions';

/** Stores files with the records of a patient. What was stored is not sent again when something else fails. */
export function useStoredFiles(patientId: string) {
  const client = useClient();
  const stored = useRef(new Map<PickedFile, string>());

  async function store(file: PickedFile) {
    const known = stored.current.get(file);
    if (known) return known;
    const [{ uploadedUrl } = { uploadedUrl: '' }] = await updatePrescriptionUrls(client, patientId, [file]);
    stored.current.set(file, uploadedUrl);
    return uploadedUrl;
  }

  return (files: readonly PickedFile[]) => Promise.all(files.map(store));
}
