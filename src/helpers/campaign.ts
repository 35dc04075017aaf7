import { UTM_PARAMS } from '@/common/storageKeys';
import { storage } from '@/platform/storage';

export type CampaignParams = { utmSource?: string; utmCampaign?: string; utmMedium?: string };

/** The campaign that the last link came from. Rejects when what is kept cannot be read. */
export async function getUTMParams(): Promise<CampaignParams | null> {
  const kept = await storage.get(UTM_PARAMS);
  return kept ? (JSON.parse(kept) as CampaignParams) : null;
}
