/** How large the sample is drawn. */
export const SAMPLE = { width: 360, height: 440 };

type Step = {
  instruction: string;
  details?: string;
  /** The part of the sample that the step explains. */
  frame: { left: number; top: number; width: number; height: number };
  /** How wide its label may be, as a part of the screen. */
  widest: number;
};

export const steps: readonly Step[] = [
  {
    instruction: 'Doctor’s name & Clinic details',
    frame: { left: 14, top: 14, width: 214, height: 64 },
    widest: 1 / 1.4,
  },
  {
    instruction: 'Date of Prescription',
    frame: { left: 192, top: 102, width: 150, height: 36 },
    widest: 1 / 2,
  },
  {
    instruction: 'Patient Details',
    details: 'Name & Age',
    frame: { left: 14, top: 144, width: 200, height: 40 },
    widest: 1 / 2.2,
  },
  {
    instruction: 'Medicine Details',
    details: 'Name, qty, dosage',
    frame: { left: 14, top: 266, width: 300, height: 106 },
    widest: 1 / 1.6,
  },
];
