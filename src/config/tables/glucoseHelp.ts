/** What the fields of the glucose form mean. */
export const SMBG_SUBMIT_USER_INFO_MESSAGE = [
  {
    heading: 'Kind of Entry and Meal Type',
    description:
      'This is based on the time you are taking your glucose reading. Depending on the time of the day, your kind of meal will vary.',
  },
  {
    heading: 'Gap Time',
    description: 'Gap time is difference between the time of prick and time of your last meal',
  },
  {
    heading: 'Time and Date of Prick',
    description: 'This is the time and date of when you have taken your reading. ',
  },
  {
    heading: 'What is your Glucose Value?',
    description: 'Glucose value is the reading you get on the glucometer',
  },
];
