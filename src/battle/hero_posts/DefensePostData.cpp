/*
 * Stores which hero a post has and tells observers when that changes. SetHeroId updates both
 * records before Notify, because observers read them at once.
 */
#include "battle/hero_posts/DefensePostData.h"

#include "core/patterns/QelObserverProxy.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"

DESCRIBE(DefensePostData, BuildingData) { FIELDS(hero_id); }

void DefensePostData::SetHeroId(int id) {
  // Setting the same hero again causes no notice.
  if (id == hero_id) return;
  hero_id = id;
  if (const auto hero = FindHeroData(id)) {
    hero->slotIndex = 0;
    hero->IsDirty(true);
  }
  Notify();
}

std::shared_ptr<HeroData> DefensePostData::FindHeroData(int id) const {
  return player().heroDict.get(QELObjectID(id));
}

void DefensePostData::Notify() { Observer()->OnDataChanged(); }

const std::shared_ptr<Gof::QelObserverProxy>& DefensePostData::Observer() {
  // Made on first use, so either the post or Notify may come first.
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}
