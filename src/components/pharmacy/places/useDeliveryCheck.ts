import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getPlaceInfoByPincode } from '@/api/places';
import { inTime, PART_LIMIT } from '@/common/inTime';
import { AppConfig } from '@/config/AppConfig';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { GET_PHARMACY_TAT_INFO } from '@/graphql/documents/pharmacy/delivery';
import type { ResultOf } from '@/graphql/graphql';
import { checkIfPincodeIsServiceable } from '@/helpers/location';
import { getCartItemQty } from '@/helpers/pharmacy/shipments';
import { useLoad } from '@/helpers/useLoad';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { placeOfCart } from './placeOfCart';
import { NOT_SERVED, useIsUnserved } from './useIsUnserved';

dayjs.extend(customParseFormat);
/** The pin code to ask about while no place of delivery is known. */
const FIRST_PINCODE = '110001';

type SkuInfo = ResultOf<typeof GET_PHARMACY_TAT_INFO>['getSkuInfo'];

export type Delivery = {
  /** Undefined until it is known. */
  isInStock?: boolean;
  deliveryAt?: Date;
  /** Whether the date is to be shown, or `message` in its place. */
  showsDate: boolean;
  message: string;
  /** Why the product cannot be delivered, or that the check has failed. */
  error: string;
  /** How many people looked at this product or bought it, in words. */
  visits: string;
  /** The back end's own words, for the events. */
  tatResponse?: NonNullable<NonNullable<SkuInfo>['tatInfo']>['tatResponse'];
};

const unknown: Delivery = { showsDate: false, message: '', error: '', visits: '' };
const unserved: Delivery = { ...unknown, isInStock: false, error: NOT_SERVED };
const failed: Delivery = { ...unknown, error: 'We could not check the delivery of this item.' };

function deliveryOf(info: SkuInfo): Delivery {
  const { tatResponse, showTat, message } = info?.tatInfo ?? {};
  const { tat, inventoryExist } = tatResponse ?? {};
  const at = tat ? dayjs(tat, AppConfig.Configuration.TAT_API_RESPONSE_DATE_FORMAT) : undefined;
  return {
    isInStock: inventoryExist === true,
    deliveryAt: at?.isValid() ? at.toDate() : undefined,
    showsDate: showTat === true,
    message: message ?? '',
    error: tat ? '' : general.notInStockInYourArea,
    visits: info?.stat ?? '',
    tatResponse,
  };
}

/** Without an answer of the maps the pin code alone will do. */
async function pointOf({ pincode, latitude, longitude }: ReturnType<typeof placeOfCart>) {
  if (!pincode) return undefined;
  if (latitude && longitude) return { lat: latitude, lng: longitude };
  const answer = await inTime(getPlaceInfoByPincode(pincode), 'Looking up the pin code', PART_LIMIT).catch(
    () => undefined,
  );
  return answer?.data.results?.[0]?.geometry?.location;
}

/**
 * Whether and when a product can be delivered to where the cart goes: asked again whenever the product or the
 * pin code changes or is chosen again, of which the answer to the latest counts. Until then the last one about this
 * product stands. `onChecked` is told each answer, and whether the place is another than that of the answer before, or
 * was chosen again.
 */
export function useDeliveryCheck(
  sku: string | undefined,
  repeats: number,
  onChecked?: (delivery: Delivery, isNewPlace: boolean) => void,
) {
  const client = useClient();
  const place = useSelector(placeOfCart);
  const [last, setLast] = useState<{ place: string; sku?: string; delivery: Delivery }>();
  const { pincode } = place;
  const chosen = `${pincode} ${repeats}`;
  const isServed = !useIsUnserved(pincode);
  const key = sku && isServed ? `${sku} ${chosen}` : '';
  const isNewPlace = last !== undefined && last.place !== chosen;

  async function ask(product: string) {
    const asked = pincode || FIRST_PINCODE;
    // The store asks only now whether somebody delivers to a place that has just been chosen.
    const answer =
      isNewPlace && (await inTime(checkIfPincodeIsServiceable(asked), 'Asking for the pin code'));
    if (answer && !answer.isServiceable) return unserved;
    const point = await pointOf(place);
    const lines = pharmacyCartSelector(store.getState()).serverCartItems;
    const SkuInfoInput = {
      sku: product.toUpperCase(),
      qty: getCartItemQty(lines, product) || 1,
      addressInfo: { pincode: asked, lat: point?.lat, lng: point?.lng },
    };
    const { data } = await client.query({ query: GET_PHARMACY_TAT_INFO, variables: { SkuInfoInput } });
    if (!data.getSkuInfo) throw new Error('The answer holds no delivery');
    const delivery = deliveryOf(data.getSkuInfo);
    // A date of delivery to some other place is no promise to this user.
    return pincode ? delivery : { ...delivery, deliveryAt: undefined, showsDate: false, message: '' };
  }

  const known = last && last.sku === sku ? last.delivery : unknown;
  /** Without a new answer people have looked at the product as often as before. */
  const keep = (delivery: Delivery, visits = known.visits) =>
    setLast({ place: chosen, sku, delivery: { ...delivery, visits } });
  // Where nobody delivers there is nothing to ask, but the next place is a new one all the same.
  if (!isServed && (last?.place !== chosen || known.error !== NOT_SERVED)) keep(unserved);
  const { state } = useLoad('PDP tat info error:', () => ask(sku ?? ''), {
    key,
    onAnswer(delivery) {
      if (delivery === unserved) return keep(unserved);
      keep(delivery, delivery.visits);
      onChecked?.(delivery, isNewPlace);
    },
    onFailure: () => keep(failed),
  });
  const isChecking = key !== '' && state === 'loading';

  return { ...known, isChecking, isFirstCheck: isChecking && !last };
}
