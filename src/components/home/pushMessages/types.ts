import type { Open } from '@/common/navigation';
import type { Patient } from '@/providers/appCommonValues';
import type { UIElements } from '@/components/ui/UIElementsContext';
import type { VeloraClient } from '@/graphql/client/client';

/** The data of the operator's messages. Each type has some of the members. */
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

/** The functions of the application with which messages are acted on. */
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
