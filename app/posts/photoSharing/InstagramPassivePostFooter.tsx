import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { Text } from '@/components/kit/texts/Text';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';
import { useAppDispatch } from '@/store/hooks';

import { connect } from './instagramClient';
import { PostFooter } from '../footer/PostFooter';

type Props = { data: PostRecord; originType?: string };

/** Below the gallery of another member it invites to show one's own. */
export function InstagramPassivePostFooter({ data: post, originType }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isConnected = Boolean(useUser()?.instagramV2Token);
  return (
    <>
      <PostFooter post={post} originType={originType} componentName={componentNamesForAnalytics.FOOTER} />
      {!isConnected && (
        <View style={styles.panel}>
          <DashedBorder />
          <Touchable onPress={() => dispatch(connect())} style={styles.invitation} testID="connectInstagram">
            <Text bold center>
              {t('posts.instagram.connect_header')}
            </Text>
            <Text bold center color={vardumColors.azure}>
              {t('posts.instagram.connect_cta')}
            </Text>
          </Touchable>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { borderBottomLeftRadius: 15, borderBottomRightRadius: 15, backgroundColor: vardumColors.white },
  invitation: { justifyContent: 'center', height: 60 },
});
