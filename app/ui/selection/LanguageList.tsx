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
  /** Follows how far the list has scrolled. */
  translationY: SharedValue<number>;
  getHint?: (language: string) => string;
  /** Gets nothing when the spoken language was pressed again. */
  onChosen: (code?: LanguageCode) => void;
}

/** Switches all words and dates to one of the languages that have a table. */
export function LanguageList({
  ItemComponent = ToggleButton,
  translationY,
  getHint,
  onChosen,
}: LanguageListProps) {
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const spoken = useResolvedLanguage();
  const languages = Object.keys(appLanguages) as LanguageCode[];

  function choose([code]: LanguageCode[]) {
    // The spoken one, pressed again, calls off another that is on its way.
    dispatch(Actions.UserProperties.update({ languageCode: code ?? spoken }));
    onChosen(code);
  }

  return (
    <SelectionList
      singleSelection
      ItemComponent={ItemComponent}
      data={languages.filter(i18n.hasTable)}
      getItemData={code => {
        const { name, emoji, code: language } = appLanguages[code];
        const accessibilityHint = getHint?.(name);
        return { title: name, emoji, withCheckmark: true, accessibilityHint, language };
      }}
      selectedValues={[spoken]}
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
