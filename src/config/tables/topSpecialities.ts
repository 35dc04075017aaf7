/**
 * Builds the list of specialities for a given environment from one constant table. The environment
 * decides two things separately: which identifier a row carries, and whether the alternative
 * positions apply. The rows come back in the order of the table, not sorted by `speciality_order`,
 * so a caller that needs the ranking has to sort. As positions are texts, they sort correctly only
 * while they are single digits: '10' would come before '2'.
 */
type Speciality = {
  /** The back end's identifier. */
  speciality_id: string;
  /** Compared as text. */
  speciality_order: string;
  speciality_name: string;
  gender: string;
};

const specialities = [
  {
    name: 'General Physician/ Internal Medicine',
    order: '1',
    gender: 'UNISEX',
    testId: '4145727e-e3a4-4219-814b-d0f10df9b2f1',
    id: '615ebc75-4172-4f46-9ba0-b3688c053fcc',
  },
  {
    name: 'Cardiology',
    order: '6',
    gender: 'UNISEX',
    testId: 'bf0cc02f-1422-45e6-86ee-4ab2b35ffc02',
    id: 'f325ede7-8710-49a6-b0ea-32ddc06f2b4c',
  },
  {
    name: 'Gastroenterology/ GI Medicine',
    order: '7',
    gender: 'UNISEX',
    testId: '3ea4faf5-05b2-4c58-8e00-f6ee71f4eb7d',
    id: '789b2a65-1d81-4023-92c8-39959ca8a7ed',
  },
  {
    name: 'Dermatology',
    order: '4',
    testOrder: '5',
    gender: 'UNISEX',
    testId: 'e3ede210-b0bb-4100-919d-2086afdbe89e',
    id: '73dae7a6-ec1f-45c4-98bd-0c8acb6e4eca',
  },
  {
    name: 'Obstetrics & Gynaecology',
    order: '2',
    gender: 'FEMALE',
    testId: '22bd8220-327c-433f-a112-2a2f89216859',
    id: 'd67d4978-a14a-46c8-8af8-697823bfcadf',
  },
  {
    name: 'Paediatrics',
    order: '5',
    testOrder: '4',
    gender: 'UNISEX',
    testId: '0735146e-bd51-4b7c-b7a1-234efc1b259d',
    id: '1f110338-87d5-430c-b10a-8b3eddd54732',
  },
  {
    name: 'Urology',
    order: '3',
    gender: 'MALE',
    testId: '03457e8f-d8e2-4647-ae7a-16028f754df8',
    id: 'd188a910-996b-4478-b014-72a8ec54312e',
  },
];

/** The specialities that the consultation home puts first. Most test environments swap two of them. */
export function topSpecialities(environment: string): Speciality[] {
  // With 'QA', Dermatology moves from '4' to '5' and Paediatrics from '5' to '4'. Both rows need a
  // `testOrder`, or two would share a position. DEV and PERFORM keep the normal order but still
  // get `testId`.
  const swapped = !['DEV', 'PERFORM', 'PROD'].includes(environment);
  return specialities.map(({ name, order, testOrder, gender, testId, id }) => ({
    speciality_id: environment === 'PROD' ? id : testId,
    speciality_order: swapped && testOrder ? testOrder : order,
    speciality_name: name,
    gender,
  }));
}
