#include "battle/defences/SmallCastle.h"

DESCRIBE(SmallCastle, QELObject) {}

void SmallCastle::Clear() { NOT_BUILT(); }

void SmallCastle::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

bool SmallCastle::SendArmy() { NOT_BUILT(); }
