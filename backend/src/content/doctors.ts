/*
 * Turns a doctor's record into the extra texts of the profile page. The record from findDoctor
 * gives the facts, small choices of wording turn them into sentences, and the result holds HTML
 * paragraphs and a list of memberships.
 */
import { findDoctor } from '../consultations/doctors.ts';

/**
 * One item comes back as it is and none gives an empty text. Three items a, b, c become "a, b and
 * c".
 */
const listOf = (items: string[]) =>
  items.length > 1 ? `${items.slice(0, -1).join(', ')} and ${items.at(-1)}` : items.join('');

/** What a doctor's profile tells beyond the record. Some doctors have no page. */
export function doctorPage(id: string) {
  const doctor = findDoctor(id);
  // An unknown id and the numbers 6, 13, 20 and so on give null, which the caller must expect.
  if (!doctor || doctor.number % 7 === 6) return null;
  const { name, speciality, experience, hospital, modes, languages } = doctor;
  const they = doctor.gender === 'FEMALE' ? 'She' : 'He';
  const article = /^[aeiou]/i.test(speciality.singular) ? 'an' : 'a';
  const places = [
    ...(modes.includes('PHYSICAL') ? [`at ${hospital.name} in ${hospital.place.city}`] : []),
    ...(modes.includes('ONLINE') ? ['by video'] : []),
  ];
  // Memberships below depend on the years: 9 gives none, 10 to 20 give one, 21 gives two.
  const paragraphs = [
    `${name} has worked as ${article} ${speciality.singular} for ${experience} ${experience === 1 ? 'year' : 'years'} and sees patients ${listOf(places)}.`,
    `Many come with ${listOf(speciality.symptoms)}. ${they} takes time to explain what a finding means, what can be done, and what you can do yourself.`,
    `${they} speaks ${listOf(languages)}.`,
  ];
  return {
    doctor: {
      doctorMoreAbout: paragraphs.map((text) => `<p>${text}</p>`).join('\n'),
      doctorMembership:
        experience >= 10
          ? [
              `Velora Council for ${speciality.name}`,
              ...(experience > 20 ? ['Velora Academy of Medicine'] : []),
            ]
          : [],
    },
  };
}
