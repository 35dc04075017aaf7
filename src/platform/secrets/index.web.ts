/** A browser has no safer place than the storage of the site. */
export { storage as secrets } from '@/platform/storage';
