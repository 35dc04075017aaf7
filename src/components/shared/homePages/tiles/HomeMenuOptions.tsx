/*
 * Lays out the tiles that menuTiles picks from the given ids and joins each to its handler. Id 1
 * becomes the medicine tile, which spans the row and gets the balance and the ribbon; the others
 * are plain tiles of a computed width. Memo compares props shallowly, so a caller that passes a
 * new array or new functions each time has everything drawn again.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { MedicineTile } from './MedicineTile';
import { MenuTile } from './MenuTile';
import { menuTiles } from './tiles';
import { tileStyles } from './tileStyles';

type HomeMenuOptionsProps = {
  /** Ids of tiles; the first three may show, the first four in the compact form. */
  menuViewOptions: number[];
  /** Any name means the compact form, with three tiles in a row. */
  sectionName?: string;
  healthCredits?: number;
  isHealthCreditLoading?: boolean;
  deliveryRibbonTagText?: string;
  onMecidineHomeIconPress: () => void;
  onLabTestIconPress: () => void;
  onConsultIconPress: (title: string, isHospitalVisit?: boolean) => void;
};

/** The ways into the product lines. */
export const HomeMenuOptions = memo(function HomeMenuOptions(props: HomeMenuOptionsProps) {
  const { width } = useWindowDimensions();
  const isCompact = Boolean(props.sectionName);
  // On a screen 390 wide a compact tile gets 130 - 18 = 112, and three of them with two gaps of 11
  // fill 358, which is 390 - 32. In the wide form two tiles of 173 leave 12 between them.
  const inARow = isCompact ? width / 3 - 18 : width / 2 - 22;
  const tileWidth = useIsEnlarged() ? width - 32 : inARow;

  // Id 1 is absent because its tile takes its handler directly. An id without an entry draws a
  // tile that does nothing when pressed.
  const actions: Record<number, (title: string) => void> = {
    2: () => props.onLabTestIconPress(),
    3: (title) => props.onConsultIconPress(title),
    8: (title) => props.onConsultIconPress(title, true),
  };

  return (
    <View style={[tileStyles.grid, isCompact && { gap: 11 }]}>
      {menuTiles(props.menuViewOptions, isCompact).map((tile) =>
        tile.id === 1 ? (
          <MedicineTile
            key={tile.id}
            tile={tile}
            isCompact={isCompact}
            balance={props.healthCredits ?? 0}
            isLoading={Boolean(props.isHealthCreditLoading)}
            ribbonText={props.deliveryRibbonTagText}
            onPress={props.onMecidineHomeIconPress}
          />
        ) : (
          <MenuTile
            key={tile.id}
            tile={tile}
            isCompact={isCompact}
            width={tileWidth}
            onPress={() => actions[tile.id]?.(tile.title)}
          />
        ),
      )}
    </View>
  );
});
