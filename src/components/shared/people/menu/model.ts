import type { Patient } from '@/providers/appCommonValues';
import type { MaterialMenuOption } from '@/components/ui/menuRow';
import { Gender, Relation } from '@/graphql/enums/patients';
import { capitalizeWords } from '@/helpers/text';

const ADD_MEMBER = '+ADD MEMBER';

/** Stands in the list for the person whom the user may add. */
const addEntry = (current?: Patient): Patient => ({
  id: ADD_MEMBER,
  uhid: ADD_MEMBER,
  firstName: current?.firstName ? ADD_MEMBER : '+ADD PROFILE',
  relation: Relation.OTHER,
  gender: Gender.OTHER,
  isLinked: false,
  isUhidPrimary: false,
});

export const isAddEntry = ({ id }: Patient) => id === ADD_MEMBER;

/**
 * Who can be picked: those with a hospital ID, the selected one first, and last the entry that adds somebody. Of two
 * profiles with one hospital ID only the selected one's first shows.
 */
export function profilesToPick(family: Patient[], selected: Patient | undefined, current?: Patient) {
  const withId = family.filter(({ uhid }) => uhid);
  const chosen = withId.find(({ uhid }) => uhid === selected?.uhid);
  const listed = [...(chosen ? [chosen] : []), ...withId.filter(({ uhid }) => uhid !== chosen?.uhid)];
  return [...listed.filter((one) => one.firstName || one.lastName), addEntry(current)];
}

export const optionOf = ({ id, firstName, lastName, ...more }: Patient): MaterialMenuOption => ({
  key: id,
  value: capitalizeWords(firstName || lastName || ''),
  isPrimary: more.isUhidPrimary,
  photoUrl: more.photoUrl,
  relation: capitalizeWords(more.relation ?? ''),
});
