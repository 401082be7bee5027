/*
 * Describes WonderBuilding with two bases, QELBuilding and the observer interface IQelObserver,
 * and Data as a property. Its methods cover the states and upgrade of a building, a change of
 * data, and the gift and experience shown with it.
 */
#include "base/WonderBuilding.h"

namespace QuvLua {

DESCRIBE(WonderBuilding, QELBuilding, Gof::IQelObserver) { PROPERTIES(Data); }

void WonderBuilding::Clear() { NOT_BUILT(); }

void WonderBuilding::InitWithPredefinedData() { NOT_BUILT(); }

void WonderBuilding::StateIdle() { NOT_BUILT(); }

void WonderBuilding::StateUpgrade() { NOT_BUILT(); }

void WonderBuilding::Upgrade() { NOT_BUILT(); }

void WonderBuilding::CompleteUpgrade() { NOT_BUILT(); }

void WonderBuilding::Select() { NOT_BUILT(); }

void WonderBuilding::UnSelect() { NOT_BUILT(); }

QELBuilding::OperateList WonderBuilding::OperateCodes() { NOT_BUILT(); }

void WonderBuilding::OnDataChanged() { NOT_BUILT(); }

void WonderBuilding::InitGift(const std::shared_ptr<WonderData>& /*data*/) { NOT_BUILT(); }

void WonderBuilding::ShowWonderExp() { NOT_BUILT(); }

}  // namespace QuvLua
