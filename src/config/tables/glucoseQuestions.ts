/**
 * Defines what the glucose log asks, in two shapes: single questions in `dataEntry` and the fields
 * of one form in `submitValues`. Both offer their choices as `GlucoseChoice` entries built by
 * `choice`, which fills in the common defaults; spreads then add or override what is special. The
 * gap times are a single array used by both shapes, so a change to it, in the source or at run
 * time, shows in both.
 */
export type GlucoseChoice = {
  heading: string;
  subheading: string;
  /** An icon of the kit. */
  icon: string;
  /**
   * The short form of the answer, which can differ from the heading: 'Less than 30 minutes ago'
   * has the value '<30 mins'.
   */
  value: string;
  /**
   * True for the choice that lets the user type; here only the optional meal details set it.
   */
  hasTextField: boolean;
  /**
   * Set, like `isFasting`, only on gap times. On other choices both are undefined, which is not
   * the same as false in a strict comparison.
   */
  random?: boolean;
  isFasting?: boolean;
};

/**
 * The default for `value` applies when the argument is omitted or undefined, so `choice('Lunch',
 * 'bowlIcon')` has 'Lunch' as both heading and value. To give a subheading, a caller must pass the
 * value as well, since it comes first.
 */
const choice = (heading: string, icon: string, value = heading, subheading = ''): GlucoseChoice => ({
  heading,
  subheading,
  icon,
  value,
  hasTextField: false,
});

/**
 * These flags are spread after the result of `choice`, which does not set them, and mark the group
 * to which a gap time belongs.
 */
const afterMeal = { random: false, isFasting: false };
const afterFasting = { random: true, isFasting: true };

/**
 * Two groups of three that overlap in time: a gap of 20 minutes fits both '<30 mins' and '<2 hrs'.
 * The flags, not the duration, tell which group is meant, so the list has to be narrowed by them
 * before exactly one choice can fit.
 */
const gapTimes: GlucoseChoice[] = [
  { ...choice('Less than 30 minutes ago', 'noodleBowlIcon', '<30 mins'), ...afterMeal },
  { ...choice('Between 30 minutes and 2 hours', 'bowlIcon', '30 mins-2 hours'), ...afterMeal },
  { ...choice('More than 2 hours ago', 'burgerIcon', '>2 hours'), ...afterMeal },
  { ...choice('Less than 2 hours ago', 'noodleBowlIcon', '<2 hrs'), ...afterFasting },
  { ...choice('Between 2 hours and 8 hours', 'bowlIcon', '2-8 hrs'), ...afterFasting },
  { ...choice('Between 8 hours and 16 hours', 'burgerIcon', '8-16 hrs'), ...afterFasting },
];

/**
 * A step of the guided entry. Steps for which the user gives a date or a number have an empty text
 * as `answer` rather than a list, so check its form before looping over it.
 */
export type GlucoseQuestion = {
  id: number;
  question: string;
  topSubHeading: string;
  bottomSubHeading: string;
  /** Texts, except for the kinds of reading, whose text is a title and a description joined by a colon. */
  answer: string | string[] | { id: number; text: string }[];
  /**
   * Where present, it gives the answers with icons and longer wording. For the gap time, the
   * values of its first three choices equal the three texts in `answer`, while the fasting choices
   * have no counterpart there.
   */
  dropDownOptions?: GlucoseChoice[];
};

/**
 * A field of the single form. `isDropDown` does not promise any choices: the date and the time of
 * the prick set it, yet have an empty `options` list and no `dropDownOptions`, so test for these
 * before use.
 */
export type GlucoseField = {
  id: number;
  heading: string;
  isDropDown: boolean;
  options: string | string[];
  dropDownOptions?: GlucoseChoice[];
  /** Gap times of the remote settings, for readings that are not random. */
  dropDownOptionsNew?: GlucoseChoice[];
};

/** The questions of the glucose log: step by step for new users, as one form for returning ones. */
export const glucoseQuestions: {
  oldUserCount: number;
  /**
   * The titles before the colon in the first step are not the values used in the form: 'Morning
   * Fasting' here stands beside 'Fasting' there, so the two cannot be compared directly.
   */
  dataEntry: GlucoseQuestion[];
  /**
   * The ids do not run parallel to those of `dataEntry`. Its step 5 asks for time and date
   * together, while the form splits them into fields 5 and 6, so the glucose value is 6 there and
   * 7 here.
   */
  submitValues: GlucoseField[];
} = {
  /** Readings after which a user counts as returning. */
  oldUserCount: 3,
  dataEntry: [
    {
      id: 1,
      question: 'Select the type of reading',
      topSubHeading: '',
      bottomSubHeading: '',
      answer: [
        { id: 1, text: 'Morning Fasting:Testing in the morning before food or water' },
        { id: 2, text: 'Pre-Meal Reading:Testing just before your meal' },
        { id: 3, text: 'Post-Meal Reading:Testing after 1-2 hours of your meal' },
        { id: 4, text: 'Random Reading:Testing pre or post-workout, medication, or in case of symptoms' },
      ],
    },
    {
      id: 2,
      question: 'Select meal type',
      topSubHeading:
        'Depending on the time of the day, select the meal you last consumed or you are about to consume',
      bottomSubHeading: '',
      answer: ['Breakfast', 'Lunch', 'Dinner', 'Snacks'],
    },
    {
      id: 3,
      question: 'Describe the last meal you consumed',
      topSubHeading: '',
      bottomSubHeading: 'Enter meal details (for e.g. 2 wheat rotis/1 bowl dal/ lemon tea)',
      answer: ['Heavy Meal', 'Light Meal', 'Unhealthy Snack', 'Healthy Snack'],
    },
    {
      id: 4,
      question: 'Gap time from your last meal',
      topSubHeading: '',
      bottomSubHeading: '',
      answer: ['<30 mins', '30 mins-2 hours', '>2 hours'],
      dropDownOptions: gapTimes,
    },
    {
      id: 5,
      question: 'Select time and date of prick',
      topSubHeading: '',
      bottomSubHeading: '',
      answer: '',
    },
    {
      id: 6,
      question: 'What is your glucose value?',
      topSubHeading: '',
      bottomSubHeading: '',
      answer: '',
    },
  ],
  submitValues: [
    {
      id: 1,
      heading: 'Kind of Entry',
      isDropDown: true,
      options: ['Fasting', 'Pre-Meal', 'Post Meal', 'Random'],
      dropDownOptions: [
        choice('Morning Fasting Reading', 'sunIcon', 'Fasting', 'Before eating anything in the morning'),
        choice('Pre-Meal Reading', 'bowlIcon', 'Pre-Meal', 'Within an hour before a meal'),
        choice('Post-Meal Reading', 'noodleBowlIcon', 'Post Meal', 'Anytime after having a meal'),
        choice('Random Reading', 'moonIcon', 'Random', 'This reading is for odd timings and unsual symptoms'),
      ],
    },
    {
      id: 2,
      heading: 'Meal Type',
      isDropDown: true,
      options: ['Breakfast', 'Lunch', 'Dinner', 'Snacks'],
      dropDownOptions: [
        choice('Breakfast', 'sunIcon'),
        choice('Lunch', 'bowlIcon'),
        choice('Dinner', 'noodleBowlIcon'),
        choice('Snacks', 'moonIcon'),
      ],
    },
    {
      id: 3,
      heading: 'Meal Details',
      isDropDown: true,
      options: ['Heavy Meal', 'Light Meal', 'Unhealthy Snack', 'Healthy Snack'],
      dropDownOptions: [
        choice('Heavy Meal', 'noodleBowlIcon'),
        choice('Light Meal', 'bowlIcon'),
        choice('Unhealthy Snack', 'burgerIcon'),
        choice('Healthy Snack', 'vegetableBowlIcon'),
        { ...choice('Meal details (Optional)', '', '', 'Enter here'), hasTextField: true },
      ],
    },
    {
      id: 4,
      heading: 'Gap Time',
      isDropDown: true,
      options: ['<30 mins', 'Between 30 minutes and 2 hours', '>2 hours', '<2 hrs', '2-8 hrs', '8-16 hrs'],
      dropDownOptions: gapTimes,
    },
    { id: 5, heading: 'Date of Prick', isDropDown: true, options: [] },
    { id: 6, heading: 'Time of Prick', isDropDown: true, options: [] },
    { id: 7, heading: 'What is your glucose value?', isDropDown: false, options: '' },
  ],
};
