import { type RefObject } from 'react';
import { View } from 'react-native';
import { type MealInputDescribeMode } from '@/app/ui/navigation/routeParams';
import { type SheetHandle } from '@/app/ui/sheets';

interface DescribeLayoutProps {
  modalRef: RefObject<SheetHandle | null>;
  mode?: MealInputDescribeMode;
  selectedDate?: string;
}

export function DescribeLayout(_: DescribeLayoutProps) {
  return <View />;
}
