// The base of the pop-ups about a pairing: a row for each of the two, with what he has reached.
// Only one of them is open at a time.
#pragma once

#include "engine/object/Component.h"

class Label;
class Node;
class PlayerAvatar;

namespace Championship {

struct PlayerPosition;

class UIPopupBaseBattleView : public Component {
 public:
  using PositionPtr = std::shared_ptr<PlayerPosition>;
  using ReplayDlg = Delegate<void(const PositionPtr& dt)>;

  // Any of its widgets may be missing.
  struct UIBattlePlayer {
    Ref<Label> txtName, txtStar, txtScore, txtPercent, txtUseTime, txtBattleTime;
    Ref<Node> sprAdvantage;  // he leads
    Ref<Node> btnReplay;
    Ref<PlayerAvatar> avatar;

    void Show(const PositionPtr& dt, const ReplayDlg& dlg);
    DESCRIBED(UIBattlePlayer)
  };
  struct UIBaseAvatarRef {
    Ref<PlayerAvatar> avatar;
    Ref<Label> txtName;
    Ref<Node> lblResult;  // once the round is over

    void Show(const PositionPtr& dt, bool showResult);
    DESCRIBED(UIBaseAvatarRef)
  };

  UIBattlePlayer winner, loser;

  // The open one, or a new one; none when one of another class is open.
  template <class T>
  static Ref<T> Open(Node* uiRoot, const std::string& resName) {
    return dynamic_cast<T*>(Open(typeOf<T>(), uiRoot, resName));
  }
  template <class T>
  static Ref<T> Instance() {
    return dynamic_cast<T*>(Current());
  }
  void SetDialogDlg(const Action& dlg) { mCloseDlg = dlg; }
  virtual void RefreshView();
  void OnCloseClick();

 protected:
  void BaseInit(const PositionPtr& winnerData, const PositionPtr& loserData, const ReplayDlg& dlg);

  PositionPtr mWinnerData, mLoserData;
  ReplayDlg mReplaydlg;

 private:
  static UIPopupBaseBattleView* Open(const Type& type, Node* uiRoot, const std::string& resName);
  static UIPopupBaseBattleView* Current();

  Action mCloseDlg;
  DESCRIBED(UIPopupBaseBattleView)
};

}  // namespace Championship
