import { getDocumentAsync } from 'expo-document-picker';
import * as images from 'expo-image-picker';

const oneImage = { mediaTypes: ['images' as const], quality: 1 };

/** Where photos come from: each asks for its permission first. */
export const photoSources = {
  library: {
    getPermission: () => images.getMediaLibraryPermissionsAsync(),
    requestPermission: () => images.requestMediaLibraryPermissionsAsync(),
    open: () => images.launchImageLibraryAsync({ ...oneImage, selectionLimit: 1 }),
  },
  camera: {
    getPermission: () => images.getCameraPermissionsAsync(),
    requestPermission: () => images.requestCameraPermissionsAsync(),
    open: () => images.launchCameraAsync({ ...oneImage, cameraType: images.CameraType.back }),
  },
};

/** The system's own window for files. */
export const openFilePicker = () => getDocumentAsync({ type: ['image/*', 'application/pdf'], base64: false });
