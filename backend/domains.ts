import { account } from './src/account/index.ts';
import { consultations } from './src/consultations/index.ts';
import { content } from './src/content/index.ts';
import type { Domain } from './src/core/domain.ts';
import { help } from './src/help/index.ts';
import { labTests } from './src/labTests/index.ts';
import { maps } from './src/maps/index.ts';
import { payments } from './src/payments/index.ts';
import { pharmacy } from './src/pharmacy/index.ts';
import { records } from './src/records/index.ts';

export const domains: Domain[] = [
  account,
  consultations,
  labTests,
  pharmacy,
  payments,
  records,
  maps,
  help,
  content,
];
