/*
 * Trades a full set of placed equipment for one new item. The base tab handles the placing and
 * asks Accepts whether an item qualifies; PlacedChanged then lets the button work only when the
 * cells are full. The click sends the placed items, and the reply empties the cells, shows the
 * gained item and lights a glow for two seconds.
 */
#include "heroes/crafting/UIRefine.h"

#include "api/items/InvEnhanceItemEvent.h"
#include "config/core/GameplayConfManager.h"
#include "config/items/EquipmentConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Button.h"
#include "game/AtHand.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/Crafting.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/ResItem.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/grids/UICell.h"

namespace QuvUI {

DESCRIBE(UIRefine::RefineItemConf) {
  FIELDS(RefineRequiredQuality, RefineRequiredLevel, RefineMaxLevel);
}

DESCRIBE(UIRefine, EquipmentTab) {
  PARTS(rootUIRefine, btnRefine, ckRefine, uiFinalItemRef, popupDesc);
  HANDLERS(OnPopupDescClick, OnPopupDescCloseClick);
}

void UIRefine::OnPopupDescClick() { popupDesc->active(true); }

void UIRefine::OnPopupDescCloseClick() { popupDesc->active(false); }

void UIRefine::onStart() {
  btnRefine->click = {this, &UIRefine::OnRefineClick};
  mCfxRefine = btnRefine->node().parent()->find("LMrefine_glow");
  if (mCfxRefine) {
    mCfxRefine->active(false);
  } else {
    Log::error("Can not find {{LMrefine_glow}}");
  }
  // Sets the button and hides the result before the base tab starts, as nothing is placed yet.
  PlacedChanged();
  Start(ckRefine.get(), rootUIRefine.get());
}

void UIRefine::onDisable() {
  if (uiFinalItemRef) uiFinalItemRef->node().active(false);
}

// Read at first use and kept, so later checks cost no lookup.
const UIRefine::RefineItemConf& UIRefine::ReqCfg() {
  if (!mReqCfg) mReqCfg = Conf::GameplayConfManager::Instance()->GetConfig<RefineItemConf>();
  return *mReqCfg;
}

bool UIRefine::Accepts(const ItemPtr& item) {
  const auto row = item ? std::dynamic_pointer_cast<Conf::EquipmentConf>(item->ItCf()) : nullptr;
  // The quality must match exactly, so a better item is refused too. With 4, 30 and 5 configured,
  // an item of quality 4 that asks for hero level 35 and is itself at level 5 passes; at level 6
  // it doesn't.
  return row && static_cast<int>(row->quality) == ReqCfg().RefineRequiredQuality &&
         row->level_requirement >= ReqCfg().RefineRequiredLevel &&
         item->level <= ReqCfg().RefineMaxLevel;
}

void UIRefine::PlacedChanged() {
  // The test for empty matters when there are no cells, where 0 >= 0 would enable the button.
  crafting::enable(btnRefine, !mPlaced.empty() && mPlaced.size() >= dropUICells.size());
  uiFinalItemRef->node().active(false);
}

void UIRefine::LogUnplaced(PlaceResult why) const {
  ZVTools::ZVGdb::E(why == PlaceResult::Exist       ? "It stay in the refine list!"
                    : why == PlaceResult::Occupancy ? "Refine cell is occupancy!"
                                                    : "Refine cell is full!");
}

void UIRefine::OnLeave() {
  // This also ends a waiting HideCfx, so the glow has to be switched off here.
  stopRoutines();
  if (mCfxRefine) mCfxRefine->active(false);
}

void UIRefine::OnRefineClick(Node* /*button*/) {
  if (mPlaced.size() < dropUICells.size()) return;
  if (mPlaced.empty()) return showTip(Conf::LangMappingKeys::ITEM_NoItem());
  const auto evt = std::make_shared<InvRefineItemsEvent>();
  evt->SetRefineItems(PlacedItems());
  askBackend(this, evt, [this](const auto& answered) { OnSnsReceived(answered); });
}

bool UIRefine::OnSnsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto refined = std::dynamic_pointer_cast<InvRefineItemsEvent>(evt);
  if (!refined) return true;
  const auto& reply = *refined->Data();
  // Comes before the result is shown, because PlacedChanged hides uiFinalItemRef.
  ClearPlaced();
  if (!reply.GainItems.empty() && reply.GainItems[0]) {
    // Only the first gained item is shown, as a default item built from its code.
    uiFinalItemRef->itRef =
        ItemDataManager::Instance()->newDefaultItem(reply.GainItems[0]->item_code, 0);
    uiFinalItemRef->node().active(true);
    uiFinalItemRef->refresh();
  }
  if (mCfxRefine) mCfxRefine->active(true);
  run(HideCfx());
  // The used items have left the bag, so the list of icons must be built again.
  mPages.changed = true;
  return true;
}

Routine UIRefine::HideCfx() {
  co_await seconds(2);
  if (mCfxRefine) mCfxRefine->active(false);
}

}  // namespace QuvUI
