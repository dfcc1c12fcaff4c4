import { type TFunction } from 'i18next';
import { type ComponentType } from 'react';
import { type TextKey } from '@/app/locales/buildTranslations';

export interface FlowEvents {
  shown: (pageKey: string) => void;
  /** `values` is a list of answers or an object with event properties. */
  action: (pageKey: string, values?: readonly unknown[] | object) => void;
}

/** Props of every page of a flow. */
export interface PageProps<Answers extends object = object> {
  pageKey: string;
  dataKey?: string;
  onboardingData: Answers;
  /**
   * Merges answers into the existing ones. Declared as a method, whose parameters TypeScript checks
   * less strictly, so that flows with different answers can share pages.
   */
  updateOnboardingData(answers: Partial<Answers>): void;
  /** Opens the next page. Does nothing if the user has already left this one. */
  nextPage: () => void;
  analyticEvents: FlowEvents;
}

type UpdateAnswers<Answers> = (answers: Partial<Answers>) => void;

interface BottomButton<Answers extends object> {
  /** Defaults to "Next". */
  titleKey?: TextKey;
  getIsButtonDisabled?: (answers: Answers) => boolean;
  /** Replaces the default handler. Presses are ignored until the returned promise settles. */
  onPress?: (
    next: () => void,
    answers: Answers,
    update: UpdateAnswers<Answers>,
    events: FlowEvents,
  ) => void | Promise<unknown>;
}

interface FlowPageOptions<Answers extends object> {
  /** Key of the answer that the page stores. */
  dataKey?: keyof Answers & string;
  /** Shown if defined, even if it is empty. */
  bottomButton?: BottomButton<Answers>;
  canSkip?: true | { onPress: (answers: Answers, update: UpdateAnswers<Answers>) => void };
  skipTextKey?: TextKey;
  /** Defaults to true. */
  canGoBack?: boolean;
  /** Title in the bar above the page. */
  titleKey?: TextKey;
  statusBarStyle?: 'light-content' | 'dark-content';
  /** Replaces the flow's events. */
  analyticEvents?: FlowEvents;
  /** Suppresses the event for showing the page. */
  skipsShownEvent?: boolean;
}

/** Definition of a page that can be used in several flows. */
export interface FlowPageDefinition<Answers extends object> extends FlowPageOptions<Answers> {
  Component: ComponentType<PageProps<Answers>>;
  /** Returns the component's props beyond `PageProps`. Called on every render. */
  getComponentProps?: (answers: Answers, t: TFunction) => object;
}

/** A page as part of a flow. */
export interface OnboardingPageRecord<Answers extends object> extends FlowPageDefinition<Answers> {
  /** Identifies the page in the flow and in analytics. */
  pageKey: string;
  /** Returns `undefined` on the last page. */
  getNextPageKey: (answers: Answers) => string | undefined;
}

export type PageMap<Answers extends object> = Record<string, OnboardingPageRecord<Answers>>;

type OwnProps<Props> = Omit<Props, keyof PageProps>;

/** Rejects unknown props, which TypeScript would allow here. */
type Exact<GivenProps, Props> = GivenProps & Record<Exclude<keyof GivenProps, keyof Props>, never>;

type PageComponent<Answers, Props, GivenProps> = {
  Component: ComponentType<Props>;
} & (object extends OwnProps<Props>
  ? { getComponentProps?: (answers: Answers, t: TFunction) => Exact<GivenProps, Props> }
  : { getComponentProps: (answers: Answers, t: TFunction) => Exact<GivenProps, Props> });

/**
 * Returns a function that defines the pages of a flow and type-checks the props of their
 * components:
 *
 *     const page = createPageBuilder<Answers>();
 *     const height = page({ dataKey: 'height', Component: WheelPage, getComponentProps: … });
 */
export const createPageBuilder =
  <Answers extends object>() =>
  <Props extends object, GivenProps extends OwnProps<Props>>(
    content: FlowPageOptions<Answers> & PageComponent<Answers, Props, GivenProps>,
  ) =>
    content as unknown as FlowPageDefinition<Answers>;

/** Maps each page to the next one. Pages without an entry end the flow. */
export type FlowGraph<Answers extends object, Name extends string> = Partial<
  Record<Name, Name | ((answers: Answers) => Name | undefined)>
>;

/** Combines pages into a flow. `keys` are the page keys for analytics. */
export function createPageMap<Answers extends object, Name extends string>(
  pages: Record<Name, FlowPageDefinition<Answers>>,
  keys: Record<Name, string>,
  graph: FlowGraph<Answers, Name>,
): PageMap<Answers> {
  const names = Object.keys(pages) as Name[];
  const toRecord = (name: Name): OnboardingPageRecord<Answers> => ({
    ...pages[name],
    pageKey: keys[name],
    getNextPageKey(answers) {
      const edge: Name | ((answers: Answers) => Name | undefined) | undefined = graph[name];
      const next = typeof edge === 'function' ? edge(answers) : edge;
      return next && keys[next];
    },
  });
  return Object.fromEntries(names.map(name => [keys[name], toRecord(name)]));
}
