import { VelorahubHttpClient } from '@/platform/http';
import { CommonBugFender } from '@/platform/logging';

/** The token for the header x-velorahub-api-key; empty, and the failure recorded, when it cannot be signed. */
export function generateJWTToken(mobileNumber: string) {
  try {
    return VelorahubHttpClient.generateJWTToken(mobileNumber);
  } catch (error) {
    void CommonBugFender('ERR_TOKEN_GENERATE', error);
    return '';
  }
}
