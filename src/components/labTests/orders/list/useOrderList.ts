import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { joinPages, loadPages, type OrderPages } from './loads';

type Loaded = OrderPages & { patientId: string; pageCount: number };

const nothing: Loaded = { patientId: '', pageCount: 0, orders: [], resampleConfigs: [], hasMore: false };

/**
 * The lab-test orders of the family, or of one patient. Whenever the user comes back to them all pages that show are
 * read anew, where `useLoad` would read the next one.
 */
export function useOrderList(patientId: string) {
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber;
  const isFocused = useIsFocused();
  const { endSideBooking } = useDiagnosticsCart();
  const loads = useNewestWins();
  const isRunning = useRef(false);
  const [loaded, setLoaded] = useState(nothing);
  /** The patient whose orders could not be loaded. */
  const [failedFor, setFailedFor] = useState<string>();
  const [isAsked, setIsAsked] = useState(false);
  const pageCount = loaded.patientId === patientId ? loaded.pageCount : 0;
  const hasFailed = failedFor === patientId;

  function load(first: number, last: number) {
    if (!mobileNumber) return;
    isRunning.current = true;
    endSideBooking();
    const end = (failed?: string) => {
      isRunning.current = false;
      setFailedFor(failed);
      setIsAsked(false);
    };
    loads.run(() => loadPages(client, { mobileNumber, patientId }, [first, last]), {
      onAnswer(pages) {
        setLoaded((known) => ({
          ...joinPages(first === 1 ? nothing : known, pages),
          patientId,
          pageCount: last,
        }));
        end();
      },
      onFailure(error) {
        void CommonBugFender(`${AppRoutes.YourOrdersTest}_fetchOrders`, error);
        end(patientId);
      },
    });
  }
  const reload = () => load(1, Math.max(1, pageCount));

  const onShow = useEffectEvent(reload);
  useEffect(() => {
    if (isFocused) onShow();
  }, [isFocused, mobileNumber, patientId]);

  return {
    ...loaded,
    /** While a patient's orders load, those of them show that the family's list holds. */
    orders: patientId ? loaded.orders.filter((order) => order.patientId === patientId) : loaded.orders,
    hasMore: loaded.hasMore && pageCount > 0 && !hasFailed,
    hasFailed: hasFailed && !isAsked,
    isLoading: isAsked || (pageCount === 0 && !hasFailed),
    reload,
    retry() {
      setIsAsked(true);
      reload();
    },
    loadMore() {
      setIsAsked(true);
      // If the list is just being loaded anew, the new page joins that request.
      load(isRunning.current ? 1 : pageCount + 1, pageCount + 1);
    },
  };
}
