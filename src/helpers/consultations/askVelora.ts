import { AppointmentProjectType } from '@/graphql/enums/consultations';

/** Ties a consultation to the chat with the symptom assistant that led to it. */
export const fetchAskVeloraExternalServiceInput = (chatId: string) => ({
  metadata: { noviqChatId: chatId, appointmentProjectType: AppointmentProjectType.ASK_VELORA },
});
