import type { CategoryTile } from '@/common/pharmacyTypes';

export const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** The brands under a letter, as far as there is something to open. */
export const brandsUnder = (brands: readonly CategoryTile[], letter: string) =>
  brands.filter(
    ({ title, url_key, category_id }) =>
      title?.toUpperCase().startsWith(letter) && Boolean(url_key || category_id),
  );
