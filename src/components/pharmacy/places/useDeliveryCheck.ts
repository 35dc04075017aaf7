import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPlaceInfoByPincode } from '@/api/places';
import { inTime } from '@/common/inTime';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { GET_PHARMACY_TAT_INFO } from '@/graphql/documents/pharmacy/delivery';
import type { ResultOf } from '@/graphql/graphql';
import { useNewestWins } from '@/helpers/newestWins';
import { getCartItemQty } from '@/helpers/pharmacy/shipments';
import { CommonBugFender } from '@/platform/logging';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { placeOfCart } from './placeOfCart';
import { NOT_SERVED, useIsUnserved } from './useIsUnserved';

dayjs.extend(customParseFormat);
/** What is asked about while nobody has said where to deliver. */
const FIRST_PINCODE = '110001';

const messages = {
  notServed: NOT_SERVED,
  outOfStock: 'Sorry, this item is out of stock in your area.',
  failed: 'We could not check the delivery of this item.',
} as const;

type SkuInfo = ResultOf<typeof GET_PHARMACY_TAT_INFO>['getSkuInfo'];

export type Delivery = {
  /** Undefined until it is known. */
  isInStock?: boolean;
  deliveryAt?: Date;
  /** Whether the date is to be shown, or `message` in its place. */
  showsDate: boolean;
  message: string;
  /** Why it cannot be delivered, or that nobody knows. */
  error: string;
  /** What others did with this product. */
  visits: string;
};

const unknown: Delivery = { showsDate: false, message: '', error: '', visits: '' };

export function deliveryOf(info: SkuInfo): Delivery {
  const { tatResponse, showTat, message } = info?.tatInfo ?? {};
  const { tat, inventoryExist } = tatResponse ?? {};
  const at = tat ? dayjs(tat, AppConfig.Configuration.TAT_API_RESPONSE_DATE_FORMAT) : undefined;
  return {
    isInStock: inventoryExist === true,
    deliveryAt: at?.isValid() ? at.toDate() : undefined,
    showsDate: showTat === true,
    message: message ?? '',
    error: tat ? '' : messages.outOfStock,
    visits: info?.stat ?? '',
  };
}

/** Maps may not know the point: the pin code alone will do then. */
async function pointOf({ pincode, latitude, longitude }: ReturnType<typeof placeOfCart>) {
  if (!pincode) return undefined;
  if (latitude && longitude) return { lat: latitude, lng: longitude };
  const answer = await inTime(getPlaceInfoByPincode(pincode), 'Looking up the pin code').catch(
    () => undefined,
  );
  return answer?.data.results?.[0]?.geometry?.location;
}

/**
 * Whether and when a product can be delivered to where the cart goes: asked again whenever the product or the
 * pin code changes, of which the answer to the latest counts. `onChecked` is told each answer, and whether the
 * place is another than that of the answer before.
 */
export function useDeliveryCheck(
  sku: string | undefined,
  onChecked?: (delivery: Delivery, isNewPlace: boolean) => void,
) {
  const client = useClient();
  const checks = useNewestWins();
  const place = useSelector(placeOfCart);
  const [answer, setAnswer] = useState({ key: '', pincode: '', delivery: unknown });
  const { pincode } = place;
  const isServed = !useIsUnserved(pincode);
  const [attempt, setAttempt] = useState(1);
  const key = sku && isServed ? `${sku} ${pincode} ${attempt}` : '';

  async function ask(product: string) {
    const point = await pointOf(place);
    const lines = pharmacyCartSelector(store.getState()).serverCartItems;
    const SkuInfoInput = {
      sku: product.toUpperCase(),
      qty: getCartItemQty(lines, product) || 1,
      addressInfo: { pincode: pincode || FIRST_PINCODE, lat: point?.lat, lng: point?.lng },
    };
    const query = client.query({
      query: GET_PHARMACY_TAT_INFO,
      variables: { SkuInfoInput },
    });
    const { data } = await inTime(query, 'Asking for the delivery');
    if (!data.getSkuInfo) throw new Error('The answer holds no delivery');
    const delivery = deliveryOf(data.getSkuInfo);
    // When it would come to some other place is no promise to this user.
    return pincode ? delivery : { ...delivery, deliveryAt: undefined, showsDate: false, message: '' };
  }

  const check = useEffectEvent(() => {
    if (!key || !sku) return checks.stop();
    const isNewPlace = answer.key !== '' && answer.pincode !== pincode;
    return checks.run(() => ask(sku), {
      onAnswer(delivery) {
        setAnswer({ key, pincode, delivery });
        onChecked?.(delivery, isNewPlace);
      },
      onFailure(error) {
        void CommonBugFender('PDP tat info error:', error);
        setAnswer({ key, pincode, delivery: { ...unknown, error: messages.failed } });
      },
    });
  });
  useEffect(() => void check(), [key]);

  const isAnswered = answer.key === key;
  const delivery = isAnswered ? answer.delivery : unknown;
  return {
    ...(isServed ? delivery : { ...unknown, isInStock: false, error: messages.notServed }),
    isChecking: !!key && !isAnswered,
    /** After a failure. */
    retry: delivery.error === messages.failed ? () => setAttempt(attempt + 1) : undefined,
  };
}
