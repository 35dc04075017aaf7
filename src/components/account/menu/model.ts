import { AppConfig } from '@/config/AppConfig';
import { isIos } from '@/platform/logging';

/** Which build, version and script update this is. */
export function versionLine(updateLabel: string) {
  const { iOS_Version, Android_Version } = AppConfig.Configuration;
  const version = `${AppConfig.APP_ENV} - v ${isIos() ? iOS_Version : Android_Version}`;
  return updateLabel ? `${version}.${updateLabel.replace('v', 'H')}` : version;
}
