import { useState } from 'react';
import { getDiagnosticTestDetails } from '@/api/content';
import { within } from '@/common/within';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import type { ItemId } from '@/helpers/labTests/types';
import { testInfoOf } from './model';
import { givenItemId, type TestDetailsParams } from './params';
import { useAnswer, valueOf } from './useAnswer';

const LIMIT = 20_000;
/** The content service looks an item up by its name when the id belongs to none. */
const NO_ID = 99999;

/** What the page tells of its item, and what it costs in a city. */
export function useTestItem(params: TestDetailsParams, cityId: number) {
  const client = useClient();
  const [attempt, setAttempt] = useState(0);
  const givenId = givenItemId(params);
  const name = givenId === undefined ? params.itemName : undefined;
  const ask = (what?: ItemId) => (what ? `${what} in ${cityId}, ${attempt}` : '');

  const contentAnswer = useAnswer(ask(givenId ?? name), async () => {
    const asked = getDiagnosticTestDetails('diagnostic-details', Number(givenId ?? NO_ID), name, cityId);
    const { data } = await within(LIMIT, asked, 'Reading the details of a lab test');
    return (data.success && data.data) || undefined;
  });
  const content = valueOf(contentAnswer);
  const itemId = givenId ?? content?.diagnosticItemID;

  const priceAnswer = useAnswer(ask(itemId), async () => {
    const asked = getDiagnosticsByItemIdCityId(client, cityId, [Number(itemId)]);
    const { data } = await within(LIMIT, asked, 'Reading the prices of a lab test');
    const record = data.findDiagnosticsByItemIDsAndCityID?.diagnostics?.[0];
    return record && itemId ? { testInfo: testInfoOf(record, itemId) } : undefined;
  });

  const kinds = [contentAnswer.kind, priceAnswer.kind];
  return {
    itemId,
    content,
    testInfo: valueOf(priceAnswer)?.testInfo,
    isContentLoading: contentAnswer.kind === 'loading',
    isPriceLoading: priceAnswer.kind === 'loading',
    /** Nobody offers it in the city. */
    isUnavailable: (!givenId && !name) || kinds.includes('missing'),
    hasFailed: kinds.includes('failed'),
    retry: () => setAttempt((count) => count + 1),
  };
}

export type TestItem = ReturnType<typeof useTestItem>;
