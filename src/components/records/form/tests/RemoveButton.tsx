/*
 * Shows a small icon button whose name goes into both its test ID and its spoken label, so "test"
 * is announced as "Remove test".
 */
import { PhrRemoveTestDetailsIcon } from '@/components/ui/icons/PhrRemoveTestDetailsIcon';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

export const RemoveButton = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Touchable
    {...generateTestID(`button-remove ${name}`)}
    accessibilityLabel={`Remove ${name}`}
    onPress={onPress}
  >
    <PhrRemoveTestDetailsIcon style={{ width: 20, height: 20 }} />
  </Touchable>
);
