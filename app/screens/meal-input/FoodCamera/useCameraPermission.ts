export { useCameraPermission } from '@/app/ui/camera/useCameraPermission';
