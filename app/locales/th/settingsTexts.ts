import { type TextParts } from '../textParts';

export const settingsTexts: TextParts['settingsTexts'] = {
  settings: {
    title: 'การตั้งค่า',
    viewStatistics: 'ดูสถิติ',
    viewAll: 'ดูทั้งหมด',
    healthData: 'ข้อมูลสุขภาพ',
    appSettings: 'การตั้งค่าแอป',
    beginAgain: {
      title: 'เริ่มต้นใหม่',
      alert: {
        title: 'เริ่มต้นใหม่ไหม?',
        description:
          'ความคืบหน้าและบันทึกทั้งหมดของคุณจะถูกลบ แล้วคุณจะคำนวณเป้าหมายแคลอรีใหม่ได้ ต้องการดำเนินการต่อหรือไม่?',
        startFresh: 'ลบและเริ่มใหม่',
      },
    },
    stopFastingTracker: {
      title: 'หยุดตัวติดตามการอดอาหาร',
      alert: {
        title: 'หยุดตัวติดตามการอดอาหารไหม?',
        description: 'แผนการอดอาหารที่ใช้อยู่จะหยุดลง คุณเริ่มใหม่ได้ทุกเมื่อ',
        stopPlan: 'หยุดแผน',
      },
    },
    burnedCalories: {
      title: 'แคลอรีที่เผาผลาญ',
      description: 'เพิ่มกิจกรรมในเป้าหมายรายวันของคุณ',
    },
    metricSystem: {
      title: 'ระบบเมตริก',
      switch: {
        turnOff: 'ปิดเพื่อใช้หน่วยอิมพีเรียล',
        turnOn: 'เปิดเพื่อใช้หน่วยเมตริก',
      },
    },
    language: 'ภาษา',
    speech: 'เสียงพูด',
    account: 'บัญชี',
    signIn: 'เข้าสู่ระบบ',
    profile: 'โปรไฟล์',
    signOut: 'ออกจากระบบ',
    wantToSignOut: 'ต้องการออกจากระบบหรือไม่?',
    other: 'อื่นๆ',
    rate: 'ให้คะแนนแอป',
    support: 'ติดต่อฝ่ายช่วยเหลือ',
    termsConditions: 'ข้อกำหนดและเงื่อนไข',
    confidentiality: 'นโยบายความเป็นส่วนตัว',
    supportError: {
      title: 'ยังไม่ได้ตั้งค่าแอปอีเมลของคุณ',
      openMail: 'เปิดอีเมล',
    },
    calorieGoal: {
      title: 'เป้าหมายแคลอรี่',
      description: 'เมื่อปรับเป้าหมายแคลอรีเอง โปรดทราบว่าอาจส่งผลต่อการลดน้ำหนักหรือเป้าหมายสุขภาพโดยรวมของคุณ',
      kcalDay: 'kcal / วัน',
      save: 'บันทึก',
      alert: {
        title: 'เป้าหมายต่ำเกินไป',
        description:
          'เพื่อสุขภาพของคุณ เป้าหมายแคลอรีต่อวันต้องไม่ต่ำกว่า 1500 kcal สำหรับผู้หญิง และ 1800 kcal สำหรับผู้ชาย กรุณาเลือกเป้าหมายที่สูงขึ้นเพื่อดำเนินการต่อ',
        gotIt: 'เข้าใจแล้ว',
      },
    },
    fastingReminders: 'การเตือนการอดอาหาร',
    macrosView: {
      title: 'มุมมองมาโคร',
      description: 'แตะมาสคอตเพื่อดูสัดส่วนมาโครของคุณ',
    },
  },
  deleteAccount: {
    title: 'ลบบัญชี',
    areYouSure: 'แน่ใจหรือไม่ว่าต้องการลบบัญชีของคุณ?',
    intro: 'ข้อมูลทั้งหมดของคุณในแอปจะถูกลบทันทีและกู้คืนไม่ได้',
    deviceTitle: 'ลบข้อมูลทั้งหมดในเครื่องนี้ไหม?',
    accountStays: 'หากคุณมีบัญชี บัญชีจะยังอยู่ ถ้าต้องการลบบัญชีด้วย ให้เข้าสู่ระบบก่อน',
    signedOutTitle: 'คุณถูกนำออกจากระบบแล้ว',
    signedOutDescription: 'บัญชีของคุณยังไม่ถูกลบ และทุกอย่างยังอยู่ที่นี่ เข้าสู่ระบบอีกครั้งแล้วค่อยลบ',
    errorTitle: 'เกิดข้อผิดพลาดขณะลบบัญชีของคุณ',
    errorOk: 'ตกลง',
    errorSupport: 'ฝ่ายช่วยเหลือ',
    description: 'รูปและบัญชีของคุณจะถูกลบด้วย',
  },
  catReview: 'รีวิวให้หน่อยได้ไหม เมี้ยวๆ...',
  tryNewLook: 'ลองลุคใหม่!',
  customizeYourTracking: 'ปรับแต่งการติดตามของคุณ',
  customizeYourTrackingFirstDescription:
    'เป็ดมีเพื่อนใหม่แล้ว! มาทักทายบีเวอร์ คาปิบารา แพนด้า แมว และเอเลี่ยนกัน',
  customizeYourTrackingDescriptionSecond2: 'แตะปุ่ม “อุ้งเท้า” แล้วเลือกลุคที่คุณชอบ — ไปกันเลย!',
};
