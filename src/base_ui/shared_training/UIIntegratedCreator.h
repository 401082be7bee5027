// The window in which the player builds the army while all barracks share one queue: a summary,
// troops, spells, and the pets that lend heroes their skills.
#pragma once

#include "engine/object/Component.h"

class MagicTrainingUI;
class Node;
class UICheckboxEx;
namespace QelPet {
class UISelectPetSkill;
}
namespace QuvUI {
class IntegratedTrainingUI;
class SummaryTrainingUI;
}  // namespace QuvUI

namespace QuvUI {

class UIIntegratedCreator : public Component {
 public:
  enum class IntegratedTab : int { Info = 0, Train = 1, Magic = 2, PetSkill = 3 };

  static constexpr const char* cResName = "UIIntegratedCreator";

  std::vector<Ref<UICheckboxEx>> ckGroups;  // by tab; what a box shows first is the page
  Ref<Node> goMagicBg, goPetSkillBg;

  static UIIntegratedCreator* sInstance();
  static UIIntegratedCreator* Open(IntegratedTab tab);
  static void Close();
  void OnCloseClick();

 private:
  void OnTabChanged(UICheckboxEx* box);
  void ShowSpells(const UICheckboxEx& box);

  // Of the pages, once they were shown.
  Ref<SummaryTrainingUI> mSummaryUI;
  Ref<IntegratedTrainingUI> mTrainUI;
  Ref<MagicTrainingUI> mMagicUI;
  Ref<QelPet::UISelectPetSkill> mPetSkillUI;
  DESCRIBED(UIIntegratedCreator)
};

}  // namespace QuvUI
