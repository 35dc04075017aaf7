/*
 * Passes the sentence about addresses to NotLoaded and hands on the retry.
 */
import { NotLoaded } from './NotLoaded';

export const AddressesMissing = ({ onRetry }: { onRetry: () => void }) => (
  <NotLoaded text="Your addresses could not be loaded." onRetry={onRetry} />
);
