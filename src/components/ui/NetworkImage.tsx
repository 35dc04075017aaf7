export { Image as NetworkImage } from 'expo-image';
