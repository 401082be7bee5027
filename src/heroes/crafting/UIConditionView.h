// One of several choices that a player makes one after the other. To choose anew at one step
// empties all that follow.
#pragma once

namespace Inv {
struct Item;
}

namespace QuvUI {

struct UIConditionView {
  enum class cConditionSK : int { None = 0, Enter = 1, Set = 2, Exit = 3, Clear = 4 };
  // False after Set keeps the choice at this step.
  using ConditionDlg = Delegate<bool(cConditionSK kind, UIConditionView* step)>;
  using Steps = std::vector<UIConditionView>;

  std::string viewName;  // a member of the owning view's enumeration

  static void InitConditionViewLinks(Steps& steps, const ConditionDlg& listener);
  static UIConditionView* FindConditionView(Steps& steps, const std::string& name);
  void SetChangedListener(const ConditionDlg& listener) { mConditionChanged = listener; }
  const std::shared_ptr<Inv::Item>& Data() const { return mData; }
  UIConditionView* SetCondition(const std::shared_ptr<Inv::Item>& item);  // gives the step to go on
  void ClearCondition();

 private:
  std::shared_ptr<Inv::Item> mData;
  UIConditionView* nextConditionView = nullptr;  // of the same list
  ConditionDlg mConditionChanged;
  DESCRIBED(UIConditionView)
};

}  // namespace QuvUI
