import { FailureCard } from '@/components/ui/FailureCard';
import { LowNetworkIcon } from '@/components/ui/icons/LowNetworkIcon';
import { common } from '@/config/strings/common';

const size = { width: 72, height: 72 };

/** The page could not be loaded, or not all of it. */
export const LowNetworkCard = ({ onPress }: { onPress: () => void }) => (
  <FailureCard
    heading={common.couldNotLoadText}
    text={common.lowNetworkText}
    picture={<LowNetworkIcon resizeMode="contain" style={size} />}
    button="RETRY"
    onPress={onPress}
  />
);
