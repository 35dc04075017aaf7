/**
 * What must forget the last user when somebody signs out. Whoever holds a user's data in memory
 * registers here; signing out waits for all of them before login opens.
 */
type Forget = () => void | Promise<void>;

const holders = new Set<Forget>();

/** Returns the function that takes the holder off the list again. */
export function onSignOut(forget: Forget) {
  holders.add(forget);
  return () => {
    holders.delete(forget);
  };
}

let signOuts = 0;

/** The user has signed out: what is still on its way for them fails, see `sameUser`. */
export function endSession() {
  signOuts++;
}

/** Fails a running operation whose user has signed out meanwhile. Call it first, check after each wait. */
export function sameUser() {
  const before = signOuts;
  return () => {
    if (signOuts !== before) throw new Error('The user has signed out');
  };
}

/** Has all holders forget the user, also when one of them fails. */
export async function forgetUser() {
  const outcomes = await Promise.allSettled([...holders].map(async (forget) => forget()));
  return outcomes.flatMap((outcome) => (outcome.status === 'rejected' ? [outcome.reason as unknown] : []));
}
