/*
 * Shows a card saying that a page cannot be opened.
 */
import { RetryCard } from '@/components/ui/RetryCard';

export const RefusedPage = () => <RetryCard text="This page cannot be opened in the application." />;
