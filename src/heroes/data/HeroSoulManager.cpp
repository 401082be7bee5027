/*
 * Turns souls in the bag into heroes and applies what the server answers. A changed soul sets off
 * a check of the bag, which sends at most one compound request and then announces a usable soul.
 * Replies to compound and star requests both end in SyncHeroSoulData, which updates player and bag
 * first, then shows the message, raises the event and calls the waiting delegate. mCompounding
 * keeps a hero from being requested twice while an answer is due.
 */
#include "heroes/data/HeroSoulManager.h"

#include "config/units/HeroItemConfManager.h"
#include "core/patterns/ZVEventManager.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/ZVHeroDataEvent.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"

namespace {

std::vector<std::shared_ptr<Inv::HeroSoul>> soulsInBag() {
  return ItemDataManager::Instance()->getCategories<Inv::HeroSoul>(Inv::Item::InTheBag);
}

std::vector<std::shared_ptr<Inv::Item>> sameItems(const Inv::Item& item) {
  return ItemDataManager::Instance()->getSameItemsByCode("", item.item_code, Inv::Item::InTheBag,
                                                         0);
}

// The hero goes in before the items, so that a soul check set off by the bag meanwhile can already
// find the hero owned.
void takeOver(const QuvData::ServerHeroSoulData& reply) {
  PlayerData& player = ::player();
  ItemDataManager& bag = *ItemDataManager::Instance();
  if (reply.hero) {
    player.AddHero(reply.hero);
    bag.AddHero(reply.hero);
  }
  for (const auto& item : reply.used_items) bag.setRecvItem(item);
  for (const auto& soul : reply.hero_soul_list) bag.setRecvItem(soul);
  player.SyncCheckServerData(reply.res);
}

}  // namespace

namespace QuvData {

DESCRIBE(HeroSoulManager) {}

// Pending marks belong to the player who leaves; kept, they would block the same heroes for the
// next one.
void HeroSoulManager::ForgetPlayer() { mCompounding.clear(); }

void HeroSoulManager::OnItemDataChanged(const std::shared_ptr<Inv::Item>& item) {
  if (!std::dynamic_pointer_cast<Inv::HeroSoul>(item)) return;
  CheckHeroCompounds();
  CheckHints();
}

void HeroSoulManager::CheckHeroCompounds() {
  for (const std::shared_ptr<Inv::HeroSoul>& soul : soulsInBag()) {
    const auto row = std::dynamic_pointer_cast<Conf::HeroSoulConf>(soul->ItCf());
    if (!row || player().GetHeroData(row->hero_id)) continue;
    const auto compound =
        Conf::HeroItemConfManager::Instance()->GetCompoundConf(QELObjectID(row->hero_id));
    // If the row asks for 10 souls, a stack of 9 is passed over and one of 10 is enough.
    if (!compound || soul->stack < compound->hero_soul_stack) continue;
    if (mCompounding.contains(row->hero_id)) continue;  // the reply is still to come
    // Returns after the first hero found, so each call sends one request at most.
    return SendHeroCompound(row->hero_id, sameItems(*soul));
  }
}

void HeroSoulManager::CheckHints() {
  const auto souls = soulsInBag();
  const auto ready = std::ranges::find_if(souls, [](const auto& soul) { return soul->HasHint(); });
  // Sent even when no soul is ready: the null item tells listeners that there is no hint.
  ZVTools::ZVEventManager::Instance()->DispatchEvent(
      enumText(cSoulEvtNames::ShowHint),
      std::shared_ptr<Inv::Item>(ready == souls.end() ? nullptr : *ready));
}

void HeroSoulManager::SendHeroCompound(int heroId, const ItemList& usedItems) {
  const auto request = std::make_shared<ZVHeroCompoundEvent>();
  request->SetData(heroId, usedItems);
  mCompounding.insert(heroId);
  askInBackground(this, request, [this, heroId](const auto& answered) {
    // Lifted before the reply is applied, so a check that runs during it no longer sees this hero
    // as pending.
    mCompounding.erase(heroId);
    OnHeroCompoundReceived(answered);
  });
}

void HeroSoulManager::SendHeroUpgradeStar(int heroId, const ItemList& usedItems,
                                          const HeroDataDlg& onDone) {
  const auto request = std::make_shared<ZVHeroUpgradeStarEvent>();
  request->SetData(heroId, usedItems);
  askBackend(this, request, [this, onDone](const auto& answered) {
    // The reply is applied first, so onDone finds player and bag up to date; it is called whatever
    // code the reply holds.
    OnHeroStarReceived(answered);
    onDone(answered->Data());
  });
}

void HeroSoulManager::SyncHeroSoulData(const std::shared_ptr<ServerHeroSoulData>& reply) {
  // Code 0 is success, and only then is anything taken over. A refusal with an empty msg passes
  // silently.
  if (reply->code == 0) takeOver(*reply);
  // The player has not asked for a hero whom souls call by themselves.
  if (reply->code == 0 || !reply->msg.empty()) reply->ShowMessage();
  if (reply->code == 0 && reply->hero) {
    // The star of the returned hero picks the event, not the kind of request: star 0 raises
    // Compound, star 1 or more UpStar.
    const auto name = reply->hero->star < 1 ? cSoulEvtNames::Compound : cSoulEvtNames::UpStar;
    ZVTools::ZVEventManager::Instance()->DispatchEvent(enumText(name), reply->hero);
  }
  // The delegate is cleared before it runs, so it serves one reply, and a new one set from inside
  // it is kept.
  std::exchange(mHeroDataDlg, nullptr)(reply);
}

void HeroSoulManager::OnHeroCompoundReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (const auto request = std::dynamic_pointer_cast<ZVHeroDataEvent>(evt)) {
    SyncHeroSoulData(request->Data());
  }
}

void HeroSoulManager::OnHeroStarReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  OnHeroCompoundReceived(evt);
}

DESCRIBE_ENUM(HeroSoulManager::cSoulEvtNames) {
  MEMBERS(None, ShowHint, Compound, BuyHero, UpStar);
}

}  // namespace QuvData
