/*
 * Passes a storage building's resource, hit points and animation to the ResourceRobComponent added
 * on waking, then forwards hits and clean-up to it. Before Init that component has nothing to
 * take, so hits earn nothing.
 */
#include "battle_session/loot/GarageRobComponent.h"

#include "base/resources/ResourceGarage.h"
#include "battle_session/loot/ResourceRobComponent.h"
#include "engine/object/Node.h"
#include "game/animation/ObjectAnim.h"

DESCRIBE(GarageRobComponent, Component) {}

void GarageRobComponent::onWake() { mRob = add<ResourceRobComponent>(); }

void GarageRobComponent::Init(ResourceGarage* garage, int totalRobCount) {
  mRob->Init(garage->storageResource(), totalRobCount, garage->totalHP(), garage->anim());
}

int GarageRobComponent::robCount() const { return mRob->robCount(); }

void GarageRobComponent::Robbed(int curHP, int damage) { mRob->Robbed(curHP, damage); }

void GarageRobComponent::Clear() { mRob->Clear(); }
