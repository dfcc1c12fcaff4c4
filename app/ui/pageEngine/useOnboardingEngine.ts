import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { createFlow, type FlowProgress, type UpdateDependentAnswers } from './flow';
import { type FlowEvents, type PageMap, type PageProps } from './types';
import { useIsNextPagePrerendered } from './useIsNextPagePrerendered';
import { useFlowBackHandler } from './useFlowBackHandler';

interface EngineOptions<Answers extends object> {
  /** Initial answers. Read only on mount. */
  initialData: Answers;
  initialPageKey: string;
  /** Progress to restore. Read only on mount. */
  restoredProgress?: FlowProgress<Answers>;
  /** Called after every answer and page change. */
  onProgress?: (progress: FlowProgress<Answers>) => void;
  /** Read only on mount. */
  updateDependentAnswers?: UpdateDependentAnswers<Answers>;
  pages: PageMap<Answers>;
  onFinish: (answers: Answers) => void;
  analyticEvents: FlowEvents;
}

export type OnboardingEngine<Answers extends object> = ReturnType<
  typeof useOnboardingEngine<Answers>
>;

const toValues = (answer: unknown): string[] | undefined =>
  answer === undefined || answer === null ? undefined : [answer].flat().map(String);

/** State of a flow of pages, whose order is defined by their `getNextPageKey`. */
export function useOnboardingEngine<Answers extends object>({
  initialData,
  initialPageKey,
  restoredProgress,
  onProgress,
  updateDependentAnswers,
  pages,
  onFinish,
  analyticEvents: flowEvents,
}: EngineOptions<Answers>) {
  const { t } = useTranslation();
  const [flow] = useState(() => {
    // An update of the app may have removed pages of the persisted progress.
    const canResume = restoredProgress?.pagesHistory.every(key => pages[key]);
    return createFlow(
      canResume && restoredProgress
        ? restoredProgress
        : { pagesHistory: [initialPageKey], answers: initialData },
      updateDependentAnswers,
    );
  });
  const { pagesHistory, answers, pageChangeCount, currentPageId, nextPageId } =
    useSyncExternalStore(flow.subscribe, flow.getState, flow.getState);
  const reportProgress = useEffectEvent(() => onProgress?.({ pagesHistory, answers }));
  useEffect(() => reportProgress(), [pagesHistory, answers]);

  const pageKey = pagesHistory.at(-1) ?? initialPageKey;
  const currentPage = pages[pageKey];
  const analyticEvents = currentPage?.analyticEvents ?? flowEvents;
  const button = currentPage?.bottomButton;
  const canGoBack = pagesHistory.length > 1 && currentPage?.canGoBack !== false;

  const nextPage = () => flow.advance(current => currentPage?.getNextPageKey(current), onFinish);

  const prevPage = () => canGoBack && flow.goBack();

  const pageProps: PageProps<Answers> = {
    pageKey,
    dataKey: currentPage?.dataKey,
    onboardingData: answers,
    updateOnboardingData: flow.update,
    nextPage: () => flow.runIfStillOnPage(pageChangeCount, nextPage),
    analyticEvents,
  };

  const isNextPagePrerendered = useIsNextPagePrerendered(nextPageId);
  const prerenderedPage =
    isNextPagePrerendered && pages[currentPage?.getNextPageKey(answers) ?? ''];

  function pressButton() {
    const { answers: latestAnswers } = flow.getState();
    const answer = currentPage?.dataKey && latestAnswers[currentPage.dataKey];
    analyticEvents.action(pageKey, toValues(answer));
    flow.runExclusive(() =>
      button?.onPress
        ? button.onPress(pageProps.nextPage, latestAnswers, flow.update, analyticEvents)
        : nextPage(),
    );
  }

  function skipPage() {
    const { canSkip } = currentPage ?? {};
    if (typeof canSkip === 'object') canSkip.onPress(flow.getState().answers, flow.update);
    analyticEvents.action(pageKey, ['skip']);
    nextPage();
  }

  const reportShown = useEffectEvent(() => {
    if (currentPage && !currentPage.skipsShownEvent) analyticEvents.shown(pageKey);
  });
  useEffect(() => reportShown(), [pageChangeCount]);

  useFlowBackHandler(pagesHistory.length, prevPage);

  return {
    pagesHistory,
    currentPage,
    canGoBack,
    pageProps,
    /** The current page, and the next one if it is rendered in advance. */
    renderedPages: [
      currentPage && { id: currentPageId, page: currentPage, pageProps },
      prerenderedPage && {
        id: nextPageId,
        page: prerenderedPage,
        pageProps: {
          ...pageProps,
          pageKey: prerenderedPage.pageKey,
          dataKey: prerenderedPage.dataKey,
        },
      },
    ].filter(rendered => !!rendered),
    currentPageId,
    isNextPagePrerendered,
    nextPage,
    prevPage,
    skipPage,
    bottomButton: {
      visible: !!button,
      disabled: button?.getIsButtonDisabled?.(answers) ?? false,
      title: t(button?.titleKey ?? 'onboarding.next'),
      onPress: pressButton,
    },
  };
}
