/*
 * Lays out the records of one kind as a grid of cards under a title, a part at a time if wanted.
 * Ticks and preview belong to the caller, so several sections can share them; only the number of
 * steps shown is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { TextButton } from '@/components/ui/TextButton';
import type { Entry } from './model';
import { SelectEprescriptionCard } from './SelectEprescriptionCard';
import type { Ticks } from './useTicks';

type SectionProps = {
  title: string;
  testID?: string;
  entries: Entry[];
  /** How many records show at first, and how many more with each tap. */
  atFirst?: number;
  ticks: Ticks;
  onPreview: (entry: Entry) => void;
};

/** The records of one kind. */
export function Section({ title, testID, entries, atFirst, ticks, onPreview }: SectionProps) {
  // Counts portions, not records, and starts again at 1 when the section is mounted anew.
  const [steps, setSteps] = useState(1);
  // Stands after `useState`, since hooks must run in the same order on each render.
  if (!entries.length) return null;
  // With 30 entries and `atFirst` 12, it shows 12, then 24, then all 30, and the button goes.
  // Without `atFirst` all are shown at once.
  const shown = atFirst ? entries.slice(0, atFirst * steps) : entries;
  return (
    <View style={styles.section}>
      <SectionName leftText={title} testID={testID} isInside style={styles.title} />
      <View style={styles.grid}>
        {shown.map((entry) => (
          <SelectEprescriptionCard
            key={entry.key}
            selected={ticks.isTicked(entry)}
            isPdf={entry.isPdf}
            url={entry.url}
            heading={entry.heading}
            date={entry.date}
            onPressCard={() => ticks.toggle(entry)}
            onLongPressCard={() => onPreview(entry)}
          />
        ))}
      </View>
      {shown.length < entries.length && (
        <TextButton
          title="LOAD MORE"
          testID="loadMore"
          onPress={() => setSteps(steps + 1)}
          style={styles.more}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: 20, marginVertical: 8 },
  title: { marginBottom: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '5%', rowGap: 16 },
  more: { alignSelf: 'flex-end', alignItems: 'flex-end', width: '25%', paddingVertical: 8 },
});
