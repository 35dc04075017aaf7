/*
 * Shows the addresses to choose from in a popup while `place.isChoosing` is true, and nothing
 * otherwise. The state and the actions come from the OrderAddress passed in, so its owner decides
 * what choosing, adding, editing and closing do.
 */
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { common } from '@/config/strings/common';
import { ChooseAddress } from './cards/ChooseAddress';
import type { OrderAddress } from './useOrderAddress';

export const AddressChooser = ({ place }: { place: OrderAddress }) =>
  place.isChoosing ? (
    <BottomPopUp removeTopIcon title={common.selectAddress} onPressBack={place.closeChooser}>
      <ChooseAddress
        addresses={place.addresses}
        deliveryAddressId={place.address?.id}
        onPressAddAddress={() => place.add()}
        onPressEditAddress={place.edit}
        onPressSelectAddress={(address) => void place.choose(address)}
      />
    </BottomPopUp>
  ) : null;
