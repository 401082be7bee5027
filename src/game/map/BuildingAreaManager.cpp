/*
 * Marks the cells around buildings where troops are refused and turns them into a flat mesh on the
 * ground. The update methods take the buildings of the active scene, fill a map of cells from
 * their area rectangles, draw it if asked, and then set colour and clip through show. The
 * occupancy questions read the stored maps and do not look at the buildings again, so an update
 * has to come first. Cells outside the map count as free.
 */
#include "game/map/BuildingAreaManager.h"

#include "engine/anim/ClipPlayer.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE_ENUM(TileState) { MEMBERS(UNOCCUPIED, OCCUPANCY); }

DESCRIBE(BuildingAreaManager, Component) { PARTS(buildingArea); }

namespace {

constexpr Color white{1, 1, 1, 0.8f}, red{1, 0, 0, 0.8f};

void show(const Ref<Node>& area, Color color, bool pulses) {
  if (!area) return;
  if (auto* renderer = area->get<Renderer>()) renderer->material()->color = color;
  ClipPlayer* player = area->get<ClipPlayer>();
  if (!player) return;
  // Stopped in both cases, so that a call without pulses also ends a clip started by an earlier
  // one.
  player->stop();
  if (pulses) player->play();
}

std::vector<Ref<QELBuilding>> battleBuildings() {
  return QELCamera::ActiveScene()->GetBattleBuildingList();
}

}  // namespace

Ref<BuildingAreaManager> BuildingAreaManager::instance() { return *live<BuildingAreaManager>; }

void BuildingAreaManager::onWake() { *live<BuildingAreaManager> = this; }

bool BuildingAreaManager::IsOccupancy(const MapPos& cell) const {
  return IsAreaOccupancy(mBuildingAreaMap, cell);
}

bool BuildingAreaManager::IsPetOccupancy(const MapPos& cell) const {
  return IsAreaOccupancy(mPetAreaMap, cell);
}

bool BuildingAreaManager::IsAreaOccupancy(const AreaMap& map, const MapPos& cell) {
  // The border test must come first, as the cell indexes a fixed array. Draw relies on it too when
  // it asks about neighbours at -1 or 44.
  return MapManager::CheckMapBorder(cell) && map[cell.x][cell.y] == TileState::OCCUPANCY;
}

void BuildingAreaManager::UpdateGraph() { UpdateGraph(battleBuildings(), mBuildingAreaMap, true); }

void BuildingAreaManager::UpdateGraph(const std::vector<Ref<QELBuilding>>& buildings, AreaMap& map,
                                      bool draw) {
  ClearAreaMap(map);
  for (const Ref<QELBuilding>& building : buildings) {
    const MapRect area = building->BuildingAreaRect();
    for (int x = area.leftTop.x; x < area.leftTop.x + area.width; ++x) {
      for (int y = area.leftTop.y; y < area.leftTop.y + area.height; ++y) {
        // An area may reach over the edge of the map, so each cell is tested by itself: one that
        // starts at x = -1 with a width of 5 marks columns 0 to 3.
        if (MapManager::CheckMapBorder(MapPos{x, y})) map[x][y] = TileState::OCCUPANCY;
      }
    }
  }
  if (draw) Draw(map);
}

// One square for each cell. Where the next cell belongs to the area too, its picture ends a little
// earlier, so that only the outline of the area shows the picture's border.
void BuildingAreaManager::Draw(const AreaMap& map) {
  MeshHolder* holder = buildingArea ? buildingArea->get<MeshHolder>() : nullptr;
  if (!holder) return;
  const Ref<Mesh> mesh = Mesh::create("BuildingArea");
  const auto edge = [&](int x, int y) {
    return IsAreaOccupancy(map, {x, y}) ? SpaceFromBorder : 0.0f;
  };
  for (int x = 0; x < MapManager::MAP_SIZE; ++x) {
    for (int y = 0; y < MapManager::MAP_SIZE; ++y) {
      if (map[x][y] != TileState::OCCUPANCY) continue;
      const Vec3 middle = QELUtility::MapPosToWorldPos({x, y}, OT_Building);
      // A cell whose only marked neighbour is at x + 1 gets left 0 and right 0.95, which cuts off
      // the border of the picture on that side.
      const float left = edge(x - 1, y), right = 1 - edge(x + 1, y), low = edge(x, y - 1),
                  high = 1 - edge(x, y + 1);
      const int first = static_cast<int>(mesh->vertices.size());
      for (const Vec3 corner : {Vec3(-0.5f, 0, 0.5f), Vec3(0.5f, 0, 0.5f), Vec3(0.5f, 0, -0.5f),
                                Vec3(-0.5f, 0, -0.5f)}) {
        mesh->vertices.push_back(middle + corner);
      }
      // Same order as the corners above: those at z +0.5 take low, the value for the neighbour at
      // y - 1. Changing one list alone would turn the picture.
      for (const Vec2 place : {Vec2{left, low}, {right, low}, {right, high}, {left, high}}) {
        mesh->textureCoordinates.push_back(place);
      }
      // Two triangles for each square, counted from its own first vertex: the second square uses
      // 4, 5, 6 and 4, 6, 7. Squares share no vertices, because their picture coordinates differ.
      for (const int corner : {0, 1, 2, 0, 2, 3}) mesh->triangles.push_back(first + corner);
    }
  }
  // The old mesh is unloaded before its reference is replaced. With no cell marked the new mesh is
  // empty, and the picture disappears.
  if (holder->mesh) holder->mesh->unload();
  holder->mesh = mesh;
}

void BuildingAreaManager::UpdateGraphBuild() {
  UpdateGraph();
  show(buildingArea, white, true);
}

void BuildingAreaManager::UpdateGraphBattle() {
  UpdateGraph();
  show(buildingArea, red, false);
}

// Builds nothing anew: it flashes the mesh of the last drawing.
void BuildingAreaManager::AnimGraphBattle() { show(buildingArea, red, true); }

void BuildingAreaManager::UpdateGraphPetBattle(bool isShown) {
  // A list of its own, so the erasing below leaves the scene's buildings alone.
  auto standing = battleBuildings();
  std::erase_if(standing, [](const Ref<QELBuilding>& building) {
    return building->State() == STATE_Destroy || building->State() == STATE_ReplayDestroy;
  });
  UpdateGraph(standing, mPetAreaMap, false);
  if (!isShown) return;
  // Now the building map loses destroyed buildings as well, so IsOccupancy answers like
  // IsPetOccupancy. When not shown, that map and the picture stay as they were.
  UpdateGraph(standing, mBuildingAreaMap, true);
  show(buildingArea, red, true);
}

void BuildingAreaManager::ClearAreaMap(AreaMap& map) { map = {}; }

void BuildingAreaManager::Clear() {
  ClearAreaMap(mBuildingAreaMap);
  ClearAreaMap(mPetAreaMap);
  MeshHolder* holder = buildingArea ? buildingArea->get<MeshHolder>() : nullptr;
  if (!holder || !holder->mesh) return;
  holder->mesh->unload();
  holder->mesh = nullptr;
}
