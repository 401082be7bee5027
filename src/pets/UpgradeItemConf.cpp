#include "pets/UpgradeItemConf.h"

namespace QelPet {

DESCRIBE(UpgradeItemConf) {
  FIELDS(res_type_1, res_num_1, res_type_2, res_num_2, res_type_3, res_num_3, item_code_1,
         item_stack_1, item_code_2, item_stack_2, item_code_3, item_stack_3, item_code_4,
         item_stack_4, item_code_5, item_stack_5, item_code_6, item_stack_6);
}

std::vector<std::shared_ptr<Inv::ResItem>> UpgradeItemConf::RequiredRes() const { NOT_BUILT(); }

std::vector<std::shared_ptr<Inv::Item>> UpgradeItemConf::RequiredItems() const { NOT_BUILT(); }

DESCRIBE(PetCompoundConf) {
  FIELDS(pet_id, pet_soul_id, pet_soul_stack, summon_price, require_challenge_id);
}

std::vector<std::shared_ptr<Inv::Item>> PetCompoundConf::RequiredItems() const { NOT_BUILT(); }

DESCRIBE(PetMoshenCompoundConf, PetCompoundConf) {
  FIELDS(required_item_level, res_type_1, res_num_1, res_type_2, res_num_2, res_type_3, res_num_3);
}

std::vector<std::shared_ptr<Inv::ResItem>> PetMoshenCompoundConf::RequiredRes() const {
  NOT_BUILT();
}

DESCRIBE(PetLevelUpgradeConf) {
  FIELDS(level, upgrade_exp, allow_item, required_manna_num, required_star);
}

DESCRIBE(PetLevelConf) { FIELDS(pet_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetLevelUpgradeConf> PetLevelConf::GetUpConf(int /*lv*/) const { NOT_BUILT(); }

std::string PetLevelConf::GetRequiredCode(int /*lv*/) const { NOT_BUILT(); }

DESCRIBE(PetStarUpgradeConf, UpgradeItemConf) { FIELDS(level, normal_extra_hp, extra_hp); }

DESCRIBE(PetStarConf) { FIELDS(pet_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetStarUpgradeConf> PetStarConf::UpCf(int /*lv*/) const { NOT_BUILT(); }

DESCRIBE(PetMoshenStarUpgradeConf, UpgradeItemConf) {
  FIELDS(level, prop_times, upgrade_required_moshen_level);
}

DESCRIBE(PetMoshenStarConf) { FIELDS(pet_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetMoshenStarUpgradeConf> PetMoshenStarConf::GetUpConf(int /*lv*/) const {
  NOT_BUILT();
}

DESCRIBE(PetMoshenLevelUpgradeConf, UpgradeItemConf) {
  FIELDS(level, enhance_rate, res_type, res_num);
}

DESCRIBE(PetMoshenLevelConf) { FIELDS(pet_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetMoshenLevelUpgradeConf> PetMoshenLevelConf::GetUpConf(int /*lv*/) const {
  NOT_BUILT();
}

DESCRIBE(PetMagicUpgradeConf, UpgradeItemConf) { FIELDS(level); }

DESCRIBE(PetMagicConf) { FIELDS(pet_id, magic_id, max_level, upgrade_cfgs); }

std::shared_ptr<PetMagicUpgradeConf> PetMagicConf::GetUpConf(int /*lv*/) const { NOT_BUILT(); }

}  // namespace QelPet
