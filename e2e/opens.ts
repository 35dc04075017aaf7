/*
 * Loads the address and waits until the exact text CONTINUE shows.
 */
import type { Journey } from './support.ts';

const opens: Journey = async ({ page, url }) => {
  await page.goto(url);
  await page.getByText('CONTINUE', { exact: true }).waitFor();
};

export default opens;
