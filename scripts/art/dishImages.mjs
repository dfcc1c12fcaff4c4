/** The meal plan's dishes with the ingredients of their recipes, in a box of 512 × 512. */

import * as f from './food.mjs';

const { place, placeInRing, scatter, scatterMixed, leaves, berries } = f;

const SAND = '#FFE3BC';
const MINT = '#C9EBD3';
const SKY = '#CBE0FB';
const ROSE = '#FFD2D0';
const LILAC = '#DDD4FA';

const onPlate = (tableColor, ...food) =>
  f.table(tableColor) + f.plate() + f.scaleAroundCenter(food.join(''), 1.27);
const inBowl = (tableColor, bowlColor, baseColor, ...food) =>
  f.table(tableColor) + f.bowl(bowlColor, baseColor, f.scaleAroundCenter(food.join(''), 1.2));
const onBoard = (tableColor, ...food) =>
  f.table(tableColor) + f.board() + f.scaleAroundCenter(food.join(''), 1.14);

const florets = places =>
  places
    .map(([x, y, rotation = 0, size = 1]) => place(x, y, f.floret(undefined, size), rotation))
    .join('');
const pieces = (piece, places) =>
  places.map(([x, y, rotation, scale]) => place(x, y, piece, rotation, scale)).join('');
const peppers = [f.pepper(), f.pepper('#FFC02E'), f.pepper('#63B84A')];
const spinach = { colors: ['#3F8F3C', '#57A945', '#2F7A38'] };

/** By dish ID, which starts with `bf` for breakfasts, `mn` for main dishes and `sn` for snacks. */
export const DISHES = {
  bf_oatmeal_berries: inBowl(
    SAND,
    '#7FA7E8',
    '#EBD3A4',
    f.grains('oats', [0, 0], 200, '#EBD3A4', { count: 420, length: 9, width: 6 }),
    berries('oat', 13, 112, 44),
    f.drizzle('M-130 40C-70 90 -20 20 30 76S120 60 140 20', '#F2A41F'),
  ),
  bf_greek_yogurt_granola: inBowl(
    LILAC,
    '#F58A6B',
    '#FFFBF2',
    f.drizzle('M-120 -20C-80 -90 20 -110 60 -60S20 30 -40 10', '#F1E8D8', 16),
    f.granola('gr', 62, 88, [58, 52]),
    pieces(f.peach(), [
      [-92, -42, -50],
      [-62, -88, -28],
      [-16, -112, -6],
    ]),
    berries('gy', 6, 50, 40, [-72, 66]),
  ),
  bf_eggs_avocado: onPlate(
    MINT,
    leaves('ea', { count: 12, radius: 60, center: [70, 86], scale: 0.9 }),
    pieces(f.friedEgg(), [
      [-62, -54],
      [46, -72, 140],
    ]),
    place(-60, 86, f.avocadoSlices(7), 12, 1.05),
    place(88, 68, f.avocadoHalf(), 40, 0.86),
    f.specks('pp', 22, 120, '#4A3A38', 2, [-10, -62]),
  ),
  bf_cheese_spinach_omelette: onPlate(
    SAND,
    leaves('cs', { ...spinach, count: 16, radius: 104, center: [0, 76], scale: 0.95 }),
    place(0, -10, f.omelette(), -6, 1),
    leaves('cs2', { ...spinach, count: 5, radius: 40, center: [-20, 36], scale: 0.7 }),
    scatter('ch', 14, 80, 16, (x, y, t) => place(x, y, f.shaving(), t, 0.8), [10, -34]),
  ),
  bf_cottage_berries: inBowl(
    ROSE,
    '#8BC9A5',
    '#FFFDF8',
    f.lumps('cb', [0, 0], 186, '#FFFDF6', { count: 210, size: 17, minDistance: 13 }),
    berries('cbb', 16, 104, 42),
  ),
  bf_protein_pancakes: onPlate(
    SKY,
    place(10, 16, f.pancake(128)),
    place(-6, 2, f.pancake(122)),
    place(4, -12, f.pancake(116)),
    f.drizzle('M-60 -50C-20 -90 50 -70 40 -20S-40 20 -10 50S70 40 78 4', '#D98324', 13),
    pieces(f.banana(), [
      [-24, -36],
      [24, -22],
      [-4, 12],
      [44, 22],
    ]),
    berries('pp', 3, 30, 40, [-60, 30]),
  ),
  bf_avocado_toast_egg: onBoard(
    MINT,
    place(-4, 0, f.toast(), -8, 1.42),
    place(-20, 54, f.avocadoSlices(8), -10, 1.25),
    place(-2, -52, f.poachedEgg(), 0, 1.25),
    place(142, 112, f.lemonWedge(), 28, 1.1),
    f.specks('at', 26, 70, '#5A3A2E', 2.2, [0, -50]),
    place(66, 20, f.herb(), 20),
  ),
  bf_chia_pudding: inBowl(
    LILAC,
    '#F2C14E',
    '#F1E9E4',
    f.specks('chia', 620, 192, '#6D5C66', 3.1),
    berries('cp', 12, 78, 40, [34, 24]),
    place(-84, -66, f.herb(), -20, 1.3),
  ),
  bf_salmon_cream_cheese: onPlate(
    SKY,
    placeInRing(7, 118, (x, y, a) => place(x, y, f.cucumber(33), a), 15, 190),
    pieces(f.curedSalmon(), [
      [-70, -52, 10, 1.2],
      [20, -84, -20, 1.15],
      [-30, 4, 30, 1.15],
      [56, -14, -8, 1.2],
    ]),
    place(88, 72, f.cream(50), 0, 0.95),
    pieces(f.dill(), [
      [-8, -44, 30, 0.9],
      [-78, 10, -30, 0.8],
    ]),
    place(-104, -104, f.lemonWedge(), -40),
  ),
  bf_egg_white_omelette: onPlate(
    ROSE,
    place(0, -18, f.whiteOmelette(), 5, 1.04),
    scatterMixed([peppers[0], peppers[1]], 'ew', 6, 84, 42, [0, -32]),
    pieces(f.tomatoSlice(), [
      [-86, 86],
      [-26, 100, 30],
      [34, 98, 60],
    ]),
    pieces(f.herb(), [
      [98, 78, 10, 1.2],
      [30, -40, 60, 0.9],
    ]),
  ),

  mn_chicken_salad: onPlate(
    MINT,
    leaves('ck', { count: 40, radius: 138 }),
    placeInRing(6, 112, (x, y, a) => place(x, y, f.cucumber(30), a), 100, 170),
    place(22, 6, f.chicken(), -14, 1.28),
    place(104, -92, f.lemonWedge(), 40),
  ),
  mn_chicken_baked_veg: onPlate(
    SAND,
    florets([
      [-104, 36, -20],
      [-66, 96, 10],
      [-112, -40, 30, 0.9],
    ]),
    pieces(f.zucchini(), [
      [96, 64],
      [54, 108],
      [112, 4],
      [4, 118],
    ]),
    scatterMixed(peppers, 'cv', 5, 40, 32, [44, -88]),
    place(-4, 2, f.chicken(), 16, 1.22),
    f.specks('sp', 20, 60, '#9C4A1A', 2.4),
  ),
  mn_salmon_broccoli: onPlate(
    SKY,
    florets([
      [-88, 66, -20, 1.1],
      [-22, 100, 0, 1.15],
      [52, 92, 14, 1.05],
      [-118, -4, -30, 0.95],
      [108, 50, 30, 0.9],
    ]),
    place(10, -44, f.salmon(), -12, 1.36),
    place(-90, -88, f.lemonWedge(), -36, 1.15),
    place(62, -76, f.dill(), 50, 0.9),
  ),
  mn_steak_veg: onPlate(
    ROSE,
    pieces(f.zucchini(), [
      [-100, 62],
      [-56, 104],
      [-4, 118],
      [-122, 6],
    ]),
    scatterMixed(peppers, 'sv', 7, 56, 34, [82, 78]),
    place(4, -28, f.steak(), -18, 1.42),
    place(60, -108, f.dill('#4F7F4A'), 70),
  ),
  mn_beef_stirfry: inBowl(
    SAND,
    '#4F5D8C',
    '#8A4B2A',
    scatterMixed(
      [
        f.slices('#5E3023', '#9C4F38', { count: 2, height: 74 }),
        peppers[0],
        f.floret('#4DAA4A', 0.86),
        f.greenBean(),
        peppers[1],
        f.slices('#5E3023', '#9C4F38', { count: 2, height: 66 }),
      ],
      'bs',
      40,
      168,
      42,
    ),
    f.specks('ses', 40, 150, '#FFEFC9', 3),
  ),
  mn_chicken_rice_veg: onPlate(
    MINT,
    f.rice('cr', [-56, 34], 92),
    florets([
      [84, 86, 10, 1],
      [24, 118, 0, 0.9],
    ]),
    scatterMixed(peppers, 'crv', 6, 42, 32, [108, 8]),
    place(16, -64, f.chicken(), -8, 1.2),
  ),
  mn_turkey_meatballs: onPlate(
    LILAC,
    f.drizzle('M-110 10C-70 -60 60 -70 110 0S10 90 -60 60', '#E4512F', 62),
    pieces(f.zucchini(), [
      [-112, 62],
      [-62, 108],
      [0, 124],
      [62, 106],
      [112, 60],
    ]),
    pieces(f.meatball(37), [
      [-72, -46],
      [6, -72],
      [78, -38],
      [-34, 16],
      [44, 22],
    ]),
    pieces(f.herb(), [
      [0, -20, 20],
      [-104, -20, -40, 0.9],
    ]),
  ),
  mn_shrimp_zucchini: onPlate(
    SKY,
    scatter('sz', 14, 124, 48, (x, y, a) => place(x, y, f.zucchini(32), a)),
    pieces(f.shrimp(), [
      [-72, -60, 0, 1.2],
      [22, -88, 60, 1.2],
      [88, -16, 130, 1.2],
      [-92, 36, -60, 1.15],
      [-4, 4, 20, 1.25],
      [52, 78, 170, 1.2],
      [-36, 100, 230, 1.1],
    ]),
    place(112, 84, f.lemonWedge(), 140),
    pieces(f.herb(), [
      [-28, -34, 0, 0.9],
      [46, 28, 80, 0.8],
    ]),
  ),
  mn_pork_cauliflower: onPlate(
    MINT,
    f.lumps('pc', [-44, 50], 96, '#FFF6DF', { count: 60, size: 24, minDistance: 18 }),
    f.drizzle('M-96 44C-70 14 -30 80 4 44', '#FFD56B', 10),
    place(30, -50, f.porkChop(), -10, 1.24),
    pieces(f.floret('#F5E9C8', 0.85), [
      [96, 76, 10],
      [50, 108, -10],
    ]),
    place(-104, -36, f.herb(), -20, 1.1),
  ),
  mn_tuna_salad: onPlate(
    SAND,
    leaves('tu', { count: 38, radius: 138 }),
    pieces(f.tomatoSlice(), [
      [-102, 42],
      [-66, 94, 20],
      [-112, -18, 40],
    ]),
    pieces(f.cucumber(), [
      [96, 64],
      [52, 104],
      [114, 10],
    ]),
    f.lumps('tun', [0, -4], 62, '#E9B79A', { count: 26, size: 19, minDistance: 15 }),
    pieces(f.eggHalf(), [
      [-50, -92, -40],
      [34, -100, 20],
    ]),
    place(102, -66, f.lemonWedge(), 40),
  ),
  mn_caesar_chicken: onPlate(
    SKY,
    scatter('cc', 20, 128, 34, (x, y, a, i) =>
      place(x, y, f.romaine(['#7CCB57', '#A5DD74', '#5FB348'][i % 3]), a, 1.05),
    ),
    place(0, 4, f.chicken(), 20, 1.24),
    f.drizzle('M-100 -40C-60 0 -40 -80 0 -30S60 10 100 -40M-80 60C-40 90 0 30 40 70', '#FFF6DC', 9),
    scatter('pa', 13, 120, 40, (x, y, a) => place(x, y, f.shaving(), a)),
  ),
  mn_cod_quinoa: onPlate(
    LILAC,
    f.quinoa('cq', [-40, 46], 98),
    pieces(f.zucchini(), [
      [94, 70],
      [50, 110],
    ]),
    pieces(f.cherryTomato(), [
      [112, 14],
      [-112, -50],
      [-6, 118],
      [-78, -88],
    ]),
    place(24, -48, f.cod(), -12, 1.28),
    place(20, -50, f.dill(), 60, 0.95),
    place(106, -84, f.lemonWedge(), 40),
  ),
  mn_turkey_chili: inBowl(
    MINT,
    '#F2B84B',
    '#C2412A',
    f.lumps('tc', [0, 0], 188, '#B5573A', { count: 130, size: 17, minDistance: 17 }),
    scatter('tcb', 26, 170, 34, (x, y, a) => place(x, y, f.bean('#8E2436'), a, 1.15)),
    scatterMixed([f.onion(), f.cherryTomato(18)], 'tco', 8, 120, 56),
    place(6, -10, f.herb(), 0, 1.4),
  ),
  mn_tofu_rice: inBowl(
    ROSE,
    '#6FB7A5',
    '#FBF6EA',
    f.rice('tr', [0, 0], 198),
    scatterMixed([f.cube('#F3D9A0', 48)], 'tf', 9, 60, 44, [-62, -44]),
    florets([
      [88, -58, 10, 1],
      [44, -112, 0, 0.9],
      [126, 0, 20, 0.9],
    ]),
    scatterMixed(peppers, 'tp', 8, 56, 32, [54, 84]),
    f.specks('se', 34, 150, '#5B4636', 2.8),
  ),
  mn_lentil_soup: inBowl(
    SKY,
    '#E9735A',
    '#F0A03C',
    f.specks('le', 300, 190, '#D97B22', 4.6),
    scatter('ls', 16, 150, 46, (x, y, a, i) =>
      place(x, y, i % 2 ? f.cherryTomato(15, '#FF8A24') : f.onion(), a, 0.85),
    ),
    f.drizzle('M-70 -10C-40 -60 40 -60 60 -10S0 50 -20 16', '#FFE9B0', 8),
    place(0, -8, f.herb(), 10, 1.5),
  ),
  mn_chickpea_curry: inBowl(
    LILAC,
    '#4F86C6',
    '#F2A83B',
    f.rice('cu', [-98, -34], 118),
    scatter('chc', 34, 116, 30, (x, y, a) => place(x, y, f.chickpea(), a, 1.15), [64, 30]),
    pieces(f.onion(), [
      [40, -60, 20],
      [110, 60, 80],
    ]),
    f.drizzle('M10 60C40 20 80 90 130 40', '#FFF4DC', 8),
    place(40, 0, f.herb(), 0, 1.3),
  ),
  mn_paneer_spinach: inBowl(
    SAND,
    '#B98AD9',
    '#4E8A3A',
    f.specks('ps', 220, 190, '#6DA84E', 6),
    f.rice('pr', [106, 34], 104),
    scatterMixed([f.cube('#FFF8E6', 52)], 'pn', 11, 104, 58, [-62, -4]),
    f.drizzle('M-130 -60C-90 -110 -40 -40 10 -90', '#F5F2DC', 9),
  ),
  mn_burrito_bowl: inBowl(
    MINT,
    '#F58A6B',
    '#FBF6EA',
    f.rice('bb', [0, 0], 198),
    scatter('bbb', 26, 66, 25, (x, y, a) => place(x, y, f.bean('#3A2B3C'), a), [-86, -64]),
    scatter('bbc', 44, 60, 15, (x, y, a) => place(x, y, f.corn(), a), [88, -72]),
    pieces(f.tomatoSlice(), [
      [-118, 48],
      [-78, 90, 30],
      [-70, 36, 60],
    ]),
    place(62, 72, f.avocadoSlices(7), -24, 1.15),
    place(0, -4, f.lemonWedge('#63B84A', '#C9EB7B'), 10, 1.1),
    pieces(f.herb(), [
      [0, 128, 0, 1.1],
      [-6, -118, 40],
    ]),
  ),
  mn_mushroom_risotto: inBowl(
    LILAC,
    '#8A6A5B',
    '#F3DFB4',
    f.grains('mr', [0, 0], 198, '#F3DFB4', { count: 460, length: 9, width: 5 }),
    pieces(f.mushroom(), [
      [-80, -60, -20, 1.15],
      [4, -100, 10, 1.1],
      [88, -46, 40, 1.15],
      [-100, 34, -60, 1.1],
      [-18, 10, 20, 1.25],
      [64, 50, 80, 1.15],
      [-40, 106, -140, 1.1],
    ]),
    scatter('mp', 12, 140, 44, (x, y, a) => place(x, y, f.shaving(), a)),
    place(28, -20, f.herb(), 0, 1.1),
  ),
  mn_eggplant_feta: onPlate(
    SKY,
    pieces(f.eggplant(50), [
      [-86, -62, 10],
      [8, -92, -10],
      [92, -46, 30],
      [-104, 32, -20],
      [92, 50, 60],
      [-30, 98, 20],
      [46, 104, -30],
    ]),
    pieces(f.tomatoSlice(), [
      [-18, -6, 0, 1.15],
      [42, 26, 40, 1.15],
      [-46, 40, 20, 1.1],
    ]),
    scatterMixed([f.cube('#FFFDF4', 27)], 'ef', 17, 116, 42),
    pieces(f.herb(), [
      [10, -50],
      [-74, -6, 60, 0.9],
    ]),
  ),
  mn_halloumi_salad: onPlate(
    ROSE,
    leaves('hs', { count: 40, radius: 138 }),
    pieces(f.cucumber(), [
      [100, 56],
      [58, 102],
      [116, -4],
    ]),
    pieces(f.cherryTomato(25), [
      [-106, 50],
      [-70, 96],
      [-118, -8],
      [-20, 118],
    ]),
    pieces(f.halloumi(), [
      [-52, -64, -14, 1.15],
      [36, -84, 8, 1.15],
      [-12, -6, -6, 1.2],
      [64, -8, 22, 1.1],
      [-4, 54, 4, 1.1],
    ]),
    place(-92, -100, f.lemonWedge(), -40),
  ),

  sn_nut_mix: inBowl(
    SAND,
    '#7FA7E8',
    '#B58250',
    scatterMixed([f.almond(), f.cashew(), f.walnut(), f.almond()], 'nm', 62, 172, 33),
  ),
  sn_cottage_cucumber: inBowl(
    MINT,
    '#F2B84B',
    '#FFFDF8',
    f.lumps('cc', [0, 0], 186, '#FFFDF6', { count: 210, size: 17, minDistance: 13 }),
    pieces(f.cucumber(38), [
      [-94, 28],
      [-58, 86, 20],
      [4, 112, 40],
      [66, 88, 10],
      [102, 32, 30],
    ]),
    pieces(f.dill(), [
      [-24, -54, 30, 1.2],
      [44, -40, -40, 1.1],
    ]),
    f.specks('cp', 34, 110, '#4A3A38', 2.2),
  ),
  sn_yogurt_honey: inBowl(
    SKY,
    '#F58A6B',
    '#FFFDF6',
    f.drizzle('M-130 -10C-110 -130 90 -140 120 -20S-40 120 -70 30S20 -50 40 10', '#F2ECE0', 20),
    f.drizzle('M-96 20C-90 -80 60 -100 84 -10S-20 80 -40 24S10 -20 20 10', '#F2A41F', 15),
  ),
  sn_boiled_eggs: onPlate(
    ROSE,
    leaves('be', { count: 14, radius: 70, scale: 0.9 }),
    pieces(f.eggHalf(), [
      [-62, -48, -24, 1.5],
      [62, -48, 24, 1.5],
      [-56, 74, 200, 1.5],
      [64, 72, 160, 1.5],
    ]),
    f.specks('bs', 30, 110, '#6B5A58', 2.2),
  ),
  sn_cheese_cubes: onBoard(
    SKY,
    scatterMixed([f.cube('#FFC93C', 66), f.cube('#FFDB78', 66)], 'cq', 14, 124, 68),
    place(112, 108, f.herb(), 20, 1.4),
  ),
  sn_caprese_skewers: onPlate(
    MINT,
    pieces(f.skewer(), [
      [0, -72, -8, 1.08],
      [4, 2, -8, 1.08],
      [0, 76, -8, 1.08],
    ]),
    f.specks('ol', 16, 140, '#C9C23A', 5),
  ),
  sn_tuna_cucumber_boats: onPlate(
    LILAC,
    [
      [0, -74, -6],
      [0, 6, -6],
      [0, 86, -6],
    ]
      .map(
        ([x, y, t], i) =>
          place(x, y, f.cucumberBoat(), t, 1.24) +
          f.lumps(`tb${i}`, [x - 52, y + 5], 22, '#E9B79A', {
            count: 9,
            size: 14,
            minDistance: 12,
          }) +
          f.lumps(`tc${i}`, [x, y], 24, '#F0C7AE', { count: 10, size: 14, minDistance: 12 }) +
          f.lumps(`td${i}`, [x + 54, y - 6], 22, '#E9B79A', {
            count: 9,
            size: 14,
            minDistance: 12,
          }) +
          place(x + 8, y - 4, f.dill(), 70, 0.7),
      )
      .join(''),
  ),
  sn_hummus_veg: onBoard(
    ROSE,
    placeInRing(18, 138, (x, y, a, i) =>
      place(
        x,
        y,
        f.vegetableStick(
          ...[['#FF8A24'], ['#4FA048', '#DDF1B8'], ['#EE3B33']][Math.floor(i / 2) % 3],
        ),
        a + 90,
        0.98,
      ),
    ),
    place(
      0,
      0,
      f.smallBowl(
        '#EBCB94',
        f.drizzle('M-120 0C-100 -110 100 -110 110 10S-40 110 -50 20S30 -30 40 20', '#D9A94E', 26),
      ),
      0,
      1.32,
    ),
    place(0, -8, f.chickpea(), 0, 1.2),
    place(22, 14, f.herb(), 40, 0.9),
  ),
  sn_berries_cream: inBowl(
    LILAC,
    '#8BC9A5',
    '#FFE8E4',
    berries('bc', 40, 176, 38),
    place(0, 4, f.cream(92)),
    place(14, -32, f.raspberry(24)),
    place(-20, -14, f.herb(), -50, 1),
  ),
  sn_beef_jerky: onBoard(
    MINT,
    pieces(f.jerky(), [
      [-96, 6, 14, 1.3],
      [-46, -10, -10, 1.36],
      [8, 10, 8, 1.4],
      [60, -8, -14, 1.32],
      [108, 12, 12, 1.2],
    ]),
    f.specks('bj', 40, 120, '#3A1A14', 2.2),
  ),
  sn_edamame: inBowl(
    SAND,
    '#5E7FB8',
    '#4F8F3C',
    scatter('ed', 30, 160, 46, (x, y, a) => place(x, y, f.pod(), a, 1.1)),
    f.specks('es', 70, 160, '#FFFFFF', 2.6),
  ),
  sn_banana: onPlate(
    SKY,
    placeInRing(9, 108, (x, y, a) => place(x, y, f.banana(46), a), 10),
    placeInRing(4, 46, (x, y, a) => place(x, y, f.banana(46), a), 30),
  ),
  sn_dark_chocolate: onBoard(
    ROSE,
    pieces(f.chocolate(), [
      [-84, -46, -6, 1.06],
      [2, -54, -6, 1.06],
      [88, -62, -6, 1.06],
      [-76, 40, -6, 1.06],
      [10, 32, -6, 1.06],
      [104, 52, 18, 1],
    ]),
    pieces(f.raspberry(), [
      [-10, 118],
      [34, 126, 20],
    ]),
    place(76, 122, f.herb(), 30),
  ),
  sn_apple_peanut: onPlate(
    MINT,
    placeInRing(11, 122, (x, y, a) => place(x, y, f.appleSlice(), a + 90, 0.98)),
    place(
      0,
      0,
      f.smallBowl(
        '#C98437',
        f.drizzle('M-120 0C-100 -110 100 -110 110 10S-40 110 -50 20S30 -30 40 20', '#E0A257', 30),
      ),
      0,
      1,
    ),
  ),
  sn_rice_cakes_cottage: onPlate(
    LILAC,
    [
      [-58, -52],
      [70, -22],
      [-22, 78],
    ]
      .map(
        ([x, y], i) =>
          place(x, y, f.riceCake(`rc${i}`), 0, 1) +
          f.lumps(`rcl${i}`, [x, y], 46, '#FFFDF6', { count: 24, size: 15, minDistance: 13 }) +
          place(x + 6, y - 4, f.herb(), i * 50, 1),
      )
      .join(''),
  ),
  sn_applesauce: inBowl(
    ROSE,
    '#7CC08A',
    '#F3D27C',
    f.drizzle('M-130 -10C-110 -130 90 -140 120 -20S-40 120 -70 30S20 -50 40 10', '#F9E2A0', 24),
    f.specks('as', 50, 120, '#B8743A', 2.8),
    pieces(f.appleSlice(), [
      [70, 84, 150, 0.95],
      [30, 112, 170, 0.95],
    ]),
  ),
  sn_pineapple: inBowl(
    SKY,
    '#F58A6B',
    '#FFB92E',
    scatter('pi', 40, 168, 41, (x, y, a) => place(x, y, f.pineapple(), a, 1.12)),
    place(6, -4, f.herb(), 0, 1.4),
  ),
};
