import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon, VardumIcon } from '@/components/kit/icons';
import { LocationInput } from '@/components/kit/inputs/LocationInput';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import type { PageEditorProps } from '@/components/shared/PageEditor';
import { removeAddressSuffix } from '@/core/text/addresses';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';

import { isClaimNeeded } from './submitRules';
import { UploadImageButton } from './UploadImageButton';

const { green, green10, lightIndigo, lightIndigo10, blueberry, paleGreyFour } = vardumColors;

/** Where the picture is missing. */
const tints: Record<string, string> = { [green]: green10, [lightIndigo]: lightIndigo10, [blueberry]: paleGreyFour };

type Props = PageEditorProps & { onWebsiteWritten: (url: string) => void };

/** The page as others will see it. What a new one lacks is asked for in its place. */
export function PagePreview({ type, form, updateForm, themeColor, onWebsiteWritten }: Props) {
  const { t } = useTexts();
  const { isNewPage = false, mediaUrl, location, url, phoneNumber } = form;

  const editDetails = (fieldToFocus: 'url' | 'phoneNumber') => () => {
    keyboard.dismiss();
    const updateFields = (written: { url: string; phoneNumber: string }) => {
      updateForm(written);
      onWebsiteWritten(written.url);
    };
    navigationService.navigate(screenNames.AddPageDetails, { url, phoneNumber, fieldToFocus, updateFields });
  };
  const row = { isNewPage, themeColor };
  const glyph = { weight: 'solid', size: 13, color: vardumColors.b60 } as const;
  return (
    <View style={styles.card}>
      <View style={[styles.picture, { backgroundColor: tints[themeColor] ?? themeColor }]}>
        {Boolean(mediaUrl) && <Image source={{ uri: mediaUrl }} style={styles.photo} />}
        {!isClaimNeeded(type, form) && (
          <UploadImageButton
            iconSize={32}
            entityType={entityTypes.PAGE}
            hasImage={Boolean(mediaUrl)}
            themeColor={themeColor}
            saveMedia={({ mediaUrl: chosen, extraInfo }) =>
              updateForm({ mediaUrl: chosen, extraInfo, isUserMedia: true })
            }
          />
        )}
      </View>
      <View style={styles.texts}>
        <Text bold alignLocale size={18} lineHeight={24} numberOfLines={1} color={vardumColors.b30} role="heading">
          {form.title}
        </Text>
        <LocationInput
          onAddressChosen={({ value, googlePlaceId }) =>
            updateForm({ location: { value }, googlePlaceId, isAddressGooglePlaceId: true })
          }
          renderInput={({ onPress }) => (
            <DetailRow
              {...row}
              value={location?.value && removeAddressSuffix(location.value)}
              placeholder={t('page.create.part2.address_placeholder')}
              onPress={onPress}
              testID="pageAddress">
              <VardumIcon name="location" size={16} color={vardumColors.b60} />
            </DetailRow>
          )}
        />
        <DetailRow
          {...row}
          value={url}
          placeholder={t('page.create.part2.website_placeholder')}
          onPress={editDetails('url')}
          testID="pageWebsite">
          <AwesomeIcon name="link" {...glyph} />
        </DetailRow>
        <DetailRow
          {...row}
          value={phoneNumber}
          placeholder={t('page.create.part2.phone_number_placeholder')}
          onPress={editDetails('phoneNumber')}
          testID="pagePhone">
          <AwesomeIcon name="phone" {...glyph} />
        </DetailRow>
      </View>
    </View>
  );
}

type RowProps = {
  value?: string;
  placeholder: string;
  /** Only a new page's rows are there without a value, and can be pressed. */
  isNewPage: boolean;
  themeColor: string;
  onPress: () => void;
  /** The glyph. */
  children: ReactNode;
  testID: string;
};

function DetailRow({ value, placeholder, isNewPage, themeColor, onPress, children, testID }: RowProps) {
  if (!value && !isNewPage) return null;
  return (
    <Touchable
      {...(!isNewPage && { role: 'none' })}
      activeOpacity={0.5}
      disabled={!isNewPage}
      onPress={onPress}
      style={[turnedRow(isRTL(value || placeholder)), styles.row]}
      testID={testID}>
      <View style={styles.glyph}>{children}</View>
      <Text
        size={14}
        lineHeight={18}
        numberOfLines={1}
        color={value ? vardumColors.b30 : themeColor}
        style={styles.value}>
        {value || placeholder}
      </Text>
    </Touchable>
  );
}

const RADIUS = 20;

const styles = StyleSheet.create({
  card: {
    borderRadius: RADIUS,
    backgroundColor: vardumColors.white,
    ...dropShadow(vardumColors.realBlack, { opacity: 0.12, offsetY: 3, radius: 12 }),
  },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 160,
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  photo: { position: 'absolute', width: '100%', height: '100%' },
  texts: { gap: 12, padding: 15, paddingBottom: 20 },
  row: { gap: 8 },
  glyph: { alignItems: 'center', width: 18 },
  value: { flexShrink: 1 },
});
