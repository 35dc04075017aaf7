import { StyleSheet, View } from 'react-native';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

type CardActionsProps<Button extends { title: string }> = {
  isSorry?: boolean;
  text?: string;
  buttons: readonly Button[];
  onPress: (button: Button) => void;
};

/** The buttons of an appointment's card, below a text that explains them. */
export const CardActions = <Button extends { title: string }>(props: CardActionsProps<Button>) => (
  <View>
    {props.isSorry && (
      <Text {...generateTestID(common.pickAnotherSlotText)} style={styles.sorry}>
        {common.pickAnotherSlotText}
      </Text>
    )}
    {!!props.text && (
      <Text {...generateTestID(props.text)} style={styles.text}>
        {props.text}
      </Text>
    )}
    <View style={styles.buttons}>
      {props.buttons.map((button) => (
        <Touchable
          key={button.title}
          {...generateTestID(`button-${button.title}`)}
          accessibilityLabel={button.title}
          onPress={() => props.onPress(button)}
          style={styles.button}
        >
          <Text style={viewStyles.yellowTextStyle}>{button.title}</Text>
        </Touchable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  sorry: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 18,
    marginTop: 12,
    padding: 10,
    borderRadius: 5,
    overflow: 'hidden',
    color: colors.DEEP_RED,
    backgroundColor: colors.LIGHT_RED,
  },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, marginTop: 12, color: readable.faded },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 24,
    marginTop: 4,
  },
  button: { maxWidth: '100%', paddingVertical: 10 },
});
