import { SectionHeader } from '@/components/ui/SectionHeader';
import { common } from '@/config/strings/common';

/** The heading above the bill of a checkout. */
export const TotalCharges = () => (
  <SectionHeader leftText={common.totalCharges} style={{ marginTop: 20, marginBottom: 12 }} />
);
