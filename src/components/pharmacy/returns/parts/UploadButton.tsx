import { StyleSheet } from 'react-native';
import { common } from '@/config/strings/common';
import { Button } from '../../orders/parts/Button';

/** `about` tells screen readers what is uploaded. */
export const UploadButton = ({ about, onPress }: { about: string; onPress: () => void }) => (
  <Button
    title={common.upload}
    accessibilityLabel={`${common.upload} pictures of ${about}`}
    onPress={onPress}
    style={styles.button}
  />
);

const styles = StyleSheet.create({ button: { width: 120, height: 34 } });
