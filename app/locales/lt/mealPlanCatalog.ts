export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Avižinė košė su uogomis ir medumi',
    ingredients: {
      0: 'avižiniai dribsniai',
      1: 'pienas',
      2: 'uogos',
      3: 'natūralus bičių medus',
      4: 'druska',
    },
    steps: {
      0: 'Užpilkite dribsnius pienu ir įberkite žiupsnelį druskos.',
      1: 'Maišydami virkite ant silpnos ugnies 5 min.',
      2: 'Nukelkite nuo ugnies ir 1 min. leiskite sutirštėti.',
      3: 'Sudėkite į dubenėlį, suberkite uogas ir apšlakstykite medumi.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Graikiškas jogurtas su granola ir vaisiais',
    ingredients: {
      0: 'natūralus graikiškas jogurtas',
      1: 'granola',
      2: 'persikas arba uogos',
    },
    steps: {
      0: 'Sudėkite jogurtą į dubenėlį.',
      1: 'Nuplaukite vaisius ir supjaustykite kąsnio dydžio gabaliukais.',
      2: 'Ant jogurto užberkite granolos.',
      3: 'Sudėkite vaisius ir valgykite, kol granola dar traški.',
    },
  },
  bfEggsAvocado: {
    name: 'Kepti kiaušiniai su avokadu',
    ingredients: {
      0: 'kiaušiniai',
      1: 'avokadas',
      2: 'alyvuogių aliejus',
      3: 'druska, pipirai',
    },
    steps: {
      0: 'Keptuvėje ant vidutinės ugnies įkaitinkite aliejų.',
      1: 'Įmuškite kiaušinius ir kepkite 3–4 min., kol baltymai sustings.',
      2: 'Perpjaukite avokadą, išimkite kauliuką ir minkštimą supjaustykite griežinėliais.',
      3: 'Patiekite kartu, pagardinę trupučiu druskos ir pipirų.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omletas su sūriu ir špinatais',
    ingredients: {
      0: 'kiaušiniai',
      1: 'kietasis sūris',
      2: 'špinatai',
      3: 'sviestas',
      4: 'druska, pipirai',
    },
    steps: {
      0: 'Išplakite kiaušinius su žiupsneliu druskos ir pipirų.',
      1: 'Ištirpinkite sviestą ir 1 min. pakepinkite špinatus, kol suvys.',
      2: 'Supilkite kiaušinius ir užberkite tarkuoto sūrio.',
      3: 'Uždenkite, kepkite ant silpnos ugnies 3–4 min. ir perlenkite pusiau.',
    },
  },
  bfCottageBerries: {
    name: 'Grūdėta varškė su uogomis',
    ingredients: {
      0: 'grūdėta varškė 5%',
      1: 'uogos',
    },
    steps: {
      0: 'Sudėkite varškę į dubenėlį.',
      1: 'Nuplaukite ir nusausinkite uogas.',
      2: 'Užberkite uogų ant viršaus.',
    },
  },
  bfProteinPancakes: {
    name: 'Baltyminiai blyneliai',
    ingredients: {
      0: 'kiaušinis',
      1: 'avižiniai dribsniai',
      2: 'žirnių baltymų milteliai',
      3: 'bananas',
      4: 'kepimo milteliai',
      5: 'aliejus kepimui',
    },
    steps: {
      0: 'Sutrinkite kiaušinį, bananą ir dribsnius iki vientisos masės.',
      1: 'Įmaišykite baltymų ir kepimo miltelius; jei tešla tiršta, skieskite vandeniu.',
      2: 'Nelimpančioje keptuvėje įkaitinkite kelis lašus aliejaus.',
      3: 'Kepkite mažus blynelius po 2 min. iš abiejų pusių.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokadų skrebutis su kiaušiniu',
    ingredients: {
      0: 'kvietinė duona',
      1: 'avokadas',
      2: 'kiaušinis',
      3: 'actas',
      4: 'citrina, druska, pipirai',
    },
    steps: {
      0: 'Užvirkite vandenį su šlakeliu acto ir palikite vos kunkuliuoti.',
      1: 'Įleiskite kiaušinį, virkite 3 min. ir išgriebkite.',
      2: 'Paskrudinkite duoną, kol gražiai apskrus.',
      3: 'Sutrinkite avokadą ant skrebučio, uždėkite kiaušinį ir pagardinkite.',
    },
  },
  bfChiaPudding: {
    name: 'Čija pudingas su kokosų pienu ir uogomis',
    ingredients: {
      0: 'čija sėklos',
      1: 'kokosų pienas',
      2: 'uogos (avietės, mėlynės)',
      3: 'vanilė',
    },
    steps: {
      0: 'Iš vakaro įmaišykite čija sėklas ir vanilę į kokosų pieną.',
      1: 'Palaukite 5 min. ir vėl išmaišykite, kad neliktų gumuliukų.',
      2: 'Uždenkite ir per naktį laikykite šaldytuve.',
      3: 'Uogas sudėkite prieš pat patiekdami.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Sūdyta lašiša su kreminiu sūriu',
    ingredients: {
      0: 'sūdyta lašiša',
      1: 'kreminis sūris',
      2: 'agurkas',
      3: 'krapai',
      4: 'citrina',
    },
    steps: {
      0: 'Supjaustykite agurką plonomis juostelėmis.',
      1: 'Aptepkite lašišos griežinėlius kreminiu sūriu.',
      2: 'Uždėkite agurką ir susukite.',
      3: 'Pabarstykite krapais ir apšlakstykite citrina.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Kiaušinių baltymų omletas su daržovėmis',
    ingredients: {
      0: 'kiaušinių baltymai',
      1: 'paprika',
      2: 'pomidorai',
      3: 'aliejus',
      4: 'druska, žolelės',
    },
    steps: {
      0: 'Supjaustykite papriką ir pomidorus kubeliais.',
      1: 'Pakepinkite juos aliejuje 3 min., kol suminkštės.',
      2: 'Išplakite baltymus su druska bei žolelėmis ir supilkite į keptuvę.',
      3: 'Uždenkite ir kepkite 3–4 min., kol sustings.',
    },
  },
  mnChickenSalad: {
    name: 'Vištienos krūtinėlė su salotomis',
    ingredients: {
      0: 'vištienos krūtinėlė',
      1: 'salotų lapai',
      2: 'agurkas',
      3: 'alyvuogių aliejus',
      4: 'citrina, druska, pipirai',
    },
    steps: {
      0: 'Nusausinkite vištieną ir pagardinkite druska bei pipirais.',
      1: 'Kepkite ant grotelių po 6–7 min. iš abiejų pusių, kol sultys bus skaidrios.',
      2: 'Suplėšykite salotas ir supjaustykite agurką.',
      3: 'Salotas apšlakstykite aliejumi ir citrina, ant viršaus uždėkite vištieną.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Orkaitėje kepta vištiena su daržovėmis',
    ingredients: {
      0: 'vištienos krūtinėlė',
      1: 'cukinija',
      2: 'paprika',
      3: 'brokolis',
      4: 'alyvuogių aliejus',
      5: 'prieskoniai',
    },
    steps: {
      0: 'Įkaitinkite orkaitę iki 200°C.',
      1: 'Supjaustykite vištieną ir daržoves kąsnio dydžio gabaliukais.',
      2: 'Kepimo skardoje viską išmaišykite su aliejumi ir prieskoniais.',
      3: 'Kepkite 20–25 min., kol vištiena visiškai iškeps.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Lašiša su brokoliu',
    ingredients: {
      0: 'lašišos filė',
      1: 'brokolis',
      2: 'alyvuogių aliejus',
      3: 'citrina, druska',
    },
    steps: {
      0: 'Virkite brokolį garuose 5–6 min., kad liktų traškus.',
      1: 'Nusausinkite lašišą ir pasūdykite iš abiejų pusių.',
      2: 'Kepkite ją aliejuje po 3–4 min. iš abiejų pusių.',
      3: 'Patiekite su brokoliu, apšlakstę citrina.',
    },
  },
  mnSteakVeg: {
    name: 'Kepsnys su ant grotelių keptomis daržovėmis',
    ingredients: {
      0: 'jautienos kepsnys',
      1: 'cukinija',
      2: 'paprika',
      3: 'alyvuogių aliejus',
      4: 'druska, pipirai, rozmarinas',
    },
    steps: {
      0: 'Nusausinkite kepsnį ir įtrinkite prieskoniais.',
      1: 'Keptuvėje gerai įkaitinkite aliejų.',
      2: 'Kepkite kepsnį po 3–4 min. iš abiejų pusių.',
      3: 'Palikite jį 5 min. pailsėti. Tuo metu ant grotelių iškepkite supjaustytas daržoves.',
    },
  },
  mnBeefStirfry: {
    name: 'Kepta jautiena su daržovėmis',
    ingredients: {
      0: 'jautiena',
      1: 'paprika',
      2: 'brokolis',
      3: 'šparaginės pupelės',
      4: 'sojų padažas',
      5: 'aliejus',
      6: 'česnakas, imbieras',
    },
    steps: {
      0: 'Supjaustykite jautieną plonomis juostelėmis skersai pluošto.',
      1: 'Apkepkite ją labai karštame aliejuje 2–3 min. ir atidėkite.',
      2: 'Maišydami kepkite daržoves 5 min.; sudėkite česnaką ir imbierą.',
      3: 'Grąžinkite jautieną, įpilkite sojų padažo ir maišykite 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Vištiena su ryžiais ir daržovėmis',
    ingredients: {
      0: 'vištienos krūtinėlė',
      1: 'nevirti ryžiai',
      2: 'paprika',
      3: 'brokolis',
      4: 'aliejus',
      5: 'druska, pipirai, ciberžolė',
    },
    steps: {
      0: 'Virkite ryžius ~15 min., kol suminkštės.',
      1: 'Supjaustykite vištieną kubeliais ir pagardinkite.',
      2: 'Kepkite ją aliejuje 6–7 min., kol gražiai apskrus.',
      3: 'Sudėkite daržoves, kepkite dar 5 min. ir patiekite ant ryžių.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Kalakutienos kukuliai su cukinija',
    ingredients: {
      0: 'malta kalakutiena',
      1: 'cukinija',
      2: 'pomidorai',
      3: 'aliejus',
      4: 'česnakas, druska, pipirai',
    },
    steps: {
      0: 'Pagardinkite mėsą; suformuokite graikinio riešuto dydžio rutuliukus.',
      1: 'Apkepkite juos aliejuje 5–6 min., dažnai vartydami.',
      2: 'Sudėkite griežinėliais pjaustytą cukiniją ir smulkintus pomidorus.',
      3: 'Uždenkite ir troškinkite 10 min., kol mėsa bus gatava.',
    },
  },
  mnShrimpZucchini: {
    name: 'Krevetės su cukinija alyvuogių aliejuje',
    ingredients: {
      0: 'valytos krevetės',
      1: 'cukinija',
      2: 'alyvuogių aliejus',
      3: 'česnakas',
      4: 'citrina, petražolės',
    },
    steps: {
      0: 'Supjaustykite cukiniją pusmėnuliais, o česnaką – plonais griežinėliais.',
      1: 'Pašildykite česnaką aliejuje 30 sek.',
      2: 'Sudėkite cukiniją ir kepkite 4–5 min.',
      3: 'Sudėkite krevetes, kepkite 3 min., kol parausvės, apšlakstykite citrina ir pabarstykite petražolėmis.',
    },
  },
  mnPorkCauliflower: {
    name: 'Kiaulienos muštinis su žiedinių kopūstų koše',
    ingredients: {
      0: 'kiaulienos muštinis',
      1: 'žiedinis kopūstas',
      2: 'pieno grietinėlė',
      3: 'sviestas',
      4: 'druska, pipirai, muskatas',
    },
    steps: {
      0: 'Virkite žiedinį kopūstą 10–12 min., kol suminkštės.',
      1: 'Gerai nusunkite ir sutrinkite su grietinėle, sviestu ir muskatu.',
      2: 'Pagardinkite muštinį ir kepkite po 5–6 min. iš abiejų pusių.',
      3: 'Palikite 3 min. pailsėti ir patiekite su koše.',
    },
  },
  mnTunaSalad: {
    name: 'Tuno salotos su alyvuogių aliejumi',
    ingredients: {
      0: 'konservuotas tunas sūryme',
      1: 'kiaušinis',
      2: 'salotų lapai',
      3: 'agurkas',
      4: 'pomidorai',
      5: 'alyvuogių aliejus',
      6: 'citrina',
    },
    steps: {
      0: 'Virkite kiaušinį 9 min. ir atvėsinkite šaltame vandenyje.',
      1: 'Suplėšykite salotas, supjaustykite agurką ir pomidorus.',
      2: 'Nusunkite tuną ir susmulkinkite šakute.',
      3: 'Viską sumaišykite, sudėkite į ketvirčius perpjautą kiaušinį, apšlakstykite aliejumi ir citrina.',
    },
  },
  mnCaesarChicken: {
    name: 'Cezario salotos su vištiena be skrebučių',
    ingredients: {
      0: 'vištienos krūtinėlė',
      1: 'romaninės salotos',
      2: 'parmezanas',
      3: 'Cezario padažas',
      4: 'druska, pipirai',
    },
    steps: {
      0: 'Pagardinkite vištieną ir kepkite ant grotelių po 6–7 min. iš abiejų pusių.',
      1: 'Palikite 5 min. pailsėti ir supjaustykite juostelėmis.',
      2: 'Suplėšykite salotas į didelį dubenį.',
      3: 'Sudėkite vištieną, apšlakstykite padažu ir užtarkuokite parmezano.',
    },
  },
  mnCodQuinoa: {
    name: 'Menkė su bolivine balanda ir daržovėmis',
    ingredients: {
      0: 'menkės filė',
      1: 'bolivinė balanda (kynva)',
      2: 'cukinija',
      3: 'vyšniniai pomidorai',
      4: 'alyvuogių aliejus',
      5: 'citrina, krapai',
    },
    steps: {
      0: 'Nuplaukite bolivinę balandą ir virkite 15 min., kol taps puri.',
      1: 'Griežinėliais pjaustytą cukiniją ir pomidorus 5 min. pakepinkite aliejuje.',
      2: 'Ant viršaus uždėkite menkę, uždenkite ir troškinkite 7–8 min.',
      3: 'Patiekite ant bolivinės balandos su citrina ir krapais.',
    },
  },
  mnTurkeyChili: {
    name: 'Kalakutienos čili su pupelėmis',
    ingredients: {
      0: 'malta kalakutiena',
      1: 'raudonosios pupelės, virtos',
      2: 'pomidorai',
      3: 'svogūnas',
      4: 'aliejus',
      5: 'malta paprika, kuminas, čili',
    },
    steps: {
      0: 'Susmulkinkite svogūną ir 3 min. pakepinkite aliejuje.',
      1: 'Sudėkite maltą mėsą ir smulkindami kepkite 5 min.',
      2: 'Įmaišykite prieskonius, smulkintus pomidorus ir pupeles.',
      3: 'Troškinkite 15 min., retkarčiais pamaišydami.',
    },
  },
  mnTofuRice: {
    name: 'Tofu su ryžiais ir daržovėmis',
    ingredients: {
      0: 'tofu',
      1: 'nevirti ryžiai',
      2: 'paprika',
      3: 'brokolis',
      4: 'aliejus',
      5: 'sojų padažas',
    },
    steps: {
      0: 'Virkite ryžius ~15 min., kol suminkštės.',
      1: 'Nuspauskite tofu vandenį ir supjaustykite jį kubeliais.',
      2: 'Kepkite jį aliejuje 5–6 min., kol apskrus iš visų pusių.',
      3: 'Sudėkite daržoves, įpilkite sojų padažo ir maišydami kepkite dar 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Lęšių sriuba su daržovėmis',
    ingredients: {
      0: 'raudonieji lęšiai',
      1: 'morka',
      2: 'salierai',
      3: 'svogūnas',
      4: 'aliejus',
      5: 'vanduo',
      6: 'kuminas, druska, pipirai',
    },
    steps: {
      0: 'Smulkiai supjaustykite morką, salierus ir svogūną.',
      1: 'Pakepinkite juos aliejuje su kuminu 5 min.',
      2: 'Nuplaukite lęšius ir sudėkite juos kartu su vandeniu.',
      3: 'Virkite 15 min., kol lęšiai suirs, ir pagardinkite.',
    },
  },
  mnChickpeaCurry: {
    name: 'Avinžirnių karis su ryžiais',
    ingredients: {
      0: 'avinžirniai, virti',
      1: 'nevirti ryžiai',
      2: 'kokosų pienas',
      3: 'pomidorai',
      4: 'svogūnas',
      5: 'kario milteliai, druska',
    },
    steps: {
      0: 'Virkite ryžius 15 min., kol suminkštės.',
      1: 'Smulkintą svogūną pakaitinkite trupučiu kokosų pieno.',
      2: 'Sudėkite karį, avinžirnius, pomidorus ir supilkite likusį kokosų pieną.',
      3: 'Troškinkite 10 min., pasūdykite ir patiekite ant ryžių.',
    },
  },
  mnPaneerSpinach: {
    name: 'Panyras su špinatais ir ryžiais',
    ingredients: {
      0: 'panyro sūris',
      1: 'špinatai',
      2: 'nevirti ryžiai',
      3: 'pieno grietinėlė',
      4: 'aliejus',
      5: 'garam masala, imbieras',
    },
    steps: {
      0: 'Virkite ryžius 15 min., kol suminkštės.',
      1: 'Supjaustykite panyrą kubeliais ir kepkite aliejuje 3–4 min., kol apskrus.',
      2: 'Sudėkite špinatus, imbierą ir garam masalą ir palaukite, kol špinatai suvys.',
      3: 'Įmaišykite grietinėlę, pašildykite ir patiekite su ryžiais.',
    },
  },
  mnBurritoBowl: {
    name: 'Burito dubenėlis su pupelėmis ir daržovėmis',
    ingredients: {
      0: 'juodosios pupelės, virtos',
      1: 'nevirti ryžiai',
      2: 'kukurūzai',
      3: 'pomidorai',
      4: 'avokadas',
      5: 'žalioji citrina, kalendra, druska',
    },
    steps: {
      0: 'Virkite ryžius 12 min. ir išpurenkite šakute.',
      1: 'Kartu pašildykite pupeles ir kukurūzus 3 min.',
      2: 'Pomidorus ir avokadą supjaustykite kubeliais, sumaišykite su žaliąja citrina ir druska.',
      3: 'Viską sudėkite ant ryžių ir pabarstykite kalendra.',
    },
  },
  mnMushroomRisotto: {
    name: 'Rizotas su grybais',
    ingredients: {
      0: 'arborio ryžiai',
      1: 'pievagrybiai',
      2: 'parmezanas',
      3: 'sviestas',
      4: 'svogūnas',
      5: 'daržovių sultinys',
    },
    steps: {
      0: 'Susmulkinkite svogūną ir pakepinkite pusėje sviesto.',
      1: 'Sudėkite griežinėliais pjaustytus grybus ir kepkite, kol paruduos.',
      2: 'Suberkite sausus ryžius ir maišydami paskrudinkite 1 min.',
      3: 'Maišydami po samtį pilkite karštą sultinį, maždaug 18 minučių.',
      4: 'Įmaišykite parmezaną ir likusį sviestą ir trumpam palikite.',
    },
  },
  mnEggplantFeta: {
    name: 'Keptas baklažanas su feta',
    ingredients: {
      0: 'baklažanas',
      1: 'pomidorai',
      2: 'feta',
      3: 'alyvuogių aliejus',
      4: 'česnakas, raudonėlis',
    },
    steps: {
      0: 'Įkaitinkite orkaitę iki 200°C.',
      1: 'Supjaustykite baklažaną ir pomidorus griežinėliais.',
      2: 'Sluoksniuokite kepimo inde su aliejumi, česnaku ir raudonėliu.',
      3: 'Kepkite 20 min.; užtrupinkite fetos ir kepkite dar 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salotos su ant grotelių keptu halumiu',
    ingredients: {
      0: 'halumio sūris',
      1: 'salotų lapai',
      2: 'agurkas',
      3: 'pomidorai',
      4: 'alyvuogių aliejus',
      5: 'citrina, mėtos',
    },
    steps: {
      0: 'Supjaustykite halumį maždaug centimetro storio griežinėliais.',
      1: 'Kepkite ant grotelių po 2 min. iš abiejų pusių, kol apskrus.',
      2: 'Suplėšykite salotas, supjaustykite agurką ir pomidorus.',
      3: 'Sumaišykite su aliejumi, citrina ir mėtomis, ant viršaus uždėkite šiltą sūrį.',
    },
  },
  snNutMix: {
    name: 'Riešutų mišinys',
    ingredients: {
      0: 'riešutai (migdolai, graikiniai, anakardžiai)',
    },
    steps: {
      0: 'Atsimatuokite savo porciją.',
      1: 'Kad būtų skaniau, galite paskrudinti sausoje keptuvėje.',
    },
  },
  snCottageCucumber: {
    name: 'Grūdėta varškė su agurku',
    ingredients: {
      0: 'grūdėta varškė 5%',
      1: 'agurkas',
      2: 'krapai',
      3: 'druska, pipirai',
    },
    steps: {
      0: 'Supjaustykite agurką kubeliais.',
      1: 'Įmaišykite jį į varškę.',
      2: 'Pagardinkite krapais, druska ir pipirais.',
    },
  },
  snYogurtHoney: {
    name: 'Graikiškas jogurtas su medumi',
    ingredients: {
      0: 'natūralus graikiškas jogurtas',
      1: 'natūralus bičių medus',
    },
    steps: {
      0: 'Sudėkite jogurtą į dubenėlį.',
      1: 'Apšlakstykite medumi.',
    },
  },
  snBoiledEggs: {
    name: 'Virti kiaušiniai',
    ingredients: {
      0: 'kiaušiniai',
      1: 'druska',
    },
    steps: {
      0: 'Įleiskite kiaušinius į vos kunkuliuojantį vandenį ir virkite 8–9 min.',
      1: 'Atvėsinkite po šaltu tekančiu vandeniu.',
      2: 'Nulupkite ir pabarstykite trupučiu druskos.',
    },
  },
  snCheeseCubes: {
    name: 'Sūrio kubeliai',
    ingredients: {
      0: 'kietasis sūris',
    },
    steps: {
      0: 'Supjaustykite sūrį 1 cm kubeliais.',
      1: 'Palaikykite ne šaldytuve, kad skonis būtų sodresnis.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese iešmeliai',
    ingredients: {
      0: 'mažieji mocarelos rutuliukai',
      1: 'vyšniniai pomidorai',
      2: 'bazilikas',
      3: 'alyvuogių aliejus',
    },
    steps: {
      0: 'Nusunkite mocarelą ir nuplaukite pomidorus.',
      1: 'Suverkite juos ant iešmelių pakaitomis su baziliko lapeliais.',
      2: 'Apšlakstykite alyvuogių aliejumi.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Agurkų laiveliai su tunu',
    ingredients: {
      0: 'agurkas',
      1: 'konservuotas tunas sūryme',
      2: 'natūralus graikiškas jogurtas',
      3: 'kreminis sūris',
      4: 'citrina, pipirai',
    },
    steps: {
      0: 'Perpjaukite agurką išilgai ir išskobkite sėklas.',
      1: 'Gerai nusunkite tuną.',
      2: 'Sutrinkite jį su jogurtu, kreminiu sūriu, citrina ir pipirais.',
      3: 'Įdarą sudėkite į agurko puseles.',
    },
  },
  snHummusVeg: {
    name: 'Humusas su daržovių lazdelėmis',
    ingredients: {
      0: 'humusas',
      1: 'morka',
      2: 'agurkas',
      3: 'paprika',
    },
    steps: {
      0: 'Nuskuskite morką, kitas daržoves nuplaukite.',
      1: 'Visas supjaustykite piršto ilgio lazdelėmis.',
      2: 'Patiekite su humusu pamirkyti.',
    },
  },
  snBerriesCream: {
    name: 'Uogos su plakta grietinėle',
    ingredients: {
      0: 'uogos',
      1: 'pieno grietinėlė plakimui 33%',
      2: 'vanilė',
    },
    steps: {
      0: 'Plakite šaltą grietinėlę su vanile ~2 min.',
      1: 'Nuplaukite uogas ir atsargiai nusausinkite.',
      2: 'Sudėkite grietinėlę ant uogų.',
    },
  },
  snBeefJerky: {
    name: 'Džiovinta jautiena',
    ingredients: {
      0: 'džiovinta jautiena',
    },
    steps: {
      0: 'Atsimatuokite savo porciją. Skaniausia su stikline vandens.',
    },
  },
  snEdamame: {
    name: 'Edamamės',
    ingredients: {
      0: 'edamamių ankštys',
      1: 'druska',
    },
    steps: {
      0: 'Virkite ankštis 4–5 min., kol pupelės suminkštės.',
      1: 'Nusunkite ir pabarstykite trupučiu druskos.',
      2: 'Išspauskite pupeles ir valgykite tik jas. Ankštys nevalgomos.',
    },
  },
  snBanana: {
    name: 'Bananas',
    ingredients: {
      0: 'bananas',
    },
    steps: {
      0: 'Nulupkite ir valgykite: kuo prinokesnis, tuo saldesnis.',
    },
  },
  snDarkChocolate: {
    name: 'Juodasis šokoladas 85%',
    ingredients: {
      0: 'juodasis šokoladas 85%',
    },
    steps: {
      0: 'Atsilaužkite savo porciją ir leiskite jai lėtai tirpti.',
    },
  },
  snApplePeanut: {
    name: 'Obuolys su žemės riešutų sviestu',
    ingredients: {
      0: 'obuolys',
      1: 'žemės riešutų sviestas',
    },
    steps: {
      0: 'Nuplaukite obuolį ir išpjaukite sėklalizdį.',
      1: 'Supjaustykite skiltelėmis.',
      2: 'Skilteles mirkykite į žemės riešutų sviestą.',
    },
  },
  snRiceCakesCottage: {
    name: 'Ryžių trapučiai su varške',
    ingredients: {
      0: 'ryžių trapučiai',
      1: 'neriebi grūdėta varškė',
      2: 'žolelės',
    },
    steps: {
      0: 'Užtepkite varškės ant trapučių.',
      1: 'Užberkite smulkintų žolelių ir valgykite, kol trapučiai traškūs.',
    },
  },
  snApplesauce: {
    name: 'Obuolių tyrė',
    ingredients: {
      0: 'nesaldinta obuolių tyrė',
    },
    steps: {
      0: 'Sudėkite tyrę į dubenėlį.',
      1: 'Jei mėgstate, įberkite žiupsnelį cinamono.',
    },
  },
  snPineapple: {
    name: 'Ananaso gabaliukai',
    ingredients: {
      0: 'šviežias ananasas',
    },
    steps: {
      0: 'Nupjaukite žievę, išpjaukite šerdį, o likusią dalį supjaustykite gabaliukais.',
    },
  },
};
