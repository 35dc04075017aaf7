/*
 * Passes calls from push messages and, except on the web, from the call screen to the calls code,
 * which is imported when first needed. The listeners start that import and log its failure. The
 * functions returned for links await it themselves, so there a failure reaches their caller.
 */
import type { LinkHost } from '@/app/links/linkHost';
import { CommonBugFender } from '@/platform/logging';
import { target } from '@/platform/os';
import { onMessage, onOpened, type PushMessage } from '@/platform/push';
import type { CallNotice } from '@/platform/callScreen/types';
import type { CallHost } from './calls';

/**
 * A call_start without an appointment id is ignored too, and the cast to CallNotice below rests on
 * this check.
 */
const isCall = ({ data }: PushMessage) => data?.type === 'call_start' && Boolean(data.appointmentId);

/**
 * Listens to doctors' calls from now on, and returns the functions by which links open consultations. The code for
 * calls is fetched with the first one.
 */
export function followCalls(host: CallHost): LinkHost['consultations'] {
  const calls = async () => (await (await import('./later')).calls()).createCalls(host);

  type Calls = Awaited<ReturnType<typeof calls>>;
  // Returns at once. An error from take lands in the same catch as one from the import.
  const have = (take: (ready: Calls) => unknown) =>
    void calls()
      .then(take)
      .catch((error: unknown) => CommonBugFender('SplashScreen_incomingCall', error));

  const announce = (message: PushMessage) => {
    if (isCall(message)) have((ready) => ready.announce(message.data as CallNotice));
  };
  onMessage(announce);
  onOpened(announce, isCall);
  const listenToCallScreen = async () =>
    (await (await import('./later')).callScreen()).listenToCallScreen({
      onAnnounced: (notice) => have((ready) => ready.announce(notice)),
      onAnswered: (answer) => have((ready) => ready.answer(answer)),
    });
  // A browser has none.
  if (target !== 'web') void listenToCallScreen();

  return {
    openConsultRoom: async (id) => (await calls()).openConsultRoom(id),
    answerCall: async (id) => (await calls()).answerCall(id),
    rejectCall: async (id) => (await calls()).rejectCall(id),
  };
}
