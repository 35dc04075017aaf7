import { Gender, Relation } from '@/graphql/enums/patients';
import { getRelations } from '@/helpers/profiles';

type RelationKey = keyof typeof Relation;
/** What a person is to the account holder. */
export type RelationOption = { key: RelationKey; title: string };

const { ME, FATHER, MOTHER, SON, DAUGHTER, HUSBAND, WIFE, BROTHER, SISTER, COUSIN, OTHER } = Relation;
const { GRANDFATHER, GRANDMOTHER, GRANDSON, GRANDDAUGHTER } = Relation;

const siblings: RelationKey[] = [BROTHER, SISTER];
const keysFor: Record<string, RelationKey[] | undefined> = {
  [Gender.MALE]: [ME, FATHER, SON, HUSBAND, ...siblings, GRANDFATHER, GRANDSON, COUSIN, OTHER],
  [Gender.FEMALE]: [ME, MOTHER, DAUGHTER, WIFE, ...siblings, GRANDMOTHER, GRANDDAUGHTER, COUSIN, OTHER],
};
const keysForAnybody: RelationKey[] = [ME, FATHER, MOTHER, HUSBAND, WIFE, ...siblings, COUSIN, OTHER];

const all: RelationOption[] = getRelations().map(({ key, title = key }) => ({ key, title }));
const optionsOf = (keys: RelationKey[]) => keys.flatMap((key) => relationOf(key) ?? []);

export const allRelations = () => all;
export const relationOf = (key?: string | null) => all.find((option) => option.key === key);

/** The relations that a new person of this gender can have. */
export const relationsFor = (gender?: string | null) => optionsOf(keysFor[gender ?? ''] ?? keysForAnybody);

/** The relations to which a profile of this gender can be changed; none for a gender that limits nothing. */
export const relationsToChangeTo = (gender?: string | null) => {
  const keys = keysFor[gender ?? ''];
  return keys && optionsOf(keys.filter((key) => !siblings.includes(key)));
};
