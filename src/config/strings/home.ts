/**
 * Holds the greeting, the buttons and the sample cards of the start page, as plain data that a
 * screen can loop over. The entries of arrayTest carry an id that must stay unique among them, and
 * an image that is a short name, neither a path nor a link. In startDoctor the numbers of doctors
 * and patients are strings such as '12', so they have to be converted before adding or sorting.
 */
export const home = {
  hi: 'hi',
  description: 'How can we help you?',
  consult_doctor: 'CONSULT A DOCTOR',
  start_doctor_title: 'Your doctor’s programmes',
  doctors_label: 'Doctors',
  patients_enrolled_label: 'Patients Enrolled',
  need_help: 'Need Help?',
  book_appointment: 'BOOK AN APPOINTMENT',
  book_appointment_question: 'Want to book an appointment?',
  search_not_available: 'No Results Found',
  arrayTest: [
    {
      id: 1,
      title: 'Are you looking for a particular doctor?',
      descripiton: 'FIND SPECIALIST',
      image: 'doctor',
    },
    { id: 2, title: 'Do you want to buy some medicines?', descripiton: 'FIND MEDICINE', image: 'medicine' },
    { id: 3, title: 'Do you want to get some tests done?', descripiton: 'BOOK A TEST', image: 'test' },
  ],
  startDoctor: [
    { name: 'Dr. Meera Nair', status: 'AVAILABLE', Program: 'Healthy Heart', doctors: '12', Patients: '150' },
    {
      name: 'Dr. Arjun Rao',
      status: 'AVAILABLE',
      Program: 'Living with Diabetes',
      doctors: '9',
      Patients: '210',
    },
    {
      name: 'Dr. Kavita Shah',
      status: 'AVAILABLE',
      Program: 'Mother and Child',
      doctors: '15',
      Patients: '180',
    },
  ],
  welcome_popup: {
    title: 'Congratulations! :)',
    description:
      'Welcome to Velorahub. You can now consult doctors, order medicines and book lab tests for yourself and your family.',
    cta_label: 'OK, GOT IT',
  },
} as const;
