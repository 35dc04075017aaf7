import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { useAddressLists } from '@/components/shared/addresses/useAddressLists';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { usePlaceChange } from './usePlaceChange';

type Host = {
  /** The name under which a failure is reported. */
  report?: string;
  /** Called once the cart goes to an address that the user has just added. */
  onAdded?: () => void;
  onFailure?: (error: unknown) => void;
};

/**
 * The patient's addresses, read when nobody has yet and whenever the user comes back from changing them. One
 * that was added meanwhile becomes the cart's, through the screen in front. `useLoad` would let a list that was
 * asked for before a change pass for the new one.
 */
export function useSavedAddresses({ report = 'AddressBook__getAddressList', onAdded, onFailure }: Host = {}) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const isFocused = useIsFocused();
  const lists = useAddressLists();
  const changePlace = usePlaceChange();
  const loads = useNewestWins();
  const { addresses, newAddressAdded } = useSelector(pharmacyHomepageSelector);
  const { cartAddressId } = useSelector(pharmacyCartSelector);
  /** Also true while the user is away to change addresses, as the known list is outdated then. */
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const isMissing = !addresses || (!!cartAddressId && !addresses.some((one) => one?.id === cartAddressId));

  const load = () =>
    loads.run(() => inTime(askForAddresses(client, patientId ?? ''), 'Reading the addresses'), {
      onAnswer(list) {
        lists.show(list);
        setIsLoading(false);
        setHasFailed(false);
      },
      onFailure(error) {
        void CommonBugFender(report, error);
        setIsLoading(false);
        setHasFailed(true);
        onFailure?.(error);
      },
    });

  const isLost = hasFailed && !addresses;
  useAgainOnNews(isLost, load);

  const comeBack = useEffectEvent(() => {
    if (isLoading || isMissing) load();
  });
  useEffect(() => {
    if (isFocused && patientId) comeBack();
  }, [isFocused, patientId, isMissing]);

  const takeNew = useEffectEvent(async (id: string) => {
    store.dispatch(pharmacyHomepageActions.setNewAddressAdded(''));
    if (await changePlace({ id })) onAdded?.();
  });
  useEffect(() => {
    if (isFocused && newAddressAdded) void takeNew(newAddressAdded);
  }, [isFocused, newAddressAdded]);

  return {
    addresses: (addresses ?? []).filter((address) => address !== null),
    isLoading,
    hasFailed: isLost,
    /** No addresses are loaded, whether or not they were asked for. */
    isUnknown: !addresses,
    load,
    /** To call before the user goes to a screen that changes addresses. */
    leaveForChange() {
      loads.stop();
      setIsLoading(true);
    },
  };
}
