// What a hero's skill does at its level.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class UILabelEx;
enum class QELSkillID : int;
struct HeroData;
namespace QuvUI {
class CustomUISettings;
}

class SkillExplainUI : public Component {
 public:
  using OnClose = Action;

  Ref<UILabelEx> skillName;
  Ref<UILabelEx> attackValuePre, attackValuePost;
  Ref<UILabelEx> attackRangePre, attackRangePost;
  Ref<Label> skillDesc;
  Ref<Image> skillIcon;

  void Init(QELSkillID skillID, int level, const OnClose& onClose);
  void SetHero(const std::shared_ptr<HeroData>& hero);
  void OnClickClose();

 private:
  // Both start at 0, and a range of 0 still counts as one; a skill without a range needs a
  // negative value.
  struct Values {
    int attack = 0;
    float range = 0;  // below 0 there is none
  };
  // Static, so the values follow from the skill and level passed in, with no access to the fields
  // of an open panel.
  static Values ValuesOf(QELSkillID skillID, int level);

  OnClose OnCloseEvent;
  Ref<QuvUI::CustomUISettings> mUiSettings;
  DESCRIBED(SkillExplainUI)
};
