import type { Page } from 'playwright-core';
import { openRoute, signIn, type Journey } from './support.ts';

const cards = (page: Page) => page.locator('[data-testid^="button-doctorCard-"]:visible');
const press = (page: Page, id: string) => page.getByTestId(`button-${id}`).last().click();

/** Scrolls until the list ends, and counts whom it showed. */
async function countToTheEnd(page: Page) {
  const seen = new Set<string | null>();
  await cards(page).first().hover();
  for (let quiet = 0; quiet < 15;) {
    const before = seen.size;
    const shown = await cards(page).evaluateAll((all) => all.map((one) => one.getAttribute('data-testid')));
    for (const id of shown) seen.add(id);
    quiet = seen.size > before ? 0 : quiet + 1;
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(50);
  }
  return seen.size;
}

/** Opens a doctor far down the list and comes back: the list still stands where it stood. */
async function lookAtOne(page: Page) {
  const id = (await cards(page).last().getAttribute('data-testid'))!;
  const card = page.getByTestId(id);
  await card.scrollIntoViewIfNeeded();
  const before = await card.boundingBox();
  await card.click({ position: { x: 30, y: 20 } });
  await card.waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await card.waitFor();
  const after = await card.boundingBox();
  if (after?.y !== before?.y) throw new Error(`The list moved from ${before?.y} to ${after?.y}.`);
}

type Answer = { data: { getDoctorList: { veloraDoctorCount: number } } };

/** Narrows the list of all doctors, reads it to its end, and loses the connection on the way. */
async function lookThroughAll(page: Page) {
  await openRoute(page, 'DoctorSearchListing');
  await cards(page).first().waitFor();
  await press(page, 'filter');
  await press(page, 'city-Hyderabad');
  await press(page, 'filterMenu-Gender');
  await press(page, 'filter-FEMALE');
  const answer = page.waitForResponse((one) => !!one.request().postData()?.includes('getDoctorList('));
  await press(page, 'APPLY FILTERS');
  const { data } = (await (await answer).json()) as Answer;
  const count = data.getDoctorList.veloraDoctorCount;
  await page.getByText('Please Wait!').waitFor({ state: 'detached' });
  const seen = await countToTheEnd(page);
  if (seen !== count) throw new Error(`The list showed ${seen} of ${count} doctors.`);
  await lookAtOne(page);

  await press(page, 'Hospital Visit');
  await page.getByTestId('sortLabel').getByText('Location').waitFor();
  await page.context().setOffline(true);
  await press(page, 'Video Consult');
  await page.getByText('OK, GOT IT').click();
  await page.context().setOffline(false);
  await press(page, 'Hospital Visit');
  await cards(page).first().waitFor();
}

/** Somebody whose knee hurts finds a doctor for it, then looks through the others. */
const doctors: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000041');
  await page.getByRole('tab', { name: 'Consult' }).click();
  await page.getByText('Top Specialities').waitFor();

  const search = async () => {
    await page.getByPlaceholder(/Search Doctors/).fill('knee');
    await page.getByRole('button', { name: /^knee pain/i }).click();
  };
  await search();
  // Asked for once. The search has ended with it.
  await page.getByText('Mumbai', { exact: true }).click();
  await search();
  const first = page.getByTestId(/^button-doctorCard-/).first();
  await first.getByText('Orthopaedician').waitFor();

  await first.click();
  await page.getByRole('heading', { name: /^Dr\. /, level: 1 }).waitFor();
  await lookThroughAll(page);
};

export default doctors;
