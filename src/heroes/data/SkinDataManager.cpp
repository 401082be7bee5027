/*
 * Holds the skins of the player, of the opponent and of the attacker in a replayed battle, and
 * answers lookups over them. Server data either replaces one of these sets or is merged skin by
 * skin into the player's own. After a request that changed skins, C++ observers are told first and
 * script observers second. Battle lookups go through RuntimeSkinData, which picks the set, while
 * bag positions and lookups by guid use the player's own set.
 */
#include "heroes/data/SkinDataManager.h"

#include "base/scene/ZVGlobalDataManager.h"
#include "config/core/GameplayConfManager.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "heroes/data/InvBaseSkinEvent.h"
#include "heroes/data/RuntimeBenefitData.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"
#include "scripting/LuaObserverProxy.h"

using Inv::Item;

namespace QuvData {

DESCRIBE(SkinDataManager) {}

bool SkinDataManager::IsSkinsReleased() const {
  return Conf::GameplayConfManager::Instance()->GetConfField("HasHeroSkins") > 0;
}

bool SkinDataManager::NewSkinSystem() const {
  return Conf::GameplayConfManager::Instance()->GetConfField(cNewSkinKey) > 0;
}

const SkinList& SkinDataManager::PlayerSkinList() const {
  // The function returns a reference, so the empty case needs a list that outlives the call.
  static const SkinList none;
  return mPlayerData ? mPlayerData->skin_list : none;
}

// Creates the set on first use, so that merging and removing work before any skins have been
// loaded.
PlayerSkinData& SkinDataManager::Own() {
  if (!mPlayerData) mPlayerData = std::make_shared<PlayerSkinData>();
  return *mPlayerData;
}

// During a replay the player's side comes from the log and not from the current skins. An empty
// set is returned as null too, so callers have a single case to check.
const PlayerSkinData* SkinDataManager::RuntimeSkinData(bool isPlayer) const {
  const bool replayed = isPlayer && ZVGlobalDataManager::Instance()->InReplay();
  const PlayerSkinData* const skins = (!isPlayer  ? mOppoData
                                       : replayed ? mLogPlayer
                                                  : mPlayerData)
                                          .get();
  return skins && !skins->skin_list.empty() ? skins : nullptr;
}

void SkinDataManager::SetRuntimePlayerSkinData(const MapPtr& map, bool isPlayer, bool inReplay) {
  // A null map leaves the set as it was; otherwise the whole set is replaced, not merged. For the
  // opponent inReplay makes no difference.
  if (map) {
    (!isPlayer ? mOppoData : inReplay ? mLogPlayer : mPlayerData) = recordOf<PlayerSkinData>(map);
  }
}

void SkinDataManager::SetRoleVarSkinDataByKey(const MapPtr& map, const std::string& key,
                                              bool isPlayer, bool inReplay) {
  SetRuntimePlayerSkinData(partOf(map, key).as<MapPtr>(), isPlayer, inReplay);
}

void SkinDataManager::SetPlayerSkinData(const MapPtr& map) {
  SetRuntimePlayerSkinData(map, true, false);
}

void SkinDataManager::SetBattleLogSkinData(const MapPtr& map) {
  // Cleared first because a missing part would leave the attacker of the previous log in place.
  mLogPlayer = nullptr;
  SetRoleVarSkinDataByKey(map, "skin_attack", true, true);
  SetRoleVarSkinDataByKey(map, "skin_defence", false, true);
}

void SkinDataManager::SetOppoRoleVarSkinData(const MapPtr& map) {
  SetRuntimePlayerSkinData(map, false, false);
}

void SkinDataManager::SetOppoOrNpcSkinData(const MapPtr& map) {
  SetRoleVarSkinDataByKey(map, "opponent_skins", false, false);
}

void SkinDataManager::ReadMailData(const MapPtr& map) {
  // Mail without a skin list is passed over before a record is built from it.
  if (partOf(map, "skin_list").list()) SyncServerSkinList(recordOf<PlayerSkinData>(map)->skin_list);
}

bool SkinDataManager::SyncServerSkinList(const SkinList& list) {
  bool changed = false;
  // Walks a copy, since the caller may pass the player's own list, which CheckChangedSkin can grow
  // or shrink. The |= does not short-circuit, so every skin is applied even after the first
  // change.
  for (const SkinPtr& skin : SkinList(list)) changed |= Own().CheckChangedSkin(skin);
  return changed;
}

// Merges only skin_list and tells no observers; a refusal shows its message and changes nothing.
void SkinDataManager::SyncServerSkinDataForLua(const MapPtr& map) {
  const auto data = recordOf<ServerSkinData>(map);
  if (data->code != 0) {
    data->ShowMessage();
  } else {
    SyncServerSkinList(data->skin_list);
  }
}

// A failed request may still carry changes, and its message is shown.
std::shared_ptr<ServerSkinData> SkinDataManager::DoServerBaseSkinEvent(
    const std::shared_ptr<InvBaseSkinEvent>& evt) {
  const std::shared_ptr<ServerSkinData> data = evt->BaseData();
  data->code == 0 ? data->ShowMessage() : tellRefusal(data->msg, data->code);
  player().SyncCheckServerData(data->res);
  bool changed = SyncServerSkinList(data->skin_list);
  ItemDataManager::Instance()->setRecvItem(data->item);
  Own().CheckChangedSkin(data->usedSkin);
  changed |= SyncServerSkinList(data->gain_items);
  // Comes after all parts of the reply are applied, so observers that look things up here see the
  // new state. A reply that changes nothing in skin_list or gain_items tells nobody.
  if (changed) DoClientNotify(data, evt->ReplyMap());
  return data;
}

// Accepts null for skins, so the result of RuntimeSkinData can be passed straight in.
template <class Matches>
static SkinDataManager::SkinPtr firstOf(const PlayerSkinData* skins, const Matches& matches) {
  if (!skins) return nullptr;
  const auto found =
      std::ranges::find_if(skins->skin_list, [&](const auto& skin) { return matches(*skin); });
  return found == skins->skin_list.end() ? nullptr : *found;
}

SkinDataManager::SkinPtr SkinDataManager::FindSkinDataByHero(int heroId, EConfig::Parts part,
                                                             bool isPlayer) const {
  return firstOf(RuntimeSkinData(isPlayer), [&](const Inv::SkinData& skin) {
    return skin.place != Item::InTheBag && skin.hero_id == heroId && skin.EquipParts() == part;
  });
}

SkinDataManager::SkinPtr SkinDataManager::FindSkinDataByBagPos(int cell, bool isPlayer) const {
  return firstOf(RuntimeSkinData(isPlayer), [&](const Inv::SkinData& skin) {
    return skin.place != Item::InTheHero && skin.position == cell;
  });
}

// Goes by hero_id alone, without a look at the part, and returns a new list that is empty when
// nothing fits.
SkinList SkinDataManager::FindSkinListByHero(int heroId, bool isPlayer) const {
  SkinList worn;
  if (const PlayerSkinData* const skins = RuntimeSkinData(isPlayer)) {
    std::ranges::copy_if(skins->skin_list, std::back_inserter(worn),
                         [&](const SkinPtr& skin) { return skin->hero_id == heroId; });
  }
  return worn;
}

RuntimeBenefitData SkinDataManager::CalculateSkinBenefits(int heroId, bool isPlayer) const {
  RuntimeBenefitData sum;
  for (const SkinPtr& skin : FindSkinListByHero(heroId, isPlayer)) {
    for (const auto& benefit : skin->Benefits()) {
      // Each benefit is made whole before it is added, so fractions do not build up: two of 1.5
      // are converted one by one and not as 3. Speed alone keeps its fraction.
      const int whole = num::toInt(benefit->TVal());
      if (benefit->att == EConfig::Attrs::hp) sum.hp += whole;
      if (benefit->att == EConfig::Attrs::hit) sum.hit += whole;
      if (benefit->att == EConfig::Attrs::defense) sum.defense += whole;
      if (benefit->att == EConfig::Attrs::speed) sum.speed += benefit->TVal();
    }
  }
  return sum;
}

SkinDataManager::SkinPtr SkinDataManager::FindSkinDataByUid(const std::string& guid) const {
  return mPlayerData ? mPlayerData->FindSkinData(guid) : nullptr;
}

// Removes from the bag only; a worn skin stays and the result is null.
SkinDataManager::SkinPtr SkinDataManager::RemoveSkinDataByUid(const std::string& guid) {
  return Own().RemovedByUid(guid);
}

// The lowest free cell of the bag, or -1 when all cMaxSkins cells are taken. With cells 0, 1 and 3
// in use it gives 2.
int SkinDataManager::EmptyPos() const {
  std::array<bool, cMaxSkins> taken{};
  for (const SkinPtr& skin : PlayerSkinList()) {
    // The range check keeps a position from outside the bag from writing past the array.
    if (skin->place == Item::InTheBag && skin->position >= 0 && skin->position < cMaxSkins)
      taken[skin->position] = true;
  }
  const auto free = std::ranges::find(taken, false);
  return free == taken.end() ? -1 : static_cast<int>(free - taken.begin());
}

// One past the highest cell in use, so gaps are ignored: cells 0, 1 and 3 give 4, an empty bag
// gives 0. Unlike EmptyPos it knows no upper limit.
int SkinDataManager::GetLastBagPosition() const {
  int next = 0;
  for (const SkinPtr& skin : PlayerSkinList()) {
    if (skin->place == Item::InTheBag) next = std::max(next, skin->position + 1);
  }
  return next;
}

const std::shared_ptr<SkinDataManager::ObserverList>& SkinDataManager::ObserverProxy() {
  if (!mObvProxy) mObvProxy = ObserverList::NewInstance();
  return mObvProxy;
}

const std::shared_ptr<LuaObserverProxy>& SkinDataManager::LuaProxy() {
  // Created on the first request, with the player's set as it stands at that moment.
  if (!mLuaProxy) mLuaProxy = LuaObserverProxy::NewInstance(Value::from(mPlayerData));
  return mLuaProxy;
}

void SkinDataManager::DoClientNotify(const std::shared_ptr<ServerSkinData>& data,
                                     const MapPtr& replyMap) {
  ObserverProxy()->Notify(data.get(), {});
  DoLuaNotify(data, replyMap);
}

// Tells of a change that no reply brought: the message lists all the player's skins, and there is
// no reply map.
void SkinDataManager::ForceDoClientNotify(int code) {
  const auto data = std::make_shared<ServerSkinData>();
  data->skin_list = PlayerSkinList();
  data->code = code;
  DoClientNotify(data, nullptr);
}

void SkinDataManager::DoClientNotifyLegacy(int code) { ForceDoClientNotify(code); }

void SkinDataManager::DoLuaNotify(const std::shared_ptr<ServerSkinData>& data,
                                  const MapPtr& replyMap) {
  // Uses the member and not LuaProxy(), so no proxy is created just to be notified when none has
  // been asked for.
  if (mLuaProxy) mLuaProxy->Notify({Value::from(data), replyMap});
}

}  // namespace QuvData
