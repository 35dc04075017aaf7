import { SectionHeader } from '@/components/ui/SectionHeader';
import { asWritten } from '@/helpers/text';

type SectionTitleProps = { title?: string; onViewAll?: () => void };

export const SectionTitle = ({ title, onViewAll }: SectionTitleProps) => (
  <SectionHeader
    leftText={asWritten(title).toUpperCase()}
    rightText={onViewAll && 'VIEW ALL'}
    onPressRightText={onViewAll}
  />
);
