import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { viewStyles } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

type TextButtonProps = Omit<TouchableProps, 'children'> & { title: string };

/** A small button of words alone, for what a card or dialog offers besides. */
export const TextButton = ({ title, testID = title, ...props }: TextButtonProps) => (
  <Touchable accessibilityLabel={title} {...props} testID={`button-${testID}`}>
    <Text {...generateTestID(title)} style={viewStyles.yellowTextStyle}>
      {title}
    </Text>
  </Touchable>
);
