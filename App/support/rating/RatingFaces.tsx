/*
 * Draws the five faces as a radio group and reports the one pressed. The parent owns the choice
 * and hands it back as `selected`. For a rating of 4 or 5 the group gives way to that single face,
 * which can't be pressed.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { isHappy, type Rating } from './ratingTexts';

interface Face {
  readonly rating: Rating;
  readonly icon: IconName;
  readonly label: string;
}

/**
 * Drawn in this order, from worst to best. The labels are what a screen reader says, and the tests
 * find the faces by them.
 */
const FACES: readonly Face[] = [
  { rating: 1, icon: 'Rating1', label: 'Very bad' },
  { rating: 2, icon: 'Rating2', label: 'Bad' },
  { rating: 3, icon: 'Rating3', label: 'Fair' },
  { rating: 4, icon: 'Rating4', label: 'Good' },
  { rating: 5, icon: 'Rating5', label: 'Very good' },
];

const SIZE = 50;
const SELECTED_SIZE = 65;
const CHOSEN_SIZE = 100;

interface Props {
  readonly selected?: Rating;
  readonly onSelect: (rating: Rating) => void;
}

/** Five faces to choose from. A happy one stays alone. */
export const RatingFaces = ({ selected, onSelect }: Props) => {
  // `isHappy` is false for no rating, so `happy` is a face only for 4 or 5. A choice of 2 keeps
  // the row, with that face at 65 and the others at 50.
  const happy = isHappy(selected) && FACES.find(({ rating }) => rating === selected);
  if (happy) return <Icon name={happy.icon} width={CHOSEN_SIZE} />;
  return (
    <View aria-label="Rating" role="radiogroup" style={styles.faces}>
      {FACES.map(({ rating, icon, label }) => (
        <Pressable
          aria-checked={rating === selected}
          aria-label={label}
          key={rating}
          onPress={() => onSelect(rating)}
          role="radio"
        >
          <Icon name={icon} width={rating === selected ? SELECTED_SIZE : SIZE} />
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  faces: {
    minHeight: SELECTED_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
});
