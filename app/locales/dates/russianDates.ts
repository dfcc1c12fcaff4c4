import russian from 'dayjs/locale/ru';

// Day.js uses uncommon abbreviations with three letters, such as "вск".
Object.assign(russian, { weekdaysShort: russian.weekdaysMin });
