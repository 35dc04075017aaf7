/*
 * Shows a person icon that opens the account page when pressed.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { generateTestID } from '@/helpers/testId';
import { Person } from './icons/Person';
import { Touchable } from './Touchable';

/**
 * The button finds its navigation by hook, so it must be rendered inside a navigator that can
 * reach MyAccount. The label is what screen readers say, as the icon has no text.
 */
export function AccountButton({ tintColor }: { tintColor?: string }) {
  const navigation = useNavigation<Navigation>();
  return (
    <Touchable
      {...generateTestID('button-myAccount')}
      accessibilityLabel="My account"
      onPress={() => navigation.navigate(AppRoutes.MyAccount)}
    >
      <Person tintColor={tintColor} />
    </Touchable>
  );
}
