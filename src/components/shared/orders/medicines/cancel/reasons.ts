import type { GET_MEDICINE_ORDER_CANCEL_REASONS_V2 } from '@/graphql/documents/pharmacy/orders';
import type { ResultOf } from '@/graphql/graphql';

type Buckets = NonNullable<
  ResultOf<typeof GET_MEDICINE_ORDER_CANCEL_REASONS_V2>['getMedicineOrderCancelReasonsV2']
>['cancellationReasonBuckets'];

/** Reasons of one kind. */
export type Bucket = NonNullable<NonNullable<Buckets>[number]>;
type Reason = NonNullable<NonNullable<Bucket['reasons']>[number]>;

/** What the user has said so far. */
export type Choice = { bucket?: Bucket; reason?: Reason; comment: string };

const OTHERS = 'Others (please specify)';

/** Without its words nobody could choose it. */
export const reasonsOf = ({ reasons }: Bucket) =>
  (reasons ?? []).filter((reason) => reason !== null).filter(({ description }) => description);

export const bucketsToOffer = (buckets: Buckets | undefined) =>
  (buckets ?? [])
    .filter((bucket) => bucket !== null)
    .filter((bucket) => bucket.bucketName && reasonsOf(bucket).length > 0)
    .toSorted((one, other) => (one.sortOrder ?? 0) - (other.sortOrder ?? 0));

/** How long the comment has to be; nothing where none is asked for. */
export function commentLimits({ bucket, reason }: Choice) {
  if (!bucket || reason?.description !== OTHERS) return undefined;
  const config = reasonsOf(bucket).findLast((one) => one.config?.userCommentRequired)?.config;
  return { least: config?.commentMinLength ?? 0, most: config?.commentMaxLength ?? undefined };
}

export const isComplete = (choice: Choice) =>
  Boolean(choice.bucket && choice.reason) && choice.comment.length >= (commentLimits(choice)?.least ?? 0);
