/*
 * Turns the demo rows into the list of specialities when the module loads, and looks entries up in
 * it by key or by free text. Both lookups return the objects of the list itself. The record made
 * for the app relies on that, as it takes the display order from the object's place in the list.
 */
import { specialityIds, specialityRows } from '../../demo/specialities.ts';
import { pictureAddress } from '../core/pictures.ts';
import { idFor, rowsOf } from '../core/tables.ts';

export type Speciality = {
  id: string;
  name: string;
  slug: string;
  singular: string;
  plural: string;
  friendly: string;
  icon: string;
  degree: string;
  fee: number;
  symptoms: string[];
  about: string;
};

/**
 * Each run of characters other than letters and `&` becomes one hyphen, and hyphens at the ends
 * go: "Ear, Nose & Throat" gives "ear-nose-&-throat".
 */
const slugOf = (name: string) =>
  name
    .toLowerCase()
    .replaceAll(/[^a-z&]+/g, '-')
    .replaceAll(/^-|-$/g, '');

/**
 * Columns are read by position, so this order must match the demo table. A name without an entry
 * in `specialityIds` gets its id from `idFor`.
 */
export const specialities: Speciality[] = rowsOf(specialityRows).map(
  ([
    name = '',
    singular = '',
    plural = '',
    friendly = '',
    icon = '',
    degree = '',
    fee,
    symptoms = '',
    about = '',
  ]) => ({
    id: specialityIds[name] ?? idFor(name),
    name,
    slug: slugOf(name),
    singular,
    plural,
    friendly,
    icon,
    degree,
    fee: Number(fee),
    symptoms: symptoms.split(', '),
    about,
  }),
);

const plain = (text: string) => text.trim().toLowerCase();

/** Finds a speciality by its identifier, its name in a web address, or any name that people use for it. */
export function specialityOf(key: string | null | undefined) {
  const wanted = plain(key ?? '');
  // If a key fits several specialities, the one that comes first in the table wins.
  return specialities.find(({ id, slug, name, singular, plural }) =>
    [id, slug, name, singular, plural].some((one) => plain(one) === wanted),
  );
}

/** The specialities whose name or symptoms hold every word of a text. */
export function specialitiesAbout(text: string) {
  const words = plain(text).split(/\s+/).filter(Boolean);
  return specialities.filter(({ name, singular, friendly, symptoms }) => {
    const all = plain([name, singular, friendly, ...symptoms].join(' '));
    // `every` is true for an empty list, so without the length check a blank text would find all
    // specialities. Words may stand in any order and may be parts of words: "ras ski" finds "skin
    // rash".
    return words.length > 0 && words.every((word) => all.includes(word));
  });
}

/**
 * `indexOf` compares by identity, so a copied speciality would get the display order 0.
 */
export const specialityRecord = (origin: string, speciality: Speciality) => ({
  id: speciality.id,
  name: speciality.name,
  specialtydisplayName: speciality.singular,
  slugName: speciality.slug,
  image: pictureAddress(origin, 'tile', speciality.icon),
  specialistSingularTerm: speciality.singular,
  specialistPluralTerm: speciality.plural,
  userFriendlyNomenclature: speciality.friendly,
  shortDescription: speciality.about,
  symptoms: speciality.symptoms.join(', '),
  createdDate: '2020-01-01T00:00:00.000Z',
  displayOrder: specialities.indexOf(speciality) + 1,
});
