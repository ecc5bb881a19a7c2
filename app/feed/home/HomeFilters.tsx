import { useEffect, useState } from 'react';

import { Filter } from '@/components/shared/Filter';
import type { FilterValues } from '@/core/records/filter';
import { vardumColors } from '@/core/tokens';
import { filterTypes, type FilterType } from '@/core/vocabulary/filters';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import {
  openActionSheet,
  resetSelectedCommunity,
  resetSelectedCountry,
  setSelectedCommunity,
  setSelectedCountry,
} from '@/store/actions/generalActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserUpperLevelCountries, selectMember } from '@/store/selectors/member';

import { HeaderIconButton } from './header/HeaderIconButton';
import { homeFiltersActionSheetDefinition } from './homeFiltersActionSheet';
import { recallViewedGroup, viewNationalityGroup, viewOwnNationalityGroup } from './viewedGroup';

/** The globe, with which administrators choose whose home they see. The feed follows the choice by itself. */
export function HomeFilters() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectMember);
  const community = useAppSelector(({ general }) => general.selectedCommunity);
  const countryCodes = useAppSelector(({ general }) => general.selectedContextCountryCode);
  const nationalityGroup = useAppSelector(({ general }) => general.selectedNationalityGroup);
  const [openFilter, setOpenFilter] = useState<FilterType>();

  useEffect(() => void dispatch(recallViewedGroup()), [dispatch]);

  const hasCommunity = Boolean(community.id);
  const hasCountry = countryCodes.length > 0;
  const hasNationality = Boolean(nationalityGroup.id);

  const leaveNationality = () => void dispatch(viewOwnNationalityGroup()).catch(tellFailure);
  const resetAll = () => {
    if (hasCommunity) dispatch(resetSelectedCommunity());
    if (hasCountry) dispatch(resetSelectedCountry());
    if (hasNationality) leaveNationality();
  };
  const openSheet = () => {
    const country = getUserUpperLevelCountries({ user }).find(({ countryCode }) => countryCodes.includes(countryCode));
    const sheet = homeFiltersActionSheetDefinition({
      user,
      selectedCommunity: community.cityName,
      selectedCountry: country && i18n.getTranslatedCountryName(country),
      selectedNationalityGroup: nationalityGroup.name,
      showCommunityFilter: () => setOpenFilter(filterTypes.COMMUNITY),
      showCountryFilter: () => setOpenFilter(filterTypes.COUNTRY),
      showNationalityFilter: () => setOpenFilter(filterTypes.NATIONALITY_GROUP),
      resetAll,
    });
    dispatch(openActionSheet(sheet));
  };

  const close = () => setOpenFilter(undefined);
  const apply = ({ community: chosen, contextCountryCode, nationalityGroup: chosenGroup }: FilterValues) => {
    close();
    if (chosen) dispatch(setSelectedCommunity(chosen));
    if (contextCountryCode) dispatch(setSelectedCountry(contextCountryCode));
    if (chosenGroup?.id) void dispatch(viewNationalityGroup(chosenGroup)).catch(tellFailure);
    // Nothing is ticked any more.
    else if (chosenGroup && hasNationality) leaveNationality();
  };
  const clear = () => {
    close();
    if (openFilter === filterTypes.COMMUNITY) dispatch(resetSelectedCommunity());
    if (openFilter === filterTypes.COUNTRY) dispatch(resetSelectedCountry());
    if (openFilter === filterTypes.NATIONALITY_GROUP && hasNationality) leaveNationality();
  };

  const isAnyChosen = hasCommunity || hasCountry || hasNationality;
  return (
    <>
      <HeaderIconButton
        iconName="globe"
        label={t('filters.title')}
        iconColor={isAnyChosen ? vardumColors.azure : undefined}
        action={openSheet}
        testID="homeFiltersBtn"
      />
      {openFilter && (
        <Filter
          isSingleChoice
          isWithAnalytics={false}
          filterType={openFilter}
          values={{ community, contextCountryCode: countryCodes, nationalityGroup }}
          applyFilter={apply}
          clearFilter={clear}
          closeFilter={close}
        />
      )}
    </>
  );
}
