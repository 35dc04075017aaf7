/** Who comes to collect the samples. */
export type Collector = {
  id: string;
  name: string;
  mobile: string;
  vaccinationStatus: string;
  rating: number;
};

const collector = (id: string, name: string, mobile: string, rating: number): Collector => ({
  id,
  name,
  mobile,
  vaccinationStatus: 'Vaccinated',
  rating,
});

const collectors = [
  collector('phlebo-1', 'Suresh Kumar', '9000000311', 4.8),
  collector('phlebo-2', 'Lakshmi Devi', '9000000312', 4.9),
  collector('phlebo-3', 'Imran Khan', '9000000313', 4.6),
  collector('phlebo-4', 'Anita Joseph', '9000000314', 4.7),
];

export const collectorFor = (orderNumber: number) => collectors[orderNumber % collectors.length]!;
