import { common } from '@/config/strings/common';
import { convertNumberToDecimal } from '@/helpers/values';
import type { SlotDoctor } from '../types';

export const payTitle = ({ onlineConsultationFees }: SlotDoctor) =>
  `PAY ${common.Rs} ${convertNumberToDecimal(Number(onlineConsultationFees))}`;
