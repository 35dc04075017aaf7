import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { timeDiffFromNow } from '@/helpers/dates';
import { callPermissions } from '@/helpers/permissions';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { keepAwake } from '@/platform/keepAwake';
import { storage } from '@/platform/storage';
import { useAppCommonData } from '@/providers/AppCommonData';
import { isChatClosed } from './model';
import { isCalling } from './state';
import type { Room } from './types';

const SCREEN = 'Consult Chat Screen';
/** Set while the user is in the settings to change a refusal. */
const IN_SETTINGS = 'permissionHandler';

/** What the doctor wants to talk by, as messages about calls name it. */
const kindOf = (callType = '') =>
  (['AUDIO', 'VIDEO'] as const).find((kind) => kind === callType.toUpperCase());

/** Gets the telephone ready for a consultation, and takes note of a doctor who waits already. */
export function useEntering(room: Room) {
  const { entry, appointment, patient, latest, send } = room;
  const { doctorJoinedChat, setDoctorJoinedChat } = useAppCommonData();
  const callRequest = kindOf(entry.callType);

  useEffect(() => tagScreenForUxCam(uxCamScreenName.consultRoom), []);
  useEffect(() => keepAwake('consultRoom'), []);

  const ask = useEffectEvent((onGranted?: () => void) => void callPermissions(onGranted, SCREEN, patient));
  const enter = useEffectEvent(() => {
    const { status } = latest();
    const isCalled = callRequest && entry.isCall !== true;
    const isAhead =
      !isChatClosed(room) && status !== 'COMPLETED' && timeDiffFromNow(appointment.appointmentDateTime) > 0;
    if (isCalled) ask(() => send({ type: 'changed', to: { callRequest } }));
    else if (isAhead && !entry.isCall) ask();
  });
  useEffect(() => enter(), []);

  const comeBack = useEffectEvent(async () => {
    if ((await storage.get(IN_SETTINGS).catch(() => null)) !== 'true') return;
    await storage.remove(IN_SETTINGS).catch(() => {});
    ask(() => {
      if (!callRequest) return;
      const { isDoctorOnline, isJuniorAttending } = latest();
      const to = { callRequest, isDoctorOnline: isDoctorOnline || !isJuniorAttending };
      send({ type: 'changed', to });
    });
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active') void comeBack();
    });
    return () => subscription.remove();
  }, []);

  const isAnnounced = doctorJoinedChat === appointment.id;
  useEffect(() => {
    if (!isAnnounced) return;
    send({ type: 'changed', to: { isDoctorOnline: true } });
    setDoctorJoinedChat(false);
  }, [isAnnounced, send, setDoctorJoinedChat]);

  // Who leaves while the doctor is calling finds the way into the call again.
  const leave = useEffectEvent(() => {
    if (isCalling(latest())) setDoctorJoinedChat(appointment.id);
  });
  useEffect(() => () => leave(), []);
}
