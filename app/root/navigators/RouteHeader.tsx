import type { StackNavigationOptions } from '@react-navigation/stack';
import { isValidElement, type ComponentProps, type ComponentType } from 'react';

import { Header } from '@/components/shared/headers/Header';
import { useTexts } from '@/i18n/useTexts';
import type { FeatureScreen, HeaderPart } from '@/shell/navigation/featureScreens';
import type { DescribeHeader, OpenedRoute } from '@/shell/navigation/screenHeader';

import { loadLater } from './loadLater';

type PartProps = ComponentProps<HeaderPart>;
type Described = PartProps & { describe: DescribeHeader; Button?: ComponentType<PartProps> };

function RouteHeader({ describe, Button, route }: Described) {
  const { t } = useTexts();
  const header = describe(route, t);
  if (!header || isValidElement(header)) return header;
  return <Header {...header} rightComponent={Button && <Button route={route} />} />;
}

const readRoute = ({ name, params }: { name: string; params?: object }): OpenedRoute => ({
  name,
  params: { ...params },
});

type HeaderDeclaration = Pick<FeatureScreen, 'header' | 'headerButton' | 'ownHeader'>;

/** The bar that the navigators draw above a screen. */
export function withHeader({ header, headerButton, ownHeader }: HeaderDeclaration): StackNavigationOptions {
  if (ownHeader) {
    const OwnHeader = loadLater(ownHeader);
    return { headerShown: true, header: ({ route }) => <OwnHeader route={readRoute(route)} /> };
  }
  if (!header) return {};
  const Button = headerButton && loadLater(headerButton);
  return {
    headerShown: true,
    header: ({ route }) => <RouteHeader describe={header} Button={Button} route={readRoute(route)} />,
  };
}
