import type { RouteProp } from '@react-navigation/native';
import type { CatalogueProduct } from '@/common/pharmacyTypes';

/** What the pharmacy's home can be opened with. */
export type MedicineParams = {
  comingFrom?: string;
  /** Opens all recommended products as soon as they are known. */
  showRecommendedSection?: boolean;
};

export type MedicineRoute = RouteProp<{ Medicine: MedicineParams | undefined }, 'Medicine'>;

/** What the page fetches beyond what the whole application knows: `usePharmacyHomeLoads` of `loads`. */
export type PharmacyHomeLoads = {
  recommendedProducts: readonly CatalogueProduct[];
  buyAgainLoading: boolean;
  /** Undefined until it is known. */
  isOrvanaMember: boolean | undefined;
  /** A part of the page could not be loaded. */
  error: boolean;
};

/** Where the medicines go, for the top bar: `usePharmacyHomePlace` of `loads`. */
export type PharmacyHomePlace = {
  serviceabilityMsg: string;
  showLocationChooser: () => void;
};
