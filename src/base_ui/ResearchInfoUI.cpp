/*
 * Describes the research details panel, which Init fills for one id and upgrade cost. Cost,
 * damage, hit points and armour each have a value, a progress bar and an improvement bar; seven
 * other properties have a prefix and a value.
 */
#include "base_ui/ResearchInfoUI.h"

DESCRIBE(ResearchInfoUI, Component) {
  PARTS(m_Avatar, m_Cost, m_CostProgress, m_ImproveCostProgress, m_CostIcon, m_Damage,
        m_DamageProgress, m_ImproveDamageProgress, m_Hp, m_HpProgress, m_ImproveHpProgress, m_Armor,
        m_ArmorProgress, m_ImproveArmorProgress, m_MovementPrefix, m_MovementValue,
        m_DamageTypePrefix, m_DamageTypeValue, m_TargetTypePrefix, m_TargetTypeValue,
        m_FavoriteTargetPrefix, m_FavoriteTargetValue, m_HousingSpacePrefix, m_HousingSpaceValue,
        m_TrainingTimePrefix, m_TrainingTimeValue, m_ResearchIcon, m_ResearchCost,
        m_UpgradeTimePrefix, m_UpgradeTimeValue);
}

void ResearchInfoUI::Init(int /*id*/, int /*upgradeCost*/) { NOT_BUILT(); }
