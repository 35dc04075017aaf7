/*
 * Lists the numbered terms of a plan in a card that starts closed.
 */
import { Text } from '@/components/ui/Text';
import { Vara_values } from '@/config/strings/bankMembership';
import { Orvana } from '@/config/strings/membership';
import { Collapsible } from './Collapsible';
import { sectionText } from './sectionText';

/**
 * Leaving out isOrvanaPlan selects the Vara terms. Numbers start at 1, and each term is its own
 * key, so no term may occur twice in a list.
 */
export const TermsAndConditions = ({ isOrvanaPlan }: { isOrvanaPlan?: boolean }) => (
  <Collapsible heading="Terms and Conditions" isOpenAtFirst={false}>
    {(isOrvanaPlan ? Orvana.TnC : Vara_values.TnC).map((term, at) => (
      <Text key={term} style={sectionText.body}>
        {`${at + 1}. ${term}`}
      </Text>
    ))}
  </Collapsible>
);
