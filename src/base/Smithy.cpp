/*
 * Describes Smithy as a kind of QELBuilding with no entries of its own in the list.
 */
#include "base/Smithy.h"

DESCRIBE(Smithy, QELBuilding) {}

void Smithy::Clear() { NOT_BUILT(); }

void Smithy::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Smithy::Reset() { NOT_BUILT(); }

void Smithy::CompleteUpgrade() { NOT_BUILT(); }

void Smithy::Select() { NOT_BUILT(); }

void Smithy::UnSelect() { NOT_BUILT(); }

QELBuilding::OperateList Smithy::OperateCodes() { NOT_BUILT(); }

void Smithy::Collect(int /*iron*/) { NOT_BUILT(); }

void Smithy::UpdateResourceCount() { NOT_BUILT(); }
