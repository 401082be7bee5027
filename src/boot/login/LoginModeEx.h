// The login scene: it lets the player choose a server, runs the chain of login steps with a
// progress bar and enters the home base.
#pragma once

#include "boot/login/LoginScene.h"

class GetVirtualServersEvent;
class LoginTask;
class Routine;

class LoginModeEx : public LoginScene {
 public:
  static LoginModeEx* sInstance();  // none outside the login scene

  // For as long as the program runs: a server was chosen, a chain has ended.
  static inline Static<bool> isReset, sIsConfLoaded;

  Ref<Node> btnEmail;  // may be missing
  Ref<Node> uiPopEmail;

  void SetVersion(bool bChecked);  // checked: the game's settings are known
  void LoadDynamicFontPlugins();
  void StartLoginFlow();
  void OnTaskFinish(const std::shared_ptr<LoginTask>& loginTask);
  void OnAllTasksFinish();
  void OnSelectServer();
  void OnSelectServerWithResume(bool bResume);
  void OpenPopEmail();
  void EnterGame();
  Routine CheckSelectServer();

  void onWake() override;
  void onStart() override;
  void onFrame() override;

 private:
  void OnServerList(const std::shared_ptr<GetVirtualServersEvent>& evt);
  void OnDeviceLostResult(bool goOn);
  void RequestServersAgain(bool ret);

  bool mIsReadyForGame = false;
  DESCRIBED(LoginModeEx)
};
