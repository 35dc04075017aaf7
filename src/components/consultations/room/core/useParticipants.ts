import { useEffect, useEffectEvent } from 'react';
import { getParticipantsLiveStatus } from '@/graphql/calls/consultations';
import { useAppCommonData } from '@/providers/AppCommonData';
import { requests } from '../incoming/doctorCalls';
import { codes, isJunior } from '../protocol';
import { renewCallSession } from './callSession';
import { isCallForUs } from './state';
import type { Room } from './types';

const BANNER = 10_000;
const beginning: (string | undefined)[] = [codes.doctorStarts, codes.juniorStarts];

/** Tells the back end that the patient is in the room, and asks who of the doctor's side is. */
export function useParticipants(room: Room) {
  const { client, appointment, channel, state, latest, send, onHeard } = room;

  async function report(status: 'ENTERING' | 'LEAVING') {
    try {
      const { data } = await getParticipantsLiveStatus(client, appointment.id, status);
      const count = data.setAndGetNumberOfParticipants?.NUMBER_OF_PARTIPANTS ?? 0;
      // The count does not tell a junior doctor from the doctor.
      const present = count > 1 ? await channel.present().catch(() => undefined) : undefined;
      send({ type: 'participantsCounted', count, isJunior: present?.some(isJunior) });
      return true;
    } catch {
      // Without an answer the state keeps who was in the room before.
      return false;
    }
  }

  const enter = useEffectEvent(() => void report('ENTERING'));
  const leave = useEffectEvent(() => void report('LEAVING'));
  useEffect(() => {
    enter();
    return () => leave();
  }, []);

  useEffect(() => {
    if (!state.isJoinedBannerShown) return undefined;
    const timer = setTimeout(() => send({ type: 'changed', to: { isJoinedBannerShown: false } }), BANNER);
    return () => clearTimeout(timer);
  }, [state.isJoinedBannerShown, send]);

  const meet = useEffectEvent(async () => {
    if (latest().status === 'COMPLETED') return;
    void renewCallSession(room).catch(() => {});
    await report('ENTERING');
  });
  /** Checks that a doctor is there whom a message has announced. Without an answer one counts as there. */
  const lookForDoctor = useEffectEvent(async () => {
    const isAnswered = await report('ENTERING');
    if (!isAnswered) send({ type: 'changed', to: { isDoctorOnline: true } });
  });
  const lookForCaller = useEffectEvent(() => {
    if (!isCallForUs(latest()) && !latest().isJuniorAttending) void lookForDoctor();
  });
  const { doctorJoinedChat, setDoctorJoinedChat } = useAppCommonData();
  const isAnnounced = doctorJoinedChat === appointment.id;
  useEffect(() => {
    if (!isAnnounced) return;
    setDoctorJoinedChat(false);
    void lookForDoctor();
  }, [isAnnounced, setDoctorJoinedChat]);
  useEffect(
    () =>
      onHeard(({ message, isTyping }) => {
        if (isTyping && requests[message ?? '']) lookForCaller();
      }),
    [onHeard],
  );
  /** How often a consultation has begun in this chat, as long as one goes on. */
  const beginnings =
    state.role && state.history !== 'loading'
      ? state.entries.filter(({ record }) => beginning.includes(record.message)).length
      : 0;
  useEffect(() => {
    if (beginnings) void meet();
  }, [beginnings]);
}
