/*
 * Describes an editor record type and its owner; the access methods hold NOT_BUILT() alone.
 */
#include "inventory/BlessingBagUIEdit.h"

DESCRIBE(BlessingBagUIEdit) {}

BlessingBagUIEdit* BlessingBagUIEdit::Instance() { NOT_BUILT(); }

std::shared_ptr<BlessingBagUIEdit::BlessingUIEditData> BlessingBagUIEdit::GetData(int /*id*/) {
  NOT_BUILT();
}

void BlessingBagUIEdit::SaveData(const BlessingUIEditData& /*record*/) { NOT_BUILT(); }

// The nested type has a description of its own, apart from the empty one of its owner.
DESCRIBE(BlessingBagUIEdit::BlessingUIEditData) { FIELDS(ID, PosX, PosY, ScaleX, ScaleY); }
