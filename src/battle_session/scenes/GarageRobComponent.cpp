#include "battle_session/scenes/GarageRobComponent.h"

DESCRIBE(GarageRobComponent, Component) {}
