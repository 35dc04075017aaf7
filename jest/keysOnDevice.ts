import { storage } from '@/platform/storage';

/** What the application keeps on the device of whoever is signed in. Reports may still wait for the network. */
export const keysOnDevice = async () => (await storage.allKeys()).filter((key) => key !== 'unsentReports');
