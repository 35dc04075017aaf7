import { Badge } from '@/components/ui/Badge';

/** How many things wait behind an icon of the top bar. */
export const CountBadge = ({ count }: { count: number }) =>
  count > 0 && <Badge label={count} testID="count" containerStyle={{ top: -6, right: -6 }} />;
