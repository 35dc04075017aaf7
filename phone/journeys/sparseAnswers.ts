import type { Journey } from '../journey.ts';
import { openScreens } from '../openScreens.ts';
import { makeSparse } from '../sparse.ts';

/** Others are tried by hand: SEEDS=4,5,6 npm run phone -- sparseAnswers */
const SEEDS = process.env.SEEDS?.split(',').map(Number) ?? [2, 3, 4];

/** The screens stand also where much is missing from the answers. */
const sparseAnswers: Journey = async (start) => {
  const faults: string[] = [];
  for (const seed of SEEDS) {
    const mobile = `98000${String(seed).padStart(5, '0')}`;
    const found = await openScreens(start(makeSparse(seed)), mobile);
    faults.push(...found.map((fault) => `Seed ${seed}, ${fault}`));
  }
  if (faults.length) throw new Error(faults.join('\n'));
};

export default sparseAnswers;
