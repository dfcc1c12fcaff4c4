import { useNavigation } from '@react-navigation/native';
import { type Ref, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsLoggingOptionsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { SelectionGroup, ToggleButton } from '@/app/ui/selection';
import { Sheet, type SheetHandle, useSheetHandle } from '@/app/ui/sheets';
import { Typography, useTheme } from '@/app/ui/theme';
import { LOG_OPTIONS, type LogOption } from './logOptions';

interface LogOptionsModalProps {
  ref: Ref<SheetHandle>;
  selectedDate: string;
}

/** Lets users choose how to log their first meal. Only iOS shows it. */
export function LogOptionsModal({ ref, selectedDate }: LogOptionsModalProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const styles = useLogOptionsModalStyles();
  const sheet = useSheetHandle(ref);
  const [selectedValues, setSelectedValues] = useState<LogOption[]>([]);
  const title = t('logOptionsModal.title');

  function selectOption(newSelection: LogOption[]) {
    setSelectedValues(newSelection);
    const [selectedOption] = newSelection;
    if (!selectedOption) return;
    Haptics.tap();
    sheet.current?.close();
    AnalyticsEvents.Main.LoggingOptions.action(
      AnalyticsLoggingOptionsAction.selected,
      selectedOption.option,
    );
    navigation.navigate(NavigatorScreens.MealInputEntry, {
      ...selectedOption.params,
      selectedDate,
    });
  }

  return (
    <Sheet ref={sheet} accessibilityLabel={title} closeOnBackdropPress={false}>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <SelectionGroup
          ItemComponent={ToggleButton}
          data={LOG_OPTIONS}
          getItemData={({ translationKey, emoji }) => ({ title: t(translationKey), emoji })}
          selectedValues={selectedValues}
          onChangeSelection={selectOption}
          singleSelection
          userCanUnselectItem={false}
        />
      </View>
    </Sheet>
  );
}

function useLogOptionsModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: { paddingHorizontal: 16, paddingBottom: bottom + 4 },
    title: {
      ...Typography.Title22Bold,
      color: colors.textStrong,
      textAlign: 'center',
      marginTop: 12,
      marginBottom: 24,
      marginHorizontal: 12,
    },
  });
}
