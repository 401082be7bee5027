// What the two login scenes share: the widgets, the bar that follows the progress, and the dialogs
// for a player whom the server does not let in.
#pragma once

#include "engine/object/Component.h"

class DTLoginEvent;
class Label;
class Node;
class SelectServerUI;
class Slider;

class LoginScene : public Component {
 public:
  Ref<Slider> barLogin;
  Ref<Label> loadingTip;
  Array<Ref<SelectServerUI>> candidacyServerUIs;  // the standard one, that of the web portals
  Ref<Node> feedbackBtn, tipsLbl;
  Ref<Label> txtVersion;

  void OnCompleteAttackWaitTime(bool ret);
  void OnClickVersionError(bool ret);
  void OnClickFeedback();
  void OnClickAnimTest();

  void onStart() override;

 protected:
  static bool IsFeedbackOpen();
  // The player has chosen: from now on the bar is shown.
  void ShowProgress();
  // True when the player is in. Otherwise a dialog tells why not and how to go on.
  bool IsLetIn(DTLoginEvent& evt);
  void TellFailure();  // and restarts the session
  void CountDown();    // of a login that has to wait
  void MoveBar();

  Ref<SelectServerUI> selectServerUI;
  int percentMax = 0;    // of the work done
  int loginPercent = 0;  // on the bar, which follows a few points each frame

 private:
  void ShowNotice(DTLoginEvent& evt);

  bool isUnderAttack = false;  // the login waits
  float underAttackTime = 0;   // seconds
  DESCRIBED(LoginScene)
};
