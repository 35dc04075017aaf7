import type { HomeWidgets } from '@/common/pharmacyTypes';
import type { PharmacyHomeLoads } from '../types';

export type MedicineSectionsProps = PharmacyHomeLoads & {
  /** The operator's layout, with what its sections show; null until it is there. */
  medicinePageData: HomeWidgets | null;
  /** Called with whether the note that floats over the page may show. */
  setShowWhatsappRedirectionIcon: (isShown: boolean) => void;
};
