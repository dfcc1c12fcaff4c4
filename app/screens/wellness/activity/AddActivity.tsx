import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { LayoutAnimationConfig, useSharedValue } from 'react-native-reanimated';
import { AnalyticsWellnessAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { drafts } from '@/app/state/drafts';
import { deleteDraftAfterSave } from '@/app/state/deleteDraftAfterSave';
import { type PhysicalActivity } from '@/app/state/body/types';
import { getDateTimeForDate } from '@/app/state/dates';
import { newId } from '@/app/state/newId';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { SheetNavBar } from '@/app/ui/bars';
import { useChosenDay } from '@/app/ui/dates/useChosenDay';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { FormSheetContainer } from '@/app/ui/page/FormSheetContainer';
import { useToast } from '@/app/ui/toasts';
import { FormLayout } from './FormLayout';
import { GptErrorLayout } from './GptErrorLayout';
import { GptProgressLayout } from './GptProgressLayout';
import { useAPI } from './useAPI';

/** Logs an activity from the list, or one that is described and estimated. */
export function AddActivity({
  navigation,
  route,
}: ScreenProps<typeof NavigatorScreens.AddActivity>) {
  const { t } = useTranslation();
  const { showSuccess } = useToast();
  const dispatch = useAppDispatch();
  const translationY = useSharedValue(0);
  const [inputInitialValue, setInputInitialValue] = useState(
    () => (drafts.get('activity') as string | undefined) ?? '',
  );
  const { loading, data, error, makeRequest, reset } = useAPI();
  const isSaved = useRef(false);
  const selectedDate = useChosenDay(route.params?.selectedDate);

  useEffect(
    () => AnalyticsEvents.Wellness.action(AnalyticsWellnessAction.activityShowAddScreen),
    [],
  );
  useEffect(() => navigation.setOptions({ gestureEnabled: !loading }), [navigation, loading]);

  function close() {
    drafts.save('activity', undefined);
    navigation.goBack();
  }

  function estimate(text: string) {
    setInputInitialValue(text);
    translationY.set(0);
    void makeRequest(text);
  }

  function save(activity: Omit<PhysicalActivity, 'id' | 'date'>) {
    // Ignore a second press while the screen closes.
    if (isSaved.current) return;
    isSaved.current = true;
    if (activity.key === undefined) {
      AnalyticsEvents.Wellness.action(AnalyticsWellnessAction.activityAddCustom);
    } else {
      AnalyticsEvents.Wellness.action(AnalyticsWellnessAction.activityAdd, { key: activity.key });
    }
    showSuccess(t('addActivity.activitySaved'));
    const date = getDateTimeForDate(selectedDate);
    dispatch(Actions.PhysicalActivities.addOne({ ...activity, id: newId(), date }));
    void deleteDraftAfterSave('activity');
    navigation.goBack();
  }

  return (
    <FormSheetContainer>
      <SheetNavBar
        title={t('addActivity.title')}
        translationY={translationY}
        onClosePress={loading ? undefined : close}
      />
      <View style={styles.container}>
        <LayoutAnimationConfig skipEntering>
          {error ? (
            <GptErrorLayout reset={reset} />
          ) : loading || data ? (
            <GptProgressLayout data={data} reset={reset} onSave={save} />
          ) : (
            <FormLayout
              translationY={translationY}
              inputInitialValue={inputInitialValue}
              onEstimate={estimate}
              onSave={save}
            />
          )}
        </LayoutAnimationConfig>
      </View>
    </FormSheetContainer>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
