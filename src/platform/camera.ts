/** Films one video with the phone's camera, and gives its address; nothing when the person thinks better of it. */
export async function captureVideo(longestSeconds: number): Promise<{ address: string } | 'cancelled' | 'refused'> {
  const { launchCameraAsync, requestCameraPermissionsAsync } = await import('expo-image-picker');
  if (!(await requestCameraPermissionsAsync()).granted) return 'refused';
  const { assets } = await launchCameraAsync({ mediaTypes: 'videos', videoMaxDuration: longestSeconds });
  return assets?.[0]?.uri ? { address: assets[0].uri } : 'cancelled';
}
