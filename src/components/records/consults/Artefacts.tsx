/*
 * Draws the ticked labels of a consultation: the prescription, the consultation types and the
 * virtual consultation. Up to two types share the first row with the prescription; any further
 * ones go into a second block, and the virtual label moves down with them. Everything is derived
 * from the content on each render, without state.
 */
import { StyleSheet, View } from 'react-native';
import { VerifiedGreen } from '@/components/ui/icons/VerifiedGreen';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { Consultation } from './model';

type Content = Partial<NonNullable<Consultation['mainContent']>>;

/** What a consultation's record holds, such as a prescription, item by item. */
export function Artefacts({ content }: { content: Content }) {
  // Types count only for a care persona. The filter drops null and empty names; a name is also the
  // React key of its label, so the names within one block must differ.
  const kinds = content.isCarePersona
    ? (content.combinedConsultationType ?? []).filter((kind): kind is string => Boolean(kind))
    : [];
  const virtual =
    content.consultationRecordCategory === 'VIRTUAL_CONSULTATION' ? ['Consulation from VC'] : [];
  const pair = kinds.slice(0, 2);
  const further = kinds.slice(2);
  // With the types A, B and C of a virtual record, pair is [A, B] and others is [C, virtual
  // label]. With A and B alone, others is empty and the virtual label follows them in the first
  // row, so it shows once either way.
  const others = further.length ? [...further, ...virtual] : [];
  return (
    <>
      <View style={[styles.part, styles.row, styles.wrapped]}>
        {content.isPrescriptionExists && <Artefact text="Prescription" />}
        {pair.length > 0 && (
          // Where the row is too short for all, they move below together.
          <View style={styles.row}>
            {pair.map((text) => (
              <Artefact key={text} text={text} />
            ))}
          </View>
        )}
        {!further.length && virtual.map((text) => <Artefact key={text} text={text} />)}
      </View>
      {others.length > 0 && (
        <View style={styles.part}>
          {others.map((text) => (
            <Artefact key={text} text={text} />
          ))}
        </View>
      )}
    </>
  );
}

const Artefact = ({ text }: { text: string }) => (
  <View style={styles.artefact}>
    <VerifiedGreen style={styles.tick} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  part: {
    marginTop: 6,
    paddingTop: 10,
    rowGap: 6,
    borderTopWidth: 0.5,
    borderTopColor: 'rgba(2, 71, 91, 0.2)',
  },
  row: { flexDirection: 'row', columnGap: 16, maxWidth: '100%' },
  wrapped: { flexWrap: 'wrap' },
  artefact: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 6, maxWidth: '100%' },
  tick: { width: 14, height: 14 },
  text: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
});
