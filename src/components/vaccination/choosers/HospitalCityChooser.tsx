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
  const { maxHeight = 500 } = StyleSheet.flatten(menuContainerStyle) ?? {};
  return (
    <ChooserMenu
      {...chooser}
      menuContainerStyle={[{ width: width * 0.8 }, menuContainerStyle]}
      menu={(close) => (
        <CityMenu
          cities={dataList}
          maxHeight={maxHeight}
          onChoose={(city) => {
            onCityChoosed(city);
            close();
          }}
        />
      )}
    />
  );
}
