/**
 * What patients of the demonstration write, and what their doctor makes of it:
 * beginnings of words, of which one is enough | symptom | diagnosis | from which age the medicine is right | its key in
 * the pharmacy's catalogue | dose | when | for how many days | advice
 */
export const complaintRows = `
fever, temperature, chills | Fever | Viral fever | 12 | velora-paracetamol-650-mg-tablet-15-s | 1 TABLET | MORNING, NOON, NIGHT | 3 | Drink plenty, and rest until a day after the fever has gone
cough | Cough | Viral infection of the airways | 12 | velora-dextromethorphan-10-mg-5-ml-syrup-100-ml | 10 ML | MORNING, NOON, NIGHT | 5 | See a doctor at a clinic if the cough lasts for more than two weeks
cold, sneez, runny nose, blocked nose | Cold | Common cold | 12 | velora-cetirizine-10-mg-tablet-10-s | 1 TABLET | NIGHT | 5 | Steam opens a blocked nose
sore throat, my throat, throat pain | Sore throat | Acute viral pharyngitis | 12 | velora-paracetamol-650-mg-tablet-15-s | 1 TABLET | MORNING, NIGHT | 3 | Gargle with warm salt water
headache, head ache, my head, migraine | Headache | Tension headache | 12 | velora-paracetamol-650-mg-tablet-15-s | 1 TABLET | MORNING, NIGHT | 3 | Sleep enough, and rest your eyes from screens
acidity, heartburn, burp | Acidity | Acid reflux | 18 | velora-pantoprazole-40-mg-tablet-15-s | 1 TABLET | MORNING | 10 | Eat small meals, the last one three hours before you lie down
stomach pain, stomach ache, stomachache, tummy | Stomach pain | Gastritis | 12 | velora-aluminium-magnesium-hydroxide-200-mg-5-ml-suspension-200-ml | 10 ML | MORNING, NOON, NIGHT | 5 | Go to a hospital if the pain grows within hours
diarrh, loose motion, loose stool, upset stomach | Loose stools | Mild gastroenteritis | 0 | velora-life-ors-powder-orange-5-sachets | 100 ML | MORNING, NOON, EVENING, NIGHT | 2 | See a doctor at once if there is blood in the stools
vomit, nausea | Vomiting | Gastritis | 18 | velora-ondansetron-4-mg-tablet-10-s | 1 TABLET | MORNING, NIGHT | 2 | Drink in small sips
constipat | Constipation | Constipation | 18 | velora-lactulose-10-g-15-ml-solution-200-ml | 15 ML | NIGHT | 7 | Eat more fruit and vegetables, and drink more
back pain, back ache, backache, my back, neck, shoulder, knee, joint, muscle, sprain | Pain on moving | Muscle strain | 18 | velora-diclofenac-1-w-w-gel-30-g | A thin layer CREAM | MORNING, NIGHT | 7 | Keep moving gently
rash, itch, allerg, hives | Itching | Allergic reaction | 12 | velora-cetirizine-10-mg-tablet-10-s | 1 TABLET | NIGHT | 5 | Call an ambulance if your face swells or you cannot breathe well
chest pain, chest hurts, breathless, short of breath | Chest pain or breathlessness | To be examined at once | 0 | | | | | Call an ambulance now
`;
