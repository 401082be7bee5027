// The band around buildings in which no troops may be put down, as a map of cells and as a picture
// on the ground. A second map holds only buildings that still stand, for pet battles. Both are as
// old as the last call that made them.
#pragma once

#include "engine/object/Component.h"

class Node;
class QELBuilding;
struct MapPos;

enum class TileState : int { UNOCCUPIED = 0, OCCUPANCY = 1 };

class BuildingAreaManager : public Component {
 public:
  using AreaMap = std::array<std::array<TileState, 44>, 44>;  // [x][y]

  Ref<Node> buildingArea;  // shows the area: a mesh, its renderer and a clip

  static Ref<BuildingAreaManager> instance();

  bool IsOccupancy(const MapPos& cell) const;
  bool IsPetOccupancy(const MapPos& cell) const;
  static bool IsAreaOccupancy(const AreaMap& map, const MapPos& cell);

  void UpdateGraph();
  void UpdateGraph(const std::vector<Ref<QELBuilding>>& buildings, AreaMap& map, bool draw);
  void UpdateGraphBuild();   // white, as on the home base
  void UpdateGraphBattle();  // red
  void AnimGraphBattle();    // flashes: a troop was refused
  void UpdateGraphPetBattle(bool isShown);
  static void ClearAreaMap(AreaMap& map);
  void Clear();

  void onWake() override;

 private:
  static constexpr float SpaceFromBorder =
      0.05f;  // of a cell's picture, where another cell follows

  void Draw(const AreaMap& map);

  AreaMap mBuildingAreaMap{}, mPetAreaMap{};
  DESCRIBED(BuildingAreaManager)
};
