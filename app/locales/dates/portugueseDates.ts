import portuguese from 'dayjs/locale/pt';

// Day.js omits the accent of "sáb".
Object.assign(portuguese, { weekdaysShort: 'dom_seg_ter_qua_qui_sex_sáb'.split('_') });
