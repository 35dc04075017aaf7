/*
 * Draws the family screen from the state of useManageProfile: a header, the content, and a pop-up
 * over both while a failure is to be shown. The content is a spinner, an invitation to create a
 * profile, or the banner and cards with the buttons below. Pressing a card hands its profile to
 * state.edit. The only state kept here is whether the linked members are unfolded, which the icon
 * on the primary card switches.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Header } from '@/components/ui/Header';
import { PrimaryUHIDIconBlue } from '@/components/ui/icons/PrimaryUHIDIconBlue';
import { PopUpButton } from '@/components/ui/PopUpButton';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { FamilyActions } from './FamilyActions';
import { FamilyBanner } from './FamilyBanner';
import { LinkedMark } from './LinkedMark';
import { MemberCard } from './MemberCard';
import { photoOf } from './model';
import { NoProfileContent } from './NoProfileContent';
import { useManageProfile } from './useManageProfile';

const NOBODY = 'No Profiles avaliable';

/** The family of the mobile number, and whose hospital ids are linked. */
export function ManageProfile() {
  const state = useManageProfile();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={state.goBack} title="MANAGE FAMILY MEMBERS" />
      <Content state={state} />
      {state.showsFailure && (
        <BottomPopUp title="Network Error!" description="Please try again later.">
          <PopUpButton title="OK, GOT IT" testID="okGotIt" onPress={state.closeFailure} />
        </BottomPopUp>
      )}
    </View>
  );
}

function Content({ state }: { state: ReturnType<typeof useManageProfile> }) {
  const { members, primaryUhid } = state.family;
  // Without a primary hospital id nobody is linked, and nobody hidden.
  const [isExpanded, setIsExpanded] = useState(false);
  // The linked ones fold when the family changes, not when the same family has only loaded anew.
  const family = JSON.stringify(members);
  const [shownFamily, setShownFamily] = useState(family);
  // Setting state while rendering makes React start again at once with the folded list, so the new
  // family is not first drawn unfolded. The comparison ends this: the second pass finds both texts
  // equal. Comparing the arrays themselves would fold the list after each reload, even one that
  // brought the same people.
  if (family !== shownFamily) {
    setShownFamily(family);
    setIsExpanded(false);
  }

  // The early returns stand below the hooks, which React needs to be called in the same order on
  // every render.
  if (state.isLoading) return <Spinner />;
  // While it is not known who they are, nobody is asked to create a profile.
  if (!state.hasHospitalId && !state.hasFailed) return <NoProfileContent />;
  // Also reached after a failure, with whatever members are there but without the buttons that
  // would change the family. Linked members are left out until unfolded; the primary one and those
  // without a bond stay visible. With one primary, two linked and one unbound member, two cards
  // show at first and four after a tap on the icon. A linked card has the smaller photo, 60
  // instead of 80, and a bond of 'none' adds nothing to what screen readers say.
  return (
    <>
      <ScrollView bounces={false} style={styles.fill} contentContainerStyle={styles.list}>
        <FamilyBanner isLinked={!!primaryUhid} onPressReadMore={state.readMore} />
        {members.length === 0 && <Text style={styles.nobody}>{NOBODY}</Text>}
        {members.map(
          ({ profile, bond, isFirstLinked }) =>
            (bond !== 'linked' || isExpanded) && (
              <MemberCard
                key={profile.id}
                profile={profile}
                photo={photoOf(profile)}
                photoSize={bond === 'linked' ? 60 : 80}
                bond={bond}
                isFirstLinked={isFirstLinked}
                hasDot
                state={bond === 'none' ? undefined : bond}
                mark={
                  bond === 'primary' ? (
                    <Touchable
                      {...generateTestID('button-primaryUHID')}
                      accessibilityLabel={isExpanded ? 'Hide linked UHIDs' : 'Show linked UHIDs'}
                      aria-expanded={isExpanded}
                      onPress={() => setIsExpanded(!isExpanded)}
                    >
                      <PrimaryUHIDIconBlue style={styles.icon} resizeMode="contain" />
                    </Touchable>
                  ) : (
                    bond === 'linked' && <LinkedMark />
                  )
                }
                onPress={() => state.edit(profile)}
              />
            ),
        )}
      </ScrollView>
      {!state.hasFailed && <FamilyActions state={state} />}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingBottom: 24 },
  nobody: { ...fonts.IBMPlexSansMedium(15), margin: 40, textAlign: 'center', color: colors.SHERPA_BLUE },
  icon: { width: 36, height: 36 },
});
