import type { GET_RETURN_REQUEST_DETAILS } from '@/graphql/documents/pharmacy/returns';
import type { ResultOf } from '@/graphql/graphql';

type ReturnRequest = NonNullable<ResultOf<typeof GET_RETURN_REQUEST_DETAILS>['getReturnRequestedDetails']>;
type RecordedItem = NonNullable<ReturnRequest['returnedItemDetails']>[number];

export type ReturnedItem = RecordedItem & {
  /** Addresses of photos that were uploaded but not yet sent with the request. */
  images: string[];
};

const isNumbered = (sequence: number | null): sequence is number =>
  Number.isInteger(sequence) && Number(sequence) >= 1;

/** Groups with a number come first, in the order of their numbers. */
export function groupReturnedItems(items: readonly RecordedItem[] | null | undefined) {
  const groups = new Map<number | null, ReturnedItem[]>();
  for (const item of items ?? []) {
    const group = groups.get(item.itemHeaderSequence);
    const added = { ...item, images: [] };
    if (group) group.push(added);
    else groups.set(item.itemHeaderSequence, [added]);
  }
  const order = (sequence: number | null) => (isNumbered(sequence) ? sequence : Infinity);
  return [...groups]
    .toSorted(([one], [other]) => (order(one) === order(other) ? 0 : order(one) - order(other)))
    .map(([, group]) => group);
}

const wanted = (groups: readonly ReturnedItem[][]) =>
  groups.flat().filter(({ itemNeedImage }) => itemNeedImage);

export const hasAllImages = (groups: readonly ReturnedItem[][]) =>
  wanted(groups).length > 0 && wanted(groups).every(({ images }) => images.length > 0);

/** The photos of the items that need some, as they are sent. */
export const imagesToSend = (groups: readonly ReturnedItem[][]) =>
  wanted(groups).map(({ id, images }) => ({ id, images }));
