/*
 * Shows one line on how common a condition is, and a link that switches between this and the full
 * text with description and symptoms. Each condition folds on its own.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { KnowLink } from './KnowLink';
import type { Condition } from './model';
import { texts } from './texts';

/** How common a condition is, and on demand what it is and what points to it. */
export function SymptomCauses({ disease }: { disease: Condition }) {
  const { name, PrevalenceText: prevalence, description, selectedSymptoms = [] } = disease;
  // Folded only if there is something to show in that state: "Common" starts folded, while a
  // missing or blank text starts open, as otherwise the link would stand alone. This counts for
  // the first render; later only the link changes it.
  const [isFolded, setIsFolded] = useState(Boolean(prevalence?.trim()));
  return (
    <>
      {!!prevalence && (
        <Text numberOfLines={isFolded ? 1 : undefined} style={texts.plain}>
          {prevalence}
        </Text>
      )}
      {!isFolded && !!description && <Text style={texts.plain}>{description}</Text>}
      {!isFolded && selectedSymptoms.length > 0 && (
        <Text style={texts.plain}>
          <Text style={styles.label}>Present Symptoms: </Text>
          {selectedSymptoms.join(', ')}
        </Text>
      )}
      <KnowLink
        title={isFolded ? common.know_more : common.know_less}
        about={name}
        isOpen={!isFolded}
        onPress={() => setIsFolded(!isFolded)}
      />
    </>
  );
}

const styles = StyleSheet.create({ label: fonts.IBMPlexSansSemiBold(14) });
