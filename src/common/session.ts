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

/** Has all holders forget the user, also when one of them fails. */
export async function forgetUser() {
  const outcomes = await Promise.allSettled([...holders].map(async (forget) => forget()));
  return outcomes.flatMap((outcome) => (outcome.status === 'rejected' ? [outcome.reason as unknown] : []));
}
