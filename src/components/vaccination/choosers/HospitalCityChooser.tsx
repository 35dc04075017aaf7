/*
 * Joins the menu frame to the city search and keeps the hits between openings. A choice is
 * reported, the hits are reset and the menu closes, in that order.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ChooserMenu, type ChooserProps } from './ChooserMenu';
import { CityMenu } from './CityMenu';

type HospitalCityChooserProps = ChooserProps & {
  dataList: readonly string[];
  onCityChoosed: (city: string) => void;
};

export function HospitalCityChooser(props: HospitalCityChooserProps) {
  const { dataList, onCityChoosed, menuContainerStyle, ...chooser } = props;
  const { width } = useWindowDimensions();
  // What a search has found stays until a city is chosen, also while the menu is closed.
  const [shown, setShown] = useState(dataList);
  // The caller's limit for the popover has to bound the list inside as well, so it is read out of
  // the style; without one, 500 applies.
  const { maxHeight = 500 } = StyleSheet.flatten(menuContainerStyle) ?? {};
  return (
    <ChooserMenu
      {...chooser}
      menuContainerStyle={[{ width: width * 0.8 }, menuContainerStyle]}
      menu={(close) => (
        <CityMenu
          cities={dataList}
          shown={shown}
          onSearch={setShown}
          maxHeight={maxHeight}
          onChoose={(city) => {
            onCityChoosed(city);
            // The next opening starts from all cities again.
            setShown(dataList);
            close();
          }}
        />
      )}
    />
  );
}
