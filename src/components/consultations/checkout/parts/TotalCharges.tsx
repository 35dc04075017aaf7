import { SectionName } from '@/components/ui/SectionName';
import { common } from '@/config/strings/common';

/** The heading above the bill of a checkout. */
export const TotalCharges = () => (
  <SectionName leftText={common.totalCharges} style={{ marginTop: 16, marginBottom: 8 }} />
);
