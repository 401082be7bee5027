// The login scene: it lets the player choose a server, runs the chain of login steps with a
// progress bar and enters the home base. Logins that the server refuses end in a dialog.
#pragma once

#include "engine/object/Component.h"

class DTLoginEvent;
class GetVirtualServersEvent;
class Label;
class LoginTask;
class Node;
class Routine;
class SelectServerUI;
class Slider;

class LoginModeEx : public Component {
 public:
  static LoginModeEx* sInstance();  // none outside the login scene

  // For as long as the program runs: a chain was started, a chain has ended.
  static inline Static<bool> isReset, sIsConfLoaded;

  Ref<Slider> barLogin;
  Ref<Label> loadingTip;
  Array<Ref<SelectServerUI>> candidacyServerUIs;  // the standard one, that of the web portals
  Ref<Node> feedbackBtn, tipsLbl;
  Ref<Label> txtVersion;
  Ref<Node> btnEmail;  // may be missing
  Ref<Node> uiPopEmail;

  void SetVersion(bool bChecked);  // checked: the game's settings are known
  void LoadDynamicFontPlugins();
  void StartLoginFlow();
  void OnTaskFinish(const std::shared_ptr<LoginTask>& loginTask);
  void OnAllTasksFinish();
  void OnSelectServer();
  void OnSelectServerWithResume(bool bResume);
  void OnCompleteAttackWaitTime(bool ret);
  void OnClickVersionError(bool ret);
  void OnClickFeedback();
  void OpenPopEmail();
  void OnClickAnimTest();
  void EnterGame();
  Routine CheckSelectServer();

  void onWake() override;
  void onStart() override;
  void onFrame() override;

 private:
  void OnServerList(const std::shared_ptr<GetVirtualServersEvent>& evt);
  void OnDeviceLogin(DTLoginEvent& evt);
  // Holds the chain until the player has read why.
  void Stop(const Delegate<void(bool ok)>& next, const std::string& message);
  void RequestServersAgain(bool ret);
  void ShowNotice(DTLoginEvent& evt);

  Ref<SelectServerUI> selectServerUI;
  int percentMax = 0;          // of the chain
  int loginPercent = 0;        // on the bar, which follows a few points each frame
  bool isUnderAttack = false;  // the login waits
  float underAttackTime = 0;   // seconds
  bool mIsReadyForGame = false;
  DESCRIBED(LoginModeEx)
};
