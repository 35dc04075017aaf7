import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { GET_DYNAMIC_KB } from '@/graphql/documents/help/topics';
import type { ResultOf } from '@/graphql/graphql';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { enquiredOrder } from '../ticketForm/order';
import type { ArticleParams } from './params';

type Answer = ResultOf<typeof GET_DYNAMIC_KB>['getCategoryKB'];

const LIMIT = 20_000;

/** The back end's answer to the issue, for this order and patient. */
export function useAnswer({ selectedItem, orderDetail, queryIdLevel1, orderId }: ArticleParams) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { setLoading } = useUIElements();
  const loads = useNewestWins();
  const [loaded, setLoaded] = useState<{ issue: unknown; answer?: Answer; hasFailed?: boolean }>();

  async function ask() {
    const order = enquiredOrder(orderDetail, queryIdLevel1, orderId);
    const asked = client.query({
      query: GET_DYNAMIC_KB,
      variables: {
        orderId: order.orderId,
        orderType: order.orderType,
        categoryCodeKey: selectedItem?.codeKey ?? '',
        patientId,
      },
      fetchPolicy: 'no-cache',
    });
    try {
      return (await within(LIMIT, asked, 'Loading the answer')).data.getCategoryKB;
    } finally {
      setLoading(false);
    }
  }

  const load = () => {
    setLoading(true);
    loads.run(ask, {
      onAnswer: (answer) => setLoaded({ issue: selectedItem, answer }),
      onFailure: (error) => {
        void CommonBugFender('getCategoryKB', error);
        setLoaded({ issue: selectedItem, hasFailed: true });
      },
    });
  };
  const begin = useEffectEvent(load);
  useEffect(() => begin(), [selectedItem]);

  const { answer, hasFailed } = (loaded?.issue === selectedItem && loaded) || {};
  return { answer, retry: hasFailed ? load : undefined };
}
