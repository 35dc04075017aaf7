/*
 * Shows how far the return of an order has come, takes the pictures that some items still need and
 * keeps the user's feedback. Each resolver first finds the request through `ownReturn`, among the
 * orders of the signed-in account. Uploads and feedback change that request object in place, and
 * the details and feedback resolvers read it back from there.
 */
import { signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { REFUND_TAKES } from '../core/refunds.ts';
import { refundsOf } from './orderRecord.ts';
import { ordersOf, statusOf, type ReturnedItem } from './orders.ts';
import { fetchItems, RETURN } from './returns.ts';

function ownReturn(context: Context, id: string) {
  // An order without a request gives undefined here, which equals no id, so it is never matched.
  const order = ordersOf(signedIn(context)).find(({ returnRequest }) => returnRequest?.id === id);
  if (!order?.returnRequest) throw refuse('INVALID_RETURN_REQUEST_ID');
  return { order, request: order.returnRequest };
}

/** What the user is told of a request, by how far it has come. */
const progress: Record<string, string> = {
  RVP_ASSIGNED: 'Our delivery partner is on the way to fetch the items.',
  RETURN_PICKUP: 'We have received the items. Your refund follows.',
  RETURN_REFUND_INITIATED: 'Your refund is on its way to you.',
};

const headers = ['Pictures needed', 'Accepted'];
const itemRecord = ({ id, sku, name, quantity, value, needsPictures }: ReturnedItem) => ({
  id,
  sku,
  name,
  quantity,
  returnValue: value,
  itemStatus: needsPictures ? 'NEED_IMAGE' : 'ACCEPTED',
  itemHeader: headers[needsPictures ? 0 : 1],
  itemHeaderSequence: needsPictures ? 1 : 2,
  itemNeedImage: needsPictures,
});

/**
 * The message goes by precedence: pictures that are still needed come first, then a completed
 * refund, then the text for the order's status. A status without an entry in `progress` gets the
 * text for an accepted request.
 */
export function getReturnRequestedDetails(
  _: unknown,
  { returnRequestId }: { returnRequestId: string },
  context: Context,
) {
  const { order, request } = ownReturn(context, returnRequestId);
  const orderNeedImage = request.items.some(({ needsPictures }) => needsPictures);
  const refunds = refundsOf(order).filter(({ refundReason }) => refundReason === RETURN);
  // `every` is true for an empty list, so without the check of the length a return that has no
  // refund yet would be told that its refund is complete.
  const isOver = refunds.length > 0 && refunds.every(({ completedDate }) => completedDate);
  return {
    returnRequestId,
    orderId: order.number,
    requestStatus: statusOf(order),
    content: orderNeedImage
      ? 'Please send us pictures of the items below.'
      : isOver
        ? 'Your refund is complete.'
        : (progress[statusOf(order)] ??
          'Your request is accepted. Keep the items and the bill ready for our delivery partner.'),
    orderNeedImage,
    refundDetails: refunds.map((one) => ({
      ...one,
      returnRequestId,
      refundNotes: [
        one.mode === 'HEALTH_CREDITS'
          ? 'Health credits are back at once.'
          : `Refunds reach your account within ${REFUND_TAKES}.`,
      ],
    })),
    returnedItemDetails: request.items.map(itemRecord),
  };
}

type PicturesInput = {
  needImageDetails?: {
    returnRequestId: string;
    returnedItemDetails: { id: string; images: string[] }[];
  } | null;
};

export function uploadNeedImage(_: unknown, { needImageDetails: given }: PicturesInput, context: Context) {
  const { order, request } = ownReturn(context, given?.returnRequestId ?? '');
  // Noted before the loop clears the flags, so that `fetchItems` runs only on the upload that
  // settles the last waiting item. With two items waiting, pictures for one start nothing and
  // pictures for the other start it; replacing pictures later does not start it again.
  const wasWaiting = request.items.some(({ needsPictures }) => needsPictures);
  for (const { id, images } of given!.returnedItemDetails) {
    const item = request.items.find((one) => one.id === id);
    if (!item || !images.length) throw refuse('INVALID_RETURN_ITEM');
    item.pictures = images;
    item.needsPictures = false;
  }
  if (wasWaiting && !request.items.some(({ needsPictures }) => needsPictures)) fetchItems(order);
  return { status: 1, returnRequestID: request.id };
}

export const getPharmaReturnsFeedback = (
  _: unknown,
  { returnRequestId }: { returnRequestId: string },
  context: Context,
) => ownReturn(context, returnRequestId).request.feedback;

type FeedbackInput = {
  returnsFeedbackInput?: {
    returnRequestId: string;
    rating: string;
    reasons?: string[] | null;
    comments?: string | null;
  } | null;
};

export function savePharmaReturnsFeedback(
  _: unknown,
  { returnsFeedbackInput: given }: FeedbackInput,
  context: Context,
) {
  const { request } = ownReturn(context, given?.returnRequestId ?? '');
  // The rating is text, and it is checked before anything is stored, so a refused one leaves
  // earlier feedback as it was. An accepted one replaces that feedback as a whole.
  if (!['1', '2', '3'].includes(given!.rating)) throw refuse('INVALID_RATING');
  request.feedback = {
    rating: given!.rating,
    reasons: given!.reasons ?? [],
    comments: given!.comments ?? '',
    createdDate: new Date().toISOString(),
  };
  return true;
}
