import portuguese from 'dayjs/locale/pt';

// The library's own forget the accent on "sáb".
Object.assign(portuguese, { weekdaysShort: 'dom_seg_ter_qua_qui_sex_sáb'.split('_') });
