import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { PrimaryUHIDIconBlue } from '@/components/ui/icons/PrimaryUHIDIconBlue';
import { PopUpButton } from '@/components/ui/PopUpButton';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { FamilyActions } from './FamilyActions';
import { FamilyBanner } from './FamilyBanner';
import { LinkedMark } from './LinkedMark';
import { MemberCard } from './MemberCard';
import { NoProfileContent } from './NoProfileContent';
import { useManageProfile } from './useManageProfile';

const TRY_LATER = 'Please try again later.';
const NOBODY = 'No Profiles avaliable';

/** The family of the mobile number, and whose hospital ids are linked. */
export function ManageProfile() {
  const state = useManageProfile();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={state.goBack} title="MANAGE FAMILY MEMBERS" />
      <Content state={state} />
      {state.showsFailure && (
        <BottomPopUp title="Network Error!" description={TRY_LATER} onPressBack={state.closeFailure}>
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

  if (state.isLoading) return <Spinner />;
  if (state.hasFailed) return <FailureCard text={TRY_LATER} onPress={state.retry} />;
  if (!state.hasHospitalId) return <NoProfileContent />;
  return (
    <>
      <ScrollView bounces={false} style={styles.fill} contentContainerStyle={styles.list}>
        <FamilyBanner isLinked={!!primaryUhid} onPressReadMore={state.readMore} />
        {members.length === 0 && <EmptyState title={NOBODY} />}
        {members.map(
          ({ profile, bond, isFirstLinked }) =>
            (bond !== 'linked' || isExpanded) && (
              <MemberCard
                key={profile.id}
                profile={profile}
                bond={bond}
                isFirstLinked={isFirstLinked}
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
      <FamilyActions state={state} />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingBottom: 24 },
  icon: { width: 36, height: 36 },
});
