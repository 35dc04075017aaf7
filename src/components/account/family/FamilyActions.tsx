/*
 * Chooses the buttons below the family list from the state of the hospital ids. Without a primary
 * id it offers to link a first one, though not to a family of exactly one. With a primary id it
 * offers to delink, and to link as long as somebody is not yet bound. Adding a profile is possible
 * in each case.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import type { useManageProfile } from './useManageProfile';

/** The buttons that add a profile and link or delink hospital ids, as far as the family allows. */
export function FamilyActions({ state }: { state: ReturnType<typeof useManageProfile> }) {
  const { members, primaryUhid, isAllBound } = state.family;
  return (
    <StickyBottomComponent position={false} defaultBG style={styles.bar}>
      {!primaryUhid && members.length !== 1 && <Button title="LINK UHID" onPress={state.linkFirst} />}
      <Button title="ADD NEW PROFILE" onPress={state.add} />
      {!!primaryUhid && (
        <View style={styles.row}>
          {!isAllBound && <Button title="LINK" onPress={state.link} style={styles.half} />}
          <Button title="DELINK" onPress={state.delink} style={styles.half} />
        </View>
      )}
    </StickyBottomComponent>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'column', gap: 10, paddingVertical: 10 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12, width: '100%' },
  half: { flexShrink: 1, width: '50%' },
});
