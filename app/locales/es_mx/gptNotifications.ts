export const gptNotifications = {
  gpt_breakfast_1: {
    title: '¡Buenos días! 🌞',
    description: 'Registra tu desayuno mientras el café sigue caliente. ☕🍞',
  },
  gpt_breakfast_2: {
    title: '¡Planea con tiempo! 📅',
    description: 'Piensa ya en la comida. 🥪 Un snack en la mochila también ayuda. 🍎',
  },
  gpt_breakfast_3: {
    title: '¡Llévate un snack! 🥜',
    description: 'Mejor nueces o fruta que la máquina de botanas. Planea ya tus snacks. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: '¡Primero la foto, luego el bocado! 📸',
    description: 'Tómale una foto a tu desayuno antes de empezar a comer. 🍳',
  },
  gpt_breakfast_5: {
    title: '¿Huevos o avena? 🥚',
    description: 'Elijas lo que elijas, regístralo y fíjate cuánto tiempo te llena. 🥣',
  },
  gpt_breakfast_6: {
    title: 'El desayuno sabe mejor con un plan',
    description: 'Organicemos las comidas de hoy, del primer bocado al último. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'La cena de hoy empieza ahora',
    description: 'Sácala del congelador antes de salir. 🧊 ¿Qué va a ser?',
  },
  gpt_breakfast_8: {
    title: 'Empezar despacio está bien. 🐢',
    description: 'Come cuando tengas hambre y regístralo entonces. 🥣',
  },
  gpt_breakfast_9: {
    title: '¡Hola, hambre! 👋',
    description: 'Registra primero el desayuno y luego piensa en la comida. 🥗',
  },
  gpt_breakfast_10: {
    title: '¿Se te antoja algo dulce hoy? 🍦',
    description: 'Inclúyelo ya en tu plan y disfrútalo sin remordimientos. 😋',
  },
  gpt_breakfast_11: {
    title: '¡Arriba y a registrar! 🌅',
    description: 'Desayunar lleva unos minutos. Registrarlo, unos segundos. ⏰✨',
  },
  gpt_breakfast_12: {
    title: '¡Piensa desde la mañana! 🤙',
    description: 'Decide ya tus comidas, antes de que el hambre decida por ti. 🧠',
  },
  gpt_breakfast_13: {
    title: '¡Carga energía antes de salir! 🚴‍♂️',
    description: 'Un buen desayuno te acompaña toda la mañana. Regístralo primero. 🥚',
  },
  gpt_breakfast_14: {
    title: '¡Ponle color! 🌈',
    description: 'Frutos rojos, jitomate o espinacas mejoran cualquier desayuno. 🍓',
  },
  gpt_breakfast_15: {
    title: '¡Empieza con proteína! 🍳',
    description: 'Huevo, yogur o frijoles en el desayuno te llenan por más tiempo. 💪',
  },
  gpt_breakfast_16: {
    title: '¡Hoy toca un día movido! 💼',
    description: 'Elige ya tu comida, para que el día no la elija por ti. 📌',
  },
  gpt_breakfast_17: {
    title: '¡Adelántate a la tarde! 🍫',
    description: 'A los antojos les encanta que te saltes comidas. Planea un snack. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: '¡Prueba este truquito! 🪄✨',
    description: 'Registra el desayuno antes de comértelo. Un truco mínimo que funciona. 📝👌',
  },
  gpt_breakfast_19: {
    title: '¡El agua va primero! 💧🥛',
    description: 'Toma un vaso, luego el desayuno y luego un registro rápido. ✅',
  },
  gpt_breakfast_20: {
    title: 'Recuerda tu motivo.',
    description: 'Ten presente tu “porqué” al planear las comidas de hoy.',
  },
  gpt_track_calories_1: {
    title: '¡Pequeños registros, gran visión! 🧩',
    description: 'Cada comida que registras muestra un poco más de cómo comes. 🔍',
  },
  gpt_track_calories_2: {
    title: '¡Tú puedes! 💪',
    description: 'Registra las comidas de hoy y tu meta estará un día más cerca. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Paso a paso, caloría a caloría. 📊',
    description: 'Así se alcanzan las metas de peso. Registra tu próxima comida. 👣',
  },
  gpt_track_calories_4: {
    title: '¿Se te pasó una comida? 🤷',
    description: 'Agrégala ahora de memoria. Más vale un cálculo aproximado que un hueco.',
  },
  gpt_track_calories_5: {
    title: '¡Sal a caminar! 🚶‍♀️',
    description: 'Y después regístralo. Cada movimiento cuenta en tu día. 👟',
  },
  gpt_track_calories_6: {
    title: '¡El aceite también cuenta! 🫒',
    description: 'Una cucharada en el sartén suma. Regístrala con la comida. 🥄',
  },
  gpt_track_calories_7: {
    title: '¡Mantén el ritmo! 🥁',
    description: 'Registra justo después de comer y no tendrás nada pendiente. 🎶',
  },
  gpt_track_calories_8: {
    title: '¡No hacen falta días perfectos! 🙂',
    description: 'Una cena grande no arruina tu semana. Regístrala y sigue adelante.',
  },
  gpt_track_calories_9: {
    title: '¡Un truco para días pesados! ⚡️',
    description: 'Guarda lo que comes seguido y regístralo de nuevo con un toque. ❤️',
  },
  gpt_track_calories_10: {
    title: '¡Mira hasta dónde has llegado! 🏔️',
    description: 'Abre tus estadísticas y verás todos los días que has registrado. 📈',
  },
  gpt_track_calories_11: {
    title: '¿Cenas fuera hoy? 🍝',
    description: 'Tómale una foto al plato antes del primer bocado y disfrútalo. 📸',
  },
  gpt_track_calories_12: {
    title: 'Nadie califica tu diario. 🤝',
    description: 'Un registro sincero es el que más te ayuda. Anota las galletas. 🍪',
  },
  gpt_track_calories_13: {
    title: '¿Tienes hambre? ¡Come! 🍽️',
    description: 'Si solo es aburrimiento, una caminata corta ayuda más. Registra lo que comas.',
  },
  gpt_track_calories_14: {
    title: '¡Sigue rodando! 🚴‍♂️',
    description: 'Tu racha crece con cada día que registras. 🔥',
  },
  gpt_track_calories_15: {
    title: '¡Mantén la inspiración! 🌈',
    description: 'Prueba una verdura que nunca hayas cocinado y registra el resultado. 🥦',
  },
  gpt_track_calories_16: {
    title: '¡Mejor flexible que estricto! 🤸‍♀️',
    description: 'Deja lugar para lo que te encanta. Ese plan sí se puede mantener. 🍕',
  },
  gpt_track_calories_17: {
    title: '¡Cuenta también lo que tomas! 🥤',
    description: 'Jugo, café con leche, cerveza: se olvidan fácil y se registran rápido. ☕',
  },
  gpt_track_calories_18: {
    title: 'Descubre qué te llena.',
    description: 'Tu registro lo sabe. Echa un vistazo a los últimos días. 👀',
  },
  gpt_track_calories_19: {
    title: '¡Paciencia y progreso! ⏳',
    description: 'Tu peso sube y baja. Lo que cuenta son tus hábitos.',
  },
  gpt_track_calories_20: {
    title: '¿Todo al día? ✅',
    description:
      'Agrega lo que hayas comido desde tu último registro y tu día estará completo hasta ahora.',
  },
  features_push_1: {
    title: 'Hora de registrar tu comida 🍽️',
    description: 'Tómale foto a lo que comes - listo en segundos.',
  },
  features_push_1_test_has_log: {
    title: 'Buen comienzo 👌',
    description: 'Tu primera comida ya está — registra la próxima cuando te sientes a comer.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Casi listo 💪',
    description: 'Empezaste a registrar una comida. Vamos a terminarla.',
  },
  features_push_1_test_not_started_log: {
    title: 'Cuando tú quieras',
    description: 'Basta una sola comida para poner tu plan en marcha.',
  },
  features_push_3_test_has_log: {
    title: 'Mantén el hábito',
    description: 'Ayer registraste tus comidas. Empieza hoy igual, con el desayuno.',
  },
  features_push_3_test_no_logs: {
    title: 'Nuevo día, nuevo comienzo 🌱',
    description: 'Registra tu primera comida del día — solo necesitas una foto.',
  },
  features_push_2: {
    title: 'Tu plan de peso está listo 🎯',
    description: 'Está hecho para ti y te espera - míralo ahora.',
  },
  features_push_3: {
    title: 'Hoy también va en tu diario 📝',
    description: 'Registra lo que llevas hasta ahora, snacks incluidos.',
  },
  features_push_4: {
    title: '¿Te da curiosidad el ayuno? 🌙',
    description: 'La noche hace casi todo el trabajo - toca para ver si te conviene.',
  },
  features_push_5: {
    title: 'Tu plato = progreso 🥗',
    description: 'Registra lo que hay en él - así descubres qué te funciona.',
  },
  features_push_6: {
    title: 'Come con inteligencia 💡',
    description: 'Tus consejos personales están listos - toca para leerlos.',
  },
  features_push_7: {
    title: 'Verás antes los resultados 📈',
    description: 'Registra tus calorías y sabrás pronto qué ajustar.',
  },
  features_push_8: {
    title: 'Súbete a la báscula ⚖️',
    description: 'Pésate cada día y verás la tendencia detrás de los altibajos.',
  },
  features_push_9: {
    title: '¿Sientes cansancio? ⚡',
    description: 'Puede deberse a tus comidas — regístralas y descúbrelo.',
  },
  features_push_10: {
    title: 'Hoy basta con un paso 👣',
    description: 'Dalo hacia tu meta - tu plan te dice cuál.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nueva semana, nuevo registro ⚖️',
      description: 'Registra tu peso hoy y sigue tu progreso.',
    },
    friday: {
      title: 'Mira tu progreso semanal 📊',
      description: 'Pésate ahora para compararlo con el lunes',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Registra una comida con una foto',
    description: 'Tómale foto a tu plato — Dovu cuenta las calorías por ti',
  },
  easyTracking_push_1_unfinished: {
    title: 'Ya casi está 👍',
    description: 'Toma la foto — Dovu se encarga de contar',
  },
  easyTracking_push_2_logged_yesterday: {
    title: '¿Todo listo para hoy?',
    description: 'Tómale foto a tu desayuno y mira tu plan de {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Empieza con una foto 📷',
    description: 'Tómale foto a tu desayuno — Dovu cuenta las calorías',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Te quedan {{caloriesLeft}} kcal hoy',
    description: 'Agrega tu comida — basta una foto',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Tu plan de hoy: {{caloriesTotal}} kcal',
    description: 'Una foto de tu comida es un buen punto de partida',
  },
  easyTracking_push_4_active: {
    title: 'Sigue así',
    description: 'Tómale foto a tu desayuno y mira tus {{caloriesTotal}} kcal de hoy',
  },
  easyTracking_push_4_lapsed: {
    title: 'Retómalo donde lo dejaste',
    description: 'Tómale foto a una comida y mira tus {{caloriesTotal}} kcal de hoy',
  },
  easyTracking_push_4_never_logged: {
    title: 'Basta una foto 📷',
    description: 'Sin escribir ni buscar — Dovu cuenta las calorías',
  },
  easyTracking_push_5_active: {
    title: 'Desayuno, una foto',
    description:
      'Registrar ya es cosa de segundos — toma la foto y mira tus {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Tu plan empieza con una comida',
    description: 'Registra una para empezar a avanzar hacia {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Tu primer paso está a medias',
    description: 'Termina de registrar tu comida para poner tu plan en marcha',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Un día más cerca',
    description: 'Registra las comidas de hoy para seguir rumbo a {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Hoy es un buen día para empezar',
    description: 'Empieza a registrar hoy para llegar a {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Vas por buen camino',
    description: 'Registra tu comida para seguir avanzando hacia {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Sigue rumbo a {{goalWeight}}',
    description: 'Registra tu comida y mira cómo va tu día',
  },
  weightLoss_push_4_active: {
    title: 'Tu esfuerzo suma',
    description: 'Registra hoy para seguir rumbo a {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Un día perdido es solo un día',
    description: 'Registra una comida para retomar el camino hacia {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Para empezar basta una comida',
    description: 'Regístrala y da tu primer paso hacia {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Tu hábito va tomando forma',
    description: 'Sigue registrando para llegar a {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Tu primer hallazgo está a una comida de distancia',
    description: 'Regístrala y Dovu empezará a aprender cómo comes',
  },
  insights_push_1_unfinished: {
    title: 'Tu primer hallazgo está cerca',
    description: 'Termina tu registro y Dovu podrá buscar patrones',
  },
  insights_push_2_logged_yesterday: {
    title: 'Un patrón va tomando forma',
    description: 'Registra las comidas de hoy para verlo mejor',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Tus hallazgos te esperan',
    description: 'Registra tu desayuno y Dovu se pondrá a trabajar',
  },
  insights_push_3_has_log_today: {
    title: 'Te quedan {{caloriesLeft}} kcal hoy',
    description: 'Registra tu comida para completar el panorama',
  },
  insights_push_3_no_log_today: {
    title: 'Hoy sigue siendo una página en blanco',
    description: 'Registra tu comida y Dovu podrá aprender de ella',
  },
  insights_push_4_active: {
    title: 'Dos días de datos',
    description: 'Registra hoy y el patrón se verá más claro',
  },
  insights_push_4_lapsed: {
    title: 'Tus hallazgos están en pausa',
    description: 'Registra una comida para retomarlos',
  },
  insights_push_4_never_logged: {
    title: '¿Quieres saber cómo comes de verdad?',
    description: 'Registra una comida y Dovu empezará a contártelo',
  },
  insights_push_5_active: {
    title: 'Tu patrón de 3 días está listo',
    description: 'Ven a ver qué encontró Dovu en tus comidas',
  },
};
