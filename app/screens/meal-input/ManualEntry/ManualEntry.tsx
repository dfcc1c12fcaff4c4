import { use } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import {
  KeyboardAwareScrollView,
  KeyboardController,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';
import { ActionButton } from '@/app/ui/buttons';
import { TitleInput } from '@/app/ui/fields';
import { Icons } from '@/app/ui/icons';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTheme } from '@/app/ui/theme';
import { ToastContext } from '@/app/ui/toasts';
import { CloseButton } from '../CloseButton';
import { useEntryNavigation } from '../useEntryNavigation';
import { AmountField } from './AmountField';
import { useManualEntryStyles } from './ManualEntry.styles';
import { NutritionFields } from './NutritionFields';
import { useManualForm } from './useManualForm';

/** What the entry's mode picker takes below this layout. */
const BELOW = 84;

const leaveKeyboard = () => KeyboardController.dismiss({ keepFocus: false, animated: false });

/** A meal whose figures the person knows. */
export function ManualEntry({ selectedDate }: { selectedDate?: string }) {
  const { t } = useTranslation();
  const theme = useTheme();
  const styles = useManualEntryStyles();
  const navigation = useEntryNavigation();
  const { toast } = use(ToastContext);
  const form = useManualForm(selectedDate);

  async function goOn() {
    if (form.hasError()) {
      toast({
        message: t('mealEdit.invalidValueEntered'),
        Icon: Icons.px24.ExclamationMarkCircle,
        iconColor: theme.C9,
        backgroundColor: theme.C41,
      });
      return;
    }
    const meal = form.toMeal();
    await leaveKeyboard();
    navigation.replace(NavigatorScreens.Meal, { mode: MealScreenMode.manual, meal });
  }

  return (
    <View style={styles.layout}>
      <KeyboardAwareScrollView
        bottomOffset={120}
        bounces={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        <TitleInput
          value={form.name}
          onChangeText={form.setName}
          placeholder={t('mealEdit.enterWhatYouAte')}
          onNext={() => form.focus('amount')}
          style={styles.name}
        />
        <Text style={styles.label}>{t('mealEdit.amountEaten')}</Text>
        <AmountField form={form} />
        <NutritionFields form={form} />
      </KeyboardAwareScrollView>
      <KeyboardStickyView offset={{ closed: -16, opened: BELOW }} style={styles.bar}>
        <ActionButton
          title={t('continue')}
          disabled={!form.isComplete}
          onPress={() => void goOn()}
        />
      </KeyboardStickyView>
      <CloseButton onPress={() => void leaveKeyboard().then(navigation.goBack)} />
    </View>
  );
}
