/*
 * Makes the object for a building that was paid for, after giving its record an id and a place
 * that are free. The record itself is changed, so the caller's copy of the pointer sees the new
 * values too.
 */
#include "base/scene/BoughtBuilding.h"

#include "base/scene/BuildSceneManager.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapManager.h"
#include "game/objects/ObjectData.h"

// The building was ordered for a free place. What the player has built there since stays, and so
// does what has its id.
static bool moveAside(BuildSceneManager& home, ObjectData& record) {
  const int ordered = record.uniqueID, place = record.leftTopPos;
  // An id that is already in use gets replaced, so that two buildings never share one.
  if (home.GetObjectFromID(ordered, false)) record.uniqueID = home.PromiseBuildUid();
  const auto size = Conf::BuildingConfManager::Instance()->GetData(QELObjectID(record.objectID));
  const MapPos cell = QELUtility::OneDimenToTwoDimen(place, OT_Building);
  const auto map = MapManager::instance();
  if (size && map->IsOccupancy({cell, size->buildingWidth, size->buildingHeight})) {
    const MapPos free = map->FindEmptyPos(cell, size->buildingWidth, size->buildingHeight);
    // When no free cell lies within the map, the ordered place stays in the record.
    if (MapManager::CheckMapBorder(free))
      record.leftTopPos = QELUtility::TwoDimenToOneDimen(free, OT_Building);
  }
  return record.uniqueID != ordered || record.leftTopPos != place;
}

QELBuilding* createBought(BuildSceneManager& home, const std::shared_ptr<ObjectData>& record) {
  const bool moved = moveAside(home, *record);
  const Ref<QELObject> made = home.SceneManager::OnCreate(record);
  const auto building = dynamic_cast<QELBuilding*>(made.get());
  // Marked only if id or place differ from the order.
  if (building) building->Dirty(moved);
  return building;
}
