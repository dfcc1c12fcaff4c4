import { type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '@/framework/i18n/i18n';
import { appLanguages, type LanguageCode, useResolvedLanguage } from '@/app/locales/languages';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { SelectionList } from './SelectionList';
import { ToggleButton } from './ToggleButton';

interface LanguageListProps {
  ItemComponent?: typeof ToggleButton<LanguageCode>;
  /** Receives the list's scroll offset. */
  translationY: SharedValue<number>;
  getHint?: (language: string) => string;
  /** Called without a code if the current language is pressed again. */
  onChosen: (code?: LanguageCode) => void;
}

export function LanguageList({
  ItemComponent = ToggleButton,
  translationY,
  getHint,
  onChosen,
}: LanguageListProps) {
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const currentLanguage = useResolvedLanguage();
  const languages = Object.keys(appLanguages) as LanguageCode[];

  function choose([code]: LanguageCode[]) {
    // Selecting the current language again cancels a change that is still loading.
    dispatch(Actions.UserProperties.update({ languageCode: code ?? currentLanguage }));
    onChosen(code);
  }

  return (
    <SelectionList
      singleSelection
      ItemComponent={ItemComponent}
      data={languages.filter(i18n.hasLocale)}
      getItemData={code => {
        const { name, emoji, code: language } = appLanguages[code];
        const accessibilityHint = getHint?.(name);
        return { title: name, emoji, withCheckmark: true, accessibilityHint, language };
      }}
      selectedValues={[currentLanguage]}
      onChangeSelection={choose}
      style={{ flex: 1 }}
      contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom + 16 }}
      flatListProps={{
        bounces: false,
        nestedScrollEnabled: true,
        showsVerticalScrollIndicator: false,
        scrollEventThrottle: 16,
        onScroll: ({ nativeEvent }) => translationY.set(nativeEvent.contentOffset.y),
      }}
    />
  );
}
