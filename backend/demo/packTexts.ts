/** What the catalogue says of every medicine. "$name" stands for it, and a sign may arrive as its code. */
export const medicineTexts = {
  HowToTake:
    'Take it as your doctor or pharmacist tells you, and read the leaflet in the pack before you begin.',
  StoragePlace: 'Keep $name out of the reach of children.',
  Storage: 'Store it dry, below 30u00baC.',
  WarningsAndPrecautions:
    'Tell your doctor about all your illnesses, allergies and other medicines. Stop and call a doctor if your face swells or breathing gets hard.',
  DrugInteractions: 'Tell your doctor of everything else that you take, also without a prescription.',
  AlcoholContent:
    'Ask your doctor whether you may drink alcohol while you take $name. Alcohol can make side effects such as dizziness and sleepiness stronger, and some medicines do not go together with it at all.',
  PregnancyContent: 'Ask your doctor before you take it.',
  BreastfeedingMothersContent: 'Ask your doctor before you take it.',
  DrivingContent: 'Do not drive while you feel dizzy, sleepy or unwell.',
  LiverContent: 'Ask your doctor before you take it if your liver is ill.',
  KidneyContent: 'Ask your doctor before you take it if your kidneys are ill.',
  HabitForming: 'No',
  DietAndLifestyle:
    '<ul><li>Eat regularly, and drink enough water.</li><li>Keep moving as far as you can.</li></ul>',
  SpecialAdvise: 'Take the pack along when you see another doctor.',
  DiseaseConditionGlossary:
    '<b>Acute</b>: what begins suddenly and does not last. <b>Chronic</b>: what stays for a long time.',
  CompositionContentFAQs: [
    {
      field_question: 'What do I do when I have forgotten $name?',
      field_answer:
        'Read the leaflet in the pack or ask your pharmacist. Never take twice as much the next time.',
    },
    {
      field_question: 'May I stop taking $name once I feel better?',
      field_answer: 'Ask your doctor first if it was prescribed for you.',
    },
  ],
};

/**
 * Every field is optional, and an entry may also hold empty texts, as the pulse oximeter's does,
 * so readers have to cope with both. A product without an entry gives undefined. The key is brand,
 * one space and title: "Tarnwell" and "Knee Support" make "Tarnwell Knee Support". Renaming either
 * in everydayProducts without changing the key here loses the texts silently.
 */
type PackTexts = {
  /**
   * A word, not a boolean: "No" is truthy, so compare it with the text. It is left out where the
   * pack says nothing, as for the hand sanitiser.
   */
  vegetarian?: 'Yes' | 'No';
  key_ingredient?: string;
  flavour_fragrance?: string;
  colour?: string;
  variant?: string;
  /**
   * May contain a sign as its bare code: the hand sanitiser has u2022, the bullet, between its two
   * warnings. Without a backslash TypeScript leaves those five characters as they are.
   */
  safety_information?: string;
  allergen_info?: string;
  key_benefits?: string;
  direction_for_use_dosage?: string;
  storage?: string;
};

/**
 * What both whey flavours share; each entry spreads it into an object of its own and adds
 * flavour_fragrance. "as const" keeps vegetarian as the literal "Yes", because a widened string
 * would not fit PackTexts.
 */
const whey = {
  vegetarian: 'Yes',
  key_ingredient: 'Whey protein concentrate',
  allergen_info: 'Contains milk.',
} as const;

/** What the packs of some everyday products say besides, by brand and title. */
export const packTexts: Record<string, PackTexts | undefined> = {
  'Tarnwell Whey Protein Powder Chocolate': { ...whey, flavour_fragrance: 'Chocolate' },
  'Tarnwell Whey Protein Powder Vanilla': { ...whey, flavour_fragrance: 'Vanilla' },
  'Velora Life Omega-3 Fish Oil Capsules': {
    vegetarian: 'No',
    key_ingredient: 'Fish oil',
    allergen_info: 'Contains fish.',
  },
  'Tarnwell Pulse Oximeter': { key_benefits: '', direction_for_use_dosage: '', storage: '' },
  'Tarnwell Knee Support': { colour: 'Black', variant: 'Fits the left and the right knee' },
  'Kesvara Hand Sanitiser': {
    key_ingredient: 'Ethyl alcohol',
    safety_information: 'Highly flammable: keep it away from fire.u2022 Keep it away from the eyes.',
  },
};
