/*
 * Loads a return request and keeps its items in state as groups, apart from the answer itself, so
 * that uploaded photos can be added to them. Upload instructions come from a second load that
 * depends on `orderNeedImage` of the first. Each new answer rebuilds the groups with empty photo
 * lists.
 */
import { useState } from 'react';
import { getImageUploadInstructions } from '@/api/staticFiles';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { GET_RETURN_REQUEST_DETAILS } from '@/graphql/documents/pharmacy/returns';
import { useLoad } from '@/helpers/useLoad';
import { groupReturnedItems, type ReturnedItem } from './model';

/** One request for a return, as the back end has it, with the photos that the user adds to its items. */
export function useReturnRequest(returnRequestId: string) {
  const client = useClient();
  const [groups, setGroups] = useState<ReturnedItem[][]>([]);

  const ask = async () => {
    const { data } = await client.query({
      query: GET_RETURN_REQUEST_DETAILS,
      variables: { returnRequestId },
    });
    return data.getReturnRequestedDetails;
  };
  const {
    state,
    answer: request,
    retry,
  } = useLoad(
    'getReturnRequestedDetails',
    async () => {
      // A missing request is turned into a failure here, so the page gets `loadError`; `ask`
      // itself hands null on to callers that check the answer themselves.
      const found = await ask();
      if (!found) throw new Error('There is no such request');
      return found;
    },
    { onAnswer: (found) => setGroups(groupReturnedItems(found.returnedItemDetails)) },
  );
  const instructions = useLoad(
    'getImageUploadInstructions',
    async () => (await getImageUploadInstructions()).data.item_level_upload_image_instructions,
    { key: request?.orderNeedImage ? returnRequestId : '', params: request },
  ).answer;

  return {
    isLoading: state === 'loading',
    loadError: state === 'failed' ? common.somethingWentWrong : '',
    request,
    groups,
    instructions,
    ask,
    loadReturnRequest: retry,
    // Works on the groups as they are at that moment, since an upload can end long after the
    // render that began it.
    changeImages: (id: string, change: (images: string[]) => string[]) =>
      setGroups((now) =>
        now.map((group) =>
          group.map((item) => (item.id === id ? { ...item, images: change(item.images) } : item)),
        ),
      ),
  };
}
