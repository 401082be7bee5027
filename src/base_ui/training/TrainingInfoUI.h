// What a troop can do at the player's level, on a page of the training screens; and the row of
// which the page for spells is made.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
namespace Conf {
struct AvatarConf;
}

class TrainingInfoMessage : public Component {
 public:
  Ref<Image> m_Icon;
  Ref<Label> m_Text;
  Ref<Image> m_Progress;

  void Init(const std::string& iconName, const std::string& info, float currValue, float maxValue);
  DESCRIBED(TrainingInfoMessage)
};

class TrainingInfoUI : public Component {
 public:
  Ref<Image> m_Avatar;
  Ref<Label> m_Cost;
  Ref<Image> m_CostProgress, m_CostIcon;
  Ref<Label> m_Damage;
  Ref<Image> m_DamageProgress;
  Ref<Label> m_Hp;
  Ref<Image> m_HpProgress;
  Ref<Label> m_Armor;
  Ref<Image> m_ArmorProgress;
  Ref<Label> m_MovementPrefix, m_Movement;
  Ref<Image> m_MovementProgress;
  Ref<Label> m_DamageTypePrefix, m_DamageTypeValue;
  Ref<Label> m_TargetTypePrefix, m_TargetTypeValue;
  Ref<Label> m_FavoriteTargetPrefix, m_FavoriteTargetValue;
  Ref<Label> m_HousingSpacePrefix, m_HousingSpaceValue;
  Ref<Label> m_TrainingTimePrefix, m_TrainingTimeValue;
  Ref<Label> m_Intro;

  std::string Init(int id);                                  // the title for the screen around it
  static int TrainingTimeOf(const Conf::AvatarConf& troop);  // seconds for one
  DESCRIBED(TrainingInfoUI)
};
