/*
 * Holds the members that both path finders inherit, each with NOT_BUILT() as its body, and
 * describes the result and cell state enums by their member names.
 */
#include "game/AStarPathBase.h"

DESCRIBE(AStarPathBase, Component) {}

void AStarPathBase::onWake() { NOT_BUILT(); }

void AStarPathBase::Clear() { NOT_BUILT(); }

AStarPathBase::AStarResult AStarPathBase::Search(const MapPos& /*start*/,
                                                 const MapPos& /*target*/) {
  NOT_BUILT();
}

Ref<QELAvatar>& AStarPathBase::mAvatar() { NOT_BUILT(); }

DESCRIBE_ENUM(AStarPathBase::AStarResult) { MEMBERS(FOUND, NONEXISTENT); }

DESCRIBE_ENUM(AStarPathBase::TileState) { MEMBERS(WALKABLE, UNWALKABLE); }
