import type { Domain } from '../core/domain.ts';

export const labTests: Domain = { name: 'labTests' };
