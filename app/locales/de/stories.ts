export const stories = {
  1: {
    title: 'Ist Zucker wirklich so schlecht?',
    slides: {
      1: {
        title: 'Zucker ist kein Gift',
        textOne:
          'Ihr Körper läuft mit Glukose, einem einfachen Zucker. Er gewinnt sie aus Obst, Brot, Reis und Milch genauso wie aus Süßigkeiten.',
        textTwo:
          'Entscheidend ist, wie viel Sie essen, wie oft und was sonst noch dabei ist. Ein Löffel im Kaffee verdirbt keinen guten Tag.',
      },
      2: {
        title: 'Natürlich oder zugesetzt?',
        text: 'Der Zucker im Apfel kommt mit Wasser und Ballaststoffen, deshalb gelangt er langsam ins Blut und macht satt. Der Zucker in der Limo bringt kaum etwas mit: Den Zucker mehrerer Äpfel trinken Sie in einer Minute und haben immer noch Hunger. Darum sorgen sich Ärzte um zugesetzten Zucker und nicht um Obst.',
      },
      3: {
        title: 'Wo er sich versteckt',
        textOne:
          'Ketchup, Fruchtjoghurt, Müsli, Salatdressing und Eistee sind oft süßer, als sie schmecken.',
        textTwo:
          'Lesen Sie die Zutatenliste. Sirup, Honig, Saftkonzentrat und die meisten Wörter auf „-ose“ sind Zucker. Steht eines davon weit oben, halten Sie einen Nachtisch in der Hand.',
      },
      4: {
        title: 'Warum Sie mehr davon wollen',
        textOne:
          'Süßes ist schnelle Energie, und Ihr Gehirn belohnt Sie dafür. Das war nützlich, als süß noch reife Beeren bedeutete. Vor dem Snackautomaten hilft es wenig.',
        textTwo:
          'Am stärksten ist der Heißhunger, wenn Sie müde oder gestresst sind oder eine Mahlzeit ausgelassen haben. Schlaf und ein richtiges Mittagessen helfen mehr als Willenskraft.',
      },
      5: {
        title: 'Süß im Gleichgewicht',
        textOne:
          'Essen Sie den Nachtisch nach einer Mahlzeit statt für sich allein. Dann genügt Ihnen weniger, und Ihr Blutzucker steigt sanfter.',
        textTwo:
          'Reduzieren Sie in kleinen Schritten, jede Woche etwas weniger im Kaffee. Ihr Geschmack passt sich an, und eines Tages ist Ihnen die alte Menge viel zu süß.',
      },
    },
  },
  2: {
    title: 'Fasten: Mythen und Fakten',
    slides: {
      1: {
        title: 'Mythos: Sie verhungern',
        textOne:
          'Über Nacht kommt Ihr Körper jeden Tag ohne Essen aus. Genau dafür legt er bei Ihren Mahlzeiten Energie zurück.',
        textTwo:
          'Hunger kommt in Wellen und vergeht oft von selbst. Wasser, Tee oder schwarzer Kaffee helfen darüber hinweg. Wird Ihnen schwindlig oder unwohl, hören Sie auf und essen Sie etwas.',
      },
      2: {
        title: 'Mythos: Muskeln schwinden',
        textOne:
          'Sechzehn Stunden Fasten kosten Sie keine Muskeln. Der Körper greift zuerst auf seine Vorräte an Zucker und Fett zurück.',
        textTwo:
          'Muskeln schwinden, wenn man wochenlang zu wenig isst und sich kaum bewegt. Essen Sie genug Eiweiß und bleiben Sie in Bewegung: heben, tragen, Treppen steigen.',
      },
      3: {
        title: 'Mythos: Alles ist erlaubt',
        textOne:
          'Fasten legt fest, wann Sie essen, nicht was. Acht Stunden reichen locker für die Chips eines ganzen Tages.',
        textTwo:
          'Wenn Fasten beim Abnehmen hilft, dann weil man in kürzerer Zeit weniger isst. Mit Gemüse, Eiweiß und Vollkorn fällt das leichter.',
      },
      4: {
        title: 'Mythos: Länger ist besser',
        text: 'Ein Fasten, das Sie wiederholen können, ist mehr wert als ein heldenhaftes, vor dem Ihnen graut. Vielen geht es mit zwölf bis sechzehn Stunden gut, die Hälfte davon im Schlaf. Sehr langes Fasten kann schwächen und endet gern mit einem Überfall auf den Kühlschrank. Versuchen Sie es nur, wenn Ihr Arzt zustimmt.',
      },
      5: {
        title: 'Fakt: Nicht für jeden',
        textOne:
          'Fasten ist nichts für Kinder und Jugendliche, nichts für Schwangerschaft und Stillzeit und nichts für Menschen, die eine Essstörung hatten.',
        textTwo:
          'Wenn Sie Diabetes haben oder Medikamente zu den Mahlzeiten nehmen, fragen Sie zuerst Ihren Arzt. Und wenn Fasten nicht Ihr Ding ist, bringen regelmäßige Mahlzeiten Sie genauso ans Ziel.',
      },
    },
  },
  3: {
    title: 'Warum es guttut, mit seinen Lieben zu essen',
    slides: {
      1: {
        title: 'Mehr als nur Essen',
        textOne:
          'Eine gemeinsame Mahlzeit ist eine Pause, ein Gespräch und ein Grund, sich hinzusetzen. Was auf dem Teller liegt, ist fast zweitrangig.',
        textTwo:
          'Es muss kein Festmahl sein. Suppe und Brot mit jemandem, den Sie mögen, machen einen guten Abend, und niemand erinnert sich später, ob die Servietten zusammenpassten.',
      },
      2: {
        title: 'Sie essen langsamer',
        text: 'Reden und gleichzeitig das Essen hinunterschlingen, das geht schlecht. Zwischen zwei Geschichten ruht die Gabel, und der Magen hat Zeit, dem Gehirn zu melden, dass er genug hat. Das dauert eine Weile, und allein vor dem Bildschirm ist der Teller oft schon vorher leer.',
      },
      3: {
        title: 'Sie kochen besser',
        textOne:
          'Kaum jemand schiebt nur für sich ein Blech Gemüse in den Ofen. Für zwei oder vier lohnt es sich plötzlich.',
        textTwo:
          'Teilen Sie sich auch die Arbeit. Eine schneidet, einer rührt, jemand deckt den Tisch. So schaut man sich Tricks ab, und vielleicht bleibt etwas fürs Mittagessen morgen übrig.',
      },
      4: {
        title: 'Kinder schauen zu',
        textOne:
          'Kinder lernen essen, indem sie anderen zusehen. Eltern, denen der Brokkoli schmeckt, überzeugen mehr als jeder Vortrag darüber.',
        textTwo:
          'Lassen Sie Kinder selbst zugreifen und entscheiden, wie viel sie möchten. Neues braucht oft viele Anläufe, also bieten Sie es immer wieder an, ganz ohne Druck.',
      },
      5: {
        title: 'Handys müssen draußen bleiben',
        text: 'Legen Sie die Handys in ein anderes Zimmer oder wenigstens mit dem Display nach unten. Ein paar Minuten fühlt es sich seltsam an, dann beginnen die Gespräche. Wenn Sie Ihre Mahlzeit eintragen möchten, machen Sie das Foto, bevor Sie sich setzen. Alles andere kann warten, bis die Teller leer sind.',
      },
      6: {
        title: 'Beginnen Sie mit einer Mahlzeit',
        textOne:
          'Wenn Ihre Tage nicht zusammenpassen, wählen Sie eine feste Mahlzeit pro Woche. Das Sonntagsfrühstück zählt genauso wie ein Abendessen.',
        textTwo:
          'Sie leben allein? Laden Sie Nachbarn ein, essen Sie mittags mit Kollegen oder rufen Sie beim Kochen Freunde an, die auch gerade kochen. Gesellschaft lässt sich planen wie der Einkauf.',
      },
    },
  },
  4: {
    title: 'So finden Sie den richtigen Snack',
    slides: {
      1: {
        title: 'Haben Sie Hunger?',
        textOne:
          'Bevor Sie den Schrank öffnen, fragen Sie sich, ob Sie jetzt einen einfachen Apfel essen würden. Wenn ja, haben Sie Hunger.',
        textTwo:
          'Wenn es unbedingt ein Keks sein muss, sind Sie vielleicht müde, gelangweilt oder durstig. Trinken Sie ein Glas Wasser, schnappen Sie ein paar Minuten frische Luft und schauen Sie dann, wie es Ihnen geht.',
      },
      2: {
        title: 'Im Doppelpack',
        textOne:
          'Ein guter Snack hat zwei Teile: etwas mit Ballaststoffen und etwas mit Eiweiß oder Fett. Zusammen halten sie bis zum Abendessen vor.',
        textTwo:
          'Zum Beispiel Apfel und Erdnussbutter, Karotten und Hummus, Beeren und Joghurt oder Cracker und Käse. Alles ist in etwa einer Minute fertig.',
      },
      3: {
        title: 'Auf die Portion achten',
        textOne:
          'Nüsse sind hervorragend, und man isst sehr leicht zu viele davon. Eine kleine Handvoll ist ein Snack, eine halbe Tüte eine Mahlzeit.',
        textTwo:
          'Füllen Sie Ihre Portion in eine Schüssel und räumen Sie die Packung weg. So schmeckt es besser als aus der Tüte, denn Sie merken, dass Sie essen.',
      },
      4: {
        title: 'Nicht täuschen lassen',
        textOne:
          'Viele Riegel, Smoothies und Gemüsechips sehen gesund aus und sind beinahe Süßigkeiten. Die Vorderseite der Packung ist Werbung.',
        textTwo:
          'Drehen Sie sie um. Eine kurze Liste mit Zutaten aus einer normalen Küche ist ein gutes Zeichen. Mehr Ballaststoffe und Eiweiß als Zucker ebenso.',
      },
      5: {
        title: 'Immer in Reichweite',
        textOne:
          'Wir essen, was wir zuerst sehen. Stellen Sie Obst auf den Tisch und geschnittenes Gemüse vorn in den Kühlschrank. Die Kekse dürfen ganz oben im Regal wohnen.',
        textTwo:
          'Nehmen Sie für lange Tage etwas mit, zum Beispiel Nüsse, eine Banane oder ein gekochtes Ei. Das ist günstiger als der Bäcker, und die gute Wahl ist schon getroffen.',
      },
    },
  },
  5: {
    title: 'So beenden Sie Ihr Fasten sanft',
    slides: {
      1: {
        title: 'Ganz langsam',
        textOne:
          'Nach vielen Stunden ohne Essen mag es der Magen ruhig. Beginnen Sie mit einem Glas Wasser und einer kleinen Portion.',
        textTwo:
          'Essen Sie langsam und warten Sie ein paar Minuten, bevor Sie nachnehmen. Vielleicht brauchen Sie viel weniger, als Ihre hungrigen Augen glauben.',
      },
      2: {
        title: 'Die ersten Bissen',
        text: 'Wählen Sie etwas Weiches und Einfaches: Joghurt mit Beeren, Rührei, Haferbrei, Gemüsesuppe oder eine Banane mit ein paar Nüssen. Das ist leicht verdaulich und bringt etwas Eiweiß oder Ballaststoffe mit. Eine richtige Mahlzeit kann eine Stunde später folgen, wenn sich der Appetit beruhigt hat.',
      },
      3: {
        title: 'Was noch warten kann',
        textOne:
          'Frittiertes, scharfe Gewürze und Berge von rohem Gemüse können auf leeren Magen Krämpfe verursachen.',
        textTwo:
          'Süßes und Saft lassen den Blutzucker in die Höhe schießen und wieder fallen, und bald haben Sie erneut Hunger. Auch Alkohol wirkt stärker: lieber später trinken oder ganz weglassen.',
      },
      4: {
        title: 'Planen Sie vorher',
        text: 'Der schlechteste Zeitpunkt, um über das Essen zu entscheiden, ist der Moment, in dem Sie wieder dürfen. Bereiten Sie die erste Mahlzeit vor, solange Sie entspannt sind: abends Haferflocken einweichen, ein paar Eier kochen oder Suppe portionsweise einfrieren. Dann ist das Ende des Fastens ein Genuss und kein Notfall.',
      },
      5: {
        title: 'Die Mahlzeiten danach',
        textOne:
          'Sie müssen nichts nachholen. Essen Sie normale Mahlzeiten, bis Sie angenehm satt sind.',
        textTwo:
          'Füllen Sie den halben Teller mit Gemüse, dazu Eiweiß, Vollkorn und etwas Öl. So schlafen Sie besser, und das nächste Fasten fällt Ihnen leichter.',
      },
    },
  },
  6: {
    title: 'Gut essen und das Selbstwertgefühl stärken',
    slides: {
      1: {
        title: 'Essen ist keine Prüfung',
        textOne:
          'Sie sind nicht gut, weil es Salat gab, und nicht schlecht, weil es Pommes gab. Essen hat keine Meinung über Sie.',
        textTwo:
          'Wer die Schuldgefühle loslässt, dem fällt es oft leichter, gut zu essen. Es gibt nichts, wogegen man rebellieren, und nichts, was man wiedergutmachen müsste.',
      },
      2: {
        title: 'Wie Essen Ihnen guttut',
        textOne:
          'Ihr Gehirn braucht gleichmäßig Energie. Regelmäßige Mahlzeiten ersparen Ihnen die zittrige, gereizte Stunde vor dem Abendessen.',
        textTwo:
          'Fisch, Nüsse, Bohnen und grünes Blattgemüse liefern, woraus Gehirn und Nerven gebaut sind.',
        textThree:
          'Und wer nur für sich ein richtiges Abendessen kocht, sagt damit: Das bin ich mir wert.',
      },
      3: {
        title: 'Kleine Versprechen zählen',
        textOne:
          'Selbstvertrauen wächst, wenn Sie halten, was Sie sich versprechen. Nehmen Sie sich also nur vor, was auch an einem schlechten Tag gelingt.',
        textTwo:
          '„Zu jedem Abendessen ein Gemüse“ ist gut. „Nie wieder Schokolade“ ist es nicht. Jedes kleine Versprechen, das Sie halten, macht das nächste etwas leichter.',
      },
      4: {
        title: 'Achten Sie auf Ihre Worte',
        textOne:
          'Hören Sie hin, wie Sie nach einem großen Essen mit sich reden. Würden Sie das zu einem Freund sagen?',
        textTwo:
          'Versuchen Sie es mit Tatsachen statt Urteilen. „Ich habe mehr gegessen, als ich brauchte, und ich war gestresst“ – damit lässt sich etwas anfangen. „Ich habe keine Disziplin“ stimmt nicht einmal.',
      },
      5: {
        title: 'Ihr eigener Maßstab',
        textOne:
          'Die Körper in Ihrem Feed sind in Pose gesetzt, ausgeleuchtet und bearbeitet. Der Vergleich mit ihnen ist ein Spiel, das niemand gewinnt.',
        textTwo:
          'Vergleichen Sie sich mit sich selbst vor einem Monat. Schlafen Sie besser? Kommt Ihnen die Treppe kürzer vor? Auch das sind Ergebnisse, und keine Waage zeigt sie an.',
      },
      6: {
        title: 'Stehen Sie zu sich',
        textOne:
          'Es wird Tage geben, an denen nichts nach Plan läuft. Sie gehören zu jeder Veränderung, die bleibt.',
        textTwo:
          'Essen Sie die nächste Mahlzeit, als wäre nichts gewesen. Wenn Gedanken ans Essen oder an Ihren Körper einen großen Teil des Tages einnehmen, sprechen Sie mit jemandem, dem Sie vertrauen, oder mit Ihrem Arzt. Auch das ist Stärke.',
      },
    },
  },
  7: {
    title: 'So kaufen Sie gesund ein',
    slides: {
      1: {
        title: 'Erst essen, dann einkaufen',
        textOne:
          'Ein leerer Magen füllt den Einkaufswagen. Wer Hunger hat, findet alles gut, vor allem, was sich schon im Auto essen lässt.',
        textTwo:
          'Essen Sie eine Kleinigkeit, bevor Sie losgehen. Das ist der günstigste Weg zu weniger Keksen im Haus, ganz ohne Willenskraft.',
      },
      2: {
        title: 'Schreiben Sie eine Liste',
        textOne:
          'Planen Sie drei oder vier Abendessen, schauen Sie, was schon im Kühlschrank ist, und schreiben Sie den Rest auf. Das Denken übernimmt die Liste.',
        textTwo:
          'Lassen Sie einen Abend für Reste frei. So werfen Sie weniger weg und sind an dem Tag froh, an dem alles länger dauert.',
      },
      3: {
        title: 'Zuerst das Gemüse',
        textOne:
          'Beginnen Sie in der Obst- und Gemüseabteilung und füllen Sie dort einen guten Teil des Wagens. Was gerade Saison hat, schmeckt am besten und kostet weniger.',
        textTwo:
          'Nehmen Sie etwas mit, das Sie selten kaufen. Eine Fenchelknolle oder eine Packung Linsen bringt Schwung in einen müden Speiseplan.',
      },
      4: {
        title: 'Tiefgekühlt ist gut',
        textOne:
          'Tiefkühlgemüse wird reif geerntet und gleich danach eingefroren, so behält es die meisten Vitamine. Außerdem wartet es geduldig, bis Sie es brauchen.',
        textTwo:
          'Dasselbe gilt für Bohnen, Tomaten und Fisch aus der Dose. Nehmen Sie die ohne Zuckerzusatz und mit wenig Salz.',
      },
      5: {
        title: 'Lesen Sie die Rückseite',
        textOne:
          'Die Zutaten sind nach Gewicht geordnet, die größte Menge steht vorn. Die ersten drei verraten fast alles, was Sie wissen müssen.',
        textTwo:
          'Wenn Sie zwei Produkte vergleichen, schauen Sie auf die Werte pro 100 Gramm. Die Portionen auf der Packung sind oft kleiner als jede echte Portion.',
      },
      6: {
        title: 'Machen Sie es sich leicht',
        textOne:
          'Was nicht in der Küche steht, kann nachts nicht rufen. Können Sie Eis schwer widerstehen? Dann kaufen Sie ein einzelnes, wenn Ihnen danach ist.',
        textTwo:
          'Waschen und schneiden Sie etwas Gemüse, sobald Sie zurück sind. Zehn Minuten jetzt, und die gesunde Wahl ist die ganze Woche die schnelle.',
      },
    },
  },
  8: {
    title: 'Frühstück oder Abendessen auslassen?',
    slides: {
      1: {
        title: 'Die kurze Antwort',
        text: 'Lassen Sie die Mahlzeit aus, die Ihnen weniger fehlt. Wer sechzehn Stunden fastet, muss meist auf eine Hauptmahlzeit verzichten, und beides kann funktionieren. Am Ende entscheiden Ihr Appetit, Ihre Arbeit und die Menschen, mit denen Sie gern essen. Einen Plan, der zu Ihrem Leben passt, halten Sie auch nächsten Monat noch ein.',
      },
      2: {
        title: 'Ohne Frühstück',
        textOne:
          'Das passt zu Ihnen, wenn Sie morgens nie Hunger haben. Kaffee oder Tee ohne Milch und Zucker bringt Sie bis zur späten ersten Mahlzeit.',
        textTwo:
          'Das Abendessen mit Familie oder Freunden bleibt. Achten Sie nur darauf, dass das Mittagessen eine richtige Mahlzeit ist, sonst wird der Abend zu einem einzigen langen Snack.',
      },
      3: {
        title: 'Ohne Abendessen',
        textOne:
          'Das passt zu Frühaufstehern, die hungrig aufwachen. Sie essen, wenn Sie aktiv sind, und gehen mit leichtem Magen ins Bett.',
        textTwo:
          'Früh am Tag verarbeitet Ihr Körper auch Kohlenhydrate etwas besser. Schwierig wird es in Gesellschaft, denn die meisten Einladungen sind abends.',
      },
      4: {
        title: 'Hören Sie auf Ihren Tag',
        textOne:
          'Trainieren Sie morgens? Dann tut Ihnen ein Frühstück danach gut. Arbeiten Sie lange? Dann wird eine frühe letzte Mahlzeit ein Kampf.',
        textTwo:
          'Probieren Sie einen Weg ein, zwei Wochen lang aus und notieren Sie, wie Sie schlafen, arbeiten und sich fühlen. Dann den anderen. Ihre eigenen Notizen schlagen jede Regel.',
      },
      5: {
        title: 'Nichts auslassen geht auch',
        text: 'Zum Abnehmen müssen Sie nichts auslassen. Drei kleinere Mahlzeiten am Tag können zum selben Ergebnis führen, und vielen fällt das leichter. Wenn Sie wegen einer ausgelassenen Mahlzeit den ganzen Tag ans Essen denken, ist das ein guter Grund für einen anderen Weg.',
      },
      6: {
        title: 'Damit es klappt',
        textOne:
          'Bleiben Sie jeden Tag bei ungefähr denselben Zeiten, auch am Wochenende. Ihr Hunger lernt den Fahrplan in etwa einer Woche.',
        textTwo:
          'Packen Sie Eiweiß und Gemüse in die übrigen Mahlzeiten, denn die haben jetzt mehr zu leisten. Und trinken Sie genug, denn Durst verkleidet sich gern als Hunger.',
      },
    },
  },
  9: {
    title: 'Ist es gut, zum Essen zu trinken?',
    slides: {
      1: {
        title: 'Eine alte Warnung',
        textOne:
          'Vielleicht haben Sie gehört, dass Wasser beim Essen die Magensäfte verdünnt und die Verdauung stört. Das klingt logisch.',
        textTwo:
          'Aber Ihr Magen ist kein Glas mit einer festen Mischung. Er bildet so viel Säure, wie die Mahlzeit braucht, und ein Getränk hält ihn nicht davon ab.',
      },
      2: {
        title: 'Was Wasser tut',
        text: 'Wasser macht das Essen weich und bringt es auf den Weg. Es schafft auch Pausen: Ein Schluck zwischen den Bissen bremst Sie, und Sie merken früher, dass Sie satt sind. Wenn Sie viele Ballaststoffe essen, brauchen Sie das Wasser umso mehr, denn sie wirken nur, wenn sie etwas aufsaugen können.',
      },
      3: {
        title: 'Vor dem Essen',
        textOne:
          'Ein Glas Wasser kurz vor dem Essen dämpft den ersten Hunger. Manche essen dann etwas weniger.',
        textTwo:
          'Ein einfacher Trick, der den meisten nicht schadet. Wenn Sie sich von großen Mengen aufgebläht fühlen, trinken Sie kleine Schlucke über den Tag verteilt.',
      },
      4: {
        title: 'Achten Sie auf die Kalorien',
        textOne:
          'Saft, Limo, Bier und süßer Kaffee bringen Kalorien, die kaum satt machen. Zwei Gläser zum Abendessen können so viel sein wie ein Nachschlag.',
        textTwo:
          'Machen Sie Wasser zum Getränk für jeden Tag und genießen Sie die anderen als Ausnahme. Zitrone, Minze oder Gurke helfen, wenn Ihnen Wasser pur zu langweilig ist.',
      },
      5: {
        title: 'Kaffee und Tee',
        textOne:
          'Kaffee und schwarzer oder grüner Tee erschweren es dem Körper, Eisen aus Pflanzen aufzunehmen. Das ist wichtig, wenn Ihr Eisenwert niedrig ist.',
        textTwo:
          'Trinken Sie sie lieber etwa eine Stunde nach dem Essen. Etwas Orangensaft oder Paprika zu den Linsen bewirkt das Gegenteil und hilft dem Körper, das Eisen aufzunehmen.',
      },
      6: {
        title: 'Na dann, zum Wohl!',
        text: 'Trinken Sie zum Essen, wenn Sie mögen, und lassen Sie es, wenn nicht. Ihr Durst ist an den meisten Tagen ein guter Ratgeber. An heißen Tagen, beim Sport und mit zunehmendem Alter trinken Sie am besten, bevor Sie Durst haben. Hat Ihr Arzt Ihnen eine Grenze gesetzt, dann gilt die.',
      },
    },
  },
  10: {
    title: 'Was Fasten mit Körper und Geist macht',
    slides: {
      1: {
        title: 'Die ersten Stunden',
        textOne:
          'Nach einer Mahlzeit lebt Ihr Körper von dem, was Sie gerade gegessen haben, und legt den Rest zurück. Der Spiegel von Insulin, dem Hormon fürs Einlagern, ist hoch.',
        textTwo:
          'Einige Stunden später sinkt er, und der Weg zu den Reserven wird frei. Davon merken Sie wenig, außer vielleicht einen knurrenden Magen.',
      },
      2: {
        title: 'Die große Umstellung',
        textOne:
          'Wenn der Zuckervorrat in der Leber zur Neige geht, verbrennt Ihr Körper mehr Fett. Bei vielen beginnt das nach etwa zwölf Stunden.',
        textTwo:
          'Ein Teil des Fetts wird zu Ketonen, die das Gehirn als Brennstoff nutzen kann. Wie bald das geschieht, hängt von Ihrer letzten Mahlzeit ab und davon, wie viel Sie sich bewegen.',
      },
      3: {
        title: 'Zeit zum Aufräumen',
        textOne:
          'Zellen zerlegen abgenutzte Teile und verwenden sie neu. Fasten scheint dieses Aufräumen zu fördern, zumindest bei Tieren.',
        textTwo:
          'Wie viel das tägliche Fasten dem Menschen bringt, wird noch erforscht. Ein schöner Gedanke, aber kein Grund, länger zu hungern, als es sich richtig anfühlt.',
      },
      4: {
        title: 'Ein klarerer Kopf?',
        textOne:
          'Manche fühlen sich beim Fasten wach und konzentriert. Andere bekommen Kopfschmerzen und schlechte Laune, vor allem in der ersten Woche.',
        textTwo:
          'Beides kommt häufig vor. Trinken Sie genug, und fasten Sie kürzer, wenn es nicht vergeht. Bei Zittern, Schwindel oder Verwirrtheit brechen Sie das Fasten ab und essen Sie sofort etwas Süßes.',
      },
      5: {
        title: 'Ein ruhigerer Appetit',
        textOne:
          'Feste Zeiten beenden die ständige Frage, ob es eine Kleinigkeit sein darf. Viele schätzen genau das am meisten.',
        textTwo:
          'Sie lernen auch, dass Hunger kein Alarm ist. Er kommt, er geht, und Sie entscheiden, was Sie daraus machen. Das hilft auch an Tagen ohne Fasten.',
      },
    },
  },
};
