/*
 * Gives a component the entry points for path requests, grid updates and questions about single
 * cells. Each method has NOT_BUILT() as its whole body, and the parameter names are commented out
 * because nothing reads them. No path is worked out here and no state is shared between the calls.
 */
#include "game/AStarPath.h"

DESCRIBE(AStarPath, Component) {}

AStarPath* AStarPath::instance() { NOT_BUILT(); }

void AStarPath::onWake() { NOT_BUILT(); }

void AStarPath::onStep() { NOT_BUILT(); }

void AStarPath::Clear() { NOT_BUILT(); }

void AStarPath::FindPath(QELAvatar* /*avatar*/, const std::vector<Ref<QELObject>>& /*targets*/,
                         bool /*immediately*/) {
  NOT_BUILT();
}

// Chosen over the request above by its second argument: one position instead of a list of targets.
void AStarPath::FindPath(QELAvatar* /*avatar*/, Vec3 /*position*/, bool /*immediately*/) {
  NOT_BUILT();
}

AStarPath::Path AStarPath::GetPath(int /*uid*/) const { NOT_BUILT(); }

void AStarPath::UpdateGraph(const MapRect& /*rect*/, int /*objectID*/, bool /*newOperate*/) {
  NOT_BUILT();
}

bool AStarPath::IsWalkable(const MapPos& /*pos*/) const { NOT_BUILT(); }

bool AStarPath::CanBeArrive(const MapPos& /*pos*/) const { NOT_BUILT(); }

MapPos AStarPath::GetWalkableSurround(const MapPos& /*pos*/) const { NOT_BUILT(); }

MapPos AStarPath::GetWalkableSurroundRight(const MapPos& /*pos*/) const { NOT_BUILT(); }

bool AStarPath::CheckBorder(const MapRect& /*rect*/) const { NOT_BUILT(); }

bool AStarPath::CheckBorder(const MapPos& /*pos*/) const { NOT_BUILT(); }
