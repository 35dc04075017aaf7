import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { inTime } from '@/common/inTime';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { GET_CASHBACK_OF_PLAN } from '@/graphql/documents/pharmacy/discovery';
import { calculateCashbackForItem } from '@/helpers/payments/healthCredits';
import { CommonBugFender } from '@/platform/logging';
import { orvanaMembershipSelector, setOrvanaCashback } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { cashbackIn, type Product } from './model';

/** All products of a list ask at once, but the percentages are loaded only once. */
let isAsked = false;

type Bought = { type?: string | null; subCategory?: string | null; sku?: string | null };

/** What members get back on a product, in health credits. The first product that shows it loads the percentages. */
export function useCashback(price: number, { type, subCategory, sku }: Bought) {
  const client = useClient();
  const { orvanaCashback: percentages } = useSelector(orvanaMembershipSelector);

  const load = useEffectEvent(async () => {
    if (isAsked) return;
    isAsked = true;
    try {
      const query = client.query({
        query: GET_CASHBACK_OF_PLAN,
        variables: { plan_id: AppConfig.Configuration.ORVANA_PLAN_ID },
      });
      const { data } = await inTime(query, 'Asking for the cashback');
      store.dispatch(setOrvanaCashback(cashbackIn(data.GetCashbackDetailsOfPlanById) ?? {}));
    } catch (error) {
      void CommonBugFender('pharmacy_cashback', error as Error);
    }
    isAsked = false;
  });
  const isUnknown = !percentages;
  useEffect(() => {
    if (isUnknown) void load();
  }, [isUnknown]);

  return percentages ? calculateCashbackForItem(price, type, subCategory, sku, percentages) : 0;
}

/** The cashback as a card shows it. */
export function useCashbackText(product: Product) {
  const { price, specialPrice, productType: type, subCategory, sku } = product;
  const cashback = useCashback(specialPrice || price, { type, subCategory, sku });
  return cashback ? `cashback: ${cashback} HCs` : '';
}
