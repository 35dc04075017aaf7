import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { within } from '@/common/within';
import { useGoOnFor } from '@/components/shared/people/who/useGoOnFor';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { reOrderMedicines } from '@/helpers/pharmacy/items';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { reOrderEvent, type ReOrdered } from './reOrderEvent';

const LIMIT = 30_000;

type ReOrdering = {
  /** Names the screen in events. */
  navSrc: string;
  /** Tells the cart where its way back leads. */
  isFromReorder?: boolean | string;
  /** Covers the screen meanwhile. */
  setLoading: (flag: boolean) => void;
};

/** Puts what was ordered back into the cart, or its prescriptions on their list, and goes there. */
export function useReOrder({ navSrc, isFromReorder, setLoading }: ReOrdering) {
  const client = useClient();
  const patient = useCurrentPatient();
  const navigation = useNavigation<Navigation>();
  const { addresses, deliveryAddressId } = useSelector(pharmacyHomepageSelector);
  const { showVelAlert } = useUIElements();
  const goOnFor = useGoOnFor();
  const isRunning = useRef(false);

  async function run(order: ReOrdered) {
    const answer = reOrderMedicines(client, order.transactionId ?? 0);
    const { success, isCart } =
      (answer && (await within(LIMIT, answer, 'Ordering again')).data.pharmaReOrder) || {};
    if (success !== true) return false;
    const address = addresses?.find((known) => known?.id === String(deliveryAddressId));
    reOrderEvent(patient, 0, order, navSrc, address);
    navigation.navigate(isCart ? AppRoutes.PharmacyCart : AppRoutes.UploadPrescriptionList, {
      isFromReorder,
    });
    return true;
  }

  async function attempt(step: () => Promise<boolean>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setLoading(true);
    const isDone = await step().catch((error: unknown) => {
      void CommonBugFender(`${AppRoutes.OrderDetailsScene}_reOrder`, error);
      return false;
    });
    isRunning.current = false;
    setLoading(false);
    if (!isDone) showVelAlert({ title: common.uhOh, description: general.unableToReorder });
  }

  /** What is ordered again goes into the cart of the order's patient. */
  const askAndRun = (order: ReOrdered) => goOnFor(order.patient?.id, () => void attempt(() => run(order)));

  /** Takes an order, or what loads one. */
  return async function reOrder(order: ReOrdered | (() => Promise<ReOrdered>)) {
    if (typeof order !== 'function') return askAndRun(order);
    let found: ReOrdered | undefined;
    await attempt(async () => {
      found = await order();
      return true;
    });
    if (found) askAndRun(found);
  };
}
