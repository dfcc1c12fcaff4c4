export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Aveia com frutas vermelhas e mel',
    ingredients: {
      0: 'aveia em flocos',
      1: 'leite',
      2: 'frutas vermelhas',
      3: 'mel de abelha',
      4: 'sal',
    },
    steps: {
      0: 'Despeje o leite sobre a aveia e junte uma pitada de sal.',
      1: 'Cozinhe em fogo baixo por 5 min, mexendo.',
      2: 'Tire do fogo e deixe engrossar por 1 min.',
      3: 'Sirva em uma tigela com as frutas vermelhas e um fio de mel.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Iogurte grego com granola e frutas',
    ingredients: {
      0: 'iogurte grego natural',
      1: 'granola',
      2: 'pêssego ou frutas vermelhas',
    },
    steps: {
      0: 'Coloque o iogurte em uma tigela.',
      1: 'Lave as frutas e corte em pedaços pequenos.',
      2: 'Espalhe a granola sobre o iogurte.',
      3: 'Junte as frutas e sirva enquanto a granola está crocante.',
    },
  },
  bfEggsAvocado: {
    name: 'Ovos fritos com abacate',
    ingredients: {
      0: 'ovos',
      1: 'abacate',
      2: 'azeite de oliva',
      3: 'sal, pimenta-do-reino',
    },
    steps: {
      0: 'Aqueça o azeite em uma frigideira em fogo médio.',
      1: 'Quebre os ovos e frite por 3–4 min, até as claras firmarem.',
      2: 'Corte o abacate ao meio, retire o caroço e fatie a polpa.',
      3: 'Sirva tudo junto com um pouco de sal e pimenta-do-reino.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Omelete de queijo e espinafre',
    ingredients: {
      0: 'ovos',
      1: 'queijo curado',
      2: 'espinafre',
      3: 'manteiga',
      4: 'sal, pimenta-do-reino',
    },
    steps: {
      0: 'Bata os ovos com uma pitada de sal e pimenta-do-reino.',
      1: 'Derreta a manteiga e refogue o espinafre por 1 min, até murchar.',
      2: 'Despeje os ovos e espalhe o queijo ralado por cima.',
      3: 'Tampe, cozinhe em fogo baixo por 3–4 min e dobre ao meio.',
    },
  },
  bfCottageBerries: {
    name: 'Queijo cottage com frutas vermelhas',
    ingredients: {
      0: 'queijo cottage 5%',
      1: 'frutas vermelhas',
    },
    steps: {
      0: 'Coloque o queijo cottage em uma tigela.',
      1: 'Lave as frutas vermelhas e seque com cuidado.',
      2: 'Espalhe as frutas vermelhas por cima.',
    },
  },
  bfProteinPancakes: {
    name: 'Panquecas proteicas',
    ingredients: {
      0: 'ovo',
      1: 'aveia em flocos',
      2: 'proteína de ervilha em pó',
      3: 'banana',
      4: 'fermento químico em pó',
      5: 'óleo para fritar',
    },
    steps: {
      0: 'Bata o ovo, a banana e a aveia até ficar homogêneo.',
      1: 'Misture a proteína e o fermento; afine com água se ficar grosso.',
      2: 'Aqueça algumas gotas de óleo em uma frigideira antiaderente.',
      3: 'Frite panquecas pequenas por 2 min de cada lado.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Torrada de abacate com ovo poché',
    ingredients: {
      0: 'pão de trigo',
      1: 'abacate',
      2: 'ovo',
      3: 'vinagre',
      4: 'limão, sal, pimenta-do-reino',
    },
    steps: {
      0: 'Aqueça água com um pouco de vinagre até quase ferver.',
      1: 'Coloque o ovo com cuidado, cozinhe por 3 min e retire.',
      2: 'Toste o pão até dourar.',
      3: 'Amasse o abacate sobre a torrada, ponha o ovo e tempere.',
    },
  },
  bfChiaPudding: {
    name: 'Pudim de chia com leite de coco e frutas vermelhas',
    ingredients: {
      0: 'sementes de chia',
      1: 'leite de coco',
      2: 'frutas vermelhas (framboesas, mirtilos)',
      3: 'baunilha',
    },
    steps: {
      0: 'Na noite anterior, misture as sementes de chia e a baunilha ao leite de coco.',
      1: 'Espere 5 min e mexa de novo, para não formar grumos.',
      2: 'Tampe e deixe na geladeira durante a noite.',
      3: 'Cubra com as frutas vermelhas na hora de servir.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Salmão curado com queijo cremoso',
    ingredients: {
      0: 'salmão curado',
      1: 'queijo cremoso',
      2: 'pepino',
      3: 'endro',
      4: 'limão',
    },
    steps: {
      0: 'Corte o pepino em tiras finas.',
      1: 'Passe o queijo cremoso nas fatias de salmão.',
      2: 'Coloque o pepino por cima e enrole.',
      3: 'Finalize com endro e um pouco de suco de limão.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Omelete de claras com legumes',
    ingredients: {
      0: 'claras de ovo',
      1: 'pimentão',
      2: 'tomates',
      3: 'óleo',
      4: 'sal, ervas',
    },
    steps: {
      0: 'Corte o pimentão e os tomates em cubinhos.',
      1: 'Refogue no óleo por 3 min, até amaciarem.',
      2: 'Bata as claras com o sal e as ervas e despeje por cima.',
      3: 'Tampe e cozinhe por 3–4 min, até firmar.',
    },
  },
  mnChickenSalad: {
    name: 'Peito de frango grelhado com salada verde',
    ingredients: {
      0: 'peito de frango',
      1: 'folhas verdes',
      2: 'pepino',
      3: 'azeite de oliva',
      4: 'limão, sal, pimenta-do-reino',
    },
    steps: {
      0: 'Seque o frango e tempere com sal e pimenta-do-reino.',
      1: 'Grelhe por 6–7 min de cada lado, até o suco sair transparente.',
      2: 'Rasgue as folhas e fatie o pepino.',
      3: 'Tempere a salada com azeite e limão e coloque o frango por cima.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Frango assado com legumes',
    ingredients: {
      0: 'peito de frango',
      1: 'abobrinha',
      2: 'pimentão',
      3: 'brócolis',
      4: 'azeite de oliva',
      5: 'especiarias',
    },
    steps: {
      0: 'Preaqueça o forno a 200°C.',
      1: 'Corte o frango e os legumes em pedaços pequenos.',
      2: 'Misture tudo com o azeite e as especiarias em uma assadeira.',
      3: 'Asse por 20–25 min, até o frango ficar bem cozido.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Salmão com brócolis',
    ingredients: {
      0: 'filé de salmão',
      1: 'brócolis',
      2: 'azeite de oliva',
      3: 'limão, sal',
    },
    steps: {
      0: 'Cozinhe o brócolis no vapor por 5–6 min, para ficar al dente.',
      1: 'Seque o salmão e passe sal dos dois lados.',
      2: 'Frite no azeite por 3–4 min de cada lado.',
      3: 'Sirva com o brócolis e um pouco de suco de limão.',
    },
  },
  mnSteakVeg: {
    name: 'Bife com legumes grelhados',
    ingredients: {
      0: 'bife bovino',
      1: 'abobrinha',
      2: 'pimentão',
      3: 'azeite de oliva',
      4: 'sal, pimenta-do-reino, alecrim',
    },
    steps: {
      0: 'Seque o bife e esfregue os temperos.',
      1: 'Aqueça bem o azeite em uma frigideira.',
      2: 'Frite o bife por 3–4 min de cada lado.',
      3: 'Deixe descansar por 5 min; enquanto isso, grelhe os legumes fatiados.',
    },
  },
  mnBeefStirfry: {
    name: 'Carne bovina salteada com legumes',
    ingredients: {
      0: 'carne bovina',
      1: 'pimentão',
      2: 'brócolis',
      3: 'vagem',
      4: 'shoyu',
      5: 'óleo',
      6: 'alho, gengibre',
    },
    steps: {
      0: 'Corte a carne em tiras finas, no sentido contrário às fibras.',
      1: 'Doure em óleo bem quente por 2–3 min e reserve.',
      2: 'Salteie os legumes por 5 min; junte o alho e o gengibre.',
      3: 'Volte a carne à frigideira, regue com o shoyu e misture por 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Frango com arroz e legumes',
    ingredients: {
      0: 'peito de frango',
      1: 'arroz cru',
      2: 'pimentão',
      3: 'brócolis',
      4: 'óleo',
      5: 'sal, pimenta-do-reino, cúrcuma',
    },
    steps: {
      0: 'Cozinhe o arroz por ~15 min, até ficar macio.',
      1: 'Corte o frango em cubos e tempere.',
      2: 'Frite no óleo por 6–7 min, até dourar.',
      3: 'Junte os legumes, cozinhe por mais 5 min e sirva sobre o arroz.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Almôndegas de peru com abobrinha',
    ingredients: {
      0: 'carne moída de peru',
      1: 'abobrinha',
      2: 'tomates',
      3: 'óleo',
      4: 'alho, sal, pimenta-do-reino',
    },
    steps: {
      0: 'Tempere a carne e faça bolinhas do tamanho de uma noz.',
      1: 'Doure no óleo por 5–6 min, virando sempre.',
      2: 'Junte a abobrinha fatiada e os tomates picados.',
      3: 'Tampe e cozinhe em fogo baixo por 10 min, até a carne ficar bem cozida.',
    },
  },
  mnShrimpZucchini: {
    name: 'Camarão com abobrinha no azeite',
    ingredients: {
      0: 'camarão descascado',
      1: 'abobrinha',
      2: 'azeite de oliva',
      3: 'alho',
      4: 'limão, salsinha',
    },
    steps: {
      0: 'Corte a abobrinha em meias-luas e o alho em fatias finas.',
      1: 'Aqueça o alho no azeite por 30 s.',
      2: 'Junte a abobrinha e frite por 4–5 min.',
      3: 'Junte o camarão, cozinhe por 3 min até ficar rosado e finalize com limão e salsinha.',
    },
  },
  mnPorkCauliflower: {
    name: 'Bisteca de porco com purê de couve-flor',
    ingredients: {
      0: 'bisteca de porco',
      1: 'couve-flor',
      2: 'creme de leite',
      3: 'manteiga',
      4: 'sal, pimenta-do-reino, noz-moscada',
    },
    steps: {
      0: 'Cozinhe a couve-flor em água por 10–12 min, até ficar macia.',
      1: 'Escorra bem e bata com o creme de leite, a manteiga e a noz-moscada.',
      2: 'Tempere a bisteca e frite por 5–6 min de cada lado.',
      3: 'Deixe descansar por 3 min e sirva com o purê.',
    },
  },
  mnTunaSalad: {
    name: 'Salada de atum com azeite de oliva',
    ingredients: {
      0: 'atum em lata, em salmoura',
      1: 'ovo',
      2: 'folhas verdes',
      3: 'pepino',
      4: 'tomates',
      5: 'azeite de oliva',
      6: 'limão',
    },
    steps: {
      0: 'Cozinhe o ovo por 9 min e esfrie em água corrente.',
      1: 'Rasgue as folhas e pique o pepino e os tomates.',
      2: 'Escorra o atum e desfaça em lascas.',
      3: 'Misture tudo, corte o ovo em quatro e tempere com azeite e limão.',
    },
  },
  mnCaesarChicken: {
    name: 'Salada Caesar de frango sem croutons',
    ingredients: {
      0: 'peito de frango',
      1: 'alface-romana',
      2: 'parmesão',
      3: 'molho Caesar',
      4: 'sal, pimenta-do-reino',
    },
    steps: {
      0: 'Tempere o frango e grelhe por 6–7 min de cada lado.',
      1: 'Deixe descansar por 5 min e corte em tiras.',
      2: 'Rasgue a alface em uma tigela grande.',
      3: 'Junte o frango, regue com o molho e rale o parmesão por cima.',
    },
  },
  mnCodQuinoa: {
    name: 'Bacalhau fresco com quinoa e legumes',
    ingredients: {
      0: 'filé de bacalhau fresco',
      1: 'quinoa',
      2: 'abobrinha',
      3: 'tomates-cereja',
      4: 'azeite de oliva',
      5: 'limão, endro',
    },
    steps: {
      0: 'Lave a quinoa e cozinhe em fogo baixo por 15 min, até ficar solta.',
      1: 'Refogue a abobrinha fatiada e os tomates no azeite por 5 min.',
      2: 'Coloque o bacalhau por cima, tampe e cozinhe no vapor por 7–8 min.',
      3: 'Sirva sobre a quinoa com limão e endro.',
    },
  },
  mnTurkeyChili: {
    name: 'Chili de peru com feijão',
    ingredients: {
      0: 'carne moída de peru',
      1: 'feijão-vermelho cozido',
      2: 'tomates',
      3: 'cebola',
      4: 'óleo',
      5: 'páprica, cominho, pimenta chili',
    },
    steps: {
      0: 'Pique a cebola e refogue no óleo por 3 min.',
      1: 'Junte a carne moída e doure por 5 min, soltando bem.',
      2: 'Misture as especiarias, os tomates picados e o feijão.',
      3: 'Cozinhe em fogo baixo por 15 min, mexendo de vez em quando.',
    },
  },
  mnTofuRice: {
    name: 'Tofu com arroz e legumes',
    ingredients: {
      0: 'tofu',
      1: 'arroz cru',
      2: 'pimentão',
      3: 'brócolis',
      4: 'óleo',
      5: 'shoyu',
    },
    steps: {
      0: 'Cozinhe o arroz por ~15 min, até ficar macio.',
      1: 'Pressione o tofu para secar e corte em cubos.',
      2: 'Frite no óleo por 5–6 min, até dourar por inteiro.',
      3: 'Junte os legumes e o shoyu e salteie por mais 4 min.',
    },
  },
  mnLentilSoup: {
    name: 'Sopa de lentilha com legumes',
    ingredients: {
      0: 'lentilha vermelha',
      1: 'cenoura',
      2: 'salsão',
      3: 'cebola',
      4: 'óleo',
      5: 'água',
      6: 'cominho, sal, pimenta-do-reino',
    },
    steps: {
      0: 'Pique bem a cenoura, o salsão e a cebola.',
      1: 'Refogue no óleo com o cominho por 5 min.',
      2: 'Lave a lentilha e junte com a água.',
      3: 'Cozinhe em fogo baixo por 15 min, até a lentilha desmanchar, e tempere.',
    },
  },
  mnChickpeaCurry: {
    name: 'Curry de grão-de-bico com arroz',
    ingredients: {
      0: 'grão-de-bico cozido',
      1: 'arroz cru',
      2: 'leite de coco',
      3: 'tomates',
      4: 'cebola',
      5: 'curry em pó, sal',
    },
    steps: {
      0: 'Cozinhe o arroz por 15 min, até ficar macio.',
      1: 'Refogue a cebola picada em um pouco do leite de coco.',
      2: 'Junte o curry, o grão-de-bico, os tomates e o resto do leite de coco.',
      3: 'Cozinhe em fogo baixo por 10 min, ponha sal e sirva sobre o arroz.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer com espinafre e arroz',
    ingredients: {
      0: 'paneer',
      1: 'espinafre',
      2: 'arroz cru',
      3: 'creme de leite',
      4: 'óleo',
      5: 'garam masala, gengibre',
    },
    steps: {
      0: 'Cozinhe o arroz por 15 min, até ficar macio.',
      1: 'Corte o paneer em cubos e frite no óleo por 3–4 min, até dourar.',
      2: 'Junte o espinafre, o gengibre e o garam masala e deixe murchar.',
      3: 'Misture o creme de leite, aqueça e sirva com o arroz.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito bowl com feijão e legumes',
    ingredients: {
      0: 'feijão-preto cozido',
      1: 'arroz cru',
      2: 'milho',
      3: 'tomates',
      4: 'abacate',
      5: 'limão, coentro, sal',
    },
    steps: {
      0: 'Cozinhe o arroz por 12 min e solte com um garfo.',
      1: 'Aqueça o feijão e o milho juntos por 3 min.',
      2: 'Corte os tomates e o abacate em cubos e misture com limão e sal.',
      3: 'Arrume tudo sobre o arroz e salpique o coentro.',
    },
  },
  mnMushroomRisotto: {
    name: 'Risoto de cogumelos',
    ingredients: {
      0: 'arroz arbóreo',
      1: 'cogumelos',
      2: 'parmesão',
      3: 'manteiga',
      4: 'cebola',
      5: 'caldo de legumes',
    },
    steps: {
      0: 'Pique a cebola e refogue em metade da manteiga.',
      1: 'Junte os cogumelos fatiados e frite até dourar.',
      2: 'Acrescente o arroz cru e toste por 1 min.',
      3: 'Junte o caldo quente, uma concha por vez, mexendo, por ~18 min.',
      4: 'Misture o parmesão e o resto da manteiga e deixe descansar um pouco.',
    },
  },
  mnEggplantFeta: {
    name: 'Berinjela assada com feta',
    ingredients: {
      0: 'berinjela',
      1: 'tomates',
      2: 'feta',
      3: 'azeite de oliva',
      4: 'alho, orégano',
    },
    steps: {
      0: 'Preaqueça o forno a 200°C.',
      1: 'Fatie a berinjela e os tomates.',
      2: 'Monte camadas em uma travessa com o azeite, o alho e o orégano.',
      3: 'Asse por 20 min; esfarele a feta por cima e asse por mais 5 min.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salada com halloumi grelhado',
    ingredients: {
      0: 'halloumi',
      1: 'folhas verdes',
      2: 'pepino',
      3: 'tomates',
      4: 'azeite de oliva',
      5: 'limão, hortelã',
    },
    steps: {
      0: 'Corte o halloumi em fatias de cerca de um centímetro.',
      1: 'Grelhe por 2 min de cada lado, até dourar.',
      2: 'Rasgue as folhas e pique o pepino e os tomates.',
      3: 'Misture com azeite, limão e hortelã e coloque o queijo quente por cima.',
    },
  },
  snNutMix: {
    name: 'Mistura de frutos secos',
    ingredients: {
      0: 'frutos secos (amêndoas, nozes, cajus)',
    },
    steps: {
      0: 'Separe a sua porção.',
      1: 'Se quiser mais sabor, toste em uma frigideira seca.',
    },
  },
  snCottageCucumber: {
    name: 'Queijo cottage com pepino',
    ingredients: {
      0: 'queijo cottage 5%',
      1: 'pepino',
      2: 'endro',
      3: 'sal, pimenta-do-reino',
    },
    steps: {
      0: 'Corte o pepino em cubinhos.',
      1: 'Misture ao queijo cottage.',
      2: 'Tempere com endro, sal e pimenta-do-reino.',
    },
  },
  snYogurtHoney: {
    name: 'Iogurte grego com mel',
    ingredients: {
      0: 'iogurte grego natural',
      1: 'mel de abelha',
    },
    steps: {
      0: 'Coloque o iogurte em uma tigela.',
      1: 'Regue com o mel.',
    },
  },
  snBoiledEggs: {
    name: 'Ovos cozidos',
    ingredients: {
      0: 'ovos',
      1: 'sal',
    },
    steps: {
      0: 'Coloque os ovos em água fervendo e cozinhe por 8–9 min.',
      1: 'Esfrie em água corrente fria.',
      2: 'Descasque e salpique um pouco de sal.',
    },
  },
  snCheeseCubes: {
    name: 'Cubos de queijo',
    ingredients: {
      0: 'queijo curado',
    },
    steps: {
      0: 'Corte o queijo em cubos de 1 cm.',
      1: 'Deixe perder o gelo para realçar o sabor.',
    },
  },
  snCapreseSkewers: {
    name: 'Espetinhos Caprese',
    ingredients: {
      0: 'mini mussarela',
      1: 'tomates-cereja',
      2: 'manjericão',
      3: 'azeite de oliva',
    },
    steps: {
      0: 'Escorra a mussarela e lave os tomates.',
      1: 'Monte os espetinhos intercalando folhas de manjericão.',
      2: 'Regue com o azeite.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Barquinhos de pepino com atum',
    ingredients: {
      0: 'pepino',
      1: 'atum em lata, em salmoura',
      2: 'iogurte grego natural',
      3: 'queijo cremoso',
      4: 'limão, pimenta-do-reino',
    },
    steps: {
      0: 'Corte o pepino ao meio no comprimento e retire as sementes.',
      1: 'Escorra bem o atum.',
      2: 'Amasse com o iogurte, o queijo cremoso, o limão e a pimenta-do-reino.',
      3: 'Recheie as metades do pepino.',
    },
  },
  snHummusVeg: {
    name: 'Homus com palitos de legumes',
    ingredients: {
      0: 'homus',
      1: 'cenoura',
      2: 'pepino',
      3: 'pimentão',
    },
    steps: {
      0: 'Descasque a cenoura e lave os outros legumes.',
      1: 'Corte tudo em palitos do tamanho de um dedo.',
      2: 'Sirva com o homus para mergulhar.',
    },
  },
  snBerriesCream: {
    name: 'Frutas vermelhas com chantilly',
    ingredients: {
      0: 'frutas vermelhas',
      1: 'creme de leite fresco 33%',
      2: 'baunilha',
    },
    steps: {
      0: 'Bata o creme de leite gelado com a baunilha por ~2 min.',
      1: 'Lave as frutas vermelhas e seque com cuidado.',
      2: 'Coloque o chantilly sobre as frutas vermelhas.',
    },
  },
  snBeefJerky: {
    name: 'Carne bovina seca',
    ingredients: {
      0: 'carne bovina seca em tiras',
    },
    steps: {
      0: 'Separe a sua porção. Fica melhor com um copo de água.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame na vagem',
      1: 'sal',
    },
    steps: {
      0: 'Cozinhe as vagens em água por 4–5 min, até os grãos ficarem macios.',
      1: 'Escorra e salpique um pouco de sal.',
      2: 'Aperte para soltar os grãos e coma só eles; descarte as vagens.',
    },
  },
  snBanana: {
    name: 'Banana',
    ingredients: {
      0: 'banana',
    },
    steps: {
      0: 'Descasque e coma assim mesmo: quanto mais madura, mais doce.',
    },
  },
  snDarkChocolate: {
    name: 'Chocolate amargo 85%',
    ingredients: {
      0: 'chocolate amargo 85%',
    },
    steps: {
      0: 'Quebre a sua porção e deixe derreter devagar na boca.',
    },
  },
  snApplePeanut: {
    name: 'Maçã com pasta de amendoim',
    ingredients: {
      0: 'maçã',
      1: 'pasta de amendoim',
    },
    steps: {
      0: 'Lave a maçã e retire o miolo.',
      1: 'Corte em gomos.',
      2: 'Mergulhe os gomos na pasta de amendoim.',
    },
  },
  snRiceCakesCottage: {
    name: 'Biscoitos de arroz com queijo cottage',
    ingredients: {
      0: 'biscoitos de arroz',
      1: 'queijo cottage sem gordura',
      2: 'ervas',
    },
    steps: {
      0: 'Espalhe o queijo cottage nos biscoitos de arroz.',
      1: 'Cubra com ervas picadas e coma enquanto estão crocantes.',
    },
  },
  snApplesauce: {
    name: 'Purê de maçã',
    ingredients: {
      0: 'purê de maçã sem açúcar',
    },
    steps: {
      0: 'Coloque o purê de maçã em uma tigela pequena.',
      1: 'Se quiser, junte uma pitada de canela.',
    },
  },
  snPineapple: {
    name: 'Abacaxi em pedaços',
    ingredients: {
      0: 'abacaxi fresco',
    },
    steps: {
      0: 'Retire a casca e o miolo e corte o resto em pedaços.',
    },
  },
};
