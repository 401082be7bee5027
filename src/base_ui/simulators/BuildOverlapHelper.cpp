#include "base_ui/simulators/BuildOverlapHelper.h"

namespace ZVTools {

DESCRIBE(BuildOverlapHelper) {}

void BuildOverlapHelper::InitMapFlags() { NOT_BUILT(); }

void BuildOverlapHelper::ClearMapFlags() { NOT_BUILT(); }

bool BuildOverlapHelper::SetBuildFlags(int /*uid*/, const MapPos& /*mPos*/, int /*width*/,
                                       int /*height*/) {
  NOT_BUILT();
}

bool BuildOverlapHelper::SetBuildFlags(int /*uid*/, int /*pos*/, int /*width*/, int /*height*/) {
  NOT_BUILT();
}

bool BuildOverlapHelper::SetBuildFlags(const std::shared_ptr<ObjectData>& /*dt*/) { NOT_BUILT(); }

bool BuildOverlapHelper::SetHeroFlags(int /*hero*/, int /*pos*/) { NOT_BUILT(); }

bool BuildOverlapHelper::ClearBuildFlag(int /*uid*/) { NOT_BUILT(); }

bool BuildOverlapHelper::ClearHeroFlags(int /*hero*/) { NOT_BUILT(); }

}  // namespace ZVTools
