import dayjs from 'dayjs';
import { type RefObject } from 'react';
import { i18n } from '@/framework/i18n/i18n';
import { Images } from '@/app/assets/images';
import { ActionButtonVariant } from '@/app/ui/buttons';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { DateTimePicker } from '@/app/ui/pickers';
import { type BaseModalData, type BaseModalHandle } from '@/app/ui/sheets';

interface FastingModalContext {
  sheet: RefObject<BaseModalHandle | null>;
  /** Receives the selected timestamp, or `undefined` for now. Has to close the sheet. */
  confirm: (time?: number) => void;
}

const MAX_START_DAYS_AGO = 10;

const { t } = i18n;
const { gray } = ActionButtonVariant;

const close = ({ sheet }: FastingModalContext) => sheet.current?.close();

const show = ({ sheet }: FastingModalContext, data: BaseModalData) =>
  void sheet.current?.open(data);

interface TimePickerOptions {
  title: string;
  description: string;
  confirmTitle: string;
  minTime: number;
  initialTime: number;
}

function openTimePicker(
  context: FastingModalContext,
  { title, description, ...options }: TimePickerOptions,
) {
  let selectedTime = options.initialTime;

  show(context, {
    title,
    description,
    children: (
      <DateTimePicker
        accessibilityLabel={title}
        // Remounts the picker when one dialog replaces another.
        key={title}
        minDate={new Date(options.minTime)}
        maxDate={new Date()}
        initialDate={new Date(options.initialTime)}
        onSelected={date => {
          selectedTime = date.getTime();
        }}
      />
    ),
    buttons: [
      { title: options.confirmTitle, onPress: () => context.confirm(selectedTime) },
      { title: t('cancel'), variant: gray, onPress: () => close(context) },
    ],
  });
}

/** Selects the time of the last meal, at which the fast started. */
function openLastEating(context: FastingModalContext) {
  const now = dayjs();
  openTimePicker(context, {
    title: t('fasting.modals.lastEating.title'),
    description: t('fasting.modals.lastEating.description'),
    confirmTitle: t('fasting.startFast'),
    minTime: now.subtract(MAX_START_DAYS_AGO, 'day').valueOf(),
    initialTime: now.valueOf(),
  });
}

function openFastingStartTime(context: FastingModalContext) {
  const { confirm } = context;
  show(context, {
    image: Images.fasting.sandwich,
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
        onPress: () => openLastEating(context),
      },
    ],
  });
}

function openIntro(context: FastingModalContext) {
  show(context, {
    image: Images.meal.pointer,
    title: t('fasting.modals.intro.title'),
    description: t('fasting.modals.intro.description'),
    buttons: [
      { title: t('fasting.modals.intro.gotIt'), onPress: () => openFastingStartTime(context) },
    ],
  });
}

/** The dialog stays open until the selected end time is after the start. */
function openFastingEnd(context: FastingModalContext, startDate: number, initialTime = Date.now()) {
  const confirm = (end?: number) => end && end > startDate && context.confirm(end);
  const endTimeContext: FastingModalContext = { ...context, confirm };
  openTimePicker(endTimeContext, {
    title: t('fasting.modals.fastingEnd.title'),
    description: t('fasting.modals.fastingEnd.description'),
    confirmTitle: t('fasting.modals.fastingEnd.recordFast'),
    minTime: startDate,
    initialTime,
  });
}

/** For fasts of less than 9 hours, which are too short to be recorded. */
function openFastingLess9(context: FastingModalContext) {
  const { confirm } = context;
  show(context, {
    image: Images.fasting.thumbDownMiddle,
    title: t('fasting.endThisFast'),
    description: t('fasting.modals.fastingLess9.description'),
    buttons: [
      { title: t('fasting.continueFast'), onPress: () => close(context) },
      { title: t('fasting.modals.fastingLess9.cancelThisFast'), variant: gray, onPress: confirm },
    ],
  });
}

function openFastingLessGoal(context: FastingModalContext) {
  const { confirm } = context;
  show(context, {
    image: Images.fasting.halfFire,
    title: t('fasting.endThisFast'),
    description: t('fasting.modals.fastingLessGoal.description'),
    buttons: [
      { title: t('fasting.continueFast'), onPress: () => close(context) },
      { title: t('fasting.endFast'), variant: gray, onPress: confirm },
    ],
  });
}

function openLongFasting(context: FastingModalContext, startDate: number, hours: number) {
  const { confirm } = context;
  show(context, {
    image: Images.fasting.wtf,
    title: t('fasting.modals.longFasting.title'),
    description: t('fasting.modals.longFasting.description', { hours }),
    buttons: [
      { title: t('fasting.modals.longFasting.yes'), onPress: confirm },
      {
        title: t('fasting.changeEndTime'),
        variant: gray,
        onPress: () => openFastingEnd(context, startDate),
      },
    ],
  });
}

export const FastingModals = {
  openIntro,
  openFastingStartTime,
  openFastingEnd,
  openFastingLess9,
  openFastingLessGoal,
  openLongFasting,
};
