import { report } from '@/platform/localServices';

/** Hands an install that a referral link brought to the service that checks it (Android). Takes JSON text. */
export const triggerEvent = (event: string) =>
  report({ service: 'referralInstall', name: 'event', data: JSON.parse(event) });
