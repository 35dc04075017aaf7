import { rupees } from '@/helpers/money';
import type { SlotDoctor } from '../types';

export const payTitle = ({ onlineConsultationFees }: SlotDoctor) =>
  `PAY ${rupees(Number(onlineConsultationFees))}`;
