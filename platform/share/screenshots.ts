/** Calls back at each screenshot that the person takes of the app, until it is removed. */
export { addScreenshotListener } from 'expo-screen-capture';
