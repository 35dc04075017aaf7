import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { AppRoutes } from '@/common/routes';
import { askForAddresses, type SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';

const LIMIT = 15_000;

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

/** The patient's addresses in the lab-test cart, read when it has none. */
export function useCollectionAddresses(comingFrom?: string, issue = 'fetching_Addresses_on_CartPage') {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { addresses, deliveryAddressId, setDeliveryAddressId } = useDiagnosticsCart();
  const lists = useAddressLists();
  const loads = useNewestWins();
  const [state, setState] = useState<'loading' | 'known' | 'failed'>(addresses.length ? 'known' : 'loading');

  const load = useEffectEvent((id: string) => {
    if (addresses.length) return;
    loads.run(() => within(LIMIT, askForAddresses(client, id), 'Reading the addresses'), {
      onAnswer(list) {
        lists.show(list);
        setState('known');
      },
      onFailure(error) {
        void CommonBugFender(issue, error);
        setState('failed');
      },
    });
  });
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (patientId) load(patientId);
  }, [patientId, attempt]);

  const firstId = addresses[0]?.id;
  const takesFirst = !deliveryAddressId && routesWithoutAddress.includes(comingFrom);
  useEffect(() => {
    if (takesFirst && firstId) setDeliveryAddressId(firstId);
  }, [takesFirst, firstId, setDeliveryAddressId]);

  return {
    addresses: addresses as SavedAddress[],
    state,
    takesFirst,
    reload() {
      setState('loading');
      setAttempt((count) => count + 1);
    },
  };
}
