export const stories = {
  1: {
    title: '¿El azúcar es tan mala como dicen?',
    slides: {
      1: {
        title: 'El azúcar no es veneno',
        textOne:
          'Tu cuerpo funciona con glucosa, un azúcar simple. La obtiene de la fruta, el pan, el arroz y la leche, igual que de los dulces.',
        textTwo:
          'Lo que importa es cuánta comes, qué tan seguido y con qué la acompañas. Una cucharadita en el café no echa a perder un buen día.',
      },
      2: {
        title: '¿Natural o añadida?',
        text: 'El azúcar de una manzana viene con agua y fibra, así que llega despacio a la sangre y te llena. La de un refresco viene casi sola: en un minuto puedes tomarte el azúcar de varias manzanas y seguir con hambre. Por eso a los médicos les preocupa el azúcar añadida y no la fruta.',
      },
      3: {
        title: 'Dónde se esconde',
        textOne:
          'La cátsup, los yogures de sabores, la granola, los aderezos y el té helado suelen llevar más azúcar de lo que parece.',
        textTwo:
          'Lee la lista de ingredientes. El jarabe, la miel, el jugo concentrado y casi todo lo que termina en “osa” son azúcar. Si alguno aparece entre los primeros, tienes un postre en la mano.',
      },
      4: {
        title: 'Por qué pides más',
        textOne:
          'Lo dulce es energía rápida, y el cerebro te premia por encontrarla. Era útil cuando dulce quería decir fruta madura. Lo es menos junto a una máquina de botanas.',
        textTwo:
          'Los antojos son más fuertes con cansancio, con estrés o después de saltarte una comida. Dormir bien y comer bien a mediodía hacen más que la fuerza de voluntad.',
      },
      5: {
        title: 'Un dulce equilibrio',
        textOne:
          'Come el postre después de una comida y no por separado. Te conformarás con menos, y el azúcar en la sangre subirá más suavemente.',
        textTwo:
          'Reduce poco a poco, con un poco menos en el café cada semana. El paladar se acostumbra, y un día la cantidad de antes te parecerá demasiado dulce.',
      },
    },
  },
  2: {
    title: 'Mitos del ayuno y lo que es verdad',
    slides: {
      1: {
        title: 'Mito: pasarás hambre',
        textOne:
          'Pasar la noche sin comer es algo que tu cuerpo hace a diario. Para eso guarda parte de la energía de las comidas.',
        textTwo:
          'El hambre viene en oleadas y muchas veces se va sola. El agua, el té o el café negro te ayudan a aguantar. Si te mareas o te sientes mal, detente y come.',
      },
      2: {
        title: 'Mito: se pierde músculo',
        textOne:
          'Un ayuno de dieciséis horas no te costará tus músculos. El cuerpo recurre primero a sus reservas de azúcar y grasa.',
        textTwo:
          'El músculo se pierde cuando comes muy poco durante semanas y casi no te mueves. Come suficiente proteína y sigue levantando pesas, cargando bolsas y subiendo escaleras.',
      },
      3: {
        title: 'Mito: puedes comer de todo',
        textOne:
          'El ayuno marca la hora de las comidas, no lo que llevan. En ocho horas caben de sobra las papas fritas de un día entero.',
        textTwo:
          'Cuando el ayuno ayuda con el peso, es porque se come menos en menos tiempo. Con verduras, proteína y cereales integrales resulta más fácil.',
      },
      4: {
        title: 'Mito: entre más largo, mejor',
        text: 'Vale más un ayuno que puedas repetir que uno heroico que te dé pavor. A mucha gente le va bien con entre doce y dieciséis horas, la mitad de ellas durmiendo. Los ayunos muy largos pueden dejarte sin fuerzas y acabar en un asalto al refri. Pruébalos solo si tu médico está de acuerdo.',
      },
      5: {
        title: 'Verdad: no es para todos',
        textOne:
          'El ayuno no es para niños ni adolescentes, ni durante el embarazo o la lactancia, ni para quien haya tenido un trastorno alimentario.',
        textTwo:
          'Si tienes diabetes o tomas medicamentos con las comidas, consulta antes a tu médico. Y si el ayuno no es lo tuyo, con comidas regulares llegarás igual de bien a tu meta.',
      },
    },
  },
  3: {
    title: 'Por qué comer con quienes quieres',
    slides: {
      1: {
        title: 'Más que comida',
        textOne:
          'Una comida compartida es una pausa, una plática y un motivo para sentarse. Lo que hay en el plato casi pasa a segundo plano.',
        textTwo:
          'No hace falta un banquete. Sopa y pan con alguien que te cae bien ya son una buena noche, y nadie se acordará de si las servilletas combinaban.',
      },
      2: {
        title: 'Se come más despacio',
        text: 'Es difícil platicar y devorar la cena al mismo tiempo. Entre una historia y otra el tenedor descansa, y el estómago tiene tiempo de avisarle al cerebro que ya basta. Ese aviso tarda un rato, y un plato a solas frente a una pantalla suele estar vacío antes.',
      },
      3: {
        title: 'Se cocina mejor',
        textOne:
          'Poca gente hornea una charola de verduras solo para sí. Para dos o para cuatro, de pronto vale la pena.',
        textTwo:
          'Reparte también el trabajo: uno corta, otro mueve la olla, otro pone la mesa. Aprenderán trucos unos de otros, y quizá sobre algo para la comida de mañana.',
      },
      4: {
        title: 'Los niños miran',
        textOne:
          'Los niños aprenden a comer viendo a los demás. Un papá o una mamá que disfruta el brócoli convence más que cualquier discurso.',
        textTwo:
          'Deja que se sirvan y que decidan cuánto quieren. Un alimento nuevo suele necesitar muchos intentos, así que sigue ofreciéndolo sin presionar.',
      },
      5: {
        title: 'Sin celulares en la mesa',
        text: 'Deja los celulares en otro cuarto o, al menos, boca abajo. Se siente raro unos minutos, y luego empieza la plática. Si quieres registrar tu comida, toma la foto antes de sentarte. Todo lo demás puede esperar a que los platos estén vacíos.',
      },
      6: {
        title: 'Empieza con una comida',
        textOne:
          'Si sus horarios no coinciden, elijan una comida fija a la semana. El desayuno del domingo cuenta tanto como una cena.',
        textTwo:
          '¿No vives con nadie? Invita a alguien del vecindario, come con colegas o llama a una amistad mientras cocinan a la vez. La compañía también se planea, como el súper.',
      },
    },
  },
  4: {
    title: '¿Cómo elegir una buena botana?',
    slides: {
      1: {
        title: '¿Tienes hambre?',
        textOne:
          'Antes de abrir la alacena, pregúntate si ahora mismo te comerías una simple manzana. Si la respuesta es sí, tienes hambre.',
        textTwo:
          'Si solo te sirve una galleta, quizá sea cansancio, aburrimiento o sed. Toma un vaso de agua y unos minutos de aire fresco, y ve cómo te sientes.',
      },
      2: {
        title: 'Piensa en parejas',
        textOne:
          'Una buena botana tiene dos partes: algo con fibra y algo con proteína o grasa. Juntas te sostienen hasta la cena.',
        textTwo:
          'Prueba manzana con crema de cacahuate, zanahoria con hummus, frutos rojos con yogur o galletas saladas con queso. Cada una se prepara en un minuto.',
      },
      3: {
        title: 'Cuidado con la porción',
        textOne:
          'Las nueces son un alimento excelente, y es muy fácil pasarse. Un puñito es una botana; media bolsa, una comida.',
        textTwo:
          'Pon tu porción en un tazón y guarda la bolsa. La disfrutarás más que picando del paquete, porque te darás cuenta de que estás comiendo.',
      },
      4: {
        title: 'Que no te engañen',
        textOne:
          'Muchas barritas, licuados y chips de verduras parecen sanos y casi son golosinas. El frente del empaque es publicidad.',
        textTwo:
          'Dale la vuelta. Una lista corta de ingredientes que tendrías en tu cocina es buena señal. También lo es que lleve más fibra y proteína que azúcar.',
      },
      5: {
        title: 'Tenla a la mano',
        textOne:
          'Comemos primero lo que vemos. Pon fruta en la mesa y verduras cortadas al frente del refri. Las galletas pueden vivir en la repisa más alta.',
        textTwo:
          'Lleva algo para los días largos: nueces, un plátano o un huevo cocido. Es más barato que la panadería, y ya habrás elegido bien.',
      },
    },
  },
  5: {
    title: 'Cómo romper el ayuno con suavidad',
    slides: {
      1: {
        title: 'Sin prisa',
        textOne:
          'Tras muchas horas sin comer, el estómago agradece un comienzo tranquilo. Empieza con un vaso de agua y una porción pequeña.',
        textTwo:
          'Come despacio y espera unos minutos antes de repetir. Quizá descubras que necesitas mucho menos de lo que piden tus ojos.',
      },
      2: {
        title: 'Buenos primeros bocados',
        text: 'Elige algo suave y sencillo: yogur con frutos rojos, huevos revueltos, avena, una sopa de verduras o un plátano con unas nueces. Son fáciles de digerir y aportan algo de proteína o fibra. La comida de verdad puede llegar una hora después, cuando el apetito se haya calmado.',
      },
      3: {
        title: 'Lo que puede esperar',
        textOne:
          'Lo frito, lo picoso y las montañas de verdura cruda pueden dar retortijones con el estómago vacío.',
        textTwo:
          'Los dulces y el jugo disparan el azúcar en la sangre, que luego vuelve a caer, y pronto tendrás hambre otra vez. El alcohol también pega más fuerte: déjalo para más tarde o no lo tomes.',
      },
      4: {
        title: 'Prepáralo antes',
        text: 'El peor momento para decidir qué comer es justo cuando ya puedes hacerlo. Prepara tu primera comida mientras aún tienes calma: deja avena remojando en la noche, cuece unos huevos o congela sopa en porciones. Así el final del ayuno será un gusto y no una emergencia.',
      },
      5: {
        title: 'Las comidas siguientes',
        textOne:
          'No tienes que compensar las horas sin comer. Haz comidas normales hasta quedar a gusto.',
        textTwo:
          'Llena medio plato de verduras y agrega proteína, cereales integrales y un poco de aceite. Dormirás mejor y te costará menos empezar el próximo ayuno.',
      },
    },
  },
  6: {
    title: 'Come bien y refuerza tu autoestima',
    slides: {
      1: {
        title: 'Comer no es un examen',
        textOne:
          'No eres mejor persona por comer una ensalada ni peor por comer papas fritas. La comida no opina sobre ti.',
        textTwo:
          'A quien suelta la culpa suele resultarle más fácil comer bien. No hay nada contra qué rebelarse ni nada que compensar.',
      },
      2: {
        title: 'Cómo anima la comida',
        textOne:
          'El cerebro necesita energía constante. Las comidas regulares te ahorran esa hora de temblores y mal humor antes de la cena.',
        textTwo:
          'El pescado, las nueces, las leguminosas y las verduras de hoja aportan lo que forma el cerebro y los nervios.',
        textThree: 'Y prepararte una buena cena solo para ti es decirte que vales la pena.',
      },
      3: {
        title: 'Las pequeñas promesas cuentan',
        textOne:
          'La confianza crece cuando cumples lo que te prometes. Así que prométete cosas que puedas cumplir incluso en un mal día.',
        textTwo:
          '“Una verdura en cada cena” sirve. “Nunca más chocolate”, no. Cada pequeña promesa cumplida hace un poco más fácil la siguiente.',
      },
      4: {
        title: 'Cuida tus palabras',
        textOne:
          'Escucha cómo te hablas después de una comida abundante. ¿Le dirías eso a una amistad?',
        textTwo:
          'Prueba con hechos en lugar de juicios. “Comí más de lo que necesitaba y tenía estrés” es algo con lo que se puede trabajar. “No tengo disciplina” ni siquiera es verdad.',
      },
      5: {
        title: 'Tu propia medida',
        textOne:
          'Los cuerpos que ves en las redes posan, con buena luz y muchos retoques. Compararte con ellos es un juego que nadie gana.',
        textTwo:
          'Compárate con cómo estabas hace un mes. ¿Duermes mejor? ¿Se te hacen más cortas las escaleras? Eso también son resultados, y ninguna báscula los muestra.',
      },
      6: {
        title: 'Ponte de tu lado',
        textOne: 'Habrá días en que nada salga según el plan. Son parte de todo cambio que dura.',
        textTwo:
          'Haz la siguiente comida como si nada hubiera pasado. Si pensar en la comida o en tu cuerpo ocupa gran parte del día, habla con alguien de confianza o con un médico. Eso también es fortaleza.',
      },
    },
  },
  7: {
    title: 'Cómo hacer un súper saludable',
    slides: {
      1: {
        title: 'Primero come, luego compra',
        textOne:
          'El estómago vacío llena el carrito. Con hambre todo parece buena idea, sobre todo lo que se puede comer en el coche.',
        textTwo:
          'Come una botana antes de salir. Es la forma más barata de volver con menos galletas, y no exige nada de fuerza de voluntad.',
      },
      2: {
        title: 'Escribe una lista',
        textOne:
          'Planea tres o cuatro cenas, mira qué hay ya en el refri y anota lo que falta. La lista piensa por ti.',
        textTwo:
          'Deja una noche libre para las sobras. Tirarás menos comida, y lo agradecerás el día en que todo se alargue.',
      },
      3: {
        title: 'Empieza por lo verde',
        textOne:
          'Comienza por la fruta y la verdura y llena ahí buena parte del carrito. Lo que es de temporada sabe mejor y cuesta menos.',
        textTwo:
          'Elige algo que compres poco. Un bulbo de hinojo o una bolsa de lentejas pueden devolverle la vida a un menú aburrido.',
      },
      4: {
        title: 'Congelado también vale',
        textOne:
          'Las verduras congeladas se cosechan en su punto y se congelan poco después, así que conservan casi todas sus vitaminas. Y esperan con paciencia hasta que las necesites.',
        textTwo:
          'Lo mismo vale para los frijoles, el jitomate y el pescado enlatados. Elige los que no lleven azúcar añadida y tengan poca sal.',
      },
      5: {
        title: 'Lee la parte de atrás',
        textOne:
          'Los ingredientes aparecen por peso, de mayor a menor. Los tres primeros te dicen casi todo lo que necesitas saber.',
        textTwo:
          'Para comparar dos productos, mira los valores por 100 gramos. La porción que indica el empaque suele ser más chica que la de cualquiera.',
      },
      6: {
        title: 'Póntela fácil en casa',
        textOne:
          'Lo que no está en tu cocina no puede llamarte en la noche. Si te cuesta resistirte al helado, cómpralo solo cuando se te antoje.',
        textTwo:
          'Lava y corta algunas verduras en cuanto llegues. Diez minutos ahora, y la opción sana será la más rápida toda la semana.',
      },
    },
  },
  8: {
    title: '¿Saltarte el desayuno o la cena?',
    slides: {
      1: {
        title: 'La respuesta corta',
        text: 'Sáltate la comida que menos vayas a extrañar. Si ayunas dieciséis horas, suele sobrar una comida principal, y las dos opciones pueden funcionar. Al final deciden tu apetito, tu trabajo y la gente con la que te gusta comer. Un plan que encaja en tu vida es uno que seguirás cumpliendo el mes que viene.',
      },
      2: {
        title: 'Sin desayuno',
        textOne:
          'Te conviene si nunca tienes hambre en la mañana. El café o el té sin leche ni azúcar te llevan hasta una primera comida tardía.',
        textTwo:
          'Conservas la cena con tu familia o tus amistades. Procura que la comida de mediodía sea de verdad, o la noche puede convertirse en un largo picoteo.',
      },
      3: {
        title: 'Sin cena',
        textOne:
          'Les va bien a quienes madrugan y se despiertan con hambre. Se come en las horas activas y se duerme con el estómago ligero.',
        textTwo:
          'Además, el cuerpo maneja un poco mejor los carbohidratos temprano. Lo difícil es la vida social, porque casi todas las invitaciones son en la noche.',
      },
      4: {
        title: 'Escucha tu día',
        textOne:
          '¿Entrenas en la mañana? Te caerá bien desayunar después. ¿Trabajas hasta tarde? Entonces te costará terminar de comer temprano.',
        textTwo:
          'Prueba una opción una o dos semanas y anota cómo duermes, trabajas y te sientes. Luego prueba la otra. Tus propias notas valen más que cualquier regla.',
      },
      5: {
        title: 'Ninguna también vale',
        text: 'No hace falta saltarte nada para bajar de peso. Tres comidas más pequeñas al día pueden dar el mismo resultado, y a mucha gente le resultan más llevaderas. Si saltarte una comida te hace pensar en comer todo el día, es una buena razón para elegir otro camino.',
      },
      6: {
        title: 'Haz que funcione',
        textOne:
          'Mantén más o menos el mismo horario cada día, también el fin de semana. El hambre se aprende el horario en una semana, más o menos.',
        textTwo:
          'Pon proteína y verduras en las comidas que quedan, porque ahora tienen más trabajo. Y toma suficiente agua: a la sed le gusta disfrazarse de hambre.',
      },
    },
  },
  9: {
    title: '¿Es bueno beber durante las comidas?',
    slides: {
      1: {
        title: 'Una vieja advertencia',
        textOne:
          'Quizá hayas oído que el agua en la mesa diluye los jugos gástricos y arruina la digestión. Suena lógico.',
        textTwo:
          'Pero el estómago no es un vaso con una mezcla fija. Produce tanto ácido como pide la comida, y una bebida no le impide hacer su trabajo.',
      },
      2: {
        title: 'Lo que hace el agua',
        text: 'El agua ablanda la comida y la ayuda a avanzar. También da lugar a pausas: un sorbo entre bocados baja el ritmo, y te llenas antes. Si comes mucha fibra, necesitas el agua todavía más, porque la fibra solo hace su trabajo cuando tiene algo que absorber.',
      },
      3: {
        title: 'Antes de comer',
        textOne:
          'Un vaso de agua poco antes de comer puede calmar un poco el hambre. Hay quien así come algo menos.',
        textTwo:
          'Es un truco sencillo y sin inconvenientes para casi todo el mundo. Si tomar mucha de golpe te infla, da sorbos pequeños y repártelos a lo largo del día.',
      },
      4: {
        title: 'Ojo con las calorías',
        textOne:
          'El jugo, el refresco, la cerveza y el café dulce aportan calorías que casi no llenan. Dos vasos en la cena pueden equivaler a repetir plato.',
        textTwo:
          'Haz del agua tu bebida de cada día y trata las demás como lo que son. Si el agua sola te aburre, agrégale limón, menta o pepino.',
      },
      5: {
        title: 'Café y té',
        textOne:
          'El café y el té negro o verde dificultan que el cuerpo absorba el hierro de las plantas. Esto importa si tienes el hierro bajo.',
        textTwo:
          'Mejor tómalos más o menos una hora después de comer. Un poco de jugo de naranja o de pimiento con las lentejas hace lo contrario y ayuda a absorber el hierro.',
      },
      6: {
        title: '¡Pues salud!',
        text: 'Bebe con las comidas si te gusta, y si no, no lo hagas. Casi siempre la sed es una buena guía. Cuando haga calor, al hacer ejercicio y a medida que cumplas años, bebe un poco antes de tener sed. Si tu médico te puso un límite, ese es el que vale.',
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
          'Unas horas más tarde baja, y se abre el camino a las reservas. No notarás mucho, salvo quizá que te gruñan las tripas.',
      },
      2: {
        title: 'El gran cambio',
        textOne:
          'Cuando se agota el azúcar guardada en el hígado, el cuerpo quema más grasa. En muchas personas eso empieza después de unas doce horas.',
        textTwo:
          'Parte de la grasa se convierte en cetonas, que el cerebro puede usar como combustible. Cuándo ocurre depende de tu última comida y de cuánto te muevas.',
      },
      3: {
        title: 'Hora de ordenar',
        textOne:
          'Las células desarman sus piezas gastadas y las reutilizan. El ayuno parece favorecer esa limpieza, al menos en animales.',
        textTwo:
          'Todavía se estudia cuánto les aporta un ayuno diario a las personas. Es una idea bonita, pero no un motivo para pasar hambre más tiempo del que te sienta bien.',
      },
      4: {
        title: '¿La mente más clara?',
        textOne:
          'Hay quien se siente con energía y concentración al ayunar. A otros les duele la cabeza y andan de mal humor, sobre todo la primera semana.',
        textTwo:
          'Las dos cosas son comunes. Toma suficiente agua y elige un ayuno más corto si no se te pasan. Si sientes temblores, mareo o confusión, detente y come algo dulce de inmediato.',
      },
      5: {
        title: 'Un apetito más tranquilo',
        textOne:
          'Con horas fijas se acaba la eterna pregunta de si picar algo. Para mucha gente, es lo mejor de todo.',
        textTwo:
          'También se aprende que el hambre no es una alarma. Viene, se va, y tú decides qué hacer con ella. Eso ayuda también los días sin ayuno.',
      },
    },
  },
};
