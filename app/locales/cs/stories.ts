export const stories = {
  1: {
    title: 'Je cukr opravdu škodlivý?',
    slides: {
      1: {
        title: 'Cukr není jed',
        textOne:
          'Tělo pohání glukóza, jednoduchý cukr. Získává ji z ovoce, chleba, rýže a mléka stejně jako z bonbonů.',
        textTwo:
          'Důležité je, kolik cukru jíte, jak často a co je k němu. Lžička v kávě dobrý den nezkazí.',
      },
      2: {
        title: 'Přirozený, nebo přidaný?',
        text: 'Cukr v jablku přichází s vodou a vlákninou, takže se do krve dostává pomalu a zasytí. Cukr v limonádě nepřináší skoro nic dalšího: za minutu vypijete tolik cukru jako v několika jablkách a hlad vám zůstane. Proto lékařům dělá starosti přidaný cukr, a ne ovoce.',
      },
      3: {
        title: 'Kde se skrývá',
        textOne:
          'Kečup, ochucený jogurt, granola, salátový dresink a ledový čaj bývají sladší, než se zdají.',
        textTwo:
          'Čtěte složení. Sirup, med, koncentrát šťávy a většina slov, která končí na „óza“, jsou cukr. Pokud je některé z nich na začátku seznamu, držíte v ruce dezert.',
      },
      4: {
        title: 'Proč chcete víc',
        textOne:
          'Sladké jídlo je rychlá energie a mozek vás odmění, když ho najdete. Bylo to užitečné, dokud sladké znamenalo zralé lesní ovoce. U automatu s čokoládami už je to horší.',
        textTwo:
          'Chutě jsou nejsilnější, když jste unavení, ve stresu nebo jste vynechali jídlo. Spánek a pořádný oběd zmůžou víc než pevná vůle.',
      },
      5: {
        title: 'Sladká rovnováha',
        textOne:
          'Dezert si dejte po jídle, ne samostatně. Postačí vám méně a hladina cukru v krvi bude stoupat mírněji.',
        textTwo:
          'Ubírejte po malých krocích, každý týden trochu méně do kávy. Chuť si zvykne a jednoho dne vám původní množství přijde až moc sladké.',
      },
    },
  },
  2: {
    title: 'Půst: mýty a fakta',
    slides: {
      1: {
        title: 'Mýtus: Budete hladovět',
        textOne:
          'Vydržet přes noc bez jídla zvládá tělo každý den. Právě na to si z jídla odkládá energii.',
        textTwo:
          'Hlad přichází ve vlnách a často sám přejde. Pomůže voda, čaj nebo černá káva. Pokud se vám točí hlava nebo vám není dobře, přestaňte a najezte se.',
      },
      2: {
        title: 'Mýtus: Svaly zmizí',
        textOne:
          'Šestnáctihodinový půst vás o svaly nepřipraví. Tělo nejdřív sáhne po zásobách cukru a tuku.',
        textTwo:
          'Svaly ubývají, když celé týdny jíte příliš málo a skoro se nehýbete. V době jídla si dopřejte dost bílkovin a dál zvedejte, noste a choďte po schodech.',
      },
      3: {
        title: 'Mýtus: Jezte cokoli',
        textOne:
          'Půst určuje dobu jídel, ne jejich obsah. Osm hodin bohatě stačí na celodenní dávku chipsů.',
        textTwo:
          'Pokud půst pomáhá s hmotností, je to tím, že lidé v kratším okně snědí méně. Se zeleninou, bílkovinami a celozrnnými potravinami je to snazší.',
      },
      4: {
        title: 'Mýtus: Delší je lepší',
        text: 'Půst, který dokážete zopakovat, má větší cenu než hrdinský půst, kterého se bojíte. Mnoha lidem vyhovuje dvanáct až šestnáct hodin, z toho polovinu prospí. Velmi dlouhé půsty vás mohou oslabit a skončit nájezdem na ledničku. Zkoušejte je, jen když s tím souhlasí váš lékař.',
      },
      5: {
        title: 'Fakt: Není pro každého',
        textOne:
          'Půst není vhodný pro děti a dospívající, v těhotenství, při kojení ani pro nikoho, kdo měl poruchu příjmu potravy.',
        textTwo:
          'Pokud máte cukrovku nebo užíváte léky s jídlem, poraďte se nejdřív s lékařem. A jestli vám půst nesedí, pravidelná jídla vás k cíli dovedou stejně dobře.',
      },
    },
  },
  3: {
    title: 'Proč jíst s blízkými',
    slides: {
      1: {
        title: 'Víc než jídlo',
        textOne:
          'Společné jídlo je pauza, rozhovor a důvod si sednout. Na tom, co je na talíři, záleží skoro až potom.',
        textTwo:
          'Není potřeba hostina. Polévka a chleba s někým, koho máte rádi, udělají hezký večer a nikdo si nebude pamatovat, jestli k sobě ladily ubrousky.',
      },
      2: {
        title: 'Zpomalíte',
        text: 'Povídat si a zároveň hltat večeři je těžké. Mezi dvěma příběhy vidlička odpočívá a žaludek dostane čas říct mozku, že už má dost. Chvíli to trvá a talíř snědený o samotě před obrazovkou bývá do té doby často prázdný.',
      },
      3: {
        title: 'Lépe vaříte',
        textOne:
          'Málokdo peče celý plech zeleniny jen pro sebe. Pro dva nebo čtyři to najednou dává smysl.',
        textTwo:
          'Podělte se i o práci. Jeden krájí, druhý míchá, třetí prostírá. Odkoukáte od sebe triky a možná zbude i na zítřejší oběd.',
      },
      4: {
        title: 'Děti se dívají',
        textOne:
          'Děti se učí jíst tím, že sledují ostatní. Rodič, kterému chutná brokolice, přesvědčí víc než jakákoli řeč o ní.',
        textTwo:
          'Nechte je, ať si naberou samy a rozhodnou, kolik chtějí. Nové jídlo často potřebuje hodně pokusů, tak ho nabízejte dál, bez nátlaku.',
      },
      5: {
        title: 'Telefony nezveme',
        text: 'Odložte telefony do jiné místnosti nebo je aspoň otočte displejem dolů. Pár minut je to zvláštní a pak se rozproudí řeč. Pokud chcete jídlo zapsat, vyfoťte ho, než si sednete. Všechno ostatní počká, až budou talíře prázdné.',
      },
      6: {
        title: 'Začněte jedním jídlem',
        textOne:
          'Pokud se vaše dny neshodují, vyberte si jedno pevné jídlo v týdnu. Nedělní snídaně se počítá stejně jako večeře.',
        textTwo:
          'Žijete sami? Pozvěte souseda, naobědvejte se s kolegyní nebo zavolejte příteli, zatímco oba vaříte. Společnost se dá naplánovat stejně jako nákup.',
      },
    },
  },
  4: {
    title: 'Jak vybrat chytrou svačinu?',
    slides: {
      1: {
        title: 'Máte hlad?',
        textOne:
          'Než otevřete skříňku, zeptejte se sami sebe, jestli byste si teď dali obyčejné jablko. Pokud ano, máte hlad.',
        textTwo:
          'Pokud pomůže jedině sušenka, možná jste unavení, znudění nebo máte žízeň. Dejte si sklenici vody a pár minut na čerstvém vzduchu a pak uvidíte.',
      },
      2: {
        title: 'Myslete ve dvojicích',
        textOne:
          'Dobrá svačina má dvě části: něco s vlákninou a něco s bílkovinami nebo tukem. Společně vás udrží až do večeře.',
        textTwo:
          'Zkuste jablko a arašídové máslo, mrkev a hummus, lesní ovoce a jogurt nebo krekry a sýr. Každou máte hotovou asi za minutu.',
      },
      3: {
        title: 'Hlídejte si porci',
        textOne:
          'Ořechy jsou výborné jídlo a velmi snadno se to s nimi přežene. Malá hrst je svačina, půl sáčku už je hlavní jídlo.',
        textTwo:
          'Dejte si porci do misky a balení ukliďte. Vychutnáte si ji víc než ze sáčku, protože si všimnete, že jíte.',
      },
      4: {
        title: 'Nenechte se zmást',
        textOne:
          'Mnohé tyčinky, smoothie a zeleninové chipsy vypadají zdravě, a přitom mají blízko k bonbonům. Přední strana obalu je reklama.',
        textTwo:
          'Otočte ho. Krátký seznam složek, jaké najdete v kuchyni, je dobré znamení. Stejně tak víc vlákniny a bílkovin než cukru.',
      },
      5: {
        title: 'Mějte ji po ruce',
        textOne:
          'Jíme to, co uvidíme jako první. Ovoce dejte na stůl a nakrájenou zeleninu dopředu do lednice. Sušenky můžou bydlet v nejvyšší polici.',
        textTwo:
          'Na dlouhé dny si vezměte něco s sebou, třeba ořechy, banán nebo vařené vejce. Vyjde to levněji než v pekárně a dobrou volbu už máte za sebou.',
      },
    },
  },
  5: {
    title: 'Jak šetrně ukončit půst',
    slides: {
      1: {
        title: 'Pomalu',
        textOne:
          'Po mnoha hodinách bez jídla by žaludek rád začal v klidu. Začněte sklenicí vody a malou porcí.',
        textTwo:
          'Jezte pomalu a pár minut počkejte, než si přidáte. Možná zjistíte, že potřebujete mnohem méně, než si myslí vaše hladové oči.',
      },
      2: {
        title: 'Dobrá první sousta',
        text: 'Vyberte si něco jemného a jednoduchého: jogurt s lesním ovocem, míchaná vejce, ovesnou kaši, zeleninovou polévku nebo banán s pár ořechy. Snadno se tráví a přinesou trochu bílkovin nebo vlákniny. Pořádné jídlo může přijít za hodinu, až se chuť k jídlu uklidní.',
      },
      3: {
        title: 'Co může počkat',
        textOne:
          'Smažená jídla, pálivé koření a velké hromady syrové zeleniny vám můžou na prázdný žaludek způsobit křeče.',
        textTwo:
          'Po sladkostech a džusu hladina cukru v krvi vyskočí, zase klesne a brzy budete mít znovu hlad. I alkohol zabere silněji, nechte si ho proto na později, nebo ho vynechte.',
      },
      4: {
        title: 'Naplánujte si to předem',
        text: 'Nejhorší chvíle na rozhodování, co jíst, je ta, kdy už můžete. První jídlo si připravte, dokud jste ještě v klidu: večer namočte ovesné vločky, uvařte pár vajec nebo zmrazte polévku po porcích. Konec půstu pak bude potěšení, a ne nouzový stav.',
      },
      5: {
        title: 'Další jídla',
        textOne:
          'Hodiny bez jídla nemusíte dohánět. Jezte běžná jídla, dokud se nebudete cítit příjemně sytí.',
        textTwo:
          'Půlku talíře naplňte zeleninou a přidejte bílkoviny, celozrnné potraviny a trochu oleje. Lépe se vyspíte a další půst se vám začne snáz.',
      },
    },
  },
  6: {
    title: 'Dobrým jídlem k sebevědomí',
    slides: {
      1: {
        title: 'Jídlo není zkouška',
        textOne:
          'Nejste dobří proto, že jste si dali salát, ani špatní proto, že jste si dali hranolky. Jídlo si o vás nic nemyslí.',
        textTwo:
          'Lidem, kteří odloží výčitky, se často jí zdravě snáz. Nemají se proti čemu bouřit ani co napravovat.',
      },
      2: {
        title: 'Jak jídlo zvedá náladu',
        textOne:
          'Mozek potřebuje stálý přísun energie. Pravidelná jídla vás ušetří roztřesené a podrážděné hodiny před večeří.',
        textTwo:
          'Ryby, ořechy, luštěniny a listová zelenina přinášejí to, z čeho se staví mozek a nervy.',
        textThree: 'A uvařit si pořádnou večeři jen pro sebe znamená, že vám na sobě záleží.',
      },
      3: {
        title: 'Malé sliby se počítají',
        textOne:
          'Sebevědomí roste, když dodržíte slovo, které jste si dali. Slibujte si proto to, co splníte i ve špatný den.',
        textTwo:
          '„Zelenina ke každé večeři“ postačí. „Už nikdy čokoláda“ ne. Každý malý slib, který dodržíte, usnadní ten další.',
      },
      4: {
        title: 'Pozor na slova',
        textOne: 'Poslouchejte, jak se sebou mluvíte po velkém jídle. Řekli byste to příteli?',
        textTwo:
          'Místo rozsudků zkuste holá fakta. S větou „Bylo toho víc, než je třeba, a mám za sebou stresující den“ se dá pracovat. „Nemám žádnou disciplínu“ ani není pravda.',
      },
      5: {
        title: 'Vaše vlastní měřítko',
        textOne:
          'Postavy na sociálních sítích jsou naaranžované, nasvícené a upravené. Srovnávat se s nimi je hra, ve které nevyhraje nikdo.',
        textTwo:
          'Srovnávejte se s tím, jací jste byli před měsícem. Spíte lépe? Připadají vám schody kratší? I to jsou výsledky a žádná váha je neukáže.',
      },
      6: {
        title: 'Buďte na své straně',
        textOne: 'Přijdou dny, kdy nic nepůjde podle plánu. Patří ke každé změně, která vydrží.',
        textTwo:
          'Další jídlo snězte, jako by se nic nestalo. Pokud vám myšlenky na jídlo nebo na vaše tělo zabírají velkou část dne, promluvte si s někým, komu věříte, nebo s lékařem. I to je síla.',
      },
    },
  },
  7: {
    title: 'Jak zdravě nakupovat potraviny',
    slides: {
      1: {
        title: 'Nejdřív jíst, pak nakoupit',
        textOne:
          'Prázdný žaludek plní košík. Když máte hlad, všechno vypadá jako dobrý nápad, hlavně to, co se dá sníst už v autě.',
        textTwo:
          'Před odchodem si dejte něco malého. Je to nejlevnější způsob, jak přinést domů méně sušenek, a nestojí žádnou vůli.',
      },
      2: {
        title: 'Napište si seznam',
        textOne:
          'Naplánujte tři nebo čtyři večeře, podívejte se, co už máte v lednici, a zbytek si zapište. Seznam bude myslet za vás.',
        textTwo:
          'Jeden večer nechte volný na zbytky. Vyhodíte méně a potěší vás to v den, kdy všechno trvá déle.',
      },
      3: {
        title: 'Začněte zeleninou',
        textOne:
          'Zamiřte nejdřív k ovoci a zelenině a naplňte tam pořádnou část košíku. Co má zrovna sezonu, chutná nejlépe a stojí méně.',
        textTwo:
          'Vyberte si jednu věc, kterou kupujete zřídka. Hlíza fenyklu nebo sáček čočky dokáže unavený jídelníček vrátit k životu.',
      },
      4: {
        title: 'Mražené je v pořádku',
        textOne:
          'Mražená zelenina se sklízí zralá a krátce nato se zmrazí, takže si uchová většinu vitaminů. A trpělivě čeká, až ji budete potřebovat.',
        textTwo:
          'Totéž platí pro fazole, rajčata a ryby v konzervě. Vybírejte ty bez přidaného cukru a s malým množstvím soli.',
      },
      5: {
        title: 'Čtěte zadní stranu',
        textOne:
          'Složky jsou seřazené podle hmotnosti, největší množství je první. První tři vám řeknou většinu toho, co potřebujete vědět.',
        textTwo:
          'Když chcete porovnat dva výrobky, podívejte se na hodnoty na 100 gramů. Porce uvedené na obalu bývají menší než ty skutečné.',
      },
      6: {
        title: 'Usnadněte si to doma',
        textOne:
          'Co v kuchyni nemáte, to na vás v noci nezavolá. Pokud zmrzlině těžko odoláváte, kupte si jednu, až na ni budete mít chuť.',
        textTwo:
          'Hned po návratu umyjte a nakrájejte trochu zeleniny. Deset minut teď a zdravá volba bude celý týden ta nejrychlejší.',
      },
    },
  },
  8: {
    title: 'Vynechat snídani, nebo večeři?',
    slides: {
      1: {
        title: 'Krátká odpověď',
        text: 'Vynechte to jídlo, které vám bude chybět méně. U šestnáctihodinového půstu obvykle musí jedno hlavní jídlo vypadnout a fungovat můžou obě možnosti. Nakonec rozhodne vaše chuť k jídlu, práce a lidé, se kterými rádi jíte. Plán, který se hodí k vašemu životu, budete dodržovat i za měsíc.',
      },
      2: {
        title: 'Bez snídaně',
        textOne:
          'Hodí se, pokud ráno nikdy nemáte hlad. Káva nebo čaj bez mléka a cukru vás přenesou k pozdnímu prvnímu jídlu.',
        textTwo:
          'Večeře s rodinou nebo přáteli vám zůstane. Jen dbejte na to, aby byl oběd pořádné jídlo, jinak se večer může změnit v jedno dlouhé mlsání.',
      },
      3: {
        title: 'Bez večeře',
        textOne:
          'Hodí se pro ranní ptáčata, která se budí hladová. Jíte, když jste aktivní, a spát jdete s lehkým žaludkem.',
        textTwo:
          'Tělo si dřív během dne i o něco lépe poradí se sacharidy. Těžká je společenská stránka, protože většina pozvání bývá na večer.',
      },
      4: {
        title: 'Řiďte se svým dnem',
        textOne:
          'Cvičíte ráno? Pak vám přijde vhod snídaně po tréninku. Pracujete dlouho do večera? Pak bude brzké poslední jídlo boj.',
        textTwo:
          'Zkoušejte jeden způsob týden nebo dva a zapisujte si, jak spíte, pracujete a jak se cítíte. Pak zkuste druhý. Vlastní poznámky jsou lepší než jakékoli pravidlo.',
      },
      5: {
        title: 'Nevynechat nic? I to jde',
        text: 'Abyste zhubli, nemusíte nic vynechávat. Tři menší jídla denně můžou vést ke stejnému výsledku a mnoha lidem se s nimi žije snáz. Pokud kvůli vynechanému jídlu myslíte celý den na jídlo, je to dobrý důvod zvolit si jinou cestu.',
      },
      6: {
        title: 'Jak na to',
        textOne:
          'Jezte každý den zhruba ve stejnou dobu, i o víkendu. Hlad se nový rozvrh naučí asi za týden.',
        textTwo:
          'Do jídel, která zůstala, dejte bílkoviny a zeleninu, protože teď mají víc práce. A pijte dost, žízeň se ráda tváří jako hlad.',
      },
    },
  },
  9: {
    title: 'Je dobré pít při jídle?',
    slides: {
      1: {
        title: 'Staré varování',
        textOne:
          'Možná jste slyšeli, že voda u stolu ředí žaludeční šťávy a kazí trávení. Zní to logicky.',
        textTwo:
          'Žaludek ale není sklenice s pevně danou směsí. Vytvoří tolik kyseliny, kolik jídlo potřebuje, a nápoj mu v práci nezabrání.',
      },
      2: {
        title: 'Co dělá voda',
        text: 'Voda jídlo změkčí a pomůže mu na cestě. Vytváří taky pauzy: doušek mezi sousty vás zpomalí a dřív si všimnete, že jste sytí. Pokud jíte hodně vlákniny, potřebujete vodu ještě víc, protože vláknina může dělat svou práci, jen když má co nasát.',
      },
      3: {
        title: 'Před jídlem',
        textOne:
          'Sklenice vody krátce před jídlem může zmírnit největší hlad. Někteří lidé pak snědí o něco méně.',
        textTwo:
          'Je to jednoduchý trik, který většině z nás neuškodí. Pokud vás hodně tekutin najednou nafukuje, pijte po malých doušcích a rozdělte je na celý den.',
      },
      4: {
        title: 'Pozor na kalorie',
        textOne:
          'Džus, limonáda, pivo a slazená káva přinášejí kalorie, které skoro nezasytí. Dvě sklenice k večeři se můžou vyrovnat další porci.',
        textTwo:
          'Ať je vaším každodenním nápojem voda a ostatní berte jako to, čím jsou. Pokud vás čistá voda nudí, pomůže citron, máta nebo okurka.',
      },
      5: {
        title: 'Káva a čaj',
        textOne:
          'Káva a černý nebo zelený čaj ztěžují tělu vstřebávání železa z rostlin. Důležité je to tehdy, když máte železa málo.',
        textTwo:
          'Dejte si je radši asi hodinu po jídle. Trocha pomerančového džusu nebo paprika k čočce udělají opak a vstřebávání železa podpoří.',
      },
      6: {
        title: 'Tak tedy na zdraví!',
        text: 'Pijte při jídle, pokud vám to vyhovuje, a nepijte, pokud ne. Žízeň je většinou dobrý rádce. V horkých dnech, při cvičení a s přibývajícím věkem se napijte trochu dřív, než žízeň pocítíte. Pokud vám lékař určil limit, platí ten jeho.',
      },
    },
  },
  10: {
    title: 'Co dělá půst s tělem a myslí',
    slides: {
      1: {
        title: 'První hodiny',
        textOne:
          'Po jídle tělo žije z toho, co jste právě snědli, a zbytek si odkládá. Hladina inzulinu, hormonu, který ukládání řídí, je vysoká.',
        textTwo:
          'O několik hodin později klesne a otevře se cesta k vašim zásobám. Moc z toho nepoznáte, snad jen kručení v žaludku.',
      },
      2: {
        title: 'Velké přepnutí',
        textOne:
          'Když dochází cukr uložený v játrech, tělo spaluje víc tuku. U mnoha lidí to začíná asi po dvanácti hodinách.',
        textTwo:
          'Část tuku se změní na ketony, které může mozek využít jako palivo. Jak brzy se to stane, závisí na posledním jídle a na tom, kolik se hýbete.',
      },
      3: {
        title: 'Čas na úklid',
        textOne:
          'Buňky rozebírají opotřebované části a znovu je použijí. Zdá se, že půst tento úklid podporuje, aspoň u zvířat.',
        textTwo:
          'Kolik denní půst přináší lidem, se zatím zkoumá. Je to hezká myšlenka, ale ne důvod hladovět déle, než je vám příjemné.',
      },
      4: {
        title: 'Jasnější hlava?',
        textOne:
          'Někteří lidé se během půstu cítí bdělí a soustředění. Jiné bolí hlava a snadno je něco podráždí, hlavně v prvním týdnu.',
        textTwo:
          'Obojí je časté. Pijte dost, a pokud to nepřejde, zvolte si kratší půst. Pokud se třesete, je vám na omdlení nebo jste zmatení, půst přerušte a hned snězte něco sladkého.',
      },
      5: {
        title: 'Klidnější chuť k jídlu',
        textOne:
          'Pevná doba jídla ukončí věčnou otázku, jestli si dát ještě něco malého. Pro mnohé je to na tom to nejlepší.',
        textTwo:
          'Naučíte se i to, že hlad není poplach. Přijde, odejde a vy se můžete rozhodnout, co s ním. Pomáhá to i ve dnech bez půstu.',
      },
    },
  },
};
