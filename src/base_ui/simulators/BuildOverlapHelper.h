// Which building or defending hero stands on each cell of the home base, to find those that
// overlap.
#pragma once

#include "core/patterns/Singleton.h"

struct MapPos;
struct ObjectData;

namespace ZVTools {

class BuildOverlapHelper : public Gof::Singleton<BuildOverlapHelper> {
 public:
  void InitMapFlags();  // from the home base as it stands
  void ClearMapFlags();

  // False when a cell was taken; those marked before it stay marked.
  bool SetBuildFlags(int uid, const MapPos& mPos, int width, int height);
  bool SetBuildFlags(int uid, int pos, int width, int height);
  bool SetBuildFlags(const std::shared_ptr<ObjectData>& dt);
  bool SetHeroFlags(int hero, int pos);
  bool ClearBuildFlag(int uid);
  bool ClearHeroFlags(int hero);

 private:
  static constexpr int heroUid = 50000;  // more than any building's

  std::vector<int> mMapFlags;  // -1 for free cells; empty before InitMapFlags
  DESCRIBED(BuildOverlapHelper)
};

}  // namespace ZVTools
