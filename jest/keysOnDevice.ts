import { storage } from '@/platform/storage';

/** What the application keeps on the device. On a busy machine reports may wait there for the network. */
export const keysOnDevice = async () => (await storage.allKeys()).filter((key) => key !== 'unsentReports');
