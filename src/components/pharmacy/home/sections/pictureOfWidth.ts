import { getBannerImageUrl } from '@/helpers/pharmacy/images';
import { withQuery } from '@/helpers/links';

/** The address of a picture of the catalogue in the size in which it is shown. */
export const pictureOfWidth = (path: string, width: number) =>
  path && withQuery(getBannerImageUrl(path), { imwidth: String(Math.floor(width)) });
