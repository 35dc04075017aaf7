import { AppConfig, BASE_CDN_URL, DEFAULT_DOCTOR_SORT_CONFIG_URL } from '@/config/AppConfig';
import type { CartSection } from '@/config/tables/cartSections';
import { callRest } from './rest';

/** Files that the operator publishes, so that texts and settings change without a new build. */
const get = <File>(address: string) => callRest<File>('GET', address);

export type ReturnPolicy = {
  return_policy_for_returnable?: string;
  return_policy_for_non_returnable?: string;
  common_text?: string;
  policy_url?: string;
};

export const getReturnPolicyData = () => get<ReturnPolicy>(`${BASE_CDN_URL}/json/return-policy.json`);

/** One instruction a line. */
export const getImageUploadInstructions = () =>
  get<{ item_level_upload_image_instructions?: string; bill_upload_image_instructions?: string }>(
    `${BASE_CDN_URL}/json/image-upload-instructions.json`,
  );

export const fetchReturnsFeedbackReasons = () =>
  get<Partial<Record<'POOR' | 'OKAY' | 'GREAT', string[]>>>(
    `${BASE_CDN_URL}/pharmacy/returns_feedback_reasons.json`,
  );

/** How doctors are sorted, by speciality. */
type DoctorSorting = { app?: Record<string, { sort?: string } | undefined> };

/** The environment's own file, or else that of production. */
export const fetchDoctorSearchConfig = () =>
  get<DoctorSorting>(AppConfig.Configuration.DOCTOR_SORT_CONFIG).catch(() =>
    get<DoctorSorting>(DEFAULT_DOCTOR_SORT_CONFIG_URL),
  );

export type AskVeloraContent = {
  showSymptomCheckerOnApp?: boolean;
  entryPoints?: {
    subText?: string;
    helperText?: string;
    symptoms?: { id?: string | number; name?: string; appImg?: string }[];
  };
};

export const fetchAskVeloraContent = () => get<AskVeloraContent>(AppConfig.ASK_VELORA_CONTENT_URL);

/** The order in which the cart of medicines shows its sections. */
export const getComponentSequence = () =>
  get<CartSection[]>(AppConfig.Configuration.PHARMACY_CART_COMPONENT_SEQUENCE);

/** The texts and choices of refill reminders. */
export const getWhatsappReminderConfigurationFromCDN = () =>
  get<Record<string, unknown>>(AppConfig.Configuration.WHATSAPP_REMINDER_CONFIG_URL);
