/** What plans give. `action` and `type` are what the application knows a benefit's button by. */
export type BenefitRow = {
  /**
   * Each id begins with its group: orvana-, vara- or corporate-. That keeps rows apart which
   * describe the same thing, such as the three that end in doctor-on-call. The ids of varaPlans
   * and corporatePlan use the same prefixes, so a new id has to differ from those too.
   */
  id: string;
  /**
   * A short label, distinct within one list but not across them: "Consult" stands in both the
   * Orvana and the corporate list. To find a single row, use the id.
   */
  attribute: string;
  heading: string;
  /**
   * Free text, not derived from the other fields. Where it names a limit, as "twice a month"
   * beside uses: 2 in the corporate doctor-on-call row, both have to be changed together.
   */
  description: string;
  /** "null" where there is nothing to tap. */
  button: string;
  /**
   * Decides how action is to be read: REDIRECT goes with the name of a screen or a mailto address,
   * CALL_API with the name of a call, POP-UP with the name of a form, and WHATSAPP_OPEN_CHAT with
   * the number to write to. Mind the hyphen in POP-UP; the compiler rejects any spelling outside
   * this union.
   */
  type: 'REDIRECT' | 'CALL_API' | 'POP-UP' | 'WHATSAPP_OPEN_CHAT';
  /**
   * A plain string, so unlike type it is not checked by the compiler: a misspelt name still
   * builds. It is required, which is why the row with nothing to tap holds an empty text here.
   */
  action: string;
  /** The text with which the user begins a chat. */
  message?: string;
  icon: string;
  /** Uses in a month. */
  uses?: number;
  /** The name of the event that the application reports when the benefit is tapped. */
  event?: string;
  /** The page of the web site that an employer's benefit opens. */
  page?: string;
};

/**
 * Shared by the doctor-on-call row of each list, which therefore leaves out button, type and
 * action and gets them from the spread. "as const" is needed: without it type would widen to
 * string, and the rows would no longer fit the union in BenefitRow. The spread stands last in
 * those rows, so a button, type or action written above it would be overridden. The monthly limit
 * is not part of it, because it differs: 4 uses for Orvana, 2 in the other two lists.
 */
const call = { type: 'CALL_API', action: 'CALL_EXOTEL_API', button: 'CALL NOW' } as const;

/**
 * Shows the widest mix of types, and two rows use action in a special way. The chat row puts a
 * telephone number there and adds message as the opening text, while the mail row stays a REDIRECT
 * but carries a mailto address instead of a screen name. Whatever handles REDIRECT has to tell
 * these two kinds apart. No row here sets event or page, so readers must accept both as undefined.
 */
export const orvanaBenefits: BenefitRow[] = [
  {
    id: 'orvana-doctor-on-call',
    attribute: 'Doc on Call',
    heading: '24x7 doctor on call',
    description: 'A doctor calls you back within minutes, at any time of the day.',
    icon: 'phone-call',
    uses: 4,
    ...call,
  },
  {
    id: 'orvana-medicines',
    attribute: 'Pharmacy',
    heading: 'Cashback on medicines',
    description: '5% back as Health Credits and free delivery on every medicine order.',
    button: 'ORDER NOW',
    type: 'REDIRECT',
    action: 'PHARMACY_LANDING',
    icon: 'pill',
  },
  {
    id: 'orvana-consultations',
    attribute: 'Consult',
    heading: 'Lower prices with our doctors',
    description: '20% off consultations, or Health Credits back.',
    button: 'BOOK NOW',
    type: 'REDIRECT',
    action: 'SPECIALITY_LISTING',
    icon: 'stethoscope',
  },
  {
    id: 'orvana-tests',
    attribute: 'Diagnostics',
    heading: 'Lower prices for lab tests',
    description: 'Member prices on tests and packages, with collection at home.',
    button: 'BOOK NOW',
    type: 'REDIRECT',
    action: 'DIAGNOSTICS_LANDING',
    icon: 'test-tube',
  },
  {
    id: 'orvana-diabetes',
    attribute: 'Diabetes',
    heading: 'Diabetes care programme',
    description: 'Tell us about your diabetes, and our care team helps you to live well with it.',
    button: 'ENROL NOW',
    type: 'POP-UP',
    action: 'LEAD-FORM',
    icon: 'drop',
  },
  {
    id: 'orvana-free-consultation',
    attribute: 'Free consultation',
    heading: 'A free consultation',
    description: 'With select doctors, by coupon.',
    button: 'GET COUPON',
    type: 'REDIRECT',
    action: 'APPLY_ORVANA_COUPON',
    icon: 'ticket',
  },
  {
    id: 'orvana-chat',
    attribute: 'Care team',
    heading: 'Chat with our care team',
    description: 'For questions about your membership.',
    button: 'CHAT',
    type: 'WHATSAPP_OPEN_CHAT',
    action: '8000000000',
    message: 'Hello, I am an Orvana member.',
    icon: 'chat-circle-dots',
  },
  {
    id: 'orvana-mail',
    attribute: 'Second opinion',
    heading: 'A second opinion',
    description: 'Write to our specialists and attach your reports.',
    button: 'WRITE',
    type: 'REDIRECT',
    action: 'mailto:second-opinion@example.com',
    icon: 'envelope',
  },
];

/** Plans of the partner bank for its customers, from the first to the highest. */
export const varaPlans = [
  { id: 'vara-silver', name: 'SILVER+ PLAN', worth: '₹5,000', transactions: 500 },
  { id: 'vara-gold', name: 'GOLD+ PLAN', worth: '₹12,000', transactions: 25_000 },
  { id: 'vara-platinum', name: 'PLATINUM+ PLAN', worth: '₹38,000', transactions: 100_000 },
];

/**
 * The rows name no plan, so nothing here ties a benefit to silver, gold or platinum. Event names
 * cannot be worked out from the id or heading: vara-home-care reports VARACovidCareClick, so take
 * them from the row. They also separate rows that lead to the same place, as vara-records and
 * vara-vault both open PHR. The last two rows have no event. In vara-counter the button is the
 * word "null" as text, since the field must be a string; a test against the value null would not
 * catch it.
 */
export const varaBenefits: BenefitRow[] = [
  {
    id: 'vara-doctor-on-call',
    attribute: 'Doctor on call',
    heading: '24x7 doctor on call',
    description: 'Speak to a doctor by telephone at any time.',
    icon: 'phone-call',
    uses: 2,
    event: 'VARADocOnCallClick',
    ...call,
  },
  {
    id: 'vara-records',
    attribute: 'Health records',
    heading: 'Your health records in one place',
    description: 'Keep prescriptions and reports of the whole family.',
    button: 'OPEN',
    type: 'REDIRECT',
    action: 'PHR',
    icon: 'folder-open',
    event: 'VARADigitizationPHRClick',
  },
  {
    id: 'vara-tests',
    attribute: 'Lab tests',
    heading: 'Lab tests for less',
    description: 'Special prices for customers of the bank.',
    button: 'BOOK NOW',
    type: 'REDIRECT',
    action: 'DIAGNOSTICS_LANDING',
    icon: 'test-tube',
    event: 'VARADiagnosticClick',
  },
  {
    id: 'vara-dietitian',
    attribute: 'Dietitian',
    heading: 'Eat well',
    description: 'Our dietitians make a plan for you.',
    button: 'FIND A DIETITIAN',
    type: 'REDIRECT',
    action: 'DIETECIAN_LANDING',
    icon: 'fork-knife',
    event: 'VARADietitianClick',
  },
  {
    id: 'vara-home-care',
    attribute: 'Care at home',
    heading: 'Get well at home',
    description: 'Doctors, medicines and lab tests without leaving the house.',
    button: 'BEGIN',
    type: 'REDIRECT',
    action: 'HOME',
    icon: 'house',
    event: 'VARACovidCareClick',
  },
  {
    id: 'vara-concierge',
    attribute: 'Concierge',
    heading: 'Someone who sees to it',
    description: 'Write to us, and we arrange your visit to the hospital.',
    button: 'CHAT',
    type: 'WHATSAPP_OPEN_CHAT',
    action: '8000000000',
    message: 'Hello, I am a customer of the bank.',
    icon: 'chat-circle-dots',
    event: 'VARAConciergeClick',
  },
  {
    id: 'vara-vault',
    attribute: 'Documents',
    heading: 'A safe for your documents',
    description: 'Bills and insurances, always at hand.',
    button: 'KEEP A DOCUMENT',
    type: 'REDIRECT',
    action: 'PHR',
    icon: 'vault',
    event: 'VARADigitalVaultClick',
  },
  {
    id: 'vara-doctors',
    attribute: 'Doctors',
    heading: 'Doctors of all specialities',
    description: 'Online or in one of our hospitals.',
    button: 'FIND A DOCTOR',
    type: 'REDIRECT',
    action: 'DOC_LISTING_WITH_PAYROLL_DOCS_SELECTED',
    icon: 'stethoscope',
    event: 'VARA7000DoctorsClick',
  },
  {
    id: 'vara-health-check',
    attribute: 'Health check',
    heading: 'A free health check',
    description: 'Answer a few questions to find out how healthy you are.',
    button: 'CHECK NOW',
    type: 'REDIRECT',
    action: 'WELVIO',
    icon: 'heartbeat',
    event: 'VARAFreeMedClick',
  },
  {
    id: 'vara-orvana',
    attribute: 'Orvana',
    heading: 'More with Orvana',
    description: 'See what your Orvana membership adds to this plan.',
    button: 'SEE MORE',
    type: 'REDIRECT',
    action: 'MEMBERSHIP_DETAIL_ORVANA',
    icon: 'identification-card',
  },
  {
    id: 'vara-counter',
    attribute: 'Counter',
    heading: 'No waiting at the counter',
    description: 'Show your bank card in any of our hospitals.',
    button: 'null',
    type: 'REDIRECT',
    action: '',
    icon: 'ticket',
  },
];

/** Coupons for customers of the partner bank. */
export const varaCoupons = [{ coupon: 'MEDS10', message: '10% off medicines, up to ₹100' }];

/** An employer's package; staff claim it with an e-mail address of the company. */
export const corporatePlan = {
  group: 'EXAMPLE_INDUSTRIES',
  id: 'corporate-care',
  name: 'Corporate Care',
  domains: ['example.com', 'industries.example'],
  months: 12,
};

/**
 * Only the health week row sets page, and it still needs an action, since that field is required
 * of every row. Limits appear on two rows, 2 for the doctor's call and 4 for vaccinations; on the
 * others uses is undefined, which is not the same as 0. No row sets event.
 */
export const corporateBenefits: BenefitRow[] = [
  {
    id: 'corporate-doctor-on-call',
    attribute: 'Doctor on call',
    heading: 'A doctor calls you',
    description: 'At any time, twice a month.',
    icon: 'phone-call',
    uses: 2,
    ...call,
  },
  {
    id: 'corporate-consult',
    attribute: 'Consult',
    heading: 'Speak to a doctor',
    description: 'Online, at a time that suits you.',
    button: 'BOOK NOW',
    type: 'REDIRECT',
    action: 'SPECIALITY_LISTING',
    icon: 'stethoscope',
  },
  {
    id: 'corporate-vaccination',
    attribute: 'Vaccination',
    heading: 'Vaccinations for you and your family',
    description: 'Your employer pays for them.',
    button: 'BOOK NOW',
    type: 'REDIRECT',
    action: 'DEPENDENT_VACCINATION_REG',
    icon: 'syringe',
    uses: 4,
  },
  {
    id: 'corporate-health-check',
    attribute: 'Health check',
    heading: 'How healthy are you?',
    description: 'Answer a few questions to find out.',
    button: 'BEGIN',
    type: 'REDIRECT',
    action: 'WELVIO',
    icon: 'heartbeat',
  },
  {
    id: 'corporate-health-week',
    attribute: 'Health week',
    heading: 'Health week at work',
    description: 'Seven days, seven small habits.',
    button: 'JOIN',
    type: 'REDIRECT',
    action: 'HEALTH_WEEK',
    page: '/site/voz-health-week',
    icon: 'calendar-dots',
  },
];
