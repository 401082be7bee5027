/*
 * Lets the player pick a soul in the bag, previews the skin it makes and asks the server to make
 * it. A click fills mDataRef with the soul and a sample built here, OnCompoundClick sends the
 * soul, and a reply with code 0 puts the new skin in the sample's place and refills the bag. These
 * steps share mDataRef, so InitBagView, which empties it, also ends the choice.
 */
#include "heroes/crafting/UISkinCompoundView.h"

#include "config/items/SkinConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Tween.h"
#include "heroes/bag/UIItemDesc.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/cSkinType.h"
#include "inventory/items/Equipment.h"
#include "ui/lists/ZVCustomListView.h"

namespace QuvUI {

DESCRIBE(UISkinCompoundView, UISmithView) {
  PARTS(tgtSkinSoul, tgtSkinDesc);
  HANDLERS(OnCompoundClick);
}

void UISkinCompoundView::BeginView() {
  UISmithView::BeginView();
  mCanSelBagItem = true;
  bagView->InitSettings(true);
  bagView->InitForbitToggle(true);
  InitBagView();
}

void UISkinCompoundView::EndView() {
  UISmithView::EndView();
  mDataRef = {};
}

UISkinCompoundView::ItemList UISkinCompoundView::FindBagItems() {
  ItemList souls = UISmithView::FindBagItems();
  FilterItemBySkinType(souls, QuvData::cSkinType::Soul);
  return souls;
}

void UISkinCompoundView::InitBagData() {
  UISmithView::InitBagData();
  mDataRef = {};
}

void UISkinCompoundView::InitBagView() {
  UISmithView::InitBagView();
  tgtSkinSoul->node().active(false);
  tgtSkinDesc->node().active(false);
  mDataRef = {};
}

void UISkinCompoundView::OnSkinViewClick(ZVItemView* /*view*/, UIItemRef* icon) {
  const auto soul = std::dynamic_pointer_cast<Inv::SkinData>(icon->itRef);
  const auto row = soul ? soul->SkinCnf() : nullptr;
  // A soul without a config row has no target to show, and a second click on the chosen one would
  // only build the same sample again.
  if (!row || soul == mDataRef.selSoul) return;
  const auto sample = std::make_shared<Inv::SkinData>();
  sample->item_guid = "sampleskin";
  sample->item_code = row->tgt_skin_id;
  // The old mark has to go before mDataRef is overwritten, as the old soul is known only from
  // there.
  SetSelectedBagView(mDataRef.selSoul, false);
  mDataRef = {soul, sample};
  SetSelectedBagView(soul, true);
  tgtSkinSoul->itRef = sample;
  tgtSkinSoul->refresh();
  tgtSkinSoul->node().active(true);
}

bool UISkinCompoundView::OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) {
  UISmithView::OnCustomDataChanged(data, args);
  if (data->code != 0) return true;
  if (!data->new_skin_list.empty()) mDataRef.tgtSkin = data->new_skin_list[0];
  if (mDataRef.selSoul) mDataRef.selSoul->NotifyDataChanged();
  PlaySuccessCfx(tgtSkinSoul->node().parent(), tgtSkinSoul->node().localPosition());
  tgtSkinSoul->itRef = mDataRef.tgtSkin;
  tgtSkinSoul->refresh();
  ShowExtraValues();
  // The override would empty mDataRef and lose the soul and the new skin, so the base version is
  // called.
  UISmithView::InitBagView();
  const ItemList left = FindBagItems();
  if (std::ranges::find(left, mDataRef.selSoul) == left.end()) mDataRef.selSoul = nullptr;
  SetSelectedBagView(mDataRef.selSoul, true);
  return true;
}

void UISkinCompoundView::OnCompoundClick() {
  // The exchange runs only when a soul is chosen, so a click without one doesn't leave the view
  // pending.
  if (!mDataRef.selSoul || std::exchange(mUiPending, true)) return;
  QuvData::SkinDataManager::Instance()->SendCompoundSkinEvent(mDataRef.selSoul);
  tgtSkinDesc->node().active(false);
}

void UISkinCompoundView::ShowExtraValues() {
  const auto& skin = mDataRef.tgtSkin;
  // One bonus above zero is enough: 0 hp, 3 atk and 0 speed show the description, three zeros hide
  // it.
  const bool lucky = skin && (skin->extra_hp > 0 || skin->extra_atk > 0 || skin->extra_speed > 0);
  tgtSkinDesc->node().active(lucky);
  if (!lucky) return;
  tgtSkinDesc->Refresh(skin, nullptr);
  if (auto* const fade = tgtSkinDesc->get<TweenAlpha>()) {
    fade->reset();
    fade->forward();
    fade->enabled(true);
  }
}

}  // namespace QuvUI
