import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { isAddEntry, optionOf, profilesToPick } from '@/components/shared/people/menu/model';
import { ProfileMenu } from '@/components/shared/people/menu/ProfileMenu';
import type { RecordsProfile } from './useRecordsProfile';

const everybody = { key: 'ALL', value: 'All Profiles' };

type NewPhrProfileListProps = {
  whose: RecordsProfile;
  /** What opens the menu. */
  childView: ReactNode;
};

/** Lets the user choose whose records to look at. */
export function NewPhrProfileList({ whose, childView }: NewPhrProfileListProps) {
  const navigation = useNavigation<Navigation>();
  const { profile, unlinked, user } = whose;
  // A profile that was linked to another one may still be the chosen one.
  const selected = profile ?? user;
  const isMissing = selected && !unlinked.some(({ id }) => id === selected.id);
  const profiles = profilesToPick(isMissing ? [...unlinked, selected] : unlinked, selected, user);

  function choose(key: string | number) {
    const chosen = profiles.find(({ id }) => id === key);
    if (!chosen || !isAddEntry(chosen)) return whose.choose(chosen);
    navigation.navigate(AppRoutes.EditProfile, {
      isEdit: false,
      mobileNumber: user?.mobileNumber,
      addingFirstMember: !user?.uhid,
      movedFrom: 'PHR',
    });
  }

  return (
    <ProfileMenu
      options={[everybody, ...profiles.map(optionOf)]}
      onPress={({ key }) => choose(key)}
      // A family of four fits; of a larger one a cut row shows that there are more.
      scrollViewContainerStyle={{ maxHeight: 246 }}
    >
      {childView}
    </ProfileMenu>
  );
}
