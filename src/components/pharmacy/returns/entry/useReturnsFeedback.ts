/*
 * Holds the user's rating, reasons and comment, and stores them with the back end. The reason
 * lists are loaded as a whole and picked by the label of the rating, so none are on offer before a
 * star is pressed. Reports go out when the popup appears, on each press of a star and after a
 * successful save.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { fetchReturnsFeedbackReasons } from '@/api/staticFiles';
import { inTime } from '@/common/inTime';
import type { ReturnableOrder, ReturnedOrder } from '@/components/shared/orders/medicines/returns';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { SAVE_PHARMA_RETURNS_FEEDBACK } from '@/graphql/documents/pharmacy/returns';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { useReturnEvent } from '../events';
import { ratings, type Stars } from './ratings';
import { forgetDismissals } from './useFeedbackRequest';

export type ReturnsFeedbackPopupProps = {
  orderDetails: ReturnedOrder;
  returnOrderItemDetails: Pick<ReturnableOrder, 'returnRequestId'>;
  /** Called with false once the feedback is stored. */
  setShowFeedbackPopup: (isShown: boolean) => void;
};

export function useReturnsFeedback(props: ReturnsFeedbackPopupProps) {
  const returnRequestId = props.returnOrderItemDetails.returnRequestId ?? '';
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const post = useReturnEvent(props.orderDetails);
  const saving = useSaving(() => handleGraphQlError());
  const { answer: lists } = useLoad(
    'getReturnsFeebackReasons',
    async () => (await fetchReturnsFeedbackReasons()).data,
  );
  const [rating, setRating] = useState<Stars>();
  const [reasons, setReasons] = useState<string[]>([]);
  const [comment, setComment] = useState('');

  const report = (step: Parameters<typeof post>[0]) =>
    void post(step, {
      orderId: String(props.orderDetails.orderAutoId),
      returnRequestId,
      deliveredAs: 'DELIVERED',
    });

  // Sees the newest props without being a dependency, so the effect below reports the popup when
  // it mounts and not again on later renders.
  const start = useEffectEvent(() => report('RETURN_CSAT_POPUP_DISPLAYED'));
  useEffect(() => start(), []);

  async function save() {
    const sending = client.mutate({
      mutation: SAVE_PHARMA_RETURNS_FEEDBACK,
      variables: {
        returnsFeedbackInput: { comments: comment, rating: String(rating), reasons, returnRequestId },
      },
    });
    const { data } = await inTime(sending, 'Saving the feedback');
    // Anything but true counts as a failure. The throw skips the steps below, so nothing is
    // reported as submitted, the count of dismissals stays and the popup keeps open with what was
    // entered.
    if (data.savePharmaReturnsFeedback !== true) throw new Error('The feedback was not stored');
    report('RETURN_CSAT_RATING_SUBMITTED');
    await forgetDismissals(returnRequestId);
    props.setShowFeedbackPopup(false);
    showVelAlert({ title: common.thank_you, description: common.feedback_msg_desc });
  }

  return {
    rating,
    reasons,
    comment,
    setComment,
    offered: (rating && lists?.[ratings[rating].label]) ?? [],
    isSaving: saving.isBusy,
    // Each rating has its own reasons, so those chosen for the former one are dropped; the comment
    // stays.
    rate(stars: Stars) {
      setRating(stars);
      setReasons([]);
      report('RETURN_CSAT_RATING_CLICKED');
    },
    toggle: (reason: string) =>
      setReasons(reasons.includes(reason) ? reasons.filter((one) => one !== reason) : [...reasons, reason]),
    // Without a rating nothing is sent, whatever the state of the button.
    submit: () => rating && void saving.run('savePharmaReturnsFeedback', save),
  };
}
