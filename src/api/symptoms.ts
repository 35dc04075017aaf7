import { AppConfig, AppEnv } from '@/config/AppConfig';
import { callRest, encode } from './rest';

type Query = Record<string, string>;

export type SuggestedSymptom = { id?: string | number; name?: string; description?: string };
export type ClinicalResult = {
  name?: string;
  /** "PROCEDURE" or "SYMPTOM", in any case. */
  tag?: string;
  /** The name of the speciality that treats it; "ABSENT", in any case, when there is none. */
  speciality?: string;
};

/** Symptoms for a conversation, while the user types. */
export const fetchAutocompleteSymptoms = (chatId: string, query: Query) =>
  callRest<{ results?: SuggestedSymptom[] }>('GET', AppConfig.Configuration.SYMPTOM_TRACKER, {
    path: `/${encode(chatId)}/autosuggest`,
    query,
  });

export const searchProceduresAndSymptoms = (query: Query) =>
  callRest<{ results?: ClinicalResult[] }>('GET', AppConfig.Configuration.PROCEDURE_SYMPTOMS_SEARCH_URL, {
    query,
  });

/** What a conversation found. Anything can be missing. */
export type SymptomReport = {
  diseases?: {
    name?: string;
    PrevalenceText?: string;
    description?: string;
    selectedSymptoms?: string[];
  }[];
  specialities?: { name?: string; url?: string }[];
  /** `velora_id` is the test in our catalogue, 0 when we do not offer it. */
  labs?: { Level1?: string; description?: string; velora_id?: number | string }[];
  symptoms?: { name?: string; present?: boolean; features?: Record<string, string[]> }[];
  past_history?: { present?: { name?: string }[]; absent?: { name?: string }[] };
};

export const fetchSymptomReport = (chatId: string) =>
  callRest<SymptomReport>('GET', AppConfig.Configuration.SYMPURL_CONFIG[0]!, {
    path: `/api/v2/chatbot/${encode(chatId)}/specialities`,
  });

/** The report as a PDF file, in base64. */
export const fetchSymptomSummary = (chatId: string) =>
  callRest<string>('GET', AppConfig.Configuration.VALIDATION_CONFIG[0]!, {
    path: '/noviqValidation/enquiry-model-v2/getsummary/api/v1/generatesummary',
    query: { id: chatId, type: 'summary', url: AppConfig.APP_ENV === AppEnv.PROD ? 'prod' : 'qa' },
  });
