// One condition, with buttons for the next and the previous choice.
#pragma once

#include "engine/object/Component.h"

// Declares a panel for one condition of the recruiting window. init must come before the other
// calls, since it sets the kind and the lists they read; SetGiftReq may then widen the range.
class Label;
class UILabelEx;
enum class NewRecruitConditionPopUI_ConditionType : int;

class RecruitConditionPanel : public Component {
 public:
  // Index 0 stands for no demand, so each of these four lists needs its 0 in front.
  std::vector<int> normalLvReq{0, 10, 20, 30, 40, 50, 60, 70, 80};
  std::vector<int> normalAchievementReq{0, 100, 500, 1000, 1500};
  std::vector<int> giftLvReq{0, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120};
  std::vector<int> giftAchievementReq{0, 100, 500, 1000, 1500, 2000, 2500, 3000};
  Ref<UILabelEx> LabelCondition;
  Ref<Label> TxtValue;

  void init(NewRecruitConditionPopUI_ConditionType kind);
  void SetGiftReq();
  void OnClickUp();
  void OnClickDown();
  std::string GetValue() const;  // as it stands in the message
  int IntValue() const;
  NewRecruitConditionPopUI_ConditionType ConditionType() const { return currType; }
  void Clear() {}

 private:
  int Last() const;  // the highest choice
  std::string Shown() const;
  void Step(int by);

  std::vector<std::string> listPlayerState, listGuildState;
  NewRecruitConditionPopUI_ConditionType currType{};
  // An index into the list of the current kind, but for Job the job number itself, 1 to 3.
  int currKey = 0;
  // Copies of the normal or the gift lists, whichever are in force.
  std::vector<int> mSelLvReq, mSelAchievementReq;
  DESCRIBED(RecruitConditionPanel)
};
