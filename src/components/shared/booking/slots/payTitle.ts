/*
 * Labels a payment with the doctor's online fee in rupees.
 */
import { spacedRupees } from '@/helpers/money';
import type { SlotDoctor } from '../types';

export const payTitle = ({ onlineConsultationFees }: SlotDoctor) =>
  `PAY ${spacedRupees(Number(onlineConsultationFees))}`;
