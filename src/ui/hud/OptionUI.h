// The settings: sound, language, the player's account, help and feedback, leaving the game, and a
// few rows for certain channels.
#pragma once

#include "l10n/ConfigData.h"
#include "ui/windows/QuvUIBase.h"

class CheckBox;
class Display;
class Label;
class Node;
class UILabelEx;

class OptionUI : public QuvUIBase {
 public:
  static constexpr const char* cPPShowVip = "ShowVip";  // key of the settings

  Ref<Node> normalPanel, languagePanel, languageBar, btnBack;
  Ref<UILabelEx> lblTitle, lblMusicChecked, lblSoundChecked;
  Ref<CheckBox> chkMusic, chkSE;
  Ref<Node> helpUI;
  Ref<UILabelEx> lblUserID;
  Ref<Node> m_BarNd91, m_BarGameCenter, m_BarJF;  // rows for one channel each
  Ref<Node> FeedBackNumObject;
  Ref<Label> FeedBackNum;
  Ref<Node> modifyUserInfoBtn;
  Ref<Label> serverName;
  Ref<CheckBox> ckVip;
  Ref<Label> txtVipName;

  void Display();
  void OnClickMusic();
  void OnClickSound();
  void OnClickLanguage();
  void OnClickBack();
  void OnClickClose();
  void OnClickHelp();
  void OnClickFeedback();
  void OnClickVip();
  void OnClickChina();
  void OnClickChinaTR();
  void OnClickEnglish();
  void OnClickRussia();
  void OnClickLogOut();
  void OnClick91PSLogOut();
  void OnClickModifyInfo();
  void IsOnekeyUser(const std::string& result);  // the channel's answer
  void SelectLanguage(ConfigData_Language language);
  void OnClickSelectLanguage(bool ret);

  void onStart() override;
  void onEnable() override;
  void ShowUnread();  // answers to feedback

 private:
  void ShowAccount();
  void ShowChannelRows();
  void ShowLanguages(bool show);

  ConfigData_Language mLanguage = LANGUAGE_ENGLISH;  // until the player agrees
  DESCRIBED(OptionUI)
};
