/*
 * Lays out the top bar: the logo, the greeting, and buttons for the cart, notifications and
 * account. It keeps no state and does not navigate by itself; data, counts and handlers all come
 * in as props. The greeting is handed to `ProfileList` as its child view, so the list takes charge
 * of changing the profile while this component only passes on the callbacks for reporting.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Patient } from '@/providers/appCommonValues';
import { CartIcon } from '@/components/ui/icons/CartIcon';
import { NotificationIcon } from '@/components/ui/icons/NotificationIcon';
import { Person } from '@/components/ui/icons/Person';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { generateTestID } from '@/helpers/testId';
import { ProfileList } from '@/components/shared/people/menu/ProfileList';
import { CountBadge } from './CountBadge';
import { HomeGreeting } from './HomeGreeting';

type HomeHeaderProps = {
  currentPatient?: Patient;
  cartItemsCount: number;
  notificationCount: number;
  onPressCart: () => void;
  onClickNotificationIcon: () => void;
  onClickAccountIcon: () => void;
  /**
   * `TopBar` does not write this callback and the two after it by hand: they arrive through its
   * spread of `useTopBarEvents`. A press on the logo does nothing beyond calling this one.
   */
  cleverTapEventForHomeIconClick: () => void;
  cleverTapEventForProfileClick: () => void;
  cleverTapEventForAddMemberClick: () => void;
};

export function HomeHeader(props: HomeHeaderProps) {
  return (
    <View style={styles.bar}>
      <Touchable
        {...generateTestID('button-logo')}
        accessibilityLabel="Velorahub"
        onPress={props.cleverTapEventForHomeIconClick}
      >
        <VeloraLogo resizeMode="contain" style={styles.logo} />
      </Touchable>
      <View style={styles.who}>
        <ProfileList
          saveUserChange
          cleverTapProfileClickEvent={props.cleverTapEventForProfileClick}
          cleverTapEventForAddMemberClick={props.cleverTapEventForAddMemberClick}
          childView={<HomeGreeting currentPatient={props.currentPatient} />}
        />
      </View>
      <IconButton
        name="cart"
        label="Cart"
        Icon={CartIcon}
        count={props.cartItemsCount}
        onPress={props.onPressCart}
      />
      <IconButton
        name="notifications"
        label="Notifications"
        Icon={NotificationIcon}
        count={props.notificationCount}
        onPress={props.onClickNotificationIcon}
      />
      <IconButton name="myAccount" label="My account" Icon={Person} onPress={props.onClickAccountIcon} />
    </View>
  );
}

/**
 * `name` ends up in the test ID, as in 'button-cart', while `label` is what a screen reader
 * speaks. Changing `name` breaks tests, not the wording for users.
 */
type IconButtonProps = {
  name: string;
  label: string;
  Icon: ComponentType;
  count?: number;
  onPress: () => void;
};

/**
 * The count shows in two ways that must agree: 7 notifications give a badge and the spoken label
 * 'Notifications, 7'. With 0, or with no count passed, as for the account button, the label stays
 * plain and no badge appears.
 */
const IconButton = ({ name, label, Icon, count = 0, onPress }: IconButtonProps) => (
  <Touchable
    {...generateTestID(`button-${name}`)}
    accessibilityLabel={count > 0 ? `${label}, ${count}` : label}
    onPress={onPress}
  >
    <Icon />
    <CountBadge count={count} />
  </Touchable>
);

/**
 * The bar may wrap and has a minimum height instead of a fixed one, so it can grow when its items
 * do not fit in one row. `who` takes the width left over but asks for at least 70.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 20,
    rowGap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    backgroundColor: colors.WHITE,
  },
  logo: { width: 57, height: 37 },
  who: { flex: 1, minWidth: 70, marginLeft: -8 },
});
