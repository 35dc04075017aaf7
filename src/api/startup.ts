import { AppConfig } from '@/config/AppConfig';
import { generateJWTToken } from '@/platform/http/apiKeyToken';
import { callRest } from './rest';

/** Announces the signed-in user, so that the back end has ready what the first screens ask for. */
export async function preFetchCall(token: string, mobileNumber: string) {
  const headers = { 'x-velorahub-api-key': await generateJWTToken(mobileNumber) };
  return callRest('POST', AppConfig.Configuration.PREFETCH_URL, {
    userToken: { header: 'Authorization', token },
    headers,
    body: { mobileNumber },
  });
}

/** The animated figure of the symptom assistant. */
export const fetchAskVeloraIconData = () =>
  callRest<Record<string, unknown>>('GET', AppConfig.Configuration.ASK_VELORA_GIF_URL);
