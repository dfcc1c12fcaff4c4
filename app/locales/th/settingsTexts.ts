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
  },
  deleteAccount: {
    title: 'ลบบัญชี',
    areYouSure: 'แน่ใจหรือไม่ว่าต้องการลบบัญชีของคุณ?',
    intro: 'ข้อมูลทั้งหมดของคุณในแอปจะถูกลบทันทีและกู้คืนไม่ได้',
    deviceTitle: 'Delete all data on this device?',
    accountStays: 'If you have an account, it stays. To delete it too, sign in first.',
    signedOutTitle: 'You’ve been signed out',
    signedOutDescription:
      'Your account wasn’t deleted, and everything is still here. Sign in again, then delete it.',
    errorTitle: 'เกิดข้อผิดพลาดขณะลบบัญชีของคุณ',
    errorOk: 'ตกลง',
    errorSupport: 'ฝ่ายช่วยเหลือ',
  },
};
