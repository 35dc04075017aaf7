/*
 * Gives the review page its actions: leave, show the digitised record, delete and edit. The
 * document is known only from the route's parameters. Deleting and looking up the digitised record
 * go through one run, so they share isBusy; afterwards each navigates only if the page still has
 * the focus.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { useWhose } from '../../whose';
import { deleteDocument } from '../changes';
import { documentChanged, documentSeen } from '../events';
import { backToList } from '../navigation';
import type { EditParams, ReviewParams } from './params';

/** One document, and what can be done with it. */
export function useReview() {
  const { params = {} } = useRoute<RouteProp<{ Page: ReviewParams | undefined }>>();
  const { imageArray, selectedID = '', documentType, currentUHID, allProfileClick = false } = params;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const whose = useWhose(allProfileClick);
  const { isBusy, run } = useSaving(() => handleGraphQlError());
  const owned = { uhid: currentUHID };

  // Goes to the list without a new trigger, so the list keeps its filter, unlike after a deletion.
  function leave() {
    params.onPressBack?.();
    backToList(navigation, allProfileClick);
  }
  useBackPress(useIsFocused(), leave);

  return {
    params,
    isBusy,
    leave,

    showDigitised: () =>
      run('ClinicalDocumentImageReview_digitised_PHR', async () => {
        // Sent before the lookup, so the press is counted even if the lookup then fails.
        documentSeen(whose, owned, 'clinical_documents_clicked_digitized');
        // Loaded on the first press, which keeps the lookup and the record kinds it imports out of
        // the page's initial load.
        const { digitisedScreen } = await import('./digitised');
        const [route, record] = await digitisedScreen(client, whose, params);
        if (navigation.isFocused()) navigation.navigate(route, record);
      }),

    drop: () =>
      // The call records its own failure.
      run('', async () => {
        // Must resolve first: if it rejects, no deletion is reported and the page stays open.
        await deleteDocument(client, whose, { id: selectedID, ...owned });
        documentChanged('PHR_DELETE_RECORD', whose, owned);
        // A user who has left the page meanwhile stays where they are.
        if (navigation.isFocused()) backToList(navigation, allProfileClick, true);
      }),

    // onPressBack is not handed on, so leaving the edit page does not run the callback meant for
    // leaving this one.
    edit: () =>
      navigation.navigate(AppRoutes.AddClinicalDocumentDetails, {
        imageArray,
        selectedID,
        documentType,
        currentUHID,
        allProfileClick,
      } satisfies EditParams),
  };
}
