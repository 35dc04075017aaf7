import { numberFields } from '@/config/tables/numberFields';

/**
 * Makes of an answer what its type says: services write null for what they do not know, and numbers as texts. What
 * tells its type name is left as it is, since a schema holds the back end to its word there. Changes the answer.
 */
export function normalise(answer: unknown) {
  if (!answer || typeof answer !== 'object') return;
  if (Array.isArray(answer)) return answer.forEach(normalise);
  const record = answer as Record<string, unknown>;
  const isBound = '__typename' in record;
  // The quickest way through a record: every answer comes through here.
  for (const name in record) {
    const value = record[name];
    if (value && typeof value === 'object') normalise(value);
    else if (isBound) continue;
    else if (value === null) delete record[name];
    else if (typeof value === 'string' && numberFields.has(name)) record[name] = numberOr(value);
  }
}

/** A text that holds something else says so itself: "Yes", "", "10-20". */
const numberOr = (text: string) => (/^-?\d+(\.\d+)?$/.test(text) ? Number(text) : text);
