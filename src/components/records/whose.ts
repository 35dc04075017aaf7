import { common } from '@/config/strings/common';
import { calendarRead, showDate } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';

type Text = string | null | undefined;
type Owned = { uhid?: Text };

export type Whose = {
  /** The profile that the user has picked for the health records. */
  profile?: Patient;
  /** Whose records show; where no profile is picked, the patient of the whole application. */
  chosen?: Patient;
  family: readonly Patient[];
  mobileNumber?: Text;
  /** The records of the whole family show together. */
  isAll: boolean;
  /** A new record can be given to any of the family. */
  canPick?: boolean;
};

/** Whose records the screens of the health records show. */
export function useWhose(allProfileClick = false): Whose {
  const { phrCurrentPatient: profile, currentPatient, allCurrentPatients: family } = useAllCurrentPatients();
  return {
    profile,
    chosen: profile ?? currentPatient,
    family,
    mobileNumber: currentPatient?.mobileNumber,
    isAll: allProfileClick,
    canPick: allProfileClick && Boolean(currentPatient?.uhid),
  };
}

/** Whom to name when asking for records. */
export const whomToAskFor = ({ chosen, family, mobileNumber, isAll }: Whose) => ({
  patientId: (isAll ? family[0] : chosen)?.id,
  allProfile: isAll,
  mobileNumber,
});

export type Whom = ReturnType<typeof whomToAskFor>;

/** The profile to which a record belongs; one without a hospital ID belongs to the family. */
export const ownerOf = ({ chosen, family, isAll }: Whose, { uhid }: Owned) =>
  (uhid ? family.findLast((profile) => profile.uhid === uhid) : undefined) ?? (isAll ? family[0] : chosen);

/** All hospital IDs of the person who has one of them: those that were linked with it are theirs, too. */
export function idsOf({ family }: Whose, uhid: Text) {
  const primary = family.find((profile) => profile.uhid === uhid)?.primaryUhid;
  const linked = family.filter(({ primaryUhid }) => primary && primaryUhid === primary);
  return linked.length ? linked.map((profile) => profile.uhid ?? '') : [uhid ?? ''];
}

/** What events tell of a record's owner, and of the person whose records show: among all, only of a picked one. */
export function aboutProfile(
  whose: Whose,
  record: Owned,
  source: string,
  pattern: string = common.clever_tap_date_text,
) {
  const { uhid, gender, dateOfBirth } = (whose.isAll ? whose.profile : whose.chosen) ?? {};
  return {
    'Nav src': source,
    'Patient UHID': record.uhid || uhid,
    'Patient gender': gender,
    'Patient age': dateOfBirth ? showDate(calendarRead(dateOfBirth as string), pattern) : '',
  };
}

/** The same, and whether the records of the whole family show. */
export const aboutOwner = (...[whose, ...told]: Parameters<typeof aboutProfile>) => ({
  ...aboutProfile(whose, ...told),
  all: whose.isAll,
});
