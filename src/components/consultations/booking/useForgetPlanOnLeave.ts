import { useEffect, useState } from 'react';
import { forgetConsultationPlan } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

/**
 * When the user leaves the page, drops the membership plan that they have added to the consultation on it or on a
 * page above it. A plan from before belongs to the page below, which drops it in turn.
 */
export function useForgetPlanOnLeave() {
  const [hadPlan] = useState(() => store.getState().orvanaMembership.consultationPlan !== null);
  useEffect(() => {
    if (hadPlan) return undefined;
    return () => void store.dispatch(forgetConsultationPlan());
  }, [hadPlan]);
}
