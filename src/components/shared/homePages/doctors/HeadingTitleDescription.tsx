/*
 * Draws a section's title with an optional link at its right and an optional description below.
 * Everything comes in through the props, and the parts without a text are left out.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type HeadingTitleDescriptionProps = {
  title: string;
  /** Leads to more of the section, like "View all". */
  btnTitle?: string;
  /**
   * Has an effect only together with btnTitle, since the title itself cannot be pressed. A link
   * without this handler is drawn but does nothing.
   */
  onPress?: () => void;
  description?: string;
  /**
   * Comes after the own style in the list, so its values win.
   */
  titleStyle?: StyleProp<TextStyle>;
};

/**
 * The memo compares props shallowly: a handler or style object created anew in the parent's render
 * makes it draw again.
 */
export const HeadingTitleDescription = memo(function HeadingTitleDescription(
  props: HeadingTitleDescriptionProps,
) {
  // Both optional texts are tested with a double negation, so that an empty string becomes false
  // and does not end up as bare text inside a View.
  const { title, btnTitle, onPress, description } = props;
  return (
    <View>
      <View style={styles.row}>
        <Text
          {...generateTestID('title')}
          accessibilityLabel={title}
          role="heading"
          aria-level={2}
          style={[styles.title, props.titleStyle]}
        >
          {title}
        </Text>
        {!!btnTitle && (
          <Touchable
            {...generateTestID('button-btnTitle')}
            accessibilityLabel={`${btnTitle}: ${title}`}
            onPress={() => onPress?.()}
            style={styles.link}
          >
            <Text {...generateTestID('btnTitle')} accessibilityLabel={btnTitle} style={styles.linkText}>
              {btnTitle}
            </Text>
            <ArrowRight style={styles.arrow} />
          </Touchable>
        )}
      </View>
      {!!description && (
        <Text {...generateTestID('description')} accessibilityLabel={description} style={styles.description}>
          {description}
        </Text>
      )}
    </View>
  );
});

/**
 * The title may shrink, so a long one wraps and leaves room for the link beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginHorizontal: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(16), flexShrink: 1, lineHeight: 25, color: colors.DARK_CHARCOAL },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { ...fonts.IBMPlexSansSemiBold(12), color: colors.BUTTON_ORANGE },
  arrow: { width: 20, height: 20, tintColor: colors.APP_YELLOW },
  description: { ...fonts.IBMPlexSansRegular(12), marginHorizontal: 16, color: colors.SHADE_GREY },
});
