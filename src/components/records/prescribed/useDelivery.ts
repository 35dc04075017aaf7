/*
 * Estimates delivery in two loads, the second built from the answer of the first. The first brings
 * the static texts and the default address once the prescription is ready and a patient is known.
 * The second asks for delivery times at that address, and `deliveryOf` reduces them to one
 * arrival.
 */
import { getTatStaticContent, razEzazuvazADIr3 } from '@/api/delivery';
import { fetchPatientAddressList } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { deliveryOf, type Delivery, type DeliveryText } from './delivery';
import type { PrescribedMedicine } from './dosage';

export type Estimate = {
  texts: readonly DeliveryText[];
  zipcode?: string | null;
  delivery?: Delivery;
  /** The delivery times of a known address are still to come. */
  isWaiting?: boolean;
};

/** When prescribed medicines would reach the user's default address. Waits for the prescription. */
export function useDelivery(
  medicines: readonly (PrescribedMedicine | null)[] | null | undefined,
  isReady: boolean,
  onFailure?: (error: unknown) => void,
): Estimate {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;

  const place = useLoad(
    'AddressBook__getAddressList_PHR',
    async () => {
      // The calls run in turn and share one answer, so if either throws, both the texts and the
      // address are missing.
      const { data } = await fetchPatientAddressList(client, patientId ?? '');
      const content = await getTatStaticContent();
      return {
        texts: content.data.data?.response ?? [],
        address: data.getPatientAddressList?.addressList?.find((one) => one?.defaultAddress),
      };
    },
    { key: (isReady && patientId) || '', onFailure },
  );
  const { texts = [], address } = place.answer ?? {};

  const { zipcode, latitude, longitude } = address ?? {};
  // Ids are counted once each, and a missing id counts too. With ids a, a and none, two are wanted
  // but one item is asked for, so a reply with a alone is not whole.
  const wanted = [...new Set((medicines ?? []).map((medicine) => medicine?.id))];
  // Holds the address and the ids, so a change in either makes a new question.
  const question = latitude && wanted.length ? JSON.stringify([address, wanted]) : '';
  const times = useLoad(
    'CONSULT_DETAIL_TAT_ERR_PHR',
    async () => {
      const items = wanted.flatMap((sku) => (sku ? [{ sku, qty: 1 }] : []));
      const { data } = await razEzazuvazADIr3({
        items,
        pincode: zipcode,
        lat: latitude ?? 0,
        lng: longitude,
      });
      return deliveryOf(data, wanted.length);
    },
    { key: question },
  );

  // Loading counts as waiting only while there is a question to answer.
  return {
    texts,
    zipcode,
    delivery: times.answer,
    isWaiting: question !== '' && times.state === 'loading',
  };
}
