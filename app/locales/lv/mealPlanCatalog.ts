export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Auzu putra ar ogām un medu',
    ingredients: {
      0: 'auzu pārslas',
      1: 'piens',
      2: 'ogas',
      3: 'dabīgs bišu medus',
      4: 'sāls',
    },
    steps: {
      0: 'Pārlejiet pārslas ar pienu un pieberiet šķipsniņu sāls.',
      1: 'Vāriet uz lēnas uguns 5 min, maisot.',
      2: 'Noņemiet no uguns un 1 min ļaujiet sabiezēt.',
      3: 'Salieciet bļodiņā, pievienojiet ogas un pārlejiet ar medu.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Grieķu jogurts ar granolu un augļiem',
    ingredients: {
      0: 'dabīgs grieķu jogurts',
      1: 'granola',
      2: 'persiks vai ogas',
    },
    steps: {
      0: 'Ielieciet jogurtu bļodiņā.',
      1: 'Noskalojiet augļus un sagrieziet mazos gabaliņos.',
      2: 'Pārkaisiet jogurtu ar granolu.',
      3: 'Pievienojiet augļus un pasniedziet, kamēr granola vēl kraukšķ.',
    },
  },
  bfEggsAvocado: {
    name: 'Ceptas olas ar avokado',
    ingredients: {
      0: 'olas',
      1: 'avokado',
      2: 'olīveļļa',
      3: 'sāls, pipari',
    },
    steps: {
      0: 'Uz vidējas uguns sakarsējiet pannā eļļu.',
      1: 'Iesitiet olas un cepiet 3–4 min, līdz baltumi sarec.',
      2: 'Pārgrieziet avokado, izņemiet kauliņu un sagrieziet mīkstumu šķēlēs.',
      3: 'Pasniedziet kopā ar nedaudz sāls un piparu.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omlete ar sieru un spinātiem',
    ingredients: {
      0: 'olas',
      1: 'cietais siers',
      2: 'spināti',
      3: 'sviests',
      4: 'sāls, pipari',
    },
    steps: {
      0: 'Sakuliet olas ar šķipsniņu sāls un piparu.',
      1: 'Izkausējiet sviestu un 1 min apcepiet spinātus, līdz tie sakrīt.',
      2: 'Ielejiet olas un pārkaisiet ar rīvētu sieru.',
      3: 'Uzlieciet vāku, cepiet uz lēnas uguns 3–4 min un pārlokiet uz pusēm.',
    },
  },
  bfCottageBerries: {
    name: 'Graudainais biezpiens ar ogām',
    ingredients: {
      0: 'graudainais biezpiens 5%',
      1: 'ogas',
    },
    steps: {
      0: 'Ielieciet biezpienu bļodiņā.',
      1: 'Noskalojiet ogas un nosusiniet.',
      2: 'Pārkaisiet ogas pāri biezpienam.',
    },
  },
  bfProteinPancakes: {
    name: 'Olbaltumvielu pankūkas',
    ingredients: {
      0: 'ola',
      1: 'auzu pārslas',
      2: 'zirņu olbaltumvielu pulveris',
      3: 'banāns',
      4: 'cepamais pulveris',
      5: 'eļļa cepšanai',
    },
    steps: {
      0: 'Sablendējiet olu, banānu un pārslas viendabīgā masā.',
      1: 'Iemaisiet olbaltumvielas un cepamo pulveri; ja mīkla ir bieza, atšķaidiet ar ūdeni.',
      2: 'Nepiedegošā pannā sakarsējiet dažus pilienus eļļas.',
      3: 'Cepiet mazas pankūkas 2 min no katras puses.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Grauzdiņš ar avokado un pošētu olu',
    ingredients: {
      0: 'kviešu maize',
      1: 'avokado',
      2: 'ola',
      3: 'etiķis',
      4: 'citrons, sāls, pipari',
    },
    steps: {
      0: 'Uzvāriet ūdeni ar šļakatu etiķa un ļaujiet tam viegli burbuļot.',
      1: 'Ieslidiniet olu, vāriet 3 min un izņemiet.',
      2: 'Apgrauzdējiet maizi zeltaini brūnu.',
      3: 'Saspaidiet avokado uz grauzdiņa, uzlieciet olu un pievienojiet garšvielas.',
    },
  },
  bfChiaPudding: {
    name: 'Čia pudiņš ar kokosriekstu pienu un ogām',
    ingredients: {
      0: 'čia sēklas',
      1: 'kokosriekstu piens',
      2: 'ogas (avenes, mellenes)',
      3: 'vaniļa',
    },
    steps: {
      0: 'Iepriekšējā vakarā iemaisiet čia sēklas un vaniļu kokosriekstu pienā.',
      1: 'Pagaidiet 5 min un apmaisiet vēlreiz, lai nepaliktu kunkuļi.',
      2: 'Apsedziet un pa nakti turiet ledusskapī.',
      3: 'Ogas pievienojiet tieši pirms pasniegšanas.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Sālīts lasis ar krēmsieru',
    ingredients: {
      0: 'sālīts lasis',
      1: 'krēmsiers',
      2: 'gurķis',
      3: 'dilles',
      4: 'citrons',
    },
    steps: {
      0: 'Sagrieziet gurķi plānās sloksnītēs.',
      1: 'Apsmērējiet laša šķēles ar krēmsieru.',
      2: 'Uzlieciet gurķi un satiniet.',
      3: 'Pārkaisiet ar dillēm un apslakiet ar citronu.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Olu baltumu omlete ar dārzeņiem',
    ingredients: {
      0: 'olu baltumi',
      1: 'paprika',
      2: 'tomāti',
      3: 'eļļa',
      4: 'sāls, garšaugi',
    },
    steps: {
      0: 'Sagrieziet papriku un tomātus kubiņos.',
      1: 'Sautējiet tos eļļā 3 min, līdz mīksti.',
      2: 'Sakuliet olu baltumus ar sāli un garšaugiem un lejiet pannā.',
      3: 'Uzlieciet vāku un cepiet 3–4 min, līdz omlete sarec.',
    },
  },
  mnChickenSalad: {
    name: 'Grilēta vistas krūtiņa ar zaļajiem salātiem',
    ingredients: {
      0: 'vistas krūtiņa',
      1: 'salātu lapas',
      2: 'gurķis',
      3: 'olīveļļa',
      4: 'citrons, sāls, pipari',
    },
    steps: {
      0: 'Nosusiniet vistu un pievienojiet sāli un piparus.',
      1: 'Grilējiet 6–7 min no katras puses, līdz sula ir dzidra.',
      2: 'Saplēsiet salātus un sagrieziet gurķi.',
      3: 'Apslakiet salātus ar eļļu un citronu un uzlieciet virsū vistu.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Cepeškrāsnī cepta vista ar dārzeņiem',
    ingredients: {
      0: 'vistas krūtiņa',
      1: 'cukini',
      2: 'paprika',
      3: 'brokoļi',
      4: 'olīveļļa',
      5: 'garšvielas',
    },
    steps: {
      0: 'Uzkarsējiet cepeškrāsni līdz 200°C.',
      1: 'Sagrieziet vistu un dārzeņus mazos gabaliņos.',
      2: 'Uz cepamās pannas visu sajauciet ar eļļu un garšvielām.',
      3: 'Cepiet 20–25 min, līdz vista ir pilnīgi gatava.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Lasis ar brokoļiem',
    ingredients: {
      0: 'laša fileja',
      1: 'brokoļi',
      2: 'olīveļļa',
      3: 'citrons, sāls',
    },
    steps: {
      0: 'Tvaicējiet brokoļus 5–6 min, lai tie paliek kraukšķīgi.',
      1: 'Nosusiniet lasi un uzberiet sāli no abām pusēm.',
      2: 'Cepiet to eļļā 3–4 min no katras puses.',
      3: 'Pasniedziet ar brokoļiem un apslakiet ar citronu.',
    },
  },
  mnSteakVeg: {
    name: 'Steiks ar grilētiem dārzeņiem',
    ingredients: {
      0: 'liellopa steiks',
      1: 'cukini',
      2: 'paprika',
      3: 'olīveļļa',
      4: 'sāls, pipari, rozmarīns',
    },
    steps: {
      0: 'Nosusiniet steiku un ierīvējiet ar garšvielām.',
      1: 'Kārtīgi sakarsējiet pannā eļļu.',
      2: 'Cepiet steiku 3–4 min no katras puses.',
      3: 'Ļaujiet tam 5 min atpūsties. Pa to laiku nogrilējiet sagrieztos dārzeņus.',
    },
  },
  mnBeefStirfry: {
    name: 'Vokā cepta liellopa gaļa ar dārzeņiem',
    ingredients: {
      0: 'liellopa gaļa',
      1: 'paprika',
      2: 'brokoļi',
      3: 'zaļās pupiņas',
      4: 'sojas mērce',
      5: 'eļļa',
      6: 'ķiploks, ingvers',
    },
    steps: {
      0: 'Sagrieziet gaļu plānās strēmelītēs šķērsām šķiedrai.',
      1: 'Apcepiet to ļoti karstā eļļā 2–3 min un nolieciet malā.',
      2: 'Maisot cepiet dārzeņus 5 min; pievienojiet ķiploku un ingveru.',
      3: 'Lieciet gaļu atpakaļ, pielejiet sojas mērci un maisiet 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Vista ar rīsiem un dārzeņiem',
    ingredients: {
      0: 'vistas krūtiņa',
      1: 'nevārīti rīsi',
      2: 'paprika',
      3: 'brokoļi',
      4: 'eļļa',
      5: 'sāls, pipari, kurkuma',
    },
    steps: {
      0: 'Vāriet rīsus ~15 min, līdz mīksti.',
      1: 'Sagrieziet vistu kubiņos un pievienojiet garšvielas.',
      2: 'Cepiet to eļļā 6–7 min, līdz zeltaina.',
      3: 'Pievienojiet dārzeņus, cepiet vēl 5 min un pasniedziet uz rīsiem.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Tītara gaļas bumbiņas ar cukini',
    ingredients: {
      0: 'malta tītara gaļa',
      1: 'cukini',
      2: 'tomāti',
      3: 'eļļa',
      4: 'ķiploks, sāls, pipari',
    },
    steps: {
      0: 'Pievienojiet gaļai garšvielas; veidojiet valrieksta lieluma bumbiņas.',
      1: 'Apcepiet tās eļļā 5–6 min, bieži apgrozot.',
      2: 'Pievienojiet šķēlēs grieztu cukini un sasmalcinātus tomātus.',
      3: 'Sautējiet zem vāka 10 min, līdz gaļa ir gatava.',
    },
  },
  mnShrimpZucchini: {
    name: 'Garneles ar cukini olīveļļā',
    ingredients: {
      0: 'lobītas garneles',
      1: 'cukini',
      2: 'olīveļļa',
      3: 'ķiploks',
      4: 'citrons, pētersīļi',
    },
    steps: {
      0: 'Sagrieziet cukini pusripiņās un ķiploku plānās šķēlītēs.',
      1: 'Sildiet ķiploku eļļā 30 sekundes.',
      2: 'Pievienojiet cukini un cepiet 4–5 min.',
      3: 'Pievienojiet garneles, cepiet 3 min, līdz tās ir rozā, un apslakiet ar citronu un pārkaisiet ar pētersīļiem.',
    },
  },
  mnPorkCauliflower: {
    name: 'Cūkgaļas karbonāde ar ziedkāpostu biezeni',
    ingredients: {
      0: 'cūkgaļas karbonāde',
      1: 'ziedkāposti',
      2: 'piena saldais krējums',
      3: 'sviests',
      4: 'sāls, pipari, muskatrieksts',
    },
    steps: {
      0: 'Vāriet ziedkāpostus 10–12 min, līdz mīksti.',
      1: 'Labi nokāsiet un sablendējiet ar krējumu, sviestu un muskatriekstu.',
      2: 'Pievienojiet karbonādei garšvielas un cepiet 5–6 min no katras puses.',
      3: 'Ļaujiet tai 3 min atpūsties un pasniedziet ar biezeni.',
    },
  },
  mnTunaSalad: {
    name: 'Tunča salāti ar olīveļļu',
    ingredients: {
      0: 'konservēts tuncis sālījumā',
      1: 'ola',
      2: 'salātu lapas',
      3: 'gurķis',
      4: 'tomāti',
      5: 'olīveļļa',
      6: 'citrons',
    },
    steps: {
      0: 'Vāriet olu 9 min un atdzesējiet aukstā ūdenī.',
      1: 'Saplēsiet salātus, sagrieziet gurķi un tomātus.',
      2: 'Nokāsiet tunci un sadaliet to pārslās.',
      3: 'Visu sajauciet, pievienojiet četrās daļās grieztu olu un apslakiet ar eļļu un citronu.',
    },
  },
  mnCaesarChicken: {
    name: 'Cēzara salāti ar vistu bez grauzdiņiem',
    ingredients: {
      0: 'vistas krūtiņa',
      1: 'romiešu salāti',
      2: 'parmezāns',
      3: 'Cēzara mērce',
      4: 'sāls, pipari',
    },
    steps: {
      0: 'Pievienojiet vistai garšvielas un grilējiet 6–7 min no katras puses.',
      1: 'Ļaujiet tai 5 min atpūsties un sagrieziet strēmelēs.',
      2: 'Saplēsiet salātus lielā bļodā.',
      3: 'Pievienojiet vistu, pārlejiet ar mērci un uzrīvējiet parmezānu.',
    },
  },
  mnCodQuinoa: {
    name: 'Menca ar kvinoju un dārzeņiem',
    ingredients: {
      0: 'mencas fileja',
      1: 'kvinoja',
      2: 'cukini',
      3: 'ķirštomāti',
      4: 'olīveļļa',
      5: 'citrons, dilles',
    },
    steps: {
      0: 'Noskalojiet kvinoju un vāriet 15 min, līdz irdena.',
      1: 'Sautējiet šķēlēs grieztu cukini un tomātus eļļā 5 min.',
      2: 'Uzlieciet virsū mencu, uzlieciet vāku un sautējiet 7–8 min.',
      3: 'Pasniedziet uz kvinojas ar citronu un dillēm.',
    },
  },
  mnTurkeyChili: {
    name: 'Tītara čili ar pupiņām',
    ingredients: {
      0: 'malta tītara gaļa',
      1: 'sarkanās pupiņas, vārītas',
      2: 'tomāti',
      3: 'sīpols',
      4: 'eļļa',
      5: 'paprikas pulveris, kumīns, čili',
    },
    steps: {
      0: 'Sasmalciniet sīpolu un sautējiet eļļā 3 min.',
      1: 'Pievienojiet malto gaļu un cepiet 5 min, to irdinot.',
      2: 'Iemaisiet garšvielas, sasmalcinātus tomātus un pupiņas.',
      3: 'Sautējiet 15 min, laiku pa laikam apmaisot.',
    },
  },
  mnTofuRice: {
    name: 'Tofu ar rīsiem un dārzeņiem',
    ingredients: {
      0: 'tofu',
      1: 'nevārīti rīsi',
      2: 'paprika',
      3: 'brokoļi',
      4: 'eļļa',
      5: 'sojas mērce',
    },
    steps: {
      0: 'Vāriet rīsus ~15 min, līdz mīksti.',
      1: 'Nospiediet no tofu ūdeni un sagrieziet to kubiņos.',
      2: 'Cepiet to eļļā 5–6 min, līdz zeltains no visām pusēm.',
      3: 'Pievienojiet dārzeņus un sojas mērci un maisot cepiet vēl 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Lēcu zupa ar dārzeņiem',
    ingredients: {
      0: 'sarkanās lēcas',
      1: 'burkāns',
      2: 'selerija',
      3: 'sīpols',
      4: 'eļļa',
      5: 'ūdens',
      6: 'kumīns, sāls, pipari',
    },
    steps: {
      0: 'Smalki sagrieziet burkānu, seleriju un sīpolu.',
      1: 'Sautējiet tos eļļā ar kumīnu 5 min.',
      2: 'Noskalojiet lēcas un pievienojiet kopā ar ūdeni.',
      3: 'Vāriet 15 min, līdz lēcas izjūk, un pievienojiet garšvielas.',
    },
  },
  mnChickpeaCurry: {
    name: 'Turku zirņu karijs ar rīsiem',
    ingredients: {
      0: 'turku zirņi, vārīti',
      1: 'nevārīti rīsi',
      2: 'kokosriekstu piens',
      3: 'tomāti',
      4: 'sīpols',
      5: 'karija pulveris, sāls',
    },
    steps: {
      0: 'Vāriet rīsus 15 min, līdz mīksti.',
      1: 'Sautējiet sasmalcinātu sīpolu nelielā daudzumā kokosriekstu piena.',
      2: 'Pievienojiet kariju, turku zirņus, tomātus un atlikušo kokosriekstu pienu.',
      3: 'Vāriet uz lēnas uguns 10 min, pievienojiet sāli un lieciet uz rīsiem.',
    },
  },
  mnPaneerSpinach: {
    name: 'Panīrs ar spinātiem un rīsiem',
    ingredients: {
      0: 'panīra siers',
      1: 'spināti',
      2: 'nevārīti rīsi',
      3: 'piena saldais krējums',
      4: 'eļļa',
      5: 'garam masala, ingvers',
    },
    steps: {
      0: 'Vāriet rīsus 15 min, līdz mīksti.',
      1: 'Sagrieziet panīru kubiņos un cepiet eļļā 3–4 min, līdz zeltains.',
      2: 'Pievienojiet spinātus, ingveru un garam masalu un ļaujiet spinātiem sakrist.',
      3: 'Iemaisiet krējumu, sasildiet un pasniedziet ar rīsiem.',
    },
  },
  mnBurritoBowl: {
    name: 'Burito bļoda ar pupiņām un dārzeņiem',
    ingredients: {
      0: 'melnās pupiņas, vārītas',
      1: 'nevārīti rīsi',
      2: 'kukurūza',
      3: 'tomāti',
      4: 'avokado',
      5: 'laims, koriandrs, sāls',
    },
    steps: {
      0: 'Vāriet rīsus 12 min un uzirdiniet ar dakšiņu.',
      1: 'Sildiet pupiņas kopā ar kukurūzu 3 min.',
      2: 'Sagrieziet tomātus un avokado kubiņos un sajauciet ar laimu un sāli.',
      3: 'Visu kārtojiet uz rīsiem un pārkaisiet ar koriandru.',
    },
  },
  mnMushroomRisotto: {
    name: 'Sēņu rizoto',
    ingredients: {
      0: 'arborio rīsi',
      1: 'šampinjoni',
      2: 'parmezāns',
      3: 'sviests',
      4: 'sīpols',
      5: 'dārzeņu buljons',
    },
    steps: {
      0: 'Sasmalciniet sīpolu un sautējiet pusē no sviesta.',
      1: 'Pievienojiet šķēlēs grieztus šampinjonus un cepiet, līdz tie ir brūni.',
      2: 'Ieberiet sausos rīsus un grauzdējiet 1 min, maisot.',
      3: 'Maisot lejiet klāt karstu buljonu pa vienam kausam, apmēram 18 minūtes.',
      4: 'Iecilājiet parmezānu un atlikušo sviestu un brīdi ļaujiet atpūsties.',
    },
  },
  mnEggplantFeta: {
    name: 'Cepti baklažāni ar fetu',
    ingredients: {
      0: 'baklažāni',
      1: 'tomāti',
      2: 'feta',
      3: 'olīveļļa',
      4: 'ķiploks, oregano',
    },
    steps: {
      0: 'Uzkarsējiet cepeškrāsni līdz 200°C.',
      1: 'Sagrieziet baklažānus un tomātus šķēlēs.',
      2: 'Kārtojiet tos cepamtraukā ar eļļu, ķiploku un oregano.',
      3: 'Cepiet 20 min; uzdrupiniet fetu un cepiet vēl 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salāti ar grilētu halumi',
    ingredients: {
      0: 'halumi siers',
      1: 'salātu lapas',
      2: 'gurķis',
      3: 'tomāti',
      4: 'olīveļļa',
      5: 'citrons, piparmētra',
    },
    steps: {
      0: 'Sagrieziet halumi apmēram centimetru biezās šķēlēs.',
      1: 'Grilējiet tās 2 min no katras puses, līdz zeltainas.',
      2: 'Saplēsiet salātus, sagrieziet gurķi un tomātus.',
      3: 'Sajauciet ar eļļu, citronu un piparmētru un uzlieciet virsū silto sieru.',
    },
  },
  snNutMix: {
    name: 'Riekstu maisījums',
    ingredients: {
      0: 'rieksti (mandeles, valrieksti, Indijas rieksti)',
    },
    steps: {
      0: 'Nomēriet savu porciju.',
      1: 'Ja vēlaties, apgrauzdējiet riekstus sausā pannā, lai garša būtu pilnīgāka.',
    },
  },
  snCottageCucumber: {
    name: 'Graudainais biezpiens ar gurķi',
    ingredients: {
      0: 'graudainais biezpiens 5%',
      1: 'gurķis',
      2: 'dilles',
      3: 'sāls, pipari',
    },
    steps: {
      0: 'Sagrieziet gurķi kubiņos.',
      1: 'Iemaisiet to biezpienā.',
      2: 'Pievienojiet dilles, sāli un piparus.',
    },
  },
  snYogurtHoney: {
    name: 'Grieķu jogurts ar medu',
    ingredients: {
      0: 'dabīgs grieķu jogurts',
      1: 'dabīgs bišu medus',
    },
    steps: {
      0: 'Ielieciet jogurtu bļodiņā.',
      1: 'Pārlejiet ar medu.',
    },
  },
  snBoiledEggs: {
    name: 'Vārītas olas',
    ingredients: {
      0: 'olas',
      1: 'sāls',
    },
    steps: {
      0: 'Ielieciet olas viegli verdošā ūdenī un vāriet 8–9 min.',
      1: 'Atdzesējiet tās zem auksta tekoša ūdens.',
      2: 'Nolobiet un uzkaisiet nedaudz sāls.',
    },
  },
  snCheeseCubes: {
    name: 'Siera kubiņi',
    ingredients: {
      0: 'cietais siers',
    },
    steps: {
      0: 'Sagrieziet sieru 1 cm kubiņos.',
      1: 'Brīdi paturiet ārpus ledusskapja, lai garša būtu pilnīgāka.',
    },
  },
  snCapreseSkewers: {
    name: 'Kaprēzes iesmiņi',
    ingredients: {
      0: 'mazās mocarellas bumbiņas',
      1: 'ķirštomāti',
      2: 'baziliks',
      3: 'olīveļļa',
    },
    steps: {
      0: 'Nokāsiet mocarellu un noskalojiet tomātus.',
      1: 'Uzduriet tos uz iesmiņiem pārmaiņus ar bazilika lapām.',
      2: 'Apslakiet ar olīveļļu.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Gurķu laiviņas ar tunci',
    ingredients: {
      0: 'gurķis',
      1: 'konservēts tuncis sālījumā',
      2: 'dabīgs grieķu jogurts',
      3: 'krēmsiers',
      4: 'citrons, pipari',
    },
    steps: {
      0: 'Pārgrieziet gurķi gareniski un izgrebiet sēklas.',
      1: 'Labi nokāsiet tunci.',
      2: 'Saspaidiet to ar jogurtu, krēmsieru, citronu un pipariem.',
      3: 'Pildījumu lieciet gurķa pusītēs.',
    },
  },
  snHummusVeg: {
    name: 'Humoss ar dārzeņu kociņiem',
    ingredients: {
      0: 'humoss',
      1: 'burkāns',
      2: 'gurķis',
      3: 'paprika',
    },
    steps: {
      0: 'Nomizojiet burkānu un noskalojiet pārējos dārzeņus.',
      1: 'Visus sagrieziet pirksta garuma kociņos.',
      2: 'Pasniedziet ar humosu, kurā mērcēt.',
    },
  },
  snBerriesCream: {
    name: 'Ogas ar putukrējumu',
    ingredients: {
      0: 'ogas',
      1: 'piena putukrējums, tauku saturs 33%',
      2: 'vaniļa',
    },
    steps: {
      0: 'Sakuliet aukstu putukrējumu ar vaniļu, ~2 min.',
      1: 'Noskalojiet ogas un saudzīgi nosusiniet.',
      2: 'Lieciet putukrējumu uz ogām.',
    },
  },
  snBeefJerky: {
    name: 'Žāvēta liellopa gaļa',
    ingredients: {
      0: 'žāvēta liellopa gaļa',
    },
    steps: {
      0: 'Nomēriet savu porciju. Vislabāk garšo ar glāzi ūdens.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame pākstis',
      1: 'sāls',
    },
    steps: {
      0: 'Vāriet pākstis 4–5 min, līdz pupiņas ir mīkstas.',
      1: 'Nokāsiet un uzkaisiet nedaudz sāls.',
      2: 'Izspiediet pupiņas un ēdiet tikai tās. Pākstis nav ēdamas.',
    },
  },
  snBanana: {
    name: 'Banāns',
    ingredients: {
      0: 'banāns',
    },
    steps: {
      0: 'Nomizojiet un ēdiet: jo gatavāks, jo saldāks.',
    },
  },
  snDarkChocolate: {
    name: 'Tumšā šokolāde 85%',
    ingredients: {
      0: 'tumšā šokolāde 85%',
    },
    steps: {
      0: 'Nolauziet savu porciju un ļaujiet tai lēnām izkust.',
    },
  },
  snApplePeanut: {
    name: 'Ābols ar zemesriekstu sviestu',
    ingredients: {
      0: 'ābols',
      1: 'zemesriekstu sviests',
    },
    steps: {
      0: 'Noskalojiet ābolu un izgrieziet serdi.',
      1: 'Sagrieziet to daiviņās.',
      2: 'Mērcējiet daiviņas zemesriekstu sviestā.',
    },
  },
  snRiceCakesCottage: {
    name: 'Rīsu galetes ar biezpienu',
    ingredients: {
      0: 'rīsu galetes',
      1: 'beztauku graudainais biezpiens',
      2: 'garšaugi',
    },
    steps: {
      0: 'Uzziediet biezpienu uz galetēm.',
      1: 'Pārkaisiet ar sasmalcinātiem garšaugiem un ēdiet, kamēr galetes kraukšķ.',
    },
  },
  snApplesauce: {
    name: 'Ābolu biezenis',
    ingredients: {
      0: 'nesaldināts ābolu biezenis',
    },
    steps: {
      0: 'Ielieciet biezeni bļodiņā.',
      1: 'Ja garšo, pieberiet šķipsniņu kanēļa.',
    },
  },
  snPineapple: {
    name: 'Ananasa gabaliņi',
    ingredients: {
      0: 'svaigs ananass',
    },
    steps: {
      0: 'Nogrieziet mizu, izgrieziet serdi un pārējo sagrieziet gabaliņos.',
    },
  },
};
