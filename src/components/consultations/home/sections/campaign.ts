import { getUTMParams } from '@/helpers/campaign';

/** The campaign of the link that opened the page. Null when it cannot be read. */
export const campaignOf = async (isDeeplink?: boolean) =>
  isDeeplink ? getUTMParams().catch(() => null) : null;
