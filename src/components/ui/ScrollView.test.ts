import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const src = resolve(__dirname, '../..');
const ofReactNative = /import \{[^}]*(?<!type )\bScrollView\b[^}]*\} from 'react-native'/;
const lists = /<(?:FlatList|FlashList|Animated\.ScrollView)\s/g;

test('whatever scrolls lets the first tap press a button while the keyboard is up', () => {
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter(
    (name) => name.endsWith('.tsx') && !/\.test\.tsx$|ui\/ScrollView\.tsx$/.test(name),
  );
  const wanting = files.filter((name) => {
    const text = readFileSync(join(src, name), 'utf8');
    const persisting = text.split('keyboardShouldPersistTaps=').length - 1;
    return ofReactNative.test(text) || (text.match(lists) ?? []).length > persisting;
  });
  // Take the ScrollView of components/ui, and give a list keyboardShouldPersistTaps.
  expect(wanting).toEqual([]);
});
