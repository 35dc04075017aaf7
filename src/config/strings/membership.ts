/*
 * Supplies the texts of the Orvana membership: terms, questions and answers, the wording of an
 * upgrade, and the names of the benefits. Separate objects serve consultations, medicines and lab
 * tests, so a sentence can occur in more than one of them. The video links are assembled from the
 * asset host when this module is first loaded, so a host that changes later does not reach them.
 * Placeholders in braces are left for the caller to fill.
 */
import { settings } from '@/config/settings';

/**
 * Codes and texts stand side by side here: CARE_PLAN and EXPIRED_STATUS look like values to
 * compare with, whereas TnC and FAQ are shown to the user. Rewording is harmless only for the
 * latter. The terms and the answers cover some of the same ground, such as the right to change or
 * withdraw offers, so a new rule has to be checked against both lists. As an example of the
 * cashback answer, a purchase of ₹500 with a coupon of ₹100 earns cashback on ₹400.
 */
export const Orvana = {
  planName: 'ORVANA PLAN',
  CARE_PLAN: 'CARE_PLAN',
  ORVANAPlan: 'ORVANAPlan',
  DOC_ON_CALL: 'Doc on Call',
  orvanaBannerDefaultText: 'VELORAHUB’S PREMIUM HEALTHCARE PROGRAMME',
  TnC: [
    'The Orvana membership programme is run by Velorahub.',
    'The membership is valid from the day of purchase until the end of the period of your plan.',
    'Discounts apply only to what is bought through Velorahub while the membership is valid.',
    'What the membership offers differs between consultations, medicines and lab tests. The membership page lists it for your plan.',
    'The membership belongs to the mobile number with which it was bought and cannot be transferred.',
    'The benefits are activated 24 hours after the transaction that qualifies for the membership.',
    'By becoming a member you agree that Velorahub uses your personal data to run the programme.',
    'Members have to give their name, date of birth, gender and mobile number, and to keep them correct.',
    'Memberships are granted at the discretion of Velorahub.',
    'Velorahub may change these terms. Those on the membership page apply.',
    'Velorahub may withdraw offers of the programme at any time.',
    'Disputes about the programme are settled by arbitration.',
  ],
  FAQ: [
    {
      faqQuestion: 'What is Orvana?',
      faqAnswer:
        'Orvana is the membership programme of Velorahub. Members get discounts and cashback on consultations, medicines and lab tests.',
    },
    {
      faqQuestion: 'Which plans are there, and what do they cost?',
      faqAnswer:
        'The plans differ in how long they run. You see the months and the price of each before you choose one.',
    },
    {
      faqQuestion: 'How do I sign up?',
      faqAnswer:
        'Choose a plan and pay for it: on its own, or together with a consultation, medicines or lab tests.',
    },
    {
      faqQuestion: 'Why should I choose a longer plan?',
      faqAnswer: 'The longer a plan runs, the less you pay for each month.',
    },
    {
      faqQuestion: 'Can I pay for my membership with health credits?',
      faqAnswer:
        'Yes. If your health credits (HCs) cover the price of the plan, you can pay with them alone.',
    },
    {
      faqQuestion: 'How do I earn cashback?',
      faqAnswer:
        'You get a part of what you pay for consultations, medicines and lab tests back as health credits.',
    },
    {
      faqQuestion: 'When do I get my cashback?',
      faqAnswer: 'After your order has been delivered or your consultation or lab test has been completed.',
    },
    {
      faqQuestion: 'Why is my cashback lower than I expected?',
      faqAnswer:
        'Cashback is calculated on the amount that you pay. A coupon lowers that amount, and the cashback with it.',
    },
    {
      faqQuestion: 'How can I use my cashback?',
      faqAnswer: 'One health credit is worth ₹1 on your next purchase. The payment page shows your balance.',
    },
    {
      faqQuestion: 'What happens to my health credits when my membership ends?',
      faqAnswer: 'You can use them until the date that is shown with them.',
    },
    {
      faqQuestion: 'Can I cancel my membership?',
      faqAnswer:
        'Not in the application. Please open Need Help in My Account, and our team will tell you what is possible.',
    },
    {
      faqQuestion: 'Can the offers change?',
      faqAnswer:
        'Yes. Velorahub may change or withdraw offers of the programme. The page of your membership shows those that apply.',
    },
    {
      faqQuestion: 'Where do the benefits apply?',
      faqAnswer:
        'To consultations, medicines and lab tests that you book through Velorahub, also for the family members whose profiles you have added under your mobile number.',
    },
  ],
  video_links: [
    `${settings.hosts.assets}/videos/orvana-1`,
    `${settings.hosts.assets}/videos/orvana-2`,
    `${settings.hosts.assets}/videos/orvana-3`,
    `${settings.hosts.assets}/videos/orvana-4`,
  ],
  EXPIRED_STATUS: 'disabled',
} as const;

/**
 * Placeholders are single braces around a name, and the unit is part of the text, so pass the bare
 * number. With 250, '{credits}HC' becomes '250HC', while upgradeWithHC becomes 'UPGRADE WITH 250
 * HC'; upgradeWithPrice already has the rupee sign. upgradingWithHealthCreditsDesc is the same
 * sentence without an amount, for places where the number is shown apart or is not known.
 */
export const orvanaDoctors = {
  care: 'CARE',
  orvanaMemberPays: 'ORVANA member pays',
  orvanaPlanAddedToCart: 'Orvana plan successfully added to cart.',
  discountInfoReflectsOnCheckout: 'Discount and other information will be reflected at checkout.',
  forCareMembers: 'for CARE members',
  orvanaSavings: 'ORVANA discount of ₹{amount}',
  upgradeNow: 'UPGRADE NOW',
  orvanaMembershipPlans: 'Orvana Membership Plans',
  addToCart: 'ADD TO CART',
  consultOrvanaOfferDescription:
    'Enable Orvana membership to get the best offers on all transactions you make with us',
  getOrvanaMembershipOffersDescription:
    'Enable Orvana membership to get the best discounts, cashbacks, free delivery and more...',
  successfullyPurchashedOrvanaSubscription: 'Congrats! You have successfully upgraded to Orvana.',
  validTill: 'Valid till:',
  subscriptionID: 'Subscription ID',
  upgrade: 'UPGRADE',
  billTotal: 'BILL TOTAL',
  membershipPlan: 'Membership Plan',
  total: 'TOTAL',
  greatChoice: 'Great choice!',
  upgradingWithHealthCredits:
    'We are upgrading you to Orvana with your Health Credits to the amount of {credits}HC',
  upgradingWithHealthCreditsDesc: 'We are upgrading you to Orvana with your Health Credits',
  goAhead: 'SURE! GO AHEAD',
  useAnotherPaymentMethod: 'USE ANOTHER PAYMENT METHOD',
  membershipActivated: 'Orvana Membership Activated!',
  healthCreditsRemaining: 'Health Credits remaining',
  returnToHomepage: 'RETURN TO HOMEPAGE',
  availableHealthCredits: 'Available Health Credits',
  upgradeWithHC: 'UPGRADE WITH {hc} HC',
  upgradeWithPrice: 'UPGRADE WITH ₹{price}',
  orvanaCashback: 'ORVANA cashback upto {amount} HC',
} as const;

/**
 * modalDescription and enableOrvanaToGetBestOffers repeat, word for word,
 * getOrvanaMembershipOffersDescription and consultOrvanaOfferDescription of the doctors' texts.
 * Nothing links them, so a new wording has to be entered in both objects to keep the offers alike.
 */
export const orvanaPharmacy = {
  modalDescription:
    'Enable Orvana membership to get the best discounts, cashbacks, free delivery and more...',
  enabledOrvanaMembership: 'Orvana membership added',
  enableOrvanaToGetBestOffers:
    'Enable Orvana membership to get the best offers on all transactions you make with us',
  instantCashback: 'Instant Cashback',
  freeDelivery: 'Free Delivery',
} as const;

/**
 * The two lines go together: the first names the advantage, the second invites the user to join
 * for the order at hand.
 */
export const orvanaDiagnostics = {
  nonSubscribedText: 'Get extra cashback and discounts on lab tests and medicine orders',
  nonSubscribedSubText: 'Join Orvana and save on this order',
} as const;

/**
 * The key does not predict the value: DOCTOR_HELPLINE stands for 'Slashed Consults', and
 * DIGITALIZATION_PHR for 'DigitizationPHR'. Read the value through its key and do not derive one
 * from the other. 'Doc on Call' also appears as DOC_ON_CALL in Orvana, and the two have to stay
 * equal if code compares a benefit with either of them.
 */
export const orvanaMembershipBenefits = {
  PHARMA_CASHBACK: 'Pharma Cashback',
  FREE_DELIVERY: 'Free Delivery',
  DOCTOR_HELPLINE: 'Slashed Consults',
  DIAGNOSTICS_SAMPLE_COLLECTION: 'Diagnostic Collection',
  DIAGNOSTICS_DISCOUNT: 'Diagnostic Discounts',
  DOC_ON_CALL: 'Doc on Call',
  WELVIO: 'Welvio',
  ADVANCE_DIABETES: 'Advanced Diabetes',
  COVID_CARE: 'CovidCare',
  DIGITALIZATION_PHR: 'DigitizationPHR',
} as const;

export const SubscriptionFAQ = {
  heading: 'Subscription FAQs',
} as const;
