export const symptomChecker = {
  howItWorks: 'How it works ?',
  patientDetails: 'Patient Details',
  name: 'Name',
  age: 'Age',
  gender: 'Gender',
  selectAnotherMember: 'Select Another Member',
  typeSymptomOrChooseFromList: 'Type symptom here or choose from the list',
  addSelectedSymptom: 'ADD SELECTED SYMPTOMS',
  symptoms: 'Symptoms',
  noOtherSymptoms: 'NO OTHER SYMPTOMS',
  thanksForGivingAnswers:
    'Thanks {{name}}, for helping us with your answers.\n\nBelow is a summary of your symptoms.',
  restart: 'RESTART',
  consultDoctor: 'Consult Doctor',
  restartSymptomTrackerDiscription:
    'This will end your symptom tracking and you’ll have to start it again. Do you want to continue tracking your symptoms or go back?',
  symptomTracker: 'Symptom Tracker',
  addAnotherSymptom: 'ADD ANOTHER SYMPTOM',
  removeSelectionPlaceholder: 'Remove selection to type your own symptom',
  topSpecialities: 'Top Specialities',
  proceed: 'PROCEED',
  disclaimer: 'Disclaimer',
  possibleCauses: 'Possible Conditions',
  recommendedSpeciality: 'Suggested Specialities',
  recommendedTests: 'Suggested Lab Tests',
  bookTest: 'BOOK LAB TESTS',
  recommendedDoctor: 'Recommended doctors',
  restartAssessment: 'RESTART ASSESSMENT',
  reportedSymps: 'Reported Symptoms',
  proceedInfo:
    'Hi, we can help you discover what may be causing your symptoms. Please proceed with the symptom assessment.',
  medicalAssessmentText:
    'Hi, We request you to fill the following medical assessment, before 0’s speaks with you.',
  disclaimerText:
    'Noviq is intended to be used for understanding and tracking your reported symptoms and conditions that it has identified\u00a0as possible causes arising out of your symptoms. Noviq helps you take appropriate\u00a0action such as consulting a doctor, ordering common diagnostic tests as a preparation\u00a0for your doctor consultation etc.\u00a0Noviq is not intended to be used for the purpose of providing any counseling, diagnosis, and/or medical treatment whatsoever, nor does it substitute any counseling, diagnosis, and/or medical treatment by a registered medical practitioner.\u00a0',
  doctorConsultation: 'Doctor Consultation Suggested',
  medicalHistory: 'Medical History',
  systemReport: 'SYSTEM ASSESSMENT REPORT',
  symptomChecker: 'SYMPTOM CHECKER',
  downloadReportInfo: 'You may download the report for your reference.',
  downloadReport: 'DOWNLOAD REPORT',
  absent: 'Absent',
  present: 'Present',
  testUnavailable:
    'Unfortunately some suggested tests are not available online. Please contact your nearest Velora Hospital/Clinic to book this test.',
  reportPrepared:
    'Thank you 0. Based on the information shared by you, your medical report has been prepared.',
  labTestInfo:
    'The suggested lab tests below may not be directly related to your reported symptoms. However, due to your risk profile, the following preventive lab tests are recommended to you.',
  requireAdvice:
    'Your reported symptoms suggest that you may require prompt medical advice. Please consider seeking a doctor consultation to receive appropriate care.',
} as const;
