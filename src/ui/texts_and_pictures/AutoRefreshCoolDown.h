// Lets a label count down to a server time:
//
//   AutoRefreshCoolDown* cd = AutoRefreshCoolDown::AddCoolDown(txtTime);
//   cd->SetFormatText(text);
//   cd->SetEndTime(endTime);
//   cd->SetCompleteDlg({this, &Screen::Refresh});   // after SetEndTime, which forgets it
#pragma once

#include "engine/object/Component.h"

class Label;

namespace QuvUI {

class AutoRefreshCoolDown : public Component {
 public:
  static AutoRefreshCoolDown* AddCoolDown(Label* lbl);

  void SetEndTime(int time);
  void SetStartTime(int time);  // counts up from it, once it is enabled again
  // Without a label they keep their own.
  void SetPreText(const std::string& preTxt, Label* time = nullptr);
  void SetFormatText(const std::string& fmt, Label* time = nullptr);  // {0} is the time
  void SetEndText(const std::string& endTxt) { mEndTxt = endTxt; }
  void SetCompleteDlg(const Action& dlg) { mCompleteDlg = dlg; }  // called once
  void SetRefreshDlg(const Action& dlg) { mRefreshDlg = dlg; }
  void ClearCd();
  bool IsRunning() const { return mIsRunning; }

  void onEnable() override;
  void onDisable() override;

 private:
  void Begin();
  Routine Count();
  void Finish();

  std::string mPreTxt, mFmtTxt, mEndTxt;
  int mStartTime = 0, mEndTime = 0;  // server time
  Ref<Label> mTxtTime;
  bool mIsCd = false;  // down, not up
  bool mIsRunning = false;
  Action mCompleteDlg, mRefreshDlg;
  DESCRIBED(AutoRefreshCoolDown)
};

}  // namespace QuvUI
