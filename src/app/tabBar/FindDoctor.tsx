import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';

/** The way to a doctor while the consult home is missing. */
export function FindDoctor() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // Nobody has loaded the specialities before: the screen has to, as after a link.
  const open = () =>
    navigation.navigate(AppRoutes.AllSpecialities, { isDeeplink: true, isOnlineConsultMode: true });
  return <Button title="FIND A DOCTOR" onPress={open} style={styles.button} />;
}

const styles = StyleSheet.create({ button: { alignSelf: 'stretch', marginTop: 24 } });
