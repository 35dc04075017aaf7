/*
 * Loads the appointments of a selection in one request and opens the search screen with them,
 * while `isBusy` tells the button to wait.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { useSaving } from '@/helpers/useSaving';
import { fetchPage } from './fetchPage';
import { idOf, type Selection } from './model';

/** Opens the search over all appointments of the selection, also those that are not listed yet. */
export function useSearch(selection: Selection, total: number) {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const { isBusy, run } = useSaving(() =>
    showVelAlert({ title: common.uhOh, description: common.tryAgainLater }),
  );
  const open = async () => {
    // With 23 appointments this asks for offset 0 and limit 23, even if the list shows 5 so far.
    // `TopRow` disables its button while the total is 0.
    const { page } = await fetchPage(client, { patientId: idOf(selection), offset: 0, limit: total });
    // Reached only after the request has succeeded; an answer without a page opens the search with
    // an empty list.
    navigation.navigate(AppRoutes.SearchAppointmentScreen, { valAllAppointments: page ?? [] });
  };
  return { isBusy, open: () => void run('Consult_search', open) };
}
