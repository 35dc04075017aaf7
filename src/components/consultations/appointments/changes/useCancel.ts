/*
 * Leads the user through cancelling an appointment and reports how it ended. `step` says which
 * pop-up shows: `start` sets the question, `confirm` goes on to the reason or straight to
 * `submit`, and `submit` clears the step before it sends the request. The request runs through
 * `attempt` of `useChange`, which records a failure and hands it over to be explained in an alert.
 */
import { useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { goTo } from '@/helpers/goTo';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { ifKnown } from '@/helpers/text';
import { keepLatest } from '../latestAppointments';
import { cancelAppointment } from './calls';
import { appointmentTime } from './model';
import { whyNotCancelled } from './texts';
import type { ChangeHost } from './types';
import { useChange } from './useChange';

/**
 * Cancels the appointment of a screen: a question, the reason, and then the list of appointments. Draw
 * `ChangePopups` last in the screen.
 */
export function useCancel(host: ChangeHost) {
  const { appointment } = host;
  const { showVelAlert, hideVelAlert } = useUIElements();
  // Each call of this hook has its own busy flag and step, so the copy inside `useReschedule`
  // shares neither with the one that a screen makes.
  const change = useChange(host);
  const [step, setStep] = useState<'asks' | 'wantsReason'>();
  const name = (host.usesFirstName ? change.patient?.firstName : nameOf(change.patient)) ?? '';
  const close = () => setStep(undefined);
  const openList = () =>
    host.clearsStack
      ? navigateToScreenWithEmptyStack(AppRoutes.Consult)
      : goTo({ name: AppRoutes.Consult, isReset: false });

  async function cancel(reason: string) {
    // Has to come first: when it rejects, the list, the analytics and the alert below are all
    // skipped, and `submit` explains the error instead.
    await cancelAppointment(change.client, appointment, reason);
    keepLatest({ id: appointment.id, status: 'CANCELLED' });
    change.postEvent(CleverTapEventName.CONSULT_CANCELLED_BY_PATIENT);
    // The list opens either here, beneath the alert, or in `onPressOk`, depending on the same
    // flag, so it does not open twice.
    if (!host.waitsForReader) openList();
    const { displayId, doctorInfo, appointmentDateTime } = appointment;
    const time = host.timeText ?? appointmentTime(appointmentDateTime);
    showVelAlert({
      title: `Hi${ifKnown` ${name}`}!`,
      description: `As per your request, your appointment${ifKnown` #${displayId}`}${ifKnown` with ${doctorInfo?.displayName}`}${ifKnown` scheduled for ${time}`} has been cancelled.`,
      unDismissable: true,
      onPressOk() {
        hideVelAlert();
        if (host.waitsForReader) openList();
      },
    });
  }

  function submit(reason: string) {
    // The pop-up is gone before the request starts, and a failure does not bring it back: the user
    // begins again from the question.
    close();
    void change.attempt(
      'cancelAppointment',
      () => cancel(reason),
      (error) => showVelAlert(whyNotCancelled(error, name)),
    );
  }

  return {
    appointment,
    step,
    darkness: host.darkness,
    isBusy: change.isBusy,
    /** Asks whether the user means it. */
    start: () => setStep('asks'),
    close,
    /** The user has said that they want to cancel. */
    confirm: () => {
      change.postEvent(CleverTapEventName.CONSULT_CANCEL_CLICKED_BY_PATIENT);
      // Skips the `wantsReason` step; an empty reason is sent, and `submit` closes the question.
      if (host.asksNoReason) {
        change.log('AppointmentDetails  Cancel Concsult Clicked');
        return submit('');
      }
      change.log('CANCEL CONSULT_CLICKED');
      return setStep('wantsReason');
    },
    submit,
  };
}

export type Cancelling = ReturnType<typeof useCancel>;
