import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { AddressChooser } from './AddressChooser';
import { CALL_ME, optionText } from './options';
import type { OrderAddress } from './useOrderAddress';

const PAUSE = 300;

type SubmitPageProps = {
  order: {
    place: OrderAddress;
    selectedId: string;
    isPlacing: boolean;
    isBusy: boolean;
  };
  /** The distance between the sections. */
  gap: number;
  children: ReactNode;
  /** Stands below what scrolls. */
  bottom: ReactNode;
};

/** The page on which prescriptions are ordered, around the sections of its two forms. */
export function SubmitPage({ order, gap, children, bottom }: SubmitPageProps) {
  const navigation = useNavigation();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const { place, selectedId, isPlacing } = order;
  useBackPress(isPlacing, () => {});

  // The choice of a call adds a section at the end of the page.
  useEffect(() => {
    if (optionText(selectedId) !== CALL_ME) return undefined;
    const timer = setTimeout(() => page.current?.scrollToEnd(), PAUSE);
    return () => clearTimeout(timer);
  }, [selectedId]);

  return (
    <View style={viewStyles.container}>
      <Header title="SUBMIT PRESCRIPTION" leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView ref={page} bounces={false} contentContainerStyle={[styles.page, { gap }]}>
        {children}
      </ScrollView>
      {bottom}
      <AddressChooser place={place} />
      <Spinner visible={order.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: 20 } });
