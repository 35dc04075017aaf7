/*
 * Draws a card that asks the user to book an appointment, with a button and a picture of a doctor.
 * It takes no props; the button leads to the consult home screen through the navigation context,
 * so the card has to be rendered inside a navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { DoctorIcon } from '@/components/ui/icons/DoctorIcon';
import { home } from '@/config/strings/home';

/** Stands where there is no appointment to show. */
export function BookFirst() {
  const navigation = useNavigation<Navigation>();
  return (
    <Card heading={home.book_appointment_question} headingTextStyle={styles.heading}>
      <View style={styles.row}>
        <Button
          title={home.book_appointment}
          onPress={() => navigation.navigate(AppRoutes.ConsultHomeScreen)}
          style={styles.button}
        />
        <DoctorIcon resizeMode="contain" style={styles.picture} />
      </View>
    </Card>
  );
}

/**
 * The button is 200 wide but may shrink, which leaves room for the picture on a narrow screen.
 */
const styles = StyleSheet.create({
  heading: { fontSize: 24, lineHeight: 32 },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  button: { flexShrink: 1, width: 200 },
  picture: { width: 90, height: 110 },
});
