// Above an object: name and level of a building, the name of a hero, an arrow on what is aimed at.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class UILabelEx;
class UISpriteAnimationEx;

class BriefInfo : public QELObjectUI {
 public:
  void Init(float yOffset, const std::string& name, int level);  // the name is a text key
  void SetInfoDesc(const std::string& desc);                     // instead of the level
  void UpdateWorldPos() override;
  void Clear() override;
  void onFrame() override;

 private:
  bool aboveBar() const;

  Ref<UILabelEx> mNameLabel, mLevelLabel;
  DESCRIBED(BriefInfo)
};

class TargetArrow : public QELObjectUI {
 public:
  void Init(float yOffset);

 private:
  Ref<UISpriteAnimationEx> mAnim;
  DESCRIBED(TargetArrow)
};

class HeroName : public QELObjectUI {
 public:
  void Init(float yOffset, const std::string& name);
  void name(const std::string& name);
  void UpdateWorldPos() override;
  void Clear() override;

 private:
  Ref<UILabelEx> mNameLabel;
  DESCRIBED(HeroName)
};
