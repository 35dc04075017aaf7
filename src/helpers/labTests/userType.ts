import { storage } from '@/platform/storage';

/** "New" or "Repeat", as the lab-test home keeps it; false before it has. */
export const keptUserType = async () => {
  const kept = await storage.get('diagnosticUserType').catch(() => null);
  return kept ? kept.replaceAll('"', '') : false;
};
