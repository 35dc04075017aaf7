import { settings } from '@/config/settings';

const enrolKeys =
  'LGCode=VELORAHUB&mc_id=velorahub&utm_source=velorahub&utm_medium=app&utm_campaign=membership';

/** Words and codes of the memberships that come with a bank account or an employer. */
export const Vara_values = {
  TnC: [
    'This programme is open to customers of VARA Bank.',
    'The mobile number and the date of birth of your Velorahub profile must match the records of VARA Bank.',
    'A membership is valid until the date that the membership page shows.',
    'The programme itself is valid for as long as Velorahub and VARA Bank offer it together.',
    'The membership has three tiers: Silver+, Gold+ and Platinum+.',
    'The membership page shows which tier you have.',
    'You reach a higher tier by what you spend on the Velorahub app. The membership page shows the amount.',
    'The benefits of each tier are listed on the membership page.',
    'The benefits are unlocked by a first single transaction on virtual consultations or pharmacy orders. The membership page shows the least amount.',
    'The benefits belong to you and cannot be transferred or exchanged for cash.',
    'By joining you agree that Velorahub and VARA Bank compare your mobile number and your date of birth.',
    'By joining you agree that Velorahub uses your personal data to run the programme.',
    'Velorahub and VARA Bank may change these terms. Those on the membership page apply.',
    'Velorahub and VARA Bank may change or end the programme at any time.',
    'Disputes about the programme are settled by arbitration.',
  ],
  REFERRAL_CODE: 'VARABANK',
  OTP_GENERATED_STATUS: 'OTP_GENERATED',
  OTP_NOT_GENERATED: 'OTP_NOT_GENERATED',
  NOT_VARA_CUSTOMER: 'NOT_VARA_CUSTOMER',
  ACTIVE_STATUS: 'active',
  INACTIVE_STATUS: 'inactive',
  DEFFERED_INACTIVE: 'deferred_inactive',
  SILVER_PLAN: 'SILVER+ PLAN',
  GOLD_PLAN: 'GOLD+ PLAN',
  PLATINUM_PLAN: 'PLATINUM+ PLAN',
  ENROLL_URL: `${settings.pages.bankAccount}?${enrolKeys}`,
  REDIRECT: 'REDIRECT',
  CALL_API: 'CALL_API',
  WHATSAPP_OPEN_CHAT: 'WHATSAPP_OPEN_CHAT',
  SPECIALITY_LISTING: 'SPECIALITY_LISTING',
  PHARMACY_LANDING: 'PHARMACY_LANDING',
  CONSULT_PACKAGE: 'CONSULT_PACKAGE',
  DIETECIAN_LANDING: 'DIETECIAN_LANDING',
  WELVIO: 'WELVIO',
  APPLY_ORVANA_COUPON: 'APPLY_ORVANA_COUPON',
  PHR: 'PHR',
  DOC_LISTING_WITH_PAYROLL_DOCS_SELECTED: 'DOC_LISTING_WITH_PAYROLL_DOCS_SELECTED',
  DIAGNOSTICS_LANDING: 'DIAGNOSTICS_LANDING',
  CALL_EXOTEL_API: 'CALL_EXOTEL_API',
  DIETICS_SPECIALITY_NAME: 'Dietetics',
  MEMBERSHIP_DETAIL: 'MEMBERSHIP_DETAIL',
  VARA_ERROR_MESSAGE:
    'Due to a technical glitch, we are unable to verify your details with VARA Bank right now. Please try again in sometime',
  NOT_VARA_CUSTOMER_MESSAGE:
    'If you are not an VARA Bank customer, you can become one by opening a Savings account with VARA Bank',
  VARA_CARD_CAPTION: 'Please ensure your Mobile no. and DOB with Velorahub match VARA Bank records',
  SAVINGS_ACCOUNT_CAPTION:
    'If you are not an VARA Bank customer, you can become one by opening a Savings account with VARA Bank',
  WEBENGAGE_EVENT_NAMES: {
    VARADocOnCallClick: 'VARADocOnCallClick',
    VARACovidCareClick: 'VARACovidCareClick',
    VARADigitizationPHRClick: 'VARADigitizationPHRClick',
    VARAConciergeClick: 'VARAConciergeClick',
    VARADietitianClick: 'VARADietitianClick',
    VARADiagnosticClick: 'VARADiagnosticClick',
    VARADigitalVaultClick: 'VARADigitalVaultClick',
    VARA7000DoctorsClick: 'VARA7000DoctorsClick',
    VARAFreeMedClick: 'VARAFreeMedClick',
  },
  ONE_TOUCH: 'ONE-TOUCH',
  UPGRADE_ORVANA: 'UPGRADE_ORVANA',
  MEMBERSHIP_DETAIL_ORVANA: 'MEMBERSHIP_DETAIL_ORVANA',
  ABSOLUTE_URL: 'ABSOLUTE_URL',
  WEB_VIEW: 'WEB_VIEW',
  MEDICINE_LISTING: 'MEDICINE_LISTING',
  ADVANCED_DIABETES: 'POP-UP',
  FILL_FORM: 'LEAD-FORM',
  DIABETES_CONSENT: {
    HEADING:
      'Our Team will reach out to you on call to activate the Free Trial of Advanced Diabetes Management.',
    SUBHEADING: 'Please confirm if you would like to go ahead.',
    CTA: 'CONFIRM',
  },
  ADVANCE_DIABETES_QUESTIONAIRE: {
    HEADING: 'THANK YOU  !!',
    SUBHEADING: 'In order to assist you in the best possible way, please answer these questions',
    QUESTIONAIRE: [
      {
        QUESTION: 'Q1. Which type of diabetes are you living with?',
        OPTIONS: [
          { key: 'Pre-Diabetes', value: 'Pre-Diabetes' },
          { key: 'Type-1-Diabetes', value: 'Type 1 Diabetes' },
          { key: 'Type-2-Diabetes', value: 'Type 2 Diabetes' },
          { key: 'Gestational-Diabetes', value: 'Gestational Diabetes' },
        ],
      },
      {
        QUESTION: 'Q2. For how many years have you lived with diabetes?',
        OPTIONS: [
          { key: 'lessThan2Years', value: 'Less than 2 years' },
          { key: 'between2-5Years', value: 'Between 2-5 years' },
          { key: 'between5-10Years', value: 'Between 5-10 years' },
          { key: 'over10Years', value: 'Over 10 Years' },
        ],
      },
    ],
    CTA: 'SUBMIT',
  },
} as const;
