/*
 * Parses a text table of foods into objects when the module loads and indexes them by name.
 * `parseFood` converts the nutrients from amounts per 100 g or ml to amounts per single g or ml,
 * so that other code can multiply them by an amount directly. `FOODS` is built first, and
 * `foodsByName` then points each name at those same objects, not at copies. dishes.mjs looks up
 * its ingredients in that map, and foodWords.mjs takes the recognised names and units from
 * `FOODS`, so an edit to a row can change how text is understood as well as the numbers. A row
 * with malformed marks makes the import fail.
 */
import { ALLERGENS } from './allergens.mjs';
import { capitalize } from './names.mjs';

/**
 * Common foods with nutrients from public food composition tables.
 *
 * One food per line: names (the first is shown); healthiness from 1 to 10, diet (n vegan, v
 * vegetarian, f fish, m meat), letters of its allergens, and "!" if all names mean a single ingredient
 * that is rarely breaded or mixed with others: only those can be free of something, since recipes
 * vary; kcal, protein, fat, carbs, fiber, sugar and water in grams and sodium in milligrams per 100 g
 * or ml; default portion, in ml for drinks; weight of one piece, slice, cup etc.
 */
const TABLE = `
egg, boiled egg, hard boiled egg, poached egg; 8v!; 143 12.6 9.5 0.7 0 0.4 76 142; 50; piece 50
fried egg; 6v; 196 13.6 14.8 0.8 0 0.4 70 207; 50; piece 50
scrambled eggs, scrambled egg; 7vL; 149 10 11 1.6 0 1.4 76 145; 120; piece 60
egg white; 9v!; 52 10.9 0.2 0.7 0 0.7 87.6 166; 100; piece 33
egg white omelette, egg white omelet; 8v; 75 12 2.5 0.9 0 0.8 84 200; 120; piece 120
cheese omelette; 6vL; 195 12 15.5 1 0 0.8 70 330; 140; piece 140
omelette, omelet, frittata; 7v; 154 10.6 11.7 0.6 0 0.3 76 155; 120; piece 120
milk, semi-skimmed milk, semi skimmed; 7vL!; 50 3.3 2 4.8 0 5 89 47; 250ml; cup 240
whole milk, full fat milk; 6vL!; 61 3.2 3.3 4.8 0 5.1 88 43; 250ml; cup 240
skimmed milk, skimmed, skim milk, fat free milk; 8vL!; 34 3.4 0.1 5 0 5 91 42; 250ml; cup 240
oat milk, oat drink; 6nG!; 47 1 1.5 7 0.8 3.5 90 42; 250ml; cup 240
soy milk, soya milk; 7n!; 43 3.3 1.8 3.3 0.5 2.5 90 45; 250ml; cup 240
almond milk; 6nN!; 17 0.6 1.2 0.7 0.3 0 97 60; 250ml; cup 240
coconut milk; 4n!; 197 2 21 2.8 0 2.8 73 13; 100ml; cup 240
plain yogurt, yogurt, yoghurt, natural yogurt; 8vL!; 61 3.5 3.3 4.7 0 4.7 88 46; 150; cup 245, tub 150, pot 150
greek yogurt, greek yoghurt; 8vL!; 97 9 5 4 0 4 81 35; 170; cup 245, tub 170, pot 170
fat-free greek yogurt, nonfat greek yogurt, low fat yogurt, skyr; 9vL!; 59 10.2 0.4 3.6 0 3.2 85 36; 170; cup 245, tub 170, pot 170
fruit yogurt, strawberry yogurt, vanilla yogurt, frozen yogurt; 5vL; 99 4 1.2 18.6 0 18 75 53; 150; cup 245, tub 150, pot 150
kefir; 8vL!; 52 3.3 2.5 4.3 0 4.3 89 40; 250ml; cup 240
cottage cheese, curd cheese, curd; 8vL!; 98 11.1 4.3 3.4 0 2.7 80 364; 150; cup 225, bag 200, tub 200
cream cheese; 4vL; 350 6.2 34.4 5.5 0 3.8 53 314; 30; tbsp 15
cheddar, cheese, hard cheese, cheddar cheese, grated cheese; 5vL!; 403 23 33.3 3.4 0 0.5 37 653; 30; slice 25, piece 25
gouda, gouda cheese, edam; 5vL!; 356 25 27.4 2.2 0 2.2 41 819; 30; slice 25
emmental, swiss cheese, swiss; 5vL!; 393 27 31 1.4 0 0 37 187; 30; slice 25
mozzarella, mozzarella cheese; 6vL!; 280 22 20 2.2 0 1 50 400; 60; piece 125, ball 125, slice 20
parmesan, parmesan cheese; 5vL!; 392 35.8 25.8 3.2 0 0.8 29 1175; 15; tbsp 5
feta, feta cheese; 5vL!; 265 14.2 21.5 3.9 0 3.9 55 1140; 50; cup 150
halloumi, grilled halloumi; 5vL!; 321 22 25 2 0 1.8 48 1100; 60; slice 30
goat cheese, goats cheese; 5vL!; 264 18.5 21 0 0 0 61 459; 30; slice 20
brie, camembert, blue cheese, gorgonzola, roquefort; 4vL!; 334 20.8 27.7 0.5 0 0.5 48 629; 30; slice 30
ricotta; 6vL!; 174 11.3 13 3 0 0.3 72 84; 60; cup 246
paneer; 6vL!; 321 20 25 3.6 0 3 50 20; 100; piece 15, cube 15
butter; 3vL!; 717 0.9 81 0.1 0 0.1 16 11; 10; pat 5, tbsp 14, stick 113, bag 200
margarine; 3n; 717 0.2 80.7 0.7 0 0 16 750; 10; tbsp 14
cream, heavy cream, whipping cream; 3vL!; 340 2.8 36 2.7 0 2.9 58 27; 30; tbsp 15
sour cream, creme fraiche, half and half; 4vL!; 198 2.4 19.4 4.6 0 3.4 73 31; 30; tbsp 15
whipped cream; 3vL; 257 3.2 22.2 12.5 0 8 61 130; 20; tbsp 4
ice cream, ben and jerry's, haagen dazs, ice cream bar, magnum, vanilla ice cream, chocolate ice cream; 2vL; 207 3.5 11 23.6 0.7 21.2 61 80; 100; scoop 65, ball 65, bowl 150, tub 300
sundae, ice cream sundae, banana split; 2vLN; 200 3.5 9 27 0.8 23 59 70; 180; piece 180
bread, white bread, toast, soldiers, white toast, wheat bread; 4nG; 266 8.9 3.3 49 2.7 5.7 36 490; 60; slice 30, piece 30
wholegrain bread, whole wheat, whole wheat bread, brown bread, wholemeal bread, whole grain toast, wholegrain toast, whole wheat toast; 7nG; 252 12.5 3.5 42.7 6 4.4 39 455; 60; slice 32, piece 32
rye bread, dark bread, rye toast, rye; 7nG; 259 8.5 3.3 48.3 5.8 3.9 37 603; 60; slice 32, piece 32
sourdough, ciabatta, sourdough bread, sourdough toast; 6nG; 272 10.8 2.4 51.9 2.2 4.6 33 602; 60; slice 50, piece 50
baguette, french bread; 4nG; 272 10.8 2.4 51.9 2.2 4.6 33 602; 60; piece 250, slice 20
bread roll, bun, roll, english muffin, crumpet; 4nG; 279 9.8 3.9 50.1 2 5.8 33 476; 50; piece 50
half a loaf; 4nG; 266 8.9 3.3 49 2.7 5.7 36 490; 125; portion 125
bagel; 4nG; 264 10.6 1.3 52.4 1.6 5.3 33 422; 100; piece 100
croissant, butter croissant, pastry, danish pastry, pain au chocolat, chocolate croissant, cinnamon roll, cinnamon bun; 3vLG; 406 8.2 21 45.8 2.6 11.3 23 384; 60; piece 60
pita, pita bread, flatbread; 5nG; 275 9.1 1.2 55.7 2.2 1.3 32 536; 60; piece 60
naan, naan bread; 4vLG; 291 9.6 5.7 50.4 2.2 3.6 31 465; 90; piece 90
tortilla, flour tortilla; 4nG; 306 8.2 7.6 50.4 3.5 3.7 30 736; 50; piece 50
corn tortilla; 6n; 218 5.7 2.9 44.6 6.3 0.9 46 45; 50; piece 25
rice cake; 5n; 387 8.2 2.8 81.5 4.2 0.9 6 326; 18; piece 9
rice crackers; 5n; 387 8.2 2.8 81.5 4.2 0.9 6 326; 20; piece 2
crispbread, rye crispbread, knackebrod, ryvita; 7nG; 366 7.9 1.3 82.2 16.5 1.1 6 410; 20; piece 10, slice 10
cracker, saltine, breadstick; 3nG; 484 7 23 62 2 7 3 900; 20; piece 4, bag 100
mini pancake, silver dollar pancake; 4vLG; 227 6.4 9.7 28.3 1.2 6 53 439; 120; piece 12
pancake; 4vLG; 227 6.4 9.7 28.3 1.2 6 53 439; 120; piece 40
waffle; 3vLG; 291 7.9 14.1 32.9 1.5 5 42 511; 75; piece 75
oatmeal, porridge, oat porridge; 8nG; 71 2.5 1.5 12 1.7 0.3 84 4; 250; bowl 250, cup 234
rolled oats, oats, oat flakes; 8nG!; 379 13.2 6.5 67.7 10.1 1 11 6; 50; cup 80, tbsp 8
muesli; 7nGN; 367 9.7 5.9 66 7.7 20 9 60; 50; cup 85, bowl 60
granola, trail mix; 5nGN; 471 10 20 64 7 24 3 25; 50; cup 110, bowl 60
cornflakes, corn flakes, bran flakes, cheerios, special k; 4nG; 357 7.5 0.4 84 3.3 9.5 4 729; 35; cup 28, bowl 35
cereal, breakfast cereal, rice krispies, coco pops, frosties; 4nG; 378 8 3 80 6 22 4 500; 40; cup 35, bowl 40
rice, white rice, cooked rice, boiled rice, sticky rice, steamed rice; 5n!; 130 2.7 0.3 28.2 0.4 0.1 68 1; 180; cup 158, bowl 200
brown rice; 7n!; 123 2.7 1 25.6 1.6 0.2 70 4; 180; cup 195, bowl 200
fried rice, pilau rice, egg rice; 4v; 163 4.7 4.1 26.6 1 0.5 62 350; 300; cup 166, bowl 300
uncooked rice, dry rice; 5n!; 360 7 0.6 79 1.3 0.1 12 5; 60; cup 185
quinoa, cooked quinoa; 8n!; 120 4.4 1.9 21.3 2.8 0.9 72 7; 180; cup 185
couscous; 6nG!; 112 3.8 0.2 23.2 1.4 0.1 73 5; 180; cup 157
bulgur; 7nG!; 83 3.1 0.2 18.6 4.5 0.1 78 5; 180; cup 182
buckwheat, buckwheat porridge; 8n!; 92 3.4 0.6 19.9 2.7 0.9 76 4; 180; cup 168
pasta, spaghetti, linguine, fusilli, macaroni, penne, cooked pasta; 5nG; 158 5.8 0.9 30.9 1.8 0.6 62 1; 200; cup 140, plate 250
noodles, egg noodles, tagliatelle; 5vG; 158 5.8 0.9 30.9 1.8 0.6 62 1; 200; cup 140, plate 250
wholegrain pasta, whole wheat pasta; 7nG!; 149 6 1.7 30.1 3.9 0.7 62 4; 200; cup 140, plate 250
dry pasta, uncooked pasta, raw pasta; 5nG; 353 12.5 1.5 71 3 2.7 10 6; 80; cup 90, plate 100
rice noodles; 4n!; 108 1.8 0.2 24 1 0 74 19; 200; cup 176
gnocchi; 4vG; 150 3.5 0.8 32 2 0.6 62 300; 200; piece 5, cup 150
potato, boiled potato, boiled potatoes; 6n!; 87 1.9 0.1 20.1 1.8 0.9 77 4; 200; piece 130
baked potato, jacket potato; 6n; 93 2.5 0.1 21.2 2.2 1.2 75 10; 200; piece 200
mashed potatoes, mashed potato, potato mash, mash; 5vL; 113 1.9 4.2 16.9 1.5 1.5 76 306; 200; cup 210
french fries, fries, chips, french fry; 2n; 312 3.4 14.7 41.4 3.8 0.3 39 210; 120; piece 4, portion 120
potato wedges, potato skins, roast potatoes; 4n; 149 2.7 4.9 24 2.3 1 66 200; 150; piece 40
fried potatoes, pan fried potatoes, home fries; 3n; 170 2.8 7.5 23.5 2.4 1 64 200; 180; plate 250
sweet potato; 8n!; 90 2 0.2 20.7 3.3 6.5 76 36; 180; piece 180
ice cream sandwich; 2vLG; 237 4.3 8.6 36 1 18 47 140; 70; piece 70
potato chips, crisps, salt and vinegar crisps, bag of chips; 2n; 536 7 34.6 53 4.8 0.2 2 525; 30; piece 2, bag 40, handful 15
cheese and onion crisps, prawn cocktail crisps, quavers; 2vL; 530 6.5 32 53 4 2 2 600; 30; piece 2, bag 40, handful 15
prawn crackers; 2f; 527 2 31 59 1.2 5 3 900; 20; piece 2, bag 60, handful 10
half chicken, rotisserie chicken; 5m!; 215 26 12.3 0 0 0 61 350; 350; portion 350, slice 100
chicken breast, chicken, grilled chicken, roast chicken, grilled chicken breast, baked chicken breast, roast chicken breast; 8m!; 165 31 3.6 0 0 0 65 74; 150; piece 150
chicken tikka, tandoori chicken; 7mL; 165 27 5 2.5 0.5 1.5 64 400; 150; piece 30
chicken thigh, chicken drumstick, drumstick, chicken leg; 6m!; 209 26 10.9 0 0 0 62 88; 120; piece 110
chicken wings, chicken wing, wings, buffalo wings; 4m; 290 27 19.5 0 0 0 53 82; 210; piece 35
fried chicken, chicken schnitzel, crispy chicken; 3mG; 260 23 13.5 11 0.5 0.2 51 500; 150; piece 90
chicken nuggets, chicken nugget, nuggets; 3mG; 296 15 20 14 0.9 0 47 557; 100; piece 17
turkey breast, turkey; 8m!; 147 30 2.1 0 0 0 68 99; 130; slice 25
turkey ham, chicken ham; 6m; 107 17 3.5 2 0 1.5 73 1038; 50; slice 20
turkey mince, ground turkey; 7m!; 203 27.4 10.4 0 0 0 61 78; 130; cup 130
beef, roast beef; 6m!; 217 26 11.8 0 0 0 61 60; 150; slice 40
meat; 6m!; 217 26 11.8 0 0 0 61 60; 150; slice 40
steak, beef steak, ribeye, ribeye steak, rib eye steak, sirloin, sirloin steak, rump steak, fillet steak, veal; 6m!; 244 27 14 0 0 0 58 58; 200; piece 200
ground beef, beef mince, minced beef, mince, minced meat; 5m!; 250 26 15 0 0 0 58 72; 130; cup 130
beef patty, burger patty; 4m; 254 24 17 0 0 0 57 75; 100; piece 100
rissole, large meatball; 5mG; 230 15 15 8 1 1.5 60 500; 120; piece 90
fried dough stick, youtiao; 3nG; 390 7 18.5 49 1.6 1.5 23 500; 120; piece 60
meatball, kofta; 5mG; 230 15 15 8 1 1.5 60 500; 120; piece 30
pork chop, chop, pork, pork tenderloin, pork loin, roast pork; 5m; 231 26 13.9 0 0 0 60 62; 150; piece 150
pork ribs, ribs, spare ribs; 3m; 277 24 20 0 0 0 55 80; 200; piece 40, rack 400
pulled pork, carnitas, brisket; 4m; 220 22 12 6 0 5 58 400; 130; cup 170
bacon; 2m; 468 34 35 1.7 0 0 25 1684; 30; slice 8, rasher 12, piece 8
turkey bacon; 4m; 226 29 11 2 0 1 55 1400; 30; slice 10, piece 10
ham, cooked ham; 4m; 145 21 5.5 1.5 0 0 68 1203; 50; slice 25
salami, pepperoni, chorizo; 2m; 378 22 31 1.2 0 1 41 1740; 30; piece 5, slice 5
frankfurter, wiener, boiled frankfurter; 2m; 280 12 25.5 2 0 1 58 900; 100; piece 50
cocktail sausage, mini sausage; 2m; 290 12 26 2 0 1 57 850; 80; piece 20
sausage, saveloy, haggis, bratwurst, banger; 2m; 301 12 27 2.4 0 1 56 850; 100; piece 80
lamb, lamb chop; 5m!; 258 25.5 16.5 0 0 0 57 72; 150; piece 100
duck, roast duck; 4m!; 337 19 28 0 0 0 52 59; 150; piece 700
liver; 6m; 175 26.5 4.7 5.1 0 0 62 77; 120; slice 60
beef jerky, jerky; 4mG; 410 33 25.6 11 1.8 9 23 2081; 30; piece 12
salmon, salmon fillet, grilled salmon, baked salmon; 8f!; 206 22 12.4 0 0 0 65 61; 150; piece 150, fillet 150, slice 80
smoked salmon, cured salmon, lox; 7f; 117 18.3 4.3 0 0 0 72 672; 60; slice 20
tuna, canned tuna, tuna in water; 8f!; 116 25.5 0.8 0 0 0 74 247; 100; can 120
tuna steak; 8f!; 184 30 6.3 0 0 0 60 50; 150; piece 150
cod, haddock, hake; 8f!; 105 23 0.9 0 0 0 76 78; 150; piece 150, fillet 150, slice 80
fish, white fish; 8f!; 105 23 0.9 0 0 0 76 78; 150; piece 150, fillet 150, slice 80
fish fingers, fish sticks; 4fG; 249 11 13 22 1.5 1.5 50 420; 100; piece 28
fried fish, battered fish; 3fG; 232 15 12 17 0.5 0.3 53 400; 150; piece 150
mackerel, kippers, kipper; 7f!; 262 24 17.8 0 0 0 53 83; 120; piece 120, fillet 120, slice 80
sardines, sardine; 7f!; 208 24.6 11.5 0 0 0 60 307; 90; can 90, piece 20
anchovies, anchovy; 7f; 208 24.6 11.5 0 0 0 60 307; 12; piece 4
herring; 7f!; 203 23 11.6 0 0 0 64 115; 120; piece 100, fillet 100
trout; 8f!; 168 24 7.4 0 0 0 66 60; 150; piece 150
shrimp, prawn, king prawn; 8f!; 99 24 0.3 0.2 0 0 75 111; 120; piece 12
squid, calamari; 6f; 175 18 7.5 7.8 0 0 64 306; 120; piece 10, ring 10
mussel, clam; 7f; 172 23.8 4.5 7.4 0 0 61 369; 120; piece 8
crab, crab meat, lobster; 7f!; 97 19 1.5 0 0 0 77 1072; 100; cup 118
silken tofu, soft tofu; 8n!; 62 6 3.4 1.8 0.3 0.6 88 10; 150; piece 15, cube 15, slice 100, block 300
tofu; 8n!; 144 17.3 8.7 2.8 2.3 0 70 14; 150; piece 15, cube 15, slice 100, block 300
tempeh; 8n; 192 20.3 10.8 7.6 0 0 60 9; 120; slice 20
seitan; 6nG; 141 25 2 5 1 0 65 400; 100; slice 30
lentils, lentil, cooked lentils; 9n!; 116 9 0.4 20.1 7.9 1.8 70 2; 200; cup 198
chickpeas, chickpea, garbanzo beans; 8n!; 164 8.9 2.6 27.4 7.6 4.8 60 7; 160; piece 1, cup 164, can 240
black beans, black bean; 8n!; 132 8.9 0.5 23.7 8.7 0.3 66 1; 170; cup 172, can 240
kidney beans, red beans, beans; 8n!; 127 8.7 0.5 22.8 6.4 0.3 67 1; 170; cup 177, can 240
white beans, cannellini beans; 8n!; 139 9.7 0.4 25.1 6.3 0.3 63 6; 170; cup 179, can 240
baked beans; 6n; 94 4.8 0.4 21.1 4.1 8 72 343; 200; cup 254, can 400
edamame; 8n!; 121 11.9 5.2 8.9 5.2 2.2 73 6; 100; piece 2, cup 155
peas, green peas, pea; 8n!; 84 5.4 0.2 15.6 5.5 5.9 78 3; 100; piece 0.3, cup 160
hummus, houmous; 7n; 166 7.9 9.6 14.3 6 0.3 67 379; 60; tbsp 15, cup 246, bowl 150, plate 150
falafel; 5n; 333 13.3 17.8 31.8 4.9 0 35 294; 100; piece 17
apple; 9n!; 52 0.3 0.2 13.8 2.4 10.4 86 1; 180; piece 180, slice 20
banana; 8n!; 89 1.1 0.3 22.8 2.6 12.2 75 1; 120; piece 120
orange; 9n!; 47 0.9 0.1 11.8 2.4 9.4 87 0; 150; piece 150
mandarin, tangerine, clementine; 9n!; 53 0.8 0.3 13.3 1.8 10.6 85 2; 75; piece 75
grapefruit; 9n!; 42 0.8 0.1 10.7 1.6 6.9 88 0; 150; piece 250
lemon; 8n!; 29 1.1 0.3 9.3 2.8 2.5 89 2; 20; piece 60, slice 8
lime; 8n!; 30 0.7 0.2 10.5 2.8 1.7 88 2; 20; piece 50, slice 6
pear, quince; 9n!; 57 0.4 0.1 15.2 3.1 9.8 84 1; 180; piece 180
peach, nectarine; 9n!; 39 0.9 0.3 9.5 1.5 8.4 89 0; 150; piece 150
plum; 9n!; 46 0.7 0.3 11.4 1.4 9.9 87 0; 130; piece 65
apricot; 9n!; 48 1.4 0.4 11.1 2 9.2 86 1; 105; piece 35
cherries, cherry; 9n!; 63 1.1 0.2 16 2.1 12.8 82 0; 140; handful 60, cup 140, piece 8
grapes, grape; 8n!; 69 0.7 0.2 18.1 0.9 15.5 81 2; 150; handful 60, cup 150, piece 5
strawberries, strawberry; 9n!; 32 0.7 0.3 7.7 2 4.9 91 1; 150; handful 60, cup 150, piece 12
blueberries, blueberry; 9n!; 57 0.7 0.3 14.5 2.4 10 84 1; 100; piece 1.5, handful 60, cup 148
raspberries, raspberry; 9n!; 52 1.2 0.7 11.9 6.5 4.4 86 1; 100; piece 4, handful 60, cup 123
berries, mixed berries, berry, cranberry, gooseberry, currant, blackberry; 9n!; 50 1 0.5 12 3.5 7 86 1; 100; piece 3, handful 60, cup 140
kiwi, kiwi fruit; 9n!; 61 1.1 0.5 14.7 3 9 83 3; 75; piece 75
mango; 8n!; 60 0.8 0.4 15 1.6 13.7 83 1; 165; piece 200, cup 165
pineapple; 8n!; 50 0.5 0.1 13.1 1.4 9.9 86 1; 165; piece 900, slice 80, cup 165
watermelon; 8n!; 30 0.6 0.2 7.6 0.4 6.2 91 1; 280; piece 3000, slice 280, cup 152
melon, cantaloupe, honeydew, papaya; 8n!; 34 0.8 0.2 8.2 0.9 7.9 90 16; 170; piece 800, slice 100, cup 160
pomegranate; 9n!; 83 1.7 1.2 18.7 4 13.7 78 3; 100; piece 280, cup 174
fig; 8n!; 74 0.8 0.3 19.2 2.9 16.3 79 1; 100; piece 50
date, dates; 6n!; 282 2.5 0.4 75 8 63 21 2; 24; piece 8
raisins, raisin, prune, prunes, dried fruit; 5n!; 299 3.1 0.5 79.2 3.7 59.2 15 11; 30; piece 0.5, tbsp 10, handful 30
dried apricots, dried apricot, dried mango; 6n!; 241 3.4 0.5 62.6 7.3 53.4 31 10; 30; piece 7
fruit, fresh fruit; 8n!; 50 0.5 0.1 13 1.5 10.5 86 1; 200; bowl 200, cup 160
fruit salad; 8n; 50 0.5 0.1 13 1.5 10.5 86 1; 200; bowl 200, cup 160
applesauce, apple sauce; 6n; 68 0.2 0.2 17.5 1.2 14.7 82 2; 120; cup 244
avocado, avo; 8n!; 160 2 14.7 8.5 6.7 0.7 73 7; 100; piece 150
tomato, plum tomato, vine tomato, beef tomato; 9n!; 18 0.9 0.2 3.9 1.2 2.6 95 5; 120; piece 120, slice 20
cherry tomatoes, cherry tomato; 9n!; 18 0.9 0.2 3.9 1.2 2.6 95 5; 100; handful 80, piece 17, cup 149
cucumber; 9n!; 15 0.7 0.1 3.6 0.5 1.7 95 2; 100; piece 300, slice 7
bell pepper, red pepper, green pepper, peppers; 9n!; 31 1 0.3 6 2.1 4.2 92 4; 100; piece 150
jalapeno; 9n!; 31 1 0.3 6 2.1 4.2 92 4; 15; piece 15
lettuce, endive, chicory, salad leaves, salad greens, iceberg lettuce, romaine lettuce; 9n!; 17 1.2 0.3 3.3 2.1 1.2 95 8; 50; cup 36, leaf 10
arugula, rocket; 9n!; 25 2.6 0.7 3.7 1.6 2.1 92 27; 20; cup 20, handful 20
spinach; 9n!; 23 2.9 0.4 3.6 2.2 0.4 91 79; 80; cup 30, handful 30
kale; 9n!; 35 2.9 1.5 4.4 4.1 0.8 90 53; 70; cup 21
cabbage, white cabbage, red cabbage, bok choy, chinese cabbage; 9n!; 25 1.3 0.1 5.8 2.5 3.2 92 18; 100; cup 89
sauerkraut; 8n; 19 0.9 0.1 4.3 2.9 1.8 93 661; 100; cup 142
broccoli; 9n!; 35 2.4 0.4 7.2 3.3 1.4 89 41; 150; piece 15, cup 156, floret 15
cauliflower, cauliflower rice; 9n!; 25 1.9 0.3 5 2 1.9 92 30; 150; piece 20, cup 107
brussels sprouts, brussels sprout; 9n!; 36 2.6 0.5 7.1 2.6 1.7 89 21; 150; piece 19
baby carrot, carrot stick; 9n!; 41 0.9 0.2 9.6 2.8 4.7 88 69; 80; piece 10, handful 60
carrot; 9n!; 41 0.9 0.2 9.6 2.8 4.7 88 69; 100; piece 70, cup 122
beetroot, beet; 8n!; 44 1.7 0.2 10 2 8 87 77; 100; piece 80
onion; 8n!; 40 1.1 0.1 9.3 1.7 4.2 89 4; 50; piece 110, slice 10
green onion, spring onion, scallion, shallot; 8n!; 40 1.1 0.1 9.3 1.7 4.2 89 4; 15; piece 15
garlic; 8n!; 149 6.4 0.5 33 2.1 1 59 17; 5; piece 4, clove 4
zucchini, courgette, zucchini noodles, courgetti; 9n!; 17 1.2 0.3 3.1 1 2.5 95 8; 150; piece 200
eggplant, aubergine; 8n!; 35 0.8 0.2 8.7 2.5 3.2 90 1; 150; piece 450
mushrooms, mushroom; 9n!; 22 3.1 0.3 3.3 1 2 92 5; 80; piece 18, cup 70
asparagus; 9n!; 22 2.4 0.2 4.1 2 1.3 93 14; 120; piece 16, spear 16
green beans, green bean, okra; 9n!; 35 1.9 0.3 7.9 3.2 3.6 89 1; 120; piece 6, cup 125
celery; 9n!; 14 0.7 0.2 3 1.6 1.3 95 80; 60; piece 40, stalk 40, stick 20
radish; 9n!; 14 0.7 0.2 3 1.6 1.3 95 80; 50; piece 9
corn, sweetcorn; 7n!; 96 3.4 1.5 21 2.4 4.5 73 1; 100; piece 100, ear 100, cup 165, cob 100
pumpkin, squash, butternut squash; 8n!; 40 0.9 0.1 10.5 3.2 2 88 4; 150; cup 205
olives, olive; 6n!; 145 1 15.3 3.8 3.3 0.5 75 1556; 30; handful 30, piece 4
pickles, pickle, gherkin, pickled cucumber; 7n; 14 0.5 0.3 2.4 1 1.1 94 809; 40; piece 35
caper; 7n; 14 0.5 0.3 2.4 1 1.1 94 809; 10; piece 0.5
vegetables, mixed vegetables, steamed vegetables, veggies, veg; 9n!; 60 2.9 0.2 13 4.4 3.1 83 35; 150; cup 160
grilled vegetables, roasted vegetables, roasted veg, grilled veg; 8n!; 75 1.8 4 9 2.6 4.5 84 150; 180; cup 160
salad, green salad, mixed salad, side salad, garden salad, house salad, tossed salad; 9n; 20 1.3 0.3 3.9 1.8 2 94 15; 120; bowl 150, cup 50
almonds, almond, almond flour, ground almonds; 7nN!; 579 21.2 49.9 21.6 12.5 4.4 4 1; 30; piece 1.2, handful 30, cup 143
walnuts, walnut, pecan, brazil nut; 7nN!; 654 15.2 65.2 13.7 6.7 2.6 4 2; 30; piece 4, handful 30, cup 100
cashews, cashew; 6nN!; 553 18.2 43.9 30.2 3.3 5.9 5 12; 30; piece 1.6, handful 30
hazelnuts, hazelnut; 7nN!; 628 15 60.8 16.7 9.7 4.3 5 0; 30; piece 1.2, handful 30
pistachios, pistachio; 7nN!; 560 20.2 45.3 27.2 10.6 7.7 4 1; 30; piece 0.7, handful 30
peanuts, peanut; 6nN!; 567 25.8 49.2 16.1 8.5 4.7 7 18; 30; piece 0.8, handful 30
nuts, mixed nuts; 6nN!; 607 17 54 22 7 5 3 6; 30; piece 2, handful 30, cup 140
peanut butter, pb; 6nN!; 598 22.2 51.4 22.3 5 10.5 1 426; 30; tbsp 16, tsp 5
almond butter; 6nN!; 614 21 55.5 18.8 10.3 4.4 2 7; 30; tbsp 16, tsp 5
chia seeds, chia seed, chia; 8n!; 486 16.5 30.7 42.1 34.4 0 6 16; 15; tbsp 12
flax seeds, linseed; 8n!; 534 18.3 42.2 28.9 27.3 1.6 7 30; 10; tbsp 10
sunflower seeds, pumpkin seeds, seeds, sesame seeds; 7n!; 584 20.8 51.5 20 8.6 2.6 5 9; 20; piece 0.1, tbsp 9, handful 30
olive oil, oil, vegetable oil, sunflower oil; 5n!; 884 0 100 0 0 0 0 2; 10; tbsp 13.5, tsp 4.5, splash 5
mayonnaise, mayo, mayo sauce, burger sauce, aioli, garlic sauce, garlic mayo; 2v; 680 1 75 0.6 0 0.6 22 635; 15; tbsp 14
ketchup, ketchup sauce; 3n; 101 1 0.1 27.4 0.3 21.3 69 907; 20; tbsp 17
mustard, mustard sauce, horseradish, wasabi; 6n; 60 3.7 3.3 5.8 4 0.9 84 1104; 10; tsp 5, tbsp 15
soy sauce; 4nG; 53 8.1 0.6 4.9 0.8 0.4 71 5493; 15; tbsp 16
fish sauce; 4f; 35 5.1 0 3.6 0 3.6 71 7850; 15; tbsp 18
oyster sauce; 4fG; 51 1.4 0.3 10.9 0.3 0 80 2733; 15; tbsp 18
worcestershire sauce; 4fG; 78 0 0 19.5 0 10 79 980; 10; tbsp 17, tsp 6
tomato sauce, marinara; 7n; 50 1.4 1.5 8 1.8 5.5 87 430; 120; cup 250
pesto, pesto sauce, green pesto, red pesto; 4vLN; 458 5 46 6 1.5 2 38 900; 30; tbsp 16
guacamole, guac; 7n; 155 1.9 14.2 8.2 6.2 0.7 74 345; 60; tbsp 15
salsa, salsa sauce; 8n; 29 1.5 0.2 6.7 1.9 4 90 711; 60; tbsp 16
tzatziki, raita, yogurt sauce; 6vL; 93 3.8 6.7 4.5 0.4 3.3 83 320; 60; tbsp 15
caesar dressing, caesar sauce, salad dressing, dressing, ranch, ranch dressing; 2vL; 430 2 44 5 0.3 3 45 1000; 20; tbsp 15
honey; 3v!; 304 0.3 0 82.4 0.2 82.1 17 4; 15; tbsp 21, tsp 7
lemon curd; 3vL; 283 0.6 4.7 62.7 0.2 45 31 65; 20; tbsp 20, tsp 7
jam, strawberry jam, raspberry jam, apricot jam, marmalade, chutney, mango chutney, jelly; 3n; 250 0.4 0.1 65 1 48.5 30 32; 20; tbsp 20, tsp 7
maple syrup, syrup, corn syrup, agave, agave syrup, chocolate sauce, chocolate syrup; 3n; 260 0 0.1 67 0 60.5 32 12; 20; tbsp 20
caramel sauce; 3vL; 260 0 0.1 67 0 60.5 32 12; 20; tbsp 20
sugar; 1n!; 387 0 0 100 0 99.8 0 1; 5; tsp 4, spoon 4, tbsp 12.5, cube 4
chocolate spread, hazelnut spread, nutella; 1vLN; 539 6.3 30.9 57.5 3.4 54 1 41; 20; tbsp 19
dark chocolate; 5n; 598 7.8 42.6 45.9 10.9 24 1 20; 20; square 10, piece 10, bar 100
dark chocolate chips; 5n; 598 7.8 42.6 45.9 10.9 24 1 20; 20; piece 0.5
milk chocolate, chocolate; 2vL; 535 7.7 29.7 59.4 3.4 51.5 2 79; 20; square 6, piece 6, bar 100
chocolate chips; 2vL; 535 7.7 29.7 59.4 3.4 51.5 2 79; 20; piece 0.5
chocolate bar, candy bar, snickers, mars bar, twix, kitkat, kit kat; 1vLN; 488 7 24 62 2 50 5 240; 50; piece 50
candy, sweets, jelly beans, skittles, licorice, liquorice; 1n; 343 6.9 0.2 77 0 46 15 40; 30; piece 2.5, bag 100
gummy bears, haribo; 1m; 343 6.9 0.2 77 0 46 15 40; 30; piece 2.5, bag 100
toffee, fudge; 1vL; 440 2.2 16 73 0.5 68 8 100; 30; piece 8, bag 100
lollipop; 1n; 343 6.9 0.2 77 0 46 15 40; 12; piece 12
marshmallow; 1m; 343 6.9 0.2 77 0 46 15 40; 21; piece 7
cookie, biscuit, digestive, digestive biscuit, chocolate chip cookie; 2vLG; 488 5 24 65 2.4 35 4 311; 30; piece 15, bag 100
oatmeal cookie; 3vLG; 450 6.2 18.1 68.7 2.8 25 6 383; 30; piece 18
muffin, blueberry muffin, chocolate muffin; 2vLG; 377 4.5 16 53 1.2 30 24 336; 110; piece 110
doughnut, donut; 1vLG; 426 5.2 23 49 1.7 21 21 350; 60; piece 60
brownie; 2vLG; 405 4.8 16.3 63.9 2.1 36.6 13 286; 60; piece 60
cake, rocky road, millionaires shortbread, malt loaf, trifle, chocolate cake, lemon drizzle cake, sticky toffee pudding, eton mess, sponge cake, victoria sponge, carrot cake, cupcake, birthday cake; 2vLG; 371 4.4 16.4 53.4 2 36 24 315; 90; slice 90, piece 90
bakewell tart, battenberg, almond cake; 2vLGN; 450 6.3 26 50 1.5 28 17 250; 60; slice 60, piece 60
cheesecake; 2vLG; 321 5.5 22.5 25.5 0.4 21.8 46 207; 125; slice 125, piece 125
apple pie, jam tart, custard tart, pie, fruit pie, apple crumble, crumble, apple strudel, strudel; 2vLG; 237 1.9 11 34 1.6 15.6 52 266; 125; slice 125, piece 125
tiramisu; 2vLG; 283 5.5 17 27 0.5 18 48 80; 120; piece 120, slice 120
pudding, custard, chocolate pudding; 4vL; 118 3.2 2.7 20.3 0.3 13 73 95; 150; cup 150
rice pudding; 4vL; 130 3.5 3 22 0.3 13 71 60; 220; cup 200, bowl 220
popcorn; 5n; 387 13 4.5 78 14.5 0.9 3 8; 25; piece 0.3, handful 6, bucket 120, cup 8, bowl 25, portion 25, bag 80
soft pretzel; 4nG; 283 8.5 3.5 55 2 1.5 30 700; 85; piece 85
pretzel; 3nG; 380 10 2.6 80 3 2.8 4 1240; 30; bag 50, piece 6
protein bar, energy bar; 5vLN; 360 32 11 37 8 6 12 250; 50; piece 50
granola bar, flapjack, rice krispie treat, protein ball, energy ball, snack bar, fruit and nut bar, nut bar, muesli bar, cereal bar; 4vGN; 471 10 20 64 5 29 4 294; 35; piece 35
protein shake, whey shake; 7vL; 60 9.5 0.9 3.5 0.5 3 86 60; 300ml; bottle 330
protein powder, whey protein, whey; 7vL; 375 78 5 7 0 5 5 200; 30; scoop 30
water, mineral water, sparkling water, tap water; 10n!; 0 0 0 0 0 0 100 4; 250ml; glass 250, bottle 500
coffee, black coffee, decaf, decaf coffee, espresso, americano; 8n!; 1 0.1 0 0 0 0 99 2; 200ml; cup 200, shot 30
tea, black tea, green tea, herbal tea, lemon tea, fruit tea, mint tea, peppermint tea, ginger tea, chamomile tea, earl grey, earl grey tea; 9n!; 1 0 0 0.3 0 0 99 3; 250ml; cup 250, mug 300
hot chocolate, cocoa, chocolate milk; 3vL; 77 3.5 2.3 10.7 1 9.7 83 44; 250ml; cup 250
orange juice, oj, juice; 5n!; 45 0.7 0.2 10.4 0.2 8.4 88 1; 250ml; glass 250
apple juice; 4n!; 46 0.1 0.1 11.3 0.2 9.6 88 4; 250ml; glass 250
tomato juice; 8n!; 17 0.9 0.3 3.5 0.4 2.6 94 253; 250ml; glass 250
smoothie, fruit smoothie; 6n; 57 0.6 0.2 13.5 1.1 11.5 85 5; 300ml; glass 300
cola, coke, coca cola, pepsi, sprite, fanta, soda, lemonade, tonic, tonic water, soft drink, root beer, ginger ale, ginger beer; 1n!; 42 0 0 10.6 0 10.6 89 4; 330ml; can 330, glass 250, bottle 500
diet cola, diet soda, sugar free soda, diet coke, coke zero, cola zero, zero cola, zero coke, coke light, cola light, diet lemonade, sugar free lemonade, sugar free cola, sugar free coke, zero soda, soda zero, zero sugar cola, zero sugar coke; 4n!; 1 0 0 0.1 0 0 99 8; 330ml; can 330, glass 250, bottle 500
energy drink, red bull, monster energy; 1n; 45 0.3 0 11 0 11 88 40; 250ml; can 250
coconut water; 6n!; 19 0.7 0.2 3.7 1.1 2.6 95 105; 250ml; glass 250
iced tea; 3n; 30 0 0 7.5 0 7.4 92 5; 330ml; glass 250, bottle 500
wheat beer, craft beer; 2nG; 48 0.5 0 4 0 0 91 4; 500ml; glass 500, bottle 500, pint 500
beer, lager, ipa, pale ale, ale, guinness, stout; 2nG; 43 0.5 0 3.6 0 0 92 4; 330ml; can 330, bottle 330, glass 330, pint 500, mug 500
small beer; 2nG; 43 0.5 0 3.6 0 0 92 4; 200ml; glass 200
alcohol-free beer, non-alcoholic beer; 4nG; 25 0.4 0 5.3 0 2.5 94 5; 330ml; can 330, bottle 330, glass 330
red wine, wine, merlot, malbec, pinot noir, rioja, shiraz, cabernet sauvignon; 2n; 85 0.1 0 2.6 0 0.6 87 4; 150ml; glass 150, bottle 750
white wine, sauvignon blanc, pinot grigio, chardonnay, rose wine, rosé, sparkling wine, prosecco, champagne; 2n; 82 0.1 0 2.6 0 1 87 5; 150ml; glass 150, bottle 750
vodka, whisky, whiskey, bourbon, scotch, gin, rum, tequila, brandy, cognac, spirits; 1n; 231 0 0 0 0 0 67 1; 40ml; shot 40, glass 40
pizza, pizza margherita, margherita, four cheese pizza, cheese pizza, margherita pizza, marinara pizza, veggie pizza, calzone; 3vLG; 266 11.4 9.7 33.3 2.3 3.6 43 598; 300; slice 107
pepperoni pizza, salami pizza, meat feast pizza, ham pizza, hawaiian pizza; 2mLG; 282 12 12 32 2.3 3.5 42 683; 300; slice 111
hot dog, corn dog; 2mG; 247 10.4 14.5 18 0.8 4 54 684; 120; piece 120
kebab, doner kebab, chicken kebab, shawarma; 3mLG; 215 14 11 15 1.5 2 57 480; 350; piece 350
fajita, chicken fajita, beef fajita; 4mG; 175 10 6.5 19 1.8 2 60 400; 300; piece 120
taco; 4mL; 226 9 13 18 3 1.5 56 400; 200; piece 100
burrito; 4mLG; 188 8.5 7 23 2.8 1.3 58 430; 300; piece 300
quesadilla; 3vLG; 300 12 16 28 2 2 41 650; 180; piece 180
nachos; 2vL; 306 7 17 32 3.5 1.5 40 400; 150; piece 10, portion 150, plate 200
sandwich, butty, sarnie; 4vLG; 261 11 11 30 2 4 45 560; 150; piece 150, slice 75
cheese sandwich, ploughmans, welsh rarebit, grilled cheese, grilled cheese sandwich, cheese toastie, toastie; 4vLG; 261 11 11 30 2 4 45 560; 150; piece 150, slice 75
ham sandwich, club sandwich, turkey club, turkey sandwich, chicken sandwich, blt, philly cheesesteak, sub, meatball sub, submarine sandwich, bacon sandwich, bacon butty, bacon roll; 4mLG; 241 13 9 27 1.8 4 48 680; 180; piece 180, slice 90
ham and cheese sandwich, ham and cheese toastie; 4mLG; 255 13 11 26 1.8 3.5 46 650; 145; piece 145
tuna sandwich, lobster roll, tuna melt; 5fG; 214 12 8 24 1.8 3 53 450; 180; piece 180
sushi, maki, sushi roll, california roll, tuna roll, salmon roll; 6fG; 143 5.5 3 24 1 3.5 65 330; 200; piece 25, roll 150
ramen, noodle soup, meatball soup; 4mG; 95 5 3.6 11 0.6 0.6 79 390; 500; bowl 500
pho; 6m; 55 4.2 1.2 7 0.4 0.5 86 330; 700; bowl 700
large dumplings; 4mG; 200 8.5 8 23 1.5 1.5 58 450; 180; piece 60
dumplings, dumpling, gyoza, pierogi, dim sum; 4mG; 200 8 7 26 1.5 1.5 56 450; 180; piece 25
spring roll, egg roll; 3nG; 250 5 13 28 2.5 3 51 450; 120; piece 60
pad thai; 4fN; 153 6.5 5.5 20 1.2 5 65 400; 350; plate 350, portion 350
curry, chicken curry, beef curry, lamb curry, rendang; 5m; 124 12 7 3.7 1 1.5 75 380; 300; bowl 300, plate 300
chicken tikka masala, tikka masala, butter chicken, chicken korma, korma, vindaloo, chicken madras, madras; 5mLN; 145 12 9 4.2 1 2.5 72 400; 330; bowl 330, plate 330
vegetable curry, aloo gobi; 7n; 90 2.5 5 9.5 2.8 3.5 80 320; 200; bowl 250, plate 300
dal, lentil curry; 8n; 101 5.9 2.6 14 4.3 1.5 75 280; 250; bowl 250, cup 200
chili, chilli, chili con carne, chilli con carne; 6m; 118 9 5.5 8.5 2.8 2.2 74 370; 300; bowl 300, cup 250
lasagna, lasagne; 4mLG; 135 8.4 5.6 12.9 1.2 2.8 71 320; 300; piece 300, slice 300, portion 300
spaghetti bolognese, bolognese, pasta with meat sauce, spag bol, pasta bolognese, bolognese pasta; 5mG; 132 7.5 4.2 16 1.6 2.3 70 230; 400; plate 400, portion 400
carbonara, spaghetti carbonara, pasta carbonara, carbonara pasta; 3mLG; 193 8.5 8.5 21 1 0.8 60 360; 350; plate 350, portion 350
macaroni and cheese, mac and cheese, mac n cheese, cheese pasta; 3vLG; 164 6.5 6.5 19.5 1 2.5 65 390; 330; cup 200, bowl 250
risotto, mushroom risotto; 4vL; 130 3.5 4.8 18 0.7 0.7 72 350; 350; plate 350, portion 350
paella; 5f; 135 8 4 16.5 0.9 1 69 350; 350; plate 350, portion 350
goulash, beef stew, beef stroganoff, stroganoff, stew; 6m; 102 8.7 4.8 6 1.1 1.6 79 310; 350; bowl 350, plate 350
soup, vegetable soup, minestrone; 7n; 45 1.6 1.4 7 1.4 2.2 88 300; 300; bowl 300, cup 245
chicken soup, chicken noodle soup; 7mG; 45 3.6 1.5 4.3 0.4 0.6 89 330; 300; bowl 300, cup 245
tomato soup; 6n; 50 1 2 7.2 0.8 4.8 88 330; 300; bowl 300, cup 245
lentil soup, bean soup, pea soup; 8n; 85 5 2 12.5 3.5 1.2 78 270; 300; bowl 300, cup 245
pumpkin soup; 6vL; 48 1 2.3 6.3 1.2 2.7 90 270; 300; bowl 300, cup 245
broth, bouillon, stock, beef broth, chicken broth, chicken stock; 7m; 6 1 0.2 0.3 0 0.2 98 340; 250ml; cup 240, bowl 300
vegetable broth; 7n; 6 1 0.2 0.3 0 0.2 98 340; 250ml; cup 240, bowl 300
potato salad; 4v; 143 2.7 8.2 11.2 1.3 2.5 76 529; 200; cup 250
coleslaw, slaw, cabbage salad; 4v; 152 0.9 12 11 1.9 9 75 230; 120; cup 120
ratatouille; 8n; 60 1.1 3.6 6.5 2 4 88 190; 250; bowl 250
moussaka, eggplant parmesan; 4mL; 150 8 9.7 7.6 1.8 3 73 320; 300; piece 300, portion 300
quiche; 3vLG; 270 8 18.5 18 1 2 54 400; 150; slice 150, piece 150
shrimp taco, prawn taco, fish taco; 5fL; 190 9 9 18 2 1.5 60 380; 200; piece 100
veggie burger, vegetarian burger, vegan burger, bean burger; 5vG; 220 10 8 27 4 4.5 50 400; 200; piece 200
stir fry, vegetable stir fry, stir fried vegetables; 8nG; 75 2.6 3.5 8.5 2.6 4 83 380; 250; bowl 250, plate 300
beef stir fry, beef and broccoli, beef with broccoli, kung pao chicken, chicken stir fry, pork stir fry; 7mG; 120 10 6 7 1.8 3 75 400; 300; bowl 300, plate 300
sweet potato fries; 4n; 260 2.5 12 36 5 10 45 230; 120; piece 7, portion 120
tortilla chips, corn chips, doritos; 3n; 490 7 24 63 5 1 3 400; 30; piece 3, handful 15, bag 50
hash browns, hash brown, tater tots; 3n; 265 3 15 30 3 0.5 48 400; 85; piece 55
schnitzel, chicken parmesan, chicken parm, chicken kiev, cordon bleu, pork schnitzel, breaded cutlet; 3mG; 255 20 14 12 0.6 0.5 51 430; 180; piece 180
currywurst; 2m; 235 9.5 18 9 0.8 7 60 850; 220; portion 220
black pudding, blood sausage; 2mG; 379 14.6 34.5 1.3 0 1.3 47 680; 100; slice 30
fish cake, fishcake, crab cake; 5fG; 200 11 10 17 1.2 1 58 450; 90; piece 90
french toast, bread pudding, bread and butter pudding; 3vLG; 229 7.7 10.8 25 1.5 9 54 400; 130; slice 65, piece 65
cottage cheese pancake; 5vLG; 220 12.5 9.5 21 0.7 7 54 250; 150; piece 50
spanish omelette, tortilla española, potato omelette; 5v; 165 6.5 9.5 13.5 1.5 1 67 350; 150; slice 120, piece 120
peanut butter sandwich, peanut butter and jelly sandwich, peanut butter and jam sandwich, pb&j, pb&j sandwich; 4nGN; 345 11.5 14.5 44 3.5 16 27 400; 100; piece 100
pilaf, kedgeree, pilau, biryani, jambalaya, chicken biryani; 5m; 185 7.5 7.5 22 1 1 60 350; 300; plate 300, bowl 300
borscht, beetroot soup; 7m; 57 3.2 2.6 5.4 1.3 2.9 87 320; 350; bowl 350, plate 350
miso soup; 7fG; 25 2 0.9 2.6 0.5 0.9 93 420; 200; bowl 200, cup 200
potato soup; 6vL; 60 1.5 2.3 8.5 1 1 86 300; 300; bowl 300, plate 300
fish soup; 7f; 45 5.5 1.2 3 0.4 0.8 89 330; 300; bowl 300, plate 300
pineapple juice, grape juice, mango juice; 4n!; 53 0.4 0.1 12.9 0.2 10 86 2; 250ml; glass 250
apple spritzer; 5n; 25 0.1 0 6 0.1 5.5 94 5; 330ml; glass 250, bottle 500
salt, sea salt; 5n!; 0 0 0 0 0 0 0 38758; 1; tsp 6, pinch 0.4
pepper, black pepper, ground pepper, spice, herb, cinnamon, paprika, cumin, curry powder, baking powder, baking soda, yeast, marmite, vegemite, oregano, basil, parsley, dill, cilantro, coriander, mint, chives, vanilla, ginger, chili flakes, chilli flakes, seasoning; 8n; 251 10.4 3.3 64 25.3 0.6 12.5 20; 1; tsp 2, pinch 0.3
vinegar, lemon juice; 6n!; 20 0.1 0 5 0.1 1.5 94 2; 10ml; tbsp 15, tsp 5
rice ball, onigiri; 5f; 170 4 1 36 0.5 0.5 58 250; 110; piece 110
shepherd's pie, shepherds pie, cottage pie; 5mL; 120 6.5 5.5 11 1.2 1.5 74 300; 300; piece 300, plate 350
meat pie, pork pie, steak and kidney pie, chicken pie, chicken pot pie, steak pie, pot pie, pasty, cornish pasty; 3mG; 255 9 15 21.5 1.2 1.2 51 420; 200; piece 200
mushroom pie, vegetable pie; 3vLG; 255 9 15 21.5 1.2 1.2 51 420; 200; piece 200
fish pie; 3fLG; 255 9 15 21.5 1.2 1.2 51 420; 200; piece 200
sweet and sour chicken, sweet and sour pork, sweet and sour pork balls, sweet and sour chicken balls, general tso chicken, general tso's chicken, orange chicken, sesame chicken, teriyaki chicken; 4mG; 195 12 8 19 0.8 11 59 380; 300; bowl 300, plate 350
chicken wrap, grilled chicken wrap, turkey wrap, chicken shawarma wrap, caesar wrap, chicken caesar wrap; 5mLG; 215 12 9 21 1.6 2 54 500; 220; piece 220
falafel wrap, wrap, veggie wrap, bean burrito; 5vLG; 215 12 9 21 1.6 2 54 500; 220; piece 220
tuna wrap; 5fLG; 215 12 9 21 1.6 2 54 500; 220; piece 220
banana bread; 3vLG; 326 4.3 10.5 54 1.1 28 29 300; 60; slice 60, piece 60
cornbread, corn bread; 4vLG; 330 7 11 50 2.5 10 30 560; 65; piece 65, slice 65
nigiri, salmon nigiri, tuna nigiri; 6f; 150 7 3 23 0.5 3 65 300; 210; piece 35
cocktail, pina colada, gin and tonic, gin tonic, vodka tonic, vodka soda, mojito, aperol spritz, margarita, rum and coke; 1n; 85 0 0 7 0 7 80 5; 200ml; glass 200
cider; 2n; 48 0 0 4 0 4 90 4; 330ml; glass 330, bottle 330, can 330, pint 500
flavoured latte, frappuccino, chai latte, matcha latte, pumpkin spice latte, caramel latte, vanilla latte, irish coffee, bubble tea, milk tea, mocha, frappe, caramel macchiato; 3vL; 85 2.7 3 12 0 11 81 40; 350ml; cup 350
condensed milk, sweetened condensed milk, dulce de leche; 2vL; 321 7.9 8.7 54.4 0 54 27 127; 30; tbsp 20
meat loaf, meatloaf; 3mG; 280 12 25 1.5 0 0.5 58 800; 130; slice 100
meat loaf roll; 3mG; 275 11 17.5 18 0.8 2 48 680; 180; piece 180
pork belly; 3m; 400 17 37 0 0 0 45 60; 150; slice 20
fried chicken bites, popcorn chicken, chicken strips, chicken tenders, chicken goujons; 3mG; 260 21 14.5 11 0.5 0.3 51 500; 120; piece 30
deli chicken, chicken slices; 7m; 110 23.5 1.5 0.5 0 0 72 400; 110; piece 110, slice 15
bean stew, cassoulet, pork and beans; 4m; 150 9 7.5 11.5 4 1.5 68 400; 350; plate 350, bowl 350, portion 350
white bean stew; 7n; 105 5.5 3.5 13 4 2 74 350; 250; plate 250, bowl 250
cabbage stew, stuffed cabbage; 5m; 110 6 5.5 9 1.5 2.5 76 350; 300; piece 150, plate 300
stuffed vegetables, stuffed tomatoes; 5n; 115 2.2 5.5 14.5 2.5 3.5 75 350; 300; piece 150
stuffed peppers, stuffed pepper, stuffed zucchini; 5m; 110 6 5.5 9 1.5 3 77 350; 300; piece 150
stuffed vine leaves, stuffed mushrooms, dolma; 5n; 130 2.8 6 16.5 2.5 2 71 400; 200; piece 25
churro; 2nG; 400 5 22 46 1.5 12 24 300; 90; piece 30
baklava; 2vLGN; 430 6 24 49 2.5 30 18 250; 60; piece 40
cheese puff, cheese bread; 3vL; 330 6 16 40 1 2 32 500; 80; piece 40
tapioca pancake; 4n; 240 0.3 0.2 59 1 0.5 40 10; 80; piece 80
cod in cream; 4fLG; 165 10 9.5 10 0.8 2 68 420; 300; portion 300
acai, acai bowl, smoothie bowl; 5n; 110 1 4 18 2.5 14 75 10; 250; bowl 250
turnover, empanada, samosa, sausage roll; 3mLG; 290 9 15 30 1.8 1.5 42 450; 100; piece 100
croquette; 3mLG; 250 9 13 24 1.5 1.5 51 480; 100; piece 40
borek, cheese pastry; 3vLG; 300 9 16 30 1.5 1.5 41 500; 150; piece 150, slice 150
meat flatbread; 4mG; 230 10 8.5 28.5 2 2.5 50 480; 130; piece 130
thyme flatbread; 4nG; 320 8 14 41 3 1.5 32 600; 120; piece 120
sesame ring; 4nG; 320 10 6.5 55 3 4 26 550; 100; piece 100
kebab with yogurt; 3mLG; 190 12 11 11 1 2 63 450; 400; portion 400, plate 400
ayran, lassi, buttermilk; 7vL; 36 1.8 1.8 2.9 0 2.9 92 200; 200ml; glass 200
labneh; 6vL; 160 8 12 5 0 4.5 73 350; 60; tbsp 20
russian salad, olivier salad; 4mG; 165 5 12 9 1.8 2 70 450; 200; bowl 200
egg salad; 4v; 165 5 12 9 1.8 2 70 450; 200; bowl 200
pasta salad; 4vG; 165 5 12 9 1.8 2 70 450; 200; bowl 200
cucumber salad, tomato salad; 7vL; 45 1.2 2.8 4 0.6 2.5 90 250; 150; bowl 150
fattoush; 7nG; 90 2 5 9.5 2 2.5 80 250; 200; plate 200, bowl 200
tabbouleh, tabouli; 7nG; 120 2.5 7 12 2.8 1.5 75 300; 150; plate 200
fava beans, ful medames, broad beans; 7n; 130 8 3.5 16.5 5.5 1.5 69 300; 250; plate 250, bowl 250
rice with lentils and pasta, koshari; 6nG; 150 5 3 26.5 3 2.5 62 300; 350; plate 350
chapati, roti, whole wheat flatbread; 6nG; 290 9.5 7 46 7.5 2 33 300; 80; piece 40
paratha, aloo paratha; 4vLG; 285 6.5 11.5 40.5 5 2.5 38 400; 100; piece 100
kidney bean curry, rajma, chana masala, chickpea curry, chole; 7n; 125 6 4 16.5 5 2.5 70 350; 200; cup 200, bowl 250
paneer curry, paneer tikka, palak paneer, saag paneer, paneer butter masala; 5vLN; 165 8 12 6.5 1.2 3 72 380; 200; bowl 250
idli; 6n; 135 4.5 0.6 28 1.5 0.5 64 250; 120; piece 40
sambar; 8n; 60 2.8 1.8 8.5 2.3 2 85 350; 200; bowl 200
dosa, masala dosa; 5n; 185 4 7 27 2 1.5 60 350; 180; piece 180
poha, upma; 6nN; 155 3 4.5 26 1.5 2 65 300; 200; plate 200, bowl 200
khichdi; 7n; 110 4 2.5 18 2 1 73 300; 250; bowl 250, plate 300
pakora, bhaji, onion bhaji; 3n; 280 7 16 28 4 3 43 450; 100; piece 25
gulab jamun; 2vLG; 320 5 12 48 0.5 38 34 100; 50; piece 50
satay; 5mGN; 205 17 12 7.5 1 4.5 60 450; 150; piece 20, skewer 25
gado gado; 7vGN; 135 6 8 11 3 4 72 280; 300; plate 300
kimchi; 8f; 23 1.1 0.5 4 1.6 1.5 92 700; 50; bowl 100
kimchi stew, tofu stew, soybean paste stew; 6mG; 70 5 4.2 3.3 1 1.5 86 450; 350; bowl 350
bibimbap; 7mG; 130 5.5 4 18 1.8 2.5 69 300; 450; bowl 450
kimbap; 6mG; 160 5 4.5 25 1.2 2 63 400; 230; piece 20, roll 230
tteokbokki; 4fG; 165 3.5 1.5 34 1 6 60 450; 250; bowl 250, plate 250
bulgogi; 5mG; 165 15 8 8 0.5 6 67 450; 200; plate 200
katsudon, pork cutlet bowl; 4mG; 165 8.5 6 19.5 0.7 2.5 64 350; 500; bowl 500
natto; 8nG; 190 18 10 12.5 5.5 5 55 7; 45; piece 45
grilled fish set meal; 7fG; 120 8.5 3.5 13.5 0.7 1 72 330; 530; portion 530
arepa; 5n; 209 4.5 2.5 44 3.5 1 48 300; 100; piece 100
rice bowl with meat; 4mG; 170 8.5 6.5 19 0.6 1.5 63 300; 400; plate 400, portion 400
mash with vegetables; 6vL; 95 2.5 3.5 13.5 2.3 1.5 78 280; 350; plate 350
coconut; 6n!; 354 3.3 33.5 15.2 9 6.2 47 20; 45; piece 45
leek; 9n!; 55 1.5 0.3 13 1.8 3.9 84 20; 100; piece 90
scone, teacake; 3vLG; 350 7 13 51 1.8 11 24 450; 65; piece 65
chocolate mousse, angel delight, mousse, panna cotta, creme brulee; 3vL; 225 4.5 14 20 1 18 60 60; 100; cup 100
fried noodles, noodle stir fry, chow mein, lo mein; 4vG; 170 5.5 6 24 1.5 2 62 450; 300; plate 300, bowl 300
chicken noodle stir fry; 4mG; 170 5.5 6 24 1.5 2 62 450; 300; plate 300, bowl 300
polenta, grits, fufu; 6n; 75 1.6 0.5 16 1 0.3 81 150; 200; cup 240
mozzarella sticks, fried cheese; 3vLG; 320 16 21 17 1 1.5 43 650; 150; piece 30
fried dough; 3vLG; 340 7 18 38 1.5 3 34 450; 150; piece 150
lard, pork fat; 2m; 800 3 88 0 0 0 9 50; 30; slice 10, tbsp 13
milkshake, chocolate milkshake, banana milkshake; 3vL; 112 3.5 3.2 17.8 0 17 74 90; 300ml; glass 300
caviar, fish roe; 6f; 250 24 16 4 0 0 50 1500; 20; tbsp 16
seaweed; 8n!; 40 3 0.5 8 2.5 0.5 85 600; 10; piece 3
ceviche; 8f; 90 14 1.5 5 0.7 2 78 350; 200; plate 200
potato gratin; 4vL; 150 4 9 13.5 1.3 1.8 71 350; 250; portion 250
eggs benedict; 4mLG; 230 11 15 12.5 0.7 1.5 59 600; 250; piece 125
alfredo, chicken alfredo, fettuccine alfredo, pasta with cream sauce, alfredo pasta; 3mLG; 195 9 9.5 18.5 1 1.2 61 380; 350; plate 350
enchilada; 4mLG; 165 8 8.5 14.5 2 2 65 420; 300; piece 150
pasta bake, baked macaroni, noodle casserole; 5mLG; 165 8 7 17.5 1.2 2 64 350; 350; portion 350, plate 350
beetroot salad; 7n; 93 1.6 5.5 10 2.3 5 80 400; 200; bowl 200
roast dinner, sunday roast, roast chicken dinner, pot roast, christmas dinner, thanksgiving dinner; 5mG; 130 9.5 5.5 11 1.8 2 70 320; 500; plate 500
yorkshire pudding; 4vLG; 206 6.6 9 25 1 4 57 400; 30; piece 30
gravy, gravy sauce; 4mG; 50 1.5 2 6.5 0.5 0.8 88 400; 60ml; tbsp 15
flour, white flour, wheat flour; 4nG!; 364 10.3 1 76.3 2.7 0.3 12 2; 30; tbsp 8, cup 125
cornstarch, starch; 4n!; 381 0.3 0.1 91 0.9 0 8 9; 8; tbsp 8
ghee, clarified butter; 3vL!; 890 0.3 99 0 0 0 0.2 2; 10; tbsp 13
sweetener, stevia, artificial sweetener; 5n; 0 0 0 0 0 0 0 0; 1; tsp 1
tahini, sesame paste; 6n; 610 17 53.8 21 9.3 0.5 3 115; 15; tbsp 15
hot sauce, chili sauce, chilli sauce, sriracha; 5n; 58 1.5 0.8 12 1.5 8 82 2000; 5; tsp 5, tbsp 15
teriyaki sauce, barbecue sauce, brown sauce, bbq sauce, sweet chili sauce; 3nG; 150 2 0.5 35 0.7 28 60 1500; 20; tbsp 18
vinaigrette, italian dressing, oil and vinegar; 5n; 288 0.3 28 9 0 7 61 600; 20; tbsp 15
croutons; 4nG; 418 11 14 64 4 4 6 900; 15; piece 2, handful 15
bean sprouts, sprouts; 9n!; 33 3 0.2 6 1.8 4 90 6; 50; cup 100
artichoke; 9n!; 48 2.9 0.3 11 5 1 84 94; 100; piece 120
cured ham, prosciutto, serrano ham; 4m; 226 27 13 0.3 0 0 55 2300; 50; slice 15
egg yolk; 6v!; 318 15.9 26.5 3.6 0 0.6 52 48; 17; piece 17
barley, pearl barley; 7nG!; 118 2.3 0.4 28 3.8 0.3 69 3; 160; cup 157
cinema popcorn, movie popcorn, large popcorn, medium popcorn; 2n; 500 9 28 57 10 0.6 3 900; 120; bag 120
oyster; 8f!; 81 9.5 2.3 4.9 0 0 81 106; 85; piece 14
onion rings, onion ring; 2nG; 331 4.5 18 39 2.5 4 36 500; 100; piece 15
madeleine; 2vLG; 430 6 23 50 1 25 19 300; 30; piece 30
pelmeni, ravioli, tortellini, wonton; 5mLG; 197 8.5 6.5 27 1.5 1 56 400; 250; piece 12
chowder, clam chowder, cream soup; 4fLG; 85 3.5 4.5 8 0.7 2 82 380; 300; bowl 300, cup 245
garlic bread, bruschetta, garlic toast, garlic knots; 3vLG; 350 8.5 16 43 2.3 3 28 560; 60; slice 30, piece 30
syrup waffle, stroopwafel; 2vLG; 455 4 19 67 1.5 38 9 250; 35; piece 35
potato pancake, potato fritter, rosti; 4vG; 210 4 11 24 2 1 58 400; 210; piece 70
bread dumpling, potato dumpling; 4vG; 142 4 2 27 1.6 1.5 64 350; 180; piece 90
fried rice ball; 3mLG; 220 6.5 9 28 1.2 1 53 450; 130; piece 130
steamed bun, bao, bao bun; 4mG; 225 8 7 33 1.5 5 49 400; 180; piece 90
m&ms, peanut m&ms, chocolate buttons, maltesers; 2vLN; 495 5 21 70.5 2.5 62 2 60; 40; piece 1, handful 30, bag 45
chocolate truffle, praline, peanut butter cup, reese's; 2vLN; 528 5 34 52 3 45 6 60; 24; piece 12
gingerbread; 3vLGN; 385 6 12 64 2.5 38 16 150; 40; piece 40
jam sandwich, honey sandwich, butter sandwich; 3vLG; 290 6.5 7 50 2 17 35 380; 90; piece 90
crepe, thin pancake, injera; 4vLG; 200 6.5 8 26 1 5 59 300; 140; piece 70
cream sauce, white sauce, cheese sauce, bechamel; 4vLG; 159 3 13 7.5 0.2 3 75 400; 60; tbsp 15
sashimi, raw fish, salmon sashimi, tuna sashimi; 8f; 135 21.5 5 0 0 0 71 60; 120; piece 15
corned beef, pastrami; 4m; 220 23 14 0.5 0 0 58 950; 60; slice 20
corned beef hash, hash; 4m; 165 9 10 9.5 1.2 0.6 68 450; 250; plate 300
weetabix, shredded wheat, wheat biscuits; 7nG; 352 11.5 2.2 74 10 4 5 150; 40; piece 20
sandwich cookie, oreo, jaffa cake; 2vG; 475 5 20 70 2.5 38 2 400; 33; piece 11
loaded fries, kapsalon, poutine, cheese fries; 2mL; 205 8.5 12 16 1.6 1.2 60 500; 450; portion 450
sausage with sauce; 2m; 285 11 20.5 14 1 6 51 850; 150; piece 150
piadina; 4nG; 320 8 9 51.5 2 2 29 700; 120; piece 120
soft cheese, stracchino; 5vL; 285 17 23.5 1.5 0 1.5 56 400; 50; slice 30
drinking yogurt, yogurt drink; 5vL; 74 2.9 1.5 12.3 0 12 83 45; 250ml; bottle 250, glass 250
tartar sauce, remoulade; 2v; 420 1 43 7.5 0.3 5 46 800; 30; tbsp 15
roast pork with dumplings and cabbage; 4mG; 165 8.5 7 16.5 1.5 2.5 65 450; 550; plate 550
canned stewed meat, canned meat; 4m; 215 16 16.8 0.2 0 0 65 600; 100; can 325
pine nuts; 7nN!; 673 13.7 68.4 13.1 3.7 3.6 2 2; 20; tbsp 9
rice wine, soju, sake; 2n; 115 0.2 0 3 0 0.5 80 2; 180ml; bottle 360, glass 50, shot 50
cutlet curry, katsu curry; 4mG; 165 6.5 6.5 20 1.2 1.2 64 380; 600; plate 600
tempura; 4fG; 228 8 12.5 21 1.2 1 56 250; 150; piece 25
cabbage pancake, okonomiyaki; 5mG; 172 8 8.5 16 1.5 3 64 450; 300; piece 300
octopus balls, takoyaki; 4fG; 185 7 8 21.5 1 2 62 450; 160; piece 20
sliced bread dumpling; 4vG; 222 6.8 1.5 45 2 2 45 450; 150; piece 30
instant noodles, cup noodles; 2nG; 85 1.9 3.3 12 0.5 0.5 81 420; 450; bowl 450, cup 450, bag 450
semolina porridge, millet porridge, cream of wheat; 5vLG; 98 3.1 3.1 14.5 0.4 5 79 50; 250; bowl 250
halva; 3nN; 522 12 30 55 4.5 40 2 150; 40; piece 20
zefir; 2v; 310 0.8 0.1 77 0.5 73 20 20; 40; piece 40
fruit kissel, kissel; 4n; 54 0.1 0 13.6 0.2 12 86 5; 200ml; glass 200
boiled sausage, bologna; 3m; 258 12.3 22.5 1.8 0 0.5 62 900; 60; slice 20
crab sticks, surimi; 5f; 95 8 1 13.5 0 5 75 700; 60; piece 20
cheese flatbread, khachapuri; 3vLG; 280 11 13.5 28.5 1.2 1.5 44 600; 250; piece 250, slice 100
khinkali; 4mG; 190 9 7.5 21.5 1 1 58 400; 300; piece 60
mulled wine; 2n; 100 0.1 0 12 0 11 80 5; 200ml; glass 200, cup 200, mug 200
scotch egg; 4mG; 250 12 16.5 13.5 0.8 0.8 55 600; 120; piece 120
sports drink, isotonic drink, gatorade, kombucha; 4n; 25 0 0 6.2 0 6 93 45; 500ml; bottle 500, glass 250, can 330
baked apple; 7n; 80 0.3 0.5 19.5 2.5 16 78 2; 180; piece 180
cheese spread, processed cheese, babybel, string cheese; 4vL; 285 11 24 6 0 5 53 1000; 25; piece 17, slice 20, tbsp 15
pate, liver pate, liver sausage, meat spread; 4m; 310 13 27 4 0.3 1 53 700; 30; slice 30, tbsp 15
stewed cabbage, collard greens; 7n; 60 1.8 2.5 8.5 2.6 4.8 86 350; 200; plate 250
bean paste bun; 3nG; 265 7.5 3 52.5 2.5 22 36 220; 90; piece 90
rice noodle salad, bun cha, bun bo, noodle bowl; 6mG; 130 7 4 16.5 1.3 3 70 400; 500; bowl 500
filled baguette, banh mi; 4mG; 245 10.5 9 30 1.8 4 47 550; 220; piece 220
egg tart, pastel de nata; 2vLG; 300 5.5 15.5 35 0.8 17 42 180; 60; piece 60
steak sandwich; 4mG; 240 14 9.5 24.5 1.5 2.5 48 520; 250; piece 250
cassava, yuca; 6n!; 160 1.4 0.3 38 1.8 1.7 60 14; 150; cup 206
persimmon; 8n!; 70 0.6 0.2 18.6 3.6 12.5 80 1; 170; piece 170
guava, passion fruit, lychee; 9n!; 68 2.6 1 14.3 5.4 8.9 81 2; 100; piece 40, cup 165
plantain, fried plantain; 5n; 170 1.2 5 32 2.2 16 60 5; 150; piece 150, slice 15
tamale, tamal; 4mG; 200 5.5 9.5 23.5 2.5 1 58 450; 140; piece 140
rice and beans, gallo pinto; 7n; 145 4.8 2.2 27 3.8 0.5 65 250; 300; plate 300, cup 200
onion soup, french onion soup; 5vLG; 55 2.4 2.3 6.5 0.8 2.5 87 380; 300; bowl 300
chicken stew; 7m; 105 10.5 4.8 5 1 1.5 77 320; 350; plate 350, bowl 350
mushroom soup, cream of mushroom soup; 5vL; 62 1.8 3.8 5.2 0.6 1 87 380; 300; bowl 300, plate 300
ham and eggs, bacon and eggs, eggs and bacon; 4m; 215 15.5 16.5 0.8 0 0.6 65 700; 180; portion 180
mapo tofu; 6m; 112 8 7.5 4 0.8 1.2 79 500; 250; plate 250
chestnut; 7nN!; 210 3 1.8 46 5 10 45 2; 60; piece 10, handful 60
taramasalata, fish roe dip; 4fG; 345 4 31.5 11.5 0.5 1 50 700; 50; tbsp 15
sauce; 4vLG; 112 2 7.5 9.5 0.5 4 78 600; 60; tbsp 15
meat sauce, bolognese sauce, ragu; 5m; 128 9 8 5 1 3 75 400; 130; tbsp 15
thick toast; 4vLG; 262 9 4.2 47.5 2.3 5 38 480; 60; slice 60, piece 60
loaded sandwich, francesinha; 3mLG; 225 13 13 13.5 0.8 2 58 650; 450; piece 450
breakfast muffin, egg mcmuffin, sausage mcmuffin, breakfast sandwich; 3mLG; 240 13.5 11 21.5 1.2 2 51 600; 140; piece 140
farmer's breakfast, potato and egg skillet; 5mL; 150 7 8.5 11.5 1.2 0.8 70 450; 350; plate 350
cold cuts, charcuterie, cold meats; 3m; 320 20 26 1 0 0.5 48 1500; 80; slice 12, plate 120
potato sticks; 2n; 520 6.5 34 50 4.5 0.5 3 450; 20; bag 100
summer roll, fresh spring roll, rice paper roll; 7f; 112 5 2.5 17.5 1.2 1.5 73 300; 160; piece 80
shrimp tempura, tempura shrimp, prawn tempura; 4fG; 230 12 12.5 17.5 0.8 0.5 55 400; 120; piece 30
stuffing; 3vG; 177 3.2 8.6 21.7 2.9 2.1 64 520; 80; scoop 60
toad in the hole; 3mLG; 250 10 15 18.5 1 2.5 54 550; 250; slice 250
cobb salad; 6mL; 150 12 10 3 1.5 1.5 72 350; 350; bowl 350
tom yum soup, thai soup; 6f; 55 4.5 2.2 4 0.5 1.8 87 450; 350; bowl 350
yeast dumpling, sweet dumpling; 3vLG; 265 7.5 4.5 48.5 1.8 11 38 200; 150; piece 150
sauerkraut with meat, choucroute garnie; 4m; 135 8 10 2.5 2 1 76 750; 450; plate 450
veggie patty, plant-based patty, vegetarian sausage; 6nG; 190 15 9.5 10.5 4 1.5 59 500; 90; piece 90
fish stew, moqueca; 7f; 105 9.5 5.8 3.8 0.8 1.5 79 320; 350; bowl 350, plate 350
coq au vin, chicken casserole; 6m; 130 13 6.5 3 0.6 1.2 74 320; 350; plate 350
fondue, cheese fondue; 3vLG; 250 13 15 13.5 0.6 1 55 600; 300; portion 300
tajine, tagine; 6m; 115 9 5.5 7.5 1.8 3 75 320; 350; plate 350
duck pate, foie gras; 3m; 450 11 44 3 0 0.5 40 700; 40; slice 40
rabbit; 8m!; 173 30 5 0 0 0 62 45; 150; piece 150
berry pudding, red fruit jelly; 5n; 95 0.5 0.2 22.5 1.5 19 76 5; 150; bowl 200
gelatin dessert, jello; 3m; 64 1.5 0 14.5 0 14 83 50; 120; cup 135
kohlrabi, turnip, swede, parsnip; 9n!; 35 1.5 0.1 7.5 2.5 3.5 91 30; 150; piece 150
fish pudding, fish bake; 6fL; 150 9 8 10.5 1 1.5 69 400; 300; plate 300
breadcrumbs; 4nG; 395 13.5 5.3 72 4.5 6 7 730; 15; tbsp 10, cup 110
chicken fricassee; 6mL; 125 12 6.5 4.5 0.6 1.2 75 350; 350; plate 350
ham and cheese toast with pineapple, toast hawaii; 4mLG; 215 10.5 9.5 21.5 1.2 7 56 550; 160; piece 160
avocado toast; 6nG; 205 5 12 20 5.2 1.8 57 350; 140; piece 140
chocolate spread sandwich; 2vLGN; 350 7.5 12.5 52 3 25 26 300; 60; piece 60
lupini beans; 7n; 119 15.6 2.9 9.9 2.8 0.5 71 250; 60; handful 30
meat jelly, aspic; 5m; 145 17 8 0.8 0 0 73 650; 150; slice 80
julienne; 5mL; 145 9 10.5 3.5 0.6 1.5 75 350; 150; portion 150
korean carrot salad, pickled vegetables; 7n; 110 1.2 8 8.5 2.5 6 80 500; 100; bowl 150
glass noodles, glass noodle salad; 5n; 115 1.5 3 20.5 0.6 1.5 74 350; 200; bowl 200
grilled eel rice, eel bowl; 5fG; 195 9.5 7 23.5 0.4 4 58 350; 450; bowl 450
savory egg custard; 7f; 62 5.5 3.5 1.8 0.1 1 88 350; 150; cup 150
rice soup with tea; 6fG; 65 2.5 0.6 12.3 0.2 0.2 84 300; 350; bowl 350
scallion pancake; 4fG; 200 6 9 24 1.5 1.5 58 450; 200; piece 200
intestines, tripe, grilled intestines; 3m; 190 14 15 0 0 0 70 150; 200; portion 200
hot pot, spicy hot pot, malatang; 5m; 105 7.5 6.5 4 1.2 1 80 600; 600; bowl 600
cold noodles; 5nG; 130 4 3.5 20.5 1 1.5 70 400; 350; bowl 350
tofu pudding; 6n; 50 4 2.2 3.5 0.3 1.5 89 250; 300; bowl 300
meat skewer, lamb skewer, kebab skewer; 5m; 215 20 14.5 1 0 0.5 62 500; 200; piece 40, skewer 40
souvlaki skewer, pork skewer; 6m; 185 25 8.5 1.5 0.2 0.5 63 450; 150; piece 75, skewer 75
souvlaki, souvlaki wrap, gyros wrap, gyro, gyros; 4mLG; 215 12.5 10.5 17.5 1.5 2 57 480; 250; piece 250
egg in bread, bread fried in egg; 4vG; 245 8.5 12 25.5 1.2 2.5 52 400; 120; slice 60, piece 60
sausage soup; 4m; 75 3.5 4.5 5 0.8 1.2 85 400; 300; bowl 300
sausage with potatoes, fried sausage and potatoes; 3m; 200 7 13.5 12.5 1.2 1.5 64 650; 350; portion 350
spinach soup; 6vL; 55 2.5 2.5 5.5 0.8 2.5 88 300; 300; bowl 300
chicken mayonnaise, chicken mayo; 4m; 200 11 16 3 0.5 2 68 450; 80; tbsp 20, bowl 200
open sandwich; 5mLG; 235 10.5 11.5 22 2.2 2.5 52 550; 70; piece 70
vegetable spread, vegetable relish; 6n; 105 1.5 8 6.5 2.5 4.5 82 450; 50; tbsp 20
shrimp salad, prawn cocktail; 5f; 180 8 15.5 2 0.3 1.2 72 500; 80; tbsp 20
sweet rice drink; 5n; 76 1.3 0.1 17.5 0.4 14 80 50; 200ml; cup 200
whitebait, dried fish; 7f; 110 23 1.5 0.2 0 0 70 1600; 20; tbsp 5
karelian pasty; 5vLG; 225 5.5 6.5 36 2.5 1 50 400; 75; piece 75
cocoa powder, drinking chocolate, hot chocolate powder; 3nG; 385 6.5 3.5 80 6 70 3 150; 20; tbsp 10, tsp 4, spoon 8
egg spread, egg mayonnaise; 5v; 225 9.5 20 1.8 0 1 66 400; 50; tbsp 20
ice lolly, popsicle, fruit ice; 4n; 80 0.1 0.1 19.5 0 17 80 10; 70; piece 70
creamed spinach; 7vL; 105 3.5 7.5 6 2 2 82 300; 150; cup 200
chia pudding; 7n; 125 4.5 6.8 12 6.5 4 76 50; 200; cup 220
shrimp scampi, garlic shrimp; 6fL; 170 17 10.5 2 0.2 0.3 69 450; 180; piece 15
beef wellington; 4mLG; 265 14 16.5 14.5 0.8 0.8 52 450; 250; slice 250
pani puri, chaat; 4nG; 210 5 8 30 3.5 3 55 450; 150; piece 25
cheese board, cheese plate; 4vL; 360 22 29.5 1 0 0.5 43 700; 100; plate 100
veal olives, stuffed meat roll; 5m; 175 18 10.5 2.5 0.3 0.5 67 450; 180; piece 120
shakshuka; 7v; 88 5 5.5 5 1.3 3.2 83 270; 300; portion 300
mixed grill; 4m; 230 22 15.5 0.5 0 0.3 60 400; 300; plate 300
pork knuckle; 3m; 230 19 17 0 0 0 62 700; 350; piece 350
meat soup, goulash soup, gumbo; 5mG; 75 5 3.8 5 0.8 1.2 84 380; 350; bowl 350, plate 350
dumpling soup, wonton soup; 5mG; 85 4.5 3 10 0.6 0.8 81 400; 400; bowl 400, plate 400
loaded baked potato, loaded potato; 4vL; 165 5 8 18 1.8 2 67 300; 400; piece 400
savory crepe, ham and cheese crepe; 4mLG; 220 11 12 17 1 1.5 58 450; 200; piece 200
bulgur salad; 7nG; 150 3.8 5 22 4.5 2 66 350; 200; plate 200
kunafa, cheese dessert pastry; 2vLGN; 330 7 16 40 1.2 25 35 200; 140; piece 140, slice 140
open cheese sandwich; 5vLG; 275 11.5 14 26 2.2 2.5 44 500; 70; piece 70
couscous with meat; 6mG; 125 8 4.5 13 1.8 2 72 320; 400; plate 400
instant coffee mix; 2vL; 25 0.4 0.7 4.2 0 3.5 94 15; 200ml; cup 200
`;

/**
 * @typedef {{ kcal: number, protein: number, fats: number, carbs: number, fiber: number,
 *   sugar: number, water: number, sodium: number }} Nutrients
 * @typedef {{ name: string, names: string[], healthiness: number, diet: 'n' | 'v' | 'f' | 'm',
 *   allergens: string, isIngredient: boolean, perUnit: Nutrients, unit: 'g' | 'ml', portion: number,
 *   measures: Record<string, number> }} Food
 */

const MARKS = new RegExp(
  `^(\\d+)([nvfm])([${ALLERGENS.map(({ letter }) => letter).join('')}]*)(!?)$`,
);

/** @returns {Food} */
function parseFood(line) {
  // The position of a field decides its meaning: "kale; 9n!; 35 2.9 1.5 4.4 4.1 0.8 90 53; 70; cup
  // 21" gives the names "kale", the marks "9n!", eight nutrients, the portion "70" and the
  // measures "cup 21". Trimming allows for the space after each semicolon. The default lets a row
  // end after its portion, since the code below calls `split` on `measures`. A sixth field would
  // be ignored without an error, so a stray semicolon shifts or loses data instead of failing
  // clearly.
  const [names, marks, nutrients, portion, measures = ''] = line.split(';').map(s => s.trim());
  // Names aren't lower-cased here, unlike those of dishes, and `translateFoodName` looks up
  // lower-case words, so the table itself has to be in lower case. The order matters beyond
  // display: fillings.mjs tests only `names[0]` against its patterns. If "frittata" were moved
  // before "omelette" in its row, `EGG_DISHES` would no longer match that food, and `isEggOf` and
  // the carbohydrate limit for egg dishes would stop applying to it. Further names can be added at
  // the end without that effect.
  const allNames = names.split(', ');
  // The order of these variables must match the columns of the table, with fat before
  // carbohydrates. Dividing by 100 gives the content of one g or ml: an egg with 143 kcal per 100
  // g becomes 1.43, and its portion of 50 g has 71.5 kcal. `canContain` compares `carbs` as such a
  // fraction: boiled potato has 0.201, which is below the 0.25 for dumplings but not below the 0.2
  // for omelettes. Values must be separated by single spaces, because a double space yields an
  // empty string, which `Number` turns into 0, and the later values move one column along.
  const [kcal, protein, fats, carbs, fiber, sugar, water, sodium] = nutrients
    .split(' ')
    .map(value => Number(value) / 100);
  // Splits a mark such as "7nGN" into the healthiness "7", the diet "n", the allergens "GN" and an
  // empty ingredient mark. Case keeps the two kinds of letter apart: in "6nN!", the small n is the
  // diet and the capital N an allergen. The pattern accepts only letters that `ALLERGENS` lists,
  // so a new letter has to be added there before a row can use it. Otherwise `exec` returns null,
  // the destructuring throws and the module doesn't load. The healthiness is checked only for
  // being digits, so 12 would pass despite the scale of 1 to 10.
  const [, healthiness, diet, allergens, ingredientMark] = MARKS.exec(marks);
  // Sodium is in milligrams in the table, so it is divided by 1000 as well: 142 mg per 100 g of
  // egg becomes 0.00142 g per g, the same scale as the other nutrients by weight. A portion of
  // "250ml" sets the unit by its ending, and `parseFloat` then reads 250 and ignores the letters;
  // a bare "150" means g. "cup 245, tub 150" becomes an object with `cup` 245 and `tub` 150. The
  // filter drops the empty string that splitting empty measures yields, which would otherwise add
  // a nameless unit weighing NaN. A unit must be one word, since only the first two parts are
  // used.
  return {
    name: capitalize(allNames[0]),
    names: allNames,
    healthiness: Number(healthiness),
    diet: /** @type {Food['diet']} */ (diet),
    allergens,
    isIngredient: !!ingredientMark,
    perUnit: { kcal, protein, fats, carbs, fiber, sugar, water, sodium: sodium / 1000 },
    unit: portion.endsWith('ml') ? 'ml' : 'g',
    portion: parseFloat(portion),
    measures: Object.fromEntries(
      measures
        .split(', ')
        .filter(Boolean)
        .map(measure => measure.split(' '))
        .map(([unit, weight]) => [unit, Number(weight)]),
    ),
  };
}

/**
 * Runs during import, so `TABLE` and `MARKS` must be initialised above this line, whereas the
 * function itself is hoisted. `trim` removes the line breaks at the ends of the template: an empty
 * row has no nutrients field, and `parseFood` would throw on it, as it does on a blank line
 * between rows. The order of the rows is kept and has an effect, because maps built from this list
 * let a later food replace an earlier one with the same name. foodWords.mjs also collects the keys
 * of `measures` from here, so a unit added to one row is recognised in text about other foods too.
 */
export const FOODS = TABLE.trim().split('\n').map(parseFood);

/** Whether a food is a kind of another one: brown rice of rice, or a cheese sandwich of sandwiches. */
export const isKindOf = (food, general) =>
  food.names.some(name => general.names.some(other => ` ${name}`.endsWith(` ${other}`)));

/**
 * Each alias leads to the same object: "brown bread" and "whole wheat toast" both return the food
 * that is named after "wholegrain bread". Changing a property of a result therefore changes it for
 * `FOODS` and for the recipes in dishes.mjs that refer to it. If two rows share a name, the later
 * row wins silently, so check for an existing alias before adding one. Keys match exactly, and a
 * missing name returns undefined: `parseDish` throws on that, but foodWords.mjs reads "egg" and
 * "fried egg" without a check, so both names have to stay in the table.
 */
export const foodsByName = new Map(FOODS.flatMap(food => food.names.map(name => [name, food])));
