/*
 * Draws one family member as a card that can be pressed, with name, relation and a line of facts,
 * and an edit button beside it on request. The card keeps no state: the parent says which profile
 * is current and what a press does. Editing is different, as the card itself opens the edit page
 * and afterwards tells the parent. Facts without a value are dropped before drawing, so no label
 * stands alone.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { EditIconNew } from '@/components/ui/icons/EditIconNew';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { goTo } from '@/helpers/goTo';
import { generateTestID } from '@/helpers/testId';
import { fullName, nameFormater } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';
import { ageOf } from './model';

type ProfileItemViewProps = {
  profile: Patient;
  isCurrentProfile: boolean;
  onPressItem: () => void;
  showEditIcon?: boolean;
  /** Runs once the profile's editor is on its way. */
  onEditPress?: () => void;
  /**
   * Becomes the top margin of the card; left out, the card adds none.
   */
  listSpacing?: number;
  listBackgroundColor?: ColorValue;
  /**
   * Used on the current profile alone. With the default the border stays invisible and the blue
   * background marks the card.
   */
  selectedListBorderColor?: ColorValue;
  /** The route of the page on which the card stands. */
  source?: string;
};

/** Somebody of the family, to choose. */
export function ProfileItemView({
  profile,
  isCurrentProfile,
  onPressItem,
  showEditIcon = false,
  onEditPress,
  listSpacing,
  listBackgroundColor = colors.PROFILE_CARD_WHITE,
  selectedListBorderColor = 'transparent',
  source,
}: ProfileItemViewProps) {
  // Passed to nameFormater for both gender and relation, so the two are written alike on a page.
  const style = source === AppRoutes.PatientSelectionScreen ? 'title' : undefined;
  // Filtering comes before drawing because the separator depends on the index: without a date of
  // birth, gender moves to index 0 and gets no separator. The age is turned into text first, as
  // the number 0 would be filtered out while '0' stays.
  const facts = [
    [texts.age, ageOf(profile)?.toString()],
    [texts.gender, profile.gender && nameFormater(profile.gender, style)],
    [texts.uhid, profile.primaryUhid],
  ].filter(([, value]) => value);

  return (
    <View
      style={[
        styles.card,
        { marginTop: listSpacing, backgroundColor: listBackgroundColor },
        isCurrentProfile && {
          borderColor: selectedListBorderColor,
          backgroundColor: colors.BUTTON_BLUE_LIGHT,
        },
      ]}
    >
      <Touchable
        {...generateTestID(`button-profileItem-${profile.id}`)}
        isChosen={isCurrentProfile}
        onPress={onPressItem}
        style={styles.profile}
      >
        <Text style={styles.name}>
          {fullName(profile)}
          {!!profile.relation && (
            <Text style={styles.relation}>{`(${nameFormater(profile.relation, style)})`}</Text>
          )}
        </Text>
        <Text style={styles.facts}>
          {facts.map(([label, value], at) => (
            <Text key={label}>
              {at > 0 && `${texts.separator} `}
              {label}
              <Text style={styles.value}>{`${value ?? ''} `}</Text>
            </Text>
          ))}
        </Text>
      </Touchable>
      {showEditIcon && (
        <Touchable
          {...generateTestID(`button-editProfile-${profile.id}`)}
          accessibilityLabel={`Edit ${fullName(profile)}`}
          onPress={() => {
            // The edit page receives the whole profile, with the mobile number given once more as
            // a param of its own.
            goTo({
              name: AppRoutes.EditProfile,
              params: { isEdit: true, profileData: profile, mobileNumber: profile.mobileNumber },
            });
            onEditPress?.();
          }}
        >
          <EditIconNew style={styles.edit} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The card has a transparent border of 1 from the start, so a coloured one on the current profile
 * does not shift the layout.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  profile: { flex: 1, gap: 4, padding: 12 },
  name: { ...fonts.IBMPlexSansBold(14), color: colors.SHERPA_BLUE },
  relation: fonts.IBMPlexSansRegular(14),
  facts: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  value: fonts.IBMPlexSansBold(12),
  edit: { width: 16, height: 16 },
});
