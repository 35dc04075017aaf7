import { ownData } from '@/app/links/ownData';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { inTime } from '@/common/inTime';
import { keepLatest } from '@/components/consultations/appointments/latestAppointments';
import type { RoomAppointment } from '@/components/consultations/room/core/appointment';
import { mayBeCalled } from '@/components/consultations/room/core/state';
import { answerCall, newestRoom, tellRejected } from '@/components/consultations/room/incoming/answering';
import { callOf, isInCall, isWaiting } from '@/components/consultations/room/incoming/doctorCalls';
import { endOfCall, followCall } from '@/components/consultations/room/incoming/followCall';
import type { UIElements } from '@/components/ui/UIElementsContext';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import type { VeloraClient } from '@/graphql/client/client';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { updateCallKitNotificationReceivedStatus } from '@/helpers/consultations/callStatus';
import { goTo } from '@/helpers/goTo';
import { endSystemCalls, hideCall, showCall } from '@/platform/callScreen';
import { typeOf, type Answer, type CallNotice } from '@/platform/callScreen/types';
import { CommonBugFender } from '@/platform/logging';
import { osName } from '@/platform/os';
import { callPermissions } from '@/helpers/permissions';
import type { LinkTarget } from '@/helpers/ports';
import { storage } from '@/platform/storage';

/** Milliseconds after which the user is asked whether to try again. */
const ANSWER_LIMIT = 10_000;
/** Milliseconds after which the phone rings although nobody has told whether the consultation is over. */
const RING_LIMIT = 3_000;

export type CallHost = Pick<UIElements, 'setLoading' | 'showVelAlert' | 'hideVelAlert'> & {
  openRoute: (link: LinkTarget) => Promise<void>;
  clientOfUser: () => Promise<VeloraClient>;
  /** Resolves once the start has chosen its first screen, which must not cover a consult room. */
  isRouted: () => Promise<void>;
};

type Entry = Pick<LinkTarget, 'isCall' | 'voipCallType' | 'voipAppointmentId'>;

const isOwnProfile = async (id: string | null | undefined) =>
  Boolean(id && (await ownData()).ownsProfile(id));

/** What a call's message itself tells of the appointment. */
const announcedBy = ({
  appointmentId: id,
  patientId,
  doctorId,
  name,
}: CallNotice): RoomAppointment | undefined =>
  patientId && doctorId
    ? {
        id,
        patientId,
        doctorInfo: { id: doctorId, displayName: name },
        appointmentDateTime: new Date().toISOString(),
      }
    : undefined;

/** Records that an appointment could not be opened, under the page from which the patient was to go there. */
async function recordFailure(error: unknown) {
  const room = newestRoom();
  if (!room) return CommonBugFender('SplashFetchingAppointmentData', error);
  void CommonBugFender('ChatRoom_Navigate_To_Another_Appointment', error);
  const { currentPatient } = await ownData();
  return postCTConsultAPIError(currentPatient, 'chat_room', 'getAppointmentData', error, room.doctorId);
}

/**
 * Rings for a call that comes while the application is closed or behind others, where the phone lets it. Android runs
 * the script only until this resolves, and it has to hear when the doctor gives up.
 */
export async function ringBehindOthers(notice: CallNotice) {
  const { appointmentId, patientId } = notice;
  updateCallKitNotificationReceivedStatus(appointmentId);
  // The phone may have changed hands since the message was addressed.
  const isForUser = (await storage.get(StorageKeys.userLoggedIn)) && (await ownData()).ownsProfile(patientId);
  if (!isForUser || callOf(appointmentId)?.state === 'here' || !showCall(notice)) return;
  const appointment = announcedBy(notice);
  if (!appointment) return;
  followCall(appointment, typeOf(notice));
  await endOfCall(appointmentId);
}

/** Brings doctors' calls, and links to consultations, into the consult room. */
export function createCalls(host: CallHost) {
  const { setLoading, showVelAlert, hideVelAlert } = host;

  /** Fails for an appointment that belongs to none of the signed-in user's profiles. */
  async function ownAppointment(appointmentId: string, limit = ANSWER_LIMIT) {
    const lookUp = async () => getAppointmentDataDetails(await host.clientOfUser(), appointmentId);
    const { data } = await inTime(lookUp(), 'Fetching the appointment', limit);
    const appointment = data.data.getAppointmentData?.appointmentsHistory?.[0];
    if (!appointment || !(await isOwnProfile(appointment.patientId)))
      throw new Error('The user has no such appointment');
    keepLatest(appointment);
    if (!appointment.doctorInfo) throw new Error('Doctor info is required to process the request.');
    return appointment as RoomAppointment;
  }

  /** The appointment of a call; without an answer of the back end, what the message itself tells of it. */
  async function appointmentOf(notice: CallNotice): Promise<RoomAppointment> {
    try {
      return await ownAppointment(notice.appointmentId, RING_LIMIT);
    } catch (error) {
      const announced = announcedBy(notice);
      if (!announced || !(await isOwnProfile(announced.patientId))) throw error;
      return announced;
    }
  }

  async function openConsultRoom(appointmentId: string, entry: Entry = {}) {
    setLoading(true);
    try {
      const appointment = await ownAppointment(appointmentId);
      // Closes the question of the screen before, such as for the camera: the room asks again.
      hideVelAlert();
      // An answer may come after the consultation has ended.
      const call = mayBeCalled(appointment) ? entry : {};
      if (entry.isCall && !call.isCall) endSystemCalls();
      await host.openRoute({ routeName: 'ChatRoom', id: appointment.id, appointment, ...call });
    } catch (error) {
      recordFailure(error).catch(() => {});
      offerRetry(() => void openConsultRoom(appointmentId, entry));
    } finally {
      setLoading(false);
    }
  }

  function offerRetry(retry: () => void) {
    showVelAlert({
      title: 'Uh oh.. :(',
      description: 'An error occurred while processing the request, do you want to try again?',
      // At a start home opens behind it, with a question of its own.
      untilAnswered: true,
      CTAs: [
        {
          text: 'CANCEL',
          type: 'white-button',
          // The patient stays in the consultation during which another doctor has called.
          onPress() {
            if (!newestRoom()) goTo({ name: AppRoutes.TabBar });
          },
        },
        { text: 'RETRY', type: 'orange-button', onPress: retry },
      ],
    });
  }

  async function tellDoctor(appointmentId: string) {
    try {
      await tellRejected(await ownAppointment(appointmentId));
    } catch (error) {
      void CommonBugFender('SplashScreen_rejectCall', error);
    }
  }

  async function follow(notice: CallNotice) {
    if (!(await storage.get(StorageKeys.userLoggedIn))) return false;
    // The phone may have changed hands since the message was addressed.
    const appointment = await appointmentOf(notice);
    await host.isRouted();
    if (!mayBeCalled(appointment)) return false;
    followCall(appointment, typeOf(notice));
    return true;
  }

  function reject(appointmentId: string) {
    hideCall(appointmentId);
    const told = tellDoctor(appointmentId);
    return isInCall() ? told : openConsultRoom(appointmentId, { isCall: false });
  }

  function join(appointmentId: string, call: Entry) {
    hideCall(appointmentId);
    return openConsultRoom(appointmentId, { isCall: true, ...call });
  }

  return {
    openConsultRoom: (appointmentId: string) => openConsultRoom(appointmentId),

    /** The identifier of a link to a call: the appointment and the type of call. */
    answerCall(id: string) {
      const [appointmentId = '', voipCallType = ''] = id.split('+');
      return join(appointmentId, { voipCallType });
    },

    /** `id` also names a patient and a doctor, but those of the appointment count. */
    rejectCall(id: string) {
      const [appointmentId = ''] = id.split('+');
      return reject(appointmentId);
    },

    /** The user has answered a call outside the application, perhaps when the doctor no longer waited. */
    async answer({ appointmentId, callType, isAccepted }: Answer) {
      if (!(await storage.get(StorageKeys.userLoggedIn))) return undefined;
      await host.isRouted();
      const call = callOf(appointmentId);
      if (call && isWaiting(call)) return answerCall(call, isAccepted);
      if (!isAccepted) return osName === 'ios' ? tellDoctor(appointmentId) : reject(appointmentId);
      if (call?.state === 'over') {
        // An iPhone would show the call as going on.
        endSystemCalls();
        return openConsultRoom(appointmentId);
      }
      const { currentPatient } = await ownData();
      void callPermissions(undefined, undefined, currentPatient);
      return join(appointmentId, { voipCallType: callType, voipAppointmentId: appointmentId });
    },

    /** A doctor is calling, if the consultation is not over: the phone rings, whatever the application is doing. */
    async announce(notice: CallNotice) {
      const { appointmentId } = notice;
      updateCallKitNotificationReceivedStatus(appointmentId);
      let isFollowed = false;
      try {
        isFollowed = await follow(notice);
      } finally {
        if (!isFollowed) hideCall(appointmentId);
      }
    },
  };
}
