import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { Spinner } from '@/components/ui/Spinner';
import { CancelAppointmentPopup, type CancelQuestion } from './CancelAppointmentPopup';
import { CancelReasonPopup } from './CancelReasonPopup';
import { NoticePopup } from './NoticePopup';
import { ReschedulePopUp } from './ReschedulePopUp';
import { RescheduleSlots } from './RescheduleSlots';
import type { Cancelling } from './useCancel';
import type { Rescheduling } from './useReschedule';

type ChangePopupsProps = {
  reschedule: Rescheduling;
  cancel: Cancelling;
  /** The screen's own words for the question whether to cancel. */
  question?: CancelQuestion;
};

/** All that moving and cancelling an appointment show over its screen. Draw it last in a view that fills it. */
export function ChangePopups({ reschedule, cancel, question }: ChangePopupsProps) {
  const { offer } = reschedule;
  return (
    <>
      {cancel.step === 'asks' && (
        <CancelAppointmentPopup
          appointment={cancel.appointment}
          question={question}
          onPressBack={cancel.close}
          onPressCancel={cancel.confirm}
          onPressReschedule={() => {
            cancel.close();
            reschedule.startInstead();
          }}
        />
      )}
      {cancel.step === 'wantsReason' && <CancelReasonPopup onClose={cancel.close} onSubmit={cancel.submit} />}
      {offer && (
        <ReschedulePopUp
          offer={offer}
          reschedule={reschedule}
          onCancelAppointment={() => {
            reschedule.close();
            cancel.submit('');
          }}
        />
      )}
      {reschedule.isPicking && <RescheduleSlots reschedule={reschedule} />}
      {!reschedule.isPicking && <NoticePopup notice={reschedule.notice} onClose={reschedule.hideNotice} />}
      <NoticePopup notice={cancel.notice} onClose={cancel.hideNotice} />
      {reschedule.isOffline && <NoInterNetPopup onClickClose={reschedule.hideOffline} />}
      <Spinner visible={cancel.isBusy || reschedule.isBusy} />
    </>
  );
}
