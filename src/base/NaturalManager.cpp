/*
 * Describes a map component that respawns natural objects, together with its limits record and its
 * two tile states.
 */
#include "base/NaturalManager.h"

DESCRIBE(NaturalManager::NaturalLimitedConf) {
  FIELDS(naturalCountMax, naturalRespawnSeconds, naturalLootRes1Prob);
}

DESCRIBE(NaturalManager, Component) {}

Ref<NaturalManager> NaturalManager::instance() { NOT_BUILT(); }

void NaturalManager::onWake() { NOT_BUILT(); }

void NaturalManager::RespawnNatural(int /*naturalCount*/) { NOT_BUILT(); }

// The position comes back through pos and the outcome through the bool, so check the result before
// using pos.
bool NaturalManager::FindEmptyPos(MapPos& /*pos*/, int /*width*/, int /*height*/) { NOT_BUILT(); }

bool NaturalManager::IsOccupancy(const MapRect& /*rect*/) const { NOT_BUILT(); }

void NaturalManager::ShowLootResource(float /*yOffset*/, Resource /*resource*/, int /*count*/,
                                      Vec3 /*position*/) {
  NOT_BUILT();
}

void NaturalManager::Clear() { NOT_BUILT(); }

DESCRIBE_ENUM(NaturalManager::TileState) { MEMBERS(UNOCCUPIED, OCCUPANCY); }
