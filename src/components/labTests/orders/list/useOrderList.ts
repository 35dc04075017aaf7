import { useEffect, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { addCollectors, joinPages, loadPages, type OrderPages } from './loads';

type Listed = OrderPages & { pageCount: number };

const nothing: Listed = { pageCount: 0, orders: [], resampleConfigs: [], hasMore: false };

/** Milliseconds that the loader stays over new orders, whose cards are still being drawn. */
const DRAWING = 1000;

/** The lab-test orders of the family, or of one patient. */
export function useOrderList(patientId: string) {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber;
  const { endSideBooking } = useDiagnosticsCart();
  const [ofFamily, setOfFamily] = useState(nothing);

  const { state, answer, retry, more } = useLoad(
    `${AppRoutes.YourOrdersTest}_fetchOrders`,
    async (known: Listed = nothing, isMore = false): Promise<Listed> => {
      endSideBooking();
      const first = isMore ? known.pageCount + 1 : 1;
      const pageCount = Math.max(first, known.pageCount);
      const pages = await loadPages(client, { mobileNumber: mobileNumber ?? '', patientId }, [
        first,
        pageCount,
      ]);
      const joined = joinPages(isMore ? known : nothing, pages);
      // Who comes, and when, may have changed for the earlier pages, too.
      return { ...joined, orders: await addCollectors(client, joined.orders), pageCount };
    },
    {
      key: mobileNumber ? `${mobileNumber} ${patientId}` : '',
      isLive: true,
      onAnswer: (pages) => !patientId && setOfFamily(pages),
    },
  );

  const isAsking = state === 'loading';
  const [isDrawing, setIsDrawing] = useState(true);
  if (isAsking && !isDrawing) setIsDrawing(true);
  useEffect(() => {
    if (isAsking) return undefined;
    const timer = setTimeout(() => setIsDrawing(false), DRAWING);
    return () => clearTimeout(timer);
  }, [isAsking]);

  return {
    ...(answer ?? ofFamily),
    /** While they load, those show that the family's list holds of them. */
    orders: answer?.orders ?? ofFamily.orders.filter((order) => !patientId || order.patientId === patientId),
    hasMore: state === 'loaded' && answer.hasMore,
    hasFailed: state === 'failed',
    isLoading: isAsking || (isDrawing && state === 'loaded'),
    reload: retry,
    loadMore: more,
  };
}
