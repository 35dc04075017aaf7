import { useEffect, useState } from 'react';
import { forgetConsultationPlan } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

/**
 * A membership plan that a page, or one above it, puts beside the consultation goes with that page, whatever way
 * it is left. One that was there before belongs to the page before.
 */
export function usePlanOfPage() {
  const [hadPlan] = useState(() => store.getState().orvanaMembership.consultationPlan !== null);
  useEffect(() => {
    if (hadPlan) return undefined;
    return () => void store.dispatch(forgetConsultationPlan());
  }, [hadPlan]);
}
