import { FailureCard } from '@/components/ui/FailureCard';

/** Says that loading has failed, above what is known from before. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <FailureCard text="Your memberships could not be loaded." onPress={onRetry} />
);
