import { filterTypes, type FilterType } from '@/core/vocabulary/filters';
import { friendshipStatusType, genderType, relationshipType } from '@/core/vocabulary/members';
import { useTexts } from '@/i18n/useTexts';

import type { EditorProps } from './EditorProps';
import { toggle } from './toggle';
import { FilterOptionRow } from '../FilterOptionRow';

type Props = {
  /** Its section of the catalog words the codes. */
  kind: FilterType;
  offered: readonly number[];
  codes?: readonly number[] | null;
  color: string;
  onChange: (codes: number[]) => void;
};

/** Any of a few codes, in the order in which the member chooses them. */
function CodesFilter({ kind, offered, codes, color, onChange }: Props) {
  const { t } = useTexts();
  const chosen = codes ?? [];
  return offered.map((code, index) => (
    <FilterOptionRow
      key={code}
      index={index}
      text={t(`filters.${kind}.${code}`)}
      isActive={chosen.includes(code)}
      activeColor={color}
      action={() => onChange(toggle(chosen, code))}
    />
  ));
}

/** Whoever has told nothing about themselves can't be asked for. */
const stated = (codes: { UNKNOWN: number }) => Object.values(codes).filter(code => code !== codes.UNKNOWN);

export const GenderFilter = ({ chosen, color, change }: EditorProps) => (
  <CodesFilter
    kind={filterTypes.GENDER}
    offered={stated(genderType)}
    codes={chosen.genders}
    color={color}
    onChange={genders => change({ genders })}
  />
);

export const RelationshipFilter = ({ chosen, color, change }: EditorProps) => (
  <CodesFilter
    kind={filterTypes.RELATIONSHIP_STATUS}
    offered={stated(relationshipType)}
    codes={chosen.relationshipStatuses}
    color={color}
    onChange={relationshipStatuses => change({ relationshipStatuses })}
  />
);

export const FriendshipsFilter = ({ chosen, color, change }: EditorProps) => (
  <CodesFilter
    kind={filterTypes.FRIENDSHIP_STATUS}
    offered={[friendshipStatusType.NOT_FRIENDS, friendshipStatusType.FRIENDS]}
    codes={chosen.friendshipStatuses}
    color={color}
    onChange={friendshipStatuses => change({ friendshipStatuses })}
  />
);
