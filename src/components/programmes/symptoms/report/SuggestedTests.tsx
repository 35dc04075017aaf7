/*
 * Lists the suggested tests with the beginning of each description and a button that books them.
 * All rows share one popup: the link of a row puts its name and full text into the state, and
 * closing clears it. A test without a description gets no link.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { SymptomReport } from '@/api/symptoms';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { InfoPopup } from './InfoPopup';
import { MoreLessText } from './MoreLessText';
import { texts } from './texts';

type SuggestedTestsProps = { tests: NonNullable<SymptomReport['labs']>; onBook: () => void };

export function SuggestedTests({ tests, onBook }: SuggestedTestsProps) {
  // Undefined means closed. Holding one entry rather than a flag for each row keeps two popups
  // from being open at once.
  const [info, setInfo] = useState<{ heading?: string; description: string }>();
  return (
    <>
      <Text style={texts.plain}>{symptomChecker.labTestInfo}</Text>
      {tests.map(({ Level1: name = '', description }, at) => (
        <View key={`${at} ${name}`}>
          <Text style={texts.name}>{`• ${name}`}</Text>
          {!!description && (
            <MoreLessText
              text={description}
              title={name}
              linesToTruncate={1}
              textStyle={texts.plain}
              setInfoText={(text) => setInfo({ heading: name, description: text })}
            />
          )}
        </View>
      ))}
      <TextButton isBoxed title={symptomChecker.bookTest} onPress={onBook} style={texts.end} />
      {info && <InfoPopup {...info} onClose={() => setInfo(undefined)} />}
    </>
  );
}
