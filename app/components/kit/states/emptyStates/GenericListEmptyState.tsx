import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { findImage } from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { uiDefinitions, type UiDefinition } from '@/core/vocabulary/looks';

import { GenericEmptyState } from './GenericEmptyState';

type Props = {
  /** What the list would hold: a type of post or entity, or "theme". */
  type: string;
  headerText?: string;
  bodyText?: string;
  style?: StyleProp<ViewStyle>;
};

/** The empty state of a list, with the picture or icon of what it would hold. */
export function GenericListEmptyState({ type, headerText, bodyText, style }: Props) {
  const definition: UiDefinition | undefined = uiDefinitions[type];
  const image = definition?.image && findImage(definition.image);
  return (
    <GenericEmptyState
      image={image}
      imageStyle={styles.image}
      iconName={image ? undefined : definition?.name}
      isVardumIcon={definition?.isVardumIcon}
      headerText={headerText}
      bodyText={bodyText}
      style={[style, styles.background]}
    />
  );
}

const styles = StyleSheet.create({
  image: { width: 100, height: 100, marginBottom: 30 },
  background: { backgroundColor: vardumColors.paleGreyTwo },
});
