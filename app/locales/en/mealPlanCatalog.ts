/** Names, ingredients and steps of the meal plan's dishes. Amounts and nutrients aren't translated. */
export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Oatmeal with berries and honey',
    ingredients: {
      0: 'oat flakes',
      1: 'milk',
      2: 'berries',
      3: 'natural honey',
      4: 'salt',
    },
    steps: {
      0: 'Pour the milk over the oats and add a pinch of salt.',
      1: 'Cook over low heat for 5 min, stirring.',
      2: 'Take it off the heat and let it thicken for 1 min.',
      3: 'Spoon into a bowl, add the berries and drizzle with honey.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Greek yogurt with granola and fruit',
    ingredients: {
      0: 'plain Greek yogurt',
      1: 'granola',
      2: 'peach or berries',
    },
    steps: {
      0: 'Spoon the yogurt into a bowl.',
      1: 'Rinse the fruit and cut it into bite-size pieces.',
      2: 'Scatter the granola over the yogurt.',
      3: 'Add the fruit and serve while the granola is still crunchy.',
    },
  },
  bfEggsAvocado: {
    name: 'Fried eggs with avocado',
    ingredients: {
      0: 'eggs',
      1: 'avocado',
      2: 'olive oil',
      3: 'salt, pepper',
    },
    steps: {
      0: 'Heat the oil in a pan over medium heat.',
      1: 'Crack in the eggs and fry for 3–4 min, until the whites set.',
      2: 'Halve the avocado, take out the stone and slice the flesh.',
      3: 'Serve together with a little salt and pepper.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Cheese and spinach omelette',
    ingredients: {
      0: 'eggs',
      1: 'hard cheese',
      2: 'spinach',
      3: 'butter',
      4: 'salt, pepper',
    },
    steps: {
      0: 'Whisk the eggs with a pinch of salt and pepper.',
      1: 'Melt the butter and sauté the spinach for 1 min, until it wilts.',
      2: 'Pour in the eggs and scatter over the grated cheese.',
      3: 'Cover and cook over low heat for 3–4 min, then fold in half.',
    },
  },
  bfCottageBerries: {
    name: 'Cottage cheese with berries',
    ingredients: {
      0: 'cottage cheese 5%',
      1: 'berries',
    },
    steps: {
      0: 'Spoon the cottage cheese into a bowl.',
      1: 'Rinse the berries and pat them dry.',
      2: 'Scatter the berries on top.',
    },
  },
  bfProteinPancakes: {
    name: 'Protein pancakes',
    ingredients: {
      0: 'egg',
      1: 'oat flakes',
      2: 'pea protein powder',
      3: 'banana',
      4: 'baking powder',
      5: 'oil for frying',
    },
    steps: {
      0: 'Blend the egg, banana and oats until smooth.',
      1: 'Mix in the protein and baking powder; thin with water if stiff.',
      2: 'Heat a few drops of oil in a non-stick pan.',
      3: 'Fry small pancakes for 2 min per side.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Avocado toast with poached egg',
    ingredients: {
      0: 'wheat bread',
      1: 'avocado',
      2: 'egg',
      3: 'vinegar',
      4: 'lemon, salt, pepper',
    },
    steps: {
      0: 'Bring water with a splash of vinegar to a gentle simmer.',
      1: 'Slide in the egg, poach for 3 min and lift it out.',
      2: 'Toast the bread until golden.',
      3: 'Mash the avocado onto the toast, add the egg and season.',
    },
  },
  bfChiaPudding: {
    name: 'Chia pudding with coconut milk and berries',
    ingredients: {
      0: 'chia seeds',
      1: 'coconut milk',
      2: 'berries (raspberries, blueberries)',
      3: 'vanilla',
    },
    steps: {
      0: 'The evening before, stir the chia seeds and vanilla into the coconut milk.',
      1: 'Wait 5 min and stir again, so that no lumps form.',
      2: 'Cover and chill overnight.',
      3: 'Top with the berries just before serving.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Cured salmon with cream cheese',
    ingredients: {
      0: 'cured salmon',
      1: 'cream cheese',
      2: 'cucumber',
      3: 'dill',
      4: 'lemon',
    },
    steps: {
      0: 'Slice the cucumber into thin ribbons.',
      1: 'Spread the salmon slices with the cream cheese.',
      2: 'Lay the cucumber on top and roll them up.',
      3: 'Finish with dill and a squeeze of lemon.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Egg white omelette with vegetables',
    ingredients: {
      0: 'egg whites',
      1: 'bell pepper',
      2: 'tomatoes',
      3: 'oil',
      4: 'salt, herbs',
    },
    steps: {
      0: 'Dice the pepper and tomatoes.',
      1: 'Soften them in the oil for 3 min.',
      2: 'Whisk the egg whites with the salt and herbs and pour them in.',
      3: 'Cover and cook for 3–4 min, until just set.',
    },
  },
  mnChickenSalad: {
    name: 'Grilled chicken breast with green salad',
    ingredients: {
      0: 'chicken breast',
      1: 'salad leaves',
      2: 'cucumber',
      3: 'olive oil',
      4: 'lemon, salt, pepper',
    },
    steps: {
      0: 'Pat the chicken dry and season it with salt and pepper.',
      1: 'Grill for 6–7 min per side, until the juices run clear.',
      2: 'Tear the leaves and slice the cucumber.',
      3: 'Dress the salad with oil and lemon and lay the chicken on top.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Baked chicken with vegetables',
    ingredients: {
      0: 'chicken breast',
      1: 'zucchini',
      2: 'bell pepper',
      3: 'broccoli',
      4: 'olive oil',
      5: 'spices',
    },
    steps: {
      0: 'Preheat the oven to 200°C (400°F).',
      1: 'Cut the chicken and vegetables into bite-size pieces.',
      2: 'Toss everything with the oil and spices on a baking tray.',
      3: 'Bake for 20–25 min, until the chicken is cooked through.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Salmon with broccoli',
    ingredients: {
      0: 'salmon fillet',
      1: 'broccoli',
      2: 'olive oil',
      3: 'lemon, salt',
    },
    steps: {
      0: 'Steam the broccoli for 5–6 min, so that it keeps some bite.',
      1: 'Pat the salmon dry and salt it on both sides.',
      2: 'Fry it in the oil for 3–4 min per side.',
      3: 'Serve with the broccoli and a squeeze of lemon.',
    },
  },
  mnSteakVeg: {
    name: 'Steak with grilled vegetables',
    ingredients: {
      0: 'beef steak',
      1: 'zucchini',
      2: 'bell pepper',
      3: 'olive oil',
      4: 'salt, pepper, rosemary',
    },
    steps: {
      0: 'Pat the steak dry and rub it with the seasoning.',
      1: 'Heat the oil in a pan until it shimmers.',
      2: 'Fry the steak for 3–4 min per side.',
      3: 'Let it rest for 5 min; grill the sliced vegetables meanwhile.',
    },
  },
  mnBeefStirfry: {
    name: 'Beef stir-fry with vegetables',
    ingredients: {
      0: 'beef',
      1: 'bell pepper',
      2: 'broccoli',
      3: 'green beans',
      4: 'soy sauce',
      5: 'oil',
      6: 'garlic, ginger',
    },
    steps: {
      0: 'Cut the beef into thin strips across the grain.',
      1: 'Sear it in very hot oil for 2–3 min and set it aside.',
      2: 'Stir-fry the vegetables for 5 min; add the garlic and ginger.',
      3: 'Return the beef, pour in the soy sauce and toss for 1 min.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Chicken with rice and vegetables',
    ingredients: {
      0: 'chicken breast',
      1: 'uncooked rice',
      2: 'bell pepper',
      3: 'broccoli',
      4: 'oil',
      5: 'salt, pepper, turmeric',
    },
    steps: {
      0: 'Cook the rice for ~15 min, until tender.',
      1: 'Dice the chicken and season it.',
      2: 'Fry it in the oil for 6–7 min, until golden.',
      3: 'Add the vegetables, cook for 5 min more and serve over the rice.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Turkey meatballs with zucchini',
    ingredients: {
      0: 'turkey mince',
      1: 'zucchini',
      2: 'tomatoes',
      3: 'oil',
      4: 'garlic, salt, pepper',
    },
    steps: {
      0: 'Season the mince; roll it into balls the size of a walnut.',
      1: 'Brown them in the oil for 5–6 min, turning often.',
      2: 'Add the sliced zucchini and chopped tomatoes.',
      3: 'Cover and simmer for 10 min, until the meat is cooked through.',
    },
  },
  mnShrimpZucchini: {
    name: 'Shrimp with zucchini in olive oil',
    ingredients: {
      0: 'peeled shrimp',
      1: 'zucchini',
      2: 'olive oil',
      3: 'garlic',
      4: 'lemon, parsley',
    },
    steps: {
      0: 'Slice the zucchini into half-moons and the garlic thinly.',
      1: 'Warm the garlic in the oil for 30 sec.',
      2: 'Add the zucchini and fry for 4–5 min.',
      3: 'Add the shrimp, cook for 3 min until pink and finish with lemon and parsley.',
    },
  },
  mnPorkCauliflower: {
    name: 'Pork chop with cauliflower mash',
    ingredients: {
      0: 'pork chop',
      1: 'cauliflower',
      2: 'dairy cream',
      3: 'butter',
      4: 'salt, pepper, nutmeg',
    },
    steps: {
      0: 'Boil the cauliflower for 10–12 min, until soft.',
      1: 'Drain it well and blend with the cream, butter and nutmeg.',
      2: 'Season the chop and fry it for 5–6 min per side.',
      3: 'Let it rest for 3 min and serve it with the mash.',
    },
  },
  mnTunaSalad: {
    name: 'Tuna salad with olive oil',
    ingredients: {
      0: 'tuna, canned in brine',
      1: 'egg',
      2: 'salad leaves',
      3: 'cucumber',
      4: 'tomatoes',
      5: 'olive oil',
      6: 'lemon',
    },
    steps: {
      0: 'Boil the egg for 9 min and cool it under cold water.',
      1: 'Tear the leaves and chop the cucumber and tomatoes.',
      2: 'Drain the tuna and break it into flakes.',
      3: 'Combine everything, quarter the egg and dress with oil and lemon.',
    },
  },
  mnCaesarChicken: {
    name: 'Chicken Caesar without croutons',
    ingredients: {
      0: 'chicken breast',
      1: 'romaine lettuce',
      2: 'parmesan',
      3: 'caesar dressing',
      4: 'salt, pepper',
    },
    steps: {
      0: 'Season the chicken and grill it for 6–7 min per side.',
      1: 'Let it rest for 5 min and cut it into strips.',
      2: 'Tear the romaine into a large bowl.',
      3: 'Add the chicken, drizzle with dressing and grate over the parmesan.',
    },
  },
  mnCodQuinoa: {
    name: 'Cod with quinoa and vegetables',
    ingredients: {
      0: 'cod fillet',
      1: 'quinoa',
      2: 'zucchini',
      3: 'cherry tomatoes',
      4: 'olive oil',
      5: 'lemon, dill',
    },
    steps: {
      0: 'Rinse the quinoa and simmer it for 15 min, until fluffy.',
      1: 'Soften the sliced zucchini and the tomatoes in the oil for 5 min.',
      2: 'Lay the cod on top, cover and steam for 7–8 min.',
      3: 'Serve over the quinoa with lemon and dill.',
    },
  },
  mnTurkeyChili: {
    name: 'Turkey chili with beans',
    ingredients: {
      0: 'turkey mince',
      1: 'red beans, cooked',
      2: 'tomatoes',
      3: 'onion',
      4: 'oil',
      5: 'paprika, cumin, chili',
    },
    steps: {
      0: 'Chop the onion and soften it in the oil for 3 min.',
      1: 'Add the mince and brown it for 5 min, breaking it up.',
      2: 'Stir in the spices, chopped tomatoes and beans.',
      3: 'Simmer for 15 min, stirring now and then.',
    },
  },
  mnTofuRice: {
    name: 'Tofu with rice and vegetables',
    ingredients: {
      0: 'tofu',
      1: 'uncooked rice',
      2: 'bell pepper',
      3: 'broccoli',
      4: 'oil',
      5: 'soy sauce',
    },
    steps: {
      0: 'Cook the rice for ~15 min, until tender.',
      1: 'Press the tofu dry and cut it into cubes.',
      2: 'Fry it in the oil for 5–6 min, until golden all over.',
      3: 'Add the vegetables and soy sauce and stir-fry for 4 min more.',
    },
  },
  mnLentilSoup: {
    name: 'Lentil soup with vegetables',
    ingredients: {
      0: 'red lentils',
      1: 'carrot',
      2: 'celery',
      3: 'onion',
      4: 'oil',
      5: 'water',
      6: 'cumin, salt, pepper',
    },
    steps: {
      0: 'Chop the carrot, celery and onion finely.',
      1: 'Soften them in the oil with the cumin for 5 min.',
      2: 'Rinse the lentils and add them with the water.',
      3: 'Simmer for 15 min, until the lentils fall apart, and season.',
    },
  },
  mnChickpeaCurry: {
    name: 'Chickpea curry with rice',
    ingredients: {
      0: 'chickpeas, cooked',
      1: 'uncooked rice',
      2: 'coconut milk',
      3: 'tomatoes',
      4: 'onion',
      5: 'curry powder, salt',
    },
    steps: {
      0: 'Cook the rice for 15 min, until tender.',
      1: 'Soften the chopped onion in a little of the coconut milk.',
      2: 'Add the curry powder, chickpeas, tomatoes and the rest of the coconut milk.',
      3: 'Simmer for 10 min, add salt and spoon over the rice.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer with spinach and rice',
    ingredients: {
      0: 'paneer',
      1: 'spinach',
      2: 'uncooked rice',
      3: 'dairy cream',
      4: 'oil',
      5: 'garam masala, ginger',
    },
    steps: {
      0: 'Cook the rice for 15 min, until tender.',
      1: 'Cube the paneer and fry it in the oil for 3–4 min, until golden.',
      2: 'Add the spinach, ginger and garam masala and let it all wilt.',
      3: 'Stir in the cream, warm through and serve with the rice.',
    },
  },
  mnBurritoBowl: {
    name: 'Burrito bowl with beans and vegetables',
    ingredients: {
      0: 'black beans, cooked',
      1: 'uncooked rice',
      2: 'corn',
      3: 'tomatoes',
      4: 'avocado',
      5: 'lime, cilantro, salt',
    },
    steps: {
      0: 'Cook the rice for 12 min and fluff it with a fork.',
      1: 'Warm the beans and corn together for 3 min.',
      2: 'Dice the tomatoes and avocado and toss them with lime and salt.',
      3: 'Arrange everything over the rice and scatter with cilantro.',
    },
  },
  mnMushroomRisotto: {
    name: 'Mushroom risotto',
    ingredients: {
      0: 'arborio rice',
      1: 'mushrooms',
      2: 'parmesan',
      3: 'butter',
      4: 'onion',
      5: 'vegetable broth',
    },
    steps: {
      0: 'Chop the onion and soften it in half of the butter.',
      1: 'Add the sliced mushrooms and fry them until they brown.',
      2: 'Stir in the dry rice and toast it for 1 min.',
      3: 'Add hot broth a ladle at a time, stirring, for ~18 min.',
      4: 'Fold in the parmesan and remaining butter and let it rest briefly.',
    },
  },
  mnEggplantFeta: {
    name: 'Baked eggplant with feta',
    ingredients: {
      0: 'eggplant',
      1: 'tomatoes',
      2: 'feta',
      3: 'olive oil',
      4: 'garlic, oregano',
    },
    steps: {
      0: 'Preheat the oven to 200°C (400°F).',
      1: 'Slice the eggplant and tomatoes.',
      2: 'Layer them in a baking dish with the oil, garlic and oregano.',
      3: 'Bake for 20 min; crumble over the feta and bake for 5 min more.',
    },
  },
  mnHalloumiSalad: {
    name: 'Grilled halloumi salad',
    ingredients: {
      0: 'halloumi',
      1: 'salad leaves',
      2: 'cucumber',
      3: 'tomatoes',
      4: 'olive oil',
      5: 'lemon, mint',
    },
    steps: {
      0: 'Cut the halloumi into slices about 1 cm (½ in) thick.',
      1: 'Grill them for 2 min per side, until golden.',
      2: 'Tear the leaves and chop the cucumber and tomatoes.',
      3: 'Toss with oil, lemon and mint and lay the warm cheese on top.',
    },
  },
  snNutMix: {
    name: 'Mixed nuts',
    ingredients: {
      0: 'nuts (almonds, walnuts, cashews)',
    },
    steps: {
      0: 'Measure out your portion.',
      1: 'If you like, toast them in a dry pan for more flavor.',
    },
  },
  snCottageCucumber: {
    name: 'Cottage cheese with cucumber',
    ingredients: {
      0: 'cottage cheese 5%',
      1: 'cucumber',
      2: 'dill',
      3: 'salt, pepper',
    },
    steps: {
      0: 'Dice the cucumber.',
      1: 'Stir it into the cottage cheese.',
      2: 'Season with dill, salt and pepper.',
    },
  },
  snYogurtHoney: {
    name: 'Greek yogurt with honey',
    ingredients: {
      0: 'plain Greek yogurt',
      1: 'natural honey',
    },
    steps: {
      0: 'Spoon the yogurt into a bowl.',
      1: 'Drizzle the honey over the top.',
    },
  },
  snBoiledEggs: {
    name: 'Boiled eggs',
    ingredients: {
      0: 'eggs',
      1: 'salt',
    },
    steps: {
      0: 'Lower the eggs into simmering water and cook for 8–9 min.',
      1: 'Cool them under cold running water.',
      2: 'Peel and sprinkle with a little salt.',
    },
  },
  snCheeseCubes: {
    name: 'Cheese cubes',
    ingredients: {
      0: 'hard cheese',
    },
    steps: {
      0: 'Cut the cheese into 1 cm (½ in) cubes.',
      1: 'Let them lose their chill for a fuller flavor.',
    },
  },
  snCapreseSkewers: {
    name: 'Caprese skewers',
    ingredients: {
      0: 'mini mozzarella',
      1: 'cherry tomatoes',
      2: 'basil',
      3: 'olive oil',
    },
    steps: {
      0: 'Drain the mozzarella and rinse the tomatoes.',
      1: 'Thread them onto skewers with the basil leaves between.',
      2: 'Drizzle with the olive oil.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Tuna cucumber boats',
    ingredients: {
      0: 'cucumber',
      1: 'tuna, canned in brine',
      2: 'plain Greek yogurt',
      3: 'cream cheese',
      4: 'lemon, pepper',
    },
    steps: {
      0: 'Halve the cucumber lengthwise and scoop out the seeds.',
      1: 'Drain the tuna well.',
      2: 'Mash it with the yogurt, cream cheese, lemon and pepper.',
      3: 'Spoon the filling into the cucumber halves.',
    },
  },
  snHummusVeg: {
    name: 'Hummus with vegetable sticks',
    ingredients: {
      0: 'hummus',
      1: 'carrot',
      2: 'cucumber',
      3: 'bell pepper',
    },
    steps: {
      0: 'Peel the carrot and rinse the other vegetables.',
      1: 'Cut them all into finger-long sticks.',
      2: 'Serve with the hummus for dipping.',
    },
  },
  snBerriesCream: {
    name: 'Berries with whipped cream',
    ingredients: {
      0: 'berries',
      1: 'dairy whipping cream 33%',
      2: 'vanilla',
    },
    steps: {
      0: 'Whip the cold cream with the vanilla for ~2 min.',
      1: 'Rinse the berries and gently pat them dry.',
      2: 'Spoon the cream over the berries.',
    },
  },
  snBeefJerky: {
    name: 'Beef jerky',
    ingredients: {
      0: 'beef jerky',
    },
    steps: {
      0: 'Measure out your portion. It’s best with a glass of water.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'edamame pods',
      1: 'salt',
    },
    steps: {
      0: 'Boil the pods for 4–5 min, until the beans are tender.',
      1: 'Drain and sprinkle with a little salt.',
      2: 'Squeeze out the beans to eat them; leave the pods.',
    },
  },
  snBanana: {
    name: 'Banana',
    ingredients: {
      0: 'banana',
    },
    steps: {
      0: 'Peel it and eat it as it is: the riper, the sweeter.',
    },
  },
  snDarkChocolate: {
    name: 'Dark chocolate 85%',
    ingredients: {
      0: 'dark chocolate 85%',
    },
    steps: {
      0: 'Break off your portion and let it melt slowly.',
    },
  },
  snApplePeanut: {
    name: 'Apple with peanut butter',
    ingredients: {
      0: 'apple',
      1: 'peanut butter',
    },
    steps: {
      0: 'Rinse the apple and cut out the core.',
      1: 'Slice it into wedges.',
      2: 'Dip the wedges in the peanut butter.',
    },
  },
  snRiceCakesCottage: {
    name: 'Rice cakes with cottage cheese',
    ingredients: {
      0: 'rice cakes',
      1: 'fat-free cottage cheese',
      2: 'herbs',
    },
    steps: {
      0: 'Spread the cottage cheese on the rice cakes.',
      1: 'Top with chopped herbs and eat while the cakes are crisp.',
    },
  },
  snApplesauce: {
    name: 'Applesauce',
    ingredients: {
      0: 'unsweetened applesauce',
    },
    steps: {
      0: 'Spoon the applesauce into a small bowl.',
      1: 'Add a pinch of cinnamon if you like.',
    },
  },
  snPineapple: {
    name: 'Pineapple chunks',
    ingredients: {
      0: 'fresh pineapple',
    },
    steps: {
      0: 'Cut away the peel and core and slice the rest into chunks.',
    },
  },
};
