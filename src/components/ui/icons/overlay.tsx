import { memo, type ComponentType } from 'react';

/**
 * Makes the makers of icons on one view: each icon starts from its defaults, callers lay their props
 * over them, and what is fixed lies on top. Whole props replace one another, a style too.
 */
export function overlay<Props extends object>(View: ComponentType<Props>) {
  return (defaults: Partial<Props>, fixed?: Partial<Props>) =>
    memo(function Icon(props: Partial<Props>) {
      return <View {...({ ...defaults, ...props, ...fixed } as Props)} />;
    });
}
