import { createListeners } from '@/common/listeners';

const listeners = createListeners();
let waiting: string | undefined;

/** What a link asks for in lab tests, from when it is followed until its booking has led to a page. */
export const bookingLink = {
  get: () => waiting,
  set(link: string | undefined) {
    waiting = link;
    listeners.tell();
  },
  subscribe: listeners.add,
};
