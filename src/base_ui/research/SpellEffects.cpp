/*
 * Reads three config rows of a spell, for the level, the next one and the highest, and turns those
 * of a matching type into effect entries. Order matters: damage and healing go in first and are
 * multiplied by the number of strikes, while what is added afterwards stays per spell. If the
 * spell or one of its rows is absent, the list comes back empty.
 */
#include "base_ui/research/SpellEffects.h"

#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"

std::vector<SpellEffect> spellEffects(QELObjectID spell, int level) {
  Conf::MagicConfManager& table = *Conf::MagicConfManager::Instance();
  const auto kind = table.GetData(spell);
  const int highest = table.GetMaxLevel(spell);
  // The next level is held between 1 and the highest, so at level 5 of 5 the second row is that of
  // level 5 again and next equals now.
  const std::array rows = {
      table.GetUpgradeData(spell, level),
      table.GetUpgradeData(spell, num::clamp(level + 1, 1, std::max(highest, 1))),
      table.GetUpgradeData(spell, highest)};
  std::vector<SpellEffect> effects;
  if (!kind || !rows[0] || !rows[1] || !rows[2]) return effects;
  // Takes a number out of the three rows, if they are of that kind.
  const auto add = [&]<class Row>(SpellEffect effect, float (*value)(const Row&)) {
    const auto* now = dynamic_cast<const Row*>(rows[0].get());
    const auto* next = dynamic_cast<const Row*>(rows[1].get());
    const auto* most = dynamic_cast<const Row*>(rows[2].get());
    // This is how the calls below sort themselves out: a row type that the spell does not have
    // adds nothing.
    if (!now || !next || !most) return;
    effect.now = value(*now);
    effect.next = value(*next);
    effect.most = value(*most);
    effects.push_back(effect);
  };
  const auto times = [&](std::size_t first) {  // of every strike together
    for (std::size_t i = first; i < effects.size(); ++i) {
      for (float* part : {&effects[i].now, &effects[i].next, &effects[i].most}) {
        *part *= kind->effectTimes;
      }
    }
  };
  using namespace Conf;
  add.operator()<MagLightingUpgradeConf>({"IconDamage", "ITT_TRAIN_DAMAGE"},
                                         [](const auto& row) { return float(row.perDamage); });
  add.operator()<MagHealUpgradeConf>({"IconHitpoint", "ITT_TRAIN_HEAL"},
                                     [](const auto& row) { return float(row.perHeal); });
  times(0);
  // The config holds a share, the screen a percentage: an attackScale of 0.3 becomes 30.
  add.operator()<MagRageUpgradeConf>({"IconDamage", "ITT_TRAIN_ADD_DAMAGE", 0, 0, 0, "%"},
                                     [](const auto& row) { return row.attackScale * 100; });
  add.operator()<MagRageUpgradeConf>({"IconAddSpeed", "ITT_TRAIN_ADD_SPEED", 0, 0, 0, "%", false},
                                     [](const auto& row) { return row.speedPlus * 100; });
  add.operator()<MagJumpUpgradeConf>({"IconClock", "ITT_TRAIN_TIME"},
                                     [](const auto& row) { return float(row.lastSeconds); });
  add.operator()<MagFrozeUpgradeConf>({"IconClock", "ITT_TRAIN_TIME"},
                                      [](const auto& row) { return float(row.lastSeconds); });
  return effects;
}
