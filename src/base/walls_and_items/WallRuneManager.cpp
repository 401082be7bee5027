/*
 * Answers questions about wall runes from the lists in the base's extra data, changes those lists
 * when the server replies, and passes the filling of pet towers to the backend. Queries read
 * through runesOf, which is never without a list, and changes go through ExtraToChange. The
 * manager itself keeps only two config rows and the observers. Row 0 of the rune table matters
 * most: it holds the highest level and how many walls of which level must stand before runes are
 * offered.
 */
#include "base/walls_and_items/WallRuneManager.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/scene/MapExtraData.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "base/walls_and_items/ApplyDefenseItemEvent.h"
#include "base/walls_and_items/DefenseProductiveData.h"
#include "base/walls_and_items/UpgradeWallRuneEvent.h"
#include "base/walls_and_items/WallRuneData.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/WallRuneConf.h"
#include "game/AtHand.h"
#include "game/objects/QELObject.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "game/scenes/QELCamera.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"
#include "pets/collection/PetManager.h"
#include "pets/requests/PetCultivateData.h"
#include "shop/catalogue/NewShopItemConfig.h"

namespace QuvData {

DESCRIBE(IDefenseProductiveObserver) {}

DESCRIBE(WallRuneManager) {}

namespace {

// Hands out a reference, so a static empty list stands in when there is no extra data and callers
// can loop without a check. The second argument asks for the live base, not a replay.
const WallRuneManager::Runes& runesOf(bool friendly) {
  static const WallRuneManager::Runes none;
  const auto& data = ZVGlobalDataManager::Instance()->GetExtraData(friendly, false);
  return data ? data->wall_runes : none;
}

// Counts in the player's own base only, never in the opponent's.
template <class Condition>
int countRunes(const Condition& counts) {
  return static_cast<int>(std::ranges::count_if(runesOf(true), counts));
}

}  // namespace

// AddWallRune takes an empty result to mean that the wall has no rune yet.
WallRuneManager::RunePtr WallRuneManager::GetWallRune(int wallUid, bool friendly) {
  return Conf::FirstRow(runesOf(friendly), &WallRuneData::wall_uid, wallUid);
}

WallRuneManager::ConfPtr WallRuneManager::FirstRuneConf() {
  // A lookup that finds nothing leaves the pointer empty, so the next call tries again.
  if (!mFirstRuneCfg) mFirstRuneCfg = Conf::BuildingConfManager::Instance()->GetWallRuneConf(0);
  return mFirstRuneCfg;
}

WallRuneManager::ConfPtr WallRuneManager::MaxRuneConf() {
  if (!mMaxRuneCfg) {
    mMaxRuneCfg = Conf::BuildingConfManager::Instance()->GetWallRuneConf(MaxRunLevel());
  }
  return mMaxRuneCfg;
}

// The call to FirstRuneConf fills mFirstRuneCfg, which is then read directly; it has to come
// first.
int WallRuneManager::MaxRunLevel() { return FirstRuneConf() ? mFirstRuneCfg->max_level : 0; }

WallRuneManager::RunePtr WallRuneManager::MaxWallRune() {
  const Runes& runes = runesOf(true);
  // Of equal levels the first in the list wins. The projection reads through each pointer, so the
  // list must hold no empty ones.
  const auto highest =
      std::ranges::max_element(runes, {}, [](const RunePtr& rune) { return rune->rune_level; });
  return highest == runes.end() ? nullptr : *highest;
}

bool WallRuneManager::HasAllWallLevels() {
  if (!FirstRuneConf()) return false;
  const auto walls = QELCamera::instance()->buildSceneManager()->GetBuilding(BID_Wall);
  // Walls above the required level count too. If 50 walls of level 10 are required, 49 of level 10
  // and one of level 12 are enough.
  const auto high = std::ranges::count_if(walls, [this](const Ref<QELObject>& wall) {
    return wall->level() >= mFirstRuneCfg->required_wall_level;
  });
  return high >= mFirstRuneCfg->required_wall_nums;
}

bool WallRuneManager::HasSelectRuneAllLevels(WallRuneData* rune) {
  const ConfPtr row = rune ? rune->RuneConf() : nullptr;
  // With no rune given, or no runes in the base, there is nothing to wait for. Otherwise higher
  // runes count as well: levels 2, 3, 3 and 5 give three walls for a rune of level 3.
  if (!row || runesOf(true).empty()) return true;
  return HasWallRuneNum(rune->rune_level) >= row->required_wall_nums;
}

int WallRuneManager::HasWallRuneNum(int rune_level) {
  return countRunes([&](const RunePtr& rune) { return rune->rune_level >= rune_level; });
}

// Compares the item in each rune's own row, so a rune whose level names another build item no
// longer counts here.
int WallRuneManager::HasWallRuneNum(const std::string& item_code) {
  return countRunes([&](const RunePtr& rune) {
    return rune->RuneConf() && rune->RuneConf()->build_item_required == item_code;
  });
}

// Turns the item into its level first, so unlike the overload by item code it counts higher runes
// too. An unknown item gives 0.
int WallRuneManager::HasWallRuneNumEx(const std::string& req_item_id) {
  const auto row = Conf::BuildingConfManager::Instance()->GetWallRuneConf(req_item_id);
  return row ? HasWallRuneNum(row->level) : 0;
}

// No rune means that the wall is still bare, and the first row then names the item.
std::shared_ptr<Inv::Item> WallRuneManager::GetRequiredWallRuneAcc(WallRuneData* rune) {
  const ConfPtr row = rune ? rune->RuneConf() : FirstRuneConf();
  return row ? ItemDataManager::Instance()->GetFirstItemByCode(row->upgrade_item_required)
             : nullptr;
}

void WallRuneManager::SetWallRunes(Runes runes, bool friendly) {
  ZVGlobalDataManager::Instance()->ExtraToChange(friendly).wall_runes = std::move(runes);
}

void WallRuneManager::AddWallRune(const RunePtr& rune) {
  if (!rune) return;
  if (const RunePtr held = GetWallRune(rune->wall_uid, true)) {
    // The held object is changed in place, so whoever shares the pointer sees the new level. Its
    // cached row must go as well, or RuneConf would keep answering for the old level.
    held->rune_level = rune->rune_level;
    held->OnRuneLevelChanged();
  } else {
    ZVGlobalDataManager::Instance()->ExtraToChange(true).wall_runes.push_back(rune);
  }
}

void WallRuneManager::UpgradeWallRune(const UpRuneDlg& onDone, int wall_uid,
                                      const std::string& item_guid) {
  const auto evt = std::make_shared<UpgradeWallRuneEvent>();
  evt->SetData(wall_uid, item_guid);
  evt->WhenRefused({this, [onDone] { onDone(nullptr); }});
  // Items, resources and the rune are stored before onDone runs, so the callback already finds the
  // new state. A reply without a rune reaches it as null, just like a refusal.
  askBackend(this, evt, [this, onDone](const auto& agreed) {
    const auto reply = agreed->Data();
    if (reply->item) ItemDataManager::Instance()->setRecvItem(reply->item);
    if (reply->res) player().SyncCheckServerData(*reply->res);
    AddWallRune(reply->wallRune);
    onDone(reply->wallRune);
  });
}

void WallRuneManager::FliterShopWallRunes(ShopItems& items) {
  // Passing this check also proves that the first row exists, which the lines below rely on.
  if (!HasAllWallLevels()) {
    items.clear();
    return;
  }
  // Enough walls with the best rune call for the next one, too few for more of the same.
  std::string needed = FirstRuneConf()->upgrade_item_required;
  const RunePtr best = MaxWallRune();
  if (const ConfPtr row = best ? best->RuneConf() : nullptr) {
    needed =
        HasSelectRuneAllLevels(best.get()) ? row->upgrade_item_required : row->build_item_required;
  }
  // Counts only runes made with exactly this item. With 50 required and 20 in place, 30 are
  // missing: a pack of 10 stays in the shop and a pack of 40 goes.
  const int missing = FirstRuneConf()->required_wall_nums - HasWallRuneNum(needed);
  std::erase_if(items, [&](const auto& offer) {
    int amount = 0;
    text::parse(offer->param_2, amount);
    return offer->param_1 != needed || amount > missing;
  });
}

std::shared_ptr<DefenseProductiveData> WallRuneManager::GetDefenseProductive(int build_id,
                                                                             bool isPlayer,
                                                                             bool isReplay) {
  const auto& data = ZVGlobalDataManager::Instance()->GetExtraData(isPlayer, isReplay);
  return data ? data->GetProductiveData(build_id) : nullptr;
}

void WallRuneManager::AddDefenseProductiveLister(IDefenseProductiveObserver* observer) {
  // An equal delegate is already in the list when the same observer is added twice, so it is told
  // only once. Removal builds the same delegate to find it.
  const Delegate<void()> added(observer, &IDefenseProductiveObserver::OnDefenseProductiveChanged);
  if (std::ranges::find(mDefenseProductiveObvs, added) == mDefenseProductiveObvs.end()) {
    mDefenseProductiveObvs.push_back(added);
  }
}

void WallRuneManager::RemoveDefenseProductiveLister(IDefenseProductiveObserver* observer) {
  std::erase(mDefenseProductiveObvs,
             Delegate<void()>(observer, &IDefenseProductiveObserver::OnDefenseProductiveChanged));
}

void WallRuneManager::SendApplyDefenseProductive(
    int build_id, int fill_type, const std::vector<std::shared_ptr<Inv::Item>>& used_items,
    const ApplyPdvDlg& onDone) {
  const auto evt = std::make_shared<SendDefenseProductiveEvent>();
  evt->SetData(build_id, fill_type, used_items);
  askBackendForAnyAnswer(this, evt, [this, onDone](const auto& answered) {
    OnApplyDefenseProductiveReceived(answered->Data(), onDone);
  });
}

void WallRuneManager::OnApplyDefenseProductiveReceived(
    const std::shared_ptr<ServerDefenseProductiveData>& reply, const ApplyPdvDlg& onDone) {
  // Only code 0 changes anything. onDone gets the reply in either case, even an empty one, and
  // comes after the observers.
  if (reply && reply->code == 0) {
    if (reply->defense_productives) {
      ZVGlobalDataManager::Instance()->ExtraToChange(true).SyncDefenseProductives(
          *reply->defense_productives);
    }
    SyncUsedItems(*reply);
    // Runs over a copy, because an observer may add or remove itself while it is being told. One
    // removed during the round is still called in it.
    for (const Delegate<void()>& observer : std::vector(mDefenseProductiveObvs)) observer();
  }
  onDone(reply);
}

// Repacks the reply into the form that the pet manager saves, so that used items and resources
// take the same path as in pet cultivation. Without resources in the reply, spent.res keeps its
// default.
void WallRuneManager::SyncUsedItems(const ServerDefenseProductiveData& reply) {
  QelPet::PetCultivateData spent;
  spent.code = reply.code;
  spent.items = reply.items;
  if (reply.res) spent.res = *reply.res;
  QelPet::PetManager::Instance()->SaveServerPetItems(spent);
}

}  // namespace QuvData
