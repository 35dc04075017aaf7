import type { Domain } from '../core/domain.ts';

export const records: Domain = { name: 'records' };
