import { useRoute, type StaticConfig } from '@react-navigation/native';
import { createStackNavigator, type StackTypeBag } from '@react-navigation/stack';
import { createContext, use, type ReactNode } from 'react';

import { navigationService } from '@/shell/navigation/navigationService';

const DismissContext = createContext<(() => void) | undefined>(undefined);

/** Closes the creation flow around a screen in one step; undefined outside such flows. */
export const useDismiss = () => use(DismissContext);

function CreationFlow({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  return <DismissContext value={() => navigationService.goBack({ key })}>{children}</DismissContext>;
}

/** A stack for creating something: each of its screens can dismiss all of it. */
export const createModalStack = (config: StaticConfig<StackTypeBag>) =>
  createStackNavigator({ ...config, layout: CreationFlow });
