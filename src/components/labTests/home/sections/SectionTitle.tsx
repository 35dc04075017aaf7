/*
 * Passes a section's title to the common header in upper case; without `onViewAll` the right-hand
 * text and its handler are both undefined.
 */
import { SectionHeader } from '@/components/ui/SectionHeader';
import { nameFormater } from '@/helpers/text';

type SectionTitleProps = { title?: string; onViewAll?: () => void };

export const SectionTitle = ({ title, onViewAll }: SectionTitleProps) => (
  <SectionHeader
    leftText={nameFormater(title, 'upper') ?? ''}
    rightText={onViewAll && 'VIEW ALL'}
    onPressRightText={onViewAll}
  />
);
