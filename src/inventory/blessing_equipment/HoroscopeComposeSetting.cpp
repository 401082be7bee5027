/*
 * Builds the lines from which a quality limit is chosen and keeps the choice until the window asks
 * for it. init makes a line for each offered quality and listens to it. A click reaches
 * onSettingClick, which hands the line's quality to SetQuality, and that ticks the matching line
 * and unticks the others. The owner reads MaxQuality when it hears CLOSE_SETTING. init ticks a
 * line but does not store the limit, so SetQuality has to follow before MaxQuality is read.
 */
#include "inventory/blessing_equipment/HoroscopeComposeSetting.h"

#include "core/json/EnumExAttribute.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "inventory/blessings/BlessingUI.h"
#include "l10n/LangMappingKeys.h"
#include "ui/events/HoroscopeItemEvent.h"

using Conf::LangMappingKeys;

// The qualities that can be chosen, with their texts.
static const std::map<HoroscopeComposeSetting::SettingType, const char*> offered = {
    {HoroscopeComposeSetting::SettingType::Green, "ITEM_BLESS_COMPOSE_SETTING_GREEN"},
    {HoroscopeComposeSetting::SettingType::Blue, "ITEM_BLESS_COMPOSE_SETTING_BLUE"},
    {HoroscopeComposeSetting::SettingType::Purple, "ITEM_BLESS_COMPOSE_SETTING_MAGENTA"},
    {HoroscopeComposeSetting::SettingType::Yellow, "ITEM_BLESS_COMPOSE_SETTING_YELLOW"}};

DESCRIBE_ENUM(HoroscopeComposeSetting_SettingType) {
  MEMBERS(Eat, White, Green, Blue, Purple, Yellow);
}

DESCRIBE(HoroscopeComposeSelect, NewEventDispatcher) {
  PARTS(Btn_Clicked, Label);
  HANDLERS(OnClick);
}

// The enum name stays as the text of a quality that is missing from the offered map, such as
// White. An offered one gets its translated text and its colour instead.
void HoroscopeComposeSelect::init(HoroscopeComposeSetting_SettingType type) {
  SetClick(false);
  quilty = static_cast<int>(type);
  Label->text(LangMappingKeys::GetString(EnumExAttribute::GetName(type)));
  const auto shown = offered.find(type);
  if (shown == offered.end()) return;
  Label->text(LangMappingKeys::GetString(shown->second));
  Label->color = BlessingUI::GetBlessingColor(quilty);
}

void HoroscopeComposeSelect::SetClick(bool clicked) {
  isClicked = clicked;
  Btn_Clicked->active(clicked);
}

// The line flips its own tick before it tells the pop-up, whose SetQuality then sets the ticks of
// all lines anew.
void HoroscopeComposeSelect::OnClick() {
  SetClick(!isClicked);
  DispatchEvent(std::make_shared<HoroscopeSelectEvent>(HoroscopeSelectEvent::SETTING_CLICK));
}

DESCRIBE(HoroscopeComposeSetting, NewEventDispatcher) {
  PARTS(Title, TitleBG, SelectPrefab, SelectPanel);
  HANDLERS(OnCloseClick);
}

void HoroscopeComposeSetting::init(int maxQuality) {
  Title->text(LangMappingKeys::MSG_BLESS_COMPOSE_SETTING());
  listSelects.clear();
  // The map is sorted by the enum's numbers, so going backwards adds Yellow (5) first and Green
  // (2) last.
  for (auto line = offered.rbegin(); line != offered.rend(); ++line)
    addLine(line->first, maxQuality);
}

void HoroscopeComposeSetting::addLine(SettingType type, int maxQuality) {
  auto* const line =
      Node::instantiate(SelectPrefab.get(), SelectPanel)->get<HoroscopeComposeSelect>();
  line->node().localScale(Vec3::one());
  line->node().localPosition({});
  line->init(type);
  line->SetClick(static_cast<int>(type) == maxQuality);
  line->AddEventListener(HoroscopeSelectEvent::SETTING_CLICK,
                         {this, &HoroscopeComposeSetting::onSettingClick});
  listSelects.push_back(line);
}

// A quality without a line, such as 1, is stored as well and leaves every line unticked.
void HoroscopeComposeSetting::SetQuality(int quality) {
  maxQuality = quality;
  for (const auto& line : listSelects) line->SetClick(line->Quality() == quality);
}

void HoroscopeComposeSetting::OnCloseClick() {
  DispatchEvent(std::make_shared<HoroscopeSelectEvent>(HoroscopeSelectEvent::CLOSE_SETTING));
}

void HoroscopeComposeSetting::Clear() {
  // The list is already empty while the loop takes its former lines apart.
  for (const auto& line : std::exchange(listSelects, {})) {
    line->RemoveEventListeners();
    line->node().destroy();
  }
}

void HoroscopeComposeSetting::onSettingClick(const std::shared_ptr<NewBaseEvent>& evt) {
  // A click cannot switch the chosen one off.
  if (const auto* const line = dynamic_cast<HoroscopeComposeSelect*>(evt->target.get())) {
    SetQuality(line->Quality());
  }
}
