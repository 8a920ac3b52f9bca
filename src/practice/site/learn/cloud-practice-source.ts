/*
 * Creates one cloud practice source and shares it through the window.
 */
import { cloudPracticeSource } from '@/practice/quick/cloud-source';

window.CloudPracticeSource = cloudPracticeSource();
