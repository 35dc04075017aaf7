import { File } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { getUuidV4 } from '@/common/uuid';
import { userFolder } from '@/platform/files/userFiles';
import PdfDom from './PdfDom';
import type { PdfProps } from './types';

const HEIGHT_OF_PAGE = Math.SQRT2;

/** Fetches a document under a name of its own: servers name many alike, and one would overwrite another. */
async function contentOf(url: string) {
  const file = await File.downloadFileAsync(url, new File(userFolder(), `${getUuidV4()}.pdf`));
  try {
    return await file.base64();
  } finally {
    file.delete();
  }
}

/** Draws a PDF document. The phone fetches it, so its server needs to allow nothing; a web view draws it. */
export function Pdf(props: PdfProps) {
  const { url, width, height = width * HEIGHT_OF_PAGE, onLoaded, onFailed } = props;
  const [data, setData] = useState<string>();
  const fail = useEffectEvent(() => onFailed?.());
  useEffect(() => {
    let isWanted = true;
    contentOf(url).then(
      (base64) => isWanted && setData(`data:application/pdf;base64,${base64}`),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [url]);
  if (!data) return null;
  return (
    <PdfDom
      url={data}
      width={width}
      zoom={props.zoom}
      height={height}
      page={props.page}
      onLoaded={async (pages) => onLoaded?.(pages)}
      onFailed={async () => onFailed?.()}
      dom={{ style: { width, height } }}
    />
  );
}
