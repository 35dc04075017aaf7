/**
 * Provides the wording for finding a doctor and choosing how to consult, together with the filter
 * options and the content of a start page. Apart from one list whose ids are computed at load
 * time, these are constants. Several texts hold placeholders that are still in them when they are
 * read, so the caller has to fill them before showing them. 'Matching Specialities - ' ends in a
 * separator because something is meant to follow it.
 */
export const consultation = {
  viewAll: 'View all',
  offerExpired: 'Offer Expired',
  view: 'VIEW',
  tapToContinueExploring: 'Tap to continue exploring',
  specialities: 'SPECIALITIES',
  otherSpecialities: 'Other Specialities',
  matchingSpecialities: 'Matching Specialities - ',
  topSpecialities: 'Top Specialities',
  consultSearchBarTitle: 'Search Doctors, Specialities or Symptoms',
  searchResultNotFound: 'Sorry, we couldn’t find what you are looking for :(',
  viewMyPackages: 'VIEW MY PACKAGES',
  symptomCheckerDescription: 'Start the symptom checker, understand your condition and find a doctor.',
  findDoctor: 'FIND A DOCTOR',
  getDirections: 'GET DIRECTIONS',
  reqOnlineConsult: 'Request Video Consult',
  reqHospitalVisit: 'Request Hospital Visit',
  reqAppointment: 'Request Appointment',
} as const;

/**
 * Two placeholder styles are in use: {0} is filled by position, {{doctor}} by name, so a
 * replacement written for one leaves the other on the screen. follow_up_chat_days_text filled with
 * 7 gives 'Follow Up via text - valid for 7 days', which is what the last points of online and
 * inperson say as fixed text; those two do not follow when a doctor grants another number of days.
 * follow_up_chat_message starts in lower case because it continues a sentence begun elsewhere.
 */
export const consultType = {
  mainHeading: 'How would you like to consult?',
  checkBoxText: 'I have consulted with {0} before',
  online: {
    heading: 'In-App AUDIO/VIDEO',
    question: 'How to consult via text/audio/video?',
    point1: 'Choose the doctor',
    point2: 'Book a slot',
    point3: 'Make payment',
    point4: 'Be present in the consult room within Velorahub app at the time of consult',
    point5: 'Speak to the doctor via video/audio/text',
    point6: 'Receive prescriptions instantly',
    point7: 'Follow Up via text - valid for 7 days',
  },
  inperson: {
    heading: 'HOSPITAL VISIT',
    question: 'How to consult at Hospital?',
    point1: 'Choose the doctor',
    point2: 'Book a slot',
    point3: 'Visit the doctor at Hospital/Clinic',
    point4: 'Make payment',
    point5: 'Receive prescriptions instantly',
    point6: 'Follow Up via text - valid for 7 days',
  },
  follow_up_chat_days_text: 'Follow Up via text - valid for {0} days',
  follow_up_chat_message:
    'is available for a minimum of {0} days for free follow-up chat post consultation. The same may be increased based on the doctor’s discretion.',
  chatDisabledHeader:
    'Free follow up chat days with the doctor are over. Please book a new appointment for consulting with {0} again!',
  availableForInAppConsultsOnly:
    'Due to the current situation, {{doctor}} is available only for In-App Consults',
} as const;

/**
 * The values are shown to users but also tell the tabs apart, so code that compares them should
 * use these constants and not retyped text.
 */
export const consultModeTab = {
  CONSULT_ONLINE: 'Consult Online',
  MEET_IN_PERSON: 'Meet In Person',
  VIDEO_CONSULT: 'Video Consult',
  HOSPITAL_VISIT: 'Hospital Visit',
} as const;

/**
 * Some labels contain a line break that splits them over two lines. In filter_data each entry
 * pairs a label with its options, and the options are display strings: a range such as '501 -
 * 1000' has to be parsed before it can be compared with a fee. The const assertion makes the
 * arrays readonly, so code that sorts or extends them needs a copy.
 */
export const doctor_search_listing = {
  pleaseWait: 'Please Wait!',
  lookingForBestDoctors: 'We are looking for the\nbest doctors for you :)',
  consultBest: 'Consult with the best {0}',
  sortby: 'Sort by',
  near: 'Nearby',
  avaliablity: 'Availability',
  online: 'Online\nConsults',
  inperson: 'In-Person\nConsults',
  location: 'Location',
  filter_data: [
    { label: 'City', options: ['Hyderabad', 'Chennai'] },
    { label: 'Experience In Years', options: ['0 - 5', '6 - 10', '11 - 15', '15+'] },
    { label: 'Availability', options: ['Now', 'Today', 'Tomorrow', 'Next 3 Days'] },
    { label: 'Fees In Rupees', options: ['100 - 500', '501 - 1000', '1000+'] },
    { label: 'Gender', options: ['Male', 'Female'] },
    {
      label: 'Language',
      options: [
        'Hindi',
        'English',
        'Telugu',
        'Punjabi',
        'Bengali',
        'Marathi',
        'Urdu',
        'Gujarati',
        'Tamil',
        'Kannada',
        'Oriya',
        'Persian',
      ],
    },
  ],
} as const;

/**
 * The three points follow the course of a request: sending it, what to do if no appointment can be
 * made, and what arrives after confirmation. The double line break in point1 leaves an empty line
 * between its two paragraphs.
 */
export const BORJourney = {
  point1:
    'Register your Request through the Form.\n\nIf request is accepted, we will contact you for the Appointment booking and Payment.',
  point2: 'If Appointment can not be booked, you can book another doctor',
  point3: 'After Confirmation, you will receive the Booking Details on the Velorahub App/Web',
} as const;

export const askVelora = {
  mobileNumber: 'Mobile Number',
  emailId: 'Email ID',
  patientName: 'Patient Name',
  reqCallBack: 'REQUEST CALL BACK',
  callToBook: 'CALL TO BOOK',
  submitSuccess: 'Submitted successfully',
  quickBook: 'QUICK BOOK',
} as const;

/**
 * The ids come from the position in the list, starting at 1: 'General Physician' gets 1 and
 * 'Orthopaedics' gets 6. Inserting or reordering a name therefore renumbers those after it. The
 * const assertion does not reach through the map call, so these entries have plain string and
 * number types, unlike the literal ones under articles.
 */
export const consult_room = {
  specialities: [
    'General Physician',
    'Paediatrics',
    'Gynaecology',
    'Dermatology',
    'Cardiology',
    'Orthopaedics',
  ].map((name, index) => ({ image: '', name, id: index + 1 })),
  description: 'Hi! What would you like to do today?',
  things_to_do: {
    label: 'Things to do',
    data: [
      {
        title: 'Upload your health records',
        description: 'Your doctor can then see them during the consultation',
      },
      { title: 'Complete your profile', description: 'It helps us to find the right doctor for you' },
    ],
  },
  articles: {
    label: 'Articles for you',
    data: [
      { image: '', title: 'How much water do you need in a day?', link: '' },
      { image: '', title: 'Small steps to better sleep', link: '' },
      { image: '', title: 'When a fever needs a doctor', link: '' },
    ],
  },
} as const;
