/*
 * Works out the flat attack that one building gives another against a given troop. UpConf picks
 * the row for the giver's level, and AtkConf turns that row's three texts into one
 * AdditionAttackConf. GetAttack then searches that object for the attacker and the target.
 */
#include "config/buildings/DefenseAdditionConf.h"

namespace Conf {

DESCRIBE(AdditionBuildConf) { FIELDS(build_type, attack); }

DESCRIBE(AdditionAttackConf) { FIELDS(buildCfgs, armies); }

// Both must match, the attacker in buildCfgs and the target in armies; otherwise the result is 0,
// which a caller can add unchanged.
int AdditionAttackConf::GetAttack(QELObjectID attacker, QELObjectID target) const {
  const AdditionBuildConf* conf = GetBuildConf(attacker);
  return conf && std::ranges::count(armies, target) > 0 ? conf->attack : 0;
}

// The first entry wins if an id is listed twice. The pointer leads into buildCfgs, so a change to
// that vector can invalidate it.
const AdditionBuildConf* AdditionAttackConf::GetBuildConf(QELObjectID attacker) const {
  const auto found = std::ranges::find(buildCfgs, attacker, &AdditionBuildConf::build_type);
  return found == buildCfgs.end() ? nullptr : &*found;
}

DESCRIBE(DefenseAdditionUpConf) {
  FIELDS(build_level, benefit_builds, benefit_attacks, anti_armies);
}

const AdditionAttackConf& DefenseAdditionUpConf::AtkConf() const {
  return mAtkConf.get([this] {
    AdditionAttackConf conf;
    const std::vector<int> attacks = text::splitInts(benefit_attacks);
    for (int id : text::splitInts(benefit_builds)) {
      // The size before the push is the index of the new entry. With three buildings and the
      // attacks 5 and 7, the entries get 5, 7 and 0; surplus attacks are ignored.
      const std::size_t place = conf.buildCfgs.size();
      conf.buildCfgs.push_back(
          {static_cast<QELObjectID>(id), place < attacks.size() ? attacks[place] : 0});
    }
    for (int id : text::splitInts(anti_armies)) {
      conf.armies.push_back(static_cast<QELObjectID>(id));
    }
    return conf;
  });
}

DESCRIBE(DefenseAdditionConf) { FIELDS(build_type, upgrade_cfgs); }

std::shared_ptr<DefenseAdditionUpConf> DefenseAdditionConf::UpConf(int level) const {
  return RowOrFirst(upgrade_cfgs, &DefenseAdditionUpConf::build_level, level);
}

}  // namespace Conf
