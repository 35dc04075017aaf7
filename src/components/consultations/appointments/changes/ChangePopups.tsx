import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { Spinner } from '@/components/ui/Spinner';
import { CancelAppointmentPopup } from './CancelAppointmentPopup';
import { CancelReasonPopup } from './CancelReasonPopup';
import { NoticePopup } from './NoticePopup';
import { ReschedulePopUp } from './ReschedulePopUp';
import { RescheduleSlots } from './RescheduleSlots';
import type { CancelQuestion } from './texts';
import type { Cancelling } from './useCancel';
import type { Rescheduling } from './useReschedule';

type ChangePopupsProps = {
  reschedule: Rescheduling;
  cancel: Cancelling;
  /** The screen's own words for the question whether to cancel. */
  question?: CancelQuestion;
};

/** All that moving and cancelling an appointment show over its screen. Draw it last in a view that fills it. */
export const ChangePopups = (props: ChangePopupsProps) => (
  <>
    <FrontPopup {...props} />
    <Spinner visible={props.cancel.isBusy || props.reschedule.isBusy} />
  </>
);

/** One at a time: a dialog hides what stands beside it from screen readers. */
function FrontPopup({ reschedule, cancel, question }: ChangePopupsProps) {
  const { offer } = reschedule;
  if (reschedule.isOffline) return <NoInterNetPopup onClickClose={reschedule.hideOffline} />;
  if (reschedule.isPicking) return <RescheduleSlots reschedule={reschedule} />;
  if (reschedule.notice) return <NoticePopup notice={reschedule.notice} onClose={reschedule.hideNotice} />;
  if (offer) return <ReschedulePopUp offer={offer} reschedule={reschedule} />;
  if (cancel.step === 'wantsReason')
    return <CancelReasonPopup darkness={cancel.darkness} onClose={cancel.close} onSubmit={cancel.submit} />;
  if (cancel.step !== 'asks') return null;
  return (
    <CancelAppointmentPopup
      appointment={cancel.appointment}
      question={question}
      onPressBack={question?.wantsAnswer ? undefined : cancel.close}
      onPressCancel={cancel.confirm}
      onPressReschedule={() => {
        cancel.close();
        reschedule.startInstead();
      }}
    />
  );
}
