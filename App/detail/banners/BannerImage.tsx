/*
 * Draws one promotional image, which acts as a link only when it has an address.
 */
import { Image, Pressable, StyleSheet } from 'react-native';
import { navigateToUrlIfExist } from '../../links/navigateToUrl';
import type { PromotionImage } from '../../tenders/records/recordParts';

interface Props {
  readonly image: PromotionImage;
  readonly onOpen?: () => void;
}

/** A promotional image as wide as the cards around it. One with an address leads there. */
export const BannerImage = ({ image: { imgMobile, url }, onOpen }: Props) => {
  // An entry without a mobile image takes no room, not even its margin.
  if (!imgMobile) return null;
  // The press is disabled without an address, so onOpen runs only for images that lead somewhere,
  // and before the navigation starts.
  const open = (): void => {
    onOpen?.();
    if (url) navigateToUrlIfExist({ url });
  };
  return (
    <Pressable
      aria-label="Promotion"
      disabled={!url}
      onPress={open}
      role={url ? 'link' : 'img'}
      style={styles.frame}
    >
      <Image resizeMode="cover" source={{ uri: imgMobile }} style={styles.image} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  frame: { marginTop: 12, marginHorizontal: 12, borderRadius: 10, overflow: 'hidden' },
  image: { width: '100%', minHeight: 50, aspectRatio: 3.5 },
});
