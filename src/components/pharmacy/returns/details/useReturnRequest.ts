import { useEffect, useEffectEvent, useState } from 'react';
import { getImageUploadInstructions } from '@/api/staticFiles';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { GET_RETURN_REQUEST_DETAILS } from '@/graphql/documents/pharmacy/returns';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { groupReturnedItems, type ReturnedItem, type ReturnRequest } from './model';

/** One request for a return, as the back end has it, with the photos that the user adds to its items. */
export function useReturnRequest(returnRequestId: string) {
  const client = useClient();
  const loads = useNewestWins();
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [request, setRequest] = useState<ReturnRequest>();
  const [groups, setGroups] = useState<ReturnedItem[][]>([]);
  const [instructions, setInstructions] = useState<string>();

  const ask = async () => {
    const { data } = await client.query({
      query: GET_RETURN_REQUEST_DETAILS,
      variables: { returnRequestId },
    });
    return data.getReturnRequestedDetails;
  };

  function show(answer: ReturnRequest) {
    setRequest(answer);
    setGroups(groupReturnedItems(answer.returnedItemDetails));
    if (!answer.orderNeedImage) return;
    getImageUploadInstructions().then(
      ({ data }) => setInstructions(data.item_level_upload_image_instructions),
      (error) => void CommonBugFender('getImageUploadInstructions', error),
    );
  }

  const load = () =>
    loads.run(ask, {
      onAnswer: (answer) => {
        setLoading(false);
        setFailed(!answer);
        if (answer) show(answer);
      },
      onFailure: (error) => {
        void CommonBugFender('getReturnRequestedDetails', error);
        setLoading(false);
        setFailed(true);
      },
    });
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  return {
    isLoading,
    loadError: hasFailed ? common.somethingWentWrong : '',
    request,
    groups,
    instructions,
    ask,
    load() {
      setLoading(true);
      load();
    },
    changeImages: (id: string, change: (images: string[]) => string[]) =>
      setGroups((now) =>
        now.map((group) =>
          group.map((item) => (item.id === id ? { ...item, images: change(item.images) } : item)),
        ),
      ),
  };
}
