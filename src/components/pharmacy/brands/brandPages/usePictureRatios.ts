import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Image } from 'react-native';
import { inTime } from '@/common/inTime';
import { pictureHeaders } from '@/helpers/pharmacy/pictureHeaders';

type Headers = Awaited<ReturnType<typeof pictureHeaders>>;

const ratioOf = (address: string, headers: Headers) =>
  new Promise<number>((resolve, reject) => {
    const take = (width: number, height: number) => resolve(width / height);
    if (headers) Image.getSizeWithHeaders(address, headers, take, reject);
    else Image.getSize(address, take, reject);
  });

/**
 * The width of pictures as a multiple of their height, as soon as it is known; 0 for one that cannot be had, which is
 * asked for again when the user comes back.
 */
export function usePictureRatios(addresses: readonly string[]) {
  const isFocused = useIsFocused();
  const [headers, setHeaders] = useState<Headers>();
  const [ratios, setRatios] = useState<ReadonlyMap<string, number>>(new Map());

  const measure = useEffectEvent((known: Headers) => {
    setHeaders(known);
    for (const address of new Set(addresses)) {
      if (ratios.get(address)) continue;
      const keep = (ratio: number) => setRatios((others) => new Map(others).set(address, ratio));
      inTime(ratioOf(address, known), 'Measuring a picture').then(keep, () => keep(0));
    }
  });
  useEffect(() => {
    if (isFocused) void pictureHeaders().then(measure);
  }, [isFocused]);

  return { ratios, headers };
}
