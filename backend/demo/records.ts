/** What members of the demonstration have on record besides consultations and lab tests. Days are counted back from today. */
export type RecordRow = {
  /** 0 the member, 1 the partner, 2 the child. */
  person: 0 | 1 | 2;
  /**
   * Decides which names belong in `fields` and `dates`: an ALLERGY has `allergyName` and
   * `startDate`, a MEDICALBILL has `bill_no` and `billDate`. Both maps accept any name, so the
   * compiler does not notice a field that is put under the wrong kind.
   */
  kind: string;
  /**
   * The age of the record as a whole; in each row it equals at least one of the counts in `dates`.
   * For the dengue stay it is 420, the day of discharge, while the admission is at 424.
   */
  daysAgo: number;
  /** `self` for what the family added; empty where nobody knows. */
  source: string;
  /**
   * Given on the rows whose source is 'Hospital' and on no others. It is separate from the
   * `hospitalName` in `fields`: bill JH-11870 has a site but no such field, and the Town Clinic
   * bill has the field but no site.
   */
  site?: string;
  /** Texts and flags by the name of the field. */
  fields: Record<string, string | number | boolean>;
  /** Dates by the name of the field. */
  dates: Record<string, number>;
  /** A page that is kept with it: its title and its lines. */
  page?: [title: string, ...lines: string[]];
};

/**
 * Shared by `site`, `hospitalName` and `vaccine_location`, so that the same hospital is spelled
 * alike wherever it appears.
 */
const hospital = 'Velora Hospitals, Lotus Hill';

/**
 * A larger count lies further back and a negative one lies ahead. The member's policy began 200
 * days ago and ends at -165, so 200 + 165 makes a year and it still runs; the partner's went from
 * 430 to 65 and has lapsed. Rows that tell one story have to change together: the dengue stay, its
 * condition and its bill share the days 424 and 420, and the bill's 4 days of room are the
 * difference. Its lines add up too, 16,000 + 7,450 = 23,450. The rows are in no order of age.
 */
export const recordRows: RecordRow[] = [
  {
    person: 0,
    kind: 'PRESCRIPTION',
    daysAgo: 120,
    source: 'self',
    fields: { prescriptionName: 'Eye check', prescribedBy: 'Meena Pillai', notes: 'New glasses next year' },
    dates: { date: 120 },
    page: ['Eye check', 'Right eye: -1.25', 'Left eye: -1.50'],
  },
  {
    person: 0,
    kind: 'HEALTHCHECK',
    daysAgo: 3,
    source: 'Hospital',
    site: hospital,
    fields: {
      healthCheckName: 'Annual Health Check',
      healthCheckType: 'Executive',
      healthCheckSummary: 'Fit. More movement and less salt are advised.',
    },
    dates: { date: 3, healthCheckDate: 3 },
    page: [
      'Annual Health Check',
      'Blood pressure: 128/82',
      'Heart, lungs and abdomen: normal',
      'Advice: walk for 30 minutes a day and eat less salt',
    ],
  },
  {
    person: 0,
    kind: 'HOSPITALIZATION',
    daysAgo: 420,
    source: 'Hospital',
    site: hospital,
    fields: {
      doctorName: 'Kavita Menon',
      hospitalName: hospital,
      reasonForAdmission: 'Dengue fever',
      diagnosisNotes: 'Dengue fever without warning signs. Recovered.',
      dischargeSummary: 'Discharged in good condition.',
      doctorInstruction: 'Rest for a week and drink plenty of fluids.',
    },
    dates: { dateOfHospitalization: 424, hospitalizationDate: 424, date: 420, dateOfDischarge: 420 },
    page: [
      'Discharge summary',
      'Diagnosis: dengue fever without warning signs',
      'Treatment: fluids and paracetamol',
      'At discharge: no fever for two days, platelets rising',
    ],
  },
  {
    person: 2,
    kind: 'HOSPITALIZATION',
    daysAgo: 800,
    source: 'Hospital',
    site: hospital,
    fields: { hospitalName: hospital, reasonForAdmission: 'Broken wrist', diagnosisNotes: 'Healed well.' },
    dates: { date: 800, dateOfDischarge: 800 },
  },
  {
    person: 2,
    kind: 'MEDICALBILL',
    daysAgo: 800,
    source: 'Hospital',
    site: hospital,
    fields: { bill_no: 'JH-11870' },
    dates: { billDate: 800, billDateTime: 800 },
  },
  {
    person: 0,
    kind: 'MEDICALBILL',
    daysAgo: 420,
    source: 'Hospital',
    site: hospital,
    fields: { hospitalName: hospital, bill_no: 'JH-20418' },
    dates: { billDate: 420, billDateTime: 420 },
    page: [
      'Hospital bill JH-20418',
      'Room, 4 days: ₹16,000',
      'Laboratory and medicines: ₹7,450',
      'Total: ₹23,450',
    ],
  },
  {
    person: 1,
    kind: 'MEDICALBILL',
    daysAgo: 640,
    source: '',
    fields: { hospitalName: 'Town Clinic', bill_no: 'TC-118' },
    dates: { billDate: 640, billDateTime: 640 },
    page: ['Bill TC-118', 'Consultation: ₹600'],
  },
  {
    person: 0,
    kind: 'MEDICALINSURANCE',
    daysAgo: 200,
    source: 'self',
    fields: {
      insuranceCompany: 'Example Health Insurance',
      policyNumber: 'EHI-7712-0045',
      sumInsured: '500000',
      notes: 'Covers the whole family',
    },
    dates: { startDate: 200, startDateTime: 200, endDate: -165, endDateTime: -165 },
    page: ['Family health policy EHI-7712-0045', 'Sum insured: ₹5,00,000'],
  },
  {
    person: 1,
    kind: 'MEDICALINSURANCE',
    daysAgo: 430,
    source: 'Hospital',
    site: hospital,
    fields: { insuranceCompany: 'Example Accident Cover', policyNumber: 'EAC-3301', sumInsured: '200000' },
    dates: { startDate: 430, startDateTime: 430, endDate: 65, endDateTime: 65 },
  },
  {
    person: 0,
    kind: 'ALLERGY',
    daysAgo: 900,
    source: 'self',
    fields: {
      allergyName: 'Penicillin',
      severity: 'SEVERE',
      reactionToAllergy: 'Rash and swollen lips',
      doctorTreated: 'Kavita Menon',
    },
    dates: { startDate: 900, startDateTime: 900 },
  },
  {
    person: 0,
    kind: 'IMMUNIZATION',
    daysAgo: 1150,
    source: 'hubself',
    fields: {
      immunizationName: 'COVID',
      vaccineName: 'COVISHIELD',
      batchno: '1',
      vaccine_location: hospital,
      registrationId: '70412288015',
    },
    dates: { dateOfImmunization: 1150 },
  },
  {
    person: 1,
    kind: 'IMMUNIZATION',
    daysAgo: 1060,
    source: 'Hospital',
    site: hospital,
    fields: { immunizationName: 'COVID', vaccineName: 'COVAXIN', batchno: '2', hospitalName: hospital },
    dates: { dateOfImmunization: 1060 },
  },
  {
    person: 0,
    kind: 'FAMILY_HISTORY',
    daysAgo: 300,
    source: 'self',
    fields: { diseaseName: 'Diabetes', familyMember: 'MOTHER', age: 52, notes: 'Takes tablets' },
    dates: { recordDateTime: 300 },
  },
  {
    person: 1,
    kind: 'MEDICALCONDITION',
    daysAgo: 400,
    source: 'self',
    fields: {
      medicalConditionName: 'High blood pressure',
      illnessType: 'Chronic',
      doctorTreated: 'Arjun Shetty',
      notes: 'Measured at home on Sundays',
    },
    dates: { startDate: 400, startDateTime: 400 },
  },
  {
    person: 0,
    kind: 'MEDICALCONDITION',
    daysAgo: 424,
    source: 'Hospital',
    site: hospital,
    fields: { medicalConditionName: 'Dengue fever', illnessType: 'Acute', doctorTreated: 'Kavita Menon' },
    dates: { startDate: 424, startDateTime: 424, endDate: 420, endDateTime: 420 },
  },
  {
    person: 1,
    kind: 'MEDICATION',
    daysAgo: 26,
    source: 'self',
    fields: {
      medicineName: 'Amlodipine 5 mg',
      medicalCondition: 'High blood pressure',
      doctorName: 'Arjun Shetty',
      morning: true,
      noon: false,
      evening: false,
    },
    dates: { startDate: 26, startDateTime: 26 },
  },
  {
    person: 1,
    kind: 'HEALTHRESTRICTION',
    daysAgo: 26,
    source: '',
    fields: { restrictionName: 'Little salt', nature: 'Dietary', suggestedByDoctor: 'Arjun Shetty' },
    dates: { startDate: 26, startDateTime: 26 },
  },
];

/**
 * Three levels: a report holds tests, and a test holds values. 'Camp at the office' has two tests
 * with 1 + 2 = 3 values. The type does not say where a report came from; that is told only by the
 * comments on the constants below, so they cannot be swapped for one another.
 */
export type WrittenReport = {
  /**
   * One count for the whole report, so all its tests share a day. The blood culture's 422 lies
   * between the admission at 424 and the discharge at 420 in recordRows and has to stay there.
   */
  daysAgo: number;
  /**
   * May name the occasion, as 'Travel check' does, or repeat the name of the only test, as
   * 'Vitamin D' does. It is therefore no key for finding a test.
   */
  name: string;
  /**
   * A name in plain text and not an identifier. unbilledReport has none.
   */
  doctor?: string;
  /**
   * Concerns the report as a whole, not one value. unbilledReport is the one that uses it.
   */
  notes?: string;
  /**
   * Kept apart from `notes`; hospitalReport has this one and no notes, so a reader has to look at
   * both.
   */
  observation?: string;
  /**
   * The place in the tuple gives each text its meaning, so the order must not change. Results and
   * limits are texts: HbA1c at '5.9' is above its '5.7', and vitamin D at '24' is below its '30',
   * but only once they are turned into numbers, as texts compare letter by letter. Not all of them
   * can be turned: a result may be 'Negative', and triglycerides have a whole sentence in `from`.
   * Such a text becomes NaN, and every comparison of size with NaN is false, so it has to be told
   * apart first.
   */
  tests: { name: string; values: [name: string, result: string, unit: string, from: string, to: string][] }[];
};

/** A report that the member wrote down from paper: each test with its values. */
export const writtenReport: WrittenReport = {
  daysAgo: 210,
  name: 'Camp at the office',
  doctor: 'Meena Pillai',
  tests: [
    { name: 'HbA1c', values: [['HbA1c', '5.9', '%', '4', '5.7']] },
    {
      name: 'Lipid Profile',
      values: [
        ['Total Cholesterol', '212', 'mg/dL', '120', '200'],
        ['HDL Cholesterol', '47', 'mg/dL', '40', '60'],
      ],
    },
  ],
};

/** A report of the member's partner without a known source. */
export const strayReport: WrittenReport = {
  daysAgo: 500,
  name: 'Vitamin D',
  doctor: 'Arjun Shetty',
  tests: [{ name: 'Vitamin D', values: [['Vitamin D (25-OH)', '24', 'ng/mL', '30', '100']] }],
};

/** A report that came through the application itself, with results in words. */
export const productReport: WrittenReport = {
  daysAgo: 95,
  name: 'Travel check',
  doctor: 'Arjun Shetty',
  tests: [
    { name: 'Hepatitis B Screen', values: [['HBsAg', 'Negative', '', '', '']] },
    {
      name: 'Urine Routine',
      values: [
        ['Protein', 'Nil', '', '', ''],
        ['Specific Gravity', '1.015', '', '1.005', '1.030'],
      ],
    },
  ],
};

/** A report of the hospital that came without a document. */
export const hospitalReport: WrittenReport = {
  daysAgo: 422,
  name: 'Blood Culture',
  doctor: 'Kavita Menon',
  observation: 'Two bottles were taken before the first antibiotic.',
  tests: [
    {
      name: 'Blood Culture',
      values: [
        [
          'Growth',
          'No growth of bacteria after 48 hours of incubation. The bottles stay in the incubator; a second report follows after five days.',
          '',
          '',
          '',
        ],
      ],
    },
  ],
};

/** A report of the hospital without a bill's number and a place, with a range in words and a note. */
export const unbilledReport: WrittenReport = {
  daysAgo: 800,
  name: 'Triglycerides',
  notes: 'The sample was taken after a fast of 12 hours.',
  tests: [
    {
      name: 'Triglycerides',
      values: [
        ['Triglycerides', '138', 'mg/dL', 'Below 150 is desirable, 150 to 199 borderline, more is high', ''],
      ],
    },
  ],
};

/** A document that the member has uploaded, and that is on record as nothing else. */
export const unreadPolicy = {
  daysAgo: 290,
  name: 'Travel insurance',
  line: 'Policy EHI-9020-0118: covers illness abroad',
};
