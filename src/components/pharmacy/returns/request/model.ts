import type { ReturnableLine, ReturnLineItem } from '@/components/shared/orders/medicines/returns';
import { returns } from '@/config/strings/returns';

/** The least number of photos for a reason that asks for photos. */
const LEAST_IMAGES = 2;

const isText = (value: unknown): value is string => typeof value === 'string';

/** An item that can be returned, with what the user chose on an earlier visit if it is still possible. */
function itemOf(line: ReturnableLine, saved: Partial<ReturnLineItem> = {}): ReturnLineItem {
  const most = line.quantity ?? 1;
  const { selectedQuantity = most, selectedReason, images, comment } = saved;
  return {
    ...line,
    selected: saved.selected === true,
    selectedQuantity: selectedQuantity >= 1 && selectedQuantity <= most ? selectedQuantity : most,
    selectedReason: selectedReason?.reasonCode ? selectedReason : null,
    images: Array.isArray(images) ? images.filter(isText) : [],
    comment: isText(comment) ? comment : null,
  };
}

export const itemsOf = (
  lines: readonly ReturnableLine[] | null | undefined,
  saved: readonly Partial<ReturnLineItem>[] = [],
) =>
  (lines ?? [])
    .filter(({ itemReturnable }) => itemReturnable)
    .map((line) =>
      itemOf(
        line,
        saved.find((one) => one?.medicineSku === line.medicineSku),
      ),
    );

/** What keeps the chosen lines from being returned. */
export function problemOf(items: readonly ReturnLineItem[]) {
  for (const { selected, selectedReason, images } of items) {
    if (!selected) continue;
    if (!selectedReason) return returns.return_request_reason_error;
    if (selectedReason.imageRequired && images.length < LEAST_IMAGES)
      return returns.return_request_image_error;
  }
  return undefined;
}
