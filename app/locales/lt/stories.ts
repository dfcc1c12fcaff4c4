export const stories = {
  1: {
    title: 'Ar cukrus tikrai jums kenkia?',
    slides: {
      1: {
        title: 'Cukrus – ne nuodas',
        textOne:
          'Jūsų kūnas veikia naudodamas gliukozę, paprastąjį cukrų. Ją jis pasigamina ir iš vaisių, duonos, ryžių ar pieno, ir iš saldainių.',
        textTwo:
          'Svarbu, kiek cukraus suvalgote, kaip dažnai ir su kuo. Šaukštelis kavoje geros dienos nesugadins.',
      },
      2: {
        title: 'Natūralus ar pridėtinis?',
        text: 'Obuolyje cukrus ateina kartu su vandeniu ir skaidulomis, todėl kraują pasiekia lėtai ir sotina. Gazuotame gėrime jis ateina beveik vienas: per minutę galima išgerti kelių obuolių cukrų ir vis tiek likti alkanam. Todėl gydytojams rūpi pridėtinis cukrus, o ne vaisiai.',
      },
      3: {
        title: 'Kur jis slepiasi',
        textOne:
          'Kečupas, jogurtas su priedais, granola, salotų padažas ir šalta arbata dažnai saldesni, nei atrodo.',
        textTwo:
          'Skaitykite sudėtį. Sirupas, medus, sulčių koncentratas ir dauguma žodžių, kurie baigiasi „-ozė“, yra cukrus. Jei kuris nors stovi sąrašo pradžioje, rankose laikote desertą.',
      },
      4: {
        title: 'Kodėl norisi daugiau',
        textOne:
          'Saldus maistas – greita energija, ir smegenys jus už jį apdovanoja. Tai buvo naudinga, kai saldu reiškė prinokusias uogas. Prie užkandžių automato naudos mažiau.',
        textTwo:
          'Potraukis stipriausias, kai esate pavargę, patiriate stresą arba praleidote valgį. Miegas ir geri pietūs padeda labiau nei valia.',
      },
      5: {
        title: 'Saldi pusiausvyra',
        textOne:
          'Desertą valgykite po valgio, o ne vietoj jo. Užteks mažiau, o cukraus kiekis kraujyje kils švelniau.',
        textTwo:
          'Mažinkite po truputį, kas savaitę dėkite į kavą kiek mažiau. Skonis prisitaikys, ir vieną dieną ankstesnis kiekis pasirodys per saldus.',
      },
    },
  },
  2: {
    title: 'Pasninkas: mitai ir tiesa',
    slides: {
      1: {
        title: 'Mitas: badausite',
        textOne:
          'Nevalgyti per naktį – tai, ką kūnas daro kasdien. Būtent tam jis iš valgių ir atsideda energijos.',
        textTwo:
          'Alkis ateina bangomis ir dažnai praeina savaime. Padės vanduo, arbata ar juoda kava. Jei svaigsta galva ar pasidaro bloga, liaukitės ir pavalgykite.',
      },
      2: {
        title: 'Mitas: tirpsta raumenys',
        textOne:
          'Šešiolikos valandų pasninkas raumenų neatims. Pirmiausia kūnas naudoja cukraus ir riebalų atsargas.',
        textTwo:
          'Raumenų mažėja, kai savaites valgoma per mažai ir beveik nejudama. Valgymo metu gaukite pakankamai baltymų, o šiaip kilnokite, neškite ir lipkite laiptais.',
      },
      3: {
        title: 'Mitas: galima valgyti bet ką',
        textOne:
          'Pasninkas nustato, kada valgote, o ne ką valgote. Per aštuonias valandas galima suvalgyti visos dienos traškučių.',
        textTwo:
          'Jei pasninkas padeda mažinti svorį, tai todėl, kad per trumpesnį langą suvalgoma mažiau. Su daržovėmis, baltymais ir viso grūdo produktais tai lengviau.',
      },
      4: {
        title: 'Mitas: kuo ilgiau, tuo geriau',
        text: 'Pasninkas, kurį galite pakartoti, vertingesnis už didvyrišką, kurio bijote. Daug kas gerai jaučiasi nevalgę nuo dvylikos iki šešiolikos valandų, iš kurių pusę pramiega. Labai ilgas pasninkas gali nusilpninti ir baigtis šaldytuvo apiplėšimu. Bandykite jį tik gydytojui pritarus.',
      },
      5: {
        title: 'Faktas: tinka ne visiems',
        textOne:
          'Pasninkas netinka vaikams ir paaugliams, nėštumo ir žindymo metu, taip pat tiems, kas turi ar yra turėję valgymo sutrikimų.',
        textTwo:
          'Jei sergate diabetu ar vartojate vaistus valgydami, pirma pasitarkite su gydytoju. O jei pasninkas ne jums, reguliarūs valgiai prie tikslo nuves taip pat gerai.',
      },
    },
  },
  3: {
    title: 'Kodėl verta valgyti su artimaisiais',
    slides: {
      1: {
        title: 'Daugiau nei maistas',
        textOne:
          'Bendras valgis – tai pauzė, pokalbis ir priežastis prisėsti. Kas lėkštėje, beveik antraeilis dalykas.',
        textTwo:
          'Puotos nereikia. Sriuba ir duona su mielu žmogumi – jau geras vakaras, ir niekas neprisimins, ar derėjo servetėlės.',
      },
      2: {
        title: 'Valgote lėčiau',
        text: 'Sunku vienu metu ir kalbėtis, ir ryti vakarienę. Tarp dviejų istorijų šakutė ilsisi, o skrandis gauna laiko pranešti smegenims, kad jau gana. Tai šiek tiek trunka, o prieš ekraną vienumoje lėkštė dažnai ištuštėja anksčiau.',
      },
      3: {
        title: 'Gaminate geriau',
        textOne:
          'Retas kepa visą skardą daržovių tik sau. Dviem ar keturiems tai staiga įgauna prasmę.',
        textTwo:
          'Pasidalykite ir darbu. Vienas pjausto, kitas maišo, trečias dengia stalą. Nusižiūrėsite vieni kitų gudrybių, o gal liks ir rytdienos pietums.',
      },
      4: {
        title: 'Vaikai stebi',
        textOne:
          'Vaikai mokosi valgyti žiūrėdami į kitus. Tėvai, kuriems skanus brokolis, įtikina labiau nei bet kokia kalba apie jį.',
        textTwo:
          'Leiskite jiems patiems įsidėti ir nuspręsti, kiek nori. Naują maistą dažnai reikia ragauti daug kartų, todėl siūlykite toliau, bet nespauskite.',
      },
      5: {
        title: 'Telefonai nekviesti',
        text: 'Padėkite telefonus kitame kambaryje arba bent ekranu žemyn. Kelias minutes bus keista, o paskui prasidės pokalbis. Jei norite užregistruoti valgį, nufotografuokite jį prieš sėsdami. Visa kita gali palaukti, kol lėkštės ištuštės.',
      },
      6: {
        title: 'Pradėkite nuo vieno valgio',
        textOne:
          'Jei jūsų dienotvarkės nesutampa, išsirinkite vieną pastovų savaitės valgį. Sekmadienio pusryčiai ne blogesni už vakarienę.',
        textTwo:
          'Gyvenate vieni? Pakvieskite kaimyną, papietaukite su kolega arba paskambinkite draugui, kol abu gaminate. Draugija – planavimo reikalas, kaip ir pirkiniai.',
      },
    },
  },
  4: {
    title: 'Kaip išsirinkti protingą užkandį?',
    slides: {
      1: {
        title: 'Ar esate alkani?',
        textOne:
          'Prieš atidarydami spintelę paklauskite savęs, ar dabar valgytumėte paprastą obuolį. Jei taip, esate alkani.',
        textTwo:
          'Jei tiktų tik sausainis, galbūt esate pavargę, nuobodžiaujate ar norite gerti. Išgerkite stiklinę vandens, kelias minutes pakvėpuokite grynu oru ir pažiūrėkite, kaip jaučiatės.',
      },
      2: {
        title: 'Galvokite poromis',
        textOne:
          'Geras užkandis turi dvi dalis: ką nors su skaidulomis ir ką nors su baltymais ar riebalais. Kartu jų užteks iki vakarienės.',
        textTwo:
          'Išbandykite obuolį su žemės riešutų sviestu, morkas su humusu, uogas su jogurtu ar krekerius su sūriu. Kiekvieną paruošite per minutę.',
      },
      3: {
        title: 'Stebėkite porciją',
        textOne:
          'Riešutai – puikus maistas, bet jų labai lengva padauginti. Maža sauja – užkandis, o pusė pakelio – jau valgis.',
        textTwo:
          'Įsiberkite porciją į dubenėlį, o pakelį padėkite į vietą. Bus skaniau nei iš pakelio, nes pastebėsite, kad valgote.',
      },
      4: {
        title: 'Neapsigaukite',
        textOne:
          'Daug batonėlių, glotnučių ir daržovių traškučių atrodo sveikai, bet mažai skiriasi nuo saldainių. Pakuotės priekis – tai reklama.',
        textTwo:
          'Apverskite ją. Trumpas ingredientų sąrašas, kokių rastumėte virtuvėje, – geras ženklas. Kaip ir tai, kad skaidulų ir baltymų daugiau nei cukraus.',
      },
      5: {
        title: 'Laikykite po ranka',
        textOne:
          'Valgome tai, ką pamatome pirmiausia. Vaisius dėkite ant stalo, o pjaustytas daržoves – šaldytuvo priekyje. Sausainiai gali gyventi viršutinėje lentynoje.',
        textTwo:
          'Ilgoms dienoms ką nors pasiimkite, pavyzdžiui, riešutų, bananą ar virtą kiaušinį. Tai pigiau nei kepyklėlėje, ir gerai pasirinkote iš anksto.',
      },
    },
  },
  5: {
    title: 'Kaip švelniai baigti pasninką',
    slides: {
      1: {
        title: 'Neskubėkite',
        textOne:
          'Po daugelio valandų be maisto skrandžiui patinka rami pradžia. Pradėkite nuo stiklinės vandens ir mažos porcijos.',
        textTwo:
          'Valgykite lėtai ir palaukite kelias minutes prieš įsidėdami dar. Gali pasirodyti, kad reikia daug mažiau, nei tiki alkanos akys.',
      },
      2: {
        title: 'Geri pirmi kąsniai',
        text: 'Rinkitės ką nors minkšta ir paprasta: jogurtą su uogomis, kiaušinienę, avižinę košę, daržovių sriubą ar bananą su keliais riešutais. Jie lengvai virškinami ir turi šiek tiek baltymų ar skaidulų. Tikrą valgį galite valgyti po valandos, kai apetitas nurims.',
      },
      3: {
        title: 'Kas gali palaukti',
        textOne:
          'Keptas maistas, aštrūs prieskoniai ir didelės krūvos žalių daržovių tuščiame skrandyje gali sukelti spazmų.',
        textTwo:
          'Nuo saldumynų ir sulčių cukraus kiekis kraujyje šoka ir vėl krinta, ir netrukus vėl norisi valgyti. Alkoholis irgi veikia stipriau, todėl palikite jį vėlesniam laikui arba jo atsisakykite.',
      },
      4: {
        title: 'Suplanuokite iš anksto',
        text: 'Blogiausias metas spręsti, ką valgyti, – akimirka, kai jau galima. Pirmą valgį paruoškite, kol dar esate ramūs: iš vakaro užmerkite avižų, išvirkite kelis kiaušinius ar užšaldykite sriubos porcijomis. Tada pasninko pabaiga bus malonumas, o ne gelbėjimo operacija.',
      },
      5: {
        title: 'Kiti valgiai',
        textOne:
          'Praleistų valandų atsivalgyti nereikia. Valgykite įprastai, kol būsite maloniai sotūs.',
        textTwo:
          'Pusę lėkštės skirkite daržovėms, pridėkite baltymų, viso grūdo produktų ir truputį aliejaus. Geriau miegosite, o kitą pasninką pradėti bus lengviau.',
      },
    },
  },
  6: {
    title: 'Valgykite gerai ir stiprinkite savivertę',
    slides: {
      1: {
        title: 'Maistas – ne egzaminas',
        textOne:
          'Netampate geri suvalgę salotų ir netampate blogi suvalgę bulvyčių. Maistas apie jus neturi nuomonės.',
        textTwo:
          'Atsisakiusiems kaltės jausmo dažnai lengviau valgyti sveikai. Nėra prieš ką maištauti ir nėra ko atpirkti.',
      },
      2: {
        title: 'Kaip maistas pakelia nuotaiką',
        textOne:
          'Smegenims nuolat reikia energijos. Reguliariai valgydami išvengsite tos drebančios, irzlios valandos prieš vakarienę.',
        textTwo:
          'Žuvyje, riešutuose, pupelėse ir žaliose lapinėse daržovėse yra to, iš ko sudarytos smegenys ir nervai.',
        textThree: 'O gera vakarienė, pagaminta tik sau, sako, kad esate verti pastangų.',
      },
      3: {
        title: 'Maži pažadai svarbūs',
        textOne:
          'Pasitikėjimas auga, kai tesite sau duotą žodį. Todėl duokite tokius pažadus, kuriuos įvykdysite ir blogą dieną.',
        textTwo:
          '„Daržovė prie kiekvienos vakarienės“ tiks. „Daugiau niekada šokolado“ – ne. Kiekvienas ištesėtas mažas pažadas palengvina kitą.',
      },
      4: {
        title: 'Atsargiai su žodžiais',
        textOne:
          'Pasiklausykite, kaip kalbate su savimi po gausaus valgio. Ar taip sakytumėte draugui?',
        textTwo:
          'Vietoj nuosprendžių rinkitės paprastus faktus. „Suvalgiau daugiau, nei reikėjo, nes patyriau stresą“ – su tuo jau galima dirbti. „Neturiu valios“ net nėra tiesa.',
      },
      5: {
        title: 'Jūsų pačių matas',
        textOne:
          'Kūnai jūsų telefone pozuoja, yra apšviesti ir retušuoti. Lygintis su jais – žaidimas, kurio niekas nelaimi.',
        textTwo:
          'Lyginkitės su savimi prieš mėnesį. Ar geriau miegate? Ar laiptai atrodo trumpesni? Tai irgi rezultatai, ir jokios svarstyklės jų neparodys.',
      },
      6: {
        title: 'Būkite savo pusėje',
        textOne:
          'Bus dienų, kai niekas nevyks pagal planą. Jos neatskiriamos nuo kiekvieno ilgalaikio pokyčio.',
        textTwo:
          'Kitą kartą valgykite taip, lyg nieko nebūtų įvykę. Jei mintys apie maistą ar kūną užima didelę dienos dalį, pasikalbėkite su žmogumi, kuriuo pasitikite, arba su gydytoju. Tai irgi stiprybė.',
      },
    },
  },
  7: {
    title: 'Kaip sveikai apsipirkti',
    slides: {
      1: {
        title: 'Pirma valgyti, paskui pirkti',
        textOne:
          'Tuščias skrandis pripildo vežimėlį. Kai esate alkani, viskas atrodo gera mintis, o ypač tai, ką galima suvalgyti automobilyje.',
        textTwo:
          'Prieš išeidami užkąskite. Tai pigiausias būdas parsinešti mažiau sausainių, ir valios tam visai nereikia.',
      },
      2: {
        title: 'Sudarykite sąrašą',
        textOne:
          'Suplanuokite tris ar keturias vakarienes, pažiūrėkite, kas jau yra šaldytuve, ir surašykite, ko trūksta. Sąrašas mąsto už jus.',
        textTwo:
          'Vieną vakarą palikite likučiams. Mažiau išmesite ir apsidžiaugsite tą dieną, kai viskas užtruks.',
      },
      3: {
        title: 'Pradėkite nuo daržovių',
        textOne:
          'Pradėkite nuo vaisių ir daržovių skyriaus ir ten pripildykite gerą dalį vežimėlio. Sezoniniai produktai skaniausi ir pigesni.',
        textTwo:
          'Paimkite vieną dalyką, kurį perkate retai. Pankolio gumbas ar pakelis lęšių gali atgaivinti pabodusį valgiaraštį.',
      },
      4: {
        title: 'Šaldyta – irgi gerai',
        textOne:
          'Šaldytos daržovės nuskinamos prinokusios ir greitai užšaldomos, todėl išlaiko daugumą vitaminų. Be to, jos kantriai laukia, kol jų prireiks.',
        textTwo:
          'Tas pats pasakytina apie konservuotas pupeles, pomidorus ir žuvį. Rinkitės be pridėtinio cukraus ir su mažai druskos.',
      },
      5: {
        title: 'Skaitykite kitą pusę',
        textOne:
          'Ingredientai surašyti pagal svorį, pradedant didžiausiu kiekiu. Pirmieji trys pasako beveik viską, ką reikia žinoti.',
        textTwo:
          'Lygindami du produktus, žiūrėkite į maistinę vertę 100 gramų. Pakuotėje nurodytos porcijos dažnai mažesnės už tikras.',
      },
      6: {
        title: 'Palengvinkite sau namie',
        textOne:
          'Ko virtuvėje nėra, tas naktį nešaukia. Jei sunku atsispirti ledams, pirkite po vieną, kai norisi.',
        textTwo:
          'Vos grįžę nuplaukite ir supjaustykite daržovių. Dešimt minučių dabar, ir sveikas pasirinkimas visą savaitę bus pats greičiausias.',
      },
    },
  },
  8: {
    title: 'Praleisti pusryčius ar vakarienę?',
    slides: {
      1: {
        title: 'Trumpas atsakymas',
        text: 'Praleiskite tą valgį, kurio mažiau pasigesite. Pasninkaujant šešiolika valandų, vieno pagrindinio valgio paprastai tenka atsisakyti, ir abu būdai gali veikti. Galiausiai lemia apetitas, darbas ir žmonės, su kuriais mėgstate valgyti. Jūsų gyvenimui tinka toks planas, kurio laikysitės ir kitą mėnesį.',
      },
      2: {
        title: 'Be pusryčių',
        textOne:
          'Tai jums, jei rytais niekada nebūnate alkani. Kava ar arbata be pieno ir cukraus padės sulaukti vėlyvo pirmo valgio.',
        textTwo:
          'Lieka vakarienė su šeima ar draugais. Tik pasirūpinkite, kad pietūs būtų tikras valgis, kitaip vakaras gali virsti vienu ilgu užkandžiu.',
      },
      3: {
        title: 'Be vakarienės',
        textOne:
          'Tai tinka vyturiams, kurie pabunda alkani. Valgote tada, kai esate aktyvūs, ir einate miegoti lengvu skrandžiu.',
        textTwo:
          'Be to, ankstesnėmis dienos valandomis kūnas šiek tiek geriau susidoroja su angliavandeniais. Sunkiau bendrauti, nes dažniausiai kviečiama vakare.',
      },
      4: {
        title: 'Įsiklausykite į savo dieną',
        textOne:
          'Treniruojatės rytais? Tada pusryčiai po treniruotės bus į naudą. Dirbate iki vėlumos? Tada anksti baigti valgyti bus sunku.',
        textTwo:
          'Savaitę ar dvi išbandykite vieną būdą ir užsirašykite, kaip miegate, dirbate ir jaučiatės. Tada išbandykite kitą. Jūsų pačių užrašai geresni už bet kokią taisyklę.',
      },
      5: {
        title: 'Galima nieko nepraleisti',
        text: 'Kad sumažėtų svoris, nieko praleisti nebūtina. Trys mažesni valgiai per dieną gali duoti tą patį rezultatą, ir daugeliui taip gyventi lengviau. Jei dėl praleisto valgio visą dieną galvojate apie maistą, tai gera priežastis rinktis kitą kelią.',
      },
      6: {
        title: 'Kad pavyktų',
        textOne:
          'Kasdien laikykitės maždaug tų pačių valandų, savaitgaliais taip pat. Alkis tvarkaraštį išmoks per savaitę ar dvi.',
        textTwo:
          'Į likusius valgius įtraukite baltymų ir daržovių, nes dabar jiems tenka daugiau darbo. Ir pakankamai gerkite, nes troškulys mėgsta apsimesti alkiu.',
      },
    },
  },
  9: {
    title: 'Ar gerai gerti valgant?',
    slides: {
      1: {
        title: 'Senas įspėjimas',
        textOne:
          'Galbūt girdėjote, kad vanduo prie stalo skiedžia skrandžio sultis ir gadina virškinimą. Skamba logiškai.',
        textTwo:
          'Bet skrandis – ne stiklinė su pastoviu mišiniu. Jis pagamina tiek rūgšties, kiek reikia valgiui, ir gėrimas jam dirbti nesutrukdys.',
      },
      2: {
        title: 'Ką daro vanduo',
        text: 'Vanduo suminkština maistą ir padeda jam keliauti. Jis suteikia ir pauzių: gurkšnis tarp kąsnių sulėtina tempą, ir greičiau pajuntate, kad esate sotūs. Jei valgote daug skaidulų, vandens reikia dar labiau, nes skaidulos veikia tik tada, kai turi ką sugerti.',
      },
      3: {
        title: 'Prieš valgį',
        textOne:
          'Stiklinė vandens prieš pat valgį gali sušvelninti alkį. Kai kurie žmonės tada suvalgo šiek tiek mažiau.',
        textTwo:
          'Tai paprastas triukas, daugumai neturintis trūkumų. Jei nuo didelio kiekio skysčių pučia pilvą, gerkite mažais gurkšniais visą dieną.',
      },
      4: {
        title: 'Stebėkite kalorijas',
        textOne:
          'Sultys, gazuoti gėrimai, alus ir saldi kava duoda kalorijų, kurios beveik nesotina. Dvi stiklinės per vakarienę gali prilygti antrai porcijai.',
        textTwo:
          'Kasdienis gėrimas tegul būna vanduo, o kiti – tai, kas jie yra. Jei paprastas vanduo pabosta, padės citrina, mėta ar agurkas.',
      },
      5: {
        title: 'Kava ir arbata',
        textOne:
          'Kava ir juodoji ar žalioji arbata trukdo kūnui pasisavinti augaluose esančią geležį. Tai svarbu, jei geležies jums trūksta.',
        textTwo:
          'Geriau gerkite jas praėjus maždaug valandai po valgio. Truputis apelsinų sulčių ar paprikos prie lęšių veikia priešingai ir padeda geležį pasisavinti.',
      },
      6: {
        title: 'Tad į sveikatą!',
        text: 'Gerkite valgydami, jei patinka, ir negerkite, jei nesinori. Dažniausiai troškulys – geras patarėjas. Per karščius, sportuodami ir vyresniame amžiuje atsigerkite dar prieš pajusdami troškulį. Jei gydytojas nustatė ribą, laikykitės jos.',
      },
    },
  },
  10: {
    title: 'Ką pasninkas duoda kūnui ir protui',
    slides: {
      1: {
        title: 'Pirmosios valandos',
        textOne:
          'Po valgio kūnas gyvena iš to, ką ką tik suvalgėte, o likusią dalį atsideda. Insulino, hormono, kuris rūpinasi atsargomis, yra daug.',
        textTwo:
          'Po kelių valandų jo sumažėja, ir atsiveria kelias prie atsargų. Daug nepastebėsite, nebent gurgiantį pilvą.',
      },
      2: {
        title: 'Didysis persijungimas',
        textOne:
          'Kai kepenyse sukauptas cukrus baigiasi, kūnas degina daugiau riebalų. Daugeliui tai prasideda maždaug po dvylikos valandų.',
        textTwo:
          'Dalis riebalų virsta ketonais, kuriuos smegenys gali naudoti kaip kurą. Kaip greitai tai įvyks, priklauso nuo paskutinio valgio ir nuo to, kiek judate.',
      },
      3: {
        title: 'Metas susitvarkyti',
        textOne:
          'Ląstelės išardo susidėvėjusias dalis ir panaudoja jas iš naujo. Atrodo, kad pasninkas šią tvarką skatina, bent jau gyvūnams.',
        textTwo:
          'Kiek kasdienis pasninkas duoda žmonėms, dar tiriama. Maloni mintis, bet ne priežastis alkti ilgiau, nei jums gera.',
      },
      4: {
        title: 'Šviesesnė galva?',
        textOne:
          'Vieni pasninkaudami jaučiasi žvalūs ir susikaupę. Kitiems skauda galvą ir jie greitai supyksta, ypač pirmą savaitę.',
        textTwo:
          'Ir viena, ir kita pasitaiko dažnai. Pakankamai gerkite ir, jei nepraeina, rinkitės trumpesnį pasninką. Jei jaučiate drebulį, svaigulį ar sumišimą, nutraukite pasninką ir iškart suvalgykite ką nors saldaus.',
      },
      5: {
        title: 'Ramesnis apetitas',
        textOne:
          'Pastovios valandos užbaigia amžiną klausimą, ar ko nors neužkąsti. Daugeliui tai geriausia dalis.',
        textTwo:
          'Be to, išmokstate, kad alkis – ne pavojaus signalas. Jis ateina ir praeina, o jūs sprendžiate, ką su juo daryti. Tai padeda ir dienomis be pasninko.',
      },
    },
  },
};
