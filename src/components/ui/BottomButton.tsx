import { Button } from './Button';
import { StickyBottomComponent } from './StickyBottomComponent';

type BottomButtonProps = { buttonText: string; onButtonPress?: () => void };

/** The main button of a page, always in sight at its foot. */
export const BottomButton = ({ buttonText, onButtonPress }: BottomButtonProps) => (
  <StickyBottomComponent>
    <Button title={buttonText} onPress={onButtonPress} />
  </StickyBottomComponent>
);
