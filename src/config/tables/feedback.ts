/**
 * Maps each of four ratings to a follow-up question and its possible answers, once for
 * consultations and once for medicine orders. A screen picks the table by what was rated and the
 * entry by the rating: 'OKAY' after a consultation leads to 'What could have been improved?' and
 * six answers. Because the type is a `Record` over the four names, a table that lacks a rating or
 * adds an unknown one does not compile. The answers are plain strings without ids, so rewording
 * one also changes the value that a chosen answer carries.
 */
export type FeedbackTable = Readonly<
  Record<'POOR' | 'OKAY' | 'GOOD' | 'GREAT', { question: string; options: readonly string[] }>
>;

/** What a patient is asked after each rating, and the answers offered, in the order shown. */
export const ConsultFeedBackData: FeedbackTable = {
  POOR: {
    question: 'What went wrong?',
    options: [
      'Doctor did not ask enough questions',
      'Delay in starting consult',
      'Doctor replied late and kept me waiting',
      'Difficulty while using the application',
      'Doctor took a long time in sharing the prescription',
      'Doctor was impolite',
      'Doctor was in a hurry',
      'I could not find the doctor I was looking for',
      'Doctor was not available immediately',
      'I found better service on other portals',
      'I would prefer to see doctor in person at his clinic',
      'App-related issues (bandwidth/ payment errors)',
      'Others',
    ],
  },
  OKAY: {
    question: 'What could have been improved?',
    options: [
      'Doctor consultation experience',
      'Number of doctors to choose from',
      'Booking experience',
      'Chat/ Audio/ Video experience',
      'Experience with the Doctor’s Team',
      'Others',
    ],
  },
  GOOD: {
    question: 'Thanks! How can we make this a Great experience for you?',
    options: [
      'Improve doctor consultation experience',
      'Add more doctors to choose from ',
      'Simplify booking experience',
      'Improve Chat/ Audio/ Video experience',
      'Improve experience with the Doctor’s team',
      'Others',
    ],
  },
  GREAT: {
    question: 'What went well?',
    options: [
      'Doctor explained everything in detail',
      'Doctor was exceptionally knowledgeable',
      'Doctor was answering all my questions promptly',
      'Smooth Chat/ Audio/ Video experience',
      'Doctor was immediately available',
      'Others',
    ],
  },
};

/**
 * Asks the same four questions as `ConsultFeedBackData`, but they are written out again, so a new
 * wording must be made in both tables. Only the answers differ, and so does their number: 'POOR'
 * has eleven here and thirteen there, so a layout cannot count on a fixed length. In both tables
 * each list ends with 'Others', the choice for a patient whom no other answer fits; new answers
 * belong above it.
 */
export const MedicineFeedBackData: FeedbackTable = {
  POOR: {
    question: 'What went wrong?',
    options: [
      'Delivery person was impolite',
      'Packaging',
      'Delivery time',
      'Difficulty in using the App',
      'Medicine unavailability',
      'Comparatively better offers on other portals',
      'Payment-related issues on App',
      'Medicine delivered was nearing expiry date',
      'Incorrect medicines delivered',
      'Unvailability of some medicines',
      'Others',
    ],
  },
  OKAY: {
    question: 'What could have been improved?',
    options: [
      'Delivery time',
      'Medicine options to choose from ',
      'Ordering experience',
      'Better offers',
      'Better packaging',
      'Others',
    ],
  },
  GOOD: {
    question: 'Thanks! How can we make this a Great experience for you?',
    options: [
      'Add more medicines to choose from',
      'Simplify ordering experience',
      'Better offers',
      'Improve packaging',
      'Improve delivery time',
      'Others',
    ],
  },
  GREAT: {
    question: 'What went well?',
    options: [
      'Ordering experience',
      'Variety and options to choose from',
      'Delivery time',
      'Delivery person was friendly and polite',
      'Great offers and prices',
      'Others',
    ],
  },
};
