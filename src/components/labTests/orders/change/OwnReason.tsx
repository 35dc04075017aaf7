import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { isOwnReason } from './model';

const SHORTEST = 10;

/** What the user has said to a reason that asks for own words, and whether that is enough. */
export function ownReasonOf(reason: string | null | undefined, text: string) {
  const comment = isOwnReason(reason) ? text.trim() : '';
  return { comment, isComplete: !isOwnReason(reason) || comment.length >= SHORTEST };
}

type OwnReasonProps = { text: string; onChange: (text: string) => void };

export const OwnReason = ({ text, onChange }: OwnReasonProps) => (
  <TextInputComponent
    label="Your reason"
    placeholder={`At least ${SHORTEST} characters`}
    value={text}
    onChangeText={onChange}
  />
);
