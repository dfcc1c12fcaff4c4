export const mealPlanCatalog = {
  bfOatmealBerries: {
    name: 'Cháo yến mạch, quả mọng, mật ong',
    ingredients: {
      0: 'yến mạch',
      1: 'sữa',
      2: 'quả mọng',
      3: 'mật ong nguyên chất',
      4: 'muối',
    },
    steps: {
      0: 'Đổ sữa lên yến mạch và thêm một nhúm muối.',
      1: 'Nấu lửa nhỏ 5 phút, khuấy đều.',
      2: 'Nhấc khỏi bếp và để 1 phút cho sánh lại.',
      3: 'Múc ra bát, thêm quả mọng và rưới mật ong.',
    },
  },
  bfGreekYogurtGranola: {
    name: 'Sữa chua Hy Lạp, granola, trái cây',
    ingredients: {
      0: 'sữa chua Hy Lạp không đường',
      1: 'granola',
      2: 'đào hoặc quả mọng',
    },
    steps: {
      0: 'Múc sữa chua ra bát.',
      1: 'Rửa trái cây và cắt miếng vừa ăn.',
      2: 'Rắc granola lên sữa chua.',
      3: 'Thêm trái cây và dùng ngay khi granola còn giòn.',
    },
  },
  bfEggsAvocado: {
    name: 'Trứng rán với quả bơ',
    ingredients: {
      0: 'trứng',
      1: 'quả bơ',
      2: 'dầu ô liu',
      3: 'muối, tiêu',
    },
    steps: {
      0: 'Làm nóng dầu trong chảo trên lửa vừa.',
      1: 'Đập trứng vào và rán 3–4 phút đến khi lòng trắng chín.',
      2: 'Bổ đôi quả bơ, bỏ hạt và thái lát phần thịt.',
      3: 'Dọn ra cùng một chút muối và tiêu.',
    },
  },
  bfCheeseSpinachOmelette: {
    name: 'Trứng cuộn phô mai và cải bó xôi',
    ingredients: {
      0: 'trứng',
      1: 'phô mai cứng',
      2: 'cải bó xôi',
      3: 'bơ lạt',
      4: 'muối, tiêu',
    },
    steps: {
      0: 'Đánh trứng với một nhúm muối và tiêu.',
      1: 'Đun chảy bơ lạt và xào cải bó xôi 1 phút đến khi mềm.',
      2: 'Đổ trứng vào và rắc phô mai bào lên trên.',
      3: 'Đậy nắp, nấu lửa nhỏ 3–4 phút rồi gập đôi lại.',
    },
  },
  bfCottageBerries: {
    name: 'Phô mai cottage với quả mọng',
    ingredients: {
      0: 'phô mai cottage 5%',
      1: 'quả mọng',
    },
    steps: {
      0: 'Múc phô mai cottage ra bát.',
      1: 'Rửa quả mọng và thấm khô.',
      2: 'Rắc quả mọng lên trên.',
    },
  },
  bfProteinPancakes: {
    name: 'Bánh kếp protein',
    ingredients: {
      0: 'trứng',
      1: 'yến mạch',
      2: 'bột protein đậu Hà Lan',
      3: 'chuối',
      4: 'bột nở',
      5: 'dầu để rán',
    },
    steps: {
      0: 'Xay trứng, chuối và yến mạch đến khi mịn.',
      1: 'Trộn bột protein và bột nở vào; nếu đặc thì thêm nước.',
      2: 'Làm nóng vài giọt dầu trong chảo chống dính.',
      3: 'Rán bánh nhỏ, mỗi mặt 2 phút.',
    },
  },
  bfAvocadoToastEgg: {
    name: 'Bánh mì quả bơ với trứng chần',
    ingredients: {
      0: 'bánh mì lúa mì',
      1: 'quả bơ',
      2: 'trứng',
      3: 'giấm',
      4: 'chanh vàng, muối, tiêu',
    },
    steps: {
      0: 'Đun nước với chút giấm đến khi sôi lăn tăn.',
      1: 'Thả trứng đã tách vỏ vào, chần 3 phút rồi vớt ra.',
      2: 'Nướng bánh mì đến khi vàng.',
      3: 'Nghiền quả bơ lên bánh, đặt trứng lên và nêm gia vị.',
    },
  },
  bfChiaPudding: {
    name: 'Pudding chia nước cốt dừa, quả mọng',
    ingredients: {
      0: 'hạt chia',
      1: 'nước cốt dừa',
      2: 'quả mọng (mâm xôi, việt quất)',
      3: 'vani',
    },
    steps: {
      0: 'Tối hôm trước, khuấy hạt chia và vani vào nước cốt dừa.',
      1: 'Đợi 5 phút rồi khuấy lại để không vón cục.',
      2: 'Đậy lại và để lạnh qua đêm.',
      3: 'Thêm quả mọng ngay trước khi dùng.',
    },
  },
  bfSalmonCreamCheese: {
    name: 'Cá hồi ướp muối với phô mai kem',
    ingredients: {
      0: 'cá hồi ướp muối',
      1: 'phô mai kem',
      2: 'dưa chuột',
      3: 'thì là',
      4: 'chanh vàng',
    },
    steps: {
      0: 'Bào dưa chuột thành dải mỏng.',
      1: 'Phết phô mai kem lên các lát cá hồi.',
      2: 'Đặt dưa chuột lên trên và cuộn lại.',
      3: 'Thêm thì là và vắt chút chanh vàng.',
    },
  },
  bfEggWhiteOmelette: {
    name: 'Trứng cuộn lòng trắng với rau củ',
    ingredients: {
      0: 'lòng trắng trứng',
      1: 'ớt chuông',
      2: 'cà chua',
      3: 'dầu ăn',
      4: 'muối, rau thơm',
    },
    steps: {
      0: 'Thái hạt lựu ớt chuông và cà chua.',
      1: 'Xào với dầu 3 phút đến khi mềm.',
      2: 'Đánh lòng trắng trứng với muối và rau thơm rồi đổ vào.',
      3: 'Đậy nắp và nấu 3–4 phút đến khi vừa chín.',
    },
  },
  mnChickenSalad: {
    name: 'Ức gà nướng với salad xanh',
    ingredients: {
      0: 'ức gà',
      1: 'xà lách',
      2: 'dưa chuột',
      3: 'dầu ô liu',
      4: 'chanh vàng, muối, tiêu',
    },
    steps: {
      0: 'Thấm khô ức gà, ướp muối và tiêu.',
      1: 'Nướng mỗi mặt 6–7 phút đến khi nước thịt trong.',
      2: 'Xé xà lách và thái lát dưa chuột.',
      3: 'Trộn salad với dầu và chanh vàng rồi đặt gà lên trên.',
    },
  },
  mnChickenBakedVeg: {
    name: 'Gà bỏ lò với rau củ',
    ingredients: {
      0: 'ức gà',
      1: 'bí ngòi',
      2: 'ớt chuông',
      3: 'bông cải xanh',
      4: 'dầu ô liu',
      5: 'gia vị',
    },
    steps: {
      0: 'Làm nóng lò ở 200°C.',
      1: 'Cắt gà và rau củ thành miếng vừa ăn.',
      2: 'Trộn tất cả với dầu và gia vị trên khay nướng.',
      3: 'Nướng 20–25 phút đến khi gà chín kỹ.',
    },
  },
  mnSalmonBroccoli: {
    name: 'Cá hồi với bông cải xanh',
    ingredients: {
      0: 'phi lê cá hồi',
      1: 'bông cải xanh',
      2: 'dầu ô liu',
      3: 'chanh vàng, muối',
    },
    steps: {
      0: 'Hấp bông cải xanh 5–6 phút để vẫn còn giòn.',
      1: 'Thấm khô cá hồi và xát muối cả hai mặt.',
      2: 'Rán với dầu, mỗi mặt 3–4 phút.',
      3: 'Dọn ra cùng bông cải xanh và vắt chút chanh vàng.',
    },
  },
  mnSteakVeg: {
    name: 'Bít tết với rau củ nướng',
    ingredients: {
      0: 'bít tết bò',
      1: 'bí ngòi',
      2: 'ớt chuông',
      3: 'dầu ô liu',
      4: 'muối, tiêu, hương thảo',
    },
    steps: {
      0: 'Thấm khô thịt và xát gia vị.',
      1: 'Làm nóng dầu trong chảo đến khi óng ánh.',
      2: 'Rán thịt, mỗi mặt 3–4 phút.',
      3: 'Để thịt nghỉ 5 phút. Trong lúc đó, nướng rau củ đã thái lát.',
    },
  },
  mnBeefStirfry: {
    name: 'Thịt bò xào rau củ',
    ingredients: {
      0: 'thịt bò',
      1: 'ớt chuông',
      2: 'bông cải xanh',
      3: 'đậu que',
      4: 'nước tương',
      5: 'dầu ăn',
      6: 'tỏi, gừng',
    },
    steps: {
      0: 'Thái thịt bò thành dải mỏng ngang thớ.',
      1: 'Xào với dầu thật nóng 2–3 phút rồi để riêng.',
      2: 'Xào rau củ 5 phút; thêm tỏi và gừng.',
      3: 'Cho thịt bò vào lại, rưới nước tương và đảo 1 phút.',
    },
  },
  mnChickenRiceVeg: {
    name: 'Gà với cơm và rau củ',
    ingredients: {
      0: 'ức gà',
      1: 'gạo sống',
      2: 'ớt chuông',
      3: 'bông cải xanh',
      4: 'dầu ăn',
      5: 'muối, tiêu, nghệ',
    },
    steps: {
      0: 'Nấu cơm ~15 phút đến khi mềm.',
      1: 'Thái gà hạt lựu và ướp gia vị.',
      2: 'Rán với dầu 6–7 phút đến khi vàng.',
      3: 'Thêm rau củ, nấu thêm 5 phút và dọn lên cơm.',
    },
  },
  mnTurkeyMeatballs: {
    name: 'Gà tây viên với bí ngòi',
    ingredients: {
      0: 'thịt gà tây xay',
      1: 'bí ngòi',
      2: 'cà chua',
      3: 'dầu ăn',
      4: 'tỏi, muối, tiêu',
    },
    steps: {
      0: 'Ướp thịt xay; vo thành viên cỡ quả óc chó.',
      1: 'Rán với dầu 5–6 phút cho vàng, trở đều tay.',
      2: 'Thêm bí ngòi thái lát và cà chua băm.',
      3: 'Đậy nắp và om 10 phút đến khi thịt chín kỹ.',
    },
  },
  mnShrimpZucchini: {
    name: 'Tôm với bí ngòi và dầu ô liu',
    ingredients: {
      0: 'tôm bóc vỏ',
      1: 'bí ngòi',
      2: 'dầu ô liu',
      3: 'tỏi',
      4: 'chanh vàng, mùi tây',
    },
    steps: {
      0: 'Thái bí ngòi hình bán nguyệt và thái mỏng tỏi.',
      1: 'Làm nóng tỏi trong dầu 30 giây.',
      2: 'Thêm bí ngòi và xào 4–5 phút.',
      3: 'Cho tôm vào, nấu 3 phút đến khi hồng, vắt chanh vàng và rắc mùi tây.',
    },
  },
  mnPorkCauliflower: {
    name: 'Sườn cốt lết với súp lơ nghiền',
    ingredients: {
      0: 'sườn cốt lết heo',
      1: 'súp lơ trắng',
      2: 'kem sữa',
      3: 'bơ lạt',
      4: 'muối, tiêu, nhục đậu khấu',
    },
    steps: {
      0: 'Luộc súp lơ trắng 10–12 phút đến khi mềm.',
      1: 'Để ráo rồi xay với kem sữa, bơ lạt và nhục đậu khấu.',
      2: 'Ướp sườn và rán mỗi mặt 5–6 phút.',
      3: 'Để thịt nghỉ 3 phút và dọn ra cùng súp lơ nghiền.',
    },
  },
  mnTunaSalad: {
    name: 'Salad cá ngừ với dầu ô liu',
    ingredients: {
      0: 'cá ngừ hộp ngâm nước muối',
      1: 'trứng',
      2: 'xà lách',
      3: 'dưa chuột',
      4: 'cà chua',
      5: 'dầu ô liu',
      6: 'chanh vàng',
    },
    steps: {
      0: 'Luộc trứng 9 phút và ngâm nước lạnh.',
      1: 'Xé xà lách, cắt dưa chuột và cà chua.',
      2: 'Để ráo cá ngừ và xé tơi.',
      3: 'Trộn tất cả, bổ trứng làm tư, thêm dầu và chanh vàng.',
    },
  },
  mnCaesarChicken: {
    name: 'Caesar gà không bánh mì giòn',
    ingredients: {
      0: 'ức gà',
      1: 'xà lách romaine',
      2: 'phô mai parmesan',
      3: 'sốt caesar',
      4: 'muối, tiêu',
    },
    steps: {
      0: 'Ướp gà và nướng mỗi mặt 6–7 phút.',
      1: 'Để gà nghỉ 5 phút rồi thái dải.',
      2: 'Xé xà lách romaine vào bát lớn.',
      3: 'Thêm gà, rưới sốt và bào phô mai parmesan lên trên.',
    },
  },
  mnCodQuinoa: {
    name: 'Cá tuyết với quinoa và rau củ',
    ingredients: {
      0: 'phi lê cá tuyết',
      1: 'quinoa',
      2: 'bí ngòi',
      3: 'cà chua bi',
      4: 'dầu ô liu',
      5: 'chanh vàng, thì là',
    },
    steps: {
      0: 'Vo quinoa và nấu lửa nhỏ 15 phút đến khi tơi.',
      1: 'Xào bí ngòi thái lát và cà chua bi với dầu 5 phút cho mềm.',
      2: 'Đặt cá tuyết lên trên, đậy nắp và hấp 7–8 phút.',
      3: 'Dọn lên quinoa cùng chanh vàng và thì là.',
    },
  },
  mnTurkeyChili: {
    name: 'Gà tây hầm ớt với đậu đỏ',
    ingredients: {
      0: 'thịt gà tây xay',
      1: 'đậu đỏ nấu chín',
      2: 'cà chua',
      3: 'hành tây',
      4: 'dầu ăn',
      5: 'bột paprika, thì là Ai Cập, ớt',
    },
    steps: {
      0: 'Băm hành tây và xào với dầu 3 phút cho mềm.',
      1: 'Thêm thịt xay và xào 5 phút, đánh tơi thịt.',
      2: 'Cho gia vị, cà chua băm và đậu đỏ vào đảo đều.',
      3: 'Om 15 phút, thỉnh thoảng khuấy.',
    },
  },
  mnTofuRice: {
    name: 'Đậu phụ với cơm và rau củ',
    ingredients: {
      0: 'đậu phụ',
      1: 'gạo sống',
      2: 'ớt chuông',
      3: 'bông cải xanh',
      4: 'dầu ăn',
      5: 'nước tương',
    },
    steps: {
      0: 'Nấu cơm ~15 phút đến khi mềm.',
      1: 'Ép ráo đậu phụ và cắt khối vuông.',
      2: 'Rán với dầu 5–6 phút đến khi vàng đều.',
      3: 'Thêm rau củ và nước tương, xào thêm 4 phút.',
    },
  },
  mnLentilSoup: {
    name: 'Súp đậu lăng với rau củ',
    ingredients: {
      0: 'đậu lăng đỏ',
      1: 'cà rốt',
      2: 'cần tây',
      3: 'hành tây',
      4: 'dầu ăn',
      5: 'nước',
      6: 'thì là Ai Cập, muối, tiêu',
    },
    steps: {
      0: 'Băm nhỏ cà rốt, cần tây và hành tây.',
      1: 'Xào với dầu và thì là Ai Cập 5 phút cho mềm.',
      2: 'Vo đậu lăng và cho vào cùng nước.',
      3: 'Nấu lửa nhỏ 15 phút đến khi đậu nhừ rồi nêm gia vị.',
    },
  },
  mnChickpeaCurry: {
    name: 'Cà ri đậu gà với cơm',
    ingredients: {
      0: 'đậu gà nấu chín',
      1: 'gạo sống',
      2: 'nước cốt dừa',
      3: 'cà chua',
      4: 'hành tây',
      5: 'bột cà ri, muối',
    },
    steps: {
      0: 'Nấu cơm 15 phút đến khi mềm.',
      1: 'Nấu hành tây băm với một ít nước cốt dừa cho mềm.',
      2: 'Thêm bột cà ri, đậu gà, cà chua và phần nước cốt dừa còn lại.',
      3: 'Om 10 phút, thêm muối và múc lên cơm.',
    },
  },
  mnPaneerSpinach: {
    name: 'Paneer với cải bó xôi và cơm',
    ingredients: {
      0: 'phô mai paneer',
      1: 'cải bó xôi',
      2: 'gạo sống',
      3: 'kem sữa',
      4: 'dầu ăn',
      5: 'garam masala, gừng',
    },
    steps: {
      0: 'Nấu cơm 15 phút đến khi mềm.',
      1: 'Cắt khối phô mai paneer và rán với dầu 3–4 phút đến khi vàng.',
      2: 'Thêm cải bó xôi, gừng và garam masala, nấu đến khi rau mềm.',
      3: 'Khuấy kem sữa vào, đun ấm và dọn ra cùng cơm.',
    },
  },
  mnBurritoBowl: {
    name: 'Cơm Burrito với đậu đen và rau củ',
    ingredients: {
      0: 'đậu đen nấu chín',
      1: 'gạo sống',
      2: 'ngô',
      3: 'cà chua',
      4: 'quả bơ',
      5: 'chanh xanh, rau mùi, muối',
    },
    steps: {
      0: 'Nấu cơm 12 phút và xới tơi bằng nĩa.',
      1: 'Hâm nóng đậu đen cùng ngô 3 phút.',
      2: 'Thái hạt lựu cà chua và quả bơ, trộn với chanh xanh và muối.',
      3: 'Xếp tất cả lên cơm và rắc rau mùi.',
    },
  },
  mnMushroomRisotto: {
    name: 'Cơm risotto nấm',
    ingredients: {
      0: 'gạo arborio',
      1: 'nấm',
      2: 'phô mai parmesan',
      3: 'bơ lạt',
      4: 'hành tây',
      5: 'nước dùng rau củ',
    },
    steps: {
      0: 'Băm hành tây và xào với nửa phần bơ lạt cho mềm.',
      1: 'Thêm nấm thái lát và xào đến khi vàng.',
      2: 'Cho gạo khô vào và rang 1 phút.',
      3: 'Thêm từng muôi nước dùng nóng, khuấy đều, trong ~18 phút.',
      4: 'Trộn phô mai parmesan và phần bơ lạt còn lại, để nghỉ một lát.',
    },
  },
  mnEggplantFeta: {
    name: 'Cà tím nướng với phô mai feta',
    ingredients: {
      0: 'cà tím',
      1: 'cà chua',
      2: 'phô mai feta',
      3: 'dầu ô liu',
      4: 'tỏi, lá oregano',
    },
    steps: {
      0: 'Làm nóng lò ở 200°C.',
      1: 'Thái lát cà tím và cà chua.',
      2: 'Xếp lớp vào khay nướng cùng dầu, tỏi và lá oregano.',
      3: 'Nướng 20 phút; bẻ vụn phô mai feta lên và nướng thêm 5 phút.',
    },
  },
  mnHalloumiSalad: {
    name: 'Salad phô mai halloumi nướng',
    ingredients: {
      0: 'phô mai halloumi',
      1: 'xà lách',
      2: 'dưa chuột',
      3: 'cà chua',
      4: 'dầu ô liu',
      5: 'chanh vàng, bạc hà',
    },
    steps: {
      0: 'Cắt phô mai halloumi thành lát dày khoảng 1 cm.',
      1: 'Nướng mỗi mặt 2 phút đến khi vàng.',
      2: 'Xé xà lách, cắt dưa chuột và cà chua.',
      3: 'Trộn với dầu, chanh vàng và bạc hà rồi đặt phô mai ấm lên trên.',
    },
  },
  snNutMix: {
    name: 'Hạt hỗn hợp',
    ingredients: {
      0: 'các loại hạt (hạnh nhân, óc chó, hạt điều)',
    },
    steps: {
      0: 'Lấy đúng khẩu phần của bạn.',
      1: 'Nếu thích, rang trên chảo khô cho thơm hơn.',
    },
  },
  snCottageCucumber: {
    name: 'Phô mai cottage với dưa chuột',
    ingredients: {
      0: 'phô mai cottage 5%',
      1: 'dưa chuột',
      2: 'thì là',
      3: 'muối, tiêu',
    },
    steps: {
      0: 'Thái dưa chuột hạt lựu.',
      1: 'Trộn vào phô mai cottage.',
      2: 'Nêm thì là, muối và tiêu.',
    },
  },
  snYogurtHoney: {
    name: 'Sữa chua Hy Lạp với mật ong',
    ingredients: {
      0: 'sữa chua Hy Lạp không đường',
      1: 'mật ong nguyên chất',
    },
    steps: {
      0: 'Múc sữa chua ra bát.',
      1: 'Rưới mật ong lên trên.',
    },
  },
  snBoiledEggs: {
    name: 'Trứng luộc',
    ingredients: {
      0: 'trứng',
      1: 'muối',
    },
    steps: {
      0: 'Thả trứng vào nước sôi lăn tăn và luộc 8–9 phút.',
      1: 'Làm nguội dưới vòi nước lạnh.',
      2: 'Bóc vỏ và rắc một chút muối.',
    },
  },
  snCheeseCubes: {
    name: 'Phô mai cắt khối',
    ingredients: {
      0: 'phô mai cứng',
    },
    steps: {
      0: 'Cắt phô mai thành khối 1 cm.',
      1: 'Để bớt lạnh cho vị đậm đà hơn.',
    },
  },
  snCapreseSkewers: {
    name: 'Xiên caprese',
    ingredients: {
      0: 'mozzarella viên nhỏ',
      1: 'cà chua bi',
      2: 'húng quế',
      3: 'dầu ô liu',
    },
    steps: {
      0: 'Để ráo mozzarella và rửa cà chua bi.',
      1: 'Xiên xen kẽ với lá húng quế.',
      2: 'Rưới dầu ô liu.',
    },
  },
  snTunaCucumberBoats: {
    name: 'Thuyền dưa chuột nhân cá ngừ',
    ingredients: {
      0: 'dưa chuột',
      1: 'cá ngừ hộp ngâm nước muối',
      2: 'sữa chua Hy Lạp không đường',
      3: 'phô mai kem',
      4: 'chanh vàng, tiêu',
    },
    steps: {
      0: 'Bổ dọc dưa chuột và nạo bỏ hạt.',
      1: 'Để cá ngừ thật ráo.',
      2: 'Nghiền cá với sữa chua, phô mai kem, chanh vàng và tiêu.',
      3: 'Múc nhân vào các nửa dưa chuột.',
    },
  },
  snHummusVeg: {
    name: 'Sốt hummus với rau củ cắt que',
    ingredients: {
      0: 'sốt hummus',
      1: 'cà rốt',
      2: 'dưa chuột',
      3: 'ớt chuông',
    },
    steps: {
      0: 'Gọt vỏ cà rốt và rửa các loại rau còn lại.',
      1: 'Cắt tất cả thành que dài bằng ngón tay.',
      2: 'Chấm với sốt hummus.',
    },
  },
  snBerriesCream: {
    name: 'Quả mọng với kem đánh bông',
    ingredients: {
      0: 'quả mọng',
      1: 'kem sữa để đánh bông 33%',
      2: 'vani',
    },
    steps: {
      0: 'Đánh bông kem sữa lạnh với vani trong ~2 phút.',
      1: 'Rửa quả mọng và nhẹ nhàng thấm khô.',
      2: 'Múc kem lên quả mọng.',
    },
  },
  snBeefJerky: {
    name: 'Thịt bò khô',
    ingredients: {
      0: 'thịt bò khô',
    },
    steps: {
      0: 'Lấy đúng khẩu phần của bạn. Ngon nhất khi dùng với một ly nước.',
    },
  },
  snEdamame: {
    name: 'Edamame',
    ingredients: {
      0: 'đậu edamame cả vỏ',
      1: 'muối',
    },
    steps: {
      0: 'Luộc đậu 4–5 phút đến khi hạt mềm.',
      1: 'Để ráo và rắc một chút muối.',
      2: 'Bóp lấy hạt để ăn. Bỏ phần vỏ.',
    },
  },
  snBanana: {
    name: 'Chuối',
    ingredients: {
      0: 'chuối',
    },
    steps: {
      0: 'Bóc vỏ và ăn luôn: càng chín càng ngọt.',
    },
  },
  snDarkChocolate: {
    name: 'Sô cô la đen 85%',
    ingredients: {
      0: 'sô cô la đen 85%',
    },
    steps: {
      0: 'Bẻ phần của bạn và để tan từ từ trong miệng.',
    },
  },
  snApplePeanut: {
    name: 'Táo với bơ đậu phộng',
    ingredients: {
      0: 'táo',
      1: 'bơ đậu phộng',
    },
    steps: {
      0: 'Rửa táo và bỏ lõi.',
      1: 'Bổ thành miếng cau.',
      2: 'Chấm táo với bơ đậu phộng.',
    },
  },
  snRiceCakesCottage: {
    name: 'Bánh gạo với phô mai cottage',
    ingredients: {
      0: 'bánh gạo',
      1: 'phô mai cottage không béo',
      2: 'rau thơm',
    },
    steps: {
      0: 'Phết phô mai cottage lên bánh gạo.',
      1: 'Rắc rau thơm băm và ăn khi bánh còn giòn.',
    },
  },
  snApplesauce: {
    name: 'Sốt táo',
    ingredients: {
      0: 'sốt táo không đường',
    },
    steps: {
      0: 'Múc sốt táo ra bát nhỏ.',
      1: 'Thêm một nhúm quế nếu bạn thích.',
    },
  },
  snPineapple: {
    name: 'Dứa cắt miếng',
    ingredients: {
      0: 'dứa tươi',
    },
    steps: {
      0: 'Gọt vỏ, bỏ lõi và cắt phần còn lại thành miếng.',
    },
  },
};
