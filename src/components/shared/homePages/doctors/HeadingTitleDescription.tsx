import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type HeadingTitleDescriptionProps = {
  title: string;
  /** Leads to more of the section, like "View all". */
  btnTitle?: string;
  onPress?: () => void;
  description?: string;
  titleStyle?: StyleProp<TextStyle>;
};

export const HeadingTitleDescription = (props: HeadingTitleDescriptionProps) => (
  <View>
    <SectionHeader
      leftText={props.title}
      leftTextStyle={props.titleStyle}
      rightText={props.btnTitle}
      onPressRightText={props.onPress}
    />
    {!!props.description && (
      <Text
        {...generateTestID('description')}
        accessibilityLabel={props.description}
        style={styles.description}
      >
        {props.description}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  description: { ...fonts.IBMPlexSansRegular(12), marginHorizontal: 16, color: colors.SHADE_GREY },
});
