import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { useGoBackIfMissing } from '@/app/ui/navigation/useGoBackIfMissing';
import { Stories as StoriesPlayer } from '@/app/ui/stories';
import { getStories, sortStoriesByViews } from './getStories';

const getViewed = () =>
  Selectors.UserProperties.getState(store.getState()).viewedStoriesIdentifiers;

/** Shows a story, followed by the next ones. */
export function StoriesInner({
  navigation,
  route,
}: ScreenProps<typeof NavigatorScreens.StoriesInner>) {
  const { t } = useTranslation();
  const { storyId } = route.params;
  const stories = getStories(t);
  const story = stories.find(({ id }) => id === storyId);
  useGoBackIfMissing(story);
  // The order stays the same while stories are marked as viewed.
  const [order] = useState(() => sortStoriesByViews(stories, getViewed()).map(({ id }) => id));
  const isClosing = useRef(false);

  /** Ignore a second press during the closing animation: it would pop another screen. */
  function close() {
    if (isClosing.current) return;
    isClosing.current = true;
    navigation.goBack();
  }

  function advance() {
    const viewed = getViewed();
    AnalyticsEvents.Wellness.Stories.completed(storyId);
    if (!viewed.includes(storyId)) {
      const viewedStoriesIdentifiers = [...viewed, storyId];
      store.dispatch(Actions.UserProperties.update({ viewedStoriesIdentifiers }));
    }
    const next = order[order.indexOf(storyId) + 1];
    if (!next) return close();
    AnalyticsEvents.Wellness.Stories.shown(next);
    navigation.setParams({ storyId: next });
  }

  return (
    story && (
      <StoriesPlayer
        key={storyId}
        storiesGroup={story}
        onComplete={advance}
        onCloseButtonPress={close}
      />
    )
  );
}
