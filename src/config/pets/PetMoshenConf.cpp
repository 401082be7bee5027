/*
 * Turns the text fields of a moshen level into battle data and into a description, and picks the
 * row for a level. RelativeDamageDataList reads three word lists side by side and keeps the result
 * in mRelList. PetMoshenConf finds its row by the level field, not by the place in the list.
 */
#include "config/pets/PetMoshenConf.h"

#include "game/objects/QELObjectID.h"
#include "l10n/LangMappingKeys.h"
#include "pets/fighting/RelativeDamageData.h"

namespace Conf {

DESCRIBE(PetMoshenUpConf) {
  FIELDS(level, hitPoint, displayHitPoint, attackValue, displayAttackValue, relativeAttacks,
         relativeTargets, relativeDamages);
}

const Rows<QelPet::RelativeDamageData>& PetMoshenUpConf::RelativeDamageDataList() const {
  // mRelList holds the list, which is why a reference to it can be returned.
  return mRelList.get([this] {
    const std::vector<std::string> attackers = wordsOf(relativeAttacks),
                                   targets = wordsOf(relativeTargets),
                                   damages = wordsOf(relativeDamages);
    Rows<QelPet::RelativeDamageData> list;
    // The shortest list sets the count: three attackers, three targets and two damages give at
    // most two entries.
    for (std::size_t i = 0; i < std::min({attackers.size(), targets.size(), damages.size()}); ++i) {
      int attacker = ID_None, target = ID_None, reduce = 0;
      const bool known = enumOf<QELObjectID>().parse(attackers[i], attacker) &&
                         enumOf<QELObjectID>().parse(targets[i], target) &&
                         text::parse(damages[i], reduce);
      // A triple with an unknown id, an ID_None or a reduction of zero or less is dropped alone;
      // the others still count.
      if (!known || attacker == ID_None || target == ID_None || reduce <= 0) continue;
      const auto entry = std::make_shared<QelPet::RelativeDamageData>();
      entry->relativeAttack = QELObjectID(attacker);
      entry->relativeTarget = QELObjectID(target);
      entry->damageReduce = reduce;
      list.push_back(entry);
    }
    return list;
  });
}

// Two lines, attack and then hit points, from the display values and not from those used in
// battle. With 120 and 900 the lines end in +120 and +900.
std::string PetMoshenUpConf::MoshenDesc() const {
  return fmt::format("{}+{}\n{}+{}", LangMappingKeys::ITEM_Lbl_Attack(), displayAttackValue,
                     LangMappingKeys::ITEM_Lbl_HP(), displayHitPoint);
}

DESCRIBE(PetMoshenConf) { FIELDS(pet_id, level, name, maxLevel, upgrade_cfgs); }

std::shared_ptr<PetMoshenUpConf> PetMoshenConf::GetUpgradeConf(int lv) const {
  return RowOrFirst(upgrade_cfgs, &PetMoshenUpConf::level, lv);
}

}  // namespace Conf
