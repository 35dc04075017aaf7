import type { FeedbackTable } from './feedback';

/** Apart from the others, since it is a setting, which every start of the application reads. */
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
