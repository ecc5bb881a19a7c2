import { createElement } from 'react';

import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';

import { SectionPage } from './SectionPage';

/** The settings of one chapter, which the caller draws. */
export function SettingsSection({ route }: ScreenProps<'SettingsSection'>) {
  const { title, description, SectionComponent } = route.params;
  const rows = useNeededParam(typeof SectionComponent === 'function' ? SectionComponent : undefined, route);
  return (
    rows && (
      <SectionPage title={textOf(title)} description={textOf(description)}>
        {createElement(rows)}
      </SectionPage>
    )
  );
}
