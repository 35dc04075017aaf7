import type { HelpTicket } from '@/components/shared/help/records';

/** What the conversation of an enquiry is opened with. */
export type HelpChatParams = {
  /** A link knows nothing of it but its `id`. */
  ticket?: HelpTicket | null;
  sourcePage?: string;
  /** How many screens close when the user leaves; one, unless told otherwise. */
  level?: number;
  /** Called with true when the user leaves without saying whether they were helped. */
  onComeBack?: (isSkipped: boolean) => void;
};
