import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { SelectedCountryView } from '@/components/kit/inputs/SelectedCountryView';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';

import type { DealEditorProps } from './dealSteps';
import { nationalityPostIn } from '../postTo/postToValues';

const { NATIONALITY_GROUP, COMMUNITY } = entityTypes;

type Props = Pick<DealEditorProps, 'mode' | 'postData' | 'postIn' | 'updatePostIn' | 'toggleCommunityPicker'>;

/** A deal is for all who come from the member's country, or for one of their communities. */
export function PublishIn({ mode, postData, postIn, updatePostIn, toggleCommunityPicker }: Props) {
  const { t } = useTexts();
  const nationalityGroup = useAppSelector(selectNationalityGroup);
  const label = t('post_editor.deal.preview.post_in.label');
  const chooseCommunity = () => toggleCommunityPicker(true);
  const places = [
    { type: NATIONALITY_GROUP, choose: () => updatePostIn(nationalityPostIn(nationalityGroup)) },
    { type: COMMUNITY, choose: chooseCommunity },
  ];

  return (
    <View style={[styles.section, mode === editModes.EDIT && styles.fixed]}>
      <Text alignLocale size={13} color={vardumColors.b60}>
        {label}
      </Text>
      <TurningRow text={label} style={styles.places}>
        {places.map(({ type, choose }) => (
          <CheckboxWithText
            key={type}
            text={t(`post_editor.deal.preview.post_in.${type}`)}
            value={postIn.entityType === type}
            action={choose}
            selectedBackgroundColor={vardumColors.lightIndigo}
            renderIcon={drawDot}
            checkboxStyle={styles.circle}
            style={styles.place}
          />
        ))}
      </TurningRow>
      {postIn.entityType === COMMUNITY && (
        <SelectedCountryView
          canChangeCountry
          selectedLabel={postData.postLocation ?? postIn.name}
          onPressChange={chooseCommunity}
          themeColor={vardumColors.lightIndigo}
          isRtlText={isRTL(label)}
        />
      )}
    </View>
  );
}

const drawDot = () => <AwesomeIcon name="circle" weight="solid" size={10} color={vardumColors.white} />;

const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: 20, paddingBottom: 10 },
  fixed: { opacity: 0.5, pointerEvents: 'none' },
  places: { gap: 15 },
  place: { flex: 1, marginBottom: 0, paddingHorizontal: 0 },
  circle: { borderRadius: 25 },
});
