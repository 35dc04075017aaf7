import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import type { useManageProfile } from './useManageProfile';

/** The buttons that add a profile and link or delink hospital ids, as far as the family allows. */
export function FamilyActions({ state }: { state: ReturnType<typeof useManageProfile> }) {
  const { members, primaryUhid } = state.family;
  return (
    <StickyBottomComponent position={false} defaultBG style={styles.bar}>
      {!primaryUhid && members.length !== 1 && (
        <Button isOutlined title="LINK UHID" onPress={state.linkFirst} style={styles.button} />
      )}
      {!!primaryUhid && (
        <>
          {members.some(({ bond }) => bond === 'none') && (
            <Button isOutlined title="LINK" onPress={state.link} style={styles.button} />
          )}
          <Button isOutlined title="DELINK" onPress={state.delink} style={styles.button} />
        </>
      )}
      <Button title="ADD NEW PROFILE" onPress={state.add} style={styles.button} />
    </StickyBottomComponent>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8 },
  button: { flexGrow: 1, width: 'auto', paddingHorizontal: 8 },
});
