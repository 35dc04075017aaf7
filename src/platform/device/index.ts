/** Files that login needs import `./installation` in place of this one, which keeps login's script small. */
export { appVersion } from './appVersion';
export { isTablet, systemVersion, uniqueId } from './installation';
