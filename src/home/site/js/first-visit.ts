import { greetFirstVisit } from '@/home/first-visit/wizard';

greetFirstVisit();
