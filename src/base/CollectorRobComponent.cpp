/*
 * Describes CollectorRobComponent, a component that is set up with a ResourceCollector, a total
 * rob count and the current capacity, and takes hits as current HP and damage.
 */
#include "base/CollectorRobComponent.h"

DESCRIBE(CollectorRobComponent, Component) {}

void CollectorRobComponent::onWake() { NOT_BUILT(); }

void CollectorRobComponent::Init(ResourceCollector* /*collector*/, int /*totalRobCount*/,
                                 int /*curCapacity*/) {
  NOT_BUILT();
}

void CollectorRobComponent::Robbed(int /*curHP*/, int /*damage*/) { NOT_BUILT(); }

void CollectorRobComponent::Clear() { NOT_BUILT(); }

int CollectorRobComponent::robCount() const { NOT_BUILT(); }
