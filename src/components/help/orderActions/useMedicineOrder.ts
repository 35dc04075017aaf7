import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { OrderRecord } from '@/components/shared/help/records';
import { askForOrder } from '@/components/shared/orders/medicines/askForOrder';
import type { OrderAnswer } from '@/components/shared/orders/medicines/types';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { broughtUpToDate, type Newer } from './model';

export type KnownOrder = NonNullable<OrderAnswer>;

/** An order of medicines as the back end has it by now; other records stay as they are given. */
export function useMedicineOrder(given: OrderRecord | undefined, patientId: string | undefined) {
  const client = useClient();
  const [held, setHeld] = useState<Newer>();
  const [isRead, setRead] = useState(false);
  const asked = useRef<Promise<KnownOrder>>(undefined);
  const orderAutoId = given?.BU === 'Medicines' ? Number(given.orderAutoId) || undefined : undefined;

  async function ask() {
    const answer = await askForOrder(client, patientId, { orderAutoId, billNumber: '' });
    if (!answer?.medicineOrderDetails) throw new Error('The answer holds no order');
    setHeld(answer.medicineOrderDetails);
    return answer;
  }

  /** Waits for the order, and asks again if that has failed. */
  function get() {
    asked.current ??= ask().catch((error: unknown) => {
      asked.current = undefined;
      void CommonBugFender('getMedicineOrderOMSDetailsWithAddress', error);
      throw error;
    });
    return asked.current;
  }

  function reload() {
    asked.current = undefined;
    get()
      .catch(() => {})
      .finally(() => setRead(true));
  }

  const begin = useEffectEvent(reload);
  useEffect(() => {
    if (orderAutoId) begin();
  }, [orderAutoId]);

  return {
    orderAutoId,
    order: given && broughtUpToDate(given, held),
    /** The first answer may change which issues there are to choose from. */
    isLoading: orderAutoId !== undefined && !isRead,
    get,
    /** Reads the order anew after a change. The status that it has led to counts also if that fails. */
    onChange(currentStatus?: string) {
      if (currentStatus) setHeld((known) => ({ ...known, currentStatus }));
      reload();
    },
  };
}
