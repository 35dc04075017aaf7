/*
 * Gives a page the removal of a plan without the rest of the chooser, so no plans are loaded for
 * it. The returned function reports the removal, resets the proposal and its flag, and clears the
 * plan from the consultation or the cart.
 */
import { useSelector } from 'react-redux';
import { useAllCurrentPatients } from '@/providers/patients';
import {
  holdsMembership,
  orvanaMembershipSelector,
  setAutoOrvanaPlanAdded,
  setDefaultOrvanaPlan,
  setIsOrvanaSubscription,
} from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { planRemoved } from './events';
import type { OrvanaMembershipPlansProps } from './model';
import { usePickedPlan } from './usePickedPlan';

const { dispatch } = store;

type Host = Pick<OrvanaMembershipPlansProps, 'isConsultJourney' | 'orvanaEventSource'>;

/** Takes the plan out of the purchase, whether the user has picked it or the page did so by itself. */
export function useRemovePlan({ isConsultJourney, orvanaEventSource }: Host) {
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { orvanaPlanValidity: validity, defaultOrvanaPlan } = useSelector(orvanaMembershipSelector);
  const { selected, clear } = usePickedPlan(isConsultJourney);
  return () => {
    // Only a plan that is no longer a mere proposal is reported; `selected` and the default are
    // those of the last render.
    if (selected && !defaultOrvanaPlan)
      planRemoved({ patient, family, validity }, orvanaEventSource, selected);
    dispatch(setDefaultOrvanaPlan(null));
    dispatch(setAutoOrvanaPlanAdded(false));
    // A member stays marked as one after the plan is gone.
    dispatch(setIsOrvanaSubscription(holdsMembership(store.getState())));
    clear();
  };
}
