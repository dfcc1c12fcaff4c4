import arabic from 'dayjs/locale/ar';

// Day.js uses "AM" until 1 PM.
Object.assign(arabic, { meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م') });
