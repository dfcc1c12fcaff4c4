export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Ovăz cu fructe de pădure și miere',
    ingredients: {
      0: 'fulgi de ovăz',
      1: 'lapte',
      2: 'fructe de pădure',
      3: 'miere de albine',
      4: 'sare',
    },
    steps: {
      0: 'Turnați laptele peste ovăz și adăugați un praf de sare.',
      1: 'Fierbeți la foc mic 5 min, amestecând.',
      2: 'Luați de pe foc și lăsați 1 min să se îngroașe.',
      3: 'Puneți într-un bol, adăugați fructele de pădure și stropiți cu miere.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Iaurt grecesc cu granola și fructe',
    ingredients: {
      0: 'iaurt grecesc simplu',
      1: 'granola',
      2: 'piersică sau fructe de pădure',
    },
    steps: {
      0: 'Puneți iaurtul într-un bol.',
      1: 'Clătiți fructele și tăiați-le bucăți mici.',
      2: 'Presărați granola peste iaurt.',
      3: 'Adăugați fructele și serviți cât granola e încă crocantă.',
    },
  },
  bfEggsAvocado: {
    name: 'Ouă prăjite cu avocado',
    ingredients: {
      0: 'ouă',
      1: 'avocado',
      2: 'ulei de măsline',
      3: 'sare, piper',
    },
    steps: {
      0: 'Încălziți uleiul într-o tigaie la foc mediu.',
      1: 'Spargeți ouăle în tigaie și prăjiți 3–4 min, până se încheagă albușul.',
      2: 'Tăiați avocado în două, scoateți sâmburele și feliați miezul.',
      3: 'Serviți-le împreună, cu puțină sare și piper.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omletă cu brânză și spanac',
    ingredients: {
      0: 'ouă',
      1: 'cașcaval',
      2: 'spanac',
      3: 'unt',
      4: 'sare, piper',
    },
    steps: {
      0: 'Bateți ouăle cu un praf de sare și piper.',
      1: 'Topiți untul și căliți spanacul 1 min, până se înmoaie.',
      2: 'Turnați ouăle și presărați cașcavalul ras.',
      3: 'Acoperiți, gătiți la foc mic 3–4 min, apoi împăturiți omleta în două.',
    },
  },
  bfCottageBerries: {
    name: 'Brânză de vaci cu fructe de pădure',
    ingredients: {
      0: 'brânză de vaci 5%',
      1: 'fructe de pădure',
    },
    steps: {
      0: 'Puneți brânza de vaci într-un bol.',
      1: 'Clătiți fructele de pădure și uscați-le prin tamponare.',
      2: 'Presărați fructele deasupra.',
    },
  },
  bfProteinPancakes: {
    name: 'Clătite proteice',
    ingredients: {
      0: 'ou',
      1: 'fulgi de ovăz',
      2: 'pudră proteică de mazăre',
      3: 'banană',
      4: 'praf de copt',
      5: 'ulei pentru prăjit',
    },
    steps: {
      0: 'Mixați oul, banana și ovăzul până obțineți o pastă fină.',
      1: 'Încorporați proteina și praful de copt; subțiați cu apă dacă e prea gros.',
      2: 'Încălziți câteva picături de ulei într-o tigaie antiaderentă.',
      3: 'Prăjiți clătite mici, câte 2 min pe fiecare parte.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Pâine prăjită cu avocado și ou poșat',
    ingredients: {
      0: 'pâine de grâu',
      1: 'avocado',
      2: 'ou',
      3: 'oțet',
      4: 'lămâie, sare, piper',
    },
    steps: {
      0: 'Aduceți apa, cu puțin oțet, la o fierbere ușoară.',
      1: 'Lăsați oul să alunece în apă, fierbeți-l 3 min și scoateți-l.',
      2: 'Prăjiți pâinea până se rumenește.',
      3: 'Zdrobiți avocado pe pâine, puneți oul deasupra și condimentați.',
    },
  },
  bfChiaPudding: {
    name: 'Budincă de chia cu lapte de cocos și fructe de pădure',
    ingredients: {
      0: 'semințe de chia',
      1: 'lapte de cocos',
      2: 'fructe de pădure (zmeură, afine)',
      3: 'vanilie',
    },
    steps: {
      0: 'Cu o seară înainte, amestecați semințele de chia și vanilia în laptele de cocos.',
      1: 'Așteptați 5 min și amestecați din nou, ca să nu se formeze cocoloașe.',
      2: 'Acoperiți și lăsați la rece peste noapte.',
      3: 'Adăugați fructele de pădure chiar înainte de servire.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Somon marinat cu cremă de brânză',
    ingredients: {
      0: 'somon marinat',
      1: 'cremă de brânză',
      2: 'castravete',
      3: 'mărar',
      4: 'lămâie',
    },
    steps: {
      0: 'Tăiați castravetele în fâșii subțiri.',
      1: 'Ungeți feliile de somon cu crema de brânză.',
      2: 'Așezați castravetele deasupra și rulați-le.',
      3: 'Terminați cu mărar și câteva picături de lămâie.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Omletă din albușuri cu legume',
    ingredients: {
      0: 'albușuri de ou',
      1: 'ardei gras',
      2: 'roșii',
      3: 'ulei',
      4: 'sare, verdețuri',
    },
    steps: {
      0: 'Tăiați cubulețe ardeiul și roșiile.',
      1: 'Căliți-le în ulei 3 min.',
      2: 'Bateți albușurile cu sarea și verdețurile și turnați-le în tigaie.',
      3: 'Acoperiți și gătiți 3–4 min, doar cât se încheagă.',
    },
  },
  mnChickenSalad: {
    name: 'Piept de pui la grătar cu salată verde',
    ingredients: {
      0: 'piept de pui',
      1: 'frunze de salată',
      2: 'castravete',
      3: 'ulei de măsline',
      4: 'lămâie, sare, piper',
    },
    steps: {
      0: 'Uscați puiul prin tamponare și condimentați-l cu sare și piper.',
      1: 'Frigeți-l pe grătar 6–7 min pe fiecare parte, până când sucul iese limpede.',
      2: 'Rupeți frunzele de salată și feliați castravetele.',
      3: 'Asezonați salata cu ulei și lămâie și așezați puiul deasupra.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Pui la cuptor cu legume',
    ingredients: {
      0: 'piept de pui',
      1: 'dovlecel',
      2: 'ardei gras',
      3: 'broccoli',
      4: 'ulei de măsline',
      5: 'condimente',
    },
    steps: {
      0: 'Preîncălziți cuptorul la 200°C.',
      1: 'Tăiați puiul și legumele bucăți mici.',
      2: 'Amestecați totul cu uleiul și condimentele într-o tavă.',
      3: 'Coaceți 20–25 min, până când puiul e bine pătruns.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Somon cu broccoli',
    ingredients: {
      0: 'file de somon',
      1: 'broccoli',
      2: 'ulei de măsline',
      3: 'lămâie, sare',
    },
    steps: {
      0: 'Gătiți broccoli la abur 5–6 min, ca să rămână ușor crocant.',
      1: 'Uscați somonul prin tamponare și sărați-l pe ambele părți.',
      2: 'Prăjiți-l în ulei 3–4 min pe fiecare parte.',
      3: 'Serviți cu broccoli și câteva picături de lămâie.',
    },
  },
  mnSteakVeg: {
    name: 'Friptură de vită cu legume la grătar',
    ingredients: {
      0: 'friptură de vită',
      1: 'dovlecel',
      2: 'ardei gras',
      3: 'ulei de măsline',
      4: 'sare, piper, rozmarin',
    },
    steps: {
      0: 'Uscați carnea prin tamponare și frecați-o cu condimentele.',
      1: 'Încălziți bine uleiul într-o tigaie.',
      2: 'Prăjiți carnea 3–4 min pe fiecare parte.',
      3: 'Lăsați-o să se odihnească 5 min; între timp, frigeți pe grătar legumele feliate.',
    },
  },
  mnBeefStirfry: {
    name: 'Vită la wok cu legume',
    ingredients: {
      0: 'carne de vită',
      1: 'ardei gras',
      2: 'broccoli',
      3: 'fasole verde',
      4: 'sos de soia',
      5: 'ulei',
      6: 'usturoi, ghimbir',
    },
    steps: {
      0: 'Tăiați carnea în fâșii subțiri, perpendicular pe fibră.',
      1: 'Rumeniți-o în ulei foarte încins 2–3 min și puneți-o deoparte.',
      2: 'Căliți legumele 5 min, amestecând; adăugați usturoiul și ghimbirul.',
      3: 'Puneți carnea la loc, turnați sosul de soia și amestecați 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Pui cu orez și legume',
    ingredients: {
      0: 'piept de pui',
      1: 'orez nefiert',
      2: 'ardei gras',
      3: 'broccoli',
      4: 'ulei',
      5: 'sare, piper, turmeric',
    },
    steps: {
      0: 'Fierbeți orezul ~15 min, până se înmoaie.',
      1: 'Tăiați puiul cubulețe și condimentați-l.',
      2: 'Prăjiți-l în ulei 6–7 min, până se rumenește.',
      3: 'Adăugați legumele, mai gătiți 5 min și serviți peste orez.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Chiftele de curcan cu dovlecel',
    ingredients: {
      0: 'carne tocată de curcan',
      1: 'dovlecel',
      2: 'roșii',
      3: 'ulei',
      4: 'usturoi, sare, piper',
    },
    steps: {
      0: 'Condimentați carnea tocată; formați bile de mărimea unei nuci.',
      1: 'Rumeniți-le în ulei 5–6 min, întorcându-le des.',
      2: 'Adăugați dovlecelul feliat și roșiile tocate.',
      3: 'Acoperiți și fierbeți înăbușit 10 min, până când carnea e bine pătrunsă.',
    },
  },
  mnShrimpZucchini: {
    name: 'Creveți cu dovlecel în ulei de măsline',
    ingredients: {
      0: 'creveți decorticați',
      1: 'dovlecel',
      2: 'ulei de măsline',
      3: 'usturoi',
      4: 'lămâie, pătrunjel',
    },
    steps: {
      0: 'Tăiați dovlecelul în semilune și usturoiul în felii subțiri.',
      1: 'Încălziți usturoiul în ulei 30 sec.',
      2: 'Adăugați dovlecelul și prăjiți 4–5 min.',
      3: 'Adăugați creveții, gătiți 3 min, până devin roz, și terminați cu lămâie și pătrunjel.',
    },
  },
  mnPorkCauliflower: {
    name: 'Cotlet de porc cu piure de conopidă',
    ingredients: {
      0: 'cotlet de porc',
      1: 'conopidă',
      2: 'smântână dulce din lapte',
      3: 'unt',
      4: 'sare, piper, nucșoară',
    },
    steps: {
      0: 'Fierbeți conopida 10–12 min, până se înmoaie.',
      1: 'Scurgeți-o bine și pasați-o cu smântâna, untul și nucșoara.',
      2: 'Condimentați cotletul și prăjiți-l 5–6 min pe fiecare parte.',
      3: 'Lăsați-l să se odihnească 3 min și serviți-l cu piureul.',
    },
  },
  mnTunaSalad: {
    name: 'Salată de ton cu ulei de măsline',
    ingredients: {
      0: 'ton la conservă în saramură',
      1: 'ou',
      2: 'frunze de salată',
      3: 'castravete',
      4: 'roșii',
      5: 'ulei de măsline',
      6: 'lămâie',
    },
    steps: {
      0: 'Fierbeți oul 9 min și răciți-l sub jet de apă rece.',
      1: 'Rupeți frunzele de salată și tocați castravetele și roșiile.',
      2: 'Scurgeți tonul și desfaceți-l în bucăți.',
      3: 'Combinați totul, tăiați oul în sferturi și asezonați cu ulei și lămâie.',
    },
  },
  mnCaesarChicken: {
    name: 'Salată Caesar cu pui, fără crutoane',
    ingredients: {
      0: 'piept de pui',
      1: 'salată romană',
      2: 'parmezan',
      3: 'dressing Caesar',
      4: 'sare, piper',
    },
    steps: {
      0: 'Condimentați puiul și frigeți-l pe grătar 6–7 min pe fiecare parte.',
      1: 'Lăsați-l să se odihnească 5 min și tăiați-l fâșii.',
      2: 'Rupeți salata romană într-un bol mare.',
      3: 'Adăugați puiul, stropiți cu dressing și radeți parmezanul deasupra.',
    },
  },
  mnCodQuinoa: {
    name: 'Cod cu quinoa și legume',
    ingredients: {
      0: 'file de cod',
      1: 'quinoa',
      2: 'dovlecel',
      3: 'roșii cherry',
      4: 'ulei de măsline',
      5: 'lămâie, mărar',
    },
    steps: {
      0: 'Clătiți quinoa și fierbeți-o la foc mic 15 min, până devine pufoasă.',
      1: 'Căliți dovlecelul feliat și roșiile în ulei 5 min.',
      2: 'Așezați codul deasupra, acoperiți și gătiți la abur 7–8 min.',
      3: 'Serviți peste quinoa, cu lămâie și mărar.',
    },
  },
  mnTurkeyChili: {
    name: 'Chili de curcan cu fasole',
    ingredients: {
      0: 'carne tocată de curcan',
      1: 'fasole roșie fiartă',
      2: 'roșii',
      3: 'ceapă',
      4: 'ulei',
      5: 'boia, chimion, chili',
    },
    steps: {
      0: 'Tocați ceapa și căliți-o în ulei 3 min.',
      1: 'Adăugați carnea tocată și rumeniți-o 5 min, desfăcând-o cu lingura.',
      2: 'Adăugați condimentele, roșiile tocate și fasolea.',
      3: 'Fierbeți la foc mic 15 min, amestecând din când în când.',
    },
  },
  mnTofuRice: {
    name: 'Tofu cu orez și legume',
    ingredients: {
      0: 'tofu',
      1: 'orez nefiert',
      2: 'ardei gras',
      3: 'broccoli',
      4: 'ulei',
      5: 'sos de soia',
    },
    steps: {
      0: 'Fierbeți orezul ~15 min, până se înmoaie.',
      1: 'Presați tofu-ul ca să-l uscați și tăiați-l cuburi.',
      2: 'Prăjiți-l în ulei 5–6 min, până se rumenește pe toate părțile.',
      3: 'Adăugați legumele și sosul de soia și mai căliți 4 min, amestecând.',
    },
  },
  mnLentilSoup: {
    name: 'Supă de linte cu legume',
    ingredients: {
      0: 'linte roșie',
      1: 'morcov',
      2: 'tije de țelină',
      3: 'ceapă',
      4: 'ulei',
      5: 'apă',
      6: 'chimion, sare, piper',
    },
    steps: {
      0: 'Tocați mărunt morcovul, țelina și ceapa.',
      1: 'Căliți-le în ulei, cu chimionul, 5 min.',
      2: 'Clătiți lintea și adăugați-o împreună cu apa.',
      3: 'Fierbeți la foc mic 15 min, până când lintea se desface, apoi condimentați.',
    },
  },
  mnChickpeaCurry: {
    name: 'Curry de năut cu orez',
    ingredients: {
      0: 'năut fiert',
      1: 'orez nefiert',
      2: 'lapte de cocos',
      3: 'roșii',
      4: 'ceapă',
      5: 'pudră de curry, sare',
    },
    steps: {
      0: 'Fierbeți orezul 15 min, până se înmoaie.',
      1: 'Căliți ceapa tocată în puțin lapte de cocos.',
      2: 'Adăugați pudra de curry, năutul, roșiile și restul de lapte de cocos.',
      3: 'Fierbeți la foc mic 10 min, adăugați sare și turnați peste orez.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer cu spanac și orez',
    ingredients: {
      0: 'paneer',
      1: 'spanac',
      2: 'orez nefiert',
      3: 'smântână dulce din lapte',
      4: 'ulei',
      5: 'garam masala, ghimbir',
    },
    steps: {
      0: 'Fierbeți orezul 15 min, până se înmoaie.',
      1: 'Tăiați paneerul cuburi și prăjiți-l în ulei 3–4 min, până se rumenește.',
      2: 'Adăugați spanacul, ghimbirul și garam masala și lăsați-le să se înmoaie.',
      3: 'Adăugați smântâna, încălziți totul și serviți cu orezul.',
    },
  },
  mnBurritoBowl: {
    name: 'Bol burrito cu fasole și legume',
    ingredients: {
      0: 'fasole neagră fiartă',
      1: 'orez nefiert',
      2: 'porumb',
      3: 'roșii',
      4: 'avocado',
      5: 'lime, coriandru, sare',
    },
    steps: {
      0: 'Fierbeți orezul 12 min și afânați-l cu o furculiță.',
      1: 'Încălziți fasolea și porumbul împreună 3 min.',
      2: 'Tăiați cubulețe roșiile și avocado și amestecați-le cu lime și sare.',
      3: 'Așezați totul peste orez și presărați coriandru.',
    },
  },
  mnMushroomRisotto: {
    name: 'Risotto cu ciuperci',
    ingredients: {
      0: 'orez arborio',
      1: 'ciuperci',
      2: 'parmezan',
      3: 'unt',
      4: 'ceapă',
      5: 'supă de legume',
    },
    steps: {
      0: 'Tocați ceapa și căliți-o în jumătate din unt.',
      1: 'Adăugați ciupercile feliate și prăjiți-le până se rumenesc.',
      2: 'Adăugați orezul uscat și căliți-l 1 min.',
      3: 'Turnați supa fierbinte câte un polonic, amestecând, timp de ~18 min.',
      4: 'Încorporați parmezanul și restul de unt și lăsați puțin să se odihnească.',
    },
  },
  mnEggplantFeta: {
    name: 'Vinete la cuptor cu feta',
    ingredients: {
      0: 'vânătă',
      1: 'roșii',
      2: 'feta',
      3: 'ulei de măsline',
      4: 'usturoi, oregano',
    },
    steps: {
      0: 'Preîncălziți cuptorul la 200°C.',
      1: 'Feliați vânăta și roșiile.',
      2: 'Așezați-le în straturi într-un vas de copt, cu uleiul, usturoiul și oregano.',
      3: 'Coaceți 20 min; sfărâmați feta deasupra și mai coaceți 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salată cu halloumi la grătar',
    ingredients: {
      0: 'halloumi',
      1: 'frunze de salată',
      2: 'castravete',
      3: 'roșii',
      4: 'ulei de măsline',
      5: 'lămâie, mentă',
    },
    steps: {
      0: 'Tăiați halloumi-ul în felii groase de aproximativ un centimetru.',
      1: 'Frigeți-le pe grătar 2 min pe fiecare parte, până se rumenesc.',
      2: 'Rupeți frunzele de salată și tocați castravetele și roșiile.',
      3: 'Amestecați cu ulei, lămâie și mentă și așezați brânza caldă deasupra.',
    },
  },
  snNutMix: {
    name: 'Amestec de nuci și migdale',
    ingredients: {
      0: 'migdale, nuci, caju',
    },
    steps: {
      0: 'Măsurați-vă porția.',
      1: 'Dacă doriți mai multă aromă, prăjiți-le într-o tigaie uscată.',
    },
  },
  snCottageCucumber: {
    name: 'Brânză de vaci cu castravete',
    ingredients: {
      0: 'brânză de vaci 5%',
      1: 'castravete',
      2: 'mărar',
      3: 'sare, piper',
    },
    steps: {
      0: 'Tăiați castravetele cubulețe.',
      1: 'Amestecați-l cu brânza de vaci.',
      2: 'Asezonați cu mărar, sare și piper.',
    },
  },
  snYogurtHoney: {
    name: 'Iaurt grecesc cu miere',
    ingredients: {
      0: 'iaurt grecesc simplu',
      1: 'miere de albine',
    },
    steps: {
      0: 'Puneți iaurtul într-un bol.',
      1: 'Stropiți cu miere deasupra.',
    },
  },
  snBoiledEggs: {
    name: 'Ouă fierte',
    ingredients: {
      0: 'ouă',
      1: 'sare',
    },
    steps: {
      0: 'Puneți ouăle în apă care fierbe ușor și lăsați-le 8–9 min.',
      1: 'Răciți-le sub jet de apă rece.',
      2: 'Curățați-le de coajă și presărați puțină sare.',
    },
  },
  snCheeseCubes: {
    name: 'Cuburi de cașcaval',
    ingredients: {
      0: 'cașcaval',
    },
    steps: {
      0: 'Tăiați cașcavalul în cuburi de 1 cm.',
      1: 'Lăsați-le puțin la temperatura camerei, pentru un gust mai plin.',
    },
  },
  snCapreseSkewers: {
    name: 'Frigărui caprese',
    ingredients: {
      0: 'mini mozzarella',
      1: 'roșii cherry',
      2: 'busuioc',
      3: 'ulei de măsline',
    },
    steps: {
      0: 'Scurgeți mozzarella și clătiți roșiile.',
      1: 'Înfigeți-le pe bețe, cu frunze de busuioc între ele.',
      2: 'Stropiți cu ulei de măsline.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Bărcuțe de castravete cu ton',
    ingredients: {
      0: 'castravete',
      1: 'ton la conservă în saramură',
      2: 'iaurt grecesc simplu',
      3: 'cremă de brânză',
      4: 'lămâie, piper',
    },
    steps: {
      0: 'Tăiați castravetele în două pe lungime și scoateți semințele.',
      1: 'Scurgeți bine tonul.',
      2: 'Zdrobiți-l cu iaurtul, crema de brânză, lămâia și piperul.',
      3: 'Umpleți jumătățile de castravete cu amestecul.',
    },
  },
  snHummusVeg: {
    name: 'Hummus cu bastonașe de legume',
    ingredients: {
      0: 'hummus',
      1: 'morcov',
      2: 'castravete',
      3: 'ardei gras',
    },
    steps: {
      0: 'Curățați morcovul și clătiți celelalte legume.',
      1: 'Tăiați-le pe toate în bastonașe cât degetul.',
      2: 'Serviți cu hummus, pentru înmuiat.',
    },
  },
  snBerriesCream: {
    name: 'Fructe de pădure cu frișcă',
    ingredients: {
      0: 'fructe de pădure',
      1: 'smântână pentru frișcă cu 33% grăsime',
      2: 'vanilie',
    },
    steps: {
      0: 'Bateți smântâna rece cu vanilia ~2 min.',
      1: 'Clătiți fructele de pădure și uscați-le cu grijă.',
      2: 'Puneți frișca peste fructe.',
    },
  },
  snBeefJerky: {
    name: 'Carne de vită uscată',
    ingredients: {
      0: 'carne de vită uscată',
    },
    steps: {
      0: 'Măsurați-vă porția. E cel mai bună cu un pahar de apă.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'păstăi de edamame',
      1: 'sare',
    },
    steps: {
      0: 'Fierbeți păstăile 4–5 min, până se înmoaie boabele.',
      1: 'Scurgeți și presărați puțină sare.',
      2: 'Mâncați doar boabele, scoțându-le din păstăi.',
    },
  },
  snBanana: {
    name: 'Banana',
    ingredients: {
      0: 'banană',
    },
    steps: {
      0: 'Curățați-o și mâncați-o ca atare: cu cât e mai coaptă, cu atât e mai dulce.',
    },
  },
  snDarkChocolate: {
    name: 'Ciocolată neagră 85%',
    ingredients: {
      0: 'ciocolată neagră 85%',
    },
    steps: {
      0: 'Rupeți-vă porția și lăsați-o să se topească încet.',
    },
  },
  snApplePeanut: {
    name: 'Măr cu unt de arahide',
    ingredients: {
      0: 'măr',
      1: 'unt de arahide',
    },
    steps: {
      0: 'Clătiți mărul și scoateți cotorul.',
      1: 'Tăiați-l felii.',
      2: 'Înmuiați feliile în untul de arahide.',
    },
  },
  snRiceCakesCottage: {
    name: 'Rondele de orez cu brânză de vaci',
    ingredients: {
      0: 'rondele de orez expandat',
      1: 'brânză de vaci degresată',
      2: 'verdețuri',
    },
    steps: {
      0: 'Întindeți brânza de vaci pe rondelele de orez.',
      1: 'Presărați verdețuri tocate și mâncați cât rondelele sunt crocante.',
    },
  },
  snApplesauce: {
    name: 'Piure de mere',
    ingredients: {
      0: 'piure de mere neîndulcit',
    },
    steps: {
      0: 'Puneți piureul de mere într-un bol mic.',
      1: 'Adăugați un praf de scorțișoară, dacă vă place.',
    },
  },
  snPineapple: {
    name: 'Bucăți de ananas',
    ingredients: {
      0: 'ananas proaspăt',
    },
    steps: {
      0: 'Îndepărtați coaja și miezul tare și tăiați restul bucăți.',
    },
  },
};
