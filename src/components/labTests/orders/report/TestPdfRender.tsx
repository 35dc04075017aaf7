/*
 * Shows the PDF of a lab report in a zoomable page, below a bar with the download and share
 * actions. The address and the order come from the route, and the same address goes to the viewer
 * and to useReportActions, which does the work behind both buttons. The screen itself holds no
 * state.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { DownloadNew } from '@/components/ui/icons/DownloadNew';
import { ShareBlue } from '@/components/ui/icons/ShareBlue';
import { RenderPdfDocument } from '@/components/ui/RenderPdfDocument';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { Report } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import { useReportActions, type ReportOrder } from './useReportActions';

/**
 * Each part may be missing. Without an address the buttons still show, and pressing one brings up
 * an alert.
 */
export type TestPdfRenderParams = { uri?: string | null; order?: ReportOrder };

/** The report of a lab-test order, to be read, kept and shared. */
export function TestPdfRender() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ report: TestPdfRenderParams | undefined }>>();
  // Follows the window, so a rotation resizes the document. At 390 by 844 it gets 370 by 664: the
  // margin off both sides and 180 off the height.
  const { width, height } = useWindowDimensions();
  const uri = params?.uri ?? '';
  const { download, share } = useReportActions(uri, params?.order);
  return (
    <View style={viewStyles.container}>
      <Header title="VIEW REPORTS" leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} />
      <View style={styles.bar}>
        <Action title={Report.downloadText} icon={<DownloadNew style={styles.icon} />} onPress={download} />
        <Action title={Report.shareText} icon={<ShareBlue style={styles.icon} />} onPress={share} />
      </View>
      <ScrollView minimumZoomScale={1} maximumZoomScale={5} contentContainerStyle={styles.document}>
        <RenderPdfDocument uri={uri} width={width - 2 * MARGIN} height={height - 180} />
      </ScrollView>
    </View>
  );
}

type ActionProps = { title: string; icon: ReactNode; onPress: () => void };

/**
 * The title is also part of the test id, as in button-Share, so changing the wording of a button
 * changes the id that tests look for.
 */
const Action = ({ title, icon, onPress }: ActionProps) => (
  <Touchable {...generateTestID(`button-${title}`)} onPress={onPress} style={styles.action}>
    {icon}
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

/**
 * Used for the padding and for the document's width, which must agree for the page to fit. It has
 * to stand above the styles, which read it as the module loads; the component reads it later, when
 * it renders.
 */
const MARGIN = 10;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 24,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 18, height: 18, resizeMode: 'contain' },
  title: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  document: { paddingVertical: 10, paddingHorizontal: MARGIN },
});
