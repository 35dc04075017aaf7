import type { HelpTicket } from '@/components/shared/help/records';

/** What the conversation of an enquiry is opened with. */
export type HelpChatParams = {
  /** A link knows nothing of it but its `id`. */
  ticket?: HelpTicket | null;
  sourcePage?: string;
  /** How many screens close when the user leaves; one, unless told otherwise. */
  level?: number;
  /** Hears that the user did not want to say how it went. */
  onComeBack?: (isSkipped: boolean) => void;
};
