import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { timeDiffFromNow } from '@/helpers/dates';
import { callPermissions } from '@/helpers/permissions';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { keepAwake } from '@/platform/keepAwake';
import { storage } from '@/platform/storage';
import { followCall } from '../incoming/followCall';
import { isChatClosed } from './model';
import { mayBeCalled } from './state';
import type { Room } from './types';

const SCREEN = 'Consult Chat Screen';
/** The storage key that is set while the user is in the phone's settings to allow something. */
const IN_SETTINGS = 'permissionHandler';

/** The kind of call that the doctor wants, from the text in a message about it. */
const kindOf = (callType = '') =>
  (['AUDIO', 'VIDEO'] as const).find((kind) => kind === callType.toUpperCase());

/** Asks for the permissions that a consultation needs, and looks after the doctor's call when the patient leaves. */
export function useEntering(room: Room) {
  const { entry, appointment, patient, latest } = room;
  const callRequest = kindOf(entry.callType);

  useEffect(() => tagScreenForUxCam(uxCamScreenName.consultRoom), []);
  useEffect(() => keepAwake('consultRoom'), []);

  const ask = useEffectEvent(() => void callPermissions(undefined, SCREEN, patient));
  const enter = useEffectEvent(() => {
    if (entry.isCall) return;
    const { status } = latest();
    const isCalled = callRequest !== undefined && mayBeCalled(latest());
    const isAhead =
      !isChatClosed(room) && status !== 'COMPLETED' && timeDiffFromNow(appointment.appointmentDateTime) > 0;
    // A call that the patient has rejected is not to ring again; they can still join it.
    if (isCalled && entry.isCall === undefined) followCall(appointment, callRequest);
    if (isCalled || isAhead) ask();
  });
  useEffect(() => enter(), []);

  const comeBack = useEffectEvent(async () => {
    if ((await storage.get(IN_SETTINGS).catch(() => null)) !== 'true') return;
    await storage.remove(IN_SETTINGS).catch(() => {});
    ask();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active') void comeBack();
    });
    return () => subscription.remove();
  }, []);
}
