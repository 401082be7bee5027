#include "battle/magic/MagicFroze.h"

DESCRIBE(MagicFroze::FrozeSettings) { FIELDS(IsArmyFroze); }

DESCRIBE(MagicFroze, QELMagic) {
  PARTS(materials);
  PART(attackRanageBG, "AttackRangeRoot");
}

void MagicFroze::onWake() { NOT_BUILT(); }

void MagicFroze::InitWithPredefinedData() { NOT_BUILT(); }

void MagicFroze::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void MagicFroze::onStep() { NOT_BUILT(); }

const MagicFroze::FrozeSettings& MagicFroze::sFrozeSetting() { NOT_BUILT(); }

void MagicFroze::FrozeTargets() { NOT_BUILT(); }

void MagicFroze::UnfrozeTargets() { NOT_BUILT(); }

DESCRIBE_ENUM(MagicFroze::FrozeSk) { MEMBERS(None, Falling, Blast, Done); }

DESCRIBE(MagicFroze::FrozeAtkCnf) { FIELDS(atks, avatar, bldDf, moveSpeed, interval); }
