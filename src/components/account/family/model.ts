import { dateFormatterDDMM, getAge } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import { Relation } from '@/graphql/enums/patients';
import { isValidImageUrl } from '@/helpers/validation';

export type Bond = 'primary' | 'linked' | 'none';
export type Member = { profile: Patient; bond: Bond; isFirstLinked: boolean };

/** The family as it is shown: whose hospital id is primary, those linked to it, then everybody else. */
export function arrangeFamily(profiles: readonly Patient[]) {
  const primary = profiles.findLast(({ isUhidPrimary, uhid }) => isUhidPrimary && uhid);
  const bondOf = ({ uhid, isUhidPrimary, isLinked }: Patient): Bond => {
    if (!primary || !uhid) return 'none';
    if (uhid === primary.uhid) return 'primary';
    return isLinked && !isUhidPrimary ? 'linked' : 'none';
  };
  const members = (['primary', 'linked', 'none'] as const).flatMap((bond) =>
    profiles
      .filter((profile) => bondOf(profile) === bond)
      .map((profile, index): Member => ({ profile, bond, isFirstLinked: bond === 'linked' && index === 0 })),
  );
  return {
    members,
    primaryUhid: primary?.uhid ?? '',
    isAllBound: profiles.every(({ isUhidPrimary, isLinked }) => isUhidPrimary || isLinked),
    linkedUhids: members.flatMap(({ profile, bond }) => (bond === 'linked' ? [profile.uhid!] : [])),
  };
}

/** The hospital sends an entry of its own that is no person. */
export const isPerson = ({ id, emailAddress }: Patient) => id !== emailAddress;

/** Who somebody is to the user, the gender and the age. */
export function aboutMember({ relation, gender, dateOfBirth }: Patient) {
  const who = relation === Relation.ME ? 'SELF' : relation;
  const start = [who, gender].filter(Boolean).map((text) => `${text} | `);
  return start.join('') + (dateOfBirth ? getAge(dateOfBirth) : '');
}

export const birthDate = ({ dateOfBirth }: Patient) =>
  dateOfBirth ? dateFormatterDDMM(dateOfBirth, 'DD MMM, YYYY') : '';

/** The address of somebody's photo; undefined where it holds no picture that the page shows. */
export const photoOf = ({ photoUrl }: Patient, extension?: RegExp) =>
  photoUrl && isValidImageUrl(photoUrl, extension) ? photoUrl : undefined;
