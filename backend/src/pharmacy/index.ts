import type { Domain } from '../core/domain.ts';

export const pharmacy: Domain = { name: 'pharmacy' };
