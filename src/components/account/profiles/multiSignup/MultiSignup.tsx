/*
 * Lists the profiles as one radio group and lets the user confirm one of them or add another. The
 * state and the actions come from useMultiSignup, and the component only draws them. A press on a
 * row hands its id to choose; the chosenId that comes back marks the row and enables the confirm
 * button.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FlatList } from '@/components/ui/FlatList';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { multiSignupScreen as texts } from '@/config/strings/signUp';
import { ProfileRow } from './ProfileRow';
import { useMultiSignup } from './useMultiSignup';

/** Asks who of the hospital's patients under a mobile number its user is. */
export function MultiSignup() {
  const { profiles, chosenId, choose, busy, confirm, addProfile } = useMultiSignup();
  // The number is read off the first profile, so it is blank while the list is empty.
  const mobileNumber = profiles[0]?.mobileNumber ?? '';

  // Choosing a row leaves the data as it is, so chosenId is passed as extraData to tell the list
  // that its rows depend on it too; without it a mark could stay on the row chosen before. Confirm
  // is disabled until there is a chosenId, whereas adding a profile needs no choice. The spinner
  // follows the busy state of the hook.
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <VeloraLogo resizeMode="contain" />
        <Text role="heading" aria-level={1} style={styles.heading}>
          {texts.choosePrimaryProfile}
        </Text>
        <Text style={styles.number}>{mobileNumber}</Text>
      </View>
      <FlatList
        data={profiles}
        extraData={chosenId}
        keyExtractor={({ id }) => id}
        role="radiogroup"
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <ProfileRow profile={item} isChosen={item.id === chosenId} onPress={() => choose(item.id)} />
        )}
      />
      <View style={styles.band}>
        <Text style={styles.bandText}>{texts.cannotFindName}</Text>
      </View>
      <View style={styles.buttons}>
        <Button
          title={texts.addProfile}
          testID="AddProfile"
          titleID={texts.addProfile}
          onPress={() => void addProfile()}
          isOutlined
          style={styles.button}
        />
        <Button title={texts.confirm} disabled={!chosenId} onPress={confirm} style={styles.button} />
      </View>
      <Spinner visible={busy} />
    </View>
  );
}

/**
 * Both buttons have flex 1 and so share the width of their row evenly, whatever the length of
 * their titles.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  header: { alignItems: 'center', paddingHorizontal: 24, paddingTop: 20, paddingBottom: 16 },
  heading: {
    ...fonts.IBMPlexSansMedium(16),
    lineHeight: 24,
    marginTop: 12,
    textAlign: 'center',
    color: colors.MULTISIGNUP_HEADING_BLUE,
  },
  number: { ...fonts.IBMPlexSansBold(16), lineHeight: 24, color: colors.MULTISIGNUP_HEADING_BLUE },
  list: { paddingHorizontal: 20, paddingBottom: 16, gap: 12 },
  band: { paddingVertical: 8, backgroundColor: colors.LIGHT_BLUE_TWO },
  bandText: { ...fonts.IBMPlexSansMedium(13), textAlign: 'center', color: colors.SHERPA_BLUE },
  buttons: { flexDirection: 'row', gap: 16, paddingHorizontal: 20, paddingVertical: 12 },
  button: { flex: 1 },
});
