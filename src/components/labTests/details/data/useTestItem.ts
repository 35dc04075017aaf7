import { getDiagnosticTestDetails } from '@/api/content';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import type { ItemId } from '@/helpers/labTests/types';
import { useLoad } from '@/helpers/useLoad';
import { testInfoOf } from './model';
import { givenItemId, type TestDetailsParams } from './params';

/** The content service looks an item up by its name when the id belongs to none. */
const NO_ID = 99999;

/** What the page tells of its item, and what it costs in a city. That there is none is no failure to record. */
export function useTestItem(params: TestDetailsParams, cityId: number) {
  const client = useClient();
  const givenId = givenItemId(params);
  const name = givenId === undefined ? params.itemName : undefined;
  const ask = (what?: ItemId) => (what ? `${what} in ${cityId}` : '');

  const about = useLoad(
    '',
    async () => {
      const id = Number(givenId ?? NO_ID);
      const { data } = await getDiagnosticTestDetails('diagnostic-details', id, name, cityId);
      return (data.success && data.data) || undefined;
    },
    { key: ask(givenId ?? name) },
  );
  const content = about.answer;
  const itemId = givenId ?? content?.diagnosticItemID;

  const price = useLoad(
    '',
    async () => {
      const { data } = await getDiagnosticsByItemIdCityId(client, cityId, [Number(itemId)]);
      const record = data.findDiagnosticsByItemIDsAndCityID?.diagnostics?.[0];
      return record && itemId ? { testInfo: testInfoOf(record, itemId) } : undefined;
    },
    { key: ask(itemId) },
  );

  const loads = [about, price];
  return {
    itemId,
    content,
    testInfo: price.answer?.testInfo,
    isContentLoading: about.state === 'loading',
    isPriceLoading: price.state === 'loading',
    isUnavailable: (!givenId && !name) || loads.some(({ state, answer }) => state !== 'loading' && !answer),
  };
}
