import type { Journey } from './support.ts';

const opens: Journey = async ({ page, url }) => {
  await page.goto(url);
  await page.waitForFunction(() => document.title === 'VeloraPatient');
};

export default opens;
