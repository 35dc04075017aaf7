/*
 * Shows a delay title next to an icon, with the description below, both in the same notice colour.
 * Outer spacing is left to the caller through `containerStyle`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { NoticeIcon } from '@/components/ui/icons/NoticeIcon';
import { AppText } from './AppText';

type OrderDelayNoticeProps = { title: string; description: string; containerStyle?: StyleProp<ViewStyle> };

export const OrderDelayNotice = ({ title, description, containerStyle }: OrderDelayNoticeProps) => (
  <View style={containerStyle}>
    <View style={styles.row}>
      <NoticeIcon />
      <AppText text={title} c="DELAYED_NOTICE_NEW" fw="600" fs={11} lh={15} ml={5} />
    </View>
    <AppText text={description} c="DELAYED_NOTICE_NEW" fs={11} lh={15} mt={7} />
  </View>
);

/**
 * Centres the icon on the single-line title beside it.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
