import type { Open } from '@/common/navigation';
import type { Patient } from '@/providers/appCommonValues';
import type { UIElements } from '@/components/ui/UIElementsContext';
import type { VeloraClient } from '@/graphql/client/client';

/** What the operator's messages tell; each type brings some of it. */
export type PushData = Partial<
  Record<
    | 'type'
    | 'appointmentId'
    | 'content'
    | 'patientName'
    | 'doctorName'
    | 'doctorType'
    | 'doctorId'
    | 'callType'
    | 'file_id'
    | 'orderAutoId'
    | 'orderId'
    | 'deliveredDate'
    | 'firstName'
    | 'plansPurchasedWith'
    | 'appointmentType'
    | 'url',
    string
  >
>;

/** What a message can do to the application. */
export type PushHost = Pick<UIElements, 'showVelAlert' | 'hideVelAlert' | 'setLoading' | 'setMedFeedback'> & {
  client: VeloraClient;
  patient: Patient | undefined;
  setDoctorJoinedChat: (appointmentId: string | false) => void;
  open: Open;
  /** The route that the user has before them. */
  frontRoute: () => { name: string; params?: object } | undefined;
};

/** `isInFront`: the message came while the user was looking at the application, without a tap. */
export type PushHandler = (data: PushData, host: PushHost, isInFront: boolean) => unknown;
export type PushHandlers = Record<string, PushHandler>;
