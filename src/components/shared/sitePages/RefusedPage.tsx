import { FailureCard } from '@/components/ui/FailureCard';

export const RefusedPage = () => <FailureCard text="This page cannot be opened in the application." />;
