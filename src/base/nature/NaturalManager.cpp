/*
 * Works out from the server time how many naturals are due, and places them on free tiles of the
 * active scene. RespawnNatural marks the tiles of the standing buildings and then calls Grow once
 * for each new one; Grow draws a kind, searches a place near a random tile and marks the tiles it
 * has used. The tile table is what connects these steps, so marking has to come before searching.
 * Labels for loot hang below the manager's own node.
 */
#include "base/nature/NaturalManager.h"

#include "base/scene/HomeBase.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/above_objects/ResourceCount.h"

DESCRIBE(NaturalManager::NaturalLimitedConf) {
  FIELDS(naturalCountMax, naturalRespawnSeconds, naturalLootRes1Prob);
}

DESCRIBE(NaturalManager, Component) {}

Ref<NaturalManager> NaturalManager::instance() {
  // This only logs; the caller still gets the empty reference.
  if (!*live<NaturalManager>) ZVTools::ZVGdb::E("No NaturalManager in the scene!");
  return *live<NaturalManager>;
}

// The manager that woke last is the one that instance() returns.
void NaturalManager::onWake() { *live<NaturalManager> = this; }

void NaturalManager::RespawnNatural(int naturalCount) {
  const auto settings = Conf::GameplayConfManager::Instance()->GetConfig<NaturalLimitedConf>();
  const NaturalLimitedConf limits = settings ? *settings : NaturalLimitedConf();
  // At least 1, because it is a divisor below.
  const int period = std::max(limits.naturalRespawnSeconds, 1);
  PlayerData& player = ::player();
  const double last = player.GetNatureTime();
  const int periods = num::toInt(SnsGlobal::instance()->GetServerTime() - last) / period;
  // Moves on by whole periods only, so the rest is not lost: with a period of 10 and 37 seconds
  // gone, 3 are due, the time advances by 30 and 7 seconds count towards the next. This happens
  // even when the limit lets nothing grow, so periods spent at the limit are not saved up.
  player.SetNatureTime(last + double(periods) * period);
  // With 3 due, a limit of 40 and 39 already there, only one grows.
  const int count = std::min(periods, limits.naturalCountMax - naturalCount);
  if (count <= 0) return;
  for (const Ref<QELBuilding>& building : QELCamera::ActiveScene()->GetBuildingList()) {
    if (building) Occupy(building->BuildingAreaRect());
  }
  for (int i = 0; i < count; ++i) Grow();
}

// What grows next; none when the table has no entry for the draw.
static QELObjectID drawKind() {
  const auto& groups = Conf::DecorationNaturalConfManager::Instance()->RespawnProbability();
  const int level = player().GetLevel();
  // The groups have to be sorted by levelMax, which is exclusive: a player of exactly that level
  // falls into the next group. Beyond the last one, or when the group found is empty, the last
  // group is used.
  const auto group = std::find_if(groups.begin(), groups.end(),
                                  [level](const auto& one) { return one->levelMax > level; });
  if (groups.empty()) return ID_None;
  const auto& kinds =
      (group == groups.end() || (*group)->respawnData.empty() ? groups.back() : *group)
          ->respawnData;
  const float draw = Random::share();
  // The probabilities have to be running totals in rising order. With 0.5 and 0.9, a draw of 0.3
  // takes the first kind, 0.7 the second, and 0.95 none.
  const auto kind = std::find_if(kinds.begin(), kinds.end(),
                                 [draw](const auto& one) { return one->probability > draw; });
  return kind == kinds.end() ? ID_None : (*kind)->objectID;
}

void NaturalManager::Grow() {
  const QELObjectID kind = drawKind();
  const auto row = kind == ID_None
                       ? nullptr
                       : Conf::DecorationNaturalConfManager::Instance()->GetNaturalData(kind);
  if (!row) {
    ZVTools::ZVGdb::E("error: Respawn ID is None!");
    return;
  }
  const int width = row->buildingWidth, height = row->buildingHeight;
  // Only a starting point for the search, chosen so that the whole area lies within the map.
  MapPos pos{Random::between(0, MapManager::MAP_SIZE - width),
             Random::between(0, MapManager::MAP_SIZE - height)};
  if (!FindEmptyPos(pos, width, height)) {
    ZVTools::ZVGdb::E("error: no enough area for naturals to respawn!");
    return;
  }
  const auto record = std::make_shared<BuildingData>(kind, 0, pos, STATE_Idle);
  const Ref<QELObject> made = QELCamera::ActiveScene()->OnCreate(record);
  if (auto* building = dynamic_cast<QELBuilding*>(made.get())) {
    building->Dirty(true);
    // The next Grow of the same round must find these tiles taken.
    Occupy(building->BuildingAreaRect());
  }
}

void NaturalManager::Occupy(const MapRect& rect) {
  for (int x = rect.leftTop.x; x < rect.leftTop.x + rect.width; ++x) {
    for (int y = rect.leftTop.y; y < rect.leftTop.y + rect.height; ++y) {
      // Areas may stick out over the border; those tiles are skipped, as they would lie outside
      // the table.
      if (MapManager::CheckMapBorder(MapPos{x, y})) mNotRespawnArea[x][y] = TileState::OCCUPANCY;
    }
  }
}

// Searches square rings around pos, the nearest first, and changes pos only on success. Ring 0 is
// the tile itself, and ring 1 the 8 tiles around it: all three of the left and right columns, but
// only the two ends of the middle one. It gives up when all four sides of the ring have left the
// map.
bool NaturalManager::FindEmptyPos(MapPos& pos, int width, int height) {
  const MapPos start = pos;
  const auto reachesMap = [&](int r) {
    return start.x - r >= 0 || start.x + r + width < 45 || start.y - r >= 0 ||
           start.y + r + height < 45;
  };
  for (int r = 0; r == 0 || reachesMap(r); ++r) {
    for (int dx = -r; dx <= r; ++dx) {
      const int step = std::abs(dx) == r ? 1 : std::max(2 * r, 1);  // inside: the two ends only
      for (int dy = -r; dy <= r; dy += step) {
        const MapPos cell = start + MapPos{dx, dy};
        if (IsOccupancy({cell, width, height})) continue;
        pos = cell;
        return true;
      }
    }
  }
  return false;
}

bool NaturalManager::IsOccupancy(const MapRect& rect) const {
  // Comes first because the loop indexes the table unchecked. An area that leaves the map counts
  // as occupied.
  if (!MapManager::CheckMapBorder(rect)) return true;
  for (int x = rect.leftTop.x; x < rect.leftTop.x + rect.width; ++x) {
    for (int y = rect.leftTop.y; y < rect.leftTop.y + rect.height; ++y) {
      if (mNotRespawnArea[x][y] == TileState::OCCUPANCY) return true;
    }
  }
  return false;
}

void NaturalManager::ShowLootResource(float yOffset, Resource resource, int count, Vec3 position) {
  Node::create("Loot", &node())->add<ResourceCount>()->Init(yOffset, resource, count, position);
}

void NaturalManager::Clear() {
  // The labels are the children that ShowLootResource has created.
  for (Node* label : node().children()) label->destroy();
}

DESCRIBE_ENUM(NaturalManager::TileState) { MEMBERS(UNOCCUPIED, OCCUPANCY); }
