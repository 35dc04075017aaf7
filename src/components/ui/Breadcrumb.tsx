/*
 * Shows the path from the top page to the current one as titles with arrows between them.
 * Shortening happens twice: first by letter count in shortenedTitles, then by layout, where flex
 * shrinking cuts what still does not fit. An enlarged page skips the first step and lets the line
 * wrap.
 */
import { Fragment } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import {
  BREAD_CRUMB_MAX_LENGTH,
  ELLIPSES,
  LAST_BREAD_CRUMB_LENGTH,
  LAST_BREAD_CRUMB_MAXLENGTH,
} from '@/config/tables/layout';
import { generateTestID } from '@/helpers/testId';
import { ArrowRight } from './icons/ArrowRight';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';
import { useIsEnlarged } from './useIsEnlarged';

const FIRST_LETTERS = 4;

/**
 * Without onPress the title is plain text, not a link.
 */
export type BreadcrumbLink = { title: string; onPress?: () => void };

/** The titles as a line has room for them. */
export function shortenedTitles(titles: readonly string[]) {
  // Counts the titles' letters alone, not the arrows. An empty list has length 0 and comes back as
  // it is.
  if (titles.join('').length <= BREAD_CRUMB_MAX_LENGTH) return titles;
  return titles.map((title, index) => {
    // Once the line is too long, earlier titles are cut without regard to their own length:
    // "Medicines" becomes "Medi...", and even "Home" gets its dots.
    if (index < titles.length - 1) return title.slice(0, FIRST_LETTERS) + ELLIPSES;
    const isCut = title.length >= LAST_BREAD_CRUMB_MAXLENGTH;
    return title.slice(0, LAST_BREAD_CRUMB_LENGTH) + (isCut ? ELLIPSES : '');
  });
}

type BreadcrumbProps = {
  /** From the top down to the page that shows. */
  links?: readonly BreadcrumbLink[];
  containerStyle?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ImageStyle>;
};

/** The way to a page, in one line; on an enlarged page in whole words, in as many lines as they need. */
export function Breadcrumb({ links = [], containerStyle, arrowStyle }: BreadcrumbProps) {
  const isEnlarged = useIsEnlarged();
  const wholeTitles = links.map(({ title }) => title);
  // Titles keep their positions, so an index into links is valid here too.
  const titles = isEnlarged ? wholeTitles : shortenedTitles(wholeTitles);
  return (
    <View
      role="navigation"
      aria-label="Breadcrumb"
      style={[styles.line, containerStyle, isEnlarged && styles.lines]}
    >
      {links.map(({ title, onPress }, index) => {
        // Counts the links that follow. It becomes the power in the shrink factor below: three
        // links get 1000000, 1000 and 1, so the first gives way almost alone until it reaches its
        // minimum width, and the current page is cut last.
        const after = links.length - 1 - index;
        const isLast = after === 0;
        const text = (
          <Text numberOfLines={1} style={isLast ? styles.current : styles.title}>
            {titles[index]}
          </Text>
        );
        // Where the line is too long, it is cut at its beginning.
        const place = [!isLast && styles.earlier, { flexShrink: 1000 ** after }];
        // The index in the key keeps two links with the same title apart. A link's label is the
        // whole title, so screen readers do not read the shortened one.
        return (
          <Fragment key={`${index}-${title}`}>
            {index > 0 && <ArrowRight style={[styles.arrow, arrowStyle]} />}
            {onPress ? (
              <Touchable
                {...generateTestID(`button-crumb-${title}`)}
                accessibilityLabel={title}
                role="link"
                onPress={onPress}
                style={place}
              >
                {text}
              </Touchable>
            ) : (
              <View style={place}>{text}</View>
            )}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  lines: { flexWrap: 'wrap' },
  earlier: { minWidth: 20 },
  title: { ...fonts.IBMPlexSansRegular(11), color: colors.TEXT_LIGHT_BLUE },
  current: { ...fonts.IBMPlexSansSemiBold(11), color: colors.SHERPA_BLUE },
  arrow: { width: 18, height: 18 },
});
