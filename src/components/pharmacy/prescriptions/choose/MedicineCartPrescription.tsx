/*
 * Lists the medicines that need a prescription, and below them the ways to provide one, with a
 * button that leads on. The hook supplies the names, the chosen option with its handlers, the next
 * step and the busy state; the screen itself adds only scrolling. It counts presses on the
 * consultation option and moves to the end of the page after each, so that the patients come into
 * sight.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { needText } from './model';
import { PrescriptionOptions } from './PrescriptionOptions';
import { useCartPrescription } from './useCartPrescription';

/** How the prescription for the medicines of the cart will be provided. */
export function MedicineCartPrescription() {
  const navigation = useNavigation();
  // The names also serve as the keys of the list, so they need to differ from one another.
  const { names, options, next, isBusy } = useCartPrescription();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const isConsult = options.selectedOption === 'CONSULT';
  /** How often a consultation was chosen here. */
  const [consults, setConsults] = useState(0);
  // The patients to choose from appear below what is in sight.
  useEffect(() => {
    // A count of zero means that the consultation was chosen before this screen opened, and the
    // page then stays at the top. The count also makes a second press scroll again, since
    // `isConsult` alone would not change.
    if (!isConsult || !consults) return undefined;
    // The short delay gives the list of patients time to be laid out; scrolling at once could stop
    // at the old end of the page.
    const timer = setTimeout(() => page.current?.scrollToEnd(), 100);
    // Drops a pending scroll when another option is chosen, the count changes or the screen is
    // left.
    return () => clearTimeout(timer);
  }, [isConsult, consults]);

  return (
    <View style={viewStyles.container}>
      <Header title="UPLOAD PRESCRIPTION" leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Text role="heading" aria-level={2} style={styles.heading}>
            {needText(names.length)}
          </Text>
          <View style={styles.divider} />
          {names.map((name) => (
            <Text key={name} style={styles.item}>
              {'•  '}
              {name}
            </Text>
          ))}
        </View>
        <View style={styles.card}>
          <PrescriptionOptions
            {...options}
            onSelectOption={(type, attached) => {
              // This handler has to stay after the spread of `options`, or the one from the hook
              // would replace it and nothing would be counted.
              if (type === 'CONSULT') setConsults(consults + 1);
              // Passes each choice on with its attachments, whatever its type.
              options.onSelectOption(type, attached);
            }}
          />
        </View>
      </ScrollView>
      <StickyBottomComponent position={false}>
        <Button
          title={next.title}
          testID="continue"
          disabled={next.isDisabled}
          onPress={next.go}
          style={styles.button}
        />
      </StickyBottomComponent>
      <Spinner visible={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  card: { ...viewStyles.cardViewStyle, gap: 10, padding: 14 },
  heading: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  divider: { height: 1, backgroundColor: 'rgba(2, 71, 91, 0.2)' },
  item: { ...fonts.IBMPlexSansMedium(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  button: { flex: 1 },
});
