/*
 * Describes TownCenterRobComponent as a Component with no listed entries. Init takes the totals
 * for gold, food and hit points, Robbed takes the current hit points and the damage, and two const
 * getters give the counts.
 */
#include "base/TownCenterRobComponent.h"

DESCRIBE(TownCenterRobComponent, Component) {}

void TownCenterRobComponent::onWake() { NOT_BUILT(); }

void TownCenterRobComponent::Init(int /*totalGoldRobCount*/, int /*totalFoodRobCount*/,
                                  int /*totalHP*/) {
  NOT_BUILT();
}

void TownCenterRobComponent::Robbed(int /*curHP*/, int /*damage*/) { NOT_BUILT(); }

void TownCenterRobComponent::Clear() { NOT_BUILT(); }

int TownCenterRobComponent::goldRobCount() const { NOT_BUILT(); }

int TownCenterRobComponent::foodRobCount() const { NOT_BUILT(); }
