import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { colors } from '@/components/ui/theme';
import type { useManageProfile } from './useManageProfile';

/** The buttons that add a profile and link or delink hospital ids, as far as the family allows. */
export function FamilyActions({ state }: { state: ReturnType<typeof useManageProfile> }) {
  const { members, primaryUhid } = state.family;
  const add = <Button title="ADD NEW PROFILE" onPress={state.add} />;
  return (
    <StickyBottomComponent position={false} defaultBG style={styles.bar}>
      {primaryUhid ? (
        <>
          {add}
          <View style={styles.row}>
            {members.some(({ bond }) => bond === 'none') && (
              <Button title="LINK" onPress={state.link} style={styles.half} titleTextStyle={styles.text} />
            )}
            <Button title="DELINK" onPress={state.delink} style={styles.half} titleTextStyle={styles.text} />
          </View>
        </>
      ) : (
        <>
          {members.length !== 1 && (
            <Button
              title="LINK UHID"
              onPress={state.linkFirst}
              style={styles.outlined}
              titleTextStyle={styles.text}
            />
          )}
          {add}
        </>
      )}
    </StickyBottomComponent>
  );
}

const outlined = { borderWidth: 1, borderColor: colors.APP_YELLOW, backgroundColor: colors.WHITE };

const styles = StyleSheet.create({
  bar: { flexDirection: 'column', height: 'auto', gap: 10, paddingHorizontal: 20, paddingVertical: 12 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  outlined,
  half: { ...outlined, width: '48%' },
  text: { color: colors.APP_YELLOW },
});
