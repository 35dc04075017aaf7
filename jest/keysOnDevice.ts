import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';

/** What signing out leaves: on a busy machine reports may wait for the network. */
const staying = ['unsentReports', StorageKeys.lastPatientId];

/** What the application keeps on the device of whoever is signed in. */
export const keysOnDevice = async () => (await storage.allKeys()).filter((key) => !staying.includes(key));
