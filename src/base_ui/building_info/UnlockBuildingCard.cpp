/*
 * Fills a card with a building's picture, passing the size of m_RootBounds as the room for it, and
 * shows the count text as given.
 */
#include "base_ui/building_info/UnlockBuildingCard.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/objects/QELObjectID.h"
#include "ui/texts_and_pictures/BuildingPicture.h"

DESCRIBE(UnlockBuildingCard, Component) { PARTS(m_BuildingIconRoot, m_Count, m_RootBounds); }

void UnlockBuildingCard::Init(int buildingId, const std::string& count) {
  showBuildingPicture(*m_BuildingIconRoot, QELObjectID(buildingId), m_RootBounds->size());
  m_Count->text(count);
}
