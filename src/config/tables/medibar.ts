/**
 * Sets for each landing page whose nudges it has and in which order. By default all three lines of
 * business are on everywhere, and the pages vary only in `order`.
 */
type BusinessLine = 'diagnostics' | 'consult' | 'medicines';
type MedibarPage = Record<BusinessLine, boolean> & { order: BusinessLine[] };

/**
 * Spread into each page after `order`; a flag written after the spread would override it for that
 * page alone.
 */
const all = { consult: true, medicines: true, diagnostics: true };

/** Whose nudges each landing page has at its foot, and in which order. */
export const MEDIBAR_CONFIG_DEFAULT: Record<
  'home_page' | 'consult_page' | 'medicines_page' | 'diagnostics_page',
  MedibarPage
> = {
  home_page: { order: ['diagnostics', 'consult', 'medicines'], ...all },
  consult_page: { order: ['consult', 'medicines', 'diagnostics'], ...all },
  medicines_page: { order: ['medicines', 'consult', 'diagnostics'], ...all },
  diagnostics_page: { order: ['diagnostics', 'consult', 'medicines'], ...all },
};
