/*
 * Shows how many prescriptions an order was placed with, their status and their thumbnails, and
 * opens a viewer at the one pressed. It appears only for orders made by uploading prescriptions
 * that have at least one address.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import { SectionName } from '@/components/ui/SectionName';
import { common } from '@/config/strings/common';
import { PrescriptionList } from './PrescriptionList';
import { PrescriptionViewer } from './PrescriptionViewer';

/**
 * A status that is not listed here reads 'USED' in the heading.
 */
const states: Record<string, string | undefined> = {
  PRESCRIPTION_IN_VERIFICATION: common.under_verification,
  PRESCRIPTION_VERIFIED: common.prescriptions_verified,
};

/** The prescriptions by which the order was placed. */
export function OrderPrescriptionsSection({ order }: { order: Order }) {
  // Holds the index of the open prescription, or undefined when the viewer is closed. Index 0 is a
  // valid choice, so compare with undefined and do not test for truth.
  const [opened, setOpened] = useState<number>();
  const { orderType, prescriptionImageUrl, currentStatus } = order;
  // The addresses arrive as one text joined by commas. Empty pieces are dropped: 'a.jpg,,b.pdf'
  // gives two, and a null text gives an empty list.
  const urls = prescriptionImageUrl?.split(',').filter(Boolean) ?? [];
  if (orderType !== 'UPLOAD_PRESCRIPTION' || !urls.length) return null;
  const noun = urls.length === 1 ? common.prescription : common.prescriptions;
  return (
    <View style={styles.section}>
      <SectionName leftText={`${urls.length} ${noun} ${states[currentStatus ?? ''] ?? 'USED'}`} isInside />
      <PrescriptionList urls={urls} onPress={setOpened} itemStyle={styles.thumbnail} />
      {opened !== undefined && (
        <PrescriptionViewer urls={urls} selectedIndex={opened} onClose={() => setOpened(undefined)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: 10,
    marginTop: 14,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: '#fc99160d',
  },
  thumbnail: { width: 70, height: 98 },
});
