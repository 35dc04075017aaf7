import { askWhatIsHeld, settle } from './settle';

type Attempt<Sent, Item> = {
  sent: Sent;
  /** The items that the user had before the first attempt. */
  known: Item[];
  send: () => Promise<Item>;
  /** Fetches, past any cache, all that the user has by now. */
  ask: () => Promise<Item[]>;
  /** Whether an item already says everything that was sent. */
  holds: (item: Item, sent: Sent) => boolean;
  /** Makes an item that an earlier attempt has left say what is sent now. */
  correct: (earlier: Item) => Promise<Item>;
  /** Milliseconds to wait in place of the usual limit, for a change that takes longer, such as files. */
  limit?: number;
};

/**
 * Adds one item, however often it is tried: before it is sent again the back end is asked whether the last
 * attempt got through. One that did is corrected, not added a second time.
 */
export function createAddition<Sent, Item extends { id: string }>() {
  let last: { sent: Sent; known: Set<string>; id?: string } | undefined;

  return {
    async add({ sent, known, send, ask, holds, correct, limit }: Attempt<Sent, Item>): Promise<Item> {
      const added = (items: Item[]) =>
        last && items.find((item) => !last?.known.has(item.id) && holds(item, last!.sent));

      if (last) {
        const items = await askWhatIsHeld(ask);
        const earlier = last.id ? items.find(({ id }) => id === last?.id) : added(items);
        if (earlier) {
          last.id = earlier.id;
          return holds(earlier, sent) ? earlier : correct(earlier);
        }
      }
      last = { sent, known: last?.known ?? new Set(known.map(({ id }) => id)) };
      const item = await settle({ send, ask, resultIn: added, limit });
      last.id = item.id;
      return item;
    },
    /** Ends this addition: the next call of `add` is about another item. */
    done: () => {
      last = undefined;
    },
  };
}
