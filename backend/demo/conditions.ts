/**
 * What the symptom checker of the demonstration knows:
 * condition | how common it is, where that is known | what it is | symptoms that point to it, some only together |
 * lab tests that help, by their ids; one that only a hospital does stands with its name | whether it cannot wait. Of
 * those that cannot, the first here comes first in a report.
 */
export const conditionRows = `
Angina | Less common | The heart gets too little blood. Chest pain that lasts for more than a few minutes, or breathlessness at rest, is an emergency: call an ambulance. | chest pain, breathlessness, palpitations | 104 | urgent
Stroke | Less common | Part of the brain gets no blood. Numbness, weakness or trouble with seeing or speaking that comes suddenly is an emergency: call an ambulance. | numbness, blurred vision | | urgent
Seizure | Less common | Nerve cells of the brain fire all at once. A first seizure, or one of more than five minutes, is an emergency: call an ambulance. | seizures | | urgent
Meningitis | Rare | Germs inflame the skin around the brain. Fever with a stiff neck is an emergency: call an ambulance. | fever + stiff neck | | urgent
Hypertensive crisis | Less common | A blood pressure above 180 over 120 together with headache, dizziness or vomiting is an emergency: call an ambulance. | high blood pressure + headache, high blood pressure + dizziness, high blood pressure + vomiting | | urgent
Ketoacidosis | Less common | High blood sugar with vomiting, heavy breathing or confusion is an emergency: call an ambulance. | high blood sugar + vomiting, high blood sugar + breathlessness, always thirsty + vomiting, always thirsty + breathlessness | | urgent
Asthma attack | Common | The airways close. If an inhaler does not help, or speaking is hard, it is an emergency: call an ambulance. | breathlessness, wheezing | | urgent
Appendicitis | Common | The appendix is inflamed. Pain low on the right that grows within hours is an emergency: go to a hospital now. | appendix pain | | urgent
Fever in a child | Very common | Mostly a virus. In a baby of less than three months, or a child that is hard to wake or does not drink, it is an emergency: go to a hospital now. | fever in children | | urgent
Depression | Common | A low mood that stays for weeks. It can be treated. Whoever thinks of ending their life needs help at once: call an ambulance, and do not stay alone. | low mood | | urgent
High blood pressure | Very common | It seldom hurts, but strains the heart, the brain and the kidneys for years: a doctor should treat it. | high blood pressure | 104
Common cold | Very common | A virus in the nose and throat. It usually passes within a week with rest and fluids. | fever, cold, cough, sore throat, blocked nose, headache | 101
Influenza | Common | A virus that brings high fever and aching limbs. See a doctor when you are pregnant, old or short of breath. | fever, cough, body pain, headache, tiredness | 101, 206
Tension headache | Very common | A dull pain on both sides of the head, often after stress or little sleep. | headache, stress, sleeplessness, stiff neck |
Migraine | Common | Strong, throbbing headaches, often on one side, with a dislike of light and noise. | migraine, headache, headache + vomiting, blurred vision | MRI scan of the head
Iron deficiency | Common | Too little iron for the blood. It makes people pale and tired. | tiredness, dizziness, hair loss, breathlessness | 101, 111
Underactive thyroid | Common | The thyroid gland makes too little hormone, and everything slows down. | tiredness, weight gain, hair loss, constipation, thyroid | 105
Diabetes | Common | The body cannot use sugar as it should. A blood test shows it. | always thirsty, frequent urination, slow wounds, high blood sugar, tiredness | 102, 103
Acid reflux | Very common | Acid of the stomach rises into the gullet, mostly after large or late meals. | acidity, stomach pain, bad breath |
Stomach infection | Very common | Germs in food or water upset the stomach. Drink plenty; see a doctor when there is blood or high fever. | diarrhoea, vomiting, stomach pain, fever | 101
Urinary infection | Common | Germs in the bladder. Antibiotics help; drink plenty. | burning urine, frequent urination, pelvic pain, fever | 110
Anxiety | Common | Worry that does not stop and that the body feels too. Talking about it helps. | anxiety, palpitations, sleeplessness, panic attacks |
Asthma | Common | Narrow airways that make breathing hard, often at night or with exercise. | wheezing, breathlessness, long cough, asthma | 101, Spirometry
Muscle strain | | Overworked muscles. Warmth and gentle movement help within days. | back pain, stiff neck, sprain, body pain |
`;

/** Younger people are children, who see a paediatrician and for whom the suggested lab tests are not meant. */
export const grownUpFrom = 12;

/** Illnesses that the checker asks about. */
export const pastIllnesses = [
  'Diabetes',
  'High blood pressure',
  'Asthma',
  'Heart disease',
  'Thyroid disease',
];
