export const settingsTexts = {
  settings: {
    title: 'Ajustes',
    viewStatistics: 'Ver estadísticas',
    viewAll: 'Ver todo',
    healthData: 'Datos de salud',
    appSettings: 'Ajustes de la app',
    beginAgain: {
      title: 'Empezar de nuevo',
      alert: {
        title: '¿Empezar de nuevo?',
        description:
          'Se borrarán su progreso y todos sus registros, y podrá volver a calcular su objetivo de calorías. ¿Seguro que quiere continuar?',
        startFresh: 'Empezar de cero',
      },
    },
    stopFastingTracker: {
      title: 'Detener el rastreador de ayuno',
      alert: {
        title: '¿Detener el rastreador de ayuno?',
        description: 'Se detendrá el plan de ayuno activo. Puede reanudarlo cuando quiera',
        stopPlan: 'Detener plan',
      },
    },
    burnedCalories: {
      title: 'Calorías quemadas',
      description: 'Añada la actividad a su objetivo diario',
    },
    metricSystem: {
      title: 'Sistema métrico',
      switch: {
        turnOff: 'Desactive para usar unidades imperiales',
        turnOn: 'Active para usar unidades métricas',
      },
    },
    language: 'Idioma',
    speech: 'Voz',
    account: 'Cuenta',
    signIn: 'Iniciar sesión',
    profile: 'Perfil',
    signOut: 'Cerrar sesión',
    wantToSignOut: '¿Quiere cerrar sesión?',
    other: 'OTROS',
    rate: 'Valorar la app',
    support: 'Contactar con soporte',
    termsConditions: 'Términos y condiciones',
    confidentiality: 'Política de privacidad',
    supportError: {
      title: 'Su cliente de correo no está configurado',
      openMail: 'Abrir correo',
    },
    calorieGoal: {
      title: 'Objetivo de calorías',
      description:
        'Si cambia su objetivo de calorías a mano, tenga en cuenta que puede afectar a su pérdida de peso o a sus objetivos de salud.',
      kcalDay: 'kcal/día',
      save: 'Guardar',
      alert: {
        title: 'Objetivo demasiado bajo',
        description:
          'Por motivos de salud, el objetivo diario debe ser de al menos 1500 kcal para mujeres y 1800 kcal para hombres. Elija un objetivo más alto para continuar.',
        gotIt: 'Entendido',
      },
      unsafe: 'Con su objetivo diario actual, podría perder más peso del que le conviene.',
      raise: 'Subir a {{value}}',
      keep: 'Mantener {{value}}',
    },
    fastingReminders: 'Recordatorios de ayuno',
    macrosView: {
      title: 'Vista de macros',
      description: 'Toque la mascota para ver el desglose de sus macros',
    },
  },
  deleteAccount: {
    title: 'Eliminar cuenta',
    areYouSure: '¿Seguro que quiere eliminar su cuenta?',
    intro: 'Todos sus datos en la app se eliminarán de inmediato y no será posible recuperarlos.',
    deviceTitle: '¿Eliminar todos los datos de este dispositivo?',
    accountStays:
      'Si tiene una cuenta, se conservará. Para eliminarla también, inicie sesión primero.',
    signedOutTitle: 'Se ha cerrado su sesión',
    signedOutDescription:
      'Su cuenta no se ha eliminado y todo sigue aquí. Vuelva a iniciar sesión y elimínela después.',
    errorTitle: 'Se produjo un error al eliminar su cuenta.',
    errorOk: 'Aceptar',
    errorSupport: 'Soporte',
    description: 'También se eliminarán sus fotos y su cuenta.',
  },
  catReview: '¿Nos deja una reseña? Miau, miau...',
  tryNewLook: '¡Pruebe un nuevo look!',
  customizeYourTracking: 'Personalice su registro',
  customizeYourTrackingFirstDescription:
    '¡El pato tiene nuevos amigos! Salude al castor, capibara, panda, gato y alien.',
  customizeYourTrackingDescriptionSecond2:
    'Toque el botón “Patita” y elija su skin favorita: ¡vamos a registrar juntos!',
};
