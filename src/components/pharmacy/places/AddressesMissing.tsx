/*
 * Tells the user that the saved addresses failed to load, and passes a press on the card to
 * `onRetry`.
 */
import { FailureCard } from '@/components/ui/FailureCard';

export const AddressesMissing = ({ onRetry }: { onRetry: () => void }) => (
  <FailureCard text="Your addresses could not be loaded." onPress={onRetry} />
);
