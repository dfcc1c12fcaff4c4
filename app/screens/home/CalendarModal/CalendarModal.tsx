import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Sheet, type SheetHandle } from '@/app/ui/sheets';
import { Calendar } from './Calendar';

interface CalendarModalProps {
  ref: Ref<SheetHandle>;
  selectedDate: string;
  onDateSelected: (day: string) => void;
}

/** Calls `onDateSelected` after the sheet has closed, so that nothing changes behind it. */
export function CalendarModal({ ref, selectedDate, onDateSelected }: CalendarModalProps) {
  const { t } = useTranslation();
  const sheet = useRef<SheetHandle>(null);
  const pressedDay = useRef<string>(undefined);

  useImperativeHandle(ref, () => ({
    async open() {
      pressedDay.current = undefined;
      await sheet.current?.open();
      if (pressedDay.current) onDateSelected(pressedDay.current);
    },
    close: () => sheet.current?.close(),
  }));

  function selectDay(day: string) {
    pressedDay.current = day;
    sheet.current?.close();
  }

  return (
    <Sheet
      ref={sheet}
      accessibilityLabel={t('accessibility.calendarHint')}
      backdropOpacity={0.64}
      backgroundColor="transparent"
      hasDragHandle={false}
    >
      <Calendar selectedDate={selectedDate} onDayPress={selectDay} />
    </Sheet>
  );
}
