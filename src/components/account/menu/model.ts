import type { Patient } from '@/providers/appCommonValues';
import { AppConfig } from '@/config/AppConfig';
import { getAge } from '@/helpers/dates';
import { isIos } from '@/platform/logging';

/** A child younger than one has no age to show yet. */
const ageOf = ({ dateOfBirth }: Patient) => getAge(dateOfBirth) || '-';

export const identityTexts = (profile: Patient) => ({
  hospitalId: `UHID: ${profile.uhid || '-'}`.toUpperCase(),
  genderAndAge: `${profile.gender || '-'} | ${ageOf(profile)}`.toUpperCase(),
});

/** Which build, version and script update this is. */
export function versionLine(updateLabel: string) {
  const { iOS_Version, Android_Version } = AppConfig.Configuration;
  const version = `${AppConfig.APP_ENV} - v ${isIos() ? iOS_Version : Android_Version}`;
  return updateLabel ? `${version}.${updateLabel.replace('v', 'H')}` : version;
}
