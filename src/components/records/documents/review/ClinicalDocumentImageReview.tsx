/*
 * Shows a stored document: a block with its title, all its files below one another, and a bar with
 * buttons to delete and edit it. What is drawn comes from the route's parameters, which useReview
 * passes on together with the actions. One more button may float above the bar, depending on where
 * the user came from. A spinner shows while deleting or looking up digitised data.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ClinicalPrescription } from '@/components/ui/icons/ClinicalPrescription';
import { DeleteBlue } from '@/components/ui/icons/DeleteBlue';
import { EditBlue } from '@/components/ui/icons/EditBlue';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { FilePreview } from '../../parts/FilePreview';
import type { ReviewParams } from './params';
import { useReview } from './useReview';

/**
 * Both the bare word and the full MIME type count as a PDF; everything else, including a missing
 * type, is shown as no PDF.
 */
const isPdf = (mimeType?: string | null) => mimeType === 'pdf' || mimeType === 'application/pdf';

/** A stored document with all its pages. */
export function ClinicalDocumentImageReview() {
  // The inset keeps the controls clear of the system area at the bottom. With an inset of 34 the
  // floating button stands 34 + 80 = 114 above the edge, and the bar gets a padding of 34 + 12 =
  // 46.
  const { bottom } = useSafeAreaInsets();
  // The actions stay together in review, while params and isBusy are taken out for drawing. At
  // most one of the two floating buttons appears: a digitised document opened from the list offers
  // its digital data, and a document opened from elsewhere offers the way to the list. One from
  // the list that is not digitised gets neither, so the two can share the same position.
  const { params, isBusy, ...review } = useReview();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={review.leave} title="UPLOADED DOCUMENTS" />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <TitleBlock {...params} />
        {params.imageArray?.map(({ id, file_Url, fileName, mimeType }) => (
          <FilePreview
            key={id}
            url={file_Url ?? ''}
            fileName={fileName}
            isPdf={isPdf(mimeType)}
            isStretched
          />
        ))}
      </ScrollView>
      {params.comingFromListing && params.isDigitized && (
        <View style={[styles.wayOn, { bottom: bottom + 80 }]}>
          <Button title={common.showDigitalData} onPress={review.showDigitised} />
        </View>
      )}
      {!params.comingFromListing && (
        <TextButton
          title="GO TO CLINICAL DOCUMENTS"
          onPress={review.leave}
          style={[styles.wayOn, styles.toList, { bottom: bottom + 80 }]}
        />
      )}
      <View style={[styles.bar, { paddingBottom: bottom + 12 }]}>
        <Touchable
          {...generateTestID('button-delete')}
          accessibilityLabel="Delete document"
          onPress={review.drop}
        >
          <DeleteBlue size="sm" />
        </Touchable>
        <Touchable
          {...generateTestID('button-edit')}
          accessibilityLabel="Edit document"
          onPress={review.edit}
        >
          <EditBlue size="sm" />
        </Touchable>
      </View>
      <Spinner visible={isBusy} />
    </View>
  );
}

/**
 * Receives all the review parameters by spreading but reads only three. The title is cut to one
 * line, so a long name cannot push the day out of the row.
 */
const TitleBlock = ({ imageTitle, selfUpload, dateFormat }: ReviewParams) => (
  <View style={styles.block}>
    <ClinicalPrescription style={styles.icon} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.title}>
        {imageTitle}
      </Text>
      <Text style={styles.small}>{selfUpload}</Text>
    </View>
    <Text style={styles.small}>{dateFormat}</Text>
  </View>
);

/**
 * The body takes the height that the header and the bar leave over, which keeps the bar at the
 * bottom. wayOn is positioned absolutely and so takes no room in that layout.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  block: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 20 },
  icon: { width: 36, height: 36 },
  texts: { flex: 1, gap: 2 },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  small: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  // The last page scrolls clear of the button that floats over it.
  content: { paddingBottom: 80 },
  wayOn: { position: 'absolute', left: 20, right: 20 },
  toList: { alignItems: 'center' },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingTop: 12,
    backgroundColor: colors.WHITE,
  },
});
