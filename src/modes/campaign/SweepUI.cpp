/*
 * Runs a sweep through VipManager and shows its outcome in one shared window. DoSweep and
 * DoSweepV2 first clear the window with Begin, then send the request, and both get their answer in
 * OnVipChanged. The type of the event decides there how the answer is shown, and Refuse handles
 * the error codes of both types. The icons in mUiItems belong to the last sweep and stay until the
 * next Begin or ClearItems.
 */
#include "modes/campaign/SweepUI.h"

#include "api/player/DungeonSweepEvent.h"
#include "battle_session/hud/BattleChooseUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/session/SnsGlobal.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "shop/vip/VipManager.h"
#include "ui/grids/UICenterGrid.h"

using Conf::LangMappingKeys;
using Privilege = VipAssets_PrivilegeType;

DESCRIBE(SweepUI, Component) {
  PARTS(rootResultUI, txtTitle, rootContext, txtContext);
  HANDLERS(OnVipChanged, Close);
}

// Gives null while no SweepUI has registered itself in onWake, so callers have to test it.
SweepUI* SweepUI::sInstance() { return live<SweepUI>->get(); }

void SweepUI::Open() { rootResultUI->active(true); }

void SweepUI::Close() { rootResultUI->active(false); }

void SweepUI::Begin() {
  Open();
  ClearItems();
  txtTitle->text(LangMappingKeys::VIP_Sweeping());
  txtContext->text("");
}

void SweepUI::Refuse(int code) {
  // Codes -7, -1 and -2 have a text of their own, and the window stays open to show it. Any other
  // code closes the window and goes to the general error popup.
  const char* const reason = code == -7                 ? "VIP_RunOut"
                             : code == -1 || code == -2 ? "IET_EMPIRECHALL_NOCOUNT"
                                                        : nullptr;
  if (!reason) {
    Close();
    return SnsGlobal::instance()->PopupUnkowError(code);
  }
  txtTitle->text("");
  // A successful dungeon sweep hides this node, and Begin only empties its text. Without this line
  // a later refusal could stay invisible.
  txtContext->node().active(true);
  txtContext->text(LangMappingKeys::GetString(reason));
}

void SweepUI::ShowItems(const std::shared_ptr<std::vector<std::shared_ptr<Inv::Item>>>& loot) {
  if (!loot) return;
  for (const auto& item : *loot) {
    const Ref<UIItemRef> icon =
        ItemDataManager::Instance()->createUIItemRef(rootContext.get(), nullptr, item);
    if (!icon) continue;
    icon->node().setLayer(rootContext->layer);
    mUiItems.push_back(icon);
  }
  // Done once after the loop, when all icons are in place.
  if (auto* const grid = rootContext->get<UICenterGrid>()) grid->Reposition();
}

void SweepUI::DoSweep(VipAssets_PrivilegeType type, const std::string& dungeonID) {
  Begin();
  VipManager::Instance()->UseVipItem(type, dungeonID, {this, &SweepUI::OnVipChanged});
}

void SweepUI::DoSweepV2(VipAssets_PrivilegeType type, const std::string& challenge_id) {
  Begin();
  VipManager::Instance()->UseVipItemV2(type, challenge_id, {this, &SweepUI::OnVipChanged});
}

void SweepUI::ClearItems() {
  for (const Ref<UIItemRef>& item : mUiItems) {
    // The icons can be gone already, so each is tested. The list is emptied afterwards, or the
    // next call would go through them again.
    if (item) item->node().destroyNow();
  }
  mUiItems.clear();
}

void SweepUI::OnVipChanged(const std::shared_ptr<ZVSnsEvent>& evt) {
  // A dungeon sweep brings items alone, so the text is hidden; a raid also tells its stars in it.
  // Events of other types are ignored.
  if (const auto sweep = std::dynamic_pointer_cast<DungeonSweepEvent>(evt)) {
    if (sweep->CodeErr() != 0) return Refuse(sweep->CodeErr());
    txtTitle->text(LangMappingKeys::VIP_SweepSuccess());
    txtContext->node().active(false);
    ShowItems(sweep->LootItems());
    const Ref<BattleChooseUI> choice = QuvGameManager::instance()->battleChooseUI;
    // The loot is already shown by now. Without the attack menu there are just no counters to
    // refresh.
    if (!choice) return;
    const auto& player = *PlayerManager::instance();
    const auto& vip = player.Player->vip;
    choice->m_LblDungeonEnergy->text(std::to_string(vip ? vip->GetNumber(Privilege::Dungeons) : 0));
    choice->UpdateEnergyString(player.singleData->mCurrentEnergy);
  } else if (const auto raid = std::dynamic_pointer_cast<RaidSweepEvent>(evt)) {
    if (raid->CodeErr() == 0) {
      txtTitle->text(LangMappingKeys::VIP_SweepSuccess());
      txtContext->node().active(true);
      txtContext->text(text::format(LangMappingKeys::VIP_Awards(), {raid->Data()->raid_star}));
      ShowItems(raid->LootItems());
    } else {
      Refuse(raid->CodeErr());
    }
    // Raised after a refusal as well as after a success, so listeners can't take it as a sign of
    // loot.
    evtComplete(Privilege::EmpireOfRaids);
  }
}

void SweepUI::onWake() { *live<SweepUI> = this; }

void SweepUI::onStart() { Close(); }
