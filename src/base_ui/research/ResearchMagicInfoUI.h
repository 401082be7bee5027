// What the next level of a spell brings and costs: rows that depend on the spell.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;

class ResearchInfoMessage : public Component {
 public:
  Ref<Image> m_Icon;
  Ref<Label> m_Text;
  Ref<Image> m_Progress, m_ImproveProgress;

  // The three values belong to one effect at the current, next and highest level, and set the
  // bars; the text comes ready made.
  void Init(const std::string& iconName, const std::string& info, float currValue, float nextValue,
            float maxValue);
  DESCRIBED(ResearchInfoMessage)
};

class ResearchMagicInfoUI : public Component {
 public:
  static constexpr const char* cAttackSpriteName = "IconDamage";
  static constexpr const char* cHealSpriteName = "IconHitpoint";
  static constexpr const char* cTimeSpriteName = "IconClock";
  static constexpr const char* cRangeSpriteName = "IconAddSpeed";
  static constexpr float offset = 55;  // between rows

  Ref<Image> m_Avatar;
  Ref<Label> m_DamageTypePrefix, m_DamageTypeValue;
  Ref<Label> m_TargetTypePrefix, m_TargetTypeValue;
  Ref<Label> m_TrainingTimePrefix, m_TrainingTimeValue;
  Ref<Image> m_ResearchIcon;
  Ref<Label> m_ResearchCost, m_UpgradeTimeValue;
  // The pattern that each row is copied from; the copies hang under m_InfoMessageRoot.
  Ref<ResearchInfoMessage> m_InfoMessagePrefab;
  Ref<Node> m_InfoMessageRoot;

  // Can be called again for another spell, as it removes the earlier rows itself.
  void Init(int id, int upgradeCost);
  // Also called by the window when the panel is left or closed; with no rows it does nothing.
  void destroy();  // the rows

 private:
  void AddRow(const std::string& iconName, const std::string& info, float currValue,
              float nextValue, float maxValue);

  // From the top down; its size decides where the next row goes.
  std::vector<Ref<ResearchInfoMessage>> mInfoMessageList;
  DESCRIBED(ResearchMagicInfoUI)
};
