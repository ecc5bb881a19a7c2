import { StyleSheet, View } from 'react-native';

import { ApiCommandTextButton } from '@/components/kit/buttons/ApiCommandTextButton';
import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { HeaderActionButton } from '@/components/kit/buttons/HeaderActionButton';
import { IconButton } from '@/components/kit/buttons/IconButton';
import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { PostButton, PostButtonEmptyState } from '@/components/kit/buttons/PostButton';
import { QueryCancelIcon } from '@/components/kit/buttons/QueryCancelIcon';
import { RectangleIconButton } from '@/components/kit/buttons/RectangleIconButton';
import { SquareIconButton } from '@/components/kit/buttons/SquareIconButton';
import { TextButton } from '@/components/kit/buttons/TextButton';
import { ShareTypeIcon } from '@/components/kit/pictures/ShareTypeIcon';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

const press = () => console.log('Pressed');

export const examples: Examples = {
  'TextButton, sizes': ({ word }) => (
    <View style={styles.column}>
      {(['small', 'medium', 'large', 'semiBig'] as const).map(size => (
        <View key={size} style={styles.row}>
          <TextButton size={size} onPress={press}>
            {word}
          </TextButton>
          <TextButton size={size} roundedDesign onPress={press}>
            {word}
          </TextButton>
        </View>
      ))}
      {(['big', 'big50Height', 'huge'] as const).map(size => (
        <TextButton key={size} size={size} onPress={press}>
          {word}
        </TextButton>
      ))}
    </View>
  ),
  'TextButton, two in a row': ({ word }) => (
    <View style={styles.row}>
      <TextButton size="big" secondary onPress={press}>
        {word}
      </TextButton>
      <TextButton size="big" onPress={press}>
        OK
      </TextButton>
    </View>
  ),
  'TextButton, looks': ({ word }) => (
    <View style={styles.row}>
      {[
        { secondary: true },
        { secondaryNewDesign: true },
        { active: true },
        { active: true, secondaryNewDesign: true },
        { disabled: true },
        { disabled: true, secondary: true },
        { disabled: true, disabledBGColor: vardumColors.apricot },
        { iconName: 'plus', isAwesomeIcon: true, iconSize: 14 },
      ].map((look, index) => (
        <TextButton key={index} size="medium" {...look} onPress={press}>
          {word}
        </TextButton>
      ))}
    </View>
  ),
  'TextButton, busy': ({ word }) => (
    <View style={styles.row}>
      {[{}, { secondary: true }, { secondaryNewDesign: true }, { active: true }].map((look, index) => (
        <TextButton key={index} size="large" busy {...look} onPress={press}>
          {word}
        </TextButton>
      ))}
    </View>
  ),
  ApiCommandTextButton: ({ word }) => (
    <ApiCommandTextButton command="auth.signIn" size="big50Height" onPress={press}>
      {word}
    </ApiCommandTextButton>
  ),
  'NewTextButton, sizes': ({ word }) => (
    <View style={styles.column}>
      {Object.values(NewTextButton.sizes).map(size => (
        <NewTextButton key={size} size={size} onPress={press}>
          {word}
        </NewTextButton>
      ))}
    </View>
  ),
  'NewTextButton, looks': ({ word }) => (
    <View style={styles.row}>
      {[
        {},
        { active: true },
        { secondary: true },
        { disabled: true },
        { withShadow: true },
        { iconName: 'plus', iconWeight: 'solid' as const },
        { iconName: 'location' },
        { emoji: 'thanks' as const },
        { emoji: 'clap' as const },
        { customColor: vardumColors.green, busy: true, style: { width: 90 } },
      ].map((look, index) => (
        <NewTextButton key={index} autoWidth {...look} style={[styles.padded, look.style]} onPress={press}>
          {word}
        </NewTextButton>
      ))}
    </View>
  ),
  HeaderActionButton: ({ word }) => (
    <View style={styles.row}>
      <HeaderActionButton color={vardumColors.azureTwo} onPress={press}>
        {word}
      </HeaderActionButton>
    </View>
  ),
  IconButton: () => (
    <View style={styles.row}>
      {(['small', 'default', 'large', 'xlarge'] as const).map(size => (
        <IconButton key={size} name="edit" size={size} onPress={press} />
      ))}
      <IconButton name="bell" isAwesomeIcon iconColor="azure" onPress={press} />
      <IconButton name="bell" isAwesomeIcon weight="solid" disabled onPress={press} />
    </View>
  ),
  'SquareIconButton, RectangleIconButton': () => (
    <View style={styles.row}>
      {(['default', 'secondary', 'outline', 'dotted'] as const).map(type => (
        <View key={type} style={styles.row}>
          <SquareIconButton iconName="edit" type={type} onPress={press} />
          <SquareIconButton iconName="edit" type={type} size="large" onPress={press} />
          <SquareIconButton iconName="edit" type={type} disabled onPress={press} />
        </View>
      ))}
      <RectangleIconButton iconName="camera" onPress={press} />
      <RectangleIconButton iconName="camera" disabled onPress={press} />
    </View>
  ),
  ShareTypeIcon: () => (
    <View style={styles.row}>
      <ShareTypeIcon
        iconName="whatsapp"
        iconSize={16}
        isAwesomeIcon
        iconWeight="brands"
        color="#25d366"
        style={{ borderColor: '#25d366' }}
        onPress={press}
      />
      <ShareTypeIcon iconName="vardum-symbol" iconSize={20} color={vardumColors.green} onPress={press} />
    </View>
  ),
  CallToActionArea: ({ sentence }) => (
    <View style={styles.column}>
      <CallToActionArea text={sentence} iconName="plus" iconSize={16} style={styles.area} onPress={press} />
      <CallToActionArea text={sentence} iconName="image" isSecondary mediumWeight style={styles.area} onPress={press} />
    </View>
  ),
  QueryCancelIcon: () => (
    <View style={styles.field}>
      <QueryCancelIcon style={styles.cancel} onPress={press} />
    </View>
  ),
  PostButton: ({ sentence }) => (
    <View style={styles.column}>
      <PostButton text={sentence} onPress={press} />
      <PostButton isSecondary onPress={press} />
      <PostButtonEmptyState />
    </View>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  padded: { paddingHorizontal: 15 },
  area: { padding: 15 },
  field: { height: 40, borderRadius: 8, backgroundColor: vardumColors.fillGrey },
  cancel: { top: 13 },
});
