/*
 * Describes the options screen: sound and music, language, help, feedback, VIP and logging out.
 * Nearly every button has its own handler without arguments, and each language button has one too.
 * A second component, SelectLanguage, has a single m_Language part.
 */
#include "ui/OptionUI.h"

#include "engine/draw/Display.h"

DESCRIBE(OptionUI, QuvUIBase) {
  PARTS(normalPanel, languagePanel, languageBar, btnBack, lblTitle, lblMusicChecked,
        lblSoundChecked, chkMusic, chkSE, helpUI, lblUserID, m_BarNd91, m_BarGameCenter, m_BarJF,
        FeedBackNumObject, FeedBackNum, modifyUserInfoBtn, serverName, ckVip);
  // Given by path because the label is the child lblName of ckVip; moving or renaming either node
  // means changing this string.
  PART(txtVipName, "ckVip/lblName");
  HANDLERS(OnClickMusic, OnClickSound, OnClickLanguage, OnClickBack, OnClickClose, OnClickHelp,
           OnClickFeedback, OnClickVip, OnClickChina, OnClickChinaTR, OnClickEnglish, OnClickRussia,
           OnClickLogOut, OnClick91PSLogOut, OnClickModifyInfo, OnClickSelectLanguage);
}

// Inside the class this name hides any Display from outside, so write ::Display to reach one at
// file scope.
void OptionUI::Display() { NOT_BUILT(); }

void OptionUI::OnClickMusic() { NOT_BUILT(); }

void OptionUI::OnClickSound() { NOT_BUILT(); }

void OptionUI::OnClickLanguage() { NOT_BUILT(); }

void OptionUI::OnClickBack() { NOT_BUILT(); }

void OptionUI::OnClickClose() { NOT_BUILT(); }

void OptionUI::OnClickHelp() { NOT_BUILT(); }

void OptionUI::OnClickFeedback() { NOT_BUILT(); }

void OptionUI::OnClickVip() { NOT_BUILT(); }

void OptionUI::OnClickChina() { NOT_BUILT(); }

void OptionUI::OnClickChinaTR() { NOT_BUILT(); }

void OptionUI::OnClickEnglish() { NOT_BUILT(); }

void OptionUI::OnClickRussia() { NOT_BUILT(); }

void OptionUI::OnClickLogOut() { NOT_BUILT(); }

void OptionUI::OnClick91PSLogOut() { NOT_BUILT(); }

void OptionUI::OnClickModifyInfo() { NOT_BUILT(); }

void OptionUI::IsOnekeyUser(const std::string& /*result*/) { NOT_BUILT(); }

// Shares its name with the component described at the end. Within OptionUI the bare name means
// this method, so the component has to be written ::SelectLanguage.
void OptionUI::SelectLanguage(ConfigData_Language /*language*/) { NOT_BUILT(); }

// Unlike the other click handlers it takes a bool.
void OptionUI::OnClickSelectLanguage(bool /*ret*/) { NOT_BUILT(); }

void OptionUI::onStart() { NOT_BUILT(); }

void OptionUI::onEnable() { NOT_BUILT(); }

DESCRIBE(SelectLanguage, Component) { PARTS(m_Language); }
