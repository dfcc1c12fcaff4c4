export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Kaurapuuro marjoilla ja hunajalla',
    ingredients: {
      0: 'kauraa',
      1: 'maitoa',
      2: 'marjoja',
      3: 'hunajaa',
      4: 'suolaa',
    },
    steps: {
      0: 'Kaada maito kauran päälle ja lisää ripaus suolaa.',
      1: 'Keitä miedolla lämmöllä 5 min koko ajan sekoittaen.',
      2: 'Ota pois liedeltä ja anna sakeutua 1 min.',
      3: 'Siirrä puuro kulhoon. Lisää päälle marjat ja valuta pinnalle vähän hunajaa.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Kreikkalaista jogurttia granolalla ja hedelmillä',
    ingredients: {
      0: 'kreikkalainen jogurtti',
      1: 'granola',
      2: 'persikkaa tai marjoja',
    },
    steps: {
      0: 'Lusikoi jogurtti kulhoon.',
      1: 'Huuhtele hedelmät ja leikkaa ne suupaloiksi.',
      2: 'Ripottele granola jogurtin päälle.',
      3: 'Lisää hedelmät ja tarjoile, kun granola on vielä rapeaa.',
    },
  },
  bfEggsAvocado: {
    name: 'Paistetut munat avokadolla',
    ingredients: {
      0: 'munat',
      1: 'avokado',
      2: 'oliiviöljyä',
      3: 'suolaa, pippuria',
    },
    steps: {
      0: 'Kuumenna öljy pannulla keskilämmöllä.',
      1: 'Riko munat pannulle ja paista 3–4 min, kunnes valkuaiset hyytyvät.',
      2: 'Halkaise avokado, poista kivi ja viipaloi hedelmäliha.',
      3: 'Tarjoile munat ja avokado yhdessä, päällä hieman suolaa ja pippuria.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Juusto-pinaatti-omeletti',
    ingredients: {
      0: 'munat',
      1: 'kovaa juustoa',
      2: 'pinaattia',
      3: 'voita',
      4: 'suolaa, pippuria',
    },
    steps: {
      0: 'Vatkaa munat, ripaus suolaa ja vähän pippuria.',
      1: 'Sulata voi ja kuullota pinaattia 1 min, kunnes se pehmenee.',
      2: 'Kaada munat pannulle ja ripottele päälle juustoraaste.',
      3: 'Peitä kannella, kypsennä miedolla lämmöllä 3–4 min ja taita kaksin kerroin.',
    },
  },
  bfCottageBerries: {
    name: 'Raejuustoa marjoilla',
    ingredients: {
      0: 'raejuusto 5 %',
      1: 'marjoja',
    },
    steps: {
      0: 'Lusikoi raejuusto kulhoon.',
      1: 'Huuhtele marjat ja kuivaa ne varovasti talouspaperilla.',
      2: 'Ripottele marjat päälle.',
    },
  },
  bfProteinPancakes: {
    name: 'Proteiinipannukakut',
    ingredients: {
      0: 'muna',
      1: 'kauraa',
      2: 'herneproteiinijauhetta',
      3: 'banaani',
      4: 'leivinjauhetta',
      5: 'öljyä paistamiseen',
    },
    steps: {
      0: 'Soseuta muna, banaani ja kaura tasaiseksi.',
      1: 'Sekoita joukkoon proteiinijauhe ja leivinjauhe; ohenna vedellä, jos taikina on paksua.',
      2: 'Kuumenna pisara öljyä tarttumattomalla pannulla.',
      3: 'Paista pieniä pannukakkuja 2 min per puoli.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avokadopaahtoleipää haudutetulla munalla',
    ingredients: {
      0: 'vehnäleipää',
      1: 'avokado',
      2: 'muna',
      3: 'etikkaa',
      4: 'sitruunaa, suolaa, pippuria',
    },
    steps: {
      0: 'Kuumenna vesi ja loraus etikkaa hiljalleen poreilevaksi.',
      1: 'Liu’uta muna varovasti veteen, hauduta 3 min ja nosta pois vedestä.',
      2: 'Paahda leipä kullanruskeaksi.',
      3: 'Soseuta avokado ja levitä se leivälle. Nosta muna päälle ja mausta.',
    },
  },
  bfChiaPudding: {
    name: 'Chiavanukas kookosmaidolla ja marjoilla',
    ingredients: {
      0: 'chiansiemeniä',
      1: 'kookosmaitoa',
      2: 'marjoja (vadelmia, mustikoita)',
      3: 'vaniljaa',
    },
    steps: {
      0: 'Edellisenä iltana: sekoita chiansiemenet ja vanilja kookosmaitoon.',
      1: 'Odota 5 min ja sekoita uudelleen välttääksesi kokkareet.',
      2: 'Peitä ja pidä jääkaapissa yön yli.',
      3: 'Lisää marjat päälle juuri ennen tarjoilua.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Suolattua lohta tuorejuustolla',
    ingredients: {
      0: 'suolattua lohta',
      1: 'tuorejuustoa',
      2: 'kurkku',
      3: 'tilliä',
      4: 'sitruunaa',
    },
    steps: {
      0: 'Leikkaa kurkku ohuiksi suikaleiksi.',
      1: 'Levitä tuorejuusto lohiviipaleille.',
      2: 'Aseta kurkku päälle ja kääri rulliksi.',
      3: 'Viimeistele tillillä ja sitruunapuristuksella.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Munanvalkuaisomeletti vihanneksilla',
    ingredients: {
      0: 'munanvalkuaisia',
      1: 'paprika',
      2: 'tomaatit',
      3: 'öljyä',
      4: 'suolaa, yrttejä',
    },
    steps: {
      0: 'Kuutioi paprika ja tomaatit.',
      1: 'Pehmennä niitä öljyssä 3 min.',
      2: 'Vatkaa munanvalkuaiset, suola ja yrtit ja kaada seos pannulle.',
      3: 'Peitä kannella ja kypsennä 3–4 min, kunnes omeletti on juuri hyytynyt.',
    },
  },
  mnChickenSalad: {
    name: 'Grillattua kananrintaa vihreäsalaatilla',
    ingredients: {
      0: 'kananrintaa',
      1: 'salaatinlehtiä',
      2: 'kurkku',
      3: 'oliiviöljyä',
      4: 'sitruunaa, suolaa, pippuria',
    },
    steps: {
      0: 'Taputtele kananrinta kuivaksi talouspaperilla ja mausta suolalla ja pippurilla.',
      1: 'Grillaa 6–7 min per puoli, kunnes lihasneste on kirkasta.',
      2: 'Revi salaatinlehdet ja viipaloi kurkku.',
      3: 'Mausta salaatti öljyllä ja sitruunamehulla ja nosta kana päälle.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Uunikanaa vihannesten kanssa',
    ingredients: {
      0: 'kananrintaa',
      1: 'kesäkurpitsa',
      2: 'paprika',
      3: 'parsakaali',
      4: 'oliiviöljyä',
      5: 'mausteita',
    },
    steps: {
      0: 'Kuumenna uuni 200°C:een.',
      1: 'Leikkaa kana ja vihannekset suupaloiksi.',
      2: 'Sekoita kaikki pellillä öljyn ja mausteiden kanssa.',
      3: 'Paista 20–25 min, kunnes kana on täysin kypsää.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Lohta parsakaalin kanssa',
    ingredients: {
      0: 'lohifileetä',
      1: 'parsakaali',
      2: 'oliiviöljyä',
      3: 'sitruunaa, suolaa',
    },
    steps: {
      0: 'Höyrytä parsakaalia 5–6 min niin, että se jää hieman rapeaksi.',
      1: 'Taputtele lohi kuivaksi talouspaperilla ja suolaa molemmilta puolilta.',
      2: 'Paista lohta pannulla öljyssä 3–4 min per puoli.',
      3: 'Tarjoile parsakaalin ja sitruunapuristuksen kanssa.',
    },
  },
  mnSteakVeg: {
    name: 'Pihvi grillattujen vihannesten kanssa',
    ingredients: {
      0: 'naudanpihvi',
      1: 'kesäkurpitsa',
      2: 'paprika',
      3: 'oliiviöljyä',
      4: 'suolaa, pippuria, rosmariinia',
    },
    steps: {
      0: 'Taputtele pihvi kuivaksi ja hiero mausteet pintaan.',
      1: 'Kuumenna öljy pannulla, kunnes se väreilee.',
      2: 'Paista pihviä 3–4 min per puoli.',
      3: 'Anna pihvin levätä 5 min. Grillaa sillä välin viipaloidut vihannekset.',
    },
  },
  mnBeefStirfry: {
    name: 'Naudanlihawokki vihanneksilla',
    ingredients: {
      0: 'naudanlihaa',
      1: 'paprika',
      2: 'parsakaali',
      3: 'vihreitä papuja',
      4: 'soijakastiketta',
      5: 'öljyä',
      6: 'valkosipulia, inkivääriä',
    },
    steps: {
      0: 'Leikkaa liha ohuiksi suikaleiksi poikkisyin.',
      1: 'Ruskista lihaa hyvin kuumassa öljyssä 2–3 min ja nosta sivuun.',
      2: 'Paista vihanneksia sekoittaen 5 min; lisää valkosipuli ja inkivääri.',
      3: 'Palauta liha pannulle, kaada joukkoon soijakastike ja sekoittele 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Kanaa riisillä ja vihanneksilla',
    ingredients: {
      0: 'kananrintaa',
      1: 'keittämätöntä riisiä',
      2: 'paprika',
      3: 'parsakaali',
      4: 'öljyä',
      5: 'suolaa, pippuria, kurkumaa',
    },
    steps: {
      0: 'Keitä riisiä ~15 min, kunnes se on kypsää.',
      1: 'Kuutioi kana ja mausta se.',
      2: 'Paista kanaa öljyssä 6–7 min kullanruskeaksi.',
      3: 'Lisää vihannekset, kypsennä vielä 5 min ja tarjoile riisin päällä.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Kalkkunapullat kesäkurpitsan kanssa',
    ingredients: {
      0: 'kalkkunan jauhelihaa',
      1: 'kesäkurpitsa',
      2: 'tomaatit',
      3: 'öljyä',
      4: 'valkosipulia, suolaa, pippuria',
    },
    steps: {
      0: 'Mausta jauheliha ja pyöritä siitä saksanpähkinän kokoisia pullia.',
      1: 'Ruskista pullia öljyssä 5–6 min usein käännellen.',
      2: 'Lisää viipaloitu kesäkurpitsa ja pilkotut tomaatit.',
      3: 'Hauduta kannen alla 10 min, kunnes liha on täysin kypsää.',
    },
  },
  mnShrimpZucchini: {
    name: 'Katkarapuja ja kesäkurpitsaa oliiviöljyssä',
    ingredients: {
      0: 'kuorittuja katkarapuja',
      1: 'kesäkurpitsa',
      2: 'oliiviöljyä',
      3: 'valkosipulia',
      4: 'sitruunaa, persiljaa',
    },
    steps: {
      0: 'Leikkaa kesäkurpitsa puolikuiksi ja valkosipuli ohuiksi viipaleiksi.',
      1: 'Lämmitä valkosipulia öljyssä 30 sekuntia.',
      2: 'Lisää kesäkurpitsa ja paista 4–5 min.',
      3: 'Lisää katkaravut, kypsennä 3 min vaaleanpunaisiksi ja viimeistele sitruunalla ja persiljalla.',
    },
  },
  mnPorkCauliflower: {
    name: 'Porsaankyljys kukkakaalimuusilla',
    ingredients: {
      0: 'porsaankyljys',
      1: 'kukkakaali',
      2: 'kermaa',
      3: 'voita',
      4: 'suolaa, pippuria, muskottipähkinää',
    },
    steps: {
      0: 'Keitä kukkakaalia 10–12 min, kunnes se on pehmeää.',
      1: 'Valuta hyvin ja soseuta kerman, voin ja muskottipähkinän kanssa.',
      2: 'Mausta kyljys ja paista sitä 5–6 min per puoli.',
      3: 'Anna kyljyksen levätä 3 min ja tarjoile muusin kanssa.',
    },
  },
  mnTunaSalad: {
    name: 'Tonnikalasalaatti oliiviöljyllä',
    ingredients: {
      0: 'tonnikalasäilyke suolavedessä',
      1: 'muna',
      2: 'salaatinlehtiä',
      3: 'kurkku',
      4: 'tomaatit',
      5: 'oliiviöljyä',
      6: 'sitruunaa',
    },
    steps: {
      0: 'Keitä munaa 9 min ja jäähdytä kylmässä vedessä.',
      1: 'Revi salaatinlehdet ja pilko kurkku ja tomaatit.',
      2: 'Valuta tonnikala ja hajota se pieniksi paloiksi.',
      3: 'Yhdistä ainekset ja leikkaa muna neljään osaan. Lisää öljy ja sitruunamehu.',
    },
  },
  mnCaesarChicken: {
    name: 'Kana-caesar ilman krutonkeja',
    ingredients: {
      0: 'kananrintaa',
      1: 'roomansalaattia',
      2: 'parmesaania',
      3: 'caesar-kastiketta',
      4: 'suolaa, pippuria',
    },
    steps: {
      0: 'Mausta kana ja grillaa sitä 6–7 min per puoli.',
      1: 'Anna kypsän kanan levätä 5 min ja leikkaa se suikaleiksi.',
      2: 'Revi roomansalaatti isoon kulhoon.',
      3: 'Lisää kana, valuta päälle kastiketta ja raasta pinnalle parmesaania.',
    },
  },
  mnCodQuinoa: {
    name: 'Turskaa kvinoan ja vihannesten kanssa',
    ingredients: {
      0: 'turskafileetä',
      1: 'kvinoaa',
      2: 'kesäkurpitsa',
      3: 'kirsikkatomaatteja',
      4: 'oliiviöljyä',
      5: 'sitruunaa, tilliä',
    },
    steps: {
      0: 'Huuhtele kvinoa ja hauduta 15 min kuohkeaksi.',
      1: 'Pehmennä viipaloitua kesäkurpitsaa ja tomaatteja öljyssä 5 min.',
      2: 'Aseta turska päälle, peitä kannella ja höyrytä 7–8 min.',
      3: 'Tarjoile kvinoan päällä sitruunan ja tillin kera.',
    },
  },
  mnTurkeyChili: {
    name: 'Kalkkunachili papujen kanssa',
    ingredients: {
      0: 'kalkkunan jauhelihaa',
      1: 'punaiset pavut, keitetyt',
      2: 'tomaatit',
      3: 'sipuli',
      4: 'öljyä',
      5: 'paprikajauhetta, juustokuminaa, chiliä',
    },
    steps: {
      0: 'Pilko sipuli ja pehmennä sitä öljyssä 3 min.',
      1: 'Lisää jauheliha ja ruskista 5 min samalla hienontaen.',
      2: 'Sekoita joukkoon mausteet, pilkotut tomaatit ja pavut.',
      3: 'Hauduta 15 min välillä sekoittaen.',
    },
  },
  mnTofuRice: {
    name: 'Tofua riisillä ja vihanneksilla',
    ingredients: {
      0: 'tofu',
      1: 'keittämätöntä riisiä',
      2: 'paprika',
      3: 'parsakaali',
      4: 'öljyä',
      5: 'soijakastiketta',
    },
    steps: {
      0: 'Keitä riisiä ~15 min, kunnes se on kypsää.',
      1: 'Purista tofu kuivaksi ja leikkaa se kuutioiksi.',
      2: 'Paista tofua öljyssä 5–6 min joka puolelta kullanruskeaksi.',
      3: 'Lisää vihannekset ja soijakastike ja paista sekoittaen vielä 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Linssikeitto vihanneksilla',
    ingredients: {
      0: 'punaisia linssejä',
      1: 'porkkana',
      2: 'selleriä',
      3: 'sipuli',
      4: 'öljyä',
      5: 'vettä',
      6: 'juustokuminaa, suolaa, pippuria',
    },
    steps: {
      0: 'Hienonna porkkana, selleri ja sipuli.',
      1: 'Pehmennä niitä öljyssä juustokuminan kanssa 5 min.',
      2: 'Huuhtele linssit ja lisää ne veden kanssa.',
      3: 'Hauduta 15 min, kunnes linssit hajoavat, ja mausta.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kikhernecurry riisin kanssa',
    ingredients: {
      0: 'kikherneet, keitetyt',
      1: 'keittämätöntä riisiä',
      2: 'kookosmaitoa',
      3: 'tomaatit',
      4: 'sipuli',
      5: 'currya, suolaa',
    },
    steps: {
      0: 'Keitä riisiä 15 min, kunnes se on kypsää.',
      1: 'Pehmennä pilkottua sipulia pienessä määrässä kookosmaitoa.',
      2: 'Lisää curry, kikherneet, tomaatit ja loput kookosmaidosta.',
      3: 'Hauduta 10 min, lisää suola ja lusikoi riisin päälle.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneeria pinaatin ja riisin kanssa',
    ingredients: {
      0: 'paneer',
      1: 'pinaattia',
      2: 'keittämätöntä riisiä',
      3: 'kermaa',
      4: 'öljyä',
      5: 'garam masalaa, inkivääriä',
    },
    steps: {
      0: 'Keitä riisiä 15 min, kunnes se on kypsää.',
      1: 'Kuutioi paneer ja paista öljyssä 3–4 min kullanruskeaksi.',
      2: 'Lisää pinaatti, inkivääri ja garam masala ja anna pinaatin pehmetä.',
      3: 'Sekoita joukkoon kerma, kuumenna ja tarjoile riisin kanssa.',
    },
  },
  mnBurritoBowl: {
    name: 'Burritokulho papuilla ja vihanneksilla',
    ingredients: {
      0: 'mustat pavut, keitetyt',
      1: 'keittämätöntä riisiä',
      2: 'maissia',
      3: 'tomaatit',
      4: 'avokado',
      5: 'limettiä, korianteria, suolaa',
    },
    steps: {
      0: 'Keitä riisiä 12 min ja kuohkeuta haarukalla.',
      1: 'Lämmitä pavut ja maissi yhdessä 3 min.',
      2: 'Kuutioi tomaatit ja avokado ja sekoita limetin ja suolan kanssa.',
      3: 'Asettele kaikki riisin päälle ja ripottele pinnalle korianteria.',
    },
  },
  mnMushroomRisotto: {
    name: 'Sienirisotto',
    ingredients: {
      0: 'arborioriisiä',
      1: 'sieniä',
      2: 'parmesaania',
      3: 'voita',
      4: 'sipuli',
      5: 'kasvislientä',
    },
    steps: {
      0: 'Pilko sipuli ja pehmennä sitä puolessa voista.',
      1: 'Lisää viipaloidut sienet ja paista, kunnes ne ruskistuvat.',
      2: 'Sekoita joukkoon keittämätön riisi ja paahda 1 min.',
      3: 'Lisää kuumaa lientä kauhallinen kerrallaan noin 18 min ajan koko ajan sekoittaen.',
      4: 'Kääntele joukkoon parmesaani ja loput voista ja anna levätä pari minuuttia.',
    },
  },
  mnEggplantFeta: {
    name: 'Uunimunakoisoa fetalla',
    ingredients: {
      0: 'munakoiso',
      1: 'tomaatit',
      2: 'feta',
      3: 'oliiviöljyä',
      4: 'valkosipulia, oreganoa',
    },
    steps: {
      0: 'Kuumenna uuni 200°C:een.',
      1: 'Viipaloi munakoiso ja tomaatit.',
      2: 'Lado ne kerroksittain uunivuokaan öljyn, valkosipulin ja oreganon kanssa.',
      3: 'Paista 20 min, murenna päälle feta ja paista vielä 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Grillattu halloumisalaatti',
    ingredients: {
      0: 'halloumi',
      1: 'salaatinlehtiä',
      2: 'kurkku',
      3: 'tomaatit',
      4: 'oliiviöljyä',
      5: 'sitruunaa, minttua',
    },
    steps: {
      0: 'Leikkaa halloumi noin 1 cm:n paksuisiksi viipaleiksi.',
      1: 'Grillaa niitä 2 min per puoli kullanruskeiksi.',
      2: 'Revi salaatinlehdet ja pilko kurkku ja tomaatit.',
      3: 'Sekoita öljy, sitruunamehu ja minttu salaattiin ja nosta lämmin juusto päälle.',
    },
  },
  snNutMix: {
    name: 'Pähkinäsekoitus',
    ingredients: {
      0: 'pähkinöitä (manteleita, saksanpähkinöitä, cashewpähkinöitä)',
    },
    steps: {
      0: 'Mittaa annoksesi.',
      1: 'Paahda pähkinöitä halutessasi kuivalla pannulla, niin makua tulee lisää.',
    },
  },
  snCottageCucumber: {
    name: 'Raejuustoa kurkulla',
    ingredients: {
      0: 'raejuusto 5 %',
      1: 'kurkku',
      2: 'tilliä',
      3: 'suolaa, pippuria',
    },
    steps: {
      0: 'Kuutioi kurkku.',
      1: 'Sekoita se raejuustoon.',
      2: 'Mausta tillillä, suolalla ja pippurilla.',
    },
  },
  snYogurtHoney: {
    name: 'Kreikkalaista jogurttia hunajalla',
    ingredients: {
      0: 'kreikkalainen jogurtti',
      1: 'hunajaa',
    },
    steps: {
      0: 'Lusikoi jogurtti kulhoon.',
      1: 'Valuta hunaja päälle.',
    },
  },
  snBoiledEggs: {
    name: 'Keitetyt munat',
    ingredients: {
      0: 'munat',
      1: 'suolaa',
    },
    steps: {
      0: 'Laske munat kiehuvaan veteen ja keitä 8–9 min.',
      1: 'Jäähdytä ne kylmän juoksevan veden alla.',
      2: 'Kuori munat ja ripottele päälle hieman suolaa.',
    },
  },
  snCheeseCubes: {
    name: 'Juustokuutiot',
    ingredients: {
      0: 'kovaa juustoa',
    },
    steps: {
      0: 'Leikkaa juusto 1 cm:n kuutioiksi.',
      1: 'Anna niiden lämmetä hetki, niin maku on täyteläisempi.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese-vartaat',
    ingredients: {
      0: 'minimozzarellaa',
      1: 'kirsikkatomaatteja',
      2: 'basilikaa',
      3: 'oliiviöljyä',
    },
    steps: {
      0: 'Valuta mozzarella ja huuhtele tomaatit.',
      1: 'Pujota ne vartaisiin basilikanlehdet välissä.',
      2: 'Valuta päälle oliiviöljyä.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Tonnikalakurkkuveneitä',
    ingredients: {
      0: 'kurkku',
      1: 'tonnikalasäilyke suolavedessä',
      2: 'kreikkalainen jogurtti',
      3: 'tuorejuustoa',
      4: 'sitruunaa, pippuria',
    },
    steps: {
      0: 'Halkaise kurkku pituussuunnassa ja kaavi siemenet pois.',
      1: 'Valuta tonnikala hyvin.',
      2: 'Soseuta se jogurtin, tuorejuuston, sitruunan ja pippurin kanssa.',
      3: 'Lusikoi täyte kurkunpuolikkaisiin.',
    },
  },
  snHummusVeg: {
    name: 'Hummusta vihannestikkujen kanssa',
    ingredients: {
      0: 'hummus',
      1: 'porkkana',
      2: 'kurkku',
      3: 'paprika',
    },
    steps: {
      0: 'Kuori porkkana ja huuhtele muut vihannekset.',
      1: 'Leikkaa kaikki sormen mittaisiksi tikuiksi.',
      2: 'Tarjoile hummuksen kanssa dipattaviksi.',
    },
  },
  snBerriesCream: {
    name: 'Marjoja kermavaahdolla',
    ingredients: {
      0: 'marjoja',
      1: 'vispikermaa 33 %',
      2: 'vaniljaa',
    },
    steps: {
      0: 'Vatkaa kylmää kermaa ja vaniljaa ~2 min vaahdoksi.',
      1: 'Huuhtele marjat ja kuivaa ne varovasti talouspaperilla.',
      2: 'Lusikoi kermavaahto marjojen päälle.',
    },
  },
  snBeefJerky: {
    name: 'Naudanlihajerky',
    ingredients: {
      0: 'naudanlihajerkyä',
    },
    steps: {
      0: 'Mittaa annoksesi. Se maistuu parhaalta vesilasillisen kanssa.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamamepapuja palkoineen',
      1: 'suolaa',
    },
    steps: {
      0: 'Keitä palkoja 4–5 min, kunnes pavut ovat pehmeitä.',
      1: 'Valuta ja ripottele päälle hieman suolaa.',
      2: 'Purista pavut ulos ja syö ne. Jätä palot syömättä.',
    },
  },
  snBanana: {
    name: 'Banaani',
    ingredients: {
      0: 'banaani',
    },
    steps: {
      0: 'Kuori ja syö sellaisenaan: mitä kypsempi, sitä makeampi.',
    },
  },
  snDarkChocolate: {
    name: 'Tumma suklaa 85 %',
    ingredients: {
      0: 'tummaa suklaata 85 %',
    },
    steps: {
      0: 'Murra annoksesi ja anna sen sulaa hitaasti suussa.',
    },
  },
  snApplePeanut: {
    name: 'Omena maapähkinävoin kanssa',
    ingredients: {
      0: 'omena',
      1: 'maapähkinävoita',
    },
    steps: {
      0: 'Huuhtele omena ja poista siemenkota.',
      1: 'Leikkaa se lohkoiksi.',
      2: 'Dippaa lohkot maapähkinävoihin.',
    },
  },
  snRiceCakesCottage: {
    name: 'Riisikakut raejuustolla',
    ingredients: {
      0: 'riisikakkuja',
      1: 'rasvatonta raejuustoa',
      2: 'yrttejä',
    },
    steps: {
      0: 'Levitä raejuusto riisikakuille.',
      1: 'Lisää päälle hienonnettuja yrttejä ja syö, kun kakut ovat rapeita.',
    },
  },
  snApplesauce: {
    name: 'Omenasose',
    ingredients: {
      0: 'sokeroimatonta omenasosetta',
    },
    steps: {
      0: 'Lusikoi omenasose pieneen kulhoon.',
      1: 'Lisää halutessasi ripaus kanelia.',
    },
  },
  snPineapple: {
    name: 'Ananaspaloja',
    ingredients: {
      0: 'tuoretta ananasta',
    },
    steps: {
      0: 'Leikkaa kuori ja kova keskiosa pois ja paloittele loput.',
    },
  },
};
