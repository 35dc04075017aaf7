import type { ConsultPackageDetails, ConsultPlan } from '@/api/contentTypes';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import type { Patient } from '@/providers/appCommonValues';

/** The attributes about the buyer in the events of packages. */
export const aboutBuyer = (patient: Patient | undefined) => ({
  'Patient name': nameOf(patient),
  'Patient UHID': patient?.uhid,
  'Patient age': roundedAge(patient),
  'Patient gender': patient?.gender,
  'Mobile Number': patient?.mobileNumber,
  'New user': !patient?.isConsulted,
});

/** The attributes about the chosen plan, without its price: each event reports another price. */
export const aboutPlan = ({ Packagedata }: ConsultPackageDetails, plan: ConsultPlan | undefined) => ({
  'Selling Source': 'direct',
  'Package Name': Packagedata?.PackageCMSIdentifier,
  'Plan Name': plan?.PlanName,
  'Plan Type': plan?.PlanType,
});
