import { type TFunction } from 'i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type TextKey } from '@/app/locales/buildTranslations';
import { type Scene } from '@/app/ui/animations';
import {
  type AnswerItem,
  type FlowPageDefinition,
  OnboardingPageSelection,
  OnboardingPageSelectionMode,
  createPageBuilder,
} from '@/app/ui/pageEngine';
import { type OnboardingData } from '../answers/OnboardingData';
import { type OnboardingPageWithImage } from '../pages/OnboardingPageWithImage';

export const page = createPageBuilder<OnboardingData>();

/** A page that only tells something, and shows a picture of it. */
export const statement = (
  Component: typeof OnboardingPageWithImage,
  name: 'clock' | 'empathy' | 'habit' | 'notification' | 'ultimateChoice' | 'weAreHere',
  image: number | Scene,
  bottomButton: FlowPageDefinition<OnboardingData>['bottomButton'] = {},
) =>
  page({
    Component,
    getComponentProps: (_, t) => ({
      title: t(`onboarding.pagesUpdated.${name}.title`),
      description: t(`onboarding.pagesUpdated.${name}.description`),
      image,
    }),
    bottomButton,
  });

type Answer = string | boolean;

interface Question<Value extends Answer> {
  dataKey: keyof OnboardingData;
  /** Where the page's texts lie, if not under the `dataKey`: `title`, and each answer's by its name. */
  texts?: string;
  titleKey?: TextKey;
  descriptionKey?: TextKey;
  /** What is stored, by the answers' names, in the order in which they stand. */
  answers: Record<string, Value>;
  /** By what is stored; each answer has one, or none has. */
  emoji?: Record<NoInfer<Value & string>, string>;
  /** Answers with a second line have their first under `title`. This names the second, as `described`. */
  describe?: (name: string) => string;
  getLabel?: (
    t: TFunction,
    value: AnswerItem['value'],
    answers: OnboardingData,
  ) => string | undefined;
  /** What an experiment changes, asked for at each drawing. */
  getExperimentOverrides?: () =>
    Partial<Pick<Question<NoInfer<Value>>, 'answers' | 'describe'>> | undefined;
  /** Whether the answers may stand at the screen's bottom. */
  canAlignBottom?: boolean;
  /** The property of the person in analytics that the answer sets. */
  userProperty?: string;
}

export const described = (name: string) => `${name}.description`;

interface MultipleQuestion<Value extends Answer> extends Question<Value> {
  /** Excludes all other answers. */
  none?: string;
}

function getQuestionProps<Value extends Answer>(
  question: Question<Value>,
  data: OnboardingData,
  t: TFunction,
) {
  const { titleKey, descriptionKey, emoji, getLabel, canAlignBottom, getExperimentOverrides } =
    question;
  const { texts = `onboarding.pagesUpdated.${question.dataKey}` } = question;
  const { answers, describe } = { ...question, ...getExperimentOverrides?.() };
  const read = (name: string) => t(`${texts}.${name}` as TextKey);
  const items = Object.entries(answers).map(([name, value]): AnswerItem => ({
    value,
    title: read(describe ? `${name}.title` : name),
    description: describe && read(describe(name)),
    emoji: emoji?.[value as Value & string],
    label: getLabel?.(t, value, data),
  }));
  return {
    title: titleKey ? t(titleKey) : read('title'),
    description: descriptionKey && t(descriptionKey),
    items,
    canAlignBottom,
  };
}

const trackUserProperty = (name: string | undefined, value: unknown) => {
  if (name) AnalyticsEvents.setUserProperties({ [name]: value });
};

/** A question whose answer leads on by itself. */
export const question = <Value extends Answer>(content: Question<Value>) =>
  page({
    dataKey: content.dataKey,
    Component: OnboardingPageSelection,
    getComponentProps: (data, t) => ({
      ...getQuestionProps(content, data, t),
      mode: OnboardingPageSelectionMode.singleSelect,
      onSelect: ([value]) => trackUserProperty(content.userProperty, value),
    }),
  });

/** A question with several answers, and a button to go on. */
export const multipleQuestion = <Value extends Answer>(content: MultipleQuestion<Value>) =>
  page({
    dataKey: content.dataKey,
    Component: OnboardingPageSelection,
    getComponentProps(data, t) {
      const asked = getQuestionProps(content, data, t);
      return {
        ...asked,
        singleSelectionItems: asked.items.filter(({ value }) => value === content.none),
        onSelect: values => trackUserProperty(content.userProperty, values),
      };
    },
    bottomButton: {
      getIsButtonDisabled(data) {
        const chosen = data[content.dataKey];
        return !Array.isArray(chosen) || chosen.length === 0;
      },
    },
  });
