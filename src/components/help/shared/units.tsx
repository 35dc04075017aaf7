/*
 * Ties lines of business to the mark on their orders, their topic name and their icon. The table
 * of units answers both whether a topic has orders and which unit a mark stands for, so a new unit
 * needs its place in the type, the table and the comparisons of unitOf. Icons are looked up
 * separately, since topics without orders have them too, and a general icon stands in where no key
 * matches.
 */
import type { ReactElement } from 'react';
import { general } from '@/config/strings/general';
import { DoctorAppointmentHelpIcon } from '@/components/ui/icons/DoctorAppointmentHelpIcon';
import { HealthHelpIcon } from '@/components/ui/icons/HealthHelpIcon';
import { LabTestHelpIcon } from '@/components/ui/icons/LabTestHelpIcon';
import { MedicinesHelpIcon } from '@/components/ui/icons/MedicinesHelpIcon';
import { OneVeloraHelpIcon } from '@/components/ui/icons/OneVeloraHelpIcon';
import { OrvanaHelpIcon } from '@/components/ui/icons/OrvanaHelpIcon';
import { OtherBuHelpIcon } from '@/components/ui/icons/OtherBuHelpIcon';
import { UnsubscribeDarkIcon } from '@/components/ui/icons/UnsubscribeDarkIcon';
import { VaccinationHelpIcon } from '@/components/ui/icons/VaccinationHelpIcon';
import { VozHelpIcon } from '@/components/ui/icons/VozHelpIcon';
import type { HelpCategory } from '@/components/shared/help/records';

/**
 * The members are topic keys as well, which is why hasOrders can narrow a codeKey to this type.
 */
export type OrderUnit = 'medicines' | 'lab_tests' | 'doctor_appointments';

/** The lines of business that have orders: the mark on their orders, and their name as a topic of help. */
export const orderUnits: Record<OrderUnit, { label: string; name: string }> = {
  medicines: { label: general.medicines, name: 'Medicines' },
  lab_tests: { label: general.labTests, name: 'Lab Tests' },
  doctor_appointments: { label: general.doctorAppointments, name: 'Appointments' },
};

/**
 * Object.hasOwn sees the table's own keys only, so 'toString' does not pass. Null and undefined
 * become '', which is no key of the table.
 */
export const hasOrders = (codeKey: string | null | undefined): codeKey is OrderUnit =>
  Object.hasOwn(orderUnits, codeKey ?? '');

/** From the mark on an order. */
export function unitOf(label: string | null | undefined): OrderUnit {
  if (label === orderUnits.medicines.label) return 'medicines';
  // Whatever is neither of the first two marks counts as an appointment, null and undefined
  // included.
  return label === orderUnits.lab_tests.label ? 'lab_tests' : 'doctor_appointments';
}

/**
 * The keys have the form that a name is brought into when a topic has no key: 'Lab Tests' becomes
 * 'lab tests' and then 'lab_tests'.
 */
const icons: Record<string, ReactElement | undefined> = {
  medicines: <MedicinesHelpIcon />,
  lab_tests: <LabTestHelpIcon />,
  doctor_appointments: <DoctorAppointmentHelpIcon />,
  onevelora_membership: <OneVeloraHelpIcon />,
  orvana_membership: <OrvanaHelpIcon />,
  unsubscribe: <UnsubscribeDarkIcon />,
  vaccination: <VaccinationHelpIcon />,
  health_records: <HealthHelpIcon />,
  voz: <VozHelpIcon />,
};

/** Without a key of its own a topic is known by its name. */
export const iconOf = ({ codeKey, displayName }: HelpCategory) =>
  icons[codeKey || (displayName ?? '').toLowerCase().replace(' ', '_')] ?? <OtherBuHelpIcon />;
