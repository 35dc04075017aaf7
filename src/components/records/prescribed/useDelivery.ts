import { useEffect, useEffectEvent, useState } from 'react';
import { getTatStaticContent, razEzazuvazADIr3 } from '@/api/delivery';
import { fetchPatientAddressList } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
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
  const { run } = useNewestWins();
  const [estimate, setEstimate] = useState<Estimate>({ texts: [] });

  async function timesAt(address: { zipcode?: string | null; latitude: number; longitude?: number | null }) {
    const wanted = new Set((medicines ?? []).map((medicine) => medicine?.id));
    const items = [...wanted].flatMap((sku) => (sku ? [{ sku, qty: 1 }] : []));
    const { data } = await razEzazuvazADIr3({
      items,
      pincode: address.zipcode,
      lat: address.latitude,
      lng: address.longitude,
    });
    return deliveryOf(data, wanted.size);
  }

  async function load(id: string, isNewest: () => boolean) {
    const { data } = await fetchPatientAddressList(client, id);
    const content = await getTatStaticContent();
    const texts = content.data.data?.response ?? [];
    const address = data.getPatientAddressList?.addressList?.find((one) => one?.defaultAddress);
    const known = { texts, zipcode: address?.zipcode };
    const { latitude } = address ?? {};
    const isWaiting = !!latitude && !!medicines?.length;
    if (isNewest()) setEstimate({ ...known, isWaiting });
    if (!isWaiting) return;
    const delivery = await timesAt({ ...address, latitude }).catch((error: unknown) => {
      void CommonBugFender('CONSULT_DETAIL_TAT_ERR_PHR', error);
      return undefined;
    });
    if (isNewest()) setEstimate({ ...known, delivery });
  }

  const start = useEffectEvent((id: string) =>
    run((isNewest) => load(id, isNewest), {
      onFailure(error) {
        void CommonBugFender('AddressBook__getAddressList_PHR', error);
        onFailure?.(error);
      },
    }),
  );
  useEffect(() => {
    if (isReady && patientId) start(patientId);
  }, [isReady, patientId]);

  return estimate;
}
