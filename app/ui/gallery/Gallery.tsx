import { type ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type RouteParams, type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { AppTheme, themes, useTheme } from '@/app/ui/theme';
import { ButtonsPage } from './ButtonsPage';
import { ChartsPage } from './ChartsPage';
import { FieldsPage } from './FieldsPage';
import { FrameworkPage } from './FrameworkPage';
import { IconsPage } from './IconsPage';
import { ListPage } from './ListPage';
import { AnimationsPage } from './AnimationsPage';
import { OverlaysPage } from './OverlaysPage';
import { PickersPage } from './PickersPage';
import { SelectionPage } from './SelectionPage';
import { StoriesPage } from './StoriesPage';
import { TextsPage } from './TextsPage';

const PAGES: Record<string, ComponentType> = {
  buttons: ButtonsPage,
  selection: SelectionPage,
  texts: TextsPage,
  icons: IconsPage,
  fields: FieldsPage,
  pickers: PickersPage,
  charts: ChartsPage,
  overlays: OverlaysPage,
  framework: FrameworkPage,
};

/** Pages that scroll themselves or fill the screen. */
const FULL_SCREEN_PAGES: Record<string, ComponentType> = {
  stories: StoriesPage,
  list: ListPage,
  moving: AnimationsPage,
};

type GalleryParams = RouteParams[typeof NavigatorScreens.DevGallery];

function GalleryPage({ page, theme }: GalleryParams) {
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const Page = PAGES[page];

  return (
    <ScrollView
      tabIndex={0}
      style={{ backgroundColor: theme === 'dev' ? colors.background : colors.card }}
      contentContainerStyle={[styles.content, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}
    >
      {Page && <Page />}
    </ScrollView>
  );
}

/** Shows the UI components in all their states, for development. */
export function Gallery({ route }: ScreenProps<typeof NavigatorScreens.DevGallery>) {
  const FullScreenPage = FULL_SCREEN_PAGES[route.params.page];

  return (
    <AppTheme selectedTheme={route.params.theme} customThemes={themes}>
      {FullScreenPage ? <FullScreenPage /> : <GalleryPage {...route.params} />}
    </AppTheme>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, gap: 24 } });
