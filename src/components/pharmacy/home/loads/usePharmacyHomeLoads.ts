import type { PharmacyHomeLoads } from '../types';
import { useBuyAgainLoad } from './useBuyAgainLoad';
import { usePageContent } from './usePageContent';
import { useRecommendations } from './useRecommendations';
import { useUserLoads } from './useUserLoads';

/** Loads what the pharmacy's home shows. Most of it goes to the store, where the other pages find it too. */
export function usePharmacyHomeLoads(): PharmacyHomeLoads {
  const error = usePageContent();
  const recommendedProducts = useRecommendations();
  const buyAgainLoading = useBuyAgainLoad();
  const { isOrvanaMember } = useUserLoads();
  return { recommendedProducts, buyAgainLoading, isOrvanaMember, error };
}
