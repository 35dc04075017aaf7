import type { Domain } from '../core/domain.ts';

export const consultations: Domain = { name: 'consultations' };
