import romanian from 'dayjs/locale/ro';

// Day.js capitalizes the names, and uses uncommon abbreviations.
Object.assign(romanian, {
  weekdays: 'duminică_luni_marți_miercuri_joi_vineri_sâmbătă'.split('_'),
  weekdaysShort: 'dum._lun._mar._mie._joi_vin._sâm.'.split('_'),
  months:
    'ianuarie_februarie_martie_aprilie_mai_iunie_iulie_august_septembrie_octombrie_noiembrie_decembrie'.split(
      '_',
    ),
  monthsShort: 'ian._feb._mar._apr._mai_iun._iul._aug._sept._oct._nov._dec.'.split('_'),
});
