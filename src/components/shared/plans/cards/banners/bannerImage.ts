import type { Banner } from './types';

const extensions = ['.jpg', '.jpeg'];

/** The picture of a banner as it is kept for telephones, in the width of the screen. */
export function bannerImageAddress(address: string, screenWidth: number) {
  const extension = extensions.find((one) => address.includes(one)) ?? '.png';
  const path = address.split(extension, 1)[0]!.split('/');
  const name = path.pop();
  return `${[...path, `mweb_${name}`].join('/')}${extension}?imwidth=${Math.floor(screenWidth)}`;
}

const WIDEST = 400;

/** Many words over a picture need more room. */
export const slideSize = ({ banner_template_info: words }: Banner, screenWidth: number) => ({
  width: Math.min(screenWidth - 40, WIDEST),
  height: words?.headerText3 && words.subHeaderText2 && words.Button ? 180 : 160,
});
