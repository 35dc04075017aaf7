import { useRef, useState } from 'react';
import { within } from '@/common/within';
import { useClient } from '@/graphql/client/context';
import { UPLOAD_FILE } from '@/graphql/documents/records/writing';
import { fileToBase64 } from '@/helpers/files';
import { CommonBugFender } from '@/platform/logging';
import type { LocalFile } from '@/platform/files/types';

const LIMIT = 60_000;

/** The address of the profile's picture. A new picture is uploaded at once and counts once that is done. */
export function usePhoto(first: string) {
  const client = useClient();
  const [url, setUrl] = useState(first);
  const upload = useRef(Promise.resolve(first));

  const set = (address: string) => {
    upload.current = Promise.resolve(address);
    setUrl(address);
  };

  async function send({ uri, name }: LocalFile, before: Promise<string>) {
    try {
      const sending = client.mutate({
        mutation: UPLOAD_FILE,
        variables: { fileType: name.split('.').at(-1), base64FileInput: await fileToBase64(uri) },
        fetchPolicy: 'no-cache',
      });
      const { data } = await within(LIMIT, sending, 'Uploading the photo');
      const address = data.uploadFile?.filePath;
      if (address) setUrl(address);
      return address || before;
    } catch (error) {
      void CommonBugFender('EditProfile_renderUploadSelection', error);
      return before;
    }
  }

  return {
    url,
    set,
    change: (file: LocalFile) => {
      upload.current = send(file, upload.current);
    },
    /** The address once nothing is being uploaded any more. */
    settled: () => upload.current,
  };
}
