import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Header } from './Header';
import { RenderPdfDocument } from './RenderPdfDocument';
import { RenderPdfOverlay } from './RenderPdfOverlay';
import { viewStyles } from './theme';

export type RenderPdfProps = {
  /** The address of the document. */
  uri: string;
  title?: string;
  /** Over the screen that draws it, in place of a screen of its own. */
  isPopup?: boolean;
  /** Closes the overlay: the caller stops drawing it. */
  setDisplayPdf?: () => void;
};

/** Shows a PDF document. What it is not given it takes from its route. */
export function RenderPdf(given: Partial<RenderPdfProps>) {
  const { params } = useRoute<RouteProp<{ pdf: Partial<RenderPdfProps> | undefined }>>();
  const { uri = '', title, isPopup, setDisplayPdf } = { ...params, ...given };
  if (isPopup) return <RenderPdfOverlay uri={uri} title={title} onClose={setDisplayPdf} />;
  return <RenderPdfScreen uri={uri} title={title} />;
}

function RenderPdfScreen({ uri, title }: Pick<RenderPdfProps, 'uri' | 'title'>) {
  const navigation = useNavigation();
  const { width, height } = useWindowDimensions();
  return (
    <View style={viewStyles.container}>
      <Header
        title={title || 'Document'}
        leftIcon="backArrow"
        onPressLeftIcon={() => navigation.goBack()}
        container={styles.header}
      />
      <View style={styles.document}>
        <RenderPdfDocument uri={uri} width={width - 40} height={height - 100} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...viewStyles.cardViewStyle, borderRadius: 0 },
  document: { flex: 1, marginTop: 6, marginHorizontal: 20, marginBottom: 20 },
});
