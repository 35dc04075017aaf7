/** Login's script does without the version: what belongs to it imports `installation` alone. */
export { appVersion } from './appVersion';
export { isTablet, systemVersion, uniqueId } from './installation';
