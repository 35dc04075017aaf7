import { useClient } from '@/graphql/client/context';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAnswer, valueOf } from '../data/useAnswer';
import type { SuggestedFor, Suggestions } from '../types';
import { loadFrequentlyBooked, loadRelated, loadTopBooked, loadWidgets, type Asked } from './loads';

/** What the page of an item offers beside it. */
export function useSuggestions({ itemId, cityId }: SuggestedFor): Suggestions {
  const client = useClient();
  const { cartItems, modifiedOrderItemIds } = useDiagnosticsCart();
  const question = itemId ? `${itemId} in ${cityId}` : '';
  const asked: Asked = {
    client,
    cityId,
    itemId: itemId ?? '',
    cartIds: [...cartItems.map(({ id }) => id), ...modifiedOrderItemIds].map(Number),
  };

  const booked = useAnswer(question, () => loadFrequentlyBooked(asked));
  const topBooked = useAnswer(booked.kind === 'missing' ? question : '', () => loadTopBooked(asked));
  const related = useAnswer(question, () => loadRelated(asked));
  const widgets = useAnswer(String(cityId), () => loadWidgets(client, cityId));

  return {
    frequentlyBooked: valueOf(booked) ?? [],
    topBooked: valueOf(topBooked) ?? [],
    relatedPackages: valueOf(related)?.relatedPackages ?? [],
    relatedTests: valueOf(related)?.relatedTests ?? [],
    widgets: valueOf(widgets) ?? [],
    arePackagesLoading: question !== '' && related.kind === 'loading',
    isFrequentlyBookedLoading: question !== '' && booked.kind === 'loading',
  };
}
