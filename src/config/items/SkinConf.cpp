#include "config/items/SkinConf.h"

#include "inventory/Equipment.h"

namespace Conf {

DESCRIBE(SkinLevelConf) {
  FIELDS(level, atk_val, hp_val, speed_val, up_item_code_1, up_item_stack_1, up_item_level_1,
         up_item_code_2, up_item_stack_2, up_item_level_2, up_res_type_1, up_res_num_1,
         up_res_type_2, up_res_num_2, enhance_rate, add_exp, upgrade_exp, broken_res_type_1,
         broken_res_num_1, broken_res_type_2, broken_res_num_2);
}

const Rows<RequiredConfig>& SkinLevelConf::UpRequiredItems() const { NOT_BUILT(); }

std::vector<ResConfig> SkinLevelConf::UpRequiredReses() const { NOT_BUILT(); }

const std::vector<Resouce_BreakdownConfig>& SkinLevelConf::BrokenReses() const { NOT_BUILT(); }

bool SkinLevelConf::IsItemUpRequired(const std::string& /*item_code*/, int /*itemLevel*/) const {
  NOT_BUILT();
}

DESCRIBE(SkinConf, EquipmentConf) {
  FIELDS(skin_type, atlasName, ename, heroes, max_level, upLevels, refine_item_code, refine_level,
         tgt_skin_id, required_skin_id, required_skin_stack, tgt_item_code, req_item_code,
         req_item_level, req_res_type_1, req_res_num_1, req_res_type_2, req_res_num_2);
}

const Type* SkinConf::ItemType() const { return &typeOf<Inv::SkinData>(); }

std::vector<Inv::Item_Benefit> SkinConf::CalculateBenefits(int /*level*/) const { NOT_BUILT(); }

const std::vector<BenefitConfig>& SkinConf::Enhance_cfgs() const { NOT_BUILT(); }

QELObjectID SkinConf::MainHero() { NOT_BUILT(); }

std::vector<QELObjectID> SkinConf::ParseHeroes() { NOT_BUILT(); }

std::vector<std::string> SkinConf::GetSacrificeItems(int /*level*/) const { NOT_BUILT(); }

std::shared_ptr<SkinLevelConf> SkinConf::GetLevelConf(int /*level*/) const { NOT_BUILT(); }

std::vector<ResConfig> SkinConf::IntegratedReses() const { NOT_BUILT(); }

DESCRIBE(SkinRefineConf) { FIELDS(retain_atk, retain_hp, retain_armor); }

}  // namespace Conf
