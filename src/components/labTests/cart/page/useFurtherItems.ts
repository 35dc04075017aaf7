import { useState } from 'react';
import { getDiagnosticCartRecommendations } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { Gender } from '@/graphql/enums/patients';
import { getPatientDetailsById, getSelectedUniquePatientCartItems } from '@/helpers/labTests/patients';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import type { TestItem } from '../../cards/types';
import { orderInChange } from '../../orderInChange';
import { useCartChanges } from '../../useCartChanges';
import { asContent } from '../../recommended/model';
import { areEnough, itemsToOffer, notInCart, withPrices } from './furtherItems';
import { useLastKnown } from './useLastKnown';

const MOST = 10;

type Asked = {
  carts: readonly DiagnosticsPatientCartItem[];
  /** All that is booked, also what a placed order has already. */
  itemIds: readonly number[];
  place: { cityId: number; pincode: number };
  /** Recommendations are asked for again when this changes. */
  occasion: string;
  /** What the content service offers with the items. */
  relatedItems: readonly TestItem[];
};

/** What could be added, with its prices. Where nobody can tell them, what was priced before stays. */
function usePriced(source: string, items: readonly TestItem[], place: Asked['place']) {
  const client = useClient();
  const ids = items.map(({ itemId }) => itemId).join();
  const question = ids && `${ids} ${place.cityId} ${place.pincode}`;
  const { state, answer = [] } = useLoad(
    `CartPage_fetchPricesForItems_${source}`,
    () => withPrices(client, items, place),
    { key: question },
  );
  return useLastKnown(answer, question !== '' && state !== 'loaded');
}

/** What else the user may want to add, and for whom. */
export function useFurtherItems({ carts, itemIds, place, occasion, relatedItems }: Asked) {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const changes = useCartChanges();
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const [chosen, setChosen] = useState<{ item: TestItem; cartItem: DiagnosticsCartItem }>();

  const patients = orderInChange(cart) ? carts : cart.patientCartItems;
  const genders = patients.flatMap(({ patientId }) => {
    const gender = getPatientDetailsById(family, patientId)?.gender;
    return Object.values(Gender).find((one) => one === gender) ?? [];
  });
  const question = itemIds.length ? `${itemIds.join()} ${genders.join()} ${occasion}` : '';
  const { state, answer = [] } = useLoad(
    'CartPage_fetchCartPageRecommendations',
    async () => {
      const { data } = await getDiagnosticCartRecommendations(client, [...itemIds], MOST, genders);
      const items = data.getDiagnosticItemRecommendations?.itemsData ?? [];
      return items.filter((item) => item !== null).map(asContent);
    },
    { key: question },
  );
  const recommendedItems = useLastKnown<TestItem[]>(answer, question !== '' && state === 'loading');
  const recommended = usePriced('fetchCartPageRecommendations', recommendedItems, place);
  const related = usePriced('fetchTestReportGenDetails', relatedItems, place);

  const booked = getSelectedUniquePatientCartItems(carts);
  // Also what the cart has for nobody yet: it could not be added.
  const held = [
    ...booked.selectedUniqueItems,
    ...cart.cartItems.map(({ id }) => ({ id })),
    ...itemIds.map((id) => ({ id })),
  ];
  const further = {
    recommended: notInCart(recommended, held),
    related: notInCart(related, held),
  };
  const areRecommended = areEnough(further);

  return {
    items: itemsToOffer(further, booked.hasPackageSKU),
    areRecommended,
    /** What the operator is told of the offer: one of its two sources. */
    suggested: areRecommended ? further.recommended : further.related,
    chosen,
    choose: (item: TestItem, cartItem: DiagnosticsCartItem) => setChosen({ item, cartItem }),
    close: () => setChosen(undefined),
    addFor(patientIds: readonly string[]) {
      setChosen(undefined);
      if (!chosen) return;
      if (orderInChange(cart)) return changes.add(chosen.cartItem);
      cart.addCartItemFor(patientIds, chosen.cartItem);
    },
  };
}

export type FurtherChoice = ReturnType<typeof useFurtherItems>;
