/*
 * Serves the plain information pages of the application, such as help, legal texts and
 * instructions, as HTML. Each page is a constant of headings and texts, and one table maps
 * addresses to these constants, several of which stand under two addresses. When a request comes
 * in, the page's sections become escaped cards, an optional raw foot follows, and webPage wraps
 * the whole. The scripts in the pages call a global function tell, which is not defined here and
 * must exist in the browser before they run.
 */
import type { Hono } from 'hono';
import { REFUND_TAKES } from '../core/refunds.ts';
import { escaped, webPage } from '../programmes/webPage.ts';

/**
 * Both parts are plain text: bodyOf escapes them, so markup written here would show as characters
 * instead of taking effect.
 */
type Section = [heading: string, text: string];
/**
 * Unlike the sections, foot goes into the page unescaped, because it carries buttons and scripts.
 * Whatever is put into it must be escaped where it is built.
 */
type Page = { title: string; sections: Section[]; foot?: string };

/**
 * One object serves both /site/AboutUs and /pharmacy-site/about-us, so an edit changes both
 * addresses.
 */
const about: Page = {
  title: 'About Us',
  sections: [
    [
      'Care for the whole family',
      'One application for doctors, medicines, lab tests and health records, for you and everybody you look after.',
    ],
    [
      'This is a demonstration',
      'You are connected to a demonstration back end. Doctors, medicines, prices and results are made up, and nothing that you order will arrive.',
    ],
  ],
};

const contact: Page = {
  title: 'Contact Us',
  sections: [
    [
      'In the application',
      'Open your account and choose "Need Help" to write to us about an order or a booking.',
    ],
    [
      'In an emergency',
      'Do not wait for an answer here. Call your local emergency number or go to the nearest hospital.',
    ],
  ],
};

/**
 * The quoted labels are typed by hand, so nothing here notices when the application renames a
 * button.
 */
const faq: Page = {
  title: 'FAQs',
  sections: [
    [
      'How do I add somebody to my family?',
      'Open your account, choose "Manage Family Members" and then "ADD NEW PROFILE".',
    ],
    [
      'What is a UHID?',
      'The number under which the hospital keeps the records of one person. Everybody in your family has their own.',
    ],
    [
      'Why should I link UHIDs?',
      'If the hospital has registered you more than once, linking shows those records as yours. You can take the link off again at any time.',
    ],
    ['How do I log out?', 'Open your account and choose "Logout". Nothing of yours stays on the device.'],
  ],
};

const terms: Page = {
  title: 'Terms and Conditions',
  sections: [
    [
      'What this is',
      'A demonstration of the application. There is no contract: you buy nothing, you pay nothing, and no doctor answers.',
    ],
    [
      'Medical advice',
      'Nothing that you read here is medical advice. If you feel unwell, speak to a doctor; in an emergency call your local emergency number.',
    ],
    [
      'Your sign-in',
      'Keep one-time codes to yourself. Whoever has your phone and the code can see your records.',
    ],
  ],
};

const returns: Page = {
  title: 'Returns Policy',
  sections: [
    [
      'Medicines',
      'Open the order and choose to return it. The application says which items can go back and until when.',
    ],
    ['This is a demonstration', 'Nothing is delivered and no money is taken, so none is paid back either.'],
  ],
};

/**
 * The promise about memory rests on accounts being kept in a Map of the running process. Storing
 * them elsewhere would make this text untrue.
 */
const privacy: Page = {
  title: 'Privacy Policy',
  sections: [
    [
      'What is kept',
      'What you enter stays in the memory of the demonstration back end and is gone when that is restarted. Please enter no real health data.',
    ],
    [
      'On your device',
      'The application keeps your session, your carts and a few choices. Logging out removes all of them.',
    ],
    ['Who sees it', 'Only somebody who signs in with your mobile number.'],
  ],
};

/**
 * The duration comes from the refunds module, so this page cannot name another one than the code
 * that uses the same constant. It is filled in once, when the module loads.
 */
const refunds: Page = {
  title: 'Refund Policy',
  sections: [
    [
      'Consultations',
      'If you cancel before the doctor has begun, or the doctor does not come, you get back what you paid.',
    ],
    [
      'How it comes back',
      `Money goes back the way it came, and can take ${REFUND_TAKES}. Health Credits are back at once.`,
    ],
    ['This is a demonstration', 'No money is taken, so none is paid back.'],
  ],
};

const payLaterTerms: Page = {
  title: 'Terms of Paying Later',
  sections: [
    [
      'What you agree to',
      'The provider pays for you now, and you pay the provider back by the date that the application shows.',
    ],
    ['Your account', 'You can take the link to your account off again at any time under "Manage Payments".'],
    ['This is a demonstration', 'There is no provider and no credit: you will owe nothing.'],
  ],
};

const vaccinationDay: Page = {
  title: 'The Day of Your Vaccination',
  sections: [
    [
      'Before you leave',
      'Eat and drink as usual. If you have a fever, stay at home and cancel your booking.',
    ],
    [
      'At the site',
      'Show the code of your booking and your photo ID. Somebody looks after you for half an hour.',
    ],
    ['Afterwards', 'A sore arm and a slight fever are common and pass within two days.'],
  ],
};

/**
 * Goes through JSON.stringify into a click handler, so it can hold only values that JSON can
 * carry; a function or undefined would be dropped.
 */
const scanCall = {
  event: 'Radiology call to order cta clicked',
  data: {
    'CTA Phone Number': '040-0000 0000',
    'CTA Text': 'Call ${ctaPhoneNumber}',
    'CTA position': 'Bottom',
  },
};

/**
 * The JSON contains double quotes and the onclick attribute is enclosed in them, hence the call to
 * escaped. The browser decodes the attribute before running it, so tell receives an ordinary
 * object. The script below the button reports the view as soon as the page is parsed, without a
 * click.
 */
const radiology: Page = {
  title: 'Radiology',
  sections: [
    [
      'X-ray, ultrasound, CT and MRI',
      'These scans are made at our hospitals. Bring your prescription, earlier pictures and your photo ID.',
    ],
    [
      'Before a scan',
      'Tell the staff if you are or may be pregnant, or have metal or a pacemaker in your body.',
    ],
  ],
  foot: `<button onclick="tell(${escaped(JSON.stringify(scanCall))})">Call to book</button>
    <script>tell({ event: 'Diagnostic Radiology lead gen page viewed' })</script>`,
};

/** The addresses that the application's settings and its account page name. */
const pages: Record<string, Page> = {
  '/site/AboutUs': about,
  '/site/contact': contact,
  '/site/faq': faq,
  '/site/terms': terms,
  '/site/returns': returns,
  '/site/privacy': privacy,
  '/site/refund-policy': refunds,
  '/site/pay-later-terms': payLaterTerms,
  '/site/vaccination-instructions/': vaccinationDay,
  '/site/lab-tests/radiology': radiology,
  '/pharmacy-site/about-us': about,
  '/pharmacy-site/contact-us': contact,
  '/pharmacy-site/faq': faq,
  '/pharmacy-site/terms': terms,
  '/pharmacy-site/returns': returns,
  '/pharmacy-site/privacy-policy': privacy,
};

/**
 * The empty default keeps the word "undefined" off pages without a foot, and join('') keeps the
 * array's commas out. A page with two sections and no foot gives the style followed by two cards.
 */
const bodyOf = ({ sections, foot = '' }: Page) =>
  '<style>.card h2{margin:0 0 6px}.card p{margin:0}</style>' +
  sections
    .map(
      ([heading, text]) =>
        `<section class="card"><h2>${escaped(heading)}</h2><p>${escaped(text)}</p></section>`,
    )
    .join('') +
  foot;

export function sitePages(app: Hono) {
  // Each key is registered as it stands, including the slash that ends the vaccination address.
  // The last script is appended after webPage's result, so pageLoaded is told after a foot's own
  // event, as on the radiology page.
  for (const [path, page] of Object.entries(pages))
    app.get(path, (c) =>
      c.html(`${webPage(page.title, bodyOf(page))}<script>tell({ pageLoaded: true })</script>`),
    );
}
