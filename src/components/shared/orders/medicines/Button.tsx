import { Button as MainButton, type ButtonProps } from '@/components/ui/Button';
import { pharmaColors } from '@/components/ui/pharmaColors';

/** The main button in the orange of medicines. */
export const Button = ({ style, ...props }: ButtonProps) => (
  <MainButton
    {...props}
    style={[!props.isOutlined && { backgroundColor: pharmaColors.defaultButtonColor }, style]}
  />
);
