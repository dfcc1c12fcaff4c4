export const stories = {
  1: {
    title: '¿El azúcar es tan malo como dicen?',
    slides: {
      1: {
        title: 'El azúcar no es veneno',
        textOne:
          'Su cuerpo funciona con glucosa, un azúcar simple. La obtiene de la fruta, el pan, el arroz y la leche, igual que de los caramelos.',
        textTwo:
          'Lo que importa es cuánto come, con qué frecuencia y con qué lo acompaña. Una cucharadita en el café no estropea un buen día.',
      },
      2: {
        title: '¿Natural o añadido?',
        text: 'El azúcar de una manzana viene con agua y fibra, así que llega despacio a la sangre y sacia. El de un refresco viene casi solo: en un minuto puede beberse el azúcar de varias manzanas y seguir con hambre. Por eso a los médicos les preocupa el azúcar añadido y no la fruta.',
      },
      3: {
        title: 'Dónde se esconde',
        textOne:
          'El kétchup, los yogures de sabores, la granola, los aliños y el té helado suelen llevar más azúcar de lo que parece.',
        textTwo:
          'Lea la lista de ingredientes. El jarabe, la miel, el zumo concentrado y casi todo lo que acaba en “osa” son azúcar. Si alguno aparece entre los primeros, tiene un postre en la mano.',
      },
      4: {
        title: 'Por qué pide más',
        textOne:
          'Lo dulce es energía rápida, y el cerebro le premia por encontrarla. Era útil cuando dulce quería decir fruta madura. Lo es menos junto a una máquina expendedora.',
        textTwo:
          'Los antojos son más fuertes con cansancio, con estrés o tras saltarse una comida. Dormir bien y un buen almuerzo hacen más que la fuerza de voluntad.',
      },
      5: {
        title: 'Un dulce equilibrio',
        textOne:
          'Tome el postre después de una comida y no por separado. Se conformará con menos, y el azúcar en sangre subirá con más suavidad.',
        textTwo:
          'Reduzca poco a poco, con algo menos en el café cada semana. El paladar se acostumbra, y un día la cantidad de antes le parecerá demasiado dulce.',
      },
    },
  },
  2: {
    title: 'Mitos del ayuno y lo que es verdad',
    slides: {
      1: {
        title: 'Mito: pasará hambre',
        textOne:
          'Pasar la noche sin comer es algo que su cuerpo hace a diario. Para eso guarda parte de la energía de las comidas.',
        textTwo:
          'El hambre viene en oleadas y a menudo se va sola. El agua, el té o el café solo ayudan a aguantar. Si se marea o se encuentra mal, pare y coma.',
      },
      2: {
        title: 'Mito: se pierde músculo',
        textOne:
          'Un ayuno de dieciséis horas no le costará sus músculos. El cuerpo recurre primero a sus reservas de azúcar y grasa.',
        textTwo:
          'El músculo se pierde cuando se come muy poco durante semanas y apenas hay movimiento. Tome suficiente proteína en sus comidas y siga levantando peso, cargando bolsas y subiendo escaleras.',
      },
      3: {
        title: 'Mito: se puede comer de todo',
        textOne:
          'El ayuno marca la hora de las comidas, no lo que llevan. En ocho horas caben de sobra las patatas fritas de un día entero.',
        textTwo:
          'Cuando el ayuno ayuda con el peso, es porque se come menos en menos tiempo. Con verduras, proteína y cereales integrales resulta más fácil.',
      },
      4: {
        title: 'Mito: cuanto más largo, mejor',
        text: 'Vale más un ayuno que pueda repetir que uno heroico que le dé pavor. A mucha gente le va bien con entre doce y dieciséis horas, la mitad de ellas durmiendo. Los ayunos muy largos pueden dejarle sin fuerzas y acabar en un asalto a la nevera. Pruébelos solo si su médico está de acuerdo.',
      },
      5: {
        title: 'Verdad: no es para todos',
        textOne:
          'El ayuno no es para niños ni adolescentes, ni durante el embarazo o la lactancia, ni para quien haya tenido un trastorno alimentario.',
        textTwo:
          'Si tiene diabetes o toma medicamentos con las comidas, consulte antes a su médico. Y si el ayuno no es lo suyo, con comidas regulares llegará igual de bien a su objetivo.',
      },
    },
  },
  3: {
    title: 'Por qué conviene comer con quienes quiere',
    slides: {
      1: {
        title: 'Más que comida',
        textOne:
          'Una comida compartida es una pausa, una conversación y un motivo para sentarse. Lo que hay en el plato casi pasa a segundo plano.',
        textTwo:
          'No hace falta un banquete. Sopa y pan con alguien que le cae bien ya son una buena noche, y nadie recordará si las servilletas hacían juego.',
      },
      2: {
        title: 'Se come más despacio',
        text: 'Es difícil hablar y devorar la cena al mismo tiempo. Entre una historia y otra el tenedor descansa, y el estómago tiene tiempo de avisar al cerebro de que ya basta. Ese aviso tarda un rato, y un plato a solas frente a una pantalla suele estar vacío antes.',
      },
      3: {
        title: 'Se cocina mejor',
        textOne:
          'Poca gente asa una bandeja de verduras solo para sí. Para dos o para cuatro, de pronto merece la pena.',
        textTwo:
          'Reparta también el trabajo: uno corta, otro remueve, otro pone la mesa. Aprenderán trucos unos de otros, y quizá sobre algo para el almuerzo de mañana.',
      },
      4: {
        title: 'Los niños miran',
        textOne:
          'Los niños aprenden a comer mirando a los demás. Un padre o una madre que disfruta del brócoli convence más que cualquier discurso.',
        textTwo:
          'Deje que se sirvan y que decidan cuánto quieren. Un alimento nuevo suele necesitar muchos intentos, así que siga ofreciéndolo sin presionar.',
      },
      5: {
        title: 'Sin teléfonos en la mesa',
        text: 'Deje los teléfonos en otra habitación o, al menos, boca abajo. Resulta raro unos minutos, y luego empieza la charla. Si quiere registrar su comida, haga la foto antes de sentarse. Todo lo demás puede esperar a que los platos estén vacíos.',
      },
      6: {
        title: 'Empiece con una comida',
        textOne:
          'Si sus horarios no coinciden, elijan una comida fija a la semana. El desayuno del domingo cuenta tanto como una cena.',
        textTwo:
          '¿No vive con nadie? Invite a alguien del vecindario, almuerce con colegas o llame a una amistad mientras cocinan a la vez. La compañía también se planifica, como la compra.',
      },
    },
  },
  4: {
    title: '¿Cómo elegir un buen snack?',
    slides: {
      1: {
        title: '¿Tiene hambre?',
        textOne:
          'Antes de abrir el armario, pregúntese si ahora mismo se comería una simple manzana. Si la respuesta es sí, tiene hambre.',
        textTwo:
          'Si solo le vale una galleta, quizá sea cansancio, aburrimiento o sed. Tome un vaso de agua y unos minutos de aire fresco, y vea cómo se siente.',
      },
      2: {
        title: 'Piense en parejas',
        textOne:
          'Un buen snack tiene dos partes: algo con fibra y algo con proteína o grasa. Juntas le sostienen hasta la cena.',
        textTwo:
          'Pruebe manzana con crema de cacahuete, zanahoria con hummus, frutos rojos con yogur o galletas saladas con queso. Cada uno se prepara en un minuto.',
      },
      3: {
        title: 'Cuidado con la ración',
        textOne:
          'Los frutos secos son un alimento excelente, y es muy fácil pasarse. Un puñado pequeño es un snack; media bolsa, una comida.',
        textTwo:
          'Ponga su ración en un bol y guarde la bolsa. La disfrutará más que picando del paquete, porque se dará cuenta de que está comiendo.',
      },
      4: {
        title: 'Que no le engañen',
        textOne:
          'Muchas barritas, batidos y chips de verduras parecen sanos y casi son golosinas. La parte delantera del envase es publicidad.',
        textTwo:
          'Dele la vuelta. Una lista corta de ingredientes que tendría en su cocina es buena señal. También lo es que lleve más fibra y proteína que azúcar.',
      },
      5: {
        title: 'Téngalo a mano',
        textOne:
          'Comemos primero lo que vemos. Ponga fruta en la mesa y verduras cortadas en la parte delantera de la nevera. Las galletas pueden vivir en el estante más alto.',
        textTwo:
          'Lleve algo para los días largos: frutos secos, un plátano o un huevo cocido. Es más barato que la panadería, y ya habrá elegido bien.',
      },
    },
  },
  5: {
    title: 'Cómo romper el ayuno con suavidad',
    slides: {
      1: {
        title: 'Sin prisa',
        textOne:
          'Tras muchas horas sin comer, el estómago agradece un comienzo tranquilo. Empiece con un vaso de agua y una ración pequeña.',
        textTwo:
          'Coma despacio y espere unos minutos antes de repetir. Quizá descubra que necesita mucho menos de lo que piden sus ojos.',
      },
      2: {
        title: 'Buenos primeros bocados',
        text: 'Elija algo suave y sencillo: yogur con frutos rojos, huevos revueltos, avena, una sopa de verduras o un plátano con unos frutos secos. Son fáciles de digerir y aportan algo de proteína o fibra. La comida de verdad puede llegar una hora después, cuando el apetito se haya calmado.',
      },
      3: {
        title: 'Lo que puede esperar',
        textOne:
          'Los fritos, el picante y las montañas de verdura cruda pueden dar retortijones con el estómago vacío.',
        textTwo:
          'Los dulces y el zumo disparan el azúcar en sangre, que luego vuelve a caer, y pronto tendrá hambre otra vez. El alcohol también pega más fuerte: déjelo para más tarde o no lo tome.',
      },
      4: {
        title: 'Prepárelo antes',
        text: 'El peor momento para decidir qué comer es justo cuando ya puede hacerlo. Prepare su primera comida mientras aún tiene calma: deje avena en remojo por la noche, cueza unos huevos o congele sopa en raciones. Así el final del ayuno será un placer y no una emergencia.',
      },
      5: {
        title: 'Las comidas siguientes',
        textOne:
          'No tiene que compensar las horas sin comer. Haga comidas normales hasta quedar a gusto.',
        textTwo:
          'Llene medio plato de verduras y añada proteína, cereales integrales y un poco de aceite. Dormirá mejor y le costará menos empezar el próximo ayuno.',
      },
    },
  },
  6: {
    title: 'Coma bien y refuerce su autoestima',
    slides: {
      1: {
        title: 'Comer no es un examen',
        textOne:
          'No es mejor persona por comer una ensalada ni peor por comer patatas fritas. La comida no opina sobre usted.',
        textTwo:
          'A quien suelta la culpa suele resultarle más fácil comer bien. No hay nada contra lo que rebelarse ni nada que compensar.',
      },
      2: {
        title: 'Cómo anima la comida',
        textOne:
          'El cerebro necesita energía constante. Las comidas regulares le ahorran esa hora de temblores y mal humor antes de la cena.',
        textTwo:
          'El pescado, los frutos secos, las legumbres y las verduras de hoja aportan lo que forma el cerebro y los nervios.',
        textThree: 'Y prepararse una buena cena solo para usted es decirse que merece la pena.',
      },
      3: {
        title: 'Las pequeñas promesas cuentan',
        textOne:
          'La confianza crece cuando cumple lo que se promete. Así que prométase cosas que pueda cumplir incluso en un mal día.',
        textTwo:
          '“Una verdura en cada cena” sirve. “Nunca más chocolate”, no. Cada pequeña promesa cumplida hace un poco más fácil la siguiente.',
      },
      4: {
        title: 'Cuide sus palabras',
        textOne:
          'Escuche cómo se habla después de una comida copiosa. ¿Le diría eso a una amistad?',
        textTwo:
          'Pruebe con hechos en lugar de juicios. “He comido más de lo que necesitaba y tenía estrés” es algo con lo que se puede trabajar. “No tengo disciplina” ni siquiera es verdad.',
      },
      5: {
        title: 'Su propia medida',
        textOne:
          'Los cuerpos que ve en las redes posan, con buena luz y muchos retoques. Compararse con ellos es un juego que nadie gana.',
        textTwo:
          'Compárese con cómo estaba hace un mes. ¿Duerme mejor? ¿Se le hacen más cortas las escaleras? Eso también son resultados, y ninguna báscula los muestra.',
      },
      6: {
        title: 'Póngase de su parte',
        textOne:
          'Habrá días en que nada salga según el plan. Forman parte de todo cambio que dura.',
        textTwo:
          'Haga la siguiente comida como si nada hubiera pasado. Si pensar en la comida o en su cuerpo ocupa gran parte del día, hable con alguien de confianza o con un médico. Eso también es fortaleza.',
      },
    },
  },
  7: {
    title: 'Cómo hacer una compra saludable',
    slides: {
      1: {
        title: 'Primero coma, luego compre',
        textOne:
          'El estómago vacío llena el carro. Con hambre todo parece buena idea, sobre todo lo que puede comerse en el coche.',
        textTwo:
          'Tome un snack antes de salir. Es la forma más barata de volver con menos galletas, y no exige ninguna fuerza de voluntad.',
      },
      2: {
        title: 'Escriba una lista',
        textOne:
          'Planifique tres o cuatro cenas, mire qué hay ya en la nevera y apunte lo que falta. La lista piensa por usted.',
        textTwo:
          'Deje una noche libre para las sobras. Tirará menos comida, y lo agradecerá el día en que todo se alargue.',
      },
      3: {
        title: 'Empiece por lo verde',
        textOne:
          'Comience por la fruta y la verdura y llene ahí buena parte del carro. Lo que es de temporada sabe mejor y cuesta menos.',
        textTwo:
          'Elija algo que compre poco. Un bulbo de hinojo o una bolsa de lentejas pueden devolver la vida a un menú aburrido.',
      },
      4: {
        title: 'Congelado también vale',
        textOne:
          'Las verduras congeladas se recogen en su punto y se congelan poco después, así que conservan casi todas sus vitaminas. Y esperan con paciencia hasta que las necesite.',
        textTwo:
          'Lo mismo vale para las legumbres, el tomate y el pescado en conserva. Elija los que no lleven azúcar añadido y tengan poca sal.',
      },
      5: {
        title: 'Lea la parte de atrás',
        textOne:
          'Los ingredientes aparecen por peso, de mayor a menor. Los tres primeros le dicen casi todo lo que necesita saber.',
        textTwo:
          'Para comparar dos productos, mire los valores por 100 gramos. La ración que indica el envase suele ser menor que la de cualquiera.',
      },
      6: {
        title: 'Póngaselo fácil en casa',
        textOne:
          'Lo que no está en su cocina no puede llamarle por la noche. Si le cuesta resistirse al helado, compre uno solo cuando le apetezca.',
        textTwo:
          'Lave y corte algunas verduras nada más llegar. Diez minutos ahora, y la opción sana será la más rápida toda la semana.',
      },
    },
  },
  8: {
    title: '¿Saltarse el desayuno o la cena?',
    slides: {
      1: {
        title: 'La respuesta corta',
        text: 'Sáltese la comida que menos vaya a echar de menos. Si ayuna dieciséis horas, suele sobrar una comida principal, y ambas opciones pueden funcionar. Al final deciden su apetito, su trabajo y la gente con la que le gusta comer. Un plan que encaja en su vida es uno que seguirá cumpliendo el mes que viene.',
      },
      2: {
        title: 'Sin desayuno',
        textOne:
          'Le conviene si nunca tiene hambre por la mañana. El café o el té sin leche ni azúcar le llevan hasta una primera comida tardía.',
        textTwo:
          'Mantiene la cena con su familia o sus amistades. Procure que el almuerzo sea una comida de verdad, o la noche puede convertirse en un largo picoteo.',
      },
      3: {
        title: 'Sin cena',
        textOne:
          'Les va bien a quienes madrugan y se despiertan con hambre. Se come en las horas activas y se duerme con el estómago ligero.',
        textTwo:
          'Además, el cuerpo maneja algo mejor los carbohidratos temprano. Lo difícil es la vida social, porque casi todas las invitaciones son por la noche.',
      },
      4: {
        title: 'Escuche su día',
        textOne:
          '¿Entrena por la mañana? Le sentará bien desayunar después. ¿Trabaja hasta tarde? Entonces le costará terminar de comer temprano.',
        textTwo:
          'Pruebe una opción una o dos semanas y anote cómo duerme, trabaja y se siente. Luego pruebe la otra. Sus propias notas valen más que cualquier regla.',
      },
      5: {
        title: 'Ninguna también vale',
        text: 'No hace falta saltarse nada para perder peso. Tres comidas más pequeñas al día pueden dar el mismo resultado, y a mucha gente le resultan más llevaderas. Si saltarse una comida le hace pensar en comer todo el día, es una buena razón para elegir otro camino.',
      },
      6: {
        title: 'Haga que funcione',
        textOne:
          'Mantenga más o menos el mismo horario cada día, también el fin de semana. El hambre se aprende el horario en una semana, más o menos.',
        textTwo:
          'Ponga proteína y verduras en las comidas que quedan, porque ahora tienen más trabajo. Y beba suficiente: a la sed le gusta disfrazarse de hambre.',
      },
    },
  },
  9: {
    title: '¿Es bueno beber durante las comidas?',
    slides: {
      1: {
        title: 'Una vieja advertencia',
        textOne:
          'Quizá haya oído que el agua en la mesa diluye los jugos gástricos y estropea la digestión. Suena lógico.',
        textTwo:
          'Pero el estómago no es un vaso con una mezcla fija. Produce tanto ácido como pide la comida, y una bebida no le impide hacer su trabajo.',
      },
      2: {
        title: 'Lo que hace el agua',
        text: 'El agua ablanda la comida y la ayuda a avanzar. También da lugar a pausas: un sorbo entre bocados frena el ritmo, y se nota antes la saciedad. Si toma mucha fibra, necesita el agua aún más, porque la fibra solo hace su trabajo cuando tiene algo que absorber.',
      },
      3: {
        title: 'Antes de comer',
        textOne:
          'Un vaso de agua poco antes de comer puede calmar un poco el hambre. Hay quien así come algo menos.',
        textTwo:
          'Es un truco sencillo y sin inconvenientes para casi todo el mundo. Si beber mucho de golpe le hincha, tome sorbos pequeños y repártalos a lo largo del día.',
      },
      4: {
        title: 'Ojo con las calorías',
        textOne:
          'El zumo, los refrescos, la cerveza y el café dulce aportan calorías que apenas sacian. Dos vasos en la cena pueden equivaler a repetir plato.',
        textTwo:
          'Haga del agua su bebida de cada día y trate las demás como lo que son. Si el agua sola le aburre, añada limón, menta o pepino.',
      },
      5: {
        title: 'Café y té',
        textOne:
          'El café y el té negro o verde dificultan que el cuerpo absorba el hierro de las plantas. Esto importa si tiene el hierro bajo.',
        textTwo:
          'Mejor tómelos más o menos una hora después de comer. Un poco de zumo de naranja o de pimiento con las lentejas hace lo contrario y ayuda a absorber el hierro.',
      },
      6: {
        title: '¡Pues salud!',
        text: 'Beba con las comidas si le gusta, y si no, no lo haga. Casi siempre la sed es una buena guía. Cuando haga calor, al hacer ejercicio y a medida que cumpla años, beba un poco antes de tener sed. Si su médico le ha puesto un límite, ese es el que vale.',
      },
    },
  },
  10: {
    title: 'Qué hace el ayuno por el cuerpo y la mente',
    slides: {
      1: {
        title: 'Las primeras horas',
        textOne:
          'Después de comer, el cuerpo vive de lo que acaba de recibir y guarda el resto. La insulina, la hormona que se encarga de almacenar, está alta.',
        textTwo:
          'Unas horas más tarde baja, y se abre el camino a las reservas. No notará mucho, salvo quizá que le suenen las tripas.',
      },
      2: {
        title: 'El gran cambio',
        textOne:
          'Cuando se agota el azúcar guardado en el hígado, el cuerpo quema más grasa. En muchas personas eso empieza tras unas doce horas.',
        textTwo:
          'Parte de la grasa se convierte en cetonas, que el cerebro puede usar como combustible. Cuándo ocurre depende de su última comida y de cuánto se mueva.',
      },
      3: {
        title: 'Hora de ordenar',
        textOne:
          'Las células desmontan sus piezas gastadas y las reutilizan. El ayuno parece favorecer esa limpieza, al menos en animales.',
        textTwo:
          'Aún se estudia cuánto aporta un ayuno diario a las personas. Es una idea bonita, pero no un motivo para pasar hambre más tiempo del que le siente bien.',
      },
      4: {
        title: '¿La mente más clara?',
        textOne:
          'Hay quien se siente con energía y concentración al ayunar. A otros les duele la cabeza y están de mal humor, sobre todo la primera semana.',
        textTwo:
          'Ambas cosas son frecuentes. Beba suficiente y elija un ayuno más corto si no se le pasan. Si nota temblores, mareo o confusión, pare y tome algo dulce enseguida.',
      },
      5: {
        title: 'Un apetito más tranquilo',
        textOne:
          'Con horas fijas se acaba la eterna pregunta de si picar algo. Para mucha gente, es lo mejor de todo.',
        textTwo:
          'También se aprende que el hambre no es una alarma. Viene, se va, y usted decide qué hacer con ella. Eso ayuda también los días sin ayuno.',
      },
    },
  },
};
