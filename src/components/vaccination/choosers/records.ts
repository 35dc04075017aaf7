/*
 * Derives the record types from what the calls return, so that they follow the queries.
 */
import type { getVaccinationSites, getVaccinationSlots } from '@/graphql/calls/vaccination';

type SiteList = NonNullable<Awaited<ReturnType<typeof getVaccinationSites>>>;

export type Site = NonNullable<SiteList['response']>[number];
export type Slot = Awaited<ReturnType<typeof getVaccinationSlots>>[number];
