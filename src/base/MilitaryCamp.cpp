/*
 * Describes a camp building and its data record, which adds an army list to BuildingData. Beside
 * the usual building life cycle, the class has paired calls to create and destroy armies by object
 * ID, with display armies handled by their own calls.
 */
#include "base/MilitaryCamp.h"

#include "core/ServerNameAttribute.h"

DESCRIBE(MilitaryCampData, BuildingData) {
  FIELDS(militaryList);
  // Pairs the member with the server's snake-case key; renaming the member must not change the
  // string.
  MARK(militaryList, ServerNameAttribute{"military_list"});
}

DESCRIBE(MilitaryCamp, QELBuilding) {}

void MilitaryCamp::onWake() { NOT_BUILT(); }

void MilitaryCamp::Clear() { NOT_BUILT(); }

void MilitaryCamp::InitWithPredefinedData() { NOT_BUILT(); }

void MilitaryCamp::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

Vec3 MilitaryCamp::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  NOT_BUILT();
}

void MilitaryCamp::Reset() { NOT_BUILT(); }

void MilitaryCamp::ConfirmBuild() { NOT_BUILT(); }

void MilitaryCamp::CompleteUpgrade() { NOT_BUILT(); }

void MilitaryCamp::Select() { NOT_BUILT(); }

void MilitaryCamp::UnSelect() { NOT_BUILT(); }

void MilitaryCamp::CompleteMove() { NOT_BUILT(); }

QELBuilding::OperateList MilitaryCamp::OperateCodes() { NOT_BUILT(); }

// Returned by reference, so the caller gets no copy and must not use it after the vector is gone.
const std::vector<std::shared_ptr<ArmyData>>& MilitaryCamp::militaryList() const { NOT_BUILT(); }

int MilitaryCamp::curHoused() const { NOT_BUILT(); }

void MilitaryCamp::full(bool /*full*/) { NOT_BUILT(); }

void MilitaryCamp::CreateArmyOnCamp() { NOT_BUILT(); }

void MilitaryCamp::CreateDisplayArmy(int /*objectID*/, const MapPos& /*cell*/) { NOT_BUILT(); }

void MilitaryCamp::CreateArmy(int /*objectID*/, const MapPos& /*cell*/) { NOT_BUILT(); }

// Reports its outcome as a bool, as PreDestroyArmy does; DestroyDisplayArmy returns nothing to
// check.
bool MilitaryCamp::DestroyArmy(int /*objectID*/) { NOT_BUILT(); }

void MilitaryCamp::DestroyDisplayArmy(int /*objectID*/) { NOT_BUILT(); }

bool MilitaryCamp::PreDestroyArmy(int /*objectID*/) { NOT_BUILT(); }

void MilitaryCamp::RecalculateDonateArmy(int /*code*/) { NOT_BUILT(); }
