// Troops of one kind that can be sent to a war house. A click sends one.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;

namespace EWar {

class EWarSoldierCard : public Component {
 public:
  using SentDlg = Delegate<bool(int aid, int level, int num)>;  // false when it was refused

  Ref<Image> sprIcon;
  Ref<Label> txtCount;
  Ref<Node> pfbStar;

  void Init(int aid, int level, int cnt, const SentDlg& dlg);
  int SoldierID() const { return mSoldierID; }
  void OnClick();
  void RestoreSoldier();
  void RefreshUI();

 private:
  int mSoldierID = 203;
  int mLevel = 0, mCount = 0;
  SentDlg mSentDlg;
  std::vector<Ref<Node>> mStars;
  DESCRIBED(EWarSoldierCard)
};

}  // namespace EWar
