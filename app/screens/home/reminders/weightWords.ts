import { type locales } from '@/app/locales';

/** `nb` uses the translations of `no`. */
type Language = Exclude<keyof typeof locales, 'nb'>;

// `(?<!\p{L})` and `(?!\p{L})` are word boundaries: `\b` only supports ASCII letters. The other
// lookarounds exclude unrelated words, such as the Danish “måltid” (meal).
const spanish =
  /(?<!\p{L})(metas?|objetivos?|pes(o|ar?|arte|as)|ayun\p{L}*)(?!\p{L})|adelgaz|báscula/iu;
const portuguese = /(?<!\p{L})(metas?|objetivos?|pes(o|ar?|e-se))(?!\p{L})|emagre|balança|jejum/iu;

/** For tests: matches reminders that mention a goal, a body weight, fasting or eating less. */
export const WEIGHT_WORDS: Record<Language, RegExp> = {
  af: /doel|gewig|verloor|skaal|(?<!\p{L})vas(?!\p{L})/iu,
  ar: /هدف|وزن|ميزان|صيام|رشاق/u,
  bg: /(?<!\p{L})цел(та|и|ите)?(?!\p{L})|тегло|отслаб|везн|кантар|гладуван|фастинг/iu,
  cs: /(?<!\p{L})cíl|váh|váž|hmotnost|hubn|půst/iu,
  da: /(?<!i )(?<!\p{L})mål(?!tid)|vægt|vej dig|tabe|(?<!\p{L})faste/iu,
  de: /(?<!\p{L})ziel|gewicht|wieg|waage|abnehm|fasten/iu,
  el: /στόχ|βάρ(ος|ους)|αδυνατ|νηστε|ζυγ/iu,
  en: /\b(goals?|weigh|scales?|los(e|ing)|fast(ing)?|bored|kg|lb)\b|weight/i,
  es: spanish,
  es_mx: spanish,
  et: /eesmär|kaal|paast/iu,
  fi: /tavoit|paino|laihdu|vaa[ak]|paasto/iu,
  fr: /objectif|poids|perdre|maigri|(?<!\p{L})pès|balance|jeûn/iu,
  he: /מטר[הת]|(?<!ת)יעד|משקל|צום|רזות|שקיל|שקול/u,
  hu: /(?<!\p{L})cél|súly|fogy(?!aszt)|mérleg|böjt/iu,
  id: /target|tujuan|berat|turun|timbang|nimbang|puasa/iu,
  it: /obiettiv|traguard|(?<!\p{L})pes[oa](ti)?(?!\p{L})|dimagr|bilancia|digiun/iu,
  ja: /目標|体重|ゴール|減量|断食|痩|やせ/u,
  ko: /목표|체중|몸무게|감량|단식/u,
  lt: /(?<!\p{L})tiksl|(?<!savo )svor|svarst|numes|badav|pasnink/iu,
  lv: /mērķ|svar|svēr|novāj|badoš|gavē/iu,
  ms: /matlamat|sasaran|berat|turun|timbang|nimbang|puasa/iu,
  nl: /(?<!\p{L})doel|gewicht|afvall|weeg|vasten/iu,
  no: /(?<!i )(?<!\p{L})mål(?!tid)|vekt|gå ned|(?<!\p{L})fast(e|ing)/iu,
  pl: /(?<!\p{L})(cel(u|em|ów|e)?(?!\p{L})|wag|ważeni|post(u|em)?(?!\p{L}))|schud/iu,
  pt: portuguese,
  pt_br: portuguese,
  ro: /obiectiv|țint|(?<!\p{L})țel|greut|slăb|cântar|(?<!\p{L})post(ul)?(?!\p{L})/iu,
  ru: /(?<!\p{L})(цел[ьию]|вес(а|у|ом|е|ы)?(?!\p{L}))|взвес|худе|голодан/iu,
  sk: /(?<!\p{L})cieľ|váh|váž|hmotnos|chudn|pôst/iu,
  sl: /(?<!\p{L})(cilj|tež(?!k)|post(?!\p{L}))|tehtn|hujš/iu,
  sr: /(?<!\p{L})(циљ|ваг|пост(?!\p{L}))|тежин|мрш/iu,
  sv: /(?<!i )(?<!\p{L})(mål(?!tid)|vikt(?!ig)|våg|fasta)|gå ner/iu,
  th: /เป้าหมาย|น้ำหนัก|อดอาหาร|ชั่ง/u,
  tr: /hedef|kilo(?!kal)|ağırlık|zayıf|tartı|oruc|oruç/iu,
  uk: /(?<!\p{L})(ціл[ьію]|мет[аиуі](?!\p{L})|ваг)|зваж|схуд|голодуван/iu,
  vi: /mục tiêu|(?<!\p{L})cân(?!\p{L})|giảm|nhịn|đích/iu,
};
