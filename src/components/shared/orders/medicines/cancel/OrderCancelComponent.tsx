import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Button } from '@/components/ui/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { ReasonList } from './ReasonList';
import { commentLimits, isComplete, reasonsOf, type Bucket, type Choice } from './reasons';

export type OrderCancelComponentProps = {
  newCancellationReasonsBucket: Bucket[];
  choice: Choice;
  onChoose: (choice: Choice) => void;
  /** The request is on its way. */
  showSpinner: boolean;
  onPressConfirmCancelOrder: () => void;
  onClose: () => void;
};

/** Asks why an order is to be cancelled. Draw it last in a view that fills the screen, while it is open. */
export function OrderCancelComponent(props: OrderCancelComponentProps) {
  const { newCancellationReasonsBucket: buckets, choice, onChoose } = props;
  const { bucket, reason, comment } = choice;
  const [areBucketsOpen, setBucketsOpen] = useState(!bucket);
  const [areReasonsOpen, setReasonsOpen] = useState(false);
  const isOpen = areBucketsOpen || areReasonsOpen;
  const limits = commentLimits(choice);
  const isTooShort = limits && comment.length < limits.least;
  const nudge = !isOpen && reason?.nudgeConfig?.enabled ? reason.nudgeConfig.message : undefined;

  return (
    <BottomPopUp removeTopIcon ignoresBackKey onPressBack={props.onClose} style={styles.layer}>
      <View style={styles.scrollArea}>
        <FormScrollView bounces={false} style={styles.list} contentContainerStyle={styles.content}>
          <ReasonList
            heading="Please select your reason"
            names={buckets.map(({ bucketName }) => bucketName ?? '')}
            chosen={bucket?.bucketName ?? undefined}
            isOpen={areBucketsOpen}
            onToggle={() => setBucketsOpen(!areBucketsOpen)}
            onChoose={(at) => {
              onChoose({ bucket: buckets[at], comment });
              setBucketsOpen(false);
              setReasonsOpen(true);
            }}
          />
          {bucket && !areBucketsOpen && (
            <ReasonList
              heading="Please select the sub-reason"
              names={reasonsOf(bucket).map(({ description }) => description ?? '')}
              chosen={reason?.description ?? undefined}
              isOpen={areReasonsOpen}
              onToggle={() => setReasonsOpen(!areReasonsOpen)}
              onChoose={(at) => {
                onChoose({ bucket, reason: reasonsOf(bucket)[at], comment });
                setReasonsOpen(false);
              }}
            />
          )}
          {limits && !isOpen && (
            <>
              <TextInputComponent
                placeholder="Enter your comments here"
                value={comment}
                onChangeText={(text) => onChoose({ ...choice, comment: text })}
                maxLength={limits.most}
              />
              {isTooShort && (
                <Text style={styles.tooShort}>Minimum characters required are {limits.least}</Text>
              )}
            </>
          )}
          {!!nudge && (
            <>
              <Separator style={styles.separator} />
              <Text style={styles.nudge}>{nudge}</Text>
            </>
          )}
        </FormScrollView>
      </View>
      <Button
        title={common.submit_request}
        disabled={props.showSpinner || !isComplete(choice)}
        onPress={props.onPressConfirmCancelOrder}
        style={styles.submit}
      />
    </BottomPopUp>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  // Where space is short the list of reasons shrinks, and the button stays in sight.
  scrollArea: { flexShrink: 1000 },
  list: { flexGrow: 0 },
  content: { gap: 8, paddingHorizontal: 20, paddingTop: 16 },
  tooShort: { ...fonts.IBMPlexSansMedium(12), color: '#553344' },
  separator: { marginVertical: 4 },
  nudge: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SKY_BLUE },
  submit: { alignSelf: 'stretch', width: 'auto', margin: 16 },
});
