import { storage } from '@/platform/storage';

const KEY = 'isNewUser';

/** Marks a user whom this device has registered. */
export const setNewUserStatus = () => storage.set(KEY, 'New');
export const removeNewUserStatus = () => storage.remove(KEY);
export const getNewUserStatus = async () => (await storage.get(KEY)) === 'New';
