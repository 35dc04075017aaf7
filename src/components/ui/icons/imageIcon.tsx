/*
 * Makes icons directly on React Native's `Image`, layered by `overlay`.
 */
import { Image } from 'react-native';
import { overlay } from './overlay';

export const imageIcon = overlay(Image);
