/** What the values of a lab report mean. `code` names the explanation in the record platform's answers. */
type LabParameter = { code: number; name: string; about: string; high: string; low: string };

/**
 * Lets the table below give its values by position. The last four arguments are all strings, so
 * the compiler does not notice when two of them are swapped: the text for a high value comes
 * before the one for a low value.
 */
const row = (code: number, name: string, about: string, high: string, low: string): LabParameter => ({
  code,
  name,
  about,
  high,
  low,
});

/**
 * The names are spelled exactly as the keys of `labRanges`, commas and brackets included, so that
 * a value can be matched with both its range and its explanation. A TSH of 6, for example, lies
 * above the 0.4 to 4.2 given there, which is the case that `high` explains. Not every parameter
 * with a range has an entry here: Sodium has none, so a search by name can come back empty. The
 * codes are unique; give a new row a code of its own.
 */
export const labParameters: LabParameter[] = [
  row(
    9001,
    'Haemoglobin',
    'The part of the red blood cells that carries oxygen.',
    'It can be high when you drink too little, smoke, or live at a great height.',
    'A low value means anaemia, often for want of iron.',
  ),
  row(
    9002,
    'Total Leucocyte Count',
    'The white blood cells, which fight infections.',
    'It is often high during an infection.',
    'Some viruses and medicines lower it.',
  ),
  row(
    9003,
    'Platelet Count',
    'The cells that stop a bleeding.',
    'It can be high after an infection or with too little iron.',
    'It can be low with dengue and some other infections. Tell a doctor if you bruise or bleed easily.',
  ),
  row(
    9004,
    'Glucose, Fasting',
    'The sugar in your blood before a meal.',
    'A high value can mean diabetes. A doctor will repeat the test.',
    'A low value can make you shaky and sweaty; eat or drink something sweet.',
  ),
  row(
    9005,
    'HbA1c',
    'Your average blood sugar over two to three months.',
    'A high value can mean diabetes, or that its treatment needs a change.',
    'A low value is rare and can come with anaemia.',
  ),
  row(
    9006,
    'LDL Cholesterol',
    'The cholesterol that settles in the vessels.',
    'A high value strains the heart. Food, movement and medicines lower it.',
    'A low value is usually good.',
  ),
  row(
    9007,
    'TSH',
    'The hormone that drives the thyroid gland.',
    'A high value often means that the thyroid works too slowly.',
    'A low value often means that the thyroid works too fast.',
  ),
  row(
    9008,
    'Creatinine',
    'A waste that the kidneys remove.',
    'A high value can mean that the kidneys work less well.',
    'A low value often goes with little muscle.',
  ),
  row(
    9009,
    'SGPT (ALT)',
    'An enzyme of the liver.',
    'A high value shows that the liver is irritated.',
    'A low value has no meaning.',
  ),
  row(
    9010,
    'Vitamin D, 25-Hydroxy',
    'The vitamin that bones and muscles need.',
    'It is high only when too many supplements are taken.',
    'A low value is common. A doctor can advise a supplement.',
  ),
  row(
    9011,
    'Vitamin B12',
    'The vitamin that nerves and blood need.',
    'A high value usually comes from supplements.',
    'A low value can cause tiredness and tingling.',
  ),
];
