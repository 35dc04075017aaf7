/*
 * Uploads picked photos side by side and collects the addresses under which they are stored. One
 * failing photo is logged and reported without stopping the rest.
 */
import { useState } from 'react';
import { FILE_LIMIT, inTime } from '@/common/inTime';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { useClient } from '@/graphql/client/context';
import { UPLOAD_FILE } from '@/graphql/documents/records/writing';
import { CommonBugFender } from '@/platform/logging';

/** Stores photos. `onFailure` hears of each that fails; the others are stored all the same. */
export function useImageUploads(onFailure: (message: string) => void) {
  const client = useClient();
  // A count rather than a flag: when two batches overlap, the first to finish takes it from 2 to 1
  // and `isUploading` stays true.
  const [running, setRunning] = useState(0);

  async function uploadReturnImage({ base64, fileType }: PickedFile) {
    const sending = client.mutate({
      mutation: UPLOAD_FILE,
      variables: { fileType, base64FileInput: base64 },
    });
    const { data } = await inTime(sending, 'Uploading the photo', FILE_LIMIT);
    const address = data.uploadFile?.filePath;
    if (!address) throw new Error('The photo was not stored');
    return address;
  }

  /** Returns the addresses of the stored photos, the first to arrive first. */
  async function upload(files: readonly PickedFile[]) {
    // An empty message starts each batch, so `onFailure` must accept one.
    onFailure('');
    setRunning((count) => count + 1);
    const stored: string[] = [];
    // Each upload handles its own rejection. Otherwise the first failure would reject the whole
    // batch and skip the lowering of the count.
    await Promise.all(
      files.map((file) =>
        uploadReturnImage(file).then(
          (address) => stored.push(address),
          (error: Error) => {
            void CommonBugFender('uploadReturnImage', error);
            onFailure(error.message);
          },
        ),
      ),
    );
    setRunning((count) => count - 1);
    return stored;
  }

  return { isUploading: running > 0, upload };
}
