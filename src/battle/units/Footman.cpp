#include "battle/units/Footman.h"

DESCRIBE(Archer, Army) {}

void Archer::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Centaur, Army) {}

void Centaur::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Footman, Army) {}

void Footman::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Imperial, Army) {}

void Imperial::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Knight, Army) {}

void Knight::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Thief, Army) {}

void Thief::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Titan, Army) {}

void Titan::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

namespace Pvp {

DESCRIBE(HellKnight, Army) {}

void HellKnight::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

}  // namespace Pvp
