import { signIn, type Journey } from './support.ts';

/** What a member finds on home, from top to bottom. */
const sections = [
  'Buy Medicines and Essentials',
  'Lab Tests',
  'Offers for you',
  'Not feeling well? Tell us your symptoms.',
  'Orvana Membership and More',
  'Active Appointments',
  'My Doctors',
  'Book Doctor Consult',
  'Services For You',
  'Velora Welvio',
  'HEALTH BLOG',
];

/** A member looks through home, becomes another of the family, opens the lab tests and comes back to a page that asks for nothing again. */
const home: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000021');

  let last = 0;
  for (const name of sections) {
    const section = page.getByText(name, { exact: true }).first();
    await section.waitFor();
    const { y = 0 } = (await section.boundingBox()) ?? {};
    if (y < last) throw new Error(`${name} stands too high`);
    last = y;
  }
  await page.getByText('₹420 Health Credits Available').waitFor();

  const appointments = page.getByTestId('button-Active Appointments');
  const ofAsha = await appointments.getAttribute('aria-label');
  await page.getByText(/^Hi Asha/).click();
  await page.getByText('Rohan', { exact: true }).click();
  await page.getByText(/^Hi Rohan/).waitFor();
  await page.getByText('₹420 Health Credits Available').waitFor();
  if (await appointments.isVisible()) throw new Error(`Rohan is shown the appointments of Asha: ${ofAsha}`);

  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/graphql')) asked.push(request.postData()?.slice(0, 200) ?? '');
  });
  await page.getByTestId('button-Lab Tests').click();
  await page.getByRole('tab', { name: /tests/i, selected: true }).waitFor();
  // Closes the question how the last collection of samples was.
  await page.getByTestId('button-cross').click();
  // The lab tests ask for a good deal themselves, one thing after another.
  do asked.length = 0;
  while (await page.waitForTimeout(1500).then(() => asked.length));
  await page.getByRole('tab', { name: /^home$/i }).click();
  await page.getByText('My Doctors').waitFor();
  // What is under way may have changed with what the user did elsewhere.
  const again = asked.filter((body) => !body.includes('getMedibarForConsults'));
  if (again.length) throw new Error(`Coming back asked again: ${again.join('\n')}`);

  // Somebody who has enlarged the page to twice its size reads the same.
  await page.setViewportSize({ width: 195, height: 422 });
  for (const text of [/^Hi Rohan/, /^Buy Medicines and Essentials/, /^Home Collection/]) {
    const isCut = () =>
      page
        .getByText(text)
        .first()
        .evaluate(
          (one) => one.scrollWidth > one.clientWidth || one.getBoundingClientRect().right > innerWidth,
        );
    // The page lays itself out anew for its new size.
    for (const end = Date.now() + 20_000; await isCut(); await page.waitForTimeout(100))
      if (Date.now() > end) throw new Error(`${text} is cut short on an enlarged page.`);
  }
};

export default home;
