/*
 * Describes a component that is set up with a resource, a total to rob and total HP, and is then
 * given current HP and damage through Robbed.
 */
#include "base/ResourceRobComponent.h"

DESCRIBE(ResourceRobComponent, Component) {}

// The two totals are both ints, so swapping them still compiles.
void ResourceRobComponent::Init(Resource /*resource*/, int /*totalRobCount*/, int /*totalHP*/,
                                ObjectAnim* /*anim*/) {
  NOT_BUILT();
}

int ResourceRobComponent::Robbed(int /*curHP*/, int /*damage*/) { NOT_BUILT(); }

void ResourceRobComponent::Clear() { NOT_BUILT(); }

int ResourceRobComponent::returnResourceInWorldBattle(Resource /*resource*/, int /*plunderedNum*/) {
  NOT_BUILT();
}

void ResourceRobComponent::returnResourceByVault(Resource /*resource*/, int /*plunderedNum*/) {
  NOT_BUILT();
}
