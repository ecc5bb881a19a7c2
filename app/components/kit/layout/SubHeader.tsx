import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { analytics } from '@/telemetry/analytics';

import { sideways } from './sideways';
import { turnedRow } from './TurningRow';
import { pressWithSpace } from '../buttons/pressWithSpace';
import { Touchable } from '../buttons/Touchable';
import { useActiveInSight } from '../hooks/useActiveInSight';
import { Text } from '../texts/Text';

export type SubHeaderTab = {
  /** In the member's language. */
  name: string;
  value: string;
  /** A text stands as it is: "50+". */
  counter?: number | string;
  showRedDotIndicator?: boolean;
  testID?: string;
};

type Props = {
  tabs: readonly SubHeaderTab[];
  /** The value of the active tab, which the screen keeps. */
  activeTab: string;
  onTabChange: (value: string) => void;
  /** At the right end. */
  action?: ReactNode;
  /** The tabs share the whole width. */
  fullWidth?: boolean;
  activeUnderlineColor?: string;
  counterColor?: string;
  enableAnalytics?: boolean;
  screenName?: string;
  style?: StyleProp<ViewStyle>;
};

/** The tabs under a screen's header. Those that find no room can be scrolled to. */
export function SubHeader({
  tabs,
  activeTab,
  onTabChange,
  action,
  fullWidth = false,
  activeUnderlineColor = vardumColors.green,
  counterColor = vardumColors.red,
  enableAnalytics = false,
  screenName,
  style,
}: Props) {
  const direction = turnedRow(isRTL(tabs[0]?.name));
  const inSight = useActiveInSight(activeTab);
  const choose = (value: string) => {
    if (enableAnalytics) analytics.viewEvents.tabView({ screenName, origin: screenName, subTab: value }).dispatch();
    onTabChange(value);
  };
  const row = tabs.map((tab, index) => (
    <Fragment key={tab.value}>
      {index > 0 && (
        <View style={styles.separator}>
          <View style={styles.separatorLine} />
        </View>
      )}
      <Tab
        tab={tab}
        isActive={tab.value === activeTab}
        underlineColor={activeUnderlineColor}
        counterColor={counterColor}
        style={[direction, styles.tab, fullWidth ? styles.share : styles.ownWidth]}
        onLayout={inSight.measure(tab.value)}
        onPress={() => choose(tab.value)}
      />
    </Fragment>
  ));
  return (
    <View style={[direction, styles.strip, style]}>
      <View style={styles.line} />
      {fullWidth ? (
        <View role="tablist" style={[direction, styles.tabs]}>
          {row}
        </View>
      ) : (
        <ScrollView
          {...inSight.row}
          {...sideways}
          role="tablist"
          style={styles.scroll}
          contentContainerStyle={direction}>
          {row}
        </ScrollView>
      )}
      {Boolean(action) && <View style={[direction, styles.action]}>{action}</View>}
    </View>
  );
}

type TabProps = {
  tab: SubHeaderTab;
  isActive: boolean;
  underlineColor: string;
  counterColor: string;
  style: StyleProp<ViewStyle>;
  onLayout: (event: LayoutChangeEvent) => void;
  onPress: () => void;
};

function Tab({ tab, isActive, underlineColor, counterColor, onPress, ...frame }: TabProps) {
  const { name, counter, showRedDotIndicator, testID } = tab;
  return (
    <Touchable
      {...frame}
      {...pressWithSpace(onPress)}
      role="tab"
      aria-selected={isActive}
      activeOpacity={1}
      testID={testID}
      onPress={onPress}>
      <Text
        size={16}
        lineHeight={19}
        numberOfLines={1}
        color={isActive ? vardumColors.realBlack : vardumColors.b60}
        style={styles.name}>
        {name}
      </Text>
      {Boolean(counter) && (
        <View style={[styles.counter, { backgroundColor: counterColor }]}>
          <Text bold size={12} lineHeight={14} color={vardumColors.white}>
            {typeof counter === 'string' ? counter : numberWithCommas(counter)}
          </Text>
        </View>
      )}
      {isActive && <View style={[styles.underline, { backgroundColor: underlineColor }]} />}
      {showRedDotIndicator && <View style={styles.redDot} />}
    </Touchable>
  );
}

const LINE = 3;

const styles = StyleSheet.create({
  strip: { height: 53, backgroundColor: vardumColors.white },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: LINE, backgroundColor: vardumColors.b90 },
  tabs: { flex: 1, height: '100%' },
  scroll: { flexGrow: 0, height: '100%' },
  separator: { justifyContent: 'center', width: 1, height: '100%', paddingBottom: LINE },
  separatorLine: { height: 20, backgroundColor: vardumColors.b90 },
  tab: { justifyContent: 'center', gap: 7, height: '100%' },
  share: { flex: 1, paddingHorizontal: 5 },
  ownWidth: { marginHorizontal: 15 },
  name: { flexShrink: 1, marginBottom: LINE },
  counter: { marginBottom: LINE, paddingHorizontal: 7, paddingVertical: 3, borderRadius: 10 },
  underline: { position: 'absolute', left: 0, right: 0, bottom: 0, height: LINE },
  redDot: {
    width: 6,
    height: 6,
    marginHorizontal: 3,
    marginTop: -15,
    borderRadius: 3,
    backgroundColor: vardumColors.red,
  },
  action: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    height: '100%',
    paddingHorizontal: 15,
    paddingBottom: 4,
  },
});
