/*
 * Each hit goes through the ResourceRobComponent added on waking, and what it took is subtracted
 * from mCurCapacity. The rest is then written back as a collection time, so Init must come first.
 */
#include "battle_session/loot/CollectorRobComponent.h"

#include "base/resources/ResourceCollector.h"
#include "battle_session/loot/ResourceRobComponent.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/buildings/ResourceCollectorData.h"

DESCRIBE(CollectorRobComponent, Component) {}

void CollectorRobComponent::onWake() { mRob = add<ResourceRobComponent>(); }

void CollectorRobComponent::Init(ResourceCollector* collector, int totalRobCount, int curCapacity) {
  mData = std::dynamic_pointer_cast<ResourceCollectorData>(collector->BuildingData());
  mRob->Init(collector->collectResource(), totalRobCount, collector->totalHP(), collector->anim());
  mCurCapacity = curCapacity;
}

void CollectorRobComponent::Robbed(int curHP, int damage) {
  // The two counts come from Init separately, so the rest is kept from falling below zero.
  mCurCapacity = std::max(0, mCurCapacity - mRob->Robbed(curHP, damage));
  const ResourceCollector* const collector = get<ResourceCollector>();
  if (!collector || !mData) return;
  const double rate = double(collector->productionScale()) * collector->productionRate();
  if (rate <= 0) return;
  // With 900 left at a rate of 1800, the time becomes 1800 before now.
  mData->lastClearTime = serverNow() - num::toInt(std::ceil(mCurCapacity * 3600.0 / rate));
}

void CollectorRobComponent::Clear() { mRob->Clear(); }

int CollectorRobComponent::robCount() const { return mRob->robCount(); }
