/*
 * Offers ordering by telephone on the item's page, if the item, the city and the location allow
 * it. Its size is held by the parent, which passes the state and the function that changes it.
 */
import { PAGE_ID_TYPE } from '@/config/tables/callToOrder';
import { CALL_TO_ORDER_CTA_PAGE_ID } from '@/graphql/enums/labTests';
import type { ItemId } from '@/helpers/labTests/types';
import { useAppCommonData } from '@/providers/AppCommonData';
import { ResizableCallToOrder } from '../../callToOrder/ResizableCallToOrder';
import type { TestDetailsParams } from '../data/params';
import { canCallToOrder } from './model';

type CallToOrderProps = {
  params: TestDetailsParams;
  itemId?: ItemId;
  itemName: string;
  cityId: number;
  isSmall: boolean;
  resize: (isSmall: boolean) => void;
};

/** Where the item can be ordered by telephone. */
export function CallToOrder({ params, ...props }: CallToOrderProps) {
  const { itemId, itemName, cityId } = props;
  const { isDiagnosticLocationServiceable } = useAppCommonData();
  // Returns after the hook above, so that the order of hooks stays the same when the answer
  // changes.
  if (!canCallToOrder(itemId, cityId, isDiagnosticLocationServiceable)) return null;
  return (
    <ResizableCallToOrder
      {...props}
      pageId={CALL_TO_ORDER_CTA_PAGE_ID.TESTDETAIL}
      customMargin={90}
      about={{
        page: PAGE_ID_TYPE.TEST_DETAIL_PAGE,
        sectionName: params.section ?? '',
        itemId,
        itemName,
        tags: params.testDetails?.ctags,
      }}
    />
  );
}
