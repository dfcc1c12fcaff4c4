/*
 * Shows the current diet in a settings row that opens a context menu with the available diets. The
 * menu and the row read the same list, so the title in the row matches the selected entry.
 * Choosing an entry updates the store, which renders both again.
 */
import { useTranslation } from 'react-i18next';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { DietType } from '@/app/state/userProperties/enums';
import { Icons } from '@/app/ui/icons';
import { ContextMenu } from '@/app/ui/menus';
import { useTheme } from '@/app/ui/theme';
import { DIETS } from '../food/diets';
import { CustomRowButton } from '../rows/CustomRowButton';

/** Selects the diet in a context menu. A custom diet is only listed while it is the current one. */
export function DietRow() {
  const { t } = useTranslation();
  const colors = useTheme();
  const dispatch = useAppDispatch();
  const { dietType } = useAppSelector(Selectors.UserProperties.getState);
  // `DIETS` has no custom entry, so it is appended here when needed. Without it, the row would
  // find no title for a custom diet and show no detail.
  const diets = [
    ...DIETS.map(({ value, key }) => ({
      value,
      title: t(`onboarding.pagesUpdated.dietType.${key}.title`),
    })),
    ...(dietType === DietType.custom ? [{ value: dietType, title: t('custom') }] : []),
  ];

  return (
    <ContextMenu
      accessibilityLabel={t('dietType')}
      entries={diets.map(({ value, title }) => ({
        title,
        isSelected: value === dietType,
        // Selecting a diet changes only `dietType`. Stored custom values stay in the profile.
        onPress: () => dispatch(Actions.UserProperties.update({ dietType: value })),
      }))}
    >
      {open => (
        <CustomRowButton
          Icon={Icons.px24.Apple}
          title={t('dietType')}
          detail={diets.find(({ value }) => value === dietType)?.title}
          detailColor={colors.textHighlight}
          onPress={open}
        />
      )}
    </ContextMenu>
  );
}
