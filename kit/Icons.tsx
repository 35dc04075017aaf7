/*
 * Collects the icon modules of one folder when the bundle is built, pairs each file name with the
 * export of the same name, and draws those that match the search text. A new icon file appears
 * here without being listed.
 */
import { useState, type ComponentType } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { Section } from './Section';

const modules = require.context('../src/components/ui/icons', false, /^\.\/[A-Z]\w*\.tsx?$/);
const icons = modules
  .keys()
  .map((file) => file.replace(/^\.\/|\.tsx?$/g, ''))
  .filter((name) => name !== 'IconBase')
  .map((name) => {
    // The dot after the name keeps `Tick` from matching `./TickBlue.tsx`. Where a module has no
    // export named like its file, Icon is undefined and the page shows the name under an empty
    // box.
    const file = modules.keys().find((key) => key.startsWith(`./${name}.`))!;
    return { name, Icon: (modules(file) as Record<string, ComponentType>)[name] };
  });

export function Icons() {
  const [search, setSearch] = useState('');
  // All of them together slow the whole page down.
  const [showsAll, setShowsAll] = useState(false);
  const found = icons.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
  // A search shows its matches even while the button is off. With neither, nothing is drawn, yet
  // the title counts every icon, since each name includes the empty text.
  const shown = search || showsAll ? found : [];
  return (
    <Section title={`${found.length} icons`}>
      <Button title={showsAll ? 'HIDE ICONS' : 'SHOW ICONS'} onPress={() => setShowsAll(!showsAll)} />
      <TextInputComponent placeholder="Part of a name" value={search} onChangeText={setSearch} />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
        {shown.map(({ name, Icon }) => (
          <View key={name} style={{ width: 96, alignItems: 'center', gap: 4 }}>
            <View style={{ maxWidth: 96, overflow: 'hidden' }}>{Icon && <Icon />}</View>
            <Text style={{ fontSize: 9, textAlign: 'center' }}>{name}</Text>
          </View>
        ))}
      </View>
    </Section>
  );
}
