// What a spell does at the player's level, compared with its highest one. The training panel for
// spells shows it in place of its cards.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;
class TrainingInfoMessage;

class MagicTrainingInfoUI : public Component {
 public:
  static constexpr const char* cAttackSpriteName = "IconDamage";
  static constexpr const char* cHealSpriteName = "IconHitpoint";
  static constexpr const char* cTimeSpriteName = "IconClock";
  static constexpr const char* cRangeSpriteName = "IconAddSpeed";
  static constexpr float offset = 55;  // from row to row

  Ref<Image> m_Avatar;
  Ref<Label> m_DamageTypePrefix, m_DamageTypeValue;
  Ref<Label> m_TargetTypePrefix, m_TargetTypeValue;
  Ref<Label> m_TrainingTimePrefix, m_TrainingTimeValue;
  Ref<Label> m_Intro;
  Ref<TrainingInfoMessage> m_InfoMessage;  // of which each row is a copy
  Ref<Node> m_InfoMessageRoot;

  std::string Init(int id);  // the title for the panel around it
  void destroy();            // removes the rows, not this component

 private:
  void AddRow(const std::string& icon, const std::string& text, float current, float max);

  std::vector<Ref<TrainingInfoMessage>> mInfoMessageList;
  DESCRIBED(MagicTrainingInfoUI)
};
