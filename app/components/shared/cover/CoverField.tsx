import { StyleSheet, View } from 'react-native';

import { ImagePlaceholder } from '@/components/kit/pictures/ImagePlaceholder';
import type { OnlinePicture } from '@/components/media/chooseOnlinePicture';
import { Image } from '@/components/media/Image';
import { useCoverChange } from '@/components/media/useCoverChange';
import { vardumColors } from '@/core/tokens';

import { UpdateCoverButton } from './UpdateCoverButton';

type Props = {
  mediaUrl?: string | null;
  extraInfo?: object | null;
  onChange: (cover: OnlinePicture) => void;
  /** What the picture is for. */
  entityType: string;
  /** Where there is none yet. */
  placeholder: string;
  /** On the picture. */
  updateText: string;
  /** It is missing. */
  hasError?: boolean;
  /** Before the member is asked for a picture. */
  onPress?: () => void;
  testID?: string;
};

/** The cover of what a form creates, or the place to give one. */
export function CoverField({ mediaUrl, extraInfo, onChange, entityType, hasError = false, ...props }: Props) {
  const { changeCover } = useCoverChange({ entityType, save: onChange });
  const press = () => {
    props.onPress?.();
    changeCover();
  };

  if (!mediaUrl) {
    return (
      <ImagePlaceholder
        size="small"
        iconName="photo"
        iconSize={40}
        color={hasError ? vardumColors.red : undefined}
        text={props.placeholder}
        textStyle={hasError && styles.errorText}
        onPress={press}
        style={hasError && styles.error}
      />
    );
  }
  return (
    <View style={styles.cover}>
      <Image source={{ uri: mediaUrl }} extraInfo={extraInfo ?? undefined} style={styles.picture} />
      <UpdateCoverButton text={props.updateText} onPress={press} testID={props.testID} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', height: 130, overflow: 'hidden', borderRadius: 10 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  error: { borderStyle: 'solid', borderColor: vardumColors.red },
  errorText: { color: vardumColors.red },
});
