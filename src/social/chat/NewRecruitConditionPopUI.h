// What an alliance wants of new members, or a player of his new alliance, before it is told to all.
#pragma once

#include "engine/object/Component.h"

// Declares the window in which recruiting conditions are chosen and sent. init picks the mode and
// fills the panel list, InitHornGifts may then turn the window into a choice of gifts, and the
// click handlers read the panels and close it.
class Button;
class ButtonEnableCD;
class RecruitConditionPanel;

namespace Inv {
struct Horn;
}  // namespace Inv

enum class NewRecruitConditionPopUI_ConditionType : int {
  None = 0,
  Achievement = 1,
  Level = 2,
  Job = 3,
  PlayerState = 4,
  GuildState = 5
};

struct HornGiftRef {
  // Set even for a horn the player lacks, then with stack 0.
  std::shared_ptr<Inv::Horn> data;
  // Null when there are more horns than buttons.
  Ref<Button> btn;
  DESCRIBED(HornGiftRef)
};

class NewRecruitConditionPopUI : public Component {
 public:
  using ConditionType = NewRecruitConditionPopUI_ConditionType;

  Ref<RecruitConditionPanel> ConditionPanel;
  Ref<Node> GridConditonPanel;
  Ref<Node> BtnSend, BtnClose;
  Ref<Node> mRootHornGifts;
  std::vector<Ref<Button>> hornGiftBtns;

  void init(bool hasGuild, ButtonEnableCD* cooldown);
  void InitHornGifts();
  void OnClickSend();
  void OnClickClose();
  void OnHornGiftItemClick(Node* button);

 private:
  Ref<RecruitConditionPanel> Panel(ConditionType type) const;

  std::vector<Ref<RecruitConditionPanel>> listConditionPanel;
  // Handed in by init and needed by OnClickSend; OnClickClose lets it go.
  Ref<ButtonEnableCD> btnCD;
  bool isHasGuild = false;
  std::vector<HornGiftRef> mUiHorns;
  DESCRIBED(NewRecruitConditionPopUI)
};
