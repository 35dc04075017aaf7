import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useGoOnFor } from '@/components/shared/people/who/useGoOnFor';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { useSaving } from '@/helpers/useSaving';
import { useAllCurrentPatients } from '@/providers/patients';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { fillCart, type ReOrdered } from './fillCart';
import { reOrderEvent } from './reOrderEvent';

type ReOrdering = {
  /** Names the screen in events. */
  navSrc: string;
  /** Tells the cart where "back" leads from there. */
  isFromReorder?: boolean | string;
  /** Covers the screen while the cart is filled. */
  setLoading: (flag: boolean) => void;
};

/** Puts what was ordered back into the cart, or its prescriptions on their list, and goes there. */
export function useReOrder({ navSrc, isFromReorder, setLoading }: ReOrdering) {
  const client = useClient();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const navigation = useNavigation<Navigation>();
  const { addresses, deliveryAddressId } = useSelector(pharmacyHomepageSelector);
  const { showVelAlert } = useUIElements();
  const goOnFor = useGoOnFor();
  const tellFailure = () => showVelAlert({ title: common.uhOh, description: general.unableToReorder });
  const saving = useSaving(tellFailure);

  const run = (tag: string, work: () => Promise<void>) =>
    saving.run(tag, () => {
      setLoading(true);
      return work().finally(() => setLoading(false));
    });

  async function fill(order: ReOrdered) {
    const patient = family.find(({ id }) => id === order.patient?.id) ?? currentPatient;
    const filled = await fillCart(client, patient?.id ?? '', order);
    if (!filled) return tellFailure();
    const address = addresses?.find((known) => known?.id === String(deliveryAddressId));
    reOrderEvent(patient, 0, order, navSrc, address);
    const cart = filled === 'medicines' ? AppRoutes.PharmacyCart : AppRoutes.UploadPrescriptionList;
    navigation.navigate(cart, { isFromReorder });
  }

  /** What is ordered again goes into the cart of the order's patient. */
  const askAndFill = (order: ReOrdered) =>
    goOnFor(order.patient?.id, () => void run(`${AppRoutes.OrderDetailsScene}_reOrder`, () => fill(order)));

  /** Takes an order, or a function that loads one. */
  return async function reOrder(order: ReOrdered | (() => Promise<ReOrdered>)) {
    if (typeof order !== 'function') return askAndFill(order);
    let found: ReOrdered | undefined;
    await run('', async () => {
      found = await order();
    });
    if (found) askAndFill(found);
  };
}
