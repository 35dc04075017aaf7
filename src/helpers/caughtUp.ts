import { isEqual } from 'es-toolkit/predicate/isEqual';

/**
 * What a form holds once it is known what is stored by now: what the user has changed stays, all else may be newer than
 * what the form was opened with.
 */
export function caughtUp<Form extends object>(form: Form, opened: Form, stored: Form): Form {
  const changed = Object.entries(form).filter(([name, value]) => !isEqual(value, opened[name as keyof Form]));
  return { ...stored, ...Object.fromEntries(changed) };
}
