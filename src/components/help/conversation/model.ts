import type { Message } from '../shared/conversations';

const timeOf = ({ createdTime }: Message) => Date.parse(createdTime ?? '') || 0;

/** The oldest first. */
export const inOrder = (messages: Message[]) =>
  messages.toSorted((one, other) => timeOf(one) - timeOf(other));

/** The addresses in a message that holds files. */
export const filesIn = ({ comment }: Message) => (comment ?? '').split(/\s+/).filter(Boolean);

export const isPdf = (address: string) => address.toLowerCase().includes('.pdf');
