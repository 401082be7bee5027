/*
 * Holds the SceneManager methods that deal with resource storages.
 */
#include "game/SceneManager.h"

void SceneManager::AssignResourceToStorages(Resource /*resource*/, int /*count*/,
                                            bool /*isAssignVault*/) {
  NOT_BUILT();
}

void SceneManager::InitResourceStorages(Resource /*resource*/) { NOT_BUILT(); }

void SceneManager::AssignResourceHelper(const ResourceGaragePacker& /*share*/, int /*amount*/) {
  NOT_BUILT();
}

// The result is an int, and std::sort would take any nonzero value, -1 as well as 1, for true.
int SceneManager::SortWithCapacityMax(const ResourceGaragePacker& /*a*/,
                                      const ResourceGaragePacker& /*b*/) {
  NOT_BUILT();
}
