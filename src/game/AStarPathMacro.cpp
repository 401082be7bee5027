/*
 * Defines one of the finders derived from AStarPathBase, with NOT_BUILT() as the body of each
 * method, and describes the fields of PathInfo.
 */
#include "game/AStarPathMacro.h"

DESCRIBE(PathInfo) { FIELDS(cost, target, pathList, targetPos); }

DESCRIBE(AStarPathMacro, AStarPathBase) {}

void AStarPathMacro::onWake() { NOT_BUILT(); }

void AStarPathMacro::Clear() { NOT_BUILT(); }

AStarPathBase::AStarResult AStarPathMacro::FindPath(const MapPos& /*start*/,
                                                    const MapPos& /*target*/,
                                                    QELAvatar* /*avatar*/) {
  NOT_BUILT();
}

// Unlike the override above, this request and the next return no AStarResult.
void AStarPathMacro::FindPath(QELAvatar* /*avatar*/,
                              const std::vector<Ref<QELObject>>& /*targets*/) {
  NOT_BUILT();
}

void AStarPathMacro::FindPath(QELAvatar* /*avatar*/, Vec3 /*position*/) { NOT_BUILT(); }

int AStarPathMacro::CalculateObstacleCost(QELBuilding* /*building*/) const { NOT_BUILT(); }

// The path comes by non-const reference and nothing is returned, so a caller who still needs the
// old points must copy them first.
void AStarPathMacro::SmoothPath(std::vector<Vec3>& /*path*/) const { NOT_BUILT(); }

int AStarPathMacro::SortPathCompare(const PathInfo& /*a*/, const PathInfo& /*b*/) { NOT_BUILT(); }

int AStarPathMacro::ExtraCost(int /*x*/, int /*y*/) const { NOT_BUILT(); }
