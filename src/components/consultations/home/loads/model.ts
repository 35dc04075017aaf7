import type { Maybe } from '@/common/maybe';
import type { ConsultPackageSummary } from '@/api/contentTypes';
import { AppConfig } from '@/config/AppConfig';
import { SUBSCRIPTION_STATUS } from '@/config/tables/consultHome';
import { heldPackage, type Subscription } from '@/helpers/consultations/heldPackages';
import { onlyTop, type Speciality, type TopSpeciality } from '../../doctors/search/model';
import type { ConsultHomeParams, Section, Tab } from '../types';

/** The tab of one-tap consultations, which opens a package and has no sections of its own. */
export const isOneTap = ({ tab_type }: Tab) => tab_type === 'ONETAP_CONSULT';

type Steering = { isFromConsultDoctor: boolean; isHospitalVisit: boolean; params: ConsultHomeParams };

/** The tab that the page opens with: the one asked for, else the first that can be shown. */
export function firstTab(
  tabs: readonly Tab[],
  { isFromConsultDoctor, isHospitalVisit, params }: Steering,
): Tab | undefined {
  const first = tabs.find((tab) => !isOneTap(tab));
  const hospital = tabs.find(({ tab_type }) => tab_type === 'HOSPITAL_VISIT');
  const video = tabs.find(({ tab_type }) => tab_type === 'VIDEO_CONSULT');
  if (params.isDeeplink)
    return (params.isVideoConsultTabSelected && video) || (params.isHospitalTabSelected && hospital) || first;
  if (isFromConsultDoctor) return first;
  return (isHospitalVisit ? (hospital ?? video) : (video ?? hospital)) ?? first;
}

/** The specialities that the sections name as the top ones, in the order of the sections. */
export const getConsultAllMetadataSpecialities = (sections?: Maybe<readonly Section[]>) =>
  (sections ?? []).flatMap(({ metadata }) => metadata?.specialities ?? []);

export const getMatchedMetadataAllSpecialities = (
  metadataSpecialities: Maybe<readonly TopSpeciality[]>,
  allSpecialities: Maybe<readonly Speciality[]>,
) => onlyTop(allSpecialities ?? [], metadataSpecialities ?? []);

/** The specialities that most people of a gender look for, as the settings name them. */
export const usualSpecialities = (all: readonly Speciality[], gender: Maybe<string>) =>
  AppConfig.Configuration.TOP_SPECIALITIES.filter((one) => one.gender === 'UNISEX' || one.gender === gender)
    // As text: "10" comes before "2".
    .toSorted((one, other) => (one.speciality_order < other.speciality_order ? -1 : 1))
    .flatMap(({ speciality_id: id }) => all.find((speciality) => speciality.id === id) ?? []);

const SOLD = 3;

/** The package behind the one-tap consultation, and the first of the others. */
export function sortPackages(packages: readonly ConsultPackageSummary[]) {
  const oneTap = packages.find(({ PackagePlanDetails: plans }) =>
    plans?.some((plan) => plan.PackagePlanIsOneTap),
  );
  return { oneTap, others: packages.filter((one) => one !== oneTap).slice(0, SOLD) };
}

export type BoughtPackage = ReturnType<typeof heldPackage>;

const { ACTIVE, DEFERRED_ACTIVE } = SUBSCRIPTION_STATUS;

const isUsable = ({ plan_vertical, status, is_one_tap_consultation_plan: oneTap }: Subscription) =>
  plan_vertical === 'Consult' && (status === ACTIVE || (status === DEFERRED_ACTIVE && Number(oneTap) === 1));

/** The running packages of consultations. */
export const boughtPackages = (subscriptions: unknown) =>
  ((subscriptions ?? []) as Subscription[])
    .filter((one) => isUsable(one) && one.subscriptionStatus === ACTIVE)
    .map(heldPackage);
