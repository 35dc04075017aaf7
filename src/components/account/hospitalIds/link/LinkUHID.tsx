/*
 * Shows the family as cards to choose from, with the current task above them and the buttons
 * below. The state and its rules come from useLinkUHID; the components here draw it and hand the
 * taps back. A first link has two phases: tap a card and take it as the primary, then press
 * SELECT, tap the others and press LINK. With a primary already in the family the first phase
 * falls away. LINK and DELINK send nothing yet: they open the question, and its YES starts the
 * change.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { PrimaryUHIDIconBlue } from '@/components/ui/icons/PrimaryUHIDIconBlue';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { CREATE_PRIMARY } from '../../family/FamilyBanner';
import { LinkedMark } from '../../family/LinkedMark';
import { MemberCard } from '../../family/MemberCard';
import { photoOf, type Member } from '../../family/model';
import { ConfirmLinking } from './ConfirmLinking';
import type { LinkUHIDParams } from './model';
import { Ring } from './Ring';
import { useLinkUHID } from './useLinkUHID';

/**
 * Derived from the hook, so the components below follow whatever it returns.
 */
type State = ReturnType<typeof useLinkUHID>;

/**
 * Non-breaking spaces keep the words together on one line.
 */
const NOBODY = 'No Profiles avaliable'.replaceAll(' ', '\u00a0');
const CHOOSE_LINKED = 'Select your own UHID’s to link to your primary UHID.';
const CHOOSE_DELINKED = 'Select the UHID to DELINK from primary UHID.';

/** Links hospital ids of the family to a primary one, or takes them off again. */
export function LinkUHID() {
  // A browser that opens the page by its address gives no parameters.
  const { params = { action: 'firstlink' } } =
    useRoute<RouteProp<{ LinkUHID: LinkUHIDParams | undefined }>>();
  // Without profiles in the parameters the hook falls back to the family that the application
  // knows.
  const state = useLinkUHID(params);
  const isDelinking = params.action === 'delink';
  // The task changes as soon as a primary is taken; when delinking, neither of these two texts is
  // shown.
  const toLink = state.isChoosingPrimary ? CREATE_PRIMARY : CHOOSE_LINKED;
  const task = isDelinking ? CHOOSE_DELINKED : toLink;

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={state.goBack}
        title={isDelinking ? 'DELINK UHID' : 'LINK UHID'}
      />
      <ScrollView bounces={false} style={styles.fill} contentContainerStyle={styles.list}>
        <View style={styles.banner}>
          <Text style={styles.task}>{task}</Text>
        </View>
        {state.members.length === 0 && !state.isBusy && <Text style={styles.nobody}>{NOBODY}</Text>}
        {state.members.map((member) => (
          <Choice key={member.profile.id} member={member} action={params.action} state={state} />
        ))}
      </ScrollView>
      {!state.isBusy && <Actions isDelinking={isDelinking} state={state} />}
      {state.isConfirming && (
        <ConfirmLinking isDelinking={isDelinking} onClose={state.stopConfirming} onConfirm={state.confirm} />
      )}
    </View>
  );
}

type ChoiceProps = { member: Member; action: LinkUHIDParams['action']; state: State };

/**
 * Works out how one member looks in the current phase. Take a first link with 'A' as the primary
 * and SELECT pressed: the card of 'B' has the bond 'none' and gets an empty ring, which is filled
 * once 'B' is among the chosen.
 */
function Choice({ member, action, state }: ChoiceProps) {
  const { profile, bond, isFirstLinked } = member;
  const { candidate, chosen, isSelecting } = state.selection;
  const uhid = profile.uhid ?? '';
  // The candidate is an empty string until somebody is tapped. Without the check for an empty id,
  // members who have no hospital id would all look chosen at that point.
  const isChosen = state.isChoosingPrimary ? uhid !== '' && uhid === candidate : chosen.includes(uhid);
  // Delinking needs no rings, as there only linked members answer a tap.
  const canChoose = state.isChoosingPrimary || (isSelecting && action !== 'delink');
  // This comes about only when delinking, because a tap on a linked member is ignored otherwise.
  // The photo then shrinks from 80 to 60.
  const isPicked = bond === 'linked' && isChosen;
  // No ring without a hospital id, since a tap on such a card changes nothing.
  const hasRing = uhid !== '' && bond === 'none' && canChoose;
  // During a first link the primary carries only the tag in the corner, not this icon.
  const primaryMark = action !== 'firstlink' && (
    <PrimaryUHIDIconBlue style={styles.icon} resizeMode="contain" />
  );
  return (
    <MemberCard
      profile={profile}
      photo={photoOf(profile, /\.(?:jpg|png|JPG|PNG)/)}
      photoSize={isPicked ? 60 : 80}
      bond={bond}
      isFirstLinked={isFirstLinked}
      isPicked={isPicked}
      isSelected={isChosen}
      state={[bond !== 'none' && bond, isChosen && 'selected'].filter(Boolean).join(', ')}
      mark={bond === 'primary' ? primaryMark : bond === 'linked' && <LinkedMark />}
      corner={
        bond === 'primary' ? (
          <Text style={styles.primaryTag}>Primary</Text>
        ) : (
          hasRing && <Ring isFilled={isChosen} />
        )
      }
      onPress={() => state.tap(member)}
    />
  );
}

/**
 * The screen leaves these buttons out while it is busy, so a running change cannot be started a
 * second time. LINK and DELINK do nothing until at least one card is chosen.
 */
function Actions({ isDelinking, state }: { isDelinking: boolean; state: State }) {
  return (
    <StickyBottomComponent position={false} defaultBG>
      {state.isChoosingPrimary ? (
        // A key of its own: the next button would otherwise take a quick press for a second one of this.
        <Button key="primary" title="SELECT PRIMARY UHID" onPress={state.takePrimary} style={styles.fill} />
      ) : (
        <>
          <Button
            isOutlined
            title="SELECT"
            onPress={state.startSelecting}
            style={[styles.fill, state.selection.isSelecting && styles.pressed]}
          />
          <Button title={isDelinking ? 'DELINK' : 'LINK'} onPress={state.askToConfirm} style={styles.fill} />
        </>
      )}
    </StickyBottomComponent>
  );
}

/**
 * `fill` serves both the scroll area and the buttons, so a change made for one reaches the other.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingBottom: 24 },
  banner: { ...viewStyles.cardViewStyle, margin: 20, marginBottom: 8, padding: 16 },
  task: { ...fonts.IBMPlexSansMedium(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  nobody: { ...fonts.IBMPlexSansMedium(15), margin: 40, textAlign: 'center', color: colors.SHERPA_BLUE },
  icon: { width: 36, height: 36 },
  primaryTag: { ...fonts.IBMPlexSansBold(12), color: colors.WHITE },
  pressed: { backgroundColor: colors.DEFAULT_BACKGROUND_COLOR },
});
