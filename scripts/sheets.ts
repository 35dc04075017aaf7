/**
 * npm run sheets [-- GROUP ...]: pictures of the pages that people meet most, on a small phone, a phone long enough for
 * the whole page, and a tablet, side by side in dist/sheets.
 */
import { existsSync, readFileSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { createBackend } from '../backend/backend.ts';
import { backendAt, openRoute, signIn } from '../e2e/support.ts';
import { howToGetOne, openBrowser } from './browser.ts';
import { buildWeb } from './build.ts';
import { addWebFiles, listen } from './webServer.ts';

const folder = 'dist/sheets';
/**
 * The first size is the one that pages are opened and walked at; the others are just for pictures.
 * Widths must differ, as they tell the files of a page apart.
 */
const screens = [
  { width: 360, height: 640, perSheet: 5 },
  { width: 390, height: 1700, perSheet: 5 },
  { width: 768, height: 1024, perSheet: 4 },
];

/**
 * A step that waits for its page, so the groups below can be written as plain tables before a
 * browser exists.
 */
type Way = (page: Page) => Promise<unknown>;

const open =
  (route: string, params?: object): Way =>
  (page) =>
    openRoute(page, route, params);
const tab =
  (name: string): Way =>
  (page) =>
    page.getByRole('tab', { name, exact: true }).click();
/**
 * Hidden matches are skipped and the first visible one is taken, because Playwright refuses to
 * click when a locator matches several elements.
 */
const press =
  (what: string | RegExp): Way =>
  (page) =>
    page.getByText(what).locator('visible=true').first().click();
const pressId =
  (id: string | RegExp): Way =>
  (page) =>
    page.getByTestId(id).locator('visible=true').first().click();
const scroll: Way = async (page) => {
  // The wheel acts on what lies under the mouse, so it is first moved to the middle of the 360 ×
  // 640 screen.
  await page.mouse.move(180, 320);
  await page.mouse.wheel(0, 700);
};
const inTurn =
  (...ways: Way[]): Way =>
  async (page) => {
    // The pause lets a page settle before the next step looks for something on it. If a step
    // fails, the rest are skipped and the error goes to `walk`.
    for (const way of ways) {
      await way(page);
      await page.waitForTimeout(1500);
    }
  };

/** The ways from page to page, each group walked by a family of its own. */
const groups: Record<string, Record<string, Way>> = {
  home: {
    home: tab('Home'),
    'home below': scroll,
    account: open('MyAccount'),
    family: open('ManageProfile'),
    addresses: open('AddressBook'),
    notifications: open('NotificationScreen'),
    help: open('MobileHelp'),
    membership: open('MyMembership'),
    invitation: open('ShareReferLink'),
    transactions: open('MyPaymentsScreen'),
    transaction: pressId('button-transaction'),
    packages: open('ConsultPackageList'),
  },
  consultations: {
    consult: tab('Consult'),
    specialities: open('AllSpecialities'),
    doctors: open('DoctorSearchListing'),
    doctor: pressId(/^button-doctorCard-/),
    appointments: open('Consult'),
    'clinic visit': press('VIEW DETAILS'),
    'online consultation': inTurn(open('Consult'), press('Dr. Rahul Sen')),
    times: open('SlotSelection', {
      doctorId: '44a0a51b-7528-49ca-8dc5-30c78ed29740',
      consultModeSelected: 'Video Consult',
    }),
    checkout: press(/^proceed$/i),
    payment: inTurn(press(/^Asha/), press(/^PAY ₹/)),
    vaccinations: open('BookedVaccineScreen'),
  },
  medicines: {
    medicines: tab('Medicines'),
    search: open('MedicineSearch'),
    results: open('MedicineSearchListing', { searchText: 'whey' }),
    cart: inTurn(pressId(/^button-add-/), open('PharmacyCart')),
    review: press(/^review order$/i),
    product: inTurn(open('MedicineSearchListing', { searchText: 'metformin' }), pressId(/^button-product-/)),
    orders: open('YourOrdersScene'),
    order: pressId(/^button-order/),
    'buy again': open('MedicineBuyAgain'),
    carts: open('MedAndTestCart'),
    offers: open('SpecialOffersScreen'),
  },
  'tests and records': {
    tests: inTurn(tab('Tests'), (page) =>
      // The place for the samples is asked about once.
      pressId('button-cross')(page).catch(() => {}),
    ),
    'tests below': scroll,
    'test search': open('SearchTestScene'),
    test: open('TestDetails', { itemId: 2446 }),
    'test cart': inTurn(press(/^add to cart$/i), open('CartPage')),
    'test orders': open('YourOrdersTest'),
    records: open('HealthRecordsHome'),
    reports: open('TestReportScreen'),
    report: press('Complete Blood Count (CBC)'),
    prescriptions: open('ConsultRxScreen'),
    glucose: open('DTLandingScreen'),
    symptoms: open('SymptomTracker'),
  },
};

/**
 * Comes before the build, so that a machine without a browser is told at once.
 */
const browser = await openBrowser();
if (!browser) {
  console.error(howToGetOne);
  process.exit(1);
}
const app = createBackend();
await addWebFiles(app, await buildWeb());
const { url, close } = await listen(app, 0);
await mkdir(folder, { recursive: true });

const wanted = process.argv.slice(2);
/**
 * The group is not part of the name and the groups run side by side, so a page's name must be
 * unique across all groups.
 */
const pictureOf = (name: string, width: number) => `${folder}/${name}-${width}.png`;

async function walk(pages: Record<string, Way>, mobile: string) {
  // A context of its own keeps the sign-in and storage of one group apart from the others. Service
  // workers are blocked so that none can answer requests from a cache.
  const context = await browser!.newContext({ viewport: screens[0]!, serviceWorkers: 'block' });
  // Granted beforehand, as nobody is there to answer the browser's question.
  await context.grantPermissions(['camera', 'microphone']);
  context.setDefaultTimeout(20_000);
  const page = await context.newPage();
  await signIn({ page, url, backend: backendAt(url) }, mobile);
  // The tabs show that signing in is done; the first steps click on them.
  await page.getByRole('tab').first().waitFor();
  // The order of the table counts, since a step starts from where the one before it ended:
  // `transaction` presses a button on the page that `transactions` opened.
  for (const [name, go] of Object.entries(pages)) {
    // A failed step is reported with the first line of its message and the walk goes on. The
    // picture then shows whatever page is open.
    await go(page).catch((error: Error) => console.error(`${name}: ${error.message.split('\n')[0]}`));
    await page.waitForTimeout(2500);
    for (const { width, height } of screens) {
      // The open page is resized, not loaded again, so the three pictures show the same state.
      await page.setViewportSize({ width, height });
      await page.waitForTimeout(600);
      await page.screenshot({ path: pictureOf(name, width) });
    }
    // Back to the small phone, which the next step expects; `scroll` relies on its size.
    await page.setViewportSize(screens[0]!);
  }
  await context.close();
}

/** Joins the pictures, as wide as one looks at them. */
async function join(group: string, names: string[]) {
  const page = await browser!.newPage({ viewport: { width: 1700, height: 600 } });
  for (const { width, perSheet } of screens) {
    // The 12 pages of `home` at 5 per sheet start at 0, 5 and 10, which makes sheets 1 to 3, the
    // last with two pictures.
    for (let from = 0; from < names.length; from += perSheet) {
      const pictures = names
        .slice(from, from + perSheet)
        .filter((name) => existsSync(pictureOf(name, width)))
        .map((name) => {
          // Put into the page as data, so that it need not load files from the disk.
          const data = readFileSync(pictureOf(name, width)).toString('base64');
          // Five pictures are 328 wide each and four are 410. With the gaps of 8 and the body's
          // usual margins, a row of five takes 1640 + 32 + 16 = 1688 of the 1700 pixels.
          return `<div>${name}<br><img width=${1640 / perSheet} src="data:image/png;base64,${data}"></div>`;
        });
      await page.setContent(
        `<body style="display:flex;gap:8px;align-items:start;background:#888">${pictures.join('')}`,
      );
      const path = `${folder}/sheet ${group} ${width} ${from / perSheet + 1}.png`;
      // Long pictures reach far below the 600 pixels of the window, so the full page is taken.
      await page.screenshot({ path, fullPage: true });
    }
  }
  await page.close();
}

await Promise.all(
  Object.entries(groups).map(async ([group, pages], index) => {
    if (wanted.length > 0 && !wanted.includes(group)) return;
    // The index is the group's place in the whole table, also when some groups are left out, so a
    // group keeps its number and no two share a family.
    await walk(pages, `980000070${index}`);
    // Has to wait for the walk, which writes the pictures that it reads.
    await join(group, Object.keys(pages));
  }),
);
await browser.close();
close();
console.log(`The sheets lie in ${folder}.`);
process.exit(0);
