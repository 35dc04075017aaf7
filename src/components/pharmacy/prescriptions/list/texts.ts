/*
 * Builds the toast text from the configured limit, so both agree.
 */
import { MAXIMUM_NUMBER_OF_PRESCRIPTION } from '@/config/tables/prescriptions';

export const TOO_MANY = `Cannot add more than ${MAXIMUM_NUMBER_OF_PRESCRIPTION} prescriptions`;
