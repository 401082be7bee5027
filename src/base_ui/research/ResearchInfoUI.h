// What the next level of a troop brings and costs.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;

class ResearchInfoUI : public Component {
 public:
  Ref<Image> m_Avatar;
  Ref<Label> m_Cost;
  // The first bar shows the current level's value, the Improve one the next level's, both as a
  // share of the last level's. Damage, hit points and armor follow the same pattern.
  Ref<Image> m_CostProgress, m_ImproveCostProgress, m_CostIcon;
  Ref<Label> m_Damage;
  Ref<Image> m_DamageProgress, m_ImproveDamageProgress;
  Ref<Label> m_Hp;
  Ref<Image> m_HpProgress, m_ImproveHpProgress;
  Ref<Label> m_Armor;
  Ref<Image> m_ArmorProgress, m_ImproveArmorProgress;
  Ref<Label> m_MovementPrefix, m_MovementValue;
  Ref<Label> m_DamageTypePrefix, m_DamageTypeValue;
  Ref<Label> m_TargetTypePrefix, m_TargetTypeValue;
  Ref<Label> m_FavoriteTargetPrefix, m_FavoriteTargetValue;
  Ref<Label> m_HousingSpacePrefix, m_HousingSpaceValue;
  Ref<Label> m_TrainingTimePrefix, m_TrainingTimeValue;
  Ref<Image> m_ResearchIcon;
  Ref<Label> m_ResearchCost, m_UpgradeTimePrefix, m_UpgradeTimeValue;

  // Takes the id of a troop; spells have a panel of their own. The cost is shown as given.
  void Init(int id, int upgradeCost);
  DESCRIBED(ResearchInfoUI)
};
