import slovak from 'dayjs/locale/sk';
import { inflectMonths } from './inflectMonths';

inflectMonths(
  slovak,
  'januára_februára_marca_apríla_mája_júna_júla_augusta_septembra_októbra_novembra_decembra',
);
