/** The international codes of what laboratories measure, by which values of different reports are compared. */
export const loincCodes: Record<string, string | undefined> = {
  Haemoglobin: '718-7',
  'Total Leucocyte Count': '6690-2',
  'Platelet Count': '777-3',
  'Glucose, Fasting': '1558-6',
  HbA1c: '4548-4',
  'Total Cholesterol': '2093-3',
  'HDL Cholesterol': '2085-9',
  'LDL Cholesterol': '13457-7',
  Triglycerides: '2571-8',
  TSH: '3016-3',
  Creatinine: '2160-0',
  'Uric Acid': '3084-1',
  'SGPT (ALT)': '1742-6',
  'SGOT (AST)': '1920-8',
  'Vitamin D, 25-Hydroxy': '1989-3',
  'Vitamin B12': '2132-9',
};
