import type { Patient } from '@/providers/appCommonValues';
import { arrangeFamily, type Bond, type Member } from '../../family/model';

export type LinkUHIDParams = { action: 'firstlink' | 'link' | 'delink'; profiles?: Patient[] };

type Selection = {
  /** The hospital id that is to become the primary one; until it is confirmed nothing else is chosen. */
  candidate: string;
  primary: string;
  /** Whether "SELECT" was pressed. */
  isSelecting: boolean;
  /** The hospital ids to link, or to delink. */
  chosen: readonly string[];
};

export const startOf = (profiles: readonly Patient[]): Selection => {
  const { primaryUhid } = arrangeFamily(profiles);
  return { candidate: primaryUhid, primary: primaryUhid, isSelecting: false, chosen: [] };
};

/** The family in the order of the screen: a primary that was only just chosen moves to the top. */
export function shownMembers(profiles: readonly Patient[], { primary }: Selection): Member[] {
  const { members, primaryUhid } = arrangeFamily(profiles);
  if (primaryUhid || !primary) return members;
  const marked = members.map((member): Member =>
    member.profile.uhid === primary ? { ...member, bond: 'primary' } : member,
  );
  return [
    ...marked.filter(({ bond }) => bond === 'primary'),
    ...marked.filter(({ bond }) => bond !== 'primary'),
  ];
}

const toggled = (list: readonly string[], uhid: string) =>
  list.includes(uhid) ? list.filter((one) => one !== uhid) : [...list, uhid];

/** What a tap on somebody's card changes. */
export function tap(
  action: LinkUHIDParams['action'],
  selection: Selection,
  uhid: string | null | undefined,
  bond: Bond,
): Selection {
  // Somebody whom the hospital has no record of has nothing to link.
  if (!uhid) return selection;
  if (!selection.primary) return action === 'firstlink' ? { ...selection, candidate: uhid } : selection;
  const answers = bond === (action === 'delink' ? 'linked' : 'none');
  return answers && selection.isSelecting
    ? { ...selection, chosen: toggled(selection.chosen, uhid) }
    : selection;
}

/** All linked ids after the change: the back end takes those of before again to link more. */
export function linkedSet(
  action: LinkUHIDParams['action'],
  profiles: readonly Patient[],
  { chosen }: Selection,
) {
  const { linkedUhids } = arrangeFamily(profiles);
  return action === 'delink'
    ? linkedUhids.filter((uhid) => !chosen.includes(uhid))
    : [...linkedUhids, ...chosen];
}

/** The family with these ids linked; where none is, nobody's is primary. */
export const withLinks = (primary: string, linked: readonly string[]) => (family: Patient[]) =>
  family.map((one) => ({
    ...one,
    isUhidPrimary: linked.length > 0 && one.uhid === primary,
    isLinked: linked.includes(one.uhid ?? ''),
  }));

/** Whether the back end has linked or delinked the family as the user has asked. */
export function isSaved(
  action: LinkUHIDParams['action'],
  family: readonly Patient[],
  { primary, chosen }: Selection,
) {
  const { primaryUhid, linkedUhids } = arrangeFamily(family);
  if (action === 'delink') return !chosen.some((uhid) => linkedUhids.includes(uhid));
  return primaryUhid === primary && chosen.every((uhid) => linkedUhids.includes(uhid));
}
