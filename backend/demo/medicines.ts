/**
 * Medicines by what they help with:
 * substance | strengths | form | units in a pack, and in a larger one | price of the weakest |
 * Rx when a prescription is needed | what it is for | what it often causes | packs for a month, for what is taken daily
 */
export const medicines: Record<string, string> = {
  'Fever & Pain': `
    Paracetamol | 500 mg, 650 mg | Tablet | 15 | 17 | | fever, headache and other mild to moderate pain | nausea
    Paracetamol | 250 mg/5 ml | Syrup | 60 ml | 42 | | fever and pain in children | nausea
    Ibuprofen | 200 mg, 400 mg | Tablet | 15 | 16 | Rx | pain, swelling and fever | heartburn, stomach pain
    Diclofenac | 50 mg | Tablet | 10 | 28 | Rx | pain and swelling of joints and muscles | heartburn, stomach pain
    Diclofenac | 1% w/w | Gel | 30 g | 84 | | pain of muscles and joints | redness of the skin
    Naproxen | 250 mg, 500 mg | Tablet | 15 | 62 | Rx | pain and swelling | heartburn, dizziness
    Etoricoxib | 60 mg, 90 mg | Tablet | 10 | 96 | Rx | pain and swelling of joints | swollen feet, stomach pain
    Sumatriptan | 50 mg | Tablet | 4 | 118 | Rx | migraine attacks | tingling, tiredness`,
  Diabetes: `
    Metformin | 500 mg, 850 mg, 1000 mg | Tablet | 15 | 28 | Rx | type 2 diabetes | nausea, diarrhoea | 4
    Glimepiride | 1 mg, 2 mg | Tablet | 15 | 58 | Rx | type 2 diabetes | low blood sugar | 2
    Gliclazide | 40 mg, 80 mg | Tablet | 10 | 44 | Rx | type 2 diabetes | low blood sugar | 3
    Sitagliptin | 50 mg, 100 mg | Tablet | 10 | 142 | Rx | type 2 diabetes | headache, cold symptoms | 3
    Vildagliptin | 50 mg | Tablet | 15 | 128 | Rx | type 2 diabetes | dizziness, headache | 4
    Dapagliflozin | 5 mg, 10 mg | Tablet | 14 | 176 | Rx | type 2 diabetes | thirst, urinary infections | 2
    Voglibose | 0.2 mg, 0.3 mg | Tablet | 10 | 74 | Rx | type 2 diabetes | wind, stomach discomfort | 6`,
  'Heart & Blood Pressure': `
    Amlodipine | 2.5 mg, 5 mg | Tablet | 15 | 26 | Rx | high blood pressure | swollen ankles, headache | 2
    Telmisartan | 20 mg, 40 mg, 80 mg | Tablet | 15 | 48 | Rx | high blood pressure | dizziness | 2
    Losartan | 25 mg, 50 mg | Tablet | 15 | 52 | Rx | high blood pressure | dizziness | 2
    Ramipril | 2.5 mg, 5 mg | Capsule | 10 | 66 | Rx | high blood pressure and heart failure | dry cough, dizziness | 3
    Metoprolol | 25 mg, 50 mg | Tablet | 15 | 57 | Rx | high blood pressure and chest pain | tiredness, slow heartbeat | 2
    Bisoprolol | 2.5 mg, 5 mg | Tablet | 10 | 63 | Rx | high blood pressure and heart failure | tiredness, cold hands | 3
    Furosemide | 40 mg | Tablet | 15 | 14 | Rx | swelling caused by heart, liver or kidney disease | thirst, dizziness | 2
    Atorvastatin | 10 mg, 20 mg, 40 mg | Tablet | 15 | 72 | Rx | high cholesterol | muscle pain | 2
    Rosuvastatin | 5 mg, 10 mg, 20 mg | Tablet | 15 | 94 | Rx | high cholesterol | muscle pain, headache | 2
    Clopidogrel | 75 mg | Tablet | 15 | 88 | Rx | blood clots after a heart attack or stroke | easy bruising | 2
    Aspirin | 75 mg | Tablet | 14 | 6 | Rx | blood clots in people with heart disease | heartburn, easy bruising | 2`,
  'Stomach Care': `
    Pantoprazole | 20 mg, 40 mg | Tablet | 15 | 92 | Rx | acidity and stomach ulcers | headache, diarrhoea
    Omeprazole | 20 mg | Capsule | 15 | 48 | Rx | acidity and stomach ulcers | headache, stomach pain
    Ondansetron | 4 mg, 8 mg | Tablet | 10 | 46 | Rx | nausea and vomiting | headache, constipation
    Domperidone | 10 mg | Tablet | 10 | 29 | Rx | nausea and vomiting | dry mouth
    Loperamide | 2 mg | Capsule | 10 | 24 | Rx | sudden diarrhoea in adults | constipation, dizziness
    Lactulose | 10 g/15 ml | Solution | 200 ml | 186 | | constipation | wind, stomach cramps
    Bisacodyl | 5 mg | Tablet | 10, 30 | 12 | | constipation | stomach cramps
    Aluminium & Magnesium Hydroxide | 200 mg/5 ml | Suspension | 200 ml | 118 | | acidity and heartburn | changes in bowel habits`,
  'Allergy, Cold & Breathing': `
    Cetirizine | 10 mg | Tablet | 10 | 18 | | sneezing, runny nose and itching | sleepiness, dry mouth
    Levocetirizine | 5 mg | Tablet | 15 | 64 | | sneezing, runny nose and itching | sleepiness
    Fexofenadine | 120 mg, 180 mg | Tablet | 10 | 142 | | hay fever and itching | headache
    Montelukast | 5 mg, 10 mg | Tablet | 15 | 156 | Rx | prevention of asthma attacks | headache, stomach pain | 2
    Dextromethorphan | 10 mg/5 ml | Syrup | 100 ml | 92 | | dry cough | sleepiness, nausea
    Xylometazoline | 0.1% w/v | Nasal Drops | 10 ml | 68 | | blocked nose, for a few days only | stinging in the nose
    Fluticasone | 50 mcg | Nasal Spray | 10 g | 284 | Rx | hay fever | dry nose, nosebleeds
    Salbutamol | 100 mcg | Inhaler | 200 doses | 148 | Rx | sudden breathlessness in asthma | trembling, fast heartbeat
    Budesonide | 200 mcg | Inhaler | 200 doses | 312 | Rx | prevention of asthma attacks | hoarse voice, mouth infections | 1`,
  Infections: `
    Amoxicillin | 250 mg, 500 mg | Capsule | 10 | 46 | Rx | bacterial infections | diarrhoea, skin rash
    Azithromycin | 250 mg, 500 mg | Tablet | 5 | 62 | Rx | bacterial infections | diarrhoea, nausea
    Cefixime | 100 mg, 200 mg | Tablet | 10 | 68 | Rx | bacterial infections | diarrhoea, stomach pain
    Doxycycline | 100 mg | Capsule | 10 | 54 | Rx | bacterial infections | nausea, skin sensitive to sun
    Metronidazole | 200 mg, 400 mg | Tablet | 15 | 13 | Rx | infections of stomach, bowel and gums | metallic taste, nausea
    Fluconazole | 150 mg | Tablet | 1 | 22 | Rx | fungal infections | headache, stomach pain
    Albendazole | 400 mg | Tablet | 1 | 12 | Rx | worms | stomach pain
    Aciclovir | 400 mg, 800 mg | Tablet | 10 | 118 | Rx | herpes, shingles and chickenpox | headache, nausea`,
  'Thyroid & Hormones': `
    Levothyroxine | 25 mcg, 50 mcg, 100 mcg | Tablet | 100 | 118 | Rx | an underactive thyroid | fast heartbeat when the dose is too high | 1
    Carbimazole | 5 mg, 10 mg | Tablet | 100 | 198 | Rx | an overactive thyroid | skin rash, nausea | 1
    Prednisolone | 5 mg, 10 mg | Tablet | 15 | 14 | Rx | inflammation and allergies | increased appetite, trouble sleeping`,
  'Skin Care': `
    Clotrimazole | 1% w/w | Cream | 30 g | 98 | | fungal infections of the skin | stinging
    Ketoconazole | 2% w/v | Shampoo | 100 ml | 286 | | dandruff and fungal infections of the scalp | dry hair
    Adapalene | 0.1% w/w | Gel | 15 g | 196 | Rx | acne | dry and red skin
    Mupirocin | 2% w/w | Ointment | 5 g | 124 | Rx | bacterial infections of the skin | stinging
    Hydrocortisone | 1% w/w | Cream | 15 g | 62 | Rx | itching and eczema | thin skin after long use`,
  'Eye & Ear Care': `
    Carboxymethylcellulose | 0.5% w/v | Eye Drops | 10 ml | 138 | | dry eyes | blurred sight for a moment
    Moxifloxacin | 0.5% w/v | Eye Drops | 5 ml | 118 | Rx | bacterial infections of the eye | stinging
    Timolol | 0.5% w/v | Eye Drops | 5 ml | 72 | Rx | raised pressure in the eye | stinging, slow heartbeat | 1`,
  'Mind & Nerves': `
    Sertraline | 25 mg, 50 mg | Tablet | 10 | 48 | Rx | depression and anxiety | nausea, trouble sleeping | 3
    Escitalopram | 5 mg, 10 mg | Tablet | 10 | 56 | Rx | depression and anxiety | nausea, sleepiness | 3
    Gabapentin | 100 mg, 300 mg | Capsule | 10 | 82 | Rx | nerve pain and epilepsy | sleepiness, dizziness | 3
    Levetiracetam | 250 mg, 500 mg | Tablet | 10 | 84 | Rx | epilepsy | sleepiness, irritability | 6`,
};

/**
 * What needs no doctor, by kind: name | brand | pack sizes | price of the smallest | discount in percent |
 * icon | one sentence about it
 */
export const everydayProducts: Record<string, string> = {
  'Vitamins & Nutrition': `
    Vitamin C 500 mg Chewable Tablets | Velora Life | 30 tablets, 60 tablets | 149 | 20 | orange | Vitamin C with an orange taste.
    Vitamin D3 1000 IU Capsules | Velora Life | 30 capsules, 60 capsules | 219 | 25 | sun | Vitamin D for people who see little sun.
    Multivitamin Tablets | Velora Life | 30 tablets, 60 tablets | 249 | 30 | pill | Vitamins and minerals for every day.
    Calcium & Vitamin D3 Tablets | Velora Life | 30 tablets, 60 tablets | 189 | 20 | bone | For bones and teeth.
    Omega-3 Fish Oil Capsules | Velora Life | 60 capsules | 499 | 35 | fish | Fatty acids from fish oil.
    Zinc Tablets | Velora Life | 30 tablets | 129 | 15 | pill | Zinc for every day.
    Whey Protein Powder Chocolate | Tarnwell | 500 g, 1000 g | 1199 | 25 | barbell | 24 g of protein in a serving.
    Whey Protein Powder Vanilla | Tarnwell | 500 g, 1000 g | 1199 | 0 | barbell | 24 g of protein in a serving.
    ORS Powder Orange | Velora Life | 5 sachets, 20 sachets | 95 | 5 | drop | Salts and glucose against loss of water.
    Glucose Powder | Velora Life | 200 g, 500 g | 62 | 5 | lightning | Quick energy.`,
  'First Aid': `
    Adhesive Bandages | Velora Life | 20 pieces, 100 pieces | 45 | 10 | bandaids | Breathable plasters for small wounds.
    Crepe Bandage | Velora Life | 6 cm, 10 cm | 118 | 15 | first-aid-kit | Supports sprained joints.
    Sterile Gauze Pads | Velora Life | 10 pieces, 25 pieces | 68 | 10 | first-aid | Cover wounds.
    Absorbent Cotton | Velora Life | 100 g, 500 g | 72 | 10 | cloud | Pure cotton wool.
    Antiseptic Liquid | Velora Life | 100 ml, 500 ml | 58 | 12 | drop-half | Cleans skin and surfaces.
    Surgical Face Masks | Velora Life | 50 pieces | 199 | 40 | face-mask | Three layers, with a nose clip.
    Hot & Cold Pack | Tarnwell | 1 piece | 249 | 30 | snowflake | Soothes sprains and sore muscles.`,
  'Health Devices': `
    Digital Thermometer | Tarnwell | 1 piece | 199 | 25 | thermometer | Shows the temperature within a minute.
    Infrared Thermometer | Tarnwell | 1 piece | 1499 | 40 | thermometer-hot | Measures without touch.
    Blood Pressure Monitor | Tarnwell | 1 piece | 2199 | 35 | heartbeat | For the upper arm, with a memory.
    Pulse Oximeter | Tarnwell | 1 piece | 1299 | 45 | wave-sine | Shows oxygen and pulse.
    Blood Glucose Meter | Tarnwell | 1 piece | 899 | 30 | drop | With 10 test strips.
    Glucose Test Strips | Tarnwell | 25 strips, 50 strips | 499 | 20 | rows | For the Tarnwell blood glucose meter.
    Compressor Nebuliser | Tarnwell | 1 piece | 1999 | 35 | wind | With masks for adults and children.
    Steam Vaporiser | Tarnwell | 1 piece | 399 | 30 | thermometer-cold | Steam for a blocked nose.
    Digital Weighing Scale | Tarnwell | 1 piece | 1199 | 40 | scales | Up to 180 kg.
    Knee Support | Tarnwell | S, M, L | 449 | 25 | person-simple-run | Elastic, for sports and every day.`,
  'Baby Care': `
    Baby Diaper Pants | Ambeeloo | S 42, M 38, L 34 | 499 | 30 | baby | Soft, dry for up to 12 hours.
    Baby Wipes | Ambeeloo | 72 wipes | 165 | 35 | hand-soap | Without alcohol.
    Baby Lotion | Ambeeloo | 100 ml, 200 ml | 118 | 12 | baby | For soft skin after the bath.
    Baby Shampoo | Ambeeloo | 100 ml, 200 ml | 124 | 12 | bathtub | Does not sting in the eyes.
    Baby Massage Oil | Ambeeloo | 100 ml, 200 ml | 132 | 12 | drop | With almond oil.
    Nappy Rash Cream | Ambeeloo | 50 g | 148 | 10 | baby | Zinc oxide protects the skin.`,
  'Personal Care': `
    Hand Sanitiser | Kesvara | 100 ml, 500 ml | 50 | 20 | hand-soap | 70% alcohol.
    Hand Wash | Kesvara | 200 ml, 750 ml | 89 | 15 | hand-soap | With neem.
    Toothpaste | Kesvara | 100 g, 150 g | 79 | 10 | tooth | With fluoride.
    Soft Toothbrush | Kesvara | 1 piece, 3 pieces | 35 | 0 | tooth | Soft bristles for healthy gums.
    Mouthwash | Kesvara | 250 ml, 500 ml | 139 | 15 | drop-half | Cool mint, without alcohol.
    Moisturising Lotion | Kesvara | 200 ml, 400 ml | 249 | 20 | flower-lotus | For dry skin.
    Sunscreen SPF 50 | Kesvara | 50 g, 100 g | 349 | 20 | sun | For face and body.
    Gentle Face Wash | Kesvara | 100 ml | 189 | 15 | sparkle | Without soap.
    Daily Shampoo | Kesvara | 200 ml, 400 ml | 199 | 20 | shower | For every day.
    Sanitary Pads | Kesvara | 8 pads, 30 pads | 78 | 15 | flower | With wings.
    Adult Diaper Pants | Kesvara | M 10, L 10, M 30, L 30 | 459 | 25 | pants | For adults, day and night.
    Surgical Spirit | Kesvara | 100 ml | 48 | 0 | drop-half | Cleans the skin. Highly flammable.`,
};

/** Has to be tried on. */
export const soldInStoresOnly = ['Knee Support'];

/** Too dangerous to be sold any more. */
export const banned = ['Surgical Spirit'];

/** Nobody has taken a picture of these substances yet. */
export const withoutPicture = ['Lactulose', 'Sumatriptan'];

/** Makers of the same medicines, with what they ask beside the first. */
export const makers = [
  { name: 'Velora Generics', prefix: 'Velora', price: 1 },
  { name: 'Sanvika Remedies', prefix: 'Sanvika', price: 1.35 },
];
