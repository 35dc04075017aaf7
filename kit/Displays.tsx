/*
 * Gathers the small parts that only display something, each with content that brings out a
 * different look. It keeps no state, and the one handler given does nothing.
 */
import { View } from 'react-native';
import { Badge } from '@/components/ui/Badge';
import { CartIcon } from '@/components/ui/icons/CartIcon';
import { CouponIcon } from '@/components/ui/icons/CouponIcon';
import { ListCard } from '@/components/ui/ListCard';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Separator } from '@/components/ui/Separator';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { Section } from './Section';

/**
 * The samples are chosen for their edges: badges with one, two and three digits, and a card title
 * too long for one line. The cards sit in a negative margin of 20 to reach further out than the
 * rest. The fixed height around the spinner gives it room of its own. The swatches come from the
 * entries of `pharmaColors`, so a colour added there appears here with its name.
 */
export function Displays() {
  return (
    <Section title="Small display parts">
      <SectionHeader leftText="MEDICINES" rightText="VIEW ALL" onPressRightText={() => {}} />
      <View style={{ marginHorizontal: -20 }}>
        <ListCard title="Address Book" />
        <ListCard leftTitle="SAVE20 " title="applied" leftIcon={<CouponIcon />} showRemoveBtn />
        <ListCard title="A title so long that it takes more than a single line of the card" />
      </View>
      <Separator />
      <View style={{ flexDirection: 'row', gap: 30 }}>
        {[1, 12, 120].map((count) => (
          <View key={count}>
            <CartIcon />
            <Badge label={count} />
          </View>
        ))}
      </View>
      <View style={{ height: 100 }}>
        <Spinner />
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {Object.entries(pharmaColors).map(([name, backgroundColor]) => (
          <View key={name} style={{ width: 96 }}>
            <View style={{ height: 24, backgroundColor, borderWidth: 1, borderColor: '#ddd' }} />
            <Text style={{ fontSize: 10 }}>{name}</Text>
          </View>
        ))}
      </View>
    </Section>
  );
}
