import { useTexts } from '@/i18n/useTexts';

/** Catalog texts that say what a glyph means. */
const meanings = new Map([
  ['back-arrow', 'page.create.part2.go_back'],
  ['angle-left', 'page.create.part2.go_back'],
  ['chevron-left', 'page.create.part2.go_back'],
  ['angle-right', 'common.buttons.next'],
  ['chevron-right', 'common.buttons.next'],
  ['close', 'common.buttons.close'],
  ['times', 'common.buttons.close'],
  ['times-circle', 'common.buttons.close'],
  ['search', 'header.search'],
  ['edit', 'comment.title'],
  ['pen', 'comment.title'],
  ['pencil', 'comment.title'],
  ['delete', 'modals.delete.delete_button'],
  ['trash-alt', 'modals.delete.delete_button'],
  ['plus', 'list.view.add_button'],
  ['plus-circle', 'list.view.add_button'],
  ['share', 'list.view.share_button'],
  ['share-alt', 'list.view.share_button'],
  ['filter', 'filters.ok_button.default'],
  ['sliders-h', 'filters.ok_button.default'],
  ['cog', 'appMenu.settings'],
  ['bell', 'communication_center.sub_tabs.sub_tab_1'],
  ['bookmark', 'list.view.save_button'],
  ['send', 'chat.send_button'],
  ['comment', 'common.buttons.message'],
  ['add-friend', 'common.buttons.add_friend'],
  ['ellipsis-h', 'common.share.more'],
  ['more', 'common.share.more'],
  ['more-horizontal', 'common.share.more'],
  ['info-circle', 'common.share.more'],
  ['image', 'communication_center.conversations.image_message'],
  ['clock', 'post_editor.dates_editor.schedule_post_header'],
]);

/** What a button is called that shows nothing but a glyph; the glyph's own name where no text fits. */
export function useGlyphName(glyph: string) {
  const { t } = useTexts();
  return t(meanings.get(glyph) ?? `glyphs.${glyph.replaceAll('-', '_')}`);
}
