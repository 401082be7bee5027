/*
 * Describes BuildTombstoneDecorator, a helper that works beside a BuildSceneManager and deals with
 * the tombstones in its scene. It has no described base or members, and the scene is handed in
 * through SetScene.
 */
#include "base/BuildTombstoneDecorator.h"

#include "engine/time/Routine.h"

namespace QuvData {

DESCRIBE(BuildTombstoneDecorator) {}

void BuildTombstoneDecorator::SetScene(BuildSceneManager* /*scene*/) { NOT_BUILT(); }

void BuildTombstoneDecorator::CreateTombstones() { NOT_BUILT(); }

Routine BuildTombstoneDecorator::LaterCollectTombstones() { NOT_BUILT(); }

void BuildTombstoneDecorator::CollectTombstones() { NOT_BUILT(); }

void BuildTombstoneDecorator::ClearTombstones() { NOT_BUILT(); }

void BuildTombstoneDecorator::OnPickTombstoneReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

}  // namespace QuvData
