import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { useIsInFront } from '@/helpers/useIsInFront';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { addCollectors, joinPages, loadPages, type OrderPages } from './loads';

type Listed = OrderPages & { pageCount: number; hasCollectors: boolean };

const nothing: Listed = {
  pageCount: 0,
  hasCollectors: false,
  orders: [],
  resampleConfigs: [],
  hasMore: false,
};

/** Milliseconds that the loader stays over new orders, whose cards are still being drawn. */
const DRAWING = 1000;

/** The lab-test orders of the family, or of one patient. */
export function useOrderList(patientId: string) {
  const client = useClient();
  const navigation = useNavigation();
  const mobileNumber = useCurrentPatient()?.mobileNumber;
  const { endSideBooking } = useDiagnosticsCart();
  const isInFront = useIsInFront();
  const [ofFamily, setOfFamily] = useState(nothing);
  /** How often the list has begun anew. */
  const [beginnings, setBeginnings] = useState(0);
  const [isReloadDue, setIsReloadDue] = useState(false);

  // Whoever comes here has given up what was under way for an order.
  useEffect(() => {
    if (isInFront) endSideBooking();
  }, [isInFront, endSideBooking]);

  const { state, answer, retry, more } = useLoad(
    `${AppRoutes.YourOrdersTest}_fetchOrders`,
    async (known: Listed = nothing, isMore = false): Promise<Listed> => {
      const first = isMore ? known.pageCount + 1 : 1;
      const pageCount = Math.max(first, known.pageCount);
      const pages = await loadPages(client, { mobileNumber: mobileNumber ?? '', patientId }, [
        first,
        pageCount,
      ]);
      const joined = joinPages(isMore ? known : nothing, pages);
      // Who comes, and when, may have changed for the earlier pages, too.
      const orders = await addCollectors(client, joined.orders);
      return { ...joined, orders: orders ?? joined.orders, hasCollectors: Boolean(orders), pageCount };
    },
    {
      key: mobileNumber ? `${mobileNumber} ${patientId} ${beginnings}` : '',
      // News of a change would ask for the same as the reload that follows it.
      isLive: !isReloadDue,
      // A return to the page asks for nothing that is not news.
      isOnce: true,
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
    isLoading: isAsking || (isDrawing && state === 'loaded' && answer.hasCollectors),
    /** Reads the orders again once something has ended, and by itself not before. */
    async reload(after: Promise<void>) {
      setIsReloadDue(navigation.isFocused());
      await after;
      setIsReloadDue(false);
      // Who has left finds the orders read again on the way back.
      if (navigation.isFocused()) retry();
    },
    /** Back to the first page. */
    beginAnew: () => answer && answer.pageCount > 1 && setBeginnings(beginnings + 1),
    loadMore: more,
  };
}
