/*
 * Defines the other finder derived from AStarPathBase, together with the records TileUnit and
 * WalkableSurround. Beside the search it has entry points for updating the grid, checking borders
 * and asking for walkable cells around a position. NOT_BUILT() is the whole body of each.
 */
#include "game/AStarPathMicro.h"

DESCRIBE(TileUnit) { FIELDS(tileState, objectID); }

DESCRIBE(WalkableSurround) { FIELDS(pos, dis); }

DESCRIBE(AStarPathMicro, AStarPathBase) {}

void AStarPathMicro::onWake() { NOT_BUILT(); }

void AStarPathMicro::Clear() { NOT_BUILT(); }

AStarPathBase::AStarResult AStarPathMicro::FindPath(const MapPos& /*start*/,
                                                    const MapPos& /*target*/,
                                                    QELAvatar* /*avatar*/) {
  NOT_BUILT();
}

void AStarPathMicro::UpdateGraph(const MapRect& /*rect*/, int /*objectID*/, bool /*newOperate*/) {
  NOT_BUILT();
}

bool AStarPathMicro::CheckBorder(const MapRect& /*rect*/) { NOT_BUILT(); }

bool AStarPathMicro::CheckBorder(const MapPos& /*pos*/) { NOT_BUILT(); }

bool AStarPathMicro::IsWalkable(const MapPos& /*pos*/) const { NOT_BUILT(); }

bool AStarPathMicro::CanBeArrive(const MapPos& /*pos*/) const { NOT_BUILT(); }

// Returns nothing; the list, taken by non-const reference, is where a caller would look for the
// cells.
void AStarPathMicro::SearchWalkableSurround(Direct /*direct*/, const MapPos& /*pos*/,
                                            std::vector<WalkableSurround>& /*list*/) const {
  NOT_BUILT();
}

MapPos AStarPathMicro::GetWalkableSurround(const MapPos& /*pos*/) const { NOT_BUILT(); }

MapPos AStarPathMicro::GetWalkableSurroundRight(const MapPos& /*pos*/) const { NOT_BUILT(); }

int AStarPathMicro::SortWalkableSurround(const WalkableSurround& /*a*/,
                                         const WalkableSurround& /*b*/) {
  NOT_BUILT();
}

// This and ExtraCost() fill pure virtuals of AStarPathBase; without either of them the class could
// not be instantiated.
bool AStarPathMicro::CanEnter(int /*x*/, int /*y*/, const MapPos& /*target*/) const { NOT_BUILT(); }

int AStarPathMicro::ExtraCost(int /*x*/, int /*y*/) const { NOT_BUILT(); }
