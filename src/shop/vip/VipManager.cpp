/*
 * Fetches the player's VIP data, sweeps stages and tells listeners about both. Each answer takes
 * the same path: an apply overload writes it into the player's data, then DispatchEvent calls the
 * listeners, which can read the new state from there. Sweeps also call the caller's own callback
 * between these two steps. A refused answer changes no data, yet callback and listeners still run,
 * so they must look at the result themselves.
 */
#include "shop/vip/VipManager.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "api/player/DungeonSweepEvent.h"
#include "api/player/GetVipDataEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "config/shop/VipConfManager.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "ui/windows/UISingletonManager.h"

using PrivilegeType = VipAssets_PrivilegeType;

namespace {

// Shared by both kinds of sweep: stores the items won and the uses left of the privilege. The uses
// are skipped if the answer has none or the player has no VIP data yet.
void takeOver(const std::vector<std::shared_ptr<Inv::Item>>& items,
              const std::shared_ptr<PrivilegeData>& left) {
  for (const auto& item : items) ItemDataManager::Instance()->setRecvItem(item);
  if (left && player().vip) player().vip->SetNumber(PrivilegeType(left->type), left->number);
}

void apply(const DungeonSweepEvent::RaidData& reply) {
  if (reply.code != 0) return;
  takeOver(reply.items, reply.privilege);
  // The energy is taken as the server's new total, not as a difference, and dropped if no campaign
  // data is loaded.
  if (const auto& progress = PlayerManager::instance()->singleData) {
    progress->mCurrentEnergy = reply.energy;
  }
}

void apply(const RaidSweepEvent::RaidData& reply) {
  if (reply.code != 0) return;
  takeOver(reply.items, reply.privilege);
  GuildManager::StarsWon(reply.star);
  player().EmpireChallengeCount = reply.usr_cnt;
  player().GuildInfo->EmpireChallengeDonateCount = reply.donate_cnt;
}

void apply(GetVipDataEvent& evt) {
  const auto& reply = evt.Data();
  if (reply->code != 0) return;
  // Replaces the whole object, so a pointer taken earlier still shows the old data.
  player().vip = reply->vip;
  const auto heroes = evt.Heroes();
  // No heroes came with this answer, so there is no reward to announce.
  if (!heroes) return;
  for (const auto& hero : *heroes) {
    // Each hero goes to the player and to the item manager, as both keep heroes.
    player().AddHero(hero);
    ItemDataManager::Instance()->AddHero(hero);
  }
  // Worked out from the answer's cost; an answer without VIP data counts as cost 0.
  const int level =
      Conf::VipConfManager::Instance()->GetVipLevel(reply->vip ? reply->vip->cost : 0);
  showGreenTip(text::format(Conf::LangMappingKeys::VIP_HeroRewardInfo(), {std::to_string(level)}),
               3);
}

}  // namespace

DESCRIBE(VipManager, Component) {}

Ref<VipManager> VipManager::Instance() {
  // Creates the manager on first use and again if the stored reference has become empty.
  if (!*live<VipManager>)
    *live<VipManager> = UISingletonManager::Instance()->Singleton<VipManager>();
  return *live<VipManager>;
}

bool VipManager::IsCreate() { return *live<VipManager>; }

void VipManager::onDestroy() { mListeners.clear(); }

void VipManager::AddListener(const Listener& listener) {
  // A listener that is already there is not added twice, so it gets each event once. Delegates are
  // compared by value, which lets VipButton remove itself with a newly built one.
  if (std::ranges::find(mListeners, listener) == mListeners.end()) mListeners.push_back(listener);
}

void VipManager::RemoveListener(const Listener& listener) { std::erase(mListeners, listener); }

void VipManager::ReadVipData() {
  askInBackground(this, std::make_shared<GetVipDataEvent>(), [this](const auto& answered) {
    apply(*answered);
    // This must follow apply, since VipButton reads the level from the player's data. Null tells
    // listeners that no sweep lies behind the event.
    DispatchEvent(nullptr);
    // A new level or day brings mails. Before all is loaded, they are still to come.
    const Ref<SnsGameManager> session = SnsGameManager::instance();
    if (session && session->IsLoadDataComplete) session->UpdateAllMails();
  });
  if (const auto home = QELCamera::ActiveScene<BuildSceneManager>()) home->CheckVipShipVisable();
}

template <class Request>
void VipManager::Sweep(const std::shared_ptr<Request>& request, const Listener& callback) {
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    // The type of Data() selects the apply overload, so a new kind of request needs a matching
    // one.
    apply(*answered->Data());
    // The callback runs first, so whoever asked for the sweep is served before the general
    // listeners.
    callback(answered);
    DispatchEvent(answered);
  });
}

// Any type other than these two sends nothing, and callback is then never called.
void VipManager::UseVipItem(VipAssets_PrivilegeType type, const std::string& id,
                            const Listener& callback) {
  if (type == PrivilegeType::EmpireOfRaids) {
    Sweep(std::make_shared<RaidSweepEvent>(id), callback);
  } else if (type == PrivilegeType::Dungeons) {
    Sweep(std::make_shared<DungeonSweepEvent>(id), callback);
  }
}

// Same choice as UseVipItem, but with the V2 requests.
void VipManager::UseVipItemV2(VipAssets_PrivilegeType type, const std::string& challenge_id,
                              const Listener& callback) {
  if (type == PrivilegeType::EmpireOfRaids) {
    Sweep(std::make_shared<RaidSweepEventV2>(challenge_id), callback);
  } else if (type == PrivilegeType::Dungeons) {
    Sweep(std::make_shared<DungeonSweepEventV2>(challenge_id), callback);
  }
}

void VipManager::DispatchEvent(const std::shared_ptr<ZVSnsEvent>& request) {
  // Goes through a copy, because a listener may add or remove listeners and would otherwise upset
  // the loop. One removed during the round is still called in it.
  for (const Listener& listener : std::vector(mListeners)) listener(request);
}
