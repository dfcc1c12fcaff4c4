import dayjs from 'dayjs';
import { type RefObject } from 'react';
import { i18n } from '@/framework/i18n/i18n';
import { Pictures } from '@/app/assets/pictures';
import { ActionButtonVariant } from '@/app/ui/buttons';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { DateTimePicker } from '@/app/ui/pickers';
import { type BaseModalData, type BaseModalHandle } from '@/app/ui/sheets';

interface FastingModalContext {
  sheet: RefObject<BaseModalHandle | null>;
  /** Gets the chosen time in milliseconds; without one, now is meant. The sheet is the caller's to close. */
  confirm: (time?: number) => void;
}

const START_DAYS_BACK = 10;

const { t } = i18n;
const { gray } = ActionButtonVariant;

const close = ({ sheet }: FastingModalContext) => sheet.current?.close();

/** A question takes the place of the one that is open. */
const show = ({ sheet }: FastingModalContext, data: BaseModalData) =>
  void sheet.current?.open(data);

interface TimePickerOptions {
  title: string;
  description: string;
  confirmTitle: string;
  earliest: number;
  opensAt: number;
}

function openTimePicker(
  questions: FastingModalContext,
  { title, description, ...question }: TimePickerOptions,
) {
  let picked = question.opensAt;

  show(questions, {
    title,
    description,
    children: (
      <DateTimePicker
        accessibilityLabel={title}
        // Made anew for each question, also when it takes another's place.
        key={title}
        minDate={new Date(question.earliest)}
        maxDate={new Date()}
        initialDate={new Date(question.opensAt)}
        onSelected={date => {
          picked = date.getTime();
        }}
      />
    ),
    buttons: [
      { title: question.confirmTitle, onPress: () => questions.confirm(picked) },
      { title: t('cancel'), variant: gray, onPress: () => close(questions) },
    ],
  });
}

function openLastEating(questions: FastingModalContext) {
  const now = dayjs();
  openTimePicker(questions, {
    title: t('fasting.modals.lastEating.title'),
    description: t('fasting.modals.lastEating.description'),
    confirmTitle: t('fasting.startFast'),
    earliest: now.subtract(START_DAYS_BACK, 'day').valueOf(),
    opensAt: now.valueOf(),
  });
}

function openFastingStartTime(questions: FastingModalContext) {
  const { confirm } = questions;
  show(questions, {
    image: Pictures.fasting.sandwich,
    title: t('fasting.modals.fastingStartTime.title'),
    buttons: [
      {
        title: t('fasting.modals.fastingStartTime.todayAt', {
          at: DateTimeStrings.getTimeString(dayjs()),
        }),
        onPress: confirm,
      },
      {
        title: t('fasting.modals.fastingStartTime.anotherTime'),
        variant: gray,
        onPress: () => openLastEating(questions),
      },
    ],
  });
}

function openIntro(questions: FastingModalContext) {
  show(questions, {
    image: Pictures.meal.pointer,
    title: t('fasting.modals.intro.title'),
    description: t('fasting.modals.intro.description'),
    buttons: [
      { title: t('fasting.modals.intro.gotIt'), onPress: () => openFastingStartTime(questions) },
    ],
  });
}

/**
 * A fast ends at any minute after it began: who forgot it for weeks can still say when it was over. The
 * beginning itself is only where the wheels turn back to: the question stays.
 */
function openFastingEnd(questions: FastingModalContext, startDate: number, opensAt = Date.now()) {
  const confirm = (end = startDate) => end > startDate && questions.confirm(end);
  const asked: FastingModalContext = { ...questions, confirm };
  openTimePicker(asked, {
    title: t('fasting.modals.fastingEnd.title'),
    description: t('fasting.modals.fastingEnd.description'),
    confirmTitle: t('fasting.modals.fastingEnd.recordFast'),
    earliest: startDate,
    opensAt,
  });
}

function openFastingLess9(questions: FastingModalContext) {
  const { confirm } = questions;
  show(questions, {
    image: Pictures.fasting.thumbDownMiddle,
    title: t('fasting.endThisFast'),
    description: t('fasting.modals.fastingLess9.description'),
    buttons: [
      { title: t('fasting.continueFast'), onPress: () => close(questions) },
      { title: t('fasting.modals.fastingLess9.cancelThisFast'), variant: gray, onPress: confirm },
    ],
  });
}

function openFastingLessGoal(questions: FastingModalContext) {
  const { confirm } = questions;
  show(questions, {
    image: Pictures.fasting.halfFire,
    title: t('fasting.endThisFast'),
    description: t('fasting.modals.fastingLessGoal.description'),
    buttons: [
      { title: t('fasting.continueFast'), onPress: () => close(questions) },
      { title: t('fasting.endFast'), variant: gray, onPress: confirm },
    ],
  });
}

function openLongFasting(questions: FastingModalContext, startDate: number, hours: number) {
  const { confirm } = questions;
  show(questions, {
    image: Pictures.fasting.wtf,
    title: t('fasting.modals.longFasting.title'),
    description: t('fasting.modals.longFasting.description', { hours }),
    buttons: [
      { title: t('fasting.modals.longFasting.yes'), onPress: confirm },
      {
        title: t('fasting.changeEndTime'),
        variant: gray,
        onPress: () => openFastingEnd(questions, startDate),
      },
    ],
  });
}

/** What is asked before a fast begins or ends. */
export const FastingModals = {
  openIntro,
  openFastingStartTime,
  openFastingEnd,
  openFastingLess9,
  openFastingLessGoal,
  openLongFasting,
};
