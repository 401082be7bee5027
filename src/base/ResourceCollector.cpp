/*
 * Describes the base that GoldMine and Farm build on. It joins the usual building life cycle to a
 * production side, with states for producing, calls to collect by hand or automatically, and
 * refreshes of the resource count.
 */
#include "base/ResourceCollector.h"

DESCRIBE(ResourceCollector, QELBuilding) {}

void ResourceCollector::onWake() { NOT_BUILT(); }

void ResourceCollector::onDestroy() { NOT_BUILT(); }

void ResourceCollector::Clear() { NOT_BUILT(); }

void ResourceCollector::InitWithPredefinedData() { NOT_BUILT(); }

void ResourceCollector::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

// MilitaryCamp and ResourceGarage have a method with this same signature, so a change to the
// parameters concerns all three.
Vec3 ResourceCollector::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  NOT_BUILT();
}

void ResourceCollector::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void ResourceCollector::Reset() { NOT_BUILT(); }

void ResourceCollector::ConfirmBuild() { NOT_BUILT(); }

void ResourceCollector::Upgrade() { NOT_BUILT(); }

// GoldMine and Farm each define their own CompleteUpgrade, so a change here reaches them only if
// their versions call this one.
void ResourceCollector::CompleteUpgrade() { NOT_BUILT(); }

void ResourceCollector::Select() { NOT_BUILT(); }

void ResourceCollector::UnSelect() { NOT_BUILT(); }

void ResourceCollector::CompleteMove() { NOT_BUILT(); }

std::shared_ptr<Conf::AccelerateData> ResourceCollector::AccData() const { NOT_BUILT(); }

QELBuilding::OperateList ResourceCollector::OperateCodes() { NOT_BUILT(); }

void ResourceCollector::ReplacedBuildPosition() { NOT_BUILT(); }

// The same holds for onFrame, which both collectors also define for themselves.
void ResourceCollector::onFrame() { NOT_BUILT(); }

void ResourceCollector::Collect() { NOT_BUILT(); }

void ResourceCollector::AutoCollect() { NOT_BUILT(); }

void ResourceCollector::StateProduce() { NOT_BUILT(); }

void ResourceCollector::StateProducing() { NOT_BUILT(); }

void ResourceCollector::UpdateResourceCount() { NOT_BUILT(); }

void ResourceCollector::RefreshProduction() { NOT_BUILT(); }
