/** What doctors of the demonstration find and prescribe, by speciality. */
export type PrescriptionLine = {
  /** The key of the product in the pharmacy's catalogue, or the name of what the pharmacy does not sell. */
  product: string;
  /**
   * Text and not a number: '1' and '100' are amounts of `unit`, but the creams say 'A thin layer',
   * so nothing may calculate with it unchecked.
   */
  dosage: string;
  /**
   * For tablets and millilitres this measures `dosage`; for the creams it names only the form,
   * since their dosage is in words.
   */
  unit: string;
  /**
   * One entry for each intake of the day. It has to agree with `frequency`, which the type does
   * not enforce: three timings go with THRICE_A_DAY, four with FOUR_TIMES_A_DAY.
   */
  timings: string[];
  /**
   * Left out where meals make no difference to the line, as for cetirizine, so a reader has to
   * expect it to be missing.
   */
  food?: 'AFTER_FOOD' | 'BEFORE_FOOD';
  /**
   * A plain string, so unlike `food` a misspelt value gets past the compiler.
   */
  frequency: string;
  /**
   * Needed even with `isOpenEnded`: amlodipine gives 30 and is open-ended as well. For
   * paracetamol, 1 tablet at 3 timings over 3 days comes to 9 tablets.
   */
  days: number;
  /** Taken until the doctor sees the patient again. */
  isOpenEnded?: boolean;
  /**
   * Goes along with the dosage and timings, whereas `customDetails` takes their place.
   */
  instructions?: string;
  /** How much at each time of the day, such as "1-0-1". */
  customDosage?: string;
  /** The doctor's own words, in place of all the rest. */
  customDetails?: string;
};

/** What is missing was left empty by the doctor. */
export type Findings = {
  /** The youngest patients for whom medicines and tests are right. */
  fromAge: number;
  /**
   * Once a symptom is listed, all four texts are required. `severity` is free text: 'Mild' stands
   * beside a reading such as '150/95'.
   */
  symptoms?: { symptom: string; since: string; howOften: string; severity: string }[];
  diagnosis?: string[];
  /**
   * The one list that is always there. A doctor who prescribes nothing has an empty array, as in
   * Dietetics and Psychology, so it can be looped over without a check.
   */
  medicines: PrescriptionLine[];
  /**
   * May be missing (Psychology) or empty (findingsInChildren), and both mean that no test was
   * ordered.
   */
  tests?: { itemname: string; testInstruction: string }[];
  /**
   * The name is under `servicename` here and under `itemname` in `tests`, so code for one list
   * does not fit the other.
   */
  scans?: { servicename: string; testInstruction: string }[];
  /**
   * A single speciality, spelled as in the first column of specialityRows. Psychology gives no
   * reason, so `reason` can be missing even when there is a referral.
   */
  referral?: { speciality: string; reason?: string };
  advice?: string[];
  /**
   * Zero is a meaningful value and not a gap: Dietetics uses it because no questions are answered
   * afterwards.
   */
  followUpAfterInDays: number;
};

/**
 * Stands under no key of findingsBySpeciality and is exported by itself. It suits patients from 12
 * on; for younger ones findingsInChildren begins at 0.
 */
export const everydayFindings: Findings = {
  fromAge: 12,
  symptoms: [
    { symptom: 'Fever', since: '3 days', howOften: 'Evening and night', severity: 'Up to 101 °F' },
    { symptom: 'Sore throat', since: '4 days', howOften: 'All day', severity: 'Mild' },
  ],
  diagnosis: ['Acute viral pharyngitis'],
  medicines: [
    {
      product: 'velora-paracetamol-650-mg-tablet-15-s',
      dosage: '1',
      unit: 'TABLET',
      timings: ['MORNING', 'NOON', 'NIGHT'],
      food: 'AFTER_FOOD',
      frequency: 'THRICE_A_DAY',
      days: 3,
      instructions: 'Only while there is fever',
    },
    {
      product: 'velora-cetirizine-10-mg-tablet-10-s',
      dosage: '1',
      unit: 'TABLET',
      timings: ['NIGHT'],
      frequency: 'ONCE_A_DAY',
      days: 5,
    },
  ],
  tests: [
    { itemname: 'Complete Blood Count (CBC)', testInstruction: 'If the fever lasts longer than 3 more days' },
  ],
  advice: ['Drink plenty of warm fluids', 'Rest until a day after the fever has gone'],
  followUpAfterInDays: 7,
};

/**
 * With a `fromAge` of 0 it rules out no patient. The Paediatrics entry below is this same object
 * and not a copy, so a change made to one shows in the other.
 */
export const findingsInChildren: Findings = {
  fromAge: 0,
  symptoms: [{ symptom: 'Loose stools', since: '1 day', howOften: 'Four times a day', severity: 'Mild' }],
  diagnosis: ['Mild gastroenteritis'],
  medicines: [
    {
      product: 'velora-life-ors-powder-orange-5-sachets',
      dosage: '100',
      unit: 'ML',
      timings: ['MORNING', 'NOON', 'EVENING', 'NIGHT'],
      frequency: 'FOUR_TIMES_A_DAY',
      days: 2,
      instructions: 'One sachet in a litre of clean water, in small sips',
    },
  ],
  tests: [],
  advice: [
    'Go on with the usual food and drink',
    'See a doctor at once if your child is very sleepy, does not drink, or has blood in the stools',
  ],
  followUpAfterInDays: 7,
};

/**
 * Keys are names from the first column of specialityRows and must match them letter for letter.
 * Only some specialities have an entry: looking up 'Urology' gives undefined although the type
 * promises Findings, so a caller has to be ready for that. The lowest age differs by entry, 2 for
 * Dermatology and 18 for Cardiology, and has to be compared with the patient's before the findings
 * are used.
 */
export const findingsBySpeciality: Record<string, Findings> = {
  Paediatrics: findingsInChildren,
  Cardiology: {
    fromAge: 18,
    symptoms: [
      { symptom: 'High blood pressure', since: '6 months', howOften: 'At most checks', severity: '150/95' },
    ],
    diagnosis: ['Essential hypertension'],
    medicines: [
      {
        product: 'velora-amlodipine-5-mg-tablet-15-s',
        dosage: '1',
        unit: 'TABLET',
        timings: ['MORNING'],
        food: 'AFTER_FOOD',
        frequency: 'ONCE_A_DAY',
        days: 30,
        isOpenEnded: true,
      },
      {
        product: 'velora-metoprolol-25-mg-tablet-15-s',
        dosage: '1',
        customDosage: '1-0-1',
        unit: 'TABLET',
        timings: ['MORNING', 'NIGHT'],
        food: 'AFTER_FOOD',
        frequency: 'TWICE_A_DAY',
        days: 30,
      },
    ],
    tests: [
      { itemname: 'Lipid Profile', testInstruction: 'Fasting for 12 hours' },
      { itemname: 'Kidney Function Test (KFT)', testInstruction: '' },
      // The laboratories offer neither this one nor that of the dermatologist.
      { itemname: '24-Hour Urine Protein', testInstruction: '' },
    ],
    scans: [{ servicename: 'Echocardiogram', testInstruction: 'Bring the results of earlier ones' }],
    referral: { speciality: 'Nephrology', reason: 'To find out whether the kidneys raise the pressure' },
    advice: ['Less than a teaspoon of salt a day', 'Walk for 30 minutes on five days a week'],
    followUpAfterInDays: 15,
  },
  Dermatology: {
    fromAge: 2,
    symptoms: [
      { symptom: 'Itching rash', since: '2 weeks', howOften: 'Worse after sweating', severity: 'Moderate' },
    ],
    diagnosis: ['Tinea corporis'],
    medicines: [
      {
        product: 'velora-clotrimazole-1-w-w-cream-30-g',
        dosage: 'A thin layer',
        unit: 'CREAM',
        timings: ['MORNING', 'NIGHT'],
        frequency: 'TWICE_A_DAY',
        days: 14,
        instructions: 'Go on for a week after the rash has gone',
      },
      {
        product: 'Soothing ointment, made up by a pharmacist',
        dosage: 'A thin layer',
        unit: 'CREAM',
        timings: ['NOON'],
        frequency: 'ONCE_A_DAY',
        days: 7,
        customDetails: 'A thin layer at noon for a week, on dry skin only',
      },
    ],
    tests: [{ itemname: 'Fungal Culture of Skin', testInstruction: 'If the rash comes back' }],
    advice: ['Keep the skin dry', 'Do not share towels'],
    followUpAfterInDays: 14,
  },
  Dietetics: {
    fromAge: 18,
    symptoms: [
      { symptom: 'Weight gain', since: '1 year', howOften: 'A kilogram in two months', severity: 'Mild' },
    ],
    diagnosis: ['Overweight'],
    medicines: [],
    tests: [{ itemname: 'Lipid Profile', testInstruction: 'Fasting for 12 hours' }],
    advice: ['Fill half of each plate with vegetables', 'Drink water in place of juice'],
    // Dietitians answer no questions afterwards.
    followUpAfterInDays: 0,
  },
  // What was talked about stays between the two.
  Psychology: { fromAge: 12, medicines: [], referral: { speciality: 'Psychiatry' }, followUpAfterInDays: 14 },
};
