/*
 * Holds the fixed list of record categories, set in two groups with a heading each. An entry joins
 * what is needed to show a category, to count its new records, to name it in events and to open
 * its screen. The order of the arrays is the order in which a plain walk through them meets the
 * groups and their entries.
 */
import type { ComponentType } from 'react';
import type { ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { BillPhrIcon } from '@/components/ui/icons/BillPhrIcon';
import { HealthConditionPhrIcon } from '@/components/ui/icons/HealthConditionPhrIcon';
import { HospitalPhrIcon } from '@/components/ui/icons/HospitalPhrIcon';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { InsurancePhrIcon } from '@/components/ui/icons/InsurancePhrIcon';
import { LabTestIcon } from '@/components/ui/icons/LabTestIcon';
import { PrescriptionPhrIcon } from '@/components/ui/icons/PrescriptionPhrIcon';
import { Vaccination } from '@/components/ui/icons/Vaccination';

/**
 * One kind of record. Its title and its source may differ, as "Bills" and "Bill" do, so neither
 * can stand in for the other.
 */
export type Category = {
  title: string;
  /**
   * The component itself, not a drawn element, so that whoever draws it can pass a size, as HubRow
   * does with its icon style.
   */
  Icon: ComponentType<IconProps>;
  /** The back end's counters that add up to the number of new records. */
  counters: string[];
  /** How events name it. */
  source: string;
  route: ScreenName;
};

/**
 * A category may add up several counters: with 2 for LabTest and 1 for HealthCheck, Test Reports
 * has 3 new records. The empty list of Vaccination adds up to 0, for which HubRow shows no tag.
 */
export const groups: { heading: string; categories: Category[] }[] = [
  {
    heading: 'Health Categories',
    categories: [
      {
        title: 'Consult & Prescriptions',
        Icon: PrescriptionPhrIcon,
        counters: ['Prescription'],
        source: 'Doctor Consultations',
        route: AppRoutes.ConsultRxScreen,
      },
      {
        title: 'Test Reports',
        Icon: LabTestIcon,
        counters: ['LabTest', 'HealthCheck'],
        source: 'Test Reports',
        route: AppRoutes.TestReportScreen,
      },
      {
        title: 'Hospitalization',
        Icon: HospitalPhrIcon,
        counters: ['Hospitalization'],
        source: 'Hospitalization',
        route: AppRoutes.HospitalizationScreen,
      },
      {
        title: 'Health Conditions',
        Icon: HealthConditionPhrIcon,
        counters: ['Allergy', 'MedicalCondition', 'Medication', 'Restriction'],
        source: 'Health Condition',
        route: AppRoutes.HealthConditionScreen,
      },
      {
        title: 'Vaccination',
        Icon: Vaccination,
        counters: [],
        source: 'Vaccination',
        route: AppRoutes.VaccinationScreen,
      },
    ],
  },
  {
    heading: 'More From Health',
    categories: [
      {
        title: 'Bills',
        Icon: BillPhrIcon,
        counters: ['Bill'],
        source: 'Bill',
        route: AppRoutes.BillScreen,
      },
      {
        title: 'Insurance',
        Icon: InsurancePhrIcon,
        counters: ['Insurance'],
        source: 'Insurance',
        route: AppRoutes.InsuranceScreen,
      },
    ],
  },
];
