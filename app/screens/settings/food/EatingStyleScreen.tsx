import { useTranslation } from 'react-i18next';
import { AnalyticsSettingsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { PageTitle } from '@/app/ui/bars';
import { Page } from '@/app/ui/page/Page';
import { SelectionGroup, ToggleButton } from '@/app/ui/selection';
import { EATING_STYLES } from './choices';

type Style = (typeof EATING_STYLES)[number];

/** What the person eats at all. */
export function EatingStyleScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { eatingStyle } = useAppSelector(Selectors.UserProperties.getState);
  const selected = EATING_STYLES.find(({ value }) => value === eatingStyle) ?? EATING_STYLES[0]!;

  function choose([style = selected]: Style[]) {
    dispatch(Actions.UserProperties.update({ eatingStyle: style.value }));
    AnalyticsEvents.Settings.action(AnalyticsSettingsAction.eatingStyleUpdated, [style.value]);
    AnalyticsEvents.setUserProperties({ eatingStyle: style.value });
  }

  return (
    <Page
      bar={scrolled => (
        <PageTitle title={t('foodPreferences.eatingStyle.title')} translationY={scrolled} />
      )}
      contentStyle={{ paddingTop: 8 }}
    >
      <SelectionGroup
        singleSelection
        userCanUnselectItem={false}
        ItemComponent={ToggleButton}
        data={EATING_STYLES}
        getItemData={({ value, emoji }) => ({
          title: t(`foodPreferences.eatingStyle.${value}`),
          emoji,
          withCheckmark: true,
        })}
        selectedValues={[selected]}
        onChangeSelection={choose}
      />
    </Page>
  );
}
