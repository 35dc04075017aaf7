import { useRef, useState } from 'react';
import { FILE_LIMIT, inTime } from '@/common/inTime';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { useClient } from '@/graphql/client/context';
import { UPLOAD_FILE } from '@/graphql/documents/records/writing';
import { CommonBugFender } from '@/platform/logging';

/** The address of the profile's picture. A new picture is uploaded at once; the address changes when that is done. */
export function usePhoto(stored: string) {
  const client = useClient();
  const [chosen, setChosen] = useState<string>();
  const upload = useRef<Promise<string | undefined>>(Promise.resolve(undefined));

  const set = (address: string) => {
    upload.current = Promise.resolve(address);
    setChosen(address);
  };

  async function send({ base64, fileType }: PickedFile, before: Promise<string | undefined>) {
    try {
      const sending = client.mutate({
        mutation: UPLOAD_FILE,
        variables: { fileType, base64FileInput: base64 },
      });
      const { data } = await inTime(sending, 'Uploading the photo', FILE_LIMIT);
      const address = data.uploadFile?.filePath;
      if (address) setChosen(address);
      return address || before;
    } catch (error) {
      void CommonBugFender('EditProfile_renderUploadSelection', error);
      return before;
    }
  }

  return {
    url: chosen ?? stored,
    set,
    change: (file: PickedFile) => {
      upload.current = send(file, upload.current);
    },
    /** Resolves with the address once every upload has ended; with none where the picture stays as it is. */
    settled: () => upload.current,
  };
}
