import ukrainian from 'dayjs/locale/uk';

// Day.js uses uncommon abbreviations with three letters, such as "ндл".
Object.assign(ukrainian, { weekdaysShort: ukrainian.weekdaysMin });
