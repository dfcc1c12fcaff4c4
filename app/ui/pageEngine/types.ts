import { type TFunction } from 'i18next';
import { type ComponentType } from 'react';
import { type TextKey } from '@/app/locales/buildTranslations';

/** The analytics events of a flow. */
export interface FlowEvents {
  shown: (pageKey: string) => void;
  /** `values` is a list, or a record of properties. */
  action: (pageKey: string, values?: readonly unknown[] | object) => void;
}

/** What every page is drawn with. */
export interface PageProps<Answers extends object = object> {
  pageKey: string;
  dataKey?: string;
  onboardingData: Answers;
  /** Lays some answers over those given before. A method, so that a page may serve several flows. */
  updateOnboardingData(answers: Partial<Answers>): void;
  /** Leaves this page. Once the person has left it by themselves, it does nothing. */
  nextPage: () => void;
  analyticEvents: FlowEvents;
}

type Update<Answers> = (answers: Partial<Answers>) => void;

interface BottomButton<Answers extends object> {
  /** Without it "Next". */
  titleKey?: TextKey;
  getIsButtonDisabled?: (answers: Answers) => boolean;
  /** In place of moving on; calls `next` itself. A press while its promise is open starts nothing. */
  onPress?: (
    next: () => void,
    answers: Answers,
    update: Update<Answers>,
    events: FlowEvents,
  ) => void | Promise<unknown>;
}

interface FlowPageOptions<Answers extends object> {
  /** Under which the page stores its answer. */
  dataKey?: keyof Answers & string;
  /** Shown where given, even when empty. */
  bottomButton?: BottomButton<Answers>;
  canSkip?: true | { onPress: (answers: Answers, update: Update<Answers>) => void };
  skipTextKey?: TextKey;
  /** Only `false` keeps the person from going back. */
  canGoBack?: boolean;
  /** Shown in the bar above the page. */
  titleKey?: TextKey;
  statusBarStyle?: 'light-content' | 'dark-content';
  /** In place of the flow's own. */
  analyticEvents?: FlowEvents;
  /** Analytics is told of every page that is shown, but not of this one. */
  skipsShownEvent?: boolean;
}

/** A page as any flow may take it. */
export interface FlowPageDefinition<Answers extends object> extends FlowPageOptions<Answers> {
  Component: ComponentType<PageProps<Answers>>;
  /** What the component takes beyond the `PageProps`, asked for at each drawing. */
  getComponentProps?: (answers: Answers, t: TFunction) => object;
}

/** A page in its place in a flow. */
export interface OnboardingPageRecord<Answers extends object> extends FlowPageDefinition<Answers> {
  /** The page's name in the flow and in analytics. */
  pageKey: string;
  /** The page after this one; the flow ends where there is none. */
  getNextPageKey: (answers: Answers) => string | undefined;
}

export type PageMap<Answers extends object> = Record<string, OnboardingPageRecord<Answers>>;

type OwnProps<Props> = Omit<Props, keyof PageProps>;

/** Nothing but what the component takes: a misspelt name would be left out without a word. */
type Only<Given, Props> = Given & Record<Exclude<keyof Given, keyof Props>, never>;

type Look<Answers, Props, Given> = {
  Component: ComponentType<Props>;
} & (object extends OwnProps<Props>
  ? { getComponentProps?: (answers: Answers, t: TFunction) => Only<Given, Props> }
  : { getComponentProps: (answers: Answers, t: TFunction) => Only<Given, Props> });

/**
 * Gives the function that describes a flow's pages, and checks that each component gets its props:
 *
 *     const page = createPageBuilder<Answers>();
 *     const height = page({ dataKey: 'height', Component: WheelPage, getComponentProps: … });
 */
export const createPageBuilder =
  <Answers extends object>() =>
  <Props extends object, Given extends OwnProps<Props>>(
    content: FlowPageOptions<Answers> & Look<Answers, Props, Given>,
  ) =>
    content as unknown as FlowPageDefinition<Answers>;

/** Which page follows which, by the pages' names; one without an entry ends the flow. */
export type FlowGraph<Answers extends object, Name extends string> = Partial<
  Record<Name, Name | ((answers: Answers) => Name | undefined)>
>;

/** Joins pages into a flow. `keys` tells how analytics calls each. */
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
      const rule: Name | ((answers: Answers) => Name | undefined) | undefined = graph[name];
      const next = typeof rule === 'function' ? rule(answers) : rule;
      return next && keys[next];
    },
  });
  return Object.fromEntries(names.map(name => [keys[name], toRecord(name)]));
}
