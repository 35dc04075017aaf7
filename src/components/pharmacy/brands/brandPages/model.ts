import type { BrandPage } from '@/api/contentTypes';

export const HOME = 'Home';
const ALL_PRODUCTS = 'All Products';

export type MenuEntry = { name: string; link?: string };

/** The two pages that every brand has, and those of its own. What leads nowhere leaves a place without a name. */
export const menuOf = ({ brandMenuList = [] }: BrandPage): MenuEntry[] => [
  { name: HOME },
  { name: ALL_PRODUCTS },
  ...brandMenuList.flatMap(({ MenuName: name = '', MenuRedirectionUrl: link }) => {
    if (!link) return { name: '' };
    return name === HOME || name === ALL_PRODUCTS ? [] : { name, link };
  }),
];

export const mainBannerOf = ({ brandMobileBannerImg, brandMainBannerImg }: BrandPage) =>
  brandMobileBannerImg || brandMainBannerImg || '';

export const bannersOf = ({ brandBannersList = [] }: BrandPage) =>
  brandBannersList.flatMap(({ brandBannerImgUrl: picture, brandRedirectionUrl: link = '' }) =>
    picture ? [{ picture, link }] : [],
  );

const kinds = ['category', 'search', 'PDP'] as const;
type Link = { kind: (typeof kinds)[number] | 'other'; value: string };

/** What a link of a brand leads to: a category, a search or a product, or what the application's links mean. */
export function readLink(link: string): Link {
  const kind = kinds.find((one) => link.startsWith(one));
  return kind ? { kind, value: link.split('#')[1] ?? '' } : { kind: 'other', value: link };
}
