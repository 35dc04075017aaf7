import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { MembershipStrip, stripStyles } from './MembershipStrip';

type OrvanaNudgeStripProps = {
  isOrvanaSubscribed: boolean;
  textToShow: string;
  ctaTitle: string;
  onPressAction: () => void;
};

/** What a city promises members, and to others the way to a plan. */
export const OrvanaNudgeStrip = (props: OrvanaNudgeStripProps) => (
  <MembershipStrip text={props.textToShow}>
    {!props.isOrvanaSubscribed && (
      <Touchable {...generateTestID('button-upgrade')} onPress={props.onPressAction}>
        <Text style={stripStyles.action}>{props.ctaTitle}</Text>
      </Touchable>
    )}
  </MembershipStrip>
);
