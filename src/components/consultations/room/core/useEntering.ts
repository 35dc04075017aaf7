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
/** The storage key that is set while the user is in the phone's settings to allow something. */
const IN_SETTINGS = 'permissionHandler';

/** The kind of call that the doctor wants, from the text in a message about it. */
const kindOf = (callType = '') =>
  (['AUDIO', 'VIDEO'] as const).find((kind) => kind === callType.toUpperCase());

/** Asks for the permissions that a consultation needs, and notes when the doctor is already waiting. */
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

  // A patient who leaves while the doctor is calling can still join when they come back.
  const leave = useEffectEvent(() => {
    if (isCalling(latest())) setDoctorJoinedChat(appointment.id);
  });
  useEffect(() => () => leave(), []);
}
