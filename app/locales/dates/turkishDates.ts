import turkish from 'dayjs/locale/tr';

// As Home's own dates have them: the library's "Pts" and "Cts" are another habit.
Object.assign(turkish, { weekdaysShort: 'Paz_Pzt_Sal_Çar_Per_Cum_Cmt'.split('_') });
