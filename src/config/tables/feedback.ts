type FeedbackTable = Readonly<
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

export const TestsFeedBackData: FeedbackTable = {
  POOR: {
    question: 'What went wrong?',
    options: [
      'Wrong Report received',
      'Delayed Report generation',
      'Did not get the required time slot',
      'Inappropriate behaviour of pick up person',
      'Insufficient communication to customer',
      'Difficulty in finding the test while booking order',
      'Others',
    ],
  },
  OKAY: {
    question: 'What could have been improved?',
    options: [
      'Report generation time',
      "Sample Pick up person's training and punctuality",
      'Number of time slots to choose from',
      'Options of Tests to choose from',
      'Communication to customer',
      'Order Booking Process',
      'Others',
    ],
  },
  GOOD: {
    question: 'Thanks! What could make this a Great experience for you?',
    options: [
      'More tests to choose from',
      'Simpler booking process',
      'Quicker report generation time',
      'Better trained pick-up person',
      'More punctual pick-up person',
      'Others',
    ],
  },
  GREAT: {
    question: 'Thanks! What went well?',
    options: [
      'Booking experience',
      'Variety and options to choose from',
      'Timely sample pick-up',
      'Friendly and polite delivery person',
    ],
  },
};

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
