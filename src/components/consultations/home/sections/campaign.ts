import { getUTMParams } from '@/helpers/campaign';

/** The campaign of the link that opened the page. One that cannot be read stops nobody. */
export const campaignOf = async (isDeeplink?: boolean) =>
  isDeeplink ? getUTMParams().catch(() => null) : null;
