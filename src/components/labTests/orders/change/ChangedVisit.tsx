import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { Text } from '@/components/ui/Text';
import { getDateWithDay } from '@/helpers/dates';
import { fullName } from '@/helpers/text';
import { stepStyles } from './stepStyles';

/** Which visit is being changed: behind the sheet the order of somebody else may show. */
export const ChangedVisit = ({
  order: { patientObj, displayId, slotDateTimeInUTC },
}: {
  order: ShownOrder;
}) => (
  <Text style={[stepStyles.text, stepStyles.foot]}>
    <Text style={stepStyles.strong}>{fullName(patientObj)}</Text>
    {[`, order #${displayId}`, slotDateTimeInUTC && getDateWithDay(slotDateTimeInUTC)]
      .filter(Boolean)
      .join(', ')}
  </Text>
);
