import { useEffect } from 'react';
import { AppRoutes } from '@/common/routes';
import { askForAddresses, type SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useLatestAddresses } from './useLatestAddresses';

/** Who comes from here has chosen no address yet: the first one is taken. */
const routesWithoutAddress: readonly (string | undefined)[] = [
  AppRoutes.ConsultDetails,
  AppRoutes.ConsultRxScreen,
  AppRoutes.Tests,
  AppRoutes.ChatRoom,
  AppRoutes.PrescriptionDetailsComponent,
  AppRoutes.TabBar,
  AppRoutes.HomeScreen,
];

type Options = { issue?: string; onFailure?: (error: unknown) => void };

/** Gives the lab-test cart the patient's addresses where it has none yet. */
export function useFirstAddresses(issue: string, onFailure?: Options['onFailure']) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const { addresses } = useDiagnosticsCart();
  const { show } = useAddressLists();
  return useLoad(issue, () => askForAddresses(client, patientId), {
    key: addresses.length ? '' : patientId,
    onAnswer: show,
    onFailure,
  });
}

/** The addresses in the lab-test cart: the patient's where it has none yet, else its own, kept up to date. */
export function useCollectionAddresses(
  comingFrom?: string,
  { issue = 'fetching_Addresses_on_CartPage', onFailure }: Options = {},
) {
  const { addresses, deliveryAddressId, setDeliveryAddressId } = useDiagnosticsCart();
  const { renew } = useAddressLists();
  const read = useFirstAddresses(issue, onFailure);
  useLoad(`${issue}_latest`, useLatestAddresses(), {
    key: addresses.length ? 'known' : '',
    isLive: true,
    isOnce: true,
    onAnswer: renew,
  });

  const firstId = addresses[0]?.id;
  const takesFirst = !deliveryAddressId && routesWithoutAddress.includes(comingFrom);
  useEffect(() => {
    if (takesFirst && firstId) setDeliveryAddressId(firstId);
  }, [takesFirst, firstId, setDeliveryAddressId]);

  return {
    addresses: addresses as SavedAddress[],
    state: addresses.length ? 'loaded' : read.state,
    takesFirst,
  };
}
