/*
 * Gathers the backend's domains into one typed list. It has no logic of its own; each domain is
 * built in its own folder.
 */
import { account } from './src/account/index.ts';
import { consultations } from './src/consultations/index.ts';
import { content } from './src/content/index.ts';
import type { Domain } from './src/core/domain.ts';
import { help } from './src/help/index.ts';
import { labTests } from './src/labTests/index.ts';
import { maps } from './src/maps/index.ts';
import { membership } from './src/membership/index.ts';
import { payments } from './src/payments/index.ts';
import { pharmacy } from './src/pharmacy/index.ts';
import { programmes } from './src/programmes/index.ts';
import { records } from './src/records/index.ts';
import { vaccination } from './src/vaccination/index.ts';

/**
 * A new domain needs both its import above and an entry here, as the import alone does not put it
 * in the list.
 */
export const domains: Domain[] = [
  account,
  consultations,
  labTests,
  pharmacy,
  payments,
  membership,
  records,
  programmes,
  vaccination,
  maps,
  help,
  content,
];
