/*
 * Carries a link from one signed-in user to another through the clipboard, then looks at the
 * rewards of the first. Each has a browser context, so both stay signed in at once, and the
 * referrer's page waits untouched meanwhile.
 */
import { signIn, type Journey } from './support.ts';

const REFERRER = '9811300091';
const FRIEND = '9611300092';

/** A friend who signs up by the link that a user copied shows among those who have yet to buy something. */
const referral: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone', 'clipboard-read', 'clipboard-write']);
  await signIn(given, REFERRER);
  await page.getByRole('button', { name: 'My account' }).first().click();
  await page.getByText('Refer & Earn', { exact: true }).click();
  await page.getByRole('button', { name: 'Copy Referral Link' }).click();
  await page.getByText('Link Copied').waitFor();
  // Only the last line of the copied text is used: of three lines, the third.
  const link = (await page.evaluate(() => navigator.clipboard.readText())).split('\n').at(-1)!;

  const other = await page.context().browser()!.newContext({ viewport: page.viewportSize() });
  try {
    const friend = await other.newPage();
    await signIn({ ...given, page: friend, url: link }, FRIEND);
    await friend.getByTestId('button-UserItem').filter({ hasText: 'Arun Nair' }).click();
    // Listened for before the press and awaited before the context closes, so the referral has
    // been answered when the rewards are opened.
    const credit = friend.waitForResponse((answer) =>
      Boolean(answer.request().postData()?.includes('addReferralRecord')),
    );
    await friend.getByTestId('button-CONFIRM').click();
    await credit;
  } finally {
    await other.close();
  }

  await page.getByRole('button', { name: 'Check Rewards' }).click();
  await page.getByText('Earned HC : 100').waitFor();
  await page.getByText('Kavya Iyer').waitFor();
  await page.getByRole('tab', { name: 'Pending' }).click();
  await page.getByText('Arun Nair').waitFor();
};

export default referral;
