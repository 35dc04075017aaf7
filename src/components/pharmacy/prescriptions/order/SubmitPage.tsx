import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { useCurrentPatient } from '@/providers/patients';
import { AddressesMissing } from '../../places/AddressesMissing';
import { AddressChooser } from './AddressChooser';
import { CALL_ME } from './options';
import type { OrderAddress } from './useOrderAddress';

const PAUSE = 300;

type SubmitPageProps = {
  order: {
    place: OrderAddress;
    selectedId: string;
    isPlacing: boolean;
    isBusy: boolean;
    /** Loads the prescriptions again; given when loading has failed. */
    loadAgain?: () => void;
  };
  /** The distance between the sections. */
  gap: number;
  children: ReactNode;
  /** Stands below what scrolls, once the prescriptions and the addresses are loaded. */
  bottom: ReactNode;
};

/** The page on which prescriptions are ordered, around the sections of its two forms. */
export function SubmitPage({ order, gap, children, bottom }: SubmitPageProps) {
  const navigation = useNavigation();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const patient = useCurrentPatient();
  const { place, selectedId, isPlacing, loadAgain } = order;
  useBackPress(isPlacing, () => {});

  // The choice of a call adds a section at the end of the page.
  useEffect(() => {
    if (selectedId !== CALL_ME) return undefined;
    const timer = setTimeout(() => page.current?.scrollToEnd(), PAUSE);
    return () => clearTimeout(timer);
  }, [selectedId]);

  return (
    <View style={viewStyles.container}>
      <Header title="SUBMIT PRESCRIPTION" leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView ref={page} bounces={false} contentContainerStyle={[styles.page, { gap }]}>
        <ForPatient patientIds={[patient?.id]} />
        {children}
      </ScrollView>
      {loadAgain ? (
        <FailureCard text="Your prescriptions could not be loaded." onPress={loadAgain} />
      ) : place.loadAgain ? (
        <AddressesMissing onRetry={place.loadAgain} />
      ) : (
        bottom
      )}
      <AddressChooser place={place} />
      <Spinner visible={order.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: 20 } });
