import { settings } from '@/config/settings';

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
      faqQuestion: 'How do I become a member?',
      faqAnswer:
        'Choose a plan on the membership page, or add it to your cart when you book a service, and pay for it.',
    },
    {
      faqQuestion: 'When does my membership start?',
      faqAnswer: 'As soon as your payment has been confirmed.',
    },
    {
      faqQuestion: 'Can my family use my membership?',
      faqAnswer:
        'Yes. The benefits apply to the family members whose profiles you have added under your mobile number.',
    },
    {
      faqQuestion: 'What are health credits?',
      faqAnswer:
        'Health credits (HCs) are the cashback that you earn. One health credit is worth ₹1 on your next purchase.',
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
      faqQuestion: 'Where can I see my health credits?',
      faqAnswer: 'The payment page shows your balance.',
    },
    {
      faqQuestion: 'Can I use a coupon together with my membership?',
      faqAnswer: 'That depends on the coupon. The cart tells you before you pay.',
    },
    {
      faqQuestion: 'How do I know when my membership ends?',
      faqAnswer: 'The date is shown on the membership page in My Account.',
    },
    {
      faqQuestion: 'How can I renew my membership?',
      faqAnswer: 'Open the membership page in My Account and choose a plan.',
    },
    {
      faqQuestion: 'What happens to my health credits when my membership ends?',
      faqAnswer: 'You can use them until the date that is shown with them.',
    },
    {
      faqQuestion: 'Whom can I ask if I need help?',
      faqAnswer: 'Please open Need Help in My Account. Our team will be happy to help you.',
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

export const orvanaPharmacy = {
  modalDescription:
    'Enable Orvana membership to get the best discounts, cashbacks, free delivery and more...',
  enabledOrvanaMembership: 'Orvana membership added',
  enableOrvanaToGetBestOffers:
    'Enable Orvana membership to get the best offers on all transactions you make with us',
  instantCashback: 'Instant Cashback',
  freeDelivery: 'Free Delivery',
} as const;

export const orvanaDiagnostics = {
  nonSubscribedText: 'Get extra cashback and discounts on lab tests and medicine orders',
  nonSubscribedSubText: 'Join Orvana and save on this order',
} as const;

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
