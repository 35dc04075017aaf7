import { useWindowDimensions } from 'react-native';
import { ChooserMenu, type ChooserProps } from './ChooserMenu';
import { CityMenu } from './CityMenu';

type HospitalCityChooserProps = ChooserProps & {
  dataList: readonly string[];
  onCityChoosed: (city: string) => void;
};

export function HospitalCityChooser(props: HospitalCityChooserProps) {
  const { dataList, onCityChoosed, menuContainerStyle, ...chooser } = props;
  const { width } = useWindowDimensions();
  return (
    <ChooserMenu
      {...chooser}
      menuContainerStyle={[{ width: width * 0.8, maxHeight: 500 }, menuContainerStyle]}
      menu={(close) => (
        <CityMenu
          cities={dataList}
          onChoose={(city) => {
            onCityChoosed(city);
            close();
          }}
        />
      )}
    />
  );
}
