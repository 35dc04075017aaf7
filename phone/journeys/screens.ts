import type { Journey } from '../journey.ts';
import { openScreens } from '../openScreens.ts';

/** Every screen can be opened, and shows something. */
const screens: Journey = async (start) => {
  const faults = await openScreens(start(), '9800000092');
  if (faults.length) throw new Error(faults.join('\n'));
};

export default screens;
