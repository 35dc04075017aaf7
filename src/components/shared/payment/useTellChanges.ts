import { useUIElements } from '@/components/ui/UIElementsContext';
import { whatChanged, type Terms } from '@/helpers/payments/shownTerms';

/**
 * To be asked before anything is ordered, with what the page shows and what is true by now. The user is told of a
 * difference, and nothing is ordered until they have seen it.
 */
export function useTellChanges() {
  const { showVelAlert } = useUIElements();
  return (shown: Terms, now: Terms) => {
    const description = whatChanged(shown, now);
    if (description) showVelAlert({ title: 'Please check again', description });
    return description !== undefined;
  };
}
