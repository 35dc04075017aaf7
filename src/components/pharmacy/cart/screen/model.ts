import type { CartSection } from '@/config/tables/cartSections';

/** The sections to show, from top to bottom. Published positions may be texts. */
export const sectionKeys = (sections: readonly CartSection[]) =>
  sections
    .filter(({ visible }) => visible)
    .toSorted((one, other) => Number(one.position) - Number(other.position))
    .map(({ section_key }) => section_key);
