/** What is normal for an adult: a range with its unit, or words. */
type LabRange = { from: number; to: number; unit: string } | { normal: string };

/**
 * The name becomes the key in `labRanges`, so a second row with the same name would replace the
 * first. An empty unit means a plain number, such as pH or a ratio.
 */
const rows: [parameter: string, from: number, to: number, unit: string][] = [
  ['Haemoglobin', 12, 16, 'g/dL'],
  ['Red Blood Cell Count', 4, 5.5, 'million/uL'],
  ['Packed Cell Volume', 36, 48, '%'],
  ['MCV', 80, 100, 'fL'],
  ['MCH', 27, 32, 'pg'],
  ['MCHC', 32, 36, 'g/dL'],
  ['Total Leucocyte Count', 4000, 11000, '/uL'],
  ['Platelet Count', 150000, 410000, '/uL'],
  ['Neutrophils', 40, 75, '%'],
  ['Lymphocytes', 20, 40, '%'],
  ['Monocytes', 2, 10, '%'],
  ['Eosinophils', 1, 6, '%'],
  ['Basophils', 0, 2, '%'],
  ['Glucose, Fasting', 70, 100, 'mg/dL'],
  ['Glucose, after a Meal', 70, 140, 'mg/dL'],
  ['Glucose After 1 Hour', 70, 180, 'mg/dL'],
  ['Glucose After 2 Hours', 70, 140, 'mg/dL'],
  ['HbA1c', 4, 5.7, '%'],
  ['Estimated Average Glucose', 68, 117, 'mg/dL'],
  ['Total Cholesterol', 120, 200, 'mg/dL'],
  ['HDL Cholesterol', 40, 60, 'mg/dL'],
  ['LDL Cholesterol', 50, 100, 'mg/dL'],
  ['VLDL Cholesterol', 5, 30, 'mg/dL'],
  ['Non-HDL Cholesterol', 70, 130, 'mg/dL'],
  ['Triglycerides', 50, 150, 'mg/dL'],
  ['Total Cholesterol / HDL Ratio', 2, 5, ''],
  ['T3, Total', 0.8, 2, 'ng/mL'],
  ['T4, Total', 5, 12, 'ug/dL'],
  ['TSH', 0.4, 4.2, 'uIU/mL'],
  ['Total Bilirubin', 0.2, 1.2, 'mg/dL'],
  ['Direct Bilirubin', 0, 0.3, 'mg/dL'],
  ['Indirect Bilirubin', 0.2, 0.9, 'mg/dL'],
  ['SGOT (AST)', 8, 40, 'U/L'],
  ['SGPT (ALT)', 7, 45, 'U/L'],
  ['Alkaline Phosphatase', 40, 130, 'U/L'],
  ['GGT', 8, 55, 'U/L'],
  ['Total Protein', 6.4, 8.3, 'g/dL'],
  ['Albumin', 3.5, 5.2, 'g/dL'],
  ['Globulin', 2, 3.5, 'g/dL'],
  ['Urea', 15, 40, 'mg/dL'],
  ['Creatinine', 0.6, 1.2, 'mg/dL'],
  ['Uric Acid', 2.6, 6, 'mg/dL'],
  ['Sodium', 136, 145, 'mmol/L'],
  ['Potassium', 3.5, 5.1, 'mmol/L'],
  ['Chloride', 98, 107, 'mmol/L'],
  ['Vitamin D, 25-Hydroxy', 30, 100, 'ng/mL'],
  ['Vitamin B12', 200, 900, 'pg/mL'],
  ['pH', 5, 8, ''],
  ['Specific Gravity', 1.005, 1.03, ''],
  ['Iron', 50, 170, 'ug/dL'],
  ['Total Iron Binding Capacity', 250, 425, 'ug/dL'],
  ['Transferrin Saturation', 20, 50, '%'],
  ['Calcium', 8.6, 10.2, 'mg/dL'],
  ['C-Reactive Protein', 0, 5, 'mg/L'],
  ['Beta hCG', 0, 5, 'mIU/mL'],
  ['PSA, Total', 0, 4, 'ng/mL'],
];

/**
 * Close names are different parameters: 'Red Blood Cells' here is an observation in words, 'Red
 * Blood Cell Count' above a number.
 */
const words: Record<string, string> = {
  Colour: 'Pale yellow',
  Protein: 'Absent',
  Glucose: 'Absent',
  Ketones: 'Absent',
  'Pus Cells': '1 - 2 per field',
  'Red Blood Cells': 'Absent',
  'Epithelial Cells': '1 - 2 per field',
  'Salmonella typhi O': 'Negative',
  'Salmonella typhi H': 'Negative',
  'SARS-CoV-2 RNA': 'Not detected',
};

/**
 * Both kinds share one lookup, told apart by whether `normal` is present. The words are spread
 * last and would win over a row of the same name. `undefined` in the type makes callers handle a
 * name that is not listed.
 */
export const labRanges: Record<string, LabRange | undefined> = {
  ...Object.fromEntries(rows.map(([parameter, from, to, unit]) => [parameter, { from, to, unit }])),
  ...Object.fromEntries(Object.entries(words).map(([parameter, normal]) => [parameter, { normal }])),
};

/**
 * `from` lists the parameters in the order in which `value` takes them; the types do not tie the
 * two together, so change them as a pair. An input can itself be reckoned: LDL needs Non-HDL and
 * VLDL, which therefore stand before it. Nothing is rounded here. The results should agree with
 * `rows`: an HbA1c of 4 to 5.7 gives an average glucose of 68.1 to 116.9, listed there as 68 to
 * 117.
 */
type Reckoned = { from: string[]; value: (...from: number[]) => number };

/** What a laboratory reckons from other values of the same test. */
export const reckoned: Record<string, Reckoned | undefined> = {
  'Estimated Average Glucose': { from: ['HbA1c'], value: (hba1c) => 28.7 * hba1c - 46.7 },
  Haemoglobin: {
    from: ['Packed Cell Volume', 'MCHC'],
    // A volume of 42 % at 34 g/dL gives 14.28 g/dL.
    value: (volume, mchc) => (volume * mchc) / 100,
  },
  'Red Blood Cell Count': {
    from: ['Packed Cell Volume', 'MCV'],
    // The 10 brings the units together: 42 % and 90 fL give about 4.67 million/uL.
    value: (volume, mcv) => (10 * volume) / mcv,
  },
  MCH: { from: ['MCV', 'MCHC'], value: (mcv, mchc) => (mcv * mchc) / 100 },
  Neutrophils: {
    from: ['Lymphocytes', 'Monocytes', 'Eosinophils', 'Basophils'],
    // The five kinds of white cells share 100 %: with 30, 6, 3 and 1 for the others, 60 remain.
    value: (...others) => others.reduce((rest, other) => rest - other, 100),
  },
  'VLDL Cholesterol': { from: ['Triglycerides'], value: (triglycerides) => triglycerides / 5 },
  'Non-HDL Cholesterol': {
    from: ['Total Cholesterol', 'HDL Cholesterol'],
    value: (total, hdl) => total - hdl,
  },
  'LDL Cholesterol': {
    from: ['Non-HDL Cholesterol', 'VLDL Cholesterol'],
    // With total 180, HDL 50 and triglycerides 150, this is 130 - 30 = 100.
    value: (others, vldl) => others - vldl,
  },
  'Total Cholesterol / HDL Ratio': {
    from: ['Total Cholesterol', 'HDL Cholesterol'],
    value: (total, hdl) => total / hdl,
  },
  'Indirect Bilirubin': {
    from: ['Total Bilirubin', 'Direct Bilirubin'],
    value: (total, direct) => total - direct,
  },
  Globulin: { from: ['Total Protein', 'Albumin'], value: (total, albumin) => total - albumin },
  'Transferrin Saturation': {
    from: ['Iron', 'Total Iron Binding Capacity'],
    // Both inputs are in ug/dL, so the units cancel: 100 of 400 gives 25 %.
    value: (iron, capacity) => (100 * iron) / capacity,
  },
};
