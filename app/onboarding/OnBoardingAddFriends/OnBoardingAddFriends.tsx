import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Text } from '@/components/kit/texts/Text';
import { UserEntityLoadingState } from '@/components/shared/entity/people/loadingStates';
import { UserEntityComponent } from '@/components/shared/entity/people/UserEntityComponent';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { apiQuery } from '@/store/requests/apiQuery';
import { slotPath } from '@/store/slots/paths';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { SubmitButton, Wrapper } from '../kit';
import { StepTitle } from '../kit/StepTitle';
import { endWizard } from '../wizard/endWizard';
import { getDisplayedUsersCount } from '../wizard/getDisplayedUsersCount';
import { useResumedStep } from '../wizard/useWizardStep';

const FEWEST_TO_SHOW = 4;

const getSuggestions = () =>
  apiQuery({
    reducerStatePath: slotPath('friendships', 'recommended'),
    query: { domain: 'friendships', key: 'recommended', params: { page: 1, perPage: 24 } },
  });

/** People of the community whom the new member may know. */
export function OnBoardingAddFriends({ route }: ScreenProps<'OnBoardingAddFriends'>) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const user = useUser();
  const { data: suggestions, loading: isLoading, err } = useAppSelector(state => state.friendships.recommended);
  // In the order in which they were chosen.
  const [selected, setSelected] = useState<readonly string[]>([]);
  const [attempt, setAttempt] = useState(1);
  const hasLeft = useRef(false);
  useResumedStep(route.name);

  const toggle = (id: string) =>
    setSelected(selected.includes(id) ? selected.filter(each => each !== id) : [...selected, id]);

  const invite = async (toIds: string[]) => {
    await dispatch(apiCommand('friendships.invite', { toIds }));
    setSelected([]);
    await dispatch(getSuggestions());
  };

  const { submit, isBusy } = useSubmit(
    async () => {
      if (hasLeft.current) return;
      analytics.actionEvents.onboardingAddFriends({ addedFriendsCount: selected.length }).dispatch();
      // The wizard doesn't wait for the answer, and the requests report their own failures.
      if (selected.length > 0) invite([...selected]).catch(() => {});
      await dispatch(endWizard());
      hasLeft.current = true;
    },
    err => {
      Logger.error({ message: 'failed to submit add friends form', err, selected });
      ErrorModal.showAlert();
    },
  );

  const passByWithout = useEffectEvent((found: unknown[]) => {
    if (found.length < FEWEST_TO_SHOW) void submit();
  });
  useEffect(() => {
    // The slot keeps a failure, and the request has reported it.
    dispatch(getSuggestions()).then(
      ({ data }) => passByWithout(data.data),
      () => {},
    );
  }, [dispatch, attempt]);

  const groupSize = user?.nationalityGroup?.totals?.users ?? 0;
  const hasFailed = !isLoading && !suggestions && err !== undefined;
  return (
    <Wrapper backgroundColor={vardumColors.paleGreyTwo}>
      <HeaderStatusBar barStyle="dark-content" />
      <View style={styles.header}>
        <StepTitle>{t('onboarding.add_friends.page_header')}</StepTitle>
        <Text alignLocale size={15} lineHeight={21} color={vardumColors.b60}>
          {t('onboarding.add_friends.title')}
        </Text>
      </View>
      <FlatList
        data={suggestions}
        extraData={selected}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ItemErrorBoundary boundaryName="UserEntityComponent">
            <UserEntityComponent
              isOnboarding
              disableNavigation
              data={item}
              isInvited={selected.includes(item.id)}
              toggleInvite={() => toggle(item.id)}
            />
          </ItemErrorBoundary>
        )}
        ListEmptyComponent={
          hasFailed ? <ErrorDefault onRefresh={() => setAttempt(attempt + 1)} /> : <UserEntityLoadingState />
        }
        ListFooterComponent={
          suggestions ? (
            <Touchable onPress={submit} style={styles.more}>
              <Text center bold color={vardumColors.green}>
                {t('onboarding.add_friends.more_users_link', { count: getDisplayedUsersCount(groupSize) })}
              </Text>
            </Touchable>
          ) : null
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <SubmitButton
        withTopGradient
        label={t('onboarding.add_friends.submit_button')}
        busy={isBusy}
        onPress={submit}
        wrapperStyle={styles.button}
        testID="addFriendsSubmitButton"
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  header: {
    gap: 5,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 20,
    paddingHorizontal: 15,
    paddingBottom: 15,
  },
  list: { flexGrow: 1, paddingBottom: 50 },
  more: { padding: 10 },
  button: { paddingHorizontal: 15 },
});
