/*
 * Reads the source of each `.tsx` file, tests and the three wrappers aside, and lists those that
 * scroll without the kit's settings.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const src = resolve(__dirname, '../..');
/**
 * Names imported with an inline `type` are let through, since they draw nothing.
 */
const foreign =
  /import \{[^}]*(?<!type )\b(?:ScrollView|FlatList|FlashList)\b[^}]*\} from '(?:react-native|@shopify\/flash-list)'/;
const animated = /<Animated\.ScrollView\s/g;

test('whatever scrolls behaves as the scroll views of the kit', () => {
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter(
    (name) => name.endsWith('.tsx') && !/\.test\.tsx$|ui\/(?:ScrollView|FlatList|FlashList)\.tsx$/.test(name),
  );
  const wanting = files.filter((name) => {
    const text = readFileSync(join(src, name), 'utf8');
    // Splitting gives one piece more than there are matches: two animated views with one such prop
    // make 2 > 1, and the file is listed.
    const persisting = text.split('keyboardShouldPersistTaps=').length - 1;
    return foreign.test(text) || (text.match(animated) ?? []).length > persisting;
  });
  // Take ScrollView, FlatList and FlashList of components/ui, and give an animated one keyboardShouldPersistTaps.
  expect(wanting).toEqual([]);
});
