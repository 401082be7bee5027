// Lets trees, bushes and mines grow back on the player's base: one for so many seconds, up to a
// limit, counted when the base is shown. It also shows what a removed one has brought.
#pragma once

#include "engine/object/Component.h"
#include "game/player/Resource.h"

struct MapPos;
struct MapRect;

// From the gameplay settings.
struct NaturalManager_NaturalLimitedConf {
  int naturalCountMax = 40;
  int naturalRespawnSeconds = 10;
  int naturalLootRes1Prob = 0;  // percent
  DESCRIBED(NaturalManager_NaturalLimitedConf)
};

class NaturalManager : public Component {
 public:
  enum class TileState : int { UNOCCUPIED = 0, OCCUPANCY = 1 };
  using NaturalLimitedConf = NaturalManager_NaturalLimitedConf;

  static Ref<NaturalManager> instance();  // none without a log line

  void onWake() override;
  void RespawnNatural(int naturalCount);  // so many are there
  bool FindEmptyPos(MapPos& pos, int width, int height);
  bool IsOccupancy(const MapRect& rect) const;
  void ShowLootResource(float yOffset, Resource resource, int count, Vec3 position);
  void Clear();

 private:
  void Grow();  // one more
  void Occupy(const MapRect& rect);

  std::array<std::array<TileState, 44>, 44> mNotRespawnArea = {};  // [x][y]; never cleared
  DESCRIBED(NaturalManager)
};
