import turkish from 'dayjs/locale/tr';

// Day.js uses "Pts" and "Cts", unlike the dates of `Intl` on the home screen.
Object.assign(turkish, { weekdaysShort: 'Paz_Pzt_Sal_Çar_Per_Cum_Cmt'.split('_') });
