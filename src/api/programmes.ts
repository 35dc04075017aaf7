import { AppConfig } from '@/config/AppConfig';
import { callRest } from './rest';

type Text = string | null | undefined;

/** Opens the diabetes programme. First and last name come joined by "%20". */
export const GenerateTokenforCM = (
  appUserId: Text,
  userName: string,
  gender: Text,
  emailId: Text,
  phoneNumber: Text,
) =>
  callRest<{ vitaToken?: string }>('GET', AppConfig.Configuration.CONDITIONAL_MANAGENET_BASE_URL, {
    path: '/getCmToken',
    query: { appUserId, userName: userName.replaceAll('%20', ' '), gender, emailId, phoneNumber },
  });

export type ProgrammeStatus = { uhid?: string; isChronActive?: boolean };

/** Whether the health-check programme is active, for each hospital id. */
export const GetWelvioActiveStatusForUhid_CM = (uhids: string[]) =>
  callRest<{ response?: ProgrammeStatus[] }>(
    'POST',
    AppConfig.Configuration.CONDITIONAL_MANAGEMENT_WELVIO_BASE_URL,
    { path: '/askvelora/user/uhids/status', body: { uhids } },
  );

/** Opens the health-check programme. `message` holds "Successfully" when it does. */
export const GenrateVitalsToken_CM = (appId: string, appUserId: Text) =>
  callRest<{ message?: string; vitaToken?: string }>(
    'GET',
    AppConfig.Configuration.CONDITIONAL_MANAGEMENT_WELVIO_BASE_URL,
    { path: '/vitauser/vitatoken', query: { appId, appUserId } },
  );
