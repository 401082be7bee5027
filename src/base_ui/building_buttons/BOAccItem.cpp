/*
 * Draws one item card from an item code and passes clicks on to whoever set the card up. Init
 * stores the code and the callback, and RefreshUI looks up configuration and count afresh, so it
 * can be called again after the count has changed. The nested event carries the request that
 * spends such an item on a building, and its reply.
 */
#include "base_ui/building_buttons/BOAccItem.h"

#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DefenseItemBombConf.h"
#include "config/items/AccessoryConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemConfig.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"
#include "ui/grids/UICenterGrid.h"

using Conf::LangMappingKeys;

DESCRIBE(BOAccItem, Component) {
  PARTS(usePresetQuality, sprQuality, sprIcon, txtNum, icontext, txtTime);
  HANDLERS(OnClick);
}

void BOAccItem::Init(const std::string& code, const ItemDlg& callback) {
  mItemCode = code;
  mItemDlg = callback;
  RefreshUI();
}

void BOAccItem::RefreshUI() {
  const auto config = ItemDataManager::Instance()->getItemConfigByCode(mItemCode);
  if (!config) return;
  // With a preset frame the template's own picture and size stay, and the icon below is fitted to
  // that size.
  if (!usePresetQuality) {
    sprQuality->picture("ITEM_" + enumText(config->quality));
    sprQuality->naturalSize();
  }
  sprIcon->picture(config->sprite);
  sprIcon->naturalSize();
  // Has to follow both naturalSize calls, as it fits the icon to the width that the frame has by
  // then.
  QELUtility::SetSpritePerfectScale(sprIcon, sprQuality->size().x);
  const int count = ItemDataManager::Instance()->getLeftNumber(mItemCode);
  txtNum->text(fmt::format("x{}", count));
  // Only configurations of this type have a caption; for other items the cast gives null and the
  // caption is emptied.
  const auto* speedUp = dynamic_cast<const Conf::BuildAccTimeConf*>(config.get());
  if (icontext) icontext->text(speedUp ? LangMappingKeys::GetString(speedUp->icontext) : "");
  if (count < 1) node().active(false);
  if (!txtTime) return;
  const auto bomb = Conf::BuildingConfManager::Instance()->GetItemBombConf(mItemCode);
  // Needs a bomb entry with once_only below 1: a value of 0 shows the label, while 1 or no entry
  // hides it.
  const bool limited = bomb && bomb->once_only < 1;
  txtTime->node().active(limited);
  txtTime->text(limited ? LangMappingKeys::GetString("ItemSevenDayName") : "");
}

// Does nothing unless the direct parent has a UICenterGrid.
void BOAccItem::Reposition() {
  const Node* above = node().parent();
  if (auto* grid = above ? above->get<UICenterGrid>() : nullptr) grid->Reposition();
}

// Hands over the card itself, so the callback can read AccItemCode from it.
void BOAccItem::OnClick() { mItemDlg(this); }

DESCRIBE(BOAccItem::UseAccItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void BOAccItem::UseAccItemEvent::SetData(const std::string& item_guid, int build_id) {
  addJsonData("item_guid", item_guid);
  addJsonData("build_id", build_id);
}

std::shared_ptr<BOAccItem::UseAccItemEvent::ServerData> BOAccItem::UseAccItemEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(BOAccItem::UseAccItemEvent::ServerData) { FIELDS(code, build_list, item); }
