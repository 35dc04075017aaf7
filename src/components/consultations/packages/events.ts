import type { ConsultPackageDetails, ConsultPlan } from '@/api/contentTypes';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import type { Patient } from '@/providers/appCommonValues';

/** What the events of the packages tell of whoever buys one. */
export const aboutBuyer = (patient: Patient | undefined) => ({
  'Patient name': nameOf(patient),
  'Patient UHID': patient?.uhid,
  'Patient age': roundedAge(patient),
  'Patient gender': patient?.gender,
  'Mobile Number': patient?.mobileNumber,
  'New user': !patient?.isConsulted,
});

/** The price is the event's own: it is not the same one everywhere. */
export const aboutPlan = ({ Packagedata }: ConsultPackageDetails, plan: ConsultPlan | undefined) => ({
  'Selling Source': 'direct',
  'Package Name': Packagedata?.PackageCMSIdentifier,
  'Plan Name': plan?.PlanName,
  'Plan Type': plan?.PlanType,
});
