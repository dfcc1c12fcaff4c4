export const stories = {
  1: {
    title: 'Chiar îți face rău zahărul?',
    slides: {
      1: {
        title: 'Zahărul nu e otravă',
        textOne:
          'Corpul tău funcționează cu glucoză, un zahăr simplu. O obține din fructe, pâine, orez și lapte, la fel ca din bomboane.',
        textTwo:
          'Contează cât mănânci, cât de des și cu ce împreună. O linguriță în cafea nu-ți strică o zi bună.',
      },
      2: {
        title: 'Natural sau adăugat?',
        text: 'Zahărul dintr-un măr vine cu apă și fibre, așa că ajunge încet în sânge și te satură. Cel dintr-un suc acidulat vine cu aproape nimic: poți bea într-un minut zahărul din câteva mere și să-ți fie tot foame. De aceea medicii își fac griji pentru zahărul adăugat, nu pentru fructe.',
      },
      3: {
        title: 'Unde se ascunde',
        textOne:
          'Ketchupul, iaurtul cu arome, granola, dressingul de salată și ceaiul rece sunt adesea mai dulci decât par la gust.',
        textTwo:
          'Citește lista de ingrediente. Siropul, mierea, concentratul de suc și cele mai multe cuvinte terminate în „-oză” înseamnă zahăr. Dacă unul dintre ele apare printre primele, ai în mână un desert.',
      },
      4: {
        title: 'De ce mai vrei',
        textOne:
          'Dulcele e energie rapidă, iar creierul te răsplătește când îl găsești. Era util pe vremea când dulce însemna fructe coapte. E mai puțin util lângă un automat cu dulciuri.',
        textTwo:
          'Poftele sunt cele mai puternice la oboseală, la stres sau când ai sărit o masă. Somnul și un prânz adevărat ajută mai mult decât voința.',
      },
      5: {
        title: 'Un echilibru dulce',
        textOne:
          'Mănâncă desertul după masă, nu separat. Te vei mulțumi cu mai puțin, iar glicemia va crește mai lin.',
        textTwo:
          'Redu în pași mici, cu puțin mai puțin în cafea în fiecare săptămână. Gustul se adaptează și, într-o zi, cantitatea de altădată ți se va părea mult prea dulce.',
      },
    },
  },
  2: {
    title: 'Postul: mituri și adevăr',
    slides: {
      1: {
        title: 'Mit: vei flămânzi',
        textOne:
          'Corpul tău stă fără mâncare în fiecare noapte. Exact pentru asta pune deoparte energie din mese.',
        textTwo:
          'Foamea vine în valuri și trece adesea de la sine. Apa, ceaiul sau cafeaua neagră te ajută să treci peste. Dacă amețești sau ți-e rău, oprește-te și mănâncă.',
      },
      2: {
        title: 'Mit: mușchii se topesc',
        textOne:
          'Un post de șaisprezece ore nu-ți va lua mușchii. Corpul apelează mai întâi la rezervele de zahăr și grăsime.',
        textTwo:
          'Mușchii se pierd când mănânci prea puțin săptămâni întregi și abia te miști. Ia destule proteine la mese și continuă să ridici, să cari și să urci pe scări.',
      },
      3: {
        title: 'Mit: mănânci orice',
        textOne:
          'Postul stabilește ora meselor, nu și ce conțin ele. În opt ore încap lejer chipsuri cât pentru o zi întreagă.',
        textTwo:
          'Când postul ajută la slăbit, e pentru că oamenii mănâncă mai puțin într-un interval mai scurt. Legumele, proteinele și cerealele integrale ușurează asta.',
      },
      4: {
        title: 'Mit: mai lung e mai bine',
        text: 'Un post pe care îl poți repeta valorează mai mult decât unul eroic de care te temi. Mulți se simt bine cu douăsprezece până la șaisprezece ore, jumătate dintre ele dormind. Posturile foarte lungi te pot slăbi de puteri și se pot termina cu un asalt asupra frigiderului. Încearcă-le doar dacă medicul tău e de acord.',
      },
      5: {
        title: 'Adevăr: nu e pentru toți',
        textOne:
          'Postul nu e pentru copii și adolescenți, în sarcină sau alăptare, nici pentru cine a avut o tulburare de alimentație.',
        textTwo:
          'Dacă ai diabet sau iei medicamente la masă, întreabă mai întâi medicul. Iar dacă postul nu e pentru tine, și mesele regulate te duc la fel de bine la obiectiv.',
      },
    },
  },
  3: {
    title: 'De ce să mănânci cu cei dragi',
    slides: {
      1: {
        title: 'Mai mult decât mâncare',
        textOne:
          'O masă împreună e o pauză, o conversație și un motiv să te așezi. Ce e în farfurie vine aproape pe locul doi.',
        textTwo:
          'Nu trebuie un festin. Supă și pâine cu cineva care îți place fac o seară frumoasă și nimeni nu va ține minte dacă se asortau șervețelele.',
      },
      2: {
        title: 'O iei mai încet',
        text: 'E greu să povestești și să înfuleci cina în același timp. Între două povești furculița se odihnește, iar stomacul are vreme să-i spună creierului că i-a ajuns. Asta durează puțin, iar o farfurie mâncată fără companie în fața unui ecran e adesea goală până atunci.',
      },
      3: {
        title: 'Gătești mai bine',
        textOne:
          'Puțini coc o tavă de legume doar pentru ei. Pentru doi sau patru are deodată sens.',
        textTwo:
          'Împărțiți și treaba. Unul toacă, unul amestecă, unul pune masa. Veți fura trucuri unul de la altul și poate rămâne ceva și pentru prânzul de mâine.',
      },
      4: {
        title: 'Copiii se uită la noi',
        textOne:
          'Copiii învață să mănânce uitându-se la alții. Un părinte căruia îi place broccoli convinge mai mult decât orice discurs.',
        textTwo:
          'Lasă-i să se servească singuri și să decidă cât vor. Alimentele noi au nevoie adesea de multe încercări, așa că oferă-le în continuare, fără presiune.',
      },
      5: {
        title: 'Fără telefoane la masă',
        text: 'Lăsați telefoanele în altă cameră sau măcar cu ecranul în jos. Câteva minute pare ciudat, apoi începe vorba. Dacă vrei să-ți înregistrezi masa, fă poza înainte să te așezi. Restul poate aștepta până se golesc farfuriile.',
      },
      6: {
        title: 'Începe cu o singură masă',
        textOne:
          'Dacă programele voastre nu se potrivesc, alegeți o masă fixă pe săptămână. Micul dejun de duminică e la fel de bun ca o cină.',
        textTwo:
          'N-ai cu cine sta la masă? Invită un vecin, ia prânzul cu un coleg sau sună un prieten în timp ce gătiți amândoi. Și compania se planifică, la fel ca cumpărăturile.',
      },
    },
  },
  4: {
    title: 'Cum alegi o gustare bună?',
    slides: {
      1: {
        title: 'Ți-e foame?',
        textOne:
          'Înainte să deschizi dulapul, întreabă-te dacă ai mânca acum un simplu măr. Dacă da, ți-e foame.',
        textTwo:
          'Dacă merge doar un biscuit, poate e oboseală, plictiseală sau sete. Bea un pahar cu apă, ia câteva minute de aer curat, apoi vezi cum te simți.',
      },
      2: {
        title: 'Gândește în perechi',
        textOne:
          'O gustare bună are două părți: ceva cu fibre și ceva cu proteine sau grăsimi. Împreună te țin până la cină.',
        textTwo:
          'Încearcă măr cu unt de arahide, morcovi cu hummus, fructe de pădure cu iaurt sau biscuiți sărați cu brânză. Fiecare e gata cam într-un minut.',
      },
      3: {
        title: 'Atenție la porție',
        textOne:
          'Nucile, migdalele și alunele sunt un aliment excelent și e foarte ușor să mănânci prea multe. O mână mică e o gustare, jumătate de pungă e o masă.',
        textTwo:
          'Pune-ți porția într-un bol și punga la loc. Te vei bucura mai mult decât mâncând din pungă, pentru că vei observa că mănânci.',
      },
      4: {
        title: 'Nu te lăsa pe mâna reclamei',
        textOne:
          'Multe batoane, smoothie-uri și chipsuri de legume par sănătoase și sunt aproape dulciuri. Fața ambalajului e reclamă.',
        textTwo:
          'Întoarce-l. O listă scurtă de ingrediente pe care le-ai găsi într-o bucătărie e un semn bun. La fel și mai multe fibre și proteine decât zahăr.',
      },
      5: {
        title: 'Ține-o la îndemână',
        textOne:
          'Mâncăm ce vedem întâi. Pune fructele pe masă și legumele tăiate în fața frigiderului. Biscuiții pot sta pe raftul de sus.',
        textTwo:
          'Ia ceva la tine în zilele lungi: niște migdale, o banană sau un ou fiert. E mai ieftin decât la patiserie și ai ales deja bine.',
      },
    },
  },
  5: {
    title: 'Cum închei postul cu blândețe',
    slides: {
      1: {
        title: 'Ia-o încet',
        textOne:
          'După multe ore fără mâncare, stomacul ar vrea un început liniștit. Începe cu un pahar cu apă și o porție mică.',
        textTwo:
          'Mănâncă încet și așteaptă câteva minute înainte să mai iei. S-ar putea să ai nevoie de mult mai puțin decât cred ochii tăi flămânzi.',
      },
      2: {
        title: 'Primele îmbucături',
        text: 'Alege ceva moale și simplu: iaurt cu fructe de pădure, omletă, terci de ovăz, o supă de legume sau o banană cu câteva nuci. Se digeră ușor și aduc proteine sau fibre. O masă adevărată poate urma după o oră, când ți s-a potolit pofta.',
      },
      3: {
        title: 'Ce poate aștepta',
        textOne:
          'Prăjelile, condimentele iuți și mormanele de legume crude îți pot da crampe când ai stomacul gol.',
        textTwo:
          'Dulciurile și sucul îți urcă și îți coboară brusc glicemia, iar curând ți-e iar foame. Și alcoolul lovește mai tare, așa că lasă-l pe mai târziu sau deloc.',
      },
      4: {
        title: 'Planifică dinainte',
        text: 'Cel mai prost moment să alegi ce mănânci e clipa în care ai voie. Pregătește prima masă cât încă ai răbdare: pune ovăzul la înmuiat de seara, fierbe câteva ouă sau congelează supă la porții. Atunci sfârșitul postului e o plăcere, nu o urgență.',
      },
      5: {
        title: 'Mesele de după',
        textOne: 'Nu trebuie să recuperezi orele pierdute. Mănâncă normal, până îți trece foamea.',
        textTwo:
          'Umple jumătate din farfurie cu legume și adaugă proteine, cereale integrale și puțin ulei. Vei dormi mai bine și următorul post va începe mai ușor.',
      },
    },
  },
  6: {
    title: 'Mănâncă bine și ai încredere în tine',
    slides: {
      1: {
        title: 'Mâncarea nu e un test',
        textOne:
          'Nimeni nu e bun pentru că a mâncat o salată și nimeni nu e rău pentru că a mâncat cartofi prăjiți. Mâncarea nu are nicio părere despre tine.',
        textTwo:
          'Cine renunță la vinovăție constată adesea că îi e mai ușor să mănânce bine. Nu ai contra cui să te răzvrătești și nici ce să ispășești.',
      },
      2: {
        title: 'Cum te ridică mâncarea',
        textOne:
          'Creierul are nevoie de energie constantă. Mesele regulate te scutesc de ora aceea tremurată și iritată dinaintea cinei.',
        textTwo:
          'Peștele, nucile, fasolea și verdețurile aduc materialul din care sunt făcuți creierul și nervii.',
        textThree: 'Iar o cină gătită ca lumea doar pentru tine spune că meriți osteneala.',
      },
      3: {
        title: 'Promisiunile mici contează',
        textOne:
          'Încrederea crește când te ții de cuvânt față de tine. Așa că fă promisiuni pe care le poți ține și într-o zi proastă.',
        textTwo:
          '„O legumă la fiecare cină” merge. „Niciodată ciocolată” nu merge. Fiecare mică promisiune ținută o face puțin mai ușoară pe următoarea.',
      },
      4: {
        title: 'Atenție la cuvinte',
        textOne: 'Ascultă cum vorbești cu tine după o masă bogată. I-ai spune asta unui prieten?',
        textTwo:
          'Încearcă fapte simple în loc de verdicte. „Am mâncat mai mult decât aveam nevoie și eram sub stres” e ceva cu care poți lucra. „N-am disciplină” nici măcar nu e adevărat.',
      },
      5: {
        title: 'Propria ta măsură',
        textOne:
          'Corpurile din feedul tău pozează, sunt bine luminate și editate. Să-l compari pe al tău cu ele e un joc pe care nu-l câștigă nimeni.',
        textTwo:
          'Compară-te cu tine de luna trecută. Dormi mai bine? Scările par mai scurte? Și acestea sunt rezultate, și niciun cântar nu le arată.',
      },
      6: {
        title: 'Fii de partea ta',
        textOne:
          'Vor fi zile în care nimic nu merge conform planului. Ele fac parte din orice schimbare care durează.',
        textTwo:
          'Mănâncă următoarea masă ca și cum nu s-ar fi întâmplat nimic. Dacă gândurile despre mâncare sau despre corpul tău îți ocupă mare parte din zi, vorbește cu cineva de încredere sau cu un medic. Și asta e putere.',
      },
    },
  },
  7: {
    title: 'Cum faci cumpărături sănătoase',
    slides: {
      1: {
        title: 'Întâi mănânci, apoi cumperi',
        textOne:
          'Stomacul gol umple coșul. Când ți-e foame, totul pare o idee bună, mai ales ce poți mânca în mașină.',
        textTwo:
          'Ia o gustare înainte să pleci. E cel mai ieftin mod de a aduce acasă mai puțini biscuiți și nu cere deloc voință.',
      },
      2: {
        title: 'Scrie o listă',
        textOne:
          'Planifică trei sau patru cine, vezi ce ai deja în frigider și notează restul. Lista gândește pentru tine.',
        textTwo:
          'Lasă o seară liberă pentru resturi. Vei arunca mai puțin și te vei bucura în ziua în care totul durează mai mult.',
      },
      3: {
        title: 'Începe cu verdețurile',
        textOne:
          'Pornește de la raionul de fructe și legume și umple acolo o bună parte din coș. Ce e de sezon are cel mai bun gust și costă mai puțin.',
        textTwo:
          'Alege un lucru pe care îl cumperi rar. Un bulb de fenicul sau o pungă de linte pot readuce la viață un meniu obosit.',
      },
      4: {
        title: 'Congelatele sunt în regulă',
        textOne:
          'Legumele congelate sunt culese coapte și înghețate curând după aceea, așa că își păstrează cele mai multe vitamine. Și așteaptă răbdătoare până ai nevoie de ele.',
        textTwo:
          'La fel e și cu conservele de fasole, roșii și pește. Alege-le pe cele fără zahăr adăugat și cu puțină sare.',
      },
      5: {
        title: 'Citește pe spate',
        textOne:
          'Ingredientele sunt trecute după greutate, cu cantitatea cea mai mare la început. Primele trei îți spun mare parte din ce trebuie să știi.',
        textTwo:
          'Ca să compari două produse, uită-te la valorile la 100 de grame. Porțiile de pe ambalaj sunt adesea mai mici decât porția reală a oricui.',
      },
      6: {
        title: 'Fă-ți viața ușoară acasă',
        textOne:
          'Ce nu e în bucătărie nu te poate chema noaptea. Dacă reziști greu la înghețată, cumpără una singură când ai poftă.',
        textTwo:
          'Spală și taie niște legume imediat ce ajungi acasă. Zece minute acum și toată săptămâna alegerea sănătoasă e și cea rapidă.',
      },
    },
  },
  8: {
    title: 'Fără mic dejun sau fără cină?',
    slides: {
      1: {
        title: 'Răspunsul scurt',
        text: 'Sari peste masa care îți va lipsi mai puțin. Dacă postești șaisprezece ore, de obicei trebuie să renunți la o masă principală și ambele variante pot merge. Până la urmă decid pofta ta, munca ta și oamenii cu care îți place să mănânci. Un plan care se potrivește cu viața ta e unul pe care îl vei urma și luna viitoare.',
      },
      2: {
        title: 'Fără mic dejun',
        textOne:
          'Ți se potrivește dacă dimineața nu ți-e niciodată foame. Cafeaua sau ceaiul fără lapte și zahăr te duc până la o primă masă târzie.',
        textTwo:
          'Păstrezi cina cu familia sau prietenii. Ai grijă doar ca prânzul să fie o masă adevărată, altfel seara se poate transforma într-o lungă gustare.',
      },
      3: {
        title: 'Fără cină',
        textOne:
          'Se potrivește matinalilor, care se trezesc flămânzi. Mănânci în orele în care te miști și te culci cu stomacul ușor.',
        textTwo:
          'Corpul se descurcă ceva mai bine cu carbohidrații în prima parte a zilei. Partea grea e cea socială, căci cele mai multe invitații sunt seara.',
      },
      4: {
        title: 'Ascultă-ți ziua',
        textOne:
          'Te antrenezi dimineața? Atunci un mic dejun după aceea îți va prinde bine. Lucrezi până târziu? Atunci o ultimă masă devreme va fi un chin.',
        textTwo:
          'Încearcă o variantă o săptămână sau două și notează cum dormi, cum lucrezi și cum te simți. Apoi încearc-o pe cealaltă. Notițele tale bat orice regulă.',
      },
      5: {
        title: 'Merge și fără să sari',
        text: 'Nu trebuie să sari peste nimic ca să slăbești. Trei mese mai mici pe zi pot duce la același rezultat, iar pentru mulți sunt mai ușor de ținut. Dacă o masă sărită te face să te gândești toată ziua la mâncare, e un motiv bun să alegi altă cale.',
      },
      6: {
        title: 'Ca să funcționeze',
        textOne:
          'Păstrează aproximativ aceleași ore în fiecare zi, și în weekend. Foamea învață orarul cam într-o săptămână.',
        textTwo:
          'Pune proteine și legume în mesele rămase, fiindcă acum au mai mult de făcut. Și bea destul, căci setea se dă adesea drept foame.',
      },
    },
  },
  9: {
    title: 'E bine să bei în timpul mesei?',
    slides: {
      1: {
        title: 'Un avertisment vechi',
        textOne:
          'Poate ai auzit că apa la masă diluează sucul gastric și strică digestia. Sună logic.',
        textTwo:
          'Dar stomacul nu e un pahar cu un amestec fix. Produce atâta acid cât cere masa, iar o băutură nu-l împiedică să-și facă treaba.',
      },
      2: {
        title: 'Ce face apa',
        text: 'Apa înmoaie mâncarea și o ajută să înainteze. Face loc și pentru pauze: o înghițitură între îmbucături te încetinește și observi mai repede că te-ai săturat. Dacă mănânci multe fibre, ai și mai mare nevoie de apă, fiindcă fibrele își fac treaba doar când au ce absorbi.',
      },
      3: {
        title: 'Înainte de masă',
        textOne:
          'Un pahar cu apă cu puțin înainte de masă îți poate potoli foamea. Unii mănâncă astfel ceva mai puțin.',
        textTwo:
          'E un truc simplu, fără dezavantaje pentru cei mai mulți. Dacă băutul mult odată te balonează, ia înghițituri mici și împarte-le pe toată ziua.',
      },
      4: {
        title: 'Atenție la calorii',
        textOne:
          'Sucul, băuturile acidulate, berea și cafeaua dulce aduc calorii care abia dacă satură. Două pahare la cină pot face cât încă o porție.',
        textTwo:
          'Fă din apă băutura ta de zi cu zi și tratează-le pe celelalte drept ceea ce sunt. Lămâia, menta sau castravetele ajută dacă te plictisește apa simplă.',
      },
      5: {
        title: 'Cafeaua și ceaiul',
        textOne:
          'Cafeaua și ceaiul negru sau verde îngreunează absorbția fierului din plante. Contează dacă ai fierul scăzut.',
        textTwo:
          'Bea-le mai bine la vreo oră după masă. Puțin suc de portocale sau ardei gras lângă linte face opusul și ajută fierul să fie absorbit.',
      },
      6: {
        title: 'Așadar, noroc!',
        text: 'Bea în timpul mesei dacă îți place și nu bea dacă nu vrei. Setea e un ghid bun în cele mai multe zile. Pe căldură, când faci sport și pe măsură ce înaintezi în vârstă, bea puțin înainte să-ți fie sete. Dacă medicul ți-a stabilit o limită, aceea contează.',
      },
    },
  },
  10: {
    title: 'Postul, corpul și mintea',
    slides: {
      1: {
        title: 'Primele ore',
        textOne:
          'După masă, corpul trăiește din ce tocmai ai mâncat și pune restul deoparte. Insulina, hormonul care se ocupă de depozitare, e la un nivel ridicat.',
        textTwo:
          'După câteva ore scade și se deschide drumul spre rezerve. Nu vei observa mare lucru, poate doar un stomac care ghiorăie.',
      },
      2: {
        title: 'Marea schimbare',
        textOne:
          'Când zahărul depozitat în ficat e pe terminate, corpul arde mai multă grăsime. La mulți asta începe după vreo douăsprezece ore.',
        textTwo:
          'O parte din grăsime devine cetone, pe care creierul le poate folosi drept combustibil. Cât de repede se întâmplă depinde de ultima masă și de cât te miști.',
      },
      3: {
        title: 'Timp de curățenie',
        textOne:
          'Celulele desfac piesele uzate și le refolosesc. Postul pare să încurajeze curățenia aceasta, cel puțin la animale.',
        textTwo:
          'Cât ajută un post zilnic la oameni e încă în studiu. E un gând frumos, dar nu un motiv să flămânzești mai mult decât ți-e bine.',
      },
      4: {
        title: 'O minte mai limpede?',
        textOne:
          'Unii se simt treji și concentrați cât postesc. Altora le dă dureri de cap și nervi, mai ales în prima săptămână.',
        textTwo:
          'Ambele sunt obișnuite. Bea destul și alege un post mai scurt dacă nu trec. Dacă apar tremurături, amețeală sau confuzie, oprește-te și ia imediat ceva dulce.',
      },
      5: {
        title: 'O poftă mai liniștită',
        textOne:
          'Orele fixe pun capăt întrebării constante dacă să mai iei ceva mic. Pentru mulți, asta e partea cea mai bună.',
        textTwo:
          'Mai înveți și că foamea nu e o alarmă. Vine, pleacă, iar tu decizi ce faci cu ea. Ajută și în zilele fără post.',
      },
    },
  },
};
