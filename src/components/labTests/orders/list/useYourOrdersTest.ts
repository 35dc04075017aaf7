/*
 * Gathers everything the orders page needs: the list, the card handlers, the changes to an order,
 * the help data and the way out. The chosen patient is held here and steers useOrderList, whose
 * reload is passed to useCardChanges so that the orders can be read again after a change. The
 * orders that result also feed useListView. Effects tag the screen, start a requested reorder and
 * load the family if no patient is known yet.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes, type RouteName } from '@/common/routes';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { useBackPress } from '@/components/ui/useBackPress';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { DiagnosticHomePageSource } from '@/helpers/analytics/names/sources';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { useFirstAddresses } from '../../place/useCollectionAddresses';
import { useHelpTopics } from '../actions/useHelpTopics';
import { useCardChanges } from '../change/useCardChanges';
import { useListActions } from './useListActions';
import { pageSource, useListView } from './useListView';
import { useOrderList } from './useOrderList';

export type YourOrdersTestParams =
  | {
      source?: string;
      /**
       * May come as text or as a number, which is why the page converts it; if missing it counts
       * as 0.
       */
      cityId?: string | number;
      /** The order is booked again as soon as the page opens. */
      reorder?: boolean;
      /**
       * Has an effect only together with reorder, and reorder only together with it.
       */
      order?: ShownOrder;
    }
  | undefined;

export function useYourOrdersTest(sourceRoute?: RouteName) {
  const navigation = useNavigation<Navigation>();
  const params = (useRoute().params ?? {}) as NonNullable<YourOrdersTestParams>;
  const { source, cityId = 0 } = params;
  // Undefined until a choice is made. The list receives '' in that case, which stands for the
  // whole family.
  const [patientId, setPatientId] = useState<string>();
  const list = useOrderList(patientId ?? '');
  const { cards, call } = useListActions();
  const changes = useCardChanges(list.reload);
  const helpTopics = useHelpTopics();
  const email = useCurrentPatient()?.emailAddress ?? '';
  // An order that is booked again goes to its old address.
  useFirstAddresses('fetching_Addresses_on_YourOrdersTest');
  useListView(list.orders, pageSource(source, sourceRoute));

  useEffect(() => tagScreenForUxCam(uxCamScreenName.ordersAndAppointmentsPage), []);

  // Reads the params when the effect runs, and the effect has no dependencies, so params that
  // change later do not start a second reorder.
  const reorderAtOnce = useEffectEvent(() => {
    if (params.reorder && params.order) changes.reorder(params.order);
  });
  useEffect(() => reorderAtOnce(), []);

  const hasPatient = Boolean(useCurrentPatient());
  const { getPatientApiCall } = useAuth();
  // A failure is swallowed here to avoid an unhandled rejection. It is not tried again until
  // hasPatient changes or the page is mounted anew.
  const loadFamily = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  useEffect(() => {
    if (!hasPatient) loadFamily();
  }, [hasPatient]);

  // From Tests the way leads to TESTS with movedFrom set, from 'CartPage' to TESTS without it, and
  // from any other source, the payment status included, simply one page back.
  function leave() {
    const isFromTests = source === AppRoutes.Tests;
    if (!isFromTests && source !== 'CartPage') return navigation.goBack();
    navigation.navigate(AppRoutes.TESTS, {
      ...(isFromTests && { movedFrom: AppRoutes.YourOrdersTest }),
      homeScreenAttributes: { Source: DiagnosticHomePageSource.ORDERS_PAGE },
    });
  }
  // The page stays mounted beneath pages pushed over it, so its focus is passed along with the
  // handler.
  useBackPress(useIsFocused(), leave);

  return {
    list,
    cityId,
    patientId,
    // A different patient changes the list's key by itself. Choosing the same one again changes it
    // only through beginAnew, and only if more than one page was loaded.
    choosePatient(id: string) {
      setPatientId(id);
      list.beginAnew();
    },
    actions: { ...cards, ...changes.cards },
    changes,
    call,
    leave,
    openHelp: () =>
      navigation.navigate(AppRoutes.MyOrdersHelpScreen, {
        ...helpTopics,
        email,
        recentHelpdeskTicket: '',
        sourcePage: 'Lab Tests My order page',
      }),
  };
}
