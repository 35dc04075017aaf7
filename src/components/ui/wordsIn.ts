import { Children, isValidElement, type ReactNode } from 'react';

/** The texts that stand in what is drawn. */
export const wordsIn = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) =>
      isValidElement<{ children?: ReactNode }>(part) ? ` ${wordsIn(part.props.children)} ` : part,
    )
    .join('')
    .replaceAll(/\s+/g, ' ')
    .trim();
