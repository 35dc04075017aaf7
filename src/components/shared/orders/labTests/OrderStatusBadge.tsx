import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import {
  DIAGNOSTIC_FAILURE_STATUS_ARRAY,
  DIAGNOSTIC_REPORT_GENERATED_STATUS_ARRAY,
} from '@/config/tables/labTestStatuses';
import { getTestOrderStatusText, statusNameFormatterStyle } from '@/helpers/orderStatus';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';

type OrderStatusBadgeProps = {
  /** The status of an order, one of its items or a refund. */
  titleText?: string | null;
  /** The other wording of the statuses that have two. */
  customText?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

function colorsOf(status: string) {
  if (DIAGNOSTIC_REPORT_GENERATED_STATUS_ARRAY.includes(status))
    return [colors.COMPLETE_STATUS_BGK, colors.COMPLETE_STATUS_TEXT];
  if (DIAGNOSTIC_FAILURE_STATUS_ARRAY.includes(status))
    return [colors.FAILURE_STATUS_BGK, colors.FAILURE_STATUS_TEXT];
  return [colors.INTERMITTENT_STATUS_BGK, colors.SHERPA_BLUE];
}

/** Nothing for a status that users are not told. */
export function OrderStatusBadge({
  titleText,
  customText,
  containerStyle,
  titleStyle,
}: OrderStatusBadgeProps) {
  const status = titleText ?? '';
  const label = nameFormater(getTestOrderStatusText(status, customText), statusNameFormatterStyle(status));
  if (!label) return null;
  const [backgroundColor, color] = colorsOf(status);
  return (
    <View style={[styles.pill, containerStyle, { backgroundColor }]}>
      <Text {...generateTestID(status)} style={[styles.label, titleStyle, { color }]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    // Where there is too little room the words go on in a second line.
    flexShrink: 1,
    minHeight: 25,
    borderRadius: 16,
    paddingHorizontal: 10,
    paddingVertical: 3,
  },
  label: { ...fonts.IBMPlexSansSemiBold(11), lineHeight: 16, textAlign: 'center' },
});
