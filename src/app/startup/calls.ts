import { ownData } from '@/app/links/ownData';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { inTime } from '@/common/inTime';
import { keepLatest } from '@/components/consultations/appointments/latestAppointments';
import type { UIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { LocalStrings } from '@/config/strings/localStrings';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import type { VeloraClient } from '@/graphql/client/client';
import { updateCallKitNotificationReceivedStatus } from '@/helpers/consultations/callStatus';
import { goTo } from '@/helpers/goTo';
import { CommonBugFender } from '@/platform/logging';
import { callPermissions } from '@/helpers/permissions';
import type { LinkTarget } from '@/helpers/ports';
import { ring, silence } from '@/platform/callScreen';
import { openChannels } from '@/platform/channels';
import { osName } from '@/platform/os';
import { storage } from '@/platform/storage';

/** Milliseconds after which the user is asked whether to try again. */
const ANSWER_LIMIT = 10_000;
const REJECTED = '^^#PATIENT_REJECTED_CALL';

export type CallHost = Pick<UIElements, 'setLoading' | 'showVelAlert' | 'hideVelAlert'> & {
  openRoute: (link: LinkTarget) => Promise<void>;
  clientOfUser: () => Promise<VeloraClient>;
  /** Resolves once the start has chosen its first screen, which must not cover a consult room. */
  isRouted: () => Promise<void>;
};

/** A doctor's call as its push message describes it. */
export type CallNotice = {
  appointmentId: string;
  patientId?: string;
  isVideo?: string;
  /** The caller's name. */
  name?: string;
};

type Entry = Pick<LinkTarget, 'isCall' | 'voipCallType' | 'voipAppointmentId'>;

const isOwnProfile = async (id: string | null | undefined) =>
  Boolean(id && (await ownData()).ownsProfile(id));

/** Brings doctors' calls, and links to consultations, into the consult room. */
export function createCalls(host: CallHost) {
  const { setLoading, showVelAlert, hideVelAlert } = host;

  /** Fails for an appointment that belongs to none of the signed-in user's profiles. */
  async function ownAppointment(appointmentId: string) {
    const lookUp = async () => getAppointmentDataDetails(await host.clientOfUser(), appointmentId);
    const { data } = await inTime(lookUp(), 'Fetching the appointment', ANSWER_LIMIT);
    const appointment = data.data.getAppointmentData?.appointmentsHistory?.[0];
    if (!appointment || !(await isOwnProfile(appointment.patientId)))
      throw new Error('The user has no such appointment');
    keepLatest(appointment);
    return appointment;
  }

  async function openConsultRoom(appointmentId: string, entry: Entry = {}) {
    setLoading(true);
    try {
      const appointment = await ownAppointment(appointmentId);
      if (!appointment.doctorInfo) throw new Error('Doctor info is required to process the request.');
      // Closes the question of the screen before, such as for the camera: the room asks again.
      hideVelAlert();
      await host.openRoute({ routeName: 'ChatRoom', id: appointment.id, appointment, ...entry });
    } catch (error) {
      void CommonBugFender('SplashFetchingAppointmentData', error);
      offerRetry(() => void openConsultRoom(appointmentId, entry));
    } finally {
      setLoading(false);
    }
  }

  function offerRetry(retry: () => void) {
    const goHome = () => goTo({ name: AppRoutes.TabBar });
    const choice = (then: () => void) => () => {
      hideVelAlert();
      then();
    };
    showVelAlert({
      title: 'Uh oh.. :(',
      description: 'An error occurred while processing the request, do you want to try again?',
      unDismissable: true,
      CTAs: [
        { text: 'CANCEL', type: 'white-button', onPress: choice(goHome) },
        { text: 'RETRY', type: 'orange-button', onPress: choice(retry) },
      ],
    });
  }

  /** Tells the doctor, over the channel of the consultation, that the patient has rejected the call. */
  async function tellDoctor(appointmentId: string) {
    try {
      const { patientId, doctorId } = await ownAppointment(appointmentId);
      if (!patientId || !doctorId) return;
      const { PRO_PUBNUB_PUBLISH: publishKey, PRO_PUBNUB_SUBSCRIBER: subscribeKey } = AppConfig.Configuration;
      const channels = openChannels({ sender: `PATIENT_${patientId}`, publishKey, subscribeKey });
      await channels.publish(`${patientId}-${doctorId}`, { message: REJECTED });
    } catch (error) {
      void CommonBugFender('SplashScreen_rejectCall', error);
    }
  }

  const join = (appointmentId: string, call: Entry) => {
    void callPermissions();
    return openConsultRoom(appointmentId, { isCall: true, ...call });
  };

  return {
    openConsultRoom: (appointmentId: string) => openConsultRoom(appointmentId),

    /** The identifier of a link to a call: the appointment and the type of call. */
    answerCall(id: string) {
      const [appointmentId = '', voipCallType = ''] = id.split('+');
      return join(appointmentId, { voipCallType });
    },

    /** `id` also names a patient and a doctor, but those of the appointment count. */
    rejectCall(id: string) {
      silence();
      const [appointmentId = ''] = id.split('+');
      void tellDoctor(appointmentId);
      return openConsultRoom(appointmentId, { isCall: false });
    },

    /** A doctor is calling: the phone rings, whatever the application is doing. */
    async announce({ appointmentId, patientId, isVideo, name }: CallNotice) {
      updateCallKitNotificationReceivedStatus(appointmentId);
      if (!(await storage.get(StorageKeys.userLoggedIn))) return;
      // The phone may have changed hands since the message was addressed.
      const isOwn =
        (await isOwnProfile(patientId)) ||
        (await ownAppointment(appointmentId).then(
          () => true,
          () => false,
        ));
      if (!isOwn) return;
      const voipCallType = isVideo === 'true' ? 'Video' : 'Audio';
      const isAccepted = await ring({
        id: appointmentId,
        title: LocalStrings.appName,
        text: `${name || 'Your doctor'} is calling you (${voipCallType.toLowerCase()} call).`,
      });
      if (isAccepted === undefined) return;
      if (!isAccepted) void tellDoctor(appointmentId);
      await host.isRouted();
      if (isAccepted) await join(appointmentId, { voipCallType, voipAppointmentId: appointmentId });
      else if (osName !== 'ios') await openConsultRoom(appointmentId, { isCall: false });
    },
  };
}
