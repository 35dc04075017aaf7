/*
 * Signs in once, opens the registered routes one after another, and gathers blank screens, stray
 * null texts and logged troubles in a set, so that identical faults come back once.
 */
import { given, registered } from '../e2e/screens.ts';
import type { User } from './user.ts';

/** Opens one screen after the other, and tells what went wrong on which. */
export async function openScreens(user: User, mobile: string) {
  const faults = new Set<string>();
  const look = (where: string) => {
    // Emptying the shared list here keeps one screen's troubles from being blamed on the next.
    for (const trouble of user.troubles.splice(0)) faults.add(`${where}: ${trouble}`);
    for (const text of user.said())
      if (/\b(null|undefined|NaN)\b/.test(text)) faults.add(`${where} says "${text}".`);
    if (user.isBlank()) faults.add(`${where} stays empty.`);
    user.dismiss();
  };
  await user.signIn(mobile);
  look('Home');
  for (const route of await registered()) {
    await user.open(route, given[route]);
    look(route);
  }
  return [...faults];
}
