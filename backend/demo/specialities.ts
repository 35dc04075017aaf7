/**
 * name | one doctor | several | what people call it | icon | degree | fee | symptoms | what it is about
 */
export const specialityRows = `
General Physician/ Internal Medicine | General Physician | General Physicians | Everyday health | stethoscope | MD (General Medicine) | 499 | fever, cold, cough, headache, body pain, tiredness | Fever, infections and everything that is not clear yet
Obstetrics & Gynaecology | Gynaecologist | Gynaecologists | Women's health | woman | MS (Obstetrics & Gynaecology) | 700 | irregular periods, pregnancy, white discharge, pelvic pain | Pregnancy, periods and women's health
Urology | Urologist | Urologists | Kidney stones and urinary health | urology | MCh (Urology) | 800 | burning urine, kidney stone, blood in urine, frequent urination | Kidney stones, prostate and urinary tract
Dermatology | Dermatologist | Dermatologists | Skin and hair | skin-cancer | MD (Dermatology) | 600 | acne, hair loss, skin rash, itching, dandruff | Skin, hair and nails
Paediatrics | Paediatrician | Paediatricians | Child health | pediatrics | MD (Paediatrics) | 600 | fever in children, vaccination, slow growth, colic | Care for babies, children and teenagers
Cardiology | Cardiologist | Cardiologists | Heart health | heart-organ | DM (Cardiology) | 900 | chest pain, high blood pressure, palpitations, breathlessness | Heart and blood pressure
Gastroenterology/ GI Medicine | Gastroenterologist | Gastroenterologists | Stomach and digestion | stomach | DM (Gastroenterology) | 850 | acidity, stomach pain, constipation, diarrhoea, vomiting | Stomach, liver and digestion
Orthopaedics | Orthopaedician | Orthopaedicians | Bones and joints | joints | MS (Orthopaedics) | 700 | back pain, knee pain, joint pain, fracture | Bones, joints and sports injuries
ENT | ENT Specialist | ENT Specialists | Ear, nose and throat | ear-nose-throat | MS (ENT) | 600 | ear pain, sore throat, blocked nose, hearing loss | Ear, nose, throat and sinuses
Ophthalmology | Ophthalmologist | Ophthalmologists | Eye health | eye | MS (Ophthalmology) | 600 | blurred vision, red eyes, watering eyes, eye pain | Eyes and eyesight
Dentistry | Dentist | Dentists | Teeth and gums | tooth | MDS | 400 | tooth pain, bleeding gums, bad breath, sensitive teeth | Teeth, gums and braces
Psychiatry | Psychiatrist | Psychiatrists | Mental health | mental-health | MD (Psychiatry) | 900 | anxiety, low mood, sleeplessness, panic attacks | Anxiety, low mood, sleep and addiction
Psychology | Psychologist | Psychologists | Counselling | psychology | MPhil (Clinical Psychology) | 800 | stress, grief, relationship problems, exam fear | Talking therapy and counselling
Neurology | Neurologist | Neurologists | Brain and nerves | neurology | DM (Neurology) | 950 | migraine, seizures, numbness, dizziness, tremor | Brain, nerves and headaches
Endocrinology | Endocrinologist | Endocrinologists | Hormones and thyroid | thyroid | DM (Endocrinology) | 850 | weight gain, thyroid, hair on the face, always thirsty | Thyroid and other hormones
Diabetology | Diabetologist | Diabetologists | Diabetes care | diabetes-measure | Fellowship in Diabetology | 600 | high blood sugar, always thirsty, slow wounds, frequent urination | Blood sugar and what follows from it
Pulmonology/ Respiratory Medicine | Pulmonologist | Pulmonologists | Lungs and breathing | lungs | MD (Respiratory Medicine) | 750 | asthma, long cough, wheezing, breathlessness | Asthma, allergies and the lungs
Nephrology | Nephrologist | Nephrologists | Kidney health | kidneys | DM (Nephrology) | 900 | swollen feet, foamy urine, kidney failure | Kidneys and dialysis
Oncology | Oncologist | Oncologists | Cancer care | oncology | DM (Medical Oncology) | 1100 | lump, weight loss, second opinion on cancer | Cancer care and second opinions
Rheumatology | Rheumatologist | Rheumatologists | Arthritis | rheumatology | DM (Rheumatology) | 900 | morning stiffness, swollen joints, gout | Arthritis and diseases of the immune system
General Surgery | General Surgeon | General Surgeons | Operations | general-surgery | MS (General Surgery) | 700 | hernia, piles, gallstones, appendix pain | Hernia, piles, gallbladder and other operations
Dietetics | Dietitian | Dietitians | Food and weight | nutrition | MSc (Clinical Nutrition) | 450 | weight loss, weight gain, diet for diabetes, food allergy | Eating for your weight and your health
Physiotherapy | Physiotherapist | Physiotherapists | Movement and exercise | orthotics | MPT | 400 | stiff neck, frozen shoulder, sprain, after an operation | Exercises against pain and after operations
Fertility | Fertility Specialist | Fertility Specialists | Having a baby | pregnant | Fellowship in Reproductive Medicine | 1000 | trouble getting pregnant, low sperm count, repeated miscarriage | Help for couples who want a child
Geriatrics | Geriatrician | Geriatricians | Health in old age | old-woman | MD (Geriatrics) | 700 | forgetfulness, falls, weakness in old age | Care for older people
`;

/** The identifiers that the application's settings name. */
export const specialityIds: Record<string, string> = {
  'General Physician/ Internal Medicine': '4145727e-e3a4-4219-814b-d0f10df9b2f1',
  Cardiology: 'bf0cc02f-1422-45e6-86ee-4ab2b35ffc02',
  'Gastroenterology/ GI Medicine': '3ea4faf5-05b2-4c58-8e00-f6ee71f4eb7d',
  Dermatology: 'e3ede210-b0bb-4100-919d-2086afdbe89e',
  'Obstetrics & Gynaecology': '22bd8220-327c-433f-a112-2a2f89216859',
  Paediatrics: '0735146e-bd51-4b7c-b7a1-234efc1b259d',
  Urology: '03457e8f-d8e2-4647-ae7a-16028f754df8',
};

/** procedure | speciality */
export const procedureRows = `
Knee Replacement | Orthopaedics
Hip Replacement | Orthopaedics
Cataract Surgery | Ophthalmology
Root Canal Treatment | Dentistry
Teeth Cleaning | Dentistry
Angiography | Cardiology
Endoscopy | Gastroenterology/ GI Medicine
Hernia Repair | General Surgery
Gallbladder Removal | General Surgery
Kidney Stone Removal | Urology
Dialysis | Nephrology
Hysterectomy | Obstetrics & Gynaecology
IVF | Fertility
Hair Transplant | Dermatology
Tonsil Removal | ENT
Vaccination | Paediatrics
`;
