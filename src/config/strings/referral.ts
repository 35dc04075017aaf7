/**
 * Supplies the default wording of the referral programme, filled in two stages. Template literals
 * insert `brand` once, when the module loads, while names in single braces stay ordinary text
 * until a caller replaces them. One text can hold the same name twice, as `banerTextLineThree`
 * does with {currency}, so a replacement that stops at the first match leaves a raw name behind.
 * The conditions and questions are numbered from 1 by their place in the list: the first condition
 * gets id 1 and the twelfth id 12, and an entry inserted between them shifts every later id.
 */
const brand = 'Velorahub';

/**
 * The texts of the referral pages where the operator has set none. A name in braces is filled by the screen;
 * the odd spellings are the operator's field names.
 */
export const refAndEarn = {
  global: {
    refereeInitialsEarnAmount: '2000',
    currency: '₹',
    currencyName: 'HC',
    validUptoPurchase: '300',
    shareLinkMessage: `Save on medical bills like me!\nSign up on ${brand} app and get Flat ₹100 worth of health credits`,
  },
  referralMainBanner: {
    bannerTextLineOne: 'Refer & Earn up to {currency}{initialEarnAmount}',
    bannerTextLineTwo: 'Your friends get {currency}{initialEarnAmount} on signup',
    referralBannerImageURL: '',
  },
  shareReferrerLink: {
    banerTextLineOne: 'Refer & Earn',
    bannerTextLineTwo: '{currency}{initialEarnAmount}',
    banerTextLineThree:
      'Your friend get {currency}{initialEarnAmount} on signup & you get {currency}{initialEarnAmount} on their first order.',
    referViaText: 'Refer Via',
    howItWorks: {
      mainHeading: 'How it works?',
      pointOne: 'Invite your friend',
      pointTwo: 'Friend receives {currency}{referShareAmount} on signup',
      pointThree: 'You get {currency}{referShareAmount} on their first\ntransaction',
      pointThreeNote: 'Not valid for order below {currency}{validUptoPurchase}*',
    },
    termsAndCondition: 'Terms and Condition',
    faqs: 'FAQs',
    checkReward: 'Check Rewards',
    redeemNow: 'REDEEM NOW',
  },
  yourRewards: {
    totalEarningHeading: 'Earned {currencyName} : {earnedAmount}',
    claimedCard: {
      eligible: {
        youEarnedRefreePoints: 'You earned refree points on',
        firstTimeLogin: ' first time Login.',
      },
      notEligible: {
        useYourFirstTnc: 'Use code FIRST3 to get Flat 25% off ',
        firstThreeMedecineTransition: 'on your first 3 medicine transactions.',
      },
    },
    pendingCard: {
      signedUpPurchasePending: 'Signed up {signedUpDate}\nPurchase is Pending.',
      notEligibleForRewardMaxLimitReadched: 'Not eligible for reward, Max limit reached. Read TnC',
    },
    noReferralReward: {
      mainHeading: 'No referral rewards',
      subHeading: 'You have not invited your friends yet',
      buttonText: 'Refer Your Friend',
    },
    tabBarMenuName: { menuOne: 'Claimed', menuTwo: 'Pending' },
  },
  congratulationPage: {
    congratulations: 'Congratulations!',
    yourFriendGiftYou: 'Your friend gifted you',
    referrerAmountAndCurrencyName: '{earnedAmount} {currencyName}',
    willBeCreditSoon: 'Will be credited in a few mins*',
    subjectedToTnC: 'Subjected to TnC',
    redeemPoints: 'Redeem Points',
    whyChooseVelorahub: `Why choose ${brand}?`,
    deleiveryInHours: 'Medicines delivered in hours',
    consultDoctorIn15Minutes: 'Consult a doctor in 15 minutes',
    labTestAtHome: 'Lab tests at home',
    tncHeading: 'Terms & Conditions',
    termsAndCondition: [
      {
        id: '1',
        data: 'Max referrals allowed per person is 5 in a week, referrals above 5 will not be rewarded',
      },
      { id: '2', data: 'New accounts created from a same device will not be rewarded' },
    ],
  },
  refererTermsAndCondition: [
    `Referral credits can be redeemed only as discounts on the services of ${brand}.`,
    'You receive 100 health credits once the first medicine order of the friend whom you referred has been delivered and its return period of three days has passed, or once the report of their first lab test booking has been generated.',
    'Credits are given only when the order of your friend is worth at least ₹300.',
    'Only the first medicine order or lab test booking of your friend counts. Consultations do not count.',
    `For a friend who has already used a service of ${brand} you receive no referral credits.`,
    'When a person receives several referral links, only the first one counts.',
    `${brand} may change the value of the rewards at any time.`,
    `${brand} may cancel rewards at any time.`,
    `${brand} may block the use of rewards at any time.`,
    `${brand} may change or end the referral programme at any time.`,
    'Rewards cannot be transferred. They belong to the same user on the same device.',
    'At most 5 referrals in a week and 20 in a month are counted.',
  ].map((condition, index) => ({ id: index + 1, condition })),
  refererFAQs: [
    {
      question: 'Who is eligible for a referral reward?',
      answer: `Anyone who has never used a service of ${brand}.`,
    },
    { question: 'What is a health credit worth?', answer: 'One health credit is worth one rupee.' },
    {
      question: 'What do I earn for a referral?',
      answer:
        'You earn a fixed ₹100 in health credits, which you can redeem on all our services. This may change.',
    },
    { question: 'Do my rewards expire?', answer: 'Yes, after 30 days. This may change.' },
    {
      question: 'How much can I earn?',
      answer: 'You can earn up to 10,000 health credits by referring up to 100 friends.',
    },
    {
      question: 'Can I combine referral credits with other health credits?',
      answer: 'Yes, you can use both in one booking.',
    },
    { question: 'Can I give my rewards to somebody else?', answer: 'No, rewards cannot be given away.' },
  ].map((entry, index) => ({ id: index + 1, ...entry })),
};

/**
 * Here the rupee sign is part of the text and only the amount is a slot, so a `saveAmount` of 50
 * gives 'Save ₹50'; passing '₹50' would show the sign twice. This differs from the texts of
 * `refAndEarn`, where {currency} is a slot of its own next to the amount. There is no `as const`
 * on either object, so their values have the type string and a caller may assign other wording of
 * the same shape without a type error. Such an assignment changes the shared object for every
 * importer, so a copy is the better place for changed texts.
 */
export const referrerInnerBanner = {
  saveRupees: 'Save ₹{saveAmount}',
  onYourNextPurchase: 'on your next purchase!',
  save_now: 'SAVE NOW',
};
