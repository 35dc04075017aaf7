import { File } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { userFolder } from '@/platform/files/userFiles';
import PdfDom from './PdfDom';
import type { PdfProps } from './types';

const HEIGHT_OF_PAGE = Math.SQRT2;

/** Draws a PDF document. The phone fetches it, so its server needs to allow nothing; a web view draws it. */
export function Pdf({ url, width, height = width * HEIGHT_OF_PAGE, page, onLoaded, onFailed }: PdfProps) {
  const [data, setData] = useState<string>();
  const fail = useEffectEvent(() => onFailed?.());
  useEffect(() => {
    let isWanted = true;
    File.downloadFileAsync(url, userFolder(), { idempotent: true })
      .then((file) => file.base64())
      .then(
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
      height={height}
      page={page}
      onLoaded={async (pages) => onLoaded?.(pages)}
      onFailed={async () => onFailed?.()}
      dom={{ style: { width, height } }}
    />
  );
}
