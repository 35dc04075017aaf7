/*
 * Holds the type chosen for a stored document and saves it. The route's parameters give the
 * document's id, files and present type; the choice lives in local state until save sends it.
 * After a successful save the list is opened with a new trigger, which makes it load again and
 * drop its filter.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useBackPress } from '@/components/ui/useBackPress';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { publish } from '@/platform/bus';
import { refusalOfFiles, storedFiles } from '../../files';
import { useWhose } from '../../whose';
import { changeType } from '../changes';
import { documentChanged } from '../events';
import type { EditParams } from '../review/params';
import { backToList } from '../navigation';

/** What a stored document is, as the user says. */
export function useDocumentType() {
  const { params = {} } = useRoute<RouteProp<{ Page: EditParams | undefined }>>();
  const { imageArray, selectedID = '', documentType = '', currentUHID, allProfileClick = false } = params;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const whose = useWhose(allProfileClick);
  const { showVelAlert } = useUIElements();
  const { isBusy, run } = useSaving(() => handleGraphQlError());
  // The parameter only sets the first value; later changes come through choose.
  const [type, setType] = useState(documentType);
  const files = storedFiles(imageArray);

  // The opener's own callback, if there is one, runs before Back is published. The header arrow
  // and useBackPress share this function.
  function leave() {
    params.onPressBack?.();
    publish(PubSubTypes.Back);
  }
  useBackPress(useIsFocused(), leave);

  function save() {
    // A document without files is refused with a fixed sentence, and refusalOfFiles is asked only
    // when there are files. Any refusal ends in an alert, with nothing sent.
    const refusal = files.length ? refusalOfFiles(files) : 'Please add document';
    if (refusal) return showVelAlert({ title: 'Alert!', description: refusal });
    return void run('OOPS Something went wrong_PHR', async () => {
      await changeType(client, whose, { id: selectedID, uhid: currentUHID }, type);
      // Reached only once changeType has resolved, so a failed change is neither reported as an
      // update nor followed by a return to the list.
      documentChanged('PHR_UPDATE_RECORD', whose, {});
      // A user who has left the page meanwhile stays where they are.
      if (navigation.isFocused()) backToList(navigation, allProfileClick, true);
    });
  }

  return { files, type, choose: setType, save, leave, isBusy };
}
