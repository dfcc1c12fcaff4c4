export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Haferflocken mit Beeren und Honig',
    ingredients: {
      0: 'Haferflocken',
      1: 'Milch',
      2: 'Beeren',
      3: 'Honig',
      4: 'Salz',
    },
    steps: {
      0: 'Haferflocken mit der Milch übergießen und eine Prise Salz dazugeben.',
      1: 'Bei schwacher Hitze 5 Min. unter Rühren kochen.',
      2: 'Vom Herd nehmen und 1 Min. eindicken lassen.',
      3: 'Den Haferbrei in eine Schüssel geben, die Beeren darauf verteilen und etwas Honig darübergießen.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Griechischer Joghurt mit Müsli und Obst',
    ingredients: {
      0: 'griechischer Joghurt natur',
      1: 'Müsli',
      2: 'Pfirsich oder Beeren',
    },
    steps: {
      0: 'Den Joghurt in eine Schüssel geben.',
      1: 'Das Obst waschen und in mundgerechte Stücke schneiden.',
      2: 'Das Müsli über den Joghurt streuen.',
      3: 'Das Obst dazugeben und servieren, solange das Müsli knusprig ist.',
    },
  },
  bfEggsAvocado: {
    name: 'Spiegeleier mit Avocado',
    ingredients: {
      0: 'Eier',
      1: 'Avocado',
      2: 'Olivenöl',
      3: 'Salz, Pfeffer',
    },
    steps: {
      0: 'Das Öl in einer Pfanne bei mittlerer Hitze erhitzen.',
      1: 'Die Eier hineinschlagen und 3–4 Min. braten, bis das Eiweiß fest ist.',
      2: 'Die Avocado halbieren, den Kern entfernen und das Fruchtfleisch in Scheiben schneiden.',
      3: 'Zusammen mit etwas Salz und Pfeffer servieren.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Käse-Spinat-Omelett',
    ingredients: {
      0: 'Eier',
      1: 'Hartkäse',
      2: 'Spinat',
      3: 'Butter',
      4: 'Salz, Pfeffer',
    },
    steps: {
      0: 'Die Eier mit einer Prise Salz und Pfeffer verquirlen.',
      1: 'Die Butter zerlassen und den Spinat 1 Min. anbraten, bis er zusammenfällt.',
      2: 'Die Eier dazugießen und den geriebenen Käse darüberstreuen.',
      3: 'Abgedeckt bei schwacher Hitze 3–4 Min. garen, dann zur Hälfte umklappen.',
    },
  },
  bfCottageBerries: {
    name: 'Hüttenkäse mit Beeren',
    ingredients: {
      0: 'Hüttenkäse 5 %',
      1: 'Beeren',
    },
    steps: {
      0: 'Den Hüttenkäse in eine Schüssel geben.',
      1: 'Die Beeren abspülen und vorsichtig mit einem Papiertuch trocken tupfen.',
      2: 'Die Beeren darauf verteilen.',
    },
  },
  bfProteinPancakes: {
    name: 'Proteinpfannkuchen',
    ingredients: {
      0: 'Ei',
      1: 'Haferflocken',
      2: 'Erbsenproteinpulver',
      3: 'Banane',
      4: 'Backpulver',
      5: 'Öl zum Braten',
    },
    steps: {
      0: 'Ei, Banane und Haferflocken glatt pürieren.',
      1: 'Proteinpulver und Backpulver unterrühren; ist der Teig zu fest, etwas Wasser dazugeben.',
      2: 'Ein paar Tropfen Öl in einer beschichteten Pfanne erhitzen.',
      3: 'Kleine Pfannkuchen auf jeder Seite 2 Min. braten.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avocado-Toast mit pochiertem Ei',
    ingredients: {
      0: 'Weizenbrot',
      1: 'Avocado',
      2: 'Ei',
      3: 'Essig',
      4: 'Zitrone, Salz, Pfeffer',
    },
    steps: {
      0: 'Wasser mit einem Schuss Essig leicht zum Sieden bringen.',
      1: 'Das Ei vorsichtig ins Wasser gleiten lassen, 3 Min. pochieren und herausheben.',
      2: 'Das Brot goldbraun toasten.',
      3: 'Die Avocado zerdrücken und auf dem Toast verteilen. Das Ei darauflegen und würzen.',
    },
  },
  bfChiaPudding: {
    name: 'Chia-Pudding mit Kokosmilch und Beeren',
    ingredients: {
      0: 'Chiasamen',
      1: 'Kokosmilch',
      2: 'Beeren (Himbeeren, Heidelbeeren)',
      3: 'Vanille',
    },
    steps: {
      0: 'Am Vorabend Chiasamen und Vanille in die Kokosmilch rühren.',
      1: '5 Min. warten und noch einmal umrühren, damit keine Klumpen entstehen.',
      2: 'Abgedeckt über Nacht kalt stellen.',
      3: 'Kurz vor dem Servieren mit den Beeren bestreuen.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Gepökelter Lachs mit Frischkäse',
    ingredients: {
      0: 'gepökelter Lachs',
      1: 'Frischkäse',
      2: 'Gurke',
      3: 'Dill',
      4: 'Zitrone',
    },
    steps: {
      0: 'Die Gurke in dünne Streifen schneiden.',
      1: 'Die Lachsscheiben mit dem Frischkäse bestreichen.',
      2: 'Die Gurke darauflegen und alles aufrollen.',
      3: 'Mit Dill und einem Spritzer Zitrone servieren.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Eiweiß-Omelett mit Gemüse',
    ingredients: {
      0: 'Eiweiß',
      1: 'Paprika',
      2: 'Tomaten',
      3: 'Öl',
      4: 'Salz, Kräuter',
    },
    steps: {
      0: 'Paprika und Tomaten würfeln.',
      1: 'Im Öl 3 Min. anbraten, bis sie weich sind.',
      2: 'Das Eiweiß mit Salz und Kräutern verquirlen und dazugießen.',
      3: 'Abgedeckt 3–4 Min. garen, bis es gerade gestockt ist.',
    },
  },
  mnChickenSalad: {
    name: 'Gegrillte Hähnchenbrust mit grünem Salat',
    ingredients: {
      0: 'Hähnchenbrust',
      1: 'Blattsalat',
      2: 'Gurke',
      3: 'Olivenöl',
      4: 'Zitrone, Salz, Pfeffer',
    },
    steps: {
      0: 'Die Hähnchenbrust mit einem Papiertuch trocken tupfen und mit Salz und Pfeffer würzen.',
      1: '6–7 Min. pro Seite grillen, bis klarer Saft austritt.',
      2: 'Den Salat zerpflücken und die Gurke in Scheiben schneiden.',
      3: 'Den Salat mit Öl und Zitronensaft anmachen und das Hähnchen darauflegen.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Hähnchen mit Gemüse aus dem Ofen',
    ingredients: {
      0: 'Hähnchenbrust',
      1: 'Zucchini',
      2: 'Paprika',
      3: 'Brokkoli',
      4: 'Olivenöl',
      5: 'Gewürze',
    },
    steps: {
      0: 'Den Backofen auf 200°C vorheizen.',
      1: 'Hähnchen und Gemüse in mundgerechte Stücke schneiden.',
      2: 'Alles auf einem Backblech mit Öl und Gewürzen vermengen.',
      3: '20–25 Min. backen, bis das Hähnchen durchgegart ist.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Lachs mit Brokkoli',
    ingredients: {
      0: 'Lachsfilet',
      1: 'Brokkoli',
      2: 'Olivenöl',
      3: 'Zitrone, Salz',
    },
    steps: {
      0: 'Den Brokkoli 5–6 Min. dämpfen, sodass er leicht knackig bleibt.',
      1: 'Den Lachs mit einem Papiertuch trocken tupfen und auf beiden Seiten salzen.',
      2: 'Im Öl in der Pfanne 3–4 Min. pro Seite braten.',
      3: 'Mit dem Brokkoli und einem Spritzer Zitrone servieren.',
    },
  },
  mnSteakVeg: {
    name: 'Steak mit gegrilltem Gemüse',
    ingredients: {
      0: 'Rindersteak',
      1: 'Zucchini',
      2: 'Paprika',
      3: 'Olivenöl',
      4: 'Salz, Pfeffer, Rosmarin',
    },
    steps: {
      0: 'Das Steak trocken tupfen und mit den Gewürzen einreiben.',
      1: 'Das Öl in einer Pfanne erhitzen, bis es schimmert.',
      2: 'Das Steak in der Pfanne 3–4 Min. pro Seite braten.',
      3: 'Das Steak 5 Min. ruhen lassen. Inzwischen das Gemüse in Scheiben schneiden und grillen.',
    },
  },
  mnBeefStirfry: {
    name: 'Rindfleisch mit Gemüse aus dem Wok',
    ingredients: {
      0: 'Rindfleisch',
      1: 'Paprika',
      2: 'Brokkoli',
      3: 'grüne Bohnen',
      4: 'Sojasauce',
      5: 'Öl',
      6: 'Knoblauch, Ingwer',
    },
    steps: {
      0: 'Das Rindfleisch quer zur Faser in dünne Streifen schneiden.',
      1: 'In sehr heißem Öl 2–3 Min. scharf anbraten und herausnehmen.',
      2: 'Das Gemüse 5 Min. unter Rühren braten; Knoblauch und Ingwer dazugeben.',
      3: 'Das Fleisch wieder dazugeben, die Sojasauce angießen und 1 Min. schwenken.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Hähnchen mit Reis und Gemüse',
    ingredients: {
      0: 'Hähnchenbrust',
      1: 'ungekochter Reis',
      2: 'Paprika',
      3: 'Brokkoli',
      4: 'Öl',
      5: 'Salz, Pfeffer, Kurkuma',
    },
    steps: {
      0: 'Den Reis ca. 15 Min. kochen, bis er weich ist.',
      1: 'Das Hähnchen würfeln und würzen.',
      2: 'Im Öl 6–7 Min. goldbraun braten.',
      3: 'Das Gemüse dazugeben, weitere 5 Min. garen und auf dem Reis servieren.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Putenfleischbällchen mit Zucchini',
    ingredients: {
      0: 'Putenhackfleisch',
      1: 'Zucchini',
      2: 'Tomaten',
      3: 'Öl',
      4: 'Knoblauch, Salz, Pfeffer',
    },
    steps: {
      0: 'Das Hackfleisch würzen und walnussgroße Bällchen formen.',
      1: 'Im Öl 5–6 Min. rundum anbraten, dabei oft wenden.',
      2: 'Zucchinischeiben und gehackte Tomaten dazugeben.',
      3: 'Abgedeckt 10 Min. köcheln lassen, bis das Fleisch durchgegart ist.',
    },
  },
  mnShrimpZucchini: {
    name: 'Garnelen mit Zucchini in Olivenöl',
    ingredients: {
      0: 'geschälte Garnelen',
      1: 'Zucchini',
      2: 'Olivenöl',
      3: 'Knoblauch',
      4: 'Zitrone, Petersilie',
    },
    steps: {
      0: 'Die Zucchini in Halbmonde und den Knoblauch in dünne Scheiben schneiden.',
      1: 'Den Knoblauch 30 Sek. im Öl erwärmen.',
      2: 'Die Zucchini dazugeben und 4–5 Min. braten.',
      3: 'Die Garnelen dazugeben, 3 Min. garen, bis sie rosa sind, und mit Zitrone und Petersilie abrunden.',
    },
  },
  mnPorkCauliflower: {
    name: 'Schweinekotelett mit Blumenkohlpüree',
    ingredients: {
      0: 'Schweinekotelett',
      1: 'Blumenkohl',
      2: 'Sahne',
      3: 'Butter',
      4: 'Salz, Pfeffer, Muskat',
    },
    steps: {
      0: 'Den Blumenkohl 10–12 Min. weich kochen.',
      1: 'Gut abtropfen lassen und mit Sahne, Butter und Muskat pürieren.',
      2: 'Das Kotelett würzen und 5–6 Min. pro Seite braten.',
      3: '3 Min. ruhen lassen und mit dem Püree servieren.',
    },
  },
  mnTunaSalad: {
    name: 'Thunfischsalat mit Olivenöl',
    ingredients: {
      0: 'Thunfisch aus der Dose in Salzlake',
      1: 'Ei',
      2: 'Blattsalat',
      3: 'Gurke',
      4: 'Tomaten',
      5: 'Olivenöl',
      6: 'Zitrone',
    },
    steps: {
      0: 'Das Ei 9 Min. kochen und unter kaltem Wasser abkühlen.',
      1: 'Den Salat zerpflücken, Gurke und Tomaten klein schneiden.',
      2: 'Den Thunfisch abtropfen lassen und in kleine Stücke zerpflücken.',
      3: 'Alles vermengen, das Ei vierteln, dann Öl und Zitronensaft dazugeben.',
    },
  },
  mnCaesarChicken: {
    name: 'Chicken Caesar ohne Croutons',
    ingredients: {
      0: 'Hähnchenbrust',
      1: 'Römersalat',
      2: 'Parmesan',
      3: 'Caesar-Dressing',
      4: 'Salz, Pfeffer',
    },
    steps: {
      0: 'Das Hähnchen würzen und 6–7 Min. pro Seite grillen.',
      1: 'Das gegarte Hähnchen 5 Min. ruhen lassen und in Streifen schneiden.',
      2: 'Den Römersalat in eine große Schüssel zupfen.',
      3: 'Das Hähnchen dazugeben, etwas Dressing darübergießen und Parmesan darüberreiben.',
    },
  },
  mnCodQuinoa: {
    name: 'Kabeljau mit Quinoa und Gemüse',
    ingredients: {
      0: 'Kabeljaufilet',
      1: 'Quinoa',
      2: 'Zucchini',
      3: 'Kirschtomaten',
      4: 'Olivenöl',
      5: 'Zitrone, Dill',
    },
    steps: {
      0: 'Die Quinoa abspülen und 15 Min. köcheln lassen, bis sie locker ist.',
      1: 'Zucchinischeiben und Tomaten 5 Min. im Öl anbraten.',
      2: 'Den Kabeljau darauflegen und abgedeckt 7–8 Min. dämpfen.',
      3: 'Auf der Quinoa mit Zitrone und Dill servieren.',
    },
  },
  mnTurkeyChili: {
    name: 'Puten-Chili mit Bohnen',
    ingredients: {
      0: 'Putenhackfleisch',
      1: 'rote Bohnen, gekocht',
      2: 'Tomaten',
      3: 'Zwiebel',
      4: 'Öl',
      5: 'Paprikapulver, Kreuzkümmel, Chili',
    },
    steps: {
      0: 'Die Zwiebel hacken und 3 Min. im Öl anbraten.',
      1: 'Das Hackfleisch dazugeben und 5 Min. krümelig anbraten.',
      2: 'Gewürze, gehackte Tomaten und Bohnen unterrühren.',
      3: '15 Min. köcheln lassen, dabei ab und zu umrühren.',
    },
  },
  mnTofuRice: {
    name: 'Tofu mit Reis und Gemüse',
    ingredients: {
      0: 'Tofu',
      1: 'ungekochter Reis',
      2: 'Paprika',
      3: 'Brokkoli',
      4: 'Öl',
      5: 'Sojasauce',
    },
    steps: {
      0: 'Den Reis ca. 15 Min. kochen, bis er weich ist.',
      1: 'Den Tofu trocken pressen und würfeln.',
      2: 'Im Öl 5–6 Min. rundum goldbraun braten.',
      3: 'Gemüse und Sojasauce dazugeben und weitere 4 Min. unter Rühren braten.',
    },
  },
  mnLentilSoup: {
    name: 'Linsensuppe mit Gemüse',
    ingredients: {
      0: 'rote Linsen',
      1: 'Karotte',
      2: 'Sellerie',
      3: 'Zwiebel',
      4: 'Öl',
      5: 'Wasser',
      6: 'Kreuzkümmel, Salz, Pfeffer',
    },
    steps: {
      0: 'Karotte, Sellerie und Zwiebel fein hacken.',
      1: 'Mit dem Kreuzkümmel 5 Min. im Öl anbraten.',
      2: 'Die Linsen abspülen und mit dem Wasser dazugeben.',
      3: '15 Min. köcheln lassen, bis die Linsen zerfallen, dann abschmecken.',
    },
  },
  mnChickpeaCurry: {
    name: 'Kichererbsen-Curry mit Reis',
    ingredients: {
      0: 'Kichererbsen, gekocht',
      1: 'ungekochter Reis',
      2: 'Kokosmilch',
      3: 'Tomaten',
      4: 'Zwiebel',
      5: 'Currypulver, Salz',
    },
    steps: {
      0: 'Den Reis 15 Min. kochen, bis er weich ist.',
      1: 'Die gehackte Zwiebel in etwas Kokosmilch weich dünsten.',
      2: 'Currypulver, Kichererbsen, Tomaten und die restliche Kokosmilch dazugeben.',
      3: '10 Min. köcheln lassen, salzen und auf dem Reis verteilen.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer mit Spinat und Reis',
    ingredients: {
      0: 'Paneer',
      1: 'Spinat',
      2: 'ungekochter Reis',
      3: 'Sahne',
      4: 'Öl',
      5: 'Garam Masala, Ingwer',
    },
    steps: {
      0: 'Den Reis 15 Min. kochen, bis er weich ist.',
      1: 'Den Paneer würfeln und im Öl 3–4 Min. goldbraun braten.',
      2: 'Spinat, Ingwer und Garam Masala dazugeben und zusammenfallen lassen.',
      3: 'Die Sahne unterrühren, erwärmen und mit dem Reis servieren.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito-Bowl mit Bohnen und Gemüse',
    ingredients: {
      0: 'schwarze Bohnen, gekocht',
      1: 'ungekochter Reis',
      2: 'Mais',
      3: 'Tomaten',
      4: 'Avocado',
      5: 'Limette, Koriander, Salz',
    },
    steps: {
      0: 'Den Reis 12 Min. kochen und mit einer Gabel auflockern.',
      1: 'Bohnen und Mais zusammen 3 Min. erwärmen.',
      2: 'Tomaten und Avocado würfeln und mit Limette und Salz vermengen.',
      3: 'Alles auf dem Reis anrichten und mit Koriander bestreuen.',
    },
  },
  mnMushroomRisotto: {
    name: 'Pilzrisotto',
    ingredients: {
      0: 'Arborio-Reis',
      1: 'Pilze',
      2: 'Parmesan',
      3: 'Butter',
      4: 'Zwiebel',
      5: 'Gemüsebrühe',
    },
    steps: {
      0: 'Die Zwiebel hacken und in der Hälfte der Butter anbraten.',
      1: 'Die Pilze in Scheiben dazugeben und braten, bis sie braun sind.',
      2: 'Den ungekochten Reis dazugeben und 1 Min. anbraten.',
      3: 'Die heiße Brühe kellenweise dazugeben und dabei ständig rühren, etwa 18 Min.',
      4: 'Parmesan und die restliche Butter unter das Risotto rühren und ein paar Minuten ruhen lassen.',
    },
  },
  mnEggplantFeta: {
    name: 'Überbackene Aubergine mit Feta',
    ingredients: {
      0: 'Aubergine',
      1: 'Tomaten',
      2: 'Feta',
      3: 'Olivenöl',
      4: 'Knoblauch, Oregano',
    },
    steps: {
      0: 'Den Backofen auf 200°C vorheizen.',
      1: 'Aubergine und Tomaten in Scheiben schneiden.',
      2: 'Mit Öl, Knoblauch und Oregano in eine Auflaufform schichten.',
      3: '20 Min. backen, den Feta darüberbröseln und weitere 5 Min. backen.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salat mit gegrilltem Halloumi',
    ingredients: {
      0: 'Halloumi',
      1: 'Blattsalat',
      2: 'Gurke',
      3: 'Tomaten',
      4: 'Olivenöl',
      5: 'Zitrone, Minze',
    },
    steps: {
      0: 'Den Halloumi in etwa 1 cm dicke Scheiben schneiden.',
      1: '2 Min. pro Seite goldbraun grillen.',
      2: 'Den Salat zerpflücken, Gurke und Tomaten klein schneiden.',
      3: 'Mit Öl, Zitronensaft und Minze vermengen und den warmen Käse darauflegen.',
    },
  },
  snNutMix: {
    name: 'Nussmischung',
    ingredients: {
      0: 'Nüsse (Mandeln, Walnüsse, Cashews)',
    },
    steps: {
      0: 'Die Portion abwiegen.',
      1: 'Nach Belieben in einer Pfanne ohne Fett rösten, dann schmecken die Nüsse kräftiger.',
    },
  },
  snCottageCucumber: {
    name: 'Hüttenkäse mit Gurke',
    ingredients: {
      0: 'Hüttenkäse 5 %',
      1: 'Gurke',
      2: 'Dill',
      3: 'Salz, Pfeffer',
    },
    steps: {
      0: 'Die Gurke würfeln.',
      1: 'Unter den Hüttenkäse rühren.',
      2: 'Mit Dill, Salz und Pfeffer abschmecken.',
    },
  },
  snYogurtHoney: {
    name: 'Griechischer Joghurt mit Honig',
    ingredients: {
      0: 'griechischer Joghurt natur',
      1: 'Honig',
    },
    steps: {
      0: 'Den Joghurt in eine Schüssel geben.',
      1: 'Den Honig darüberträufeln.',
    },
  },
  snBoiledEggs: {
    name: 'Gekochte Eier',
    ingredients: {
      0: 'Eier',
      1: 'Salz',
    },
    steps: {
      0: 'Die Eier in kochendes Wasser geben und 8–9 Min. kochen.',
      1: 'Unter kaltem Wasser abkühlen.',
      2: 'Schälen und mit etwas Salz bestreuen.',
    },
  },
  snCheeseCubes: {
    name: 'Käsewürfel',
    ingredients: {
      0: 'Hartkäse',
    },
    steps: {
      0: 'Den Käse in 1 cm große Würfel schneiden.',
      1: 'Kurz bei Raumtemperatur stehen lassen, dann schmeckt er aromatischer.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese-Spieße',
    ingredients: {
      0: 'Mini-Mozzarella',
      1: 'Kirschtomaten',
      2: 'Basilikum',
      3: 'Olivenöl',
    },
    steps: {
      0: 'Den Mozzarella abtropfen lassen und die Tomaten waschen.',
      1: 'Abwechselnd mit Basilikumblättern auf Spieße stecken.',
      2: 'Mit dem Olivenöl beträufeln.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Gurkenschiffchen mit Thunfisch',
    ingredients: {
      0: 'Gurke',
      1: 'Thunfisch aus der Dose in Salzlake',
      2: 'griechischer Joghurt natur',
      3: 'Frischkäse',
      4: 'Zitrone, Pfeffer',
    },
    steps: {
      0: 'Die Gurke längs halbieren und die Kerne herauslöffeln.',
      1: 'Den Thunfisch gut abtropfen lassen.',
      2: 'Mit Joghurt, Frischkäse, Zitrone und Pfeffer zerdrücken.',
      3: 'Die Füllung in die Gurkenhälften geben.',
    },
  },
  snHummusVeg: {
    name: 'Hummus mit Gemüsesticks',
    ingredients: {
      0: 'Hummus',
      1: 'Karotte',
      2: 'Gurke',
      3: 'Paprika',
    },
    steps: {
      0: 'Die Karotte schälen und das übrige Gemüse waschen.',
      1: 'Alles in fingerlange Sticks schneiden.',
      2: 'Mit dem Hummus zum Dippen servieren.',
    },
  },
  snBerriesCream: {
    name: 'Beeren mit Schlagsahne',
    ingredients: {
      0: 'Beeren',
      1: 'Schlagsahne mit 33 % Fett',
      2: 'Vanille',
    },
    steps: {
      0: 'Die kalte Sahne mit der Vanille ca. 2 Min. steif schlagen.',
      1: 'Die Beeren abspülen und vorsichtig mit einem Papiertuch trocken tupfen.',
      2: 'Die Sahne auf die Beeren geben.',
    },
  },
  snBeefJerky: {
    name: 'Trockenfleisch vom Rind',
    ingredients: {
      0: 'Trockenfleisch vom Rind',
    },
    steps: {
      0: 'Die Portion abwiegen. Dazu passt ein Glas Wasser.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'Edamame-Schoten',
      1: 'Salz',
    },
    steps: {
      0: 'Die Schoten 4–5 Min. kochen, bis die Bohnen weich sind.',
      1: 'Abgießen und mit etwas Salz bestreuen.',
      2: 'Die Bohnen aus den Schoten drücken. Die Schoten selbst isst man nicht.',
    },
  },
  snBanana: {
    name: 'Banane',
    ingredients: {
      0: 'Banane',
    },
    steps: {
      0: 'Die Banane schälen und pur genießen: Je reifer, desto süßer.',
    },
  },
  snDarkChocolate: {
    name: 'Dunkle Schokolade 85 %',
    ingredients: {
      0: 'dunkle Schokolade 85 %',
    },
    steps: {
      0: 'Die Portion abbrechen und langsam auf der Zunge zergehen lassen.',
    },
  },
  snApplePeanut: {
    name: 'Apfel mit Erdnussbutter',
    ingredients: {
      0: 'Apfel',
      1: 'Erdnussbutter',
    },
    steps: {
      0: 'Den Apfel waschen und das Kerngehäuse entfernen.',
      1: 'In Spalten schneiden.',
      2: 'Die Spalten in die Erdnussbutter dippen.',
    },
  },
  snRiceCakesCottage: {
    name: 'Reiswaffeln mit Hüttenkäse',
    ingredients: {
      0: 'Reiswaffeln',
      1: 'fettfreier Hüttenkäse',
      2: 'Kräuter',
    },
    steps: {
      0: 'Den Hüttenkäse auf die Reiswaffeln streichen.',
      1: 'Mit gehackten Kräutern bestreuen und essen, solange die Waffeln knusprig sind.',
    },
  },
  snApplesauce: {
    name: 'Apfelmus',
    ingredients: {
      0: 'ungesüßtes Apfelmus',
    },
    steps: {
      0: 'Das Apfelmus in ein Schälchen geben.',
      1: 'Nach Belieben eine Prise Zimt dazugeben.',
    },
  },
  snPineapple: {
    name: 'Ananasstücke',
    ingredients: {
      0: 'frische Ananas',
    },
    steps: {
      0: 'Schale und Strunk entfernen und den Rest in Stücke schneiden.',
    },
  },
};
