import { PixelRatio } from 'react-native';

/** The address of an operator's picture in the width that it is shown in, which can be a tenth of the whole. */
export function pictureInWidth(address: string | null | undefined, width: number) {
  if (!address) return '';
  return `${address}${address.includes('?') ? '&' : '?'}imwidth=${PixelRatio.getPixelSizeForLayoutSize(width)}`;
}
