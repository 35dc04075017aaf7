import { View } from 'react-native';
import { CartBlueIcon } from '@/components/ui/icons/CartBlueIcon';
import { FollowUpPhrIcon } from '@/components/ui/icons/FollowUpPhrIcon';
import { ActionRow, RecordAction } from '../parts/RecordActions';

/** Each button shows only if the record allows it, and stays on its side of the row without the other. */
export function CardActions({ onFollowUp, onOrder }: { onFollowUp?: () => void; onOrder?: () => void }) {
  return (
    <ActionRow>
      {onFollowUp ? (
        <RecordAction
          testID="button-Followup"
          title="Follow up"
          icon={<FollowUpPhrIcon />}
          onPress={onFollowUp}
        />
      ) : (
        <View />
      )}
      {onOrder && (
        <RecordAction
          testID="button-cartButton"
          title="Order Tests and Meds"
          icon={<CartBlueIcon />}
          onPress={onOrder}
        />
      )}
    </ActionRow>
  );
}
