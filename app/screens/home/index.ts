export { Main } from './Main/Main';
