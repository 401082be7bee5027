/*
 * Describes a Component for the engine; its methods leave their arguments unnamed and consist of
 * the NOT_BUILT marker alone.
 */
#include "battle_session/scenes/GarageRobComponent.h"

DESCRIBE(GarageRobComponent, Component) {}

void GarageRobComponent::Init(ResourceGarage* /*garage*/, int /*totalRobCount*/) { NOT_BUILT(); }

int GarageRobComponent::robCount() const { NOT_BUILT(); }

void GarageRobComponent::Robbed(int /*curHP*/, int /*damage*/) { NOT_BUILT(); }

void GarageRobComponent::Clear() { NOT_BUILT(); }

void GarageRobComponent::onWake() { NOT_BUILT(); }
