import { lazy, Suspense, useState } from 'react';
import { Overlay } from '@/components/ui/Overlay';
import { Spinner } from '@/components/ui/Spinner';
import type { OrvanaMembershipPlansProps } from './model';
import type { MembershipPurchaseProps } from './MembershipPurchase';

const Picker = lazy(() =>
  import('./OrvanaMembershipPlans').then((module) => ({ default: module.OrvanaMembershipPlans })),
);
const Purchase = lazy(() =>
  import('./MembershipPurchase').then((module) => ({ default: module.MembershipPurchase })),
);

const Fetching = ({ onClose }: { onClose: () => void }) => (
  <Overlay name="Membership plans" onClose={onClose}>
    <Spinner />
  </Overlay>
);

type PopupProps = Omit<OrvanaMembershipPlansProps, 'isModal'> & { closeModal: () => void };

/** The plans over a page. Its code comes when it is first shown. */
export const MembershipPlansPopup = (props: PopupProps) => (
  <Suspense fallback={<Fetching onClose={props.closeModal} />}>
    <Picker {...props} isModal />
  </Suspense>
);

/** Sells a plan over a page, with the news of how that ended. Its code comes when it is first opened. */
export function MembershipSale(props: MembershipPurchaseProps) {
  // It stays when the plans close: a purchase goes on.
  const [wasOpened, setWasOpened] = useState(props.isOpen);
  if (props.isOpen && !wasOpened) setWasOpened(true);
  return (
    wasOpened && (
      <Suspense fallback={props.isOpen && <Fetching onClose={props.onClose} />}>
        <Purchase {...props} />
      </Suspense>
    )
  );
}
