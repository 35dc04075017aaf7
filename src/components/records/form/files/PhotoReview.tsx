import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CachedImage } from '@/components/ui/CachedImage';
import { Header } from '@/components/ui/Header';
import { DeleteBlue } from '@/components/ui/icons/DeleteBlue';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable } from '@/components/ui/Touchable';
import { health_records_home } from '@/config/strings/records';
import { generateTestID } from '@/helpers/testId';
import type { AttachedFile } from '../../files';
import { pictureOf } from './picture';
import { SafeAreaView } from '@/components/ui/SafeAreaView';

type PhotoReviewProps = {
  photo: AttachedFile;
  onRemove: () => void;
  onSave: () => void;
  onMore: () => void;
};

const ADVICE = 'Ensure your document is clearly visible';

/** Shows the photo that was just taken: what cannot be read helps no doctor. */
export const PhotoReview = ({ photo, onRemove, onSave, onMore }: PhotoReviewProps) => (
  <TopLayer aria-label="Review your photo" animationType="fade" onRequestClose={onSave}>
    <SafeAreaView style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={onRemove}
        title="REVIEW YOUR PHOTO"
        rightComponent={
          <Touchable
            {...generateTestID('button-removePhoto')}
            accessibilityLabel="Remove photo"
            onPress={onRemove}
          >
            <DeleteBlue size="sm" />
          </Touchable>
        }
      />
      <View style={styles.body}>
        <Text {...generateTestID(ADVICE)} style={styles.advice}>
          {ADVICE}
        </Text>
        <CachedImage
          source={{ uri: pictureOf(photo) }}
          resizeMode="contain"
          accessibilityLabel="Your photo"
          style={styles.photo}
        />
        <View style={styles.buttons}>
          <Button
            title={health_records_home.clickPhotos}
            onPress={onMore}
            style={[styles.button, styles.white]}
            titleTextStyle={styles.orange}
          />
          <Button title="SAVE" onPress={onSave} style={styles.button} />
        </View>
      </View>
    </SafeAreaView>
  </TopLayer>
);

const styles = StyleSheet.create({
  body: { padding: 20, gap: 20 },
  advice: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE, textAlign: 'center' },
  photo: { width: '100%', height: 350 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, width: undefined },
  white: { backgroundColor: colors.WHITE },
  orange: { ...fonts.IBMPlexSansBold(12), color: colors.APP_YELLOW },
});
