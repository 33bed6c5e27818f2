export { drawCalls as measure } from '../phone/drawCalls';
