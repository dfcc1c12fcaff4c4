import { useTranslation } from 'react-i18next';
import { type StyleProp, type ViewStyle } from 'react-native';
import { type SharedValue } from 'react-native-reanimated';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { toDayKey } from '@/app/state/dates';
import { useMealState, useMealSession } from '@/app/state/meals/MealSession';
import { Actions } from '@/app/state/redux';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { Icons } from '@/app/ui/icons';
import { useMealTimePrompt } from '@/app/ui/pickers';
import { BaseModal } from '@/app/ui/sheets';
import { TopButton } from './TopButton';

interface MealTimeButtonProps {
  translationY: SharedValue<number>;
  lightTheme: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows and changes when the meal was eaten. Only saving moves the meal to its new day. */
export function MealTimeButton(buttonProps: MealTimeButtonProps) {
  const { t } = useTranslation();
  const { comma } = usePunctuation();
  const formatDate = useFormatDate();
  const today = useTodayDate();
  const { getMealState, changeMeal } = useMealSession();
  const { modal, promptMealTime } = useMealTimePrompt();
  const eatenAt = useMealState().meal?.datetime;
  if (!eatenAt) return null;

  const day = toDayKey(eatenAt) === today ? t('meal.today') : formatDate(eatenAt, 'D MMM');
  const time = [day, formatDate(eatenAt, DateTimeStrings.getShortTimeFormat())].join(comma);

  async function changeTime() {
    const datetime = await promptMealTime(eatenAt);
    const { meal } = getMealState();
    if (datetime && meal) changeMeal(Actions.MealState.update({ meal: { ...meal, datetime } }));
  }

  return (
    <>
      <TopButton
        {...buttonProps}
        Icon={Icons.px16.Calendar}
        iconWidth={16}
        accessibilityLabel={time}
        text={time}
        onPress={() => void changeTime()}
      />
      <BaseModal ref={modal} />
    </>
  );
}
