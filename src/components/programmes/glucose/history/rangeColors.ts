import { colors } from '@/components/ui/theme';

/** Of values, in the chart and in the table. */
export const rangeColors = new Map<string | null | undefined, string>([
  ['ACCEPTABLE', colors.EarthGreen4],
  ['BORDERLINE', colors.YELLOW_4],
  ['OUT_OF_RANGE', colors.RED_6],
]);
