/*
 * Draws an upload button whose spoken label says more than its title: with "the bill" for `about`,
 * the label ends in "pictures of the bill".
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import { common } from '@/config/strings/common';

/** `about` tells screen readers what is uploaded. */
export const UploadButton = ({ about, onPress }: { about: string; onPress: () => void }) => (
  <Button
    title={common.upload}
    accessibilityLabel={`${common.upload} pictures of ${about}`}
    onPress={onPress}
    style={styles.button}
  />
);

const styles = StyleSheet.create({ button: { width: 120 } });
