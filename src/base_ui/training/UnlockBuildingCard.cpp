/*
 * Describes the card as a Component with three parts: icon root, count, bounds.
 */
#include "base_ui/training/UnlockBuildingCard.h"

DESCRIBE(UnlockBuildingCard, Component) { PARTS(m_BuildingIconRoot, m_Count, m_RootBounds); }

void UnlockBuildingCard::Init(int /*buildingId*/, const std::string& /*count*/) { NOT_BUILT(); }
