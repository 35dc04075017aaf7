import type { Domain } from '../core/domain.ts';

export const account: Domain = {
  name: 'account',
  Query: { version: () => '1' },
};
