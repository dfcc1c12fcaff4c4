import ukrainian from 'dayjs/locale/uk';

// The library's own have three letters, as in "ндл", which nobody writes.
Object.assign(ukrainian, { weekdaysShort: ukrainian.weekdaysMin });
