import arabic from 'dayjs/locale/ar';

// The library's own says "before noon" until one o'clock.
Object.assign(arabic, { meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م') });
