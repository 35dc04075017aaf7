/** The ways to pay, in the order in which the payment page shows them. */
export type MethodRow = {
  /** What the payment kit calls it: for UPI the package of the app. */
  code: string;
  name: string;
  icon: string;
  /** Used through an account that is linked to the user's. */
  linkable?: boolean;
  /** The account may belong to another mobile number than the user's. */
  editable?: boolean;
  upstream?: string;
  /** Linked by a code before it pays. */
  linksFirst?: boolean;
  outage?: 'DOWN' | 'FLUCTUATE';
  /** How it works on the bad day, where that is not told by its usual state. */
  badDay?: 'DOWN' | 'FLUCTUATE';
};

export const upiApps: MethodRow[] = [
  { code: 'com.google.android.apps.nbu.paisa.user', name: 'Google Pay', icon: 'contactless-payment' },
  { code: 'com.phonepe.app', name: 'PhonePe', icon: 'device-mobile', outage: 'DOWN' },
  { code: 'net.one97.paytm', name: 'Paytm', icon: 'wallet', outage: 'FLUCTUATE' },
  { code: 'in.org.npci.upiapp', name: 'BHIM', icon: 'qr-code', outage: 'DOWN' },
  { code: 'in.monthend.upi', name: 'Monthend', icon: 'hand-coins' },
];

export const cardBrands: MethodRow[] = [
  { code: 'VISA', name: 'Visa', icon: 'credit-card' },
  { code: 'MASTERCARD', name: 'Mastercard', icon: 'credit-card' },
  { code: 'RUPAY', name: 'RuPay', icon: 'credit-card' },
  { code: 'AMEX', name: 'American Express', icon: 'credit-card' },
  { code: 'MAESTRO', name: 'Maestro', icon: 'credit-card' },
  { code: 'DINERS', name: 'Diners Club', icon: 'credit-card' },
];

export const wallets: MethodRow[] = [
  { code: 'AMAZONPAY', name: 'Amazon Pay', icon: 'shopping-bag', linkable: true },
  {
    code: 'PAYTM',
    name: 'Paytm',
    icon: 'wallet',
    linkable: true,
    editable: true,
    outage: 'FLUCTUATE',
  },
  { code: 'PHONEPE', name: 'PhonePe', icon: 'device-mobile' },
];

export const payLater: MethodRow[] = [
  { code: 'SIMPL', name: 'Simpl', icon: 'hand-coins', linkable: true, upstream: 'CONSUMER_FINANCE' },
  {
    code: 'LAZYPAY',
    name: 'LazyPay',
    icon: 'clock-countdown',
    linkable: true,
    upstream: 'WALLET',
    linksFirst: true,
  },
  {
    code: 'PAYTM_POSTPAID',
    name: 'Paytm Postpaid',
    icon: 'wallet',
    linkable: true,
    editable: true,
    upstream: 'WALLET',
    linksFirst: true,
  },
  { code: 'MONTHEND', name: 'Monthend', icon: 'hand-coins', linkable: true, outage: 'FLUCTUATE' },
];

/** The first are shown on the payment page itself. */
export const banks: (MethodRow & { cardCode: string })[] = [
  { code: 'NB_VARA', cardCode: 'JP_VARA', name: 'Vara Bank', icon: 'bank' },
  { code: 'NB_DECCAN', cardCode: 'JP_DECCAN', name: 'Deccan Bank', icon: 'bank' },
  { code: 'NB_COASTAL', cardCode: 'JP_COASTAL', name: 'Coastal Bank', icon: 'bank', outage: 'FLUCTUATE' },
  { code: 'NB_HIMALAYA', cardCode: 'JP_HIMALAYA', name: 'Himalaya Bank', icon: 'bank' },
  { code: 'NB_MALABAR', cardCode: 'JP_MALABAR', name: 'Malabar Bank', icon: 'bank' },
  { code: 'NB_SUNRISE', cardCode: 'JP_SUNRISE', name: 'Sunrise Bank', icon: 'bank', outage: 'FLUCTUATE' },
  { code: 'NB_GANGES', cardCode: 'JP_GANGES', name: 'Ganges Bank', icon: 'bank', outage: 'DOWN' },
  { code: 'NB_PEOPLES', cardCode: 'JP_PEOPLES', name: "People's Bank", icon: 'bank' },
];
export const featuredBanks = 4;

export const rewards: MethodRow[] = [
  { code: 'TWID', name: 'Reward Points', icon: 'coins', badDay: 'FLUCTUATE' },
];
export const cred: MethodRow[] = [{ code: 'CRED', name: 'CRED Pay', icon: 'credit-card', badDay: 'DOWN' }];

export type PaymentOfferRow = {
  id: string;
  code: string;
  title: string;
  description: string;
  terms: string[];
  sponsor: string;
  type: 'UPI' | 'CARD' | 'WALLET' | 'PAY_LATER' | 'REWARD' | 'CRED';
  /** Methods that the offer is for; empty when it is for every method of its type. */
  methods: string[];
  from: number;
  share: number;
  most: number;
  /** The sponsor pays it back later. */
  cashback?: boolean;
};

export const paymentOffers: PaymentOfferRow[] = [
  {
    id: 'offer-visa-10',
    code: 'VISA10',
    title: '10% off with Visa cards',
    description: 'Up to ₹150 off when you pay ₹500 or more with a Visa card.',
    terms: ['Valid for payments from ₹500', 'The most that is taken off is ₹150', 'Once for each payment'],
    sponsor: 'visa',
    type: 'CARD',
    methods: ['VISA'],
    from: 500,
    share: 0.1,
    most: 150,
  },
  {
    id: 'offer-amazonpay-60',
    code: 'WALLET60',
    title: '₹60 cashback with Amazon Pay',
    description: 'Cashback of 10%, up to ₹60, on payments from ₹300.',
    terms: ['Valid for payments from ₹300', 'Your wallet shows the cashback within 3 days'],
    sponsor: 'amazonpay',
    type: 'WALLET',
    methods: ['AMAZONPAY'],
    from: 300,
    share: 0.1,
    most: 60,
    cashback: true,
  },
  {
    id: 'offer-upi-25',
    code: 'UPI25',
    title: 'Cashback with UPI',
    description: 'Cashback of 5%, up to ₹25, on payments from ₹200 with any UPI app.',
    terms: ['Valid for payments from ₹200', 'The UPI app pays the cashback'],
    sponsor: 'upi',
    type: 'UPI',
    methods: [],
    from: 200,
    share: 0.05,
    most: 25,
    cashback: true,
  },
  {
    id: 'offer-simpl-75',
    code: 'SIMPL75',
    title: '₹75 off when you pay later with Simpl',
    description: 'On payments from ₹1500.',
    terms: ['Valid for payments from ₹1500', 'Once for each payment'],
    sponsor: 'simpl',
    type: 'PAY_LATER',
    methods: ['SIMPL'],
    from: 1500,
    share: 0.05,
    most: 75,
  },
  {
    id: 'offer-rupay-75',
    code: 'RUPAY75',
    title: 'Cashback with RuPay cards',
    description: 'Cashback of 5%, up to ₹75, on payments from ₹200 with a RuPay card.',
    terms: ['Valid for payments from ₹200', 'Your bank pays the cashback'],
    sponsor: 'rupay',
    type: 'CARD',
    methods: ['RUPAY'],
    from: 200,
    share: 0.05,
    most: 75,
    cashback: true,
  },
  {
    id: 'offer-points-5',
    code: 'POINTS5',
    title: '5% of your points back',
    description: 'On payments from ₹50 with reward points.',
    terms: ['Valid for payments from ₹50', 'The points are back within 3 days'],
    sponsor: 'points',
    type: 'REWARD',
    methods: ['TWID'],
    from: 50,
    share: 0.05,
    most: 10,
    cashback: true,
  },
  {
    id: 'offer-cred-20',
    code: 'CRED20',
    title: 'Cashback with CRED',
    description: 'Cashback of 5%, up to ₹20, on payments from ₹100 with CRED.',
    terms: ['Valid for payments from ₹100', 'CRED pays the cashback'],
    sponsor: 'cred',
    type: 'CRED',
    methods: [],
    from: 100,
    share: 0.05,
    most: 20,
    cashback: true,
  },
];

/**
 * Gift vouchers that anybody can try, each account with balances of its own. Columns: number, PIN, balance, days
 * until it expires, use.
 */
export const voucherRows: [number: string, pin: string, balance: number, days: number, use: string][] = [
  ['6001000000000001', '100001', 250, 200, 'reusable'],
  ['6001000000000002', '100002', 5000, 200, 'reusable'],
  ['6001000000000003', '100003', 1000, 200, 'single'],
  ['6001000000000004', '100004', 500, -10, 'reusable'],
  ['6001000000000005', '100005', 300, 200, 'spent'],
  ['6001000000000006', '100006', 0.5, 200, 'reusable'],
];
