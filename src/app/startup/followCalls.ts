import type { LinkHost } from '@/app/links/linkHost';
import { CommonBugFender } from '@/platform/logging';
import { onMessage, onOpened, type PushMessage } from '@/platform/push';
import type { CallHost, CallNotice } from './calls';

const isCall = ({ data }: PushMessage) => data?.type === 'call_start' && Boolean(data.appointmentId);

/**
 * Listens to doctors' calls from now on, and returns the functions by which links open consultations. The code for
 * calls is fetched with the first one.
 */
export function followCalls(host: CallHost): LinkHost['consultations'] {
  const calls = async () => (await (await import('./later')).calls()).createCalls(host);

  const announce = (message: PushMessage) => {
    if (!isCall(message)) return;
    calls()
      .then((ready) => ready.announce(message.data as CallNotice))
      .catch((error: unknown) => CommonBugFender('SplashScreen_incomingCall', error));
  };
  onMessage(announce);
  onOpened(announce, isCall);

  return {
    openConsultRoom: async (id) => (await calls()).openConsultRoom(id),
    answerCall: async (id) => (await calls()).answerCall(id),
    rejectCall: async (id) => (await calls()).rejectCall(id),
  };
}
