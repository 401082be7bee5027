/*
 * Splits the town centre's loot over two ResourceRobComponents, as each handles a single resource.
 * Both get the full damage of a hit and keep their own count of damage that earned nothing yet.
 */
#include "battle_session/loot/TownCenterRobComponent.h"

#include "battle_session/loot/ResourceRobComponent.h"
#include "engine/object/Node.h"

DESCRIBE(TownCenterRobComponent, Component) {}

void TownCenterRobComponent::onWake() {
  mGoldRob = add<ResourceRobComponent>();
  mFoodRob = add<ResourceRobComponent>();
}

void TownCenterRobComponent::Init(int totalGoldRobCount, int totalFoodRobCount, int totalHP) {
  // Without an animation no storage level is shown for either.
  mGoldRob->Init(RESOURCE_Gold, totalGoldRobCount, totalHP, nullptr);
  mFoodRob->Init(RESOURCE_Food, totalFoodRobCount, totalHP, nullptr);
}

void TownCenterRobComponent::Robbed(int curHP, int damage) {
  mGoldRob->Robbed(curHP, damage);
  mFoodRob->Robbed(curHP, damage);
}

void TownCenterRobComponent::Clear() {
  mGoldRob->Clear();
  mFoodRob->Clear();
}

int TownCenterRobComponent::goldRobCount() const { return mGoldRob->robCount(); }

int TownCenterRobComponent::foodRobCount() const { return mFoodRob->robCount(); }
