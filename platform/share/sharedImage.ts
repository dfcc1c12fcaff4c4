import { File, Paths } from 'expo-file-system';

/** The picture that was last shared. Android can only share files from this cache directory. */
export const getSharedImage = () => new File(Paths.cache, 'Dovu.png');
