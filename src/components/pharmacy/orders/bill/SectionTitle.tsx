import { SectionHeader } from '@/components/ui/SectionHeader';

/** The title of a part of an order, in a section with the page's margin. */
export const SectionTitle = ({ title }: { title: string }) => (
  <SectionHeader leftText={title} style={{ marginHorizontal: 0 }} />
);
