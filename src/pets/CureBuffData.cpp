/*
 * Defines two healing buffs that share BattleBuffData but no code. Both have Enter and
 * FixedUpdate; only CureBuffData also defines Exit.
 */
#include "pets/CureBuffData.h"

namespace QuvData {

DESCRIBE(CureBuffData, BattleBuffData) {}

void CureBuffData::FixedUpdate() { NOT_BUILT(); }

void CureBuffData::Enter() { NOT_BUILT(); }

void CureBuffData::Exit() { NOT_BUILT(); }

void CureBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& /*row*/,
                                int /*skillLevel*/) {
  NOT_BUILT();
}

DESCRIBE(CureOfRainBuffData, BattleBuffData) {}

void CureOfRainBuffData::FixedUpdate() { NOT_BUILT(); }

void CureOfRainBuffData::Enter() { NOT_BUILT(); }

// Takes a CureOfRainConf row, where CureBuffData takes a PetSkillConf one.
void CureOfRainBuffData::SetSkillConf(const std::shared_ptr<Conf::CureOfRainConf>& /*row*/,
                                      int /*skillLevel*/) {
  NOT_BUILT();
}

}  // namespace QuvData
