/*
 * Fills an entry with the name and level of a hero, a kind of troops or a building, and reports
 * clicks on it. The type passed to init decides where the name is looked up. The entry does not
 * mark itself when clicked: it sends CLICK, and SetClick has to be called from outside.
 */
#include "inventory/blessing_equipment/HoroscopeSelect.h"

#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/objects/ObjectData.h"
#include "game/player/PlayerData.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "l10n/LangMappingKeys.h"
#include "ui/events/HoroscopeItemEvent.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace {

using ModelType = HoroscopeUIRoot::ModelType;

// A mercenary bears the player's nickname. For the others the text key is made from the enum name,
// so HID_X is looked up as HM_X.
std::string heroName(QELObjectID id) {
  if (id == HID_Mercenary) return player().GetNickName();
  return LangMappingKeys::GetString(text::replace(enumText(id), "HID_", "HM_"));
}

// A type other than Hero and Army is looked up among the buildings. An id without a configuration
// row gives an empty name.
std::string nameOf(ModelType type, QELObjectID id) {
  if (type == ModelType::Hero) return heroName(id);
  if (type == ModelType::Army) {
    const auto row = Conf::AvatarConfManager::Instance()->GetConf(id);
    return row ? QuvUIUtility::ConvertSoldierName(row->name) : "";
  }
  const auto row = Conf::BuildingConfManager::Instance()->GetData(id);
  return row ? LangMappingKeys::GetString(row->name) : "";
}

}  // namespace

DESCRIBE(HoroscopeSelect, NewEventDispatcher) {
  PARTS(BG, TxtName, TxtLv);
  HANDLERS(OnClick);
}

// The data must not be null, as its id and level are read at once.
void HoroscopeSelect::init(HoroscopeUIRoot_ModelType type,
                           const std::shared_ptr<ObjectData>& data) {
  this->type = type;
  this->data = data;
  currObjectId = data->objectID;
  isClicked = false;
  TxtName->text(nameOf(type, QELObjectID(currObjectId)));
  TxtLv->text(text::format(LangMappingKeys::IET_PRE_LV(), {std::to_string(data->level)}));
}

void HoroscopeSelect::SetClick(bool clicked) {
  isClicked = clicked;
  BG->alpha(clicked ? 0.5f : 1);
}

void HoroscopeSelect::OnClick() {
  // The selected entry stays silent, so a second click does not select it again.
  if (isClicked) return;
  const auto evt = std::make_shared<HoroscopeSelectEvent>(HoroscopeSelectEvent::CLICK);
  evt->isClick = true;
  DispatchEvent(evt);
}
