import type { portraitOf } from '../consultations/portraits.ts';

/** Who comes to collect the samples. */
export type Collector = {
  id: string;
  name: string;
  mobile: string;
  /** Not everybody has told. */
  vaccinationStatus: string;
  /** 0 for who is new. */
  rating: number;
  /** Not everybody has given a picture. */
  portrait?: Parameters<typeof portraitOf>[1];
};

const collector = (
  id: string,
  name: string,
  mobile: string,
  rating: number,
  portrait?: Collector['portrait'],
): Collector => ({
  id,
  name,
  mobile,
  vaccinationStatus: 'Vaccinated',
  rating,
  portrait,
});

const collectors = [
  collector('phlebo-1', 'Suresh Kumar', '9000000311', 4.8),
  collector('phlebo-2', 'Lakshmi Devi Raghavan', '9000000312', 4.9, {
    gender: 'FEMALE',
    number: 4,
    experience: 6,
  }),
  collector('phlebo-3', 'Imran Khan', '9000000313', 4.6, { gender: 'MALE', number: 7, experience: 9 }),
  { ...collector('phlebo-4', 'Anita Joseph', '9000000314', 0), vaccinationStatus: '' },
];

/** Comes in place of whom the patient was told of first. */
export const standIn = collector('phlebo-5', 'Farah Sheikh', '9000000315', 0);

export const collectorFor = (orderNumber: number) => collectors[orderNumber % collectors.length]!;
