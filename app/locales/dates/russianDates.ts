import russian from 'dayjs/locale/ru';

// The library's own have three letters, as in "вск", which nobody writes.
Object.assign(russian, { weekdaysShort: russian.weekdaysMin });
