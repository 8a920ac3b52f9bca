import { startChat } from './chat';

startChat();
