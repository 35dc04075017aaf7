import type { CALL_TO_ORDER_CTA_PAGE_ID } from '@/graphql/enums/labTests';
import { getPageId, showDiagnosticCTA } from '@/helpers/labTests/callToOrder';
import { ResizableCallToOrder } from './ResizableCallToOrder';

type PageCallToOrderProps = {
  pageId: keyof typeof CALL_TO_ORDER_CTA_PAGE_ID;
  cityId: number | string;
  sectionName?: string;
  isSmall: boolean;
  resize: (isSmall: boolean) => void;
  customMargin?: number;
};

/** The button to order by telephone, on the pages that have it in the city. */
export function PageCallToOrder(props: PageCallToOrderProps) {
  const { pageId, cityId, sectionName = '' } = props;
  if (!showDiagnosticCTA(pageId, cityId).length) return null;
  return <ResizableCallToOrder {...props} about={{ page: getPageId(pageId), sectionName }} />;
}
