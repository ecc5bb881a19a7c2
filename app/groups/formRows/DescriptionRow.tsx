import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import { ChosenRow } from './ChosenRow';

type Props = {
  /** Of what is described. */
  type: string;
  title: string;
  placeholder: string;
  text: string;
  onChange: (change: { text: string }) => void;
};

/** The beginning of the description, which is written on a screen of its own. */
export const DescriptionRow = ({ text, onChange, ...about }: Props) => (
  <ChosenRow
    label={about.title}
    value={text}
    onPress={() => navigationService.navigate(screenNames.AddDescription, { ...about, text, updateFunc: onChange })}
  />
);
