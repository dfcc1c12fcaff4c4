export const stories = {
  1: {
    title: 'Czy cukier naprawdę szkodzi?',
    slides: {
      1: {
        title: 'Cukier to nie trucizna',
        textOne:
          'Twoje ciało działa na glukozie, czyli cukrze prostym. Wytwarza ją z owoców, pieczywa, ryżu i mleka tak samo jak ze słodyczy.',
        textTwo:
          'Ważne jest, ile go jesz, jak często i z czym. Łyżeczka w kawie nie zepsuje dobrego dnia.',
      },
      2: {
        title: 'Naturalny czy dodany?',
        text: 'Cukrowi w jabłku towarzyszą woda i błonnik, dlatego trafia do krwi powoli i syci. Cukier w napoju gazowanym przychodzi prawie sam: w minutę można wypić tyle cukru, ile jest w kilku jabłkach, i nadal czuć głód. Dlatego lekarzy martwi cukier dodany, a nie owoce.',
      },
      3: {
        title: 'Gdzie się ukrywa',
        textOne:
          'Keczup, jogurt smakowy, granola, sos do sałatki i mrożona herbata są często słodsze, niż się wydaje.',
        textTwo:
          'Czytaj listę składników. Syrop, miód, zagęszczony sok i większość słów z końcówką „-oza” to cukier. Jeśli któryś stoi blisko początku, trzymasz w ręku deser.',
      },
      4: {
        title: 'Dlaczego chcesz więcej',
        textOne:
          'Słodkie to szybka energia, a mózg nagradza cię za jej znalezienie. Przydawało się to, gdy słodkie były dojrzałe jagody. Przy automacie z batonami przydaje się mniej.',
        textTwo:
          'Zachcianki są najsilniejsze, gdy dokucza ci zmęczenie lub stres albo gdy wypadł ci posiłek. Sen i porządny obiad pomagają bardziej niż silna wola.',
      },
      5: {
        title: 'Słodka równowaga',
        textOne:
          'Jedz deser po posiłku, a nie zamiast niego. Wystarczy ci mniej, a cukier we krwi wzrośnie łagodniej.',
        textTwo:
          'Ograniczaj małymi krokami, co tydzień trochę mniej w kawie. Smak się przyzwyczaja i pewnego dnia dawna ilość wyda się o wiele za słodka.',
      },
    },
  },
  2: {
    title: 'Post: mity i to, co jest prawdą',
    slides: {
      1: {
        title: 'Mit: grozi ci głód',
        textOne:
          'Nocna przerwa od jedzenia to coś, co ciało robi codziennie. Właśnie po to odkłada energię z posiłków.',
        textTwo:
          'Głód przychodzi falami i często sam mija. Pomogą woda, herbata lub czarna kawa. Jeśli zakręci ci się w głowie albo poczujesz się źle, przerwij post i zjedz.',
      },
      2: {
        title: 'Mit: mięśnie znikają',
        textOne:
          'Szesnaście godzin postu nie odbierze ci mięśni. Ciało najpierw sięga po zapasy cukru i tłuszczu.',
        textTwo:
          'Mięśni ubywa, gdy tygodniami jesz za mało i prawie się nie ruszasz. W porze jedzenia zadbaj o białko, a poza tym dźwigaj, noś i wchodź po schodach.',
      },
      3: {
        title: 'Mit: można jeść wszystko',
        textOne:
          'Post wyznacza porę posiłków, a nie to, co w nich jest. Osiem godzin wystarczy, żeby zjeść chipsy na cały dzień.',
        textTwo:
          'Jeśli post pomaga schudnąć, to dlatego, że w krótszym oknie je się mniej. Ułatwiają to warzywa, białko i pełne ziarno.',
      },
      4: {
        title: 'Mit: dłużej znaczy lepiej',
        text: 'Post, który możesz powtórzyć, jest wart więcej niż heroiczny, którego się boisz. Wiele osób dobrze się czuje przy dwunastu do szesnastu godzinach, z czego połowę przesypia. Bardzo długi post może osłabić i skończyć się napadem na lodówkę. Próbuj go tylko za zgodą lekarza.',
      },
      5: {
        title: 'Fakt: nie dla każdego',
        textOne:
          'Post nie jest dla dzieci i nastolatków, w ciąży i podczas karmienia piersią ani dla osób, które mają lub miały zaburzenia odżywiania.',
        textTwo:
          'Jeśli masz cukrzycę lub bierzesz leki do posiłków, najpierw zapytaj lekarza. A jeśli post ci nie odpowiada, regularne posiłki zaprowadzą cię do celu równie dobrze.',
      },
    },
  },
  3: {
    title: 'Dlaczego warto jeść z bliskimi',
    slides: {
      1: {
        title: 'Więcej niż jedzenie',
        textOne:
          'Wspólny posiłek to przerwa, rozmowa i powód, żeby usiąść. To, co na talerzu, jest niemal na drugim miejscu.',
        textTwo:
          'Nie trzeba uczty. Zupa i chleb z kimś, kogo lubisz, to udany wieczór, a nikt nie będzie pamiętał, czy serwetki pasowały.',
      },
      2: {
        title: 'Jesz wolniej',
        text: 'Trudno jednocześnie rozmawiać i połykać kolację. Między jedną opowieścią a drugą widelec odpoczywa, a żołądek ma czas powiedzieć mózgowi, że już wystarczy. To trwa chwilę, a talerz opróżniany samotnie przed ekranem często jest do tego czasu pusty.',
      },
      3: {
        title: 'Gotujesz lepiej',
        textOne:
          'Mało kto piecze całą blachę warzyw tylko dla siebie. Dla dwóch lub czterech osób nagle ma to sens.',
        textTwo:
          'Podzielcie się też pracą. Jedna osoba kroi, druga miesza, trzecia nakrywa do stołu. Podpatrzycie swoje sztuczki, a może zostanie coś na jutrzejszy obiad.',
      },
      4: {
        title: 'Dzieci patrzą',
        textOne:
          'Dzieci uczą się jeść, obserwując innych. Rodzic, któremu smakuje brokuł, przekonuje bardziej niż każda przemowa na jego temat.',
        textTwo:
          'Niech same nakładają i decydują, ile chcą. Nowe potrawy często wymagają wielu prób, więc podawaj je dalej, bez nacisku.',
      },
      5: {
        title: 'Telefony nieproszone',
        text: 'Odłóżcie telefony do innego pokoju albo przynajmniej ekranem w dół. Przez kilka minut jest dziwnie, a potem zaczyna się rozmowa. Jeśli chcesz zapisać posiłek, zrób zdjęcie, zanim usiądziesz. Cała reszta może poczekać, aż talerze będą puste.',
      },
      6: {
        title: 'Zacznij od jednego posiłku',
        textOne:
          'Jeśli wasze dni się rozmijają, wybierzcie jeden stały posiłek w tygodniu. Niedzielne śniadanie liczy się tak samo jak kolacja.',
        textTwo:
          'Mieszkasz w pojedynkę? Zaproś sąsiada, zjedz obiad z kimś z pracy albo zadzwoń do znajomych, gdy każde z was gotuje. Towarzystwo to kwestia planowania, tak jak zakupy.',
      },
    },
  },
  4: {
    title: 'Jak wybrać mądrą przekąskę?',
    slides: {
      1: {
        title: 'Czy to głód?',
        textOne:
          'Zanim otworzysz szafkę, zapytaj siebie, czy masz teraz ochotę na zwykłe jabłko. Jeśli tak, to głód.',
        textTwo:
          'Jeśli wchodzi w grę tylko ciastko, może to być zmęczenie, nuda albo pragnienie. Wypij szklankę wody, wyjdź na kilka minut na powietrze i sprawdź, jak się czujesz.',
      },
      2: {
        title: 'Myśl parami',
        textOne:
          'Dobra przekąska ma dwie części: coś z błonnikiem i coś z białkiem lub tłuszczem. Razem wystarczą ci do kolacji.',
        textTwo:
          'Spróbuj jabłka z masłem orzechowym, marchewki z hummusem, owoców jagodowych z jogurtem albo krakersów z serem. Każda z nich zajmuje około minuty.',
      },
      3: {
        title: 'Pilnuj porcji',
        textOne:
          'Orzechy to świetne jedzenie i bardzo łatwo z nimi przesadzić. Mała garść to przekąska, pół torebki to posiłek.',
        textTwo:
          'Wsyp porcję do miseczki, a opakowanie schowaj. Będzie smakować lepiej niż prosto z torebki, bo zauważysz, że jesz.',
      },
      4: {
        title: 'Nie daj się nabrać',
        textOne:
          'Wiele batonów, smoothie i chipsów warzywnych wygląda zdrowo, a niewiele różni się od słodyczy. Przód opakowania to reklama.',
        textTwo:
          'Odwróć je. Krótka lista składników, które znasz z kuchni, to dobry znak. Tak samo więcej błonnika i białka niż cukru.',
      },
      5: {
        title: 'Miej to pod ręką',
        textOne:
          'Jemy to, co widzimy najpierw. Połóż owoce na stole, a pokrojone warzywa z przodu lodówki. Ciastka mogą mieszkać na najwyższej półce.',
        textTwo:
          'Na długie dni zabierz coś ze sobą, na przykład orzechy, banana lub jajko na twardo. To tańsze niż piekarnia, a dobry wybór masz już za sobą.',
      },
    },
  },
  5: {
    title: 'Jak łagodnie zakończyć post',
    slides: {
      1: {
        title: 'Bez pośpiechu',
        textOne:
          'Po wielu godzinach bez jedzenia żołądek lubi spokojny początek. Zacznij od szklanki wody i małej porcji.',
        textTwo:
          'Jedz powoli i odczekaj kilka minut, zanim nałożysz więcej. Może się okazać, że potrzebujesz znacznie mniej, niż podpowiadają głodne oczy.',
      },
      2: {
        title: 'Dobre pierwsze kęsy',
        text: 'Wybierz coś miękkiego i prostego: jogurt z owocami jagodowymi, jajecznicę, owsiankę, zupę warzywną albo banana z kilkoma orzechami. Są lekkostrawne i mają trochę białka lub błonnika. Prawdziwy posiłek może przyjść godzinę później, gdy apetyt się uspokoi.',
      },
      3: {
        title: 'Co może poczekać',
        textOne:
          'Smażone potrawy, ostre przyprawy i góry surowych warzyw mogą na pusty żołądek wywołać skurcze.',
        textTwo:
          'Po słodyczach i soku cukier we krwi skacze i znów spada, a głód szybko wraca. Alkohol też działa mocniej, więc zostaw go na później albo zrezygnuj z niego.',
      },
      4: {
        title: 'Zaplanuj to wcześniej',
        text: 'Najgorszy moment na decyzję, co zjeść, to chwila, gdy już wolno. Przygotuj pierwszy posiłek, póki czujesz spokój: namocz wieczorem płatki, ugotuj kilka jajek albo zamroź zupę w porcjach. Wtedy koniec postu jest przyjemnością, a nie akcją ratunkową.',
      },
      5: {
        title: 'Kolejne posiłki',
        textOne:
          'Nie musisz nadrabiać godzin bez jedzenia. Jedz normalne posiłki do przyjemnej sytości.',
        textTwo:
          'Zapełnij pół talerza warzywami, dodaj białko, pełne ziarno i odrobinę oliwy. Będziesz lepiej spać, a następny post zacznie się łatwiej.',
      },
    },
  },
  6: {
    title: 'Jedz dobrze i wzmocnij samoocenę',
    slides: {
      1: {
        title: 'Jedzenie to nie egzamin',
        textOne:
          'Sałatka nie czyni cię dobrym człowiekiem, a frytki złym. Jedzenie nie ma o tobie zdania.',
        textTwo:
          'Kto porzuca poczucie winy, często łatwiej je zdrowo. Nie ma się przeciw czemu buntować ani czego odpokutować.',
      },
      2: {
        title: 'Jak jedzenie poprawia nastrój',
        textOne:
          'Mózg potrzebuje stałego dopływu energii. Regularne posiłki oszczędzą ci tej roztrzęsionej, drażliwej godziny przed kolacją.',
        textTwo:
          'Ryby, orzechy, fasola i zielone warzywa liściaste dostarczają tego, z czego zbudowane są mózg i nerwy.',
        textThree:
          'A porządna kolacja ugotowana tylko dla siebie mówi, że warto się dla ciebie postarać.',
      },
      3: {
        title: 'Małe obietnice się liczą',
        textOne:
          'Pewność siebie rośnie, gdy dotrzymujesz słowa danego sobie. Składaj więc obietnice, których dotrzymasz i w gorszy dzień.',
        textTwo:
          '„Warzywo do każdej kolacji” wystarczy. „Nigdy więcej czekolady” nie zadziała. Każda dotrzymana mała obietnica ułatwia następną.',
      },
      4: {
        title: 'Uważaj na słowa',
        textOne:
          'Posłuchaj, jak mówisz do siebie po dużym posiłku. Czy przyjaciel usłyszałby od ciebie to samo?',
        textTwo:
          'Zamiast wyroków spróbuj zwykłych faktów. „To było więcej, niż potrzebuję, i to był stres” — z tym da się coś zrobić. „Brak mi dyscypliny” nie jest nawet prawdą.',
      },
      5: {
        title: 'Własna miara',
        textOne:
          'Ciała w twoim telefonie są upozowane, oświetlone i wyretuszowane. Porównywanie się z nimi to gra, której nikt nie wygrywa.',
        textTwo:
          'Porównaj się ze sobą sprzed miesiąca. Śpisz lepiej? Schody wydają się krótsze? To też są efekty, a żadna waga ich nie pokaże.',
      },
      6: {
        title: 'Stań po swojej stronie',
        textOne:
          'Będą dni, w których nic nie pójdzie zgodnie z planem. Należą do każdej trwałej zmiany.',
        textTwo:
          'Zjedz następny posiłek, jakby nic się nie stało. Jeśli myśli o jedzeniu lub ciele zajmują ci dużą część dnia, porozmawiaj z kimś zaufanym albo z lekarzem. To też jest siła.',
      },
    },
  },
  7: {
    title: 'Jak robić zdrowe zakupy',
    slides: {
      1: {
        title: 'Najpierw jedzenie, potem sklep',
        textOne:
          'Pusty żołądek zapełnia wózek. Gdy dokucza głód, wszystko wygląda na dobry pomysł, a najbardziej to, co można zjeść już w samochodzie.',
        textTwo:
          'Zjedz coś małego przed wyjściem. To najtańszy sposób, żeby przynieść do domu mniej ciastek, i nie wymaga silnej woli.',
      },
      2: {
        title: 'Zrób listę',
        textOne:
          'Zaplanuj trzy lub cztery kolacje, sprawdź, co już jest w lodówce, i zapisz resztę. Lista myśli za ciebie.',
        textTwo:
          'Zostaw jeden wieczór na resztki. Mniej wyrzucisz, a w dniu, gdy wszystko trwa dłużej, będzie jak znalazł.',
      },
      3: {
        title: 'Zacznij od warzyw',
        textOne:
          'Zacznij od działu z owocami i warzywami i zapełnij tam sporą część wózka. To, na co jest sezon, smakuje najlepiej i kosztuje mniej.',
        textTwo:
          'Wybierz jedną rzecz, którą rzadko kupujesz. Bulwa kopru włoskiego albo paczka soczewicy potrafi ożywić nudne menu.',
      },
      4: {
        title: 'Mrożone też jest dobre',
        textOne:
          'Warzywa na mrożonki zbiera się dojrzałe i wkrótce potem zamraża, więc zachowują większość witamin. I cierpliwie czekają, aż ich potrzebujesz.',
        textTwo:
          'To samo dotyczy fasoli, pomidorów i ryb w puszkach. Wybieraj te bez dodatku cukru i z małą ilością soli.',
      },
      5: {
        title: 'Czytaj tył opakowania',
        textOne:
          'Składniki są podane według wagi, od największej ilości. Pierwsze trzy mówią prawie wszystko, co trzeba wiedzieć.',
        textTwo:
          'Aby porównać dwa produkty, spójrz na wartości na 100 gramów. Porcje podane na opakowaniu bywają mniejsze niż czyjakolwiek prawdziwa porcja.',
      },
      6: {
        title: 'Ułatw sobie w domu',
        textOne:
          'Czego nie ma w kuchni, to nie woła cię w nocy. Jeśli trudno ci się oprzeć lodom, kup jednego, gdy masz ochotę.',
        textTwo:
          'Umyj i pokrój trochę warzyw zaraz po powrocie. Dziesięć minut teraz, a zdrowy wybór będzie przez cały tydzień tym najszybszym.',
      },
    },
  },
  8: {
    title: 'Pominąć śniadanie czy kolację?',
    slides: {
      1: {
        title: 'Krótka odpowiedź',
        text: 'Pomiń ten posiłek, którego mniej ci będzie brakować. Przy szesnastu godzinach postu jeden główny posiłek zwykle musi wypaść i oba sposoby mogą działać. W końcu decydują apetyt, praca i ludzie, z którymi lubisz jeść. Plan, który pasuje do twojego życia, to taki, którego będziesz się trzymać i za miesiąc.',
      },
      2: {
        title: 'Bez śniadania',
        textOne:
          'To dla ciebie, jeśli rano nigdy nie czujesz głodu. Kawa lub herbata bez mleka i cukru doprowadzi cię do późnego pierwszego posiłku.',
        textTwo:
          'Zostaje ci kolacja z rodziną lub przyjaciółmi. Zadbaj tylko, żeby obiad był prawdziwym posiłkiem, bo inaczej wieczór może się zmienić w jedną długą przekąskę.',
      },
      3: {
        title: 'Bez kolacji',
        textOne:
          'To dla rannych ptaszków, które budzą się głodne. Jesz wtedy, gdy masz dużo ruchu, i kładziesz się spać z lekkim żołądkiem.',
        textTwo:
          'Wcześniej w ciągu dnia ciało trochę lepiej radzi sobie też z węglowodanami. Trudniej jest towarzysko, bo większość zaproszeń przypada na wieczór.',
      },
      4: {
        title: 'Posłuchaj swojego dnia',
        textOne:
          'Trenujesz rano? Wtedy śniadanie po treningu dobrze ci zrobi. Pracujesz do późna? Wtedy z wczesnym ostatnim posiłkiem będzie trudno.',
        textTwo:
          'Wypróbuj jeden sposób przez tydzień lub dwa i notuj, jak śpisz, pracujesz i się czujesz. Potem wypróbuj drugi. Własne notatki są lepsze niż każda reguła.',
      },
      5: {
        title: 'Można nie pomijać',
        text: 'Żeby schudnąć, nie musisz niczego pomijać. Trzy mniejsze posiłki dziennie mogą dać ten sam efekt, a wielu osobom łatwiej z nimi żyć. Jeśli przez pominięty posiłek myślisz cały dzień o jedzeniu, to dobry powód, żeby wybrać inną drogę.',
      },
      6: {
        title: 'Żeby to działało',
        textOne:
          'Trzymaj się mniej więcej tych samych godzin każdego dnia, także w weekendy. Głód nauczy się rozkładu w tydzień lub dwa.',
        textTwo:
          'W posiłkach, które zostają, zadbaj o białko i warzywa, bo mają teraz więcej do zrobienia. I pij dość wody, bo pragnienie lubi udawać głód.',
      },
    },
  },
  9: {
    title: 'Czy warto pić do posiłku?',
    slides: {
      1: {
        title: 'Stara przestroga',
        textOne:
          'Może znasz opinię, że woda przy stole rozrzedza soki żołądkowe i psuje trawienie. Brzmi logicznie.',
        textTwo:
          'Ale żołądek to nie szklanka ze stałą mieszanką. Wytwarza tyle kwasu, ile wymaga posiłek, a napój nie przeszkodzi mu w pracy.',
      },
      2: {
        title: 'Co robi woda',
        text: 'Woda zmiękcza jedzenie i pomaga mu w drodze. Robi też miejsce na przerwy: łyk między kęsami zwalnia tempo i szybciej zauważasz sytość. Jeśli jesz dużo błonnika, potrzebujesz wody jeszcze bardziej, bo błonnik działa tylko wtedy, gdy ma co wchłonąć.',
      },
      3: {
        title: 'Przed posiłkiem',
        textOne:
          'Szklanka wody krótko przed jedzeniem może złagodzić głód. Niektórzy jedzą wtedy trochę mniej.',
        textTwo:
          'To prosta sztuczka, dla większości z nas bez wad. Jeśli po dużej ilości płynu masz wzdęcia, pij małymi łykami przez cały dzień.',
      },
      4: {
        title: 'Uważaj na kalorie',
        textOne:
          'Sok, napoje gazowane, piwo i słodka kawa dostarczają kalorii, które prawie nie sycą. Dwie szklanki do kolacji mogą się równać dokładce.',
        textTwo:
          'Niech woda będzie napojem na co dzień, a pozostałe traktuj jak to, czym są. Jeśli czysta woda cię nudzi, pomogą cytryna, mięta lub ogórek.',
      },
      5: {
        title: 'Kawa i herbata',
        textOne:
          'Kawa oraz czarna i zielona herbata utrudniają wchłanianie żelaza z roślin. Ma to znaczenie, jeśli masz mało żelaza.',
        textTwo:
          'Pij je raczej około godziny po posiłku. Odrobina soku pomarańczowego lub papryki do soczewicy działa odwrotnie i pomaga wchłonąć żelazo.',
      },
      6: {
        title: 'A więc na zdrowie!',
        text: 'Pij do posiłków, jeśli lubisz, a jeśli nie, to nie. Zwykle pragnienie jest dobrym przewodnikiem. W upały, podczas ćwiczeń i z wiekiem pij trochę, zanim poczujesz pragnienie. Jeśli lekarz wyznaczył ci limit, to on obowiązuje.',
      },
    },
  },
  10: {
    title: 'Co post robi z ciałem i umysłem',
    slides: {
      1: {
        title: 'Pierwsze godziny',
        textOne:
          'Po posiłku ciało żyje z tego, co właśnie zjadło, a resztę odkłada. Poziom insuliny, hormonu, który zajmuje się magazynowaniem, jest wysoki.',
        textTwo:
          'Kilka godzin później spada i otwiera się droga do zapasów. Niewiele zauważysz, może poza burczeniem w brzuchu.',
      },
      2: {
        title: 'Wielkie przełączenie',
        textOne:
          'Gdy kończy się cukier zmagazynowany w wątrobie, ciało spala więcej tłuszczu. U wielu osób zaczyna się to po około dwunastu godzinach.',
        textTwo:
          'Część tłuszczu zamienia się w ketony, z których może korzystać mózg. Jak szybko to nastąpi, zależy od ostatniego posiłku i od tego, ile się ruszasz.',
      },
      3: {
        title: 'Pora na porządki',
        textOne:
          'Komórki rozkładają zużyte części i wykorzystują je ponownie. Post zdaje się wspierać te porządki, przynajmniej u zwierząt.',
        textTwo:
          'Ile codzienny post daje ludziom, wciąż się bada. To miła myśl, ale nie powód, żeby głodować dłużej, niż ci służy.',
      },
      4: {
        title: 'Jaśniejsza głowa?',
        textOne:
          'Niektórzy czują się podczas postu rześko i są skupieni. Innych boli głowa i łatwo wpadają w złość, zwłaszcza w pierwszym tygodniu.',
        textTwo:
          'Jedno i drugie zdarza się często. Pij dość wody, a jeśli to nie mija, wybierz krótszy post. Jeśli drżysz, robi ci się słabo albo masz mętlik w głowie, przerwij post i od razu zjedz coś słodkiego.',
      },
      5: {
        title: 'Spokojniejszy apetyt',
        textOne:
          'Stałe godziny kończą ciągłe pytanie, czy by czegoś nie przekąsić. Dla wielu to najlepsza część.',
        textTwo:
          'Uczysz się też, że głód to nie alarm. Przychodzi, odchodzi, a ty decydujesz, co z nim zrobić. To pomaga także w dni bez postu.',
      },
    },
  },
};
