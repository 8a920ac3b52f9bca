/*
 * Starts the chat as soon as this script runs.
 */
import { startChat } from './screen';

startChat();
