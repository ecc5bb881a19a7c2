import { useEffect, useRef, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { ErrorPageNotFound } from '@/components/kit/states/errorScreens';
import { Spinner } from '@/components/kit/states/Spinner';
import { Text } from '@/components/kit/texts/Text';
import { isIOS } from '@/core/device';
import { uiConstants, vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { deviceScreen } from '@/platform/screen/screen';
import { sessionRecording } from '@/platform/sessionRecording/sessionRecording';
import { sharing } from '@/platform/sharing/sharing';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { getHost, isWebAddress, type WebPageHandle, type WebPageState } from '@/platform/webView/types';
import { WebPage } from '@/platform/webView/webView';
import { navigationService } from '@/shell/navigation/navigationService';
import { flagOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { Logger } from '@/telemetry/log/Logger';

import { arriveAt, canGoBack, canGoForward, goBack, goForward, startAt } from './pageSteps';
import { followSite, type ShownSite } from './shownSite';

export type WebViewParams = {
  url?: string;
  /** Of the page that is opened; others name themselves. */
  title?: string;
  /** The page asks for a password: it keeps no member's account for the next one, and nothing of it is recorded. */
  isPrivate?: boolean;
  onUrlChange?: (address: string) => void;
  /** What the page is opened from, for statistics. */
  affiliation?: boolean;
  pageId?: string;
  pageName?: string | null;
  originListId?: string;
};

const report = (message: string) => (err: unknown) => Logger.error({ message, err });

function share(url: string) {
  const content = isIOS ? { title: '', message: '', url } : { title: '', message: url };
  sharing
    .share(content, { dialogTitle: i18n.t('common.share.dialog_title') })
    .catch(report('Failed to share a web page'));
}

const BarButton = (props: ComponentProps<typeof IconButton>) => (
  <IconButton {...props} isAwesomeIcon hitSlop={uiConstants.BTN_HITSLOP_15} />
);

/** A page of the web, shown without leaving the app. The phone may be turned meanwhile. */
export function WebView({ route: { params } }: ScreenProps<'WebView'>) {
  const { t } = useTexts();
  const { url = '', onUrlChange } = params;
  const isPrivate = flagOf(params.isPrivate);
  const page = useRef<WebPageHandle>(null);
  const [steps, setSteps] = useState(() => startAt(url));
  const [site, setSite] = useState<ShownSite>({ host: getHost(url), title: params.title });

  useEffect(() => {
    deviceScreen.unlockRotation();
    return () => deviceScreen.lockPortrait();
  }, []);
  useEffect(() => (isPrivate ? sessionRecording.hideScreen() : undefined), [isPrivate]);

  const follow = (state: WebPageState) => {
    if (state.url !== steps.address) onUrlChange?.(state.url);
    setSteps(current => arriveAt(current, state.url));
    setSite(current => followSite(current, state));
  };

  const isAllowed = isWebAddress(url);
  return (
    <View style={styles.screen}>
      <View style={styles.topBar}>
        <Text center numberOfLines={1}>
          {site.title || ' '}
        </Text>
        <Text bold center numberOfLines={1}>
          {site.host || ' '}
        </Text>
        <IconButton
          name="close"
          aria-label={t('common.buttons.close')}
          hitSlop={uiConstants.BTN_HITSLOP_15}
          onPress={() => navigationService.goBack()}
          style={styles.close}
          testID="closeWebView"
        />
      </View>
      {isAllowed ? (
        <WebPage
          ref={page}
          source={{ uri: url }}
          isPrivate={isPrivate}
          style={styles.page}
          onState={follow}
          renderLoading={() => <Spinner center />}
          testID="webPage"
        />
      ) : (
        <ErrorPageNotFound />
      )}
      <View style={styles.bottomBar}>
        <BarButton
          name="angle-left"
          iconSize={24}
          disabled={!canGoBack(steps)}
          onPress={() => {
            page.current?.goBack();
            setSteps(goBack);
          }}
          testID="webPageBack"
        />
        <BarButton
          name="angle-right"
          iconSize={24}
          disabled={!canGoForward(steps)}
          onPress={() => {
            page.current?.goForward();
            setSteps(goForward);
          }}
          testID="webPageForward"
        />
        <BarButton
          name="share-alt"
          iconSize={20}
          disabled={!isAllowed}
          onPress={() => share(url)}
          testID="shareWebPage"
        />
        <BarButton
          name="globe"
          iconSize={20}
          disabled={!isAllowed}
          onPress={() => void systemLinks.open(url).catch(report('Failed to open a web page in the browser'))}
          testID="openInBrowser"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  topBar: {
    minHeight: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 53,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 5,
    paddingBottom: 8,
    paddingHorizontal: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: vardumColors.b90,
  },
  close: { position: 'absolute', left: 10, top: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 10 },
  page: { flex: 1 },
  bottomBar: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'center',
    height: 50 + uiConstants.FOOTER_MARGIN_BOTTOM,
    paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: vardumColors.b90,
  },
});
