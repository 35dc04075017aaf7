import type { Message } from '../shared/conversations';

const timeOf = ({ createdTime }: Message) => Date.parse(createdTime ?? '') || 0;

/** The oldest first. */
export const inOrder = (messages: Message[]) =>
  messages.toSorted((one, other) => timeOf(one) - timeOf(other));

/** The addresses in a message that holds files, one on each line: names of files have blanks in them. */
export const filesIn = ({ comment }: Pick<Message, 'comment'>) =>
  (comment ?? '')
    .split('\n')
    .map((address) => address.trim())
    .filter(Boolean);

export const isPdf = (address: string) => address.toLowerCase().includes('.pdf');
