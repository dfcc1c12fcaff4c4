export { addScreenshotListener } from 'expo-screen-capture';
