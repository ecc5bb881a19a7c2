import { type Language } from '../locales';
import { type TranslationRules } from './checkTranslation';

/** New texts that wait for a translation: members read them in English meanwhile. Whoever translates the last one clears it. */
export const awaitedTexts: string[] = [];

const keys = (list: string) => list.trim().split(/\s+/);

/** These get the type of a post as an English word, which a sentence in another language does better without. */
const withoutTypeNames = {
  'communication_center.notifications.aggregated_comments.comment': '',
  'communication_center.notifications.aggregated_posts.inactive.other': '',
  'abusive_reports.header': '',
  'abusive_reports.sub_header': '',
};

/** How each translated catalog is meant to differ from English. */
export const translationRules: Record<Exclude<Language, 'en'>, TranslationRules> = {
  he: {
    plurals: ['one', 'other'],
    marks: {
      ...withoutTypeNames,
      'chat.empty_state': '',
      'chat.block.message': '{{participantFullName}}',
      'onboarding.set_user_nationality.destination_field.hint_text': 'b b',
      'profile.action_sheets.report.button': '',
      'people.friendship_request.mutual_friends.one': '',
      'people.referral_explanation.description': '{{maxRedeem}} {{sumPerUser}}',
      'page.view.reviews.comments.one': '',
      'post_editor.image_upload_error.toast.one': '',
      'modals.settings.text': '',
      'modals.settings.with_go_to_setting_button_text': '',
      'communication_center.notifications.aggregated_userPresets.text': '{{count}} {{location}} {{type}}',
      'profile.saved_pages.header': '',
      'people.friends_list.header': '',
      'post_editor.deal.offer_screen.inUnits.input.hint': '{{unit}}',
    },
    withoutBlanks: keys(`
      image_picker.modal.title
    `),
    inEnglish: keys(`
      common.price_units.AED.sign image_picker.source_name.unsplash tags.server_tags.ורדום
    `),
  },
  fr: {
    plurals: ['one', 'other'],
    added: ['page.view.rate_us'],
    marks: {
      ...withoutTypeNames,
      'common.X_in_Y': '{{destination}} {{linkWord}} {{origin}}',
      'posts.group.nationality.all': '',
      'people.invite_friends.invitation': '{{downloadLink}}',
      'empty_states.othersTheme.body': '',
      'post_editor.deal.offer_screen.inUnits.input.hint': '{{unit}}',
      'chat.failed_message_warning': '',
      'onboarding.set_user_nationality.destination_field.hint_text': 'b b',
      'groups.highlights_explanation_guide': 'b',
    },
    inEnglish: keys(`
      chat.interactions.types.general common.buttons.message common.share.whatsApp common.share.vardum
      common.share.sms common.share.facebook common.natives_name.expats common.price_units.USD.text
      common.price_units.EUR.text common.price_units.AED.text feed.single_post_feed.tipRequest
      feed.header_buttons.tipRequest feed.header_buttons.guide feed.header_buttons.pages
      onboarding.search_country.suggested_countries.france onboarding.search_country.search_query_title
      posts.action_sheets.report.spam posts.header.guide posts.actions.message_short postTypes.tipRequest
      postTypes.guide postTypes.titles.tipRequest postTypes.titles.guide profile.view.pages
      profile.edit.kid_selector_modal.ok_button profile.edit.instagram.title
      profile.settings.notifications.messages.label
      profile.settings.delete_account.delete_permanently.deleted_entities.posts
      profile.settings.delete_account.delete_permanently.deleted_entities.pages
      groups.edit.header_items.selection_limit_modal.ok_button
      groups.edit.group_posts.selection_limit_modal.ok_button groups.create.description
      groups.view.manager_info.title groups.view.highlights.entities.page
      groups.view.highlights.entities.post.guide groups.view.highlights.entities.post.tipRequest
      groups.view.highlights.entities.post.statusUpdate
      communication_center.notifications.aggregated_friendships.actions.message
      communication_center.conversations.image_message communication_center.conversations.headers.pages
      communication_center.sub_tabs.sub_tab_1 communication_center.sub_tabs.sub_tab_2
      city.page_headers.tipRequest page.main_form.page_description_editor_title page.view.messages_button
      page.create.part2.description.header events.create.description tab_names.solutions
      image_picker.source_name.unsplash modals.after_report.button search.filters.guide search.filters.page
      search.filters.tipRequest post_editor.give_take.placeholders.mandatory_description
      post_editor.job.categories.tech post_editor.job.categories.finance post_editor.job.categories.production
      post_editor.job.categories.administration post_editor.job.description_editor_title
      post_editor.post_type_definitions.story.text post_editor.dates_editor.header
      post_editor.story.active_switch.header post_editor.deal.customize.description
      post_editor.deal.preview.post_in.nationalityGroup entity_type_to_name.page entity_type_to_name.post
      tags.server_tags.Finance tags.server_tags.Religion tags.server_tags.tech tags.server_tags.finance
      tags.server_tags.production tags.server_tags.administration tags.pages dates.relativeTime.mm
      carousels.post_type_names.tipRequest carousels.post_type_names.guide carousels.post_type_names.page
      carousels.post_type_names.activation carousels.entity_type_names.page
      searchable_form.placeholders.description searchable_form.preview.description
      post_lists.screen_header.guide themes.finance filters.dates.header solutions.results.carousels.guides
      solutions.results.carousels.pages solutions.results.filters.post solutions.results.filters.page
      community_roles.expert.name community_roles.insiders.name appMenu.pages appMenu.guides appMenu.questions
      common.price_units.AED.sign
    `),
  },
  esmx: {
    plurals: ['one', 'other'],
    marks: {
      ...withoutTypeNames,
      'onboarding.set_user_nationality.destination_field.hint_text': 'b b',
    },
    inEnglish: keys(`
      common.share.whatsApp common.share.sms common.share.facebook common.price_units.USD.sign
      common.price_units.EUR.text common.price_units.EUR.sign
      onboarding.search_country.suggested_countries.israel onboarding.search_country.suggested_countries.india
      onboarding.search_country.search_query_title onboarding.new_user_nationality.IL
      posts.action_sheets.report.spam posts.real_estate.size postTypes.realEstate.offering.roommates
      profile.settings.general.header profile.settings.connected_accounts.spoof
      profile.settings.feature_flags.feeds_for_admins profile.profile_relationship.default.0
      profile.profile_relationship.default.default groups.edit.header_items.selection_limit_modal.ok_button
      groups.edit.group_posts.selection_limit_modal.ok_button groups.view.unfollow_modal.cancelText
      communication_center.notifications.aggregated_neighborhoods.neighbourhood.default
      communication_center.notifications.aggregated_neighborhoods.city.default
      communication_center.notifications.actors.0 communication_center.notifications.activities.one
      communication_center.title home.feeds_for_admins.community home.feeds_for_admins.nationality
      home.feeds_for_admins.scheduled image_picker.permission_error.button image_picker.source_name.unsplash
      change_password.error_modal.header post_editor.real_estate.tag_labels.roommates
      post_editor.real_estate.values.size post_editor.job.categories.babysitter
      post_editor.post_type_definitions.story.text post_editor.story.rank_placeholder
      post_editor.deal.customize.business_url post_editor.deal.offer.fixedPrice.input.hint
      tags.server_tags.Legal tags.server_tags.roommates tags.server_tags.babysitter list.error.button
      themes.legal theme_view.options.feed filters.roles.header filters.roommates.header
      badges.regional_manager.title badges.national_manager.title community_roles.insiders.name
      deals.ribbon_text.fixedPrice common.share.vardum profile.edit.instagram.title
      groups.view.manager_info.title page.create.part2.website_placeholder image_picker.video_picker.title
      dates.relativeTime.mm searchable_form.placeholders.url common.price_units.AED.sign
    `),
  },
  fil: {
    plurals: ['one', 'other'],
    marks: withoutTypeNames,
    inEnglish: keys(`
      chat.interactions.drink.interaction_screen.title chat.interactions.coffee.interaction_screen.title
      chat.interactions.business.interaction_screen.title common.form.email common.form.password
      common.share.whatsApp common.share.email common.share.vardum common.share.sms common.share.facebook
      common.indicators.exclusive_offer common.indicators.exclusive_only common.price_units.USD.text
      common.price_units.EUR.text common.price_units.AED.text common.price_units.AED.sign postTypes.titles.deal
      feed.suggested_items.posts_giveAndTake_header feed.header_buttons.giveAndTake
      onboarding.sign_in.page_header onboarding.sign_up.legal.terms_link onboarding.sign_up.legal.privacy_policy
      onboarding.sign_up.legal.gdpr_terms_link onboarding.sign_up.legal.terms_of_service
      onboarding.search_country.suggested_countries.israel onboarding.search_country.suggested_countries.india
      onboarding.search_country.suggested_countries.france onboarding.search_country.suggested_countries.belgium
      onboarding.search_country.suggested_countries.mexico onboarding.search_country.search_query_title
      onboarding.set_user_gender.title onboarding.new_user_nationality.US onboarding.new_user_nationality.IL
      posts.comment.like_button posts.action_sheets.report.spam posts.header.guide posts.footer.comment_button
      posts.job.work_from_home postTypes.realEstate.offering.sublet postTypes.guide
      postTypes.titles.statusUpdate profile.view.city profile.view.action_sheet.settings
      profile.edit.relationship.title profile.edit.relationship.options.0 profile.edit.relationship.options.2
      profile.edit.kid_selector_modal.ok_button profile.edit.instagram.title profile.settings.screen_header
      profile.settings.general.header profile.settings.general.email profile.settings.general.password
      profile.settings.notifications.header profile.settings.connected_accounts.spoof
      profile.settings.legal.privacy_policy profile.settings.legal.terms_of_service
      profile.settings.feature_flags.header profile.settings.feature_flags.referral_program
      profile.settings.feature_flags.rich_text_editor
      profile.settings.delete_account.turn_off_flags.all_notifications profile.profile_relationship.0.0
      profile.profile_relationship.0.default profile.profile_relationship.2.0
      profile.profile_relationship.2.default groups.edit.action_sheets.remove.admin
      groups.edit.header_items.selection_limit_modal.ok_button
      groups.edit.group_posts.selection_limit_modal.ok_button groups.view.manager_info.title
      groups.view.highlights.entities.page groups.view.highlights.entities.event
      groups.view.highlights.entities.post.guide groups.view.highlights.entities.post.statusUpdate
      groups.view.topic_label.one communication_center.notifications.aggregated_posts.like
      communication_center.notifications.aggregated_neighborhoods.neighbourhood.default
      communication_center.notifications.aggregated_neighborhoods.city.default
      communication_center.conversations.default_user_name communication_center.title
      communication_center.sub_tabs.sub_tab_1 city.page_headers.giveAndTake
      page.main_form.address_line_1_input_label page.main_form.website_input_label
      page.view.reviews.comment_button page.view.website_button page.create.part2.address_placeholder
      page.create.part2.website_placeholder events.create.online_header events.view.hostTypes.online
      events.edit.online_event_header tab_names.home home.boards.giveAndTake home.user_greeting
      image_picker.permission_error.button image_picker.source_name.unsplash modals.after_report.button
      modals.settings.settings_button change_password.error_modal.header
      post_editor.real_estate.tag_labels.sublet post_editor.real_estate.tag_labels.roommates
      post_editor.job.categories.tech post_editor.job.categories.babysitter post_editor.job.categories.sales
      post_editor.job.categories.workFromHome post_editor.post_type_definitions.statusUpdate.text
      post_editor.post_type_definitions.event.text post_editor.post_type_definitions.story.text
      post_editor.story.rank_placeholder post_editor.deal.customize.coupon_code
      post_editor.deal.customize.address post_editor.deal.customize.business_url post_editor.deal.customize.next
      post_editor.deal.offer.inPercentage.input.hint post_editor.deal.offer.inUnits.input.hint
      post_editor.deal.preview.duration_modal.custom post_editor.deal.preview.is_vardum_exclusive.label
      post_editor.deal.offer_screen.inPercentage.input.hint post_editor.deal.offer_screen.inUnits.input.hint
      entity_type_to_name.page entity_type_to_name.post entity_type_to_name.event tags.server_tags.Insurance
      tags.server_tags.Legal tags.server_tags.sublet tags.server_tags.tech tags.server_tags.babysitter
      tags.server_tags.sales tags.give_take dates.relativeTime.ss dates.relativeTime.mm
      list.display_component.sort.rating list.item.view.index.1 list.item.view.index.2 list.item.view.index.3
      list.item.view.index.other list.item.view.comment list.error.button carousels.post_type_names.statusUpdate
      carousels.post_type_names.guide carousels.post_type_names.page carousels.post_type_names.deal
      carousels.entity_type_names.page carousels.entity_type_names.event searchable_form.placeholders.url
      searchable_form.preview.header themes.legal theme_view.options.default theme_view.options.giveAndTake
      theme_view.options.feed filters.relationshipStatuses.0 filters.relationshipStatuses.2
      filters.relationshipStatuses.header filters.roles.header filters.sublet.header
      filters.listItemsSortType.rating badges.regional_manager.title badges.regional_manager.default_title
      badges.national_manager.title solutions.lobby.search_placeholders.0 community_roles.insiders.name
      community_roles.insiders.modal.title deals.ribbon_text.inPercentage deals.ribbon_text.inUnits
      deals.exclusive_title appMenu.giveTake appMenu.settings alert.job.header
    `),
  },
  ar: {
    plurals: ['zero', 'one', 'two', 'few', 'many', 'other'],
    counted: {
      forms: ['two', 'few', 'other'],
      keys: keys(`
        dates.relativeTime.mm dates.relativeTime.hh dates.relativeTime.dd dates.relativeTime.MM dates.relativeTime.yy
      `),
    },
    marks: {
      ...withoutTypeNames,
      'communication_center.notifications.aggregated_posts.inactive.two': '',
      'communication_center.notifications.aggregated_posts.inactive.few': '',
      'communication_center.notifications.aggregated_posts.inactive.many': '',
    },
    inEnglish: keys(`
      common.price_units.AED.sign image_picker.source_name.unsplash
    `),
  },
  ko: {
    plurals: ['other'],
    marks: withoutTypeNames,
    leftOut: keys(`
      onboarding.set_user_gender.im_a.1
    `),
    inEnglish: keys(`
      common.share.whatsApp common.share.vardum common.share.sms posts.real_estate.size
      common.price_units.AED.sign image_picker.source_name.unsplash page.create.part2.website_placeholder
      post_editor.deal.customize.business_url searchable_form.placeholders.url
    `),
    withoutBlanks: keys(`
      communication_center.notifications
    `),
  },
  ml: {
    plurals: ['one', 'other'],
    marks: withoutTypeNames,
    inEnglish: keys(`
      common.price_units.USD.sign common.price_units.EUR.sign common.price_units.CAD.sign
      common.price_units.AED.sign onboarding.search_country.search_query_title
      onboarding.set_user_nationality.multiple_nationalities.button
    `),
  },
  pl: {
    plurals: ['one', 'few', 'other'],
    counted: {
      forms: ['few', 'other'],
      keys: keys('dates.relativeTime.MM dates.relativeTime.yy dates.years_old'),
    },
    marks: { ...withoutTypeNames, 'communication_center.notifications.aggregated_posts.inactive.few': '' },
    inEnglish: keys(`
      common.share.whatsApp common.share.sms common.share.facebook common.price_units.EUR.text
      common.price_units.AED.text onboarding.new_user_nationality.US
      onboarding.search_country.search_query_title posts.action_sheets.report.spam
      profile.settings.general.email common.price_units.USD.sign common.price_units.EUR.sign
      common.price_units.CAD.sign onboarding.set_user_nationality.multiple_nationalities.button
      posts.real_estate.size profile.profile_relationship.default.0 profile.profile_relationship.default.default
      common.share.vardum common.indicators.exclusive_offer profile.edit.kid_selector_modal.ok_button
      profile.edit.instagram.title home.post_button dates.relativeTime.mm image_picker.source_name.unsplash
      modals.after_report.button common.price_units.AED.sign
      groups.edit.header_items.selection_limit_modal.ok_button
      groups.edit.group_posts.selection_limit_modal.ok_button groups.view.highlights.entities.post.statusUpdate
      post_editor.pickers.post_to.region filters.region.header
    `),
  },
  ptbr: {
    plurals: ['one', 'other'],
    marks: withoutTypeNames,
    leftOut: keys(`
      onboarding.set_user_gender.im_a.1
    `),
    inEnglish: keys(`
      common.share.whatsApp common.share.sms common.share.facebook common.share.vardum
      common.price_units.EUR.text common.price_units.AED.text common.price_units.USD.sign
      common.price_units.EUR.sign common.price_units.CAD.sign common.price_units.AED.sign
      onboarding.search_country.suggested_countries.israel onboarding.new_user_nationality.IL
      onboarding.search_country.search_query_title posts.action_sheets.report.spam
      profile.settings.general.email profile.settings.delete_account.delete_permanently.deleted_entities.posts
      onboarding.set_user_nationality.multiple_nationalities.button posts.real_estate.size
      profile.profile_relationship.default.0 profile.profile_relationship.default.default
      chat.interactions.drink.interaction_screen.title chat.interactions.coffee.interaction_screen.title
      chat.interactions.business.interaction_screen.title onboarding.set_user_gender.title
      profile.edit.kid_selector_modal.ok_button profile.edit.instagram.title dates.relativeTime.mm
      deals.ribbon_text.inPercentage deals.ribbon_text.inUnits image_picker.source_name.unsplash
      modals.after_report.button groups.edit.action_sheets.remove.admin
      groups.edit.header_items.selection_limit_modal.ok_button
      groups.edit.group_posts.selection_limit_modal.ok_button groups.view.manager_info.title
      groups.view.highlights.entities.post.statusUpdate communication_center.title
      post_editor.post_type_definitions.story.text list.display_component.items.one theme_view.options.feed
      community_roles.insiders.name
    `),
  },
  de: {
    plurals: ['one', 'other'],
    marks: withoutTypeNames,
    inEnglish: keys(`
      chat.interactions.types.drink chat.interactions.drink.interaction_screen.title chat.interactions.coffee.interaction_screen.title
      chat.interactions.business.interaction_screen.title common.form.optional_field common.share.whatsApp
      common.share.sms common.share.facebook common.price_units.USD.text common.price_units.USD.sign
      common.price_units.EUR.text common.price_units.EUR.sign common.price_units.CAD.sign
      common.price_units.AED.text common.price_units.AED.sign feed.suggested_page.followed.one
      feed.suggested_post.likes.one feed.suggested_post.likes.other feed.header_buttons.guide
      feed.header_buttons.job feed.header_buttons.pages onboarding.search_country.suggested_countries.israel
      onboarding.search_country.search_query_title onboarding.set_user_gender.title
      onboarding.new_user_nationality.US onboarding.new_user_nationality.IL
      onboarding.set_user_nationality.multiple_nationalities.button posts.comment.like_button
      posts.comment.likes.one posts.comment.likes.other posts.action_sheets.report.spam posts.real_estate.size
      posts.header.shared.in posts.introduction.post_action posts.activation.entityTypes.job postTypes.guide
      postTypes.titles.guide postTypes.titles.deal profile.profile_relationship.0.0
      profile.profile_relationship.0.default profile.profile_relationship.default.0
      profile.profile_relationship.default.default feed.suggested_page.followed.other
      profile.settings.feature_flags.rich_text_editor common.share.vardum
      feed.header_buttons.events feed.header_buttons.event posts.events posts.activation.entityTypes.guide
      posts.activation.entityTypes.event profile.edit.relationship.options.0
      profile.edit.kid_selector_modal.ok_button profile.edit.instagram.title
      profile.settings.feature_flags.deals
      profile.settings.delete_account.delete_permanently.deleted_entities.events tab_names.solutions
      badges.national_manager.title tab_names.deals home.boards.job home.boards.events home.user_greeting home.feeds_for_admins.community
      home.action_sheet.community home.action_sheet.selected_community entity_type_to_name.post
      entity_type_to_name.event dates.relativeTime.future carousels.post_type_names.guide
      carousels.post_type_names.job carousels.post_type_names.deal carousels.entity_type_names.event
      image_picker.video_picker.title image_picker.source_name.unsplash modals.after_report.button
      groups.edit.header_items.selection_limit_modal.ok_button
      groups.edit.group_posts.selection_limit_modal.ok_button groups.view.manager_info.title
      groups.view.highlights.entities.event groups.view.highlights.entities.post.guide
      groups.view.highlights.entities.post.job communication_center.notifications.aggregated_posts.like
      communication_center.notifications.aggregated_pages.followers.one communication_center.title
      city.page_headers.job city.page_headers.deal page.main_form.website_input_label page.view.deals.title
      page.view.website_button events.header search.result.num_of_followers.one search.filters.guide
      search.filters.job search.filters.deal search.filters.event post_editor.job.categories.tech
      post_editor.post_type_definitions.job.text post_editor.post_type_definitions.event.text
      post_editor.post_type_definitions.story.text post_editor.post_type_definitions.news.text
      post_editor.pickers.post_to.region tags.server_tags.Religion tags.server_tags.tech tags.jobs tags.events
      post_lists.screen_header.guide themes.lifestyle theme_view.options.event theme_view.options.feed
      filters.relationshipStatuses.0 filters.region.header solutions.lobby.search_placeholders.0
      solutions.results.carousels.guides solutions.results.filters.post solutions.results.filters.event
      appMenu.jobs appMenu.events appMenu.guides alert.job.name.one alert.job.name.other
    `),
  },
  hi: {
    plurals: ['one', 'other'],
    marks: withoutTypeNames,
    inEnglish: keys(`
      common.share.vardum onboarding.search_country.search_query_title
      onboarding.set_user_nationality.multiple_nationalities.button common.price_units.AED.sign
      image_picker.source_name.unsplash
    `),
  },
  ja: {
    plurals: ['other'],
    marks: withoutTypeNames,
    withoutBlanks: keys(`
      feed.post_header.posted_in onboarding.password_reset_modal.description_before_email
      posts.header.shared.shared posts.header.shared.group posts.header.shared.event posts.header.shared.guide
      posts.header.shared.post posts.header.shared.list posts.header.shared.to_entity
      posts.header.shared.in_entity posts.header.shared.in posts.header.posted posts.header.published
      posts.header.added_list_item posts.footer.likes communication_center.notifications
    `),
    inEnglish: keys(`
      common.share.whatsApp common.share.vardum common.share.sms common.share.facebook
      onboarding.set_user_nationality.multiple_nationalities.button posts.real_estate.size
      common.price_units.EUR.sign common.price_units.CAD.sign image_picker.source_name.unsplash
      modals.after_report.button common.price_units.AED.sign
      groups.edit.group_posts.selection_limit_modal.ok_button
      groups.edit.header_items.selection_limit_modal.ok_button page.create.part2.website_placeholder
      post_editor.deal.customize.business_url profile.edit.instagram.title
      profile.edit.kid_selector_modal.ok_button searchable_form.placeholders.url
    `),
  },
  th: {
    plurals: ['other'],
    marks: withoutTypeNames,
    withoutBlanks: keys(`
      feed.post_header.posted_in onboarding.password_reset_modal.description_before_email
    `),
    inEnglish: keys(`
      chat.interactions.coffee.interaction_screen.title common.indicators.exclusive_offer common.share.whatsApp
      common.share.sms common.share.facebook common.share.vardum common.price_units.USD.sign
      common.price_units.EUR.sign common.price_units.CAD.sign common.price_units.AED.sign
      onboarding.search_country.search_query_title onboarding.set_user_nationality.multiple_nationalities.button
      image_picker.source_name.unsplash profile.edit.instagram.title
    `),
  },
  ur: {
    plurals: ['one', 'other'],
    marks: withoutTypeNames,
    inEnglish: keys(`
      onboarding.set_user_nationality.multiple_nationalities.button common.price_units.USD.sign
      common.price_units.EUR.sign common.price_units.CAD.sign common.price_units.AED.sign
    `),
  },
  zhCN: {
    plurals: ['other'],
    marks: withoutTypeNames,
    withoutBlanks: keys(`
      feed.post_header.posted_in onboarding.password_reset_modal.description_before_email
      posts.header.shared.shared posts.header.shared.group posts.header.shared.event posts.header.shared.guide
      posts.header.shared.post posts.header.shared.in posts.header.posted posts.header.published
      posts.header.added_list_item posts.footer.likes communication_center.notifications
    `),
    inEnglish: keys(`
      common.share.whatsApp common.share.facebook common.share.vardum common.price_units.USD.sign
      common.price_units.EUR.sign common.price_units.CAD.sign onboarding.search_country.search_query_title
      posts.real_estate.size image_picker.source_name.unsplash common.price_units.AED.sign
    `),
  },
  ru: {
    plurals: ['one', 'few', 'other'],
    oneRecurs: true,
    counted: {
      forms: ['one', 'few', 'other'],
      keys: keys('dates.relativeTime.dd dates.relativeTime.MM dates.relativeTime.yy dates.years_old'),
    },
    marks: {
      ...withoutTypeNames,
      'communication_center.notifications.aggregated_posts.inactive.one': '',
      'communication_center.notifications.aggregated_posts.inactive.few': '',
    },
    inEnglish: keys(`
      common.share.whatsApp common.share.facebook common.share.vardum common.price_units.USD.sign
      common.price_units.EUR.sign common.price_units.CAD.sign common.price_units.AED.sign
      onboarding.set_user_nationality.multiple_nationalities.button image_picker.source_name.unsplash
      profile.edit.instagram.title
    `),
  },
};
