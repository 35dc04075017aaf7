/*
 * Serves simple web pages with health articles and programmes from one table. Each key of the
 * table is a route and each value holds the title, the paragraphs and the links of its page.
 * healthPages registers the routes, and on a request bodyOf turns the entry into HTML that webPage
 * wraps. A new page needs just a new entry, and the pages lead to each other by the same paths
 * that serve as keys.
 */
import type { Hono } from 'hono';
import { escaped, webPage } from '../programmes/webPage.ts';

/**
 * Each string in `text` becomes a paragraph of its own. A page without `links` ends after its
 * paragraphs.
 */
type Page = { title: string; text: string[]; links?: [path: string, text: string][] };

/**
 * Shared by many entries below, so a change of this path or label reaches all of them at once.
 */
const doctor: [string, string] = ['/site/blog?redirectTo=doctor', 'Speak to a doctor'];
const home: [string, string] = ['/site/', 'Back to the application'];
/**
 * The title has to be encoded because it stands in a query: "Sleep better tonight" becomes
 * "Sleep%20better%20tonight". The full address does not begin with a slash, and bodyOf tells by
 * this that it leads to another site.
 */
const share = (title: string): [string, string] => [
  `https://api.whatsapp.com/send?text=${encodeURIComponent(title)}`,
  'Share by WhatsApp',
];

/** Articles and programmes that the application opens from its first page. */
const pages: Record<string, Page> = {
  '/site/blog': {
    title: 'Health blog',
    text: ['What helps to stay well, in a few minutes each.'],
    links: [
      ['/site/blog/sleep', 'Sleep better tonight'],
      ['/site/blog/blood-pressure', 'Measure your blood pressure at home'],
      ['/site/blog/covid19-vaccines', 'Vaccination against Covid-19'],
      doctor,
    ],
  },
  '/site/blog/sleep': {
    title: 'Sleep better tonight',
    text: [
      'Go to bed and get up at the same time every day, also at weekends.',
      'Keep the bedroom dark, quiet and cool, and leave the telephone outside.',
      'Drink no coffee or tea in the six hours before.',
      'If you sleep badly for more than a month, speak to a doctor.',
    ],
    links: [doctor, share('Sleep better tonight')],
  },
  '/site/blog/blood-pressure': {
    title: 'Measure your blood pressure at home',
    text: [
      'Sit quietly for five minutes, with your back supported and both feet on the floor.',
      'Keep the cuff at the height of your heart and do not talk.',
      'Measure twice, a minute apart, and write both values down.',
      'Call your local emergency number if you have chest pain, are short of breath or cannot speak clearly.',
    ],
    links: [doctor],
  },
  '/site/blog/covid19-vaccines': {
    title: 'Vaccination against Covid-19',
    text: [
      'A vaccination lowers the risk of falling seriously ill.',
      'A sore arm, tiredness or a light fever for a day or two are common afterwards.',
      'Tell the nurse about allergies, and about medicines that thin your blood.',
      'Ask your hospital when it vaccinates.',
    ],
    links: [doctor],
  },
  '/site/prescription-photo': {
    title: 'Take a picture of a prescription',
    text: [
      'Lay the prescription flat, in daylight and without shadows.',
      'Hold the telephone straight above it, so that all four corners are in the picture.',
      'Read it yourself before you send it: the name of the doctor, the date and each medicine.',
    ],
    links: [home],
  },
  '/site/covid19/cough-scan': {
    title: 'Check your risk level',
    text: [
      'A new cough, fever, or a loss of smell or taste can come from Covid-19. Only a test can tell.',
      'Stay away from others until you know, and wear a mask when you cannot.',
      'Call your local emergency number if it is hard to breathe, if your chest hurts or if your lips turn blue.',
    ],
    links: [doctor],
  },
  '/site/covid19/korvix': {
    title: 'The Korvix programme',
    text: ['Tests, advice by telephone and care at home, for families in which somebody has Covid-19.'],
    links: [doctor],
  },
  '/site/partners/vara': {
    title: 'VARA HealthyLife',
    text: ['Customers of the partner bank speak to a doctor by telephone and pay less for lab tests.'],
    links: [home],
  },
  '/site/welvio': {
    title: 'Welvio health check',
    text: [
      'A few questions about how you eat, sleep and move tell which tests are worth your while.',
      'Go through the answers with a doctor: questions alone find no illness.',
    ],
    links: [doctor],
  },
  '/site/voz-health-week': {
    title: 'Health week',
    text: ['Seven days, seven small habits. Begin with a walk of twenty minutes today.'],
    links: [['/site/voz-health-week/day-2', 'See the second day']],
  },
  '/site/voz-health-week/day-2': {
    title: 'Health week: day two',
    text: ['Drink a glass of water before each meal.'],
    links: [['/site/voz-health-week', 'Back to the first day']],
  },
  '/pharmacy-site/deal/:id': {
    title: 'Deal of the week',
    text: ['Vitamins and minerals cost less until Sunday. The price in the cart counts.'],
    links: [['/pharmacy-site/medicine', 'See the medicines']],
  },
  '/pharmacy-site/medicine': { title: 'Medicines', text: ['Order them in the application.'] },
};

/**
 * Makes a whole link look like a card instead of underlined text. It travels with the body, so it
 * reaches these pages alone.
 */
const linkStyle = '<style>a.card{display:block;color:inherit;font-weight:600;text-decoration:none}</style>';

/**
 * Joins the style, the paragraphs and the links, in this order. The default for `links` lets the
 * map below run for a page that has none.
 */
const bodyOf = ({ text, links = [] }: Page) =>
  linkStyle +
  text.map((line) => `<p>${escaped(line)}</p>`).join('') +
  links
    .map(([path, name]) => {
      // What leads to another site would stay empty within the application's page in a browser.
      const target = path.startsWith('/') ? '' : ' target="_blank" rel="noopener"';
      // The path goes in as it stands in the table, while the name passes through escaped. For
      // "/site/blog/sleep" the target is empty and the page opens in place.
      return `<a class="card" href="${path}"${target}>${escaped(name)}</a>`;
    })
    .join('');

/**
 * Must run once for the app, before it takes requests for these paths.
 */
export function healthPages(app: Hono) {
  // The keys are route patterns, not plain addresses: "/pharmacy-site/deal/:id" answers for
  // "vitamins" as for another id, with the same page, since the id is not read. Each turn of the
  // loop has its own `page`, which the handler keeps for later requests.
  for (const [path, page] of Object.entries(pages))
    app.get(path, (c) => c.html(webPage(page.title, bodyOf(page))));
}
