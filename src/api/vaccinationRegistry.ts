import { settings } from '@/config/settings';
import { encode } from './rest';

/** Where the government registry hands out a certificate, and how to ask for it after signing in there. */
export const certificateRequest = (referenceId: string, registryToken: string) => ({
  url: `${settings.hosts.vaccinationRegistry}/api/v2/registration/certificate/download?beneficiary_reference_id=${encode(referenceId)}`,
  headers: { accept: 'application/pdf', Authorization: `Bearer ${registryToken}` },
});
