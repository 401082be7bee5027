/*
 * Fills the settings window from the saved configuration and writes each change back at once.
 * onStart sets the check boxes for music and sound and then runs their click handlers, so that
 * labels, saved volumes and the music manager are brought in line the same way as after a click. A
 * new language is held in mLanguage until the player agrees; only then is it saved and announced
 * to the components. Logging out and some of the rows depend on the channel that ServerConfig
 * names.
 */
#include "ui/hud/OptionUI.h"

#include "boot/start/ServerConfig.h"
#include "channels/aggregation/YijieAdapter.h"
#include "channels/older_stores/GfanProxy.h"
#include "channels/older_stores/Nd91Proxy.h"
#include "channels/platform/CurrentPlatform.h"
#include "channels/platform/ZVSdkAdapter.h"
#include "channels/stores/AndroidJinyaoshiProxy.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/store/Settings.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/SaveDataManager.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangConfManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/HelpLog.h"
#include "strings/L.h"
#include "ui/hud/BuildUI.h"
#include "ui/texts_and_pictures/UILabelEx.h"

DESCRIBE(OptionUI, QuvUIBase) {
  PARTS(normalPanel, languagePanel, languageBar, btnBack, lblTitle, lblMusicChecked,
        lblSoundChecked, chkMusic, chkSE, helpUI, lblUserID, m_BarNd91, m_BarGameCenter, m_BarJF,
        FeedBackNumObject, FeedBackNum, modifyUserInfoBtn, serverName, ckVip);
  PART(txtVipName, "ckVip/lblName");
  HANDLERS(OnClickMusic, OnClickSound, OnClickLanguage, OnClickBack, OnClickClose, OnClickHelp,
           OnClickFeedback, OnClickVip, OnClickChina, OnClickChinaTR, OnClickEnglish, OnClickRussia,
           OnClickLogOut, OnClick91PSLogOut, OnClickModifyInfo, OnClickSelectLanguage,
           IsOnekeyUser);
}

using Conf::LangMappingKeys;
using Site = PlatformConfig::SITE_ID;

static bool isNd91() {
  return ServerConfig::SiteID() == Site::ND91 || ServerConfig::SiteID() == Site::VARNO91;
}

static const char* onOrOff(bool on) { return on ? "OM_ON" : "OM_OFF"; }

void OptionUI::onStart() {
  // The click handlers called below use the save manager without asking again, so nothing may be
  // filled in before it exists.
  if (!SaveDataManager::instance() || !PlayerManager::instance()) return;
  languageBar->active(Conf::GameSettingsConfManager::Instance()->HasMultiLanguage());
  // Begins on the normal page, with the languages and the back button hidden.
  OnClickBack();
  const auto options = SaveDataManager::instance()->configData();
  // Only the exact maximum counts as on. A volume in between leaves the box unchecked, and the
  // handler called next then saves it as 0.
  chkMusic->checked(options->musicVolume == SaveDataManager::SOUND_VALUME_MAX);
  OnClickMusic();
  chkSE->checked(options->seVolume == SaveDataManager::SOUND_VALUME_MAX);
  OnClickSound();
  ShowAccount();
  ShowChannelRows();
  // A missing setting reads as 1, so the box is checked until the player turns it off. OnClickVip
  // stores -1 for that, and whatever is not above 0 reads as off.
  ckVip->checked(Settings::integer(cPPShowVip, 1) > 0);
  if (txtVipName) txtVipName->key(onOrOff(ckVip->checked()));
}

void OptionUI::ShowAccount() {
  // Not the device's id: whoever reads that over a shoulder could log in with it.
  lblUserID->text(player().GUID);
  const ServerConfig* const config = AssetsHelper::Instance()->SvConfig();
  // The row is hidden as a whole, through the label's parent, either for this channel or when the
  // server's configuration asks for it. The configuration may be missing; then the channel alone
  // decides.
  if (ServerConfig::SiteID() == Site::YI_JIE || (config && config->IsYijieSdk > 0)) {
    lblUserID->node().parent()->active(false);
  }
  // Comes after the GUID has been set, because on this platform the channel's account id takes its
  // place.
  if (auto* const proxy = QuvSP::currentPlatform<QuvSP::AndroidJinyaoshiProxy>()) {
    lblUserID->text(proxy->AccountId());
  }
  serverName->text(player().SERVER_NAME);
}

void OptionUI::ShowChannelRows() {
  m_BarNd91->active(isNd91());
  m_BarGameCenter->active(false);
  m_BarJF->active(false);
  // m_BarJF stays hidden until the answer reaches IsOnekeyUser, which shows it.
  if (ServerConfig::SiteID() == Site::G_FAN) GfanProxy::instance()->isOnekeyUser();
}

void OptionUI::onEnable() { ShowUnread(); }

void OptionUI::ShowUnread() {
  const SnsGlobal* const global = SnsGlobal::instance();
  if (!global || !FeedBackNumObject) return;
  const int unread = global->GetUnreadReportNum();
  // With nothing unread the badge disappears and its old text stays, since nobody sees it.
  FeedBackNumObject->active(unread != 0);
  if (unread != 0) FeedBackNum->text(std::to_string(unread));
}

void OptionUI::Display() { Open(true); }

void OptionUI::OnClickMusic() {
  // The check box decides and the rest follows: its state must already be the new one when this
  // runs. The volume is either the maximum or 0, with no steps between.
  const float volume = chkMusic->checked() ? SaveDataManager::SOUND_VALUME_MAX : 0;
  lblMusicChecked->key(onOrOff(chkMusic->checked()));
  SaveDataManager::instance()->configData()->musicVolume = volume;
  SaveDataManager::instance()->SaveConfigData();
  QuvMusicManager::instance()->SetMusicValume(volume);
}

void OptionUI::OnClickSound() {
  const float volume = chkSE->checked() ? SaveDataManager::SOUND_VALUME_MAX : 0;
  lblSoundChecked->key(onOrOff(chkSE->checked()));
  SaveDataManager::instance()->configData()->seVolume = volume;
  SaveDataManager::instance()->SaveConfigData();
  QuvMusicManager::instance()->SetSEValume(volume);
}

void OptionUI::OnClickVip() {
  Settings::set(cPPShowVip, ckVip->checked() ? 1 : -1);
  if (txtVipName) txtVipName->key(onOrOff(ckVip->checked()));
}

void OptionUI::ShowLanguages(bool show) {
  normalPanel->active(!show);
  languagePanel->active(show);
  btnBack->active(show);
  lblTitle->key(show ? "OM_CHOOSELANGUAGE" : "OM_OPTIONS");
}

void OptionUI::OnClickLanguage() { ShowLanguages(true); }

void OptionUI::OnClickBack() { ShowLanguages(false); }

void OptionUI::OnClickClose() { Close(false); }

void OptionUI::OnClickHelp() {
  if (auto* const help = helpUI->get<HelpLog>()) help->Display(HelpLog::HelpEnum::Desc);
}

void OptionUI::OnClickFeedback() { QuvGameManager::instance()->OnClickFeedback(); }

void OptionUI::OnClickChina() { SelectLanguage(LANGUAGE_CHINA); }

void OptionUI::OnClickChinaTR() { SelectLanguage(LANGUAGE_TR); }

void OptionUI::OnClickEnglish() { SelectLanguage(LANGUAGE_ENGLISH); }

void OptionUI::OnClickRussia() { SelectLanguage(LANGUAGE_RUSSIA); }

void OptionUI::SelectLanguage(ConfigData_Language language) {
  // Choosing the language already in use asks nothing and changes nothing.
  if (language == SaveDataManager::instance()->configData()->language) return;
  // Kept apart from the saved configuration, so that a player who declines keeps the language as
  // it was.
  mLanguage = language;
  askPlayer({this, &OptionUI::OnClickSelectLanguage}, LangMappingKeys::WM_SELECTLANGUAE(),
            LangMappingKeys::WM_CHANGELANGUAE());
}

void OptionUI::OnClickSelectLanguage(bool ret) {
  if (!ret) return;
  SaveDataManager::instance()->configData()->language = mLanguage;
  SaveDataManager::instance()->SaveConfigData();
  // Both sources of texts are switched before the components are called; otherwise they would put
  // their sentences together from the old language.
  Conf::LangConfManager::SetLanguage(mLanguage, false);
  QUVLocalization::L::SetLanguage(ConfigData::LanguageName[mLanguage], false);
  // Labels follow by themselves; whoever puts sentences together does it again, also what is
  // hidden.
  for (Component* each : Scene::all<Component>(true)) each->call("OnUpdateLanguage", {});
}

void OptionUI::OnClickLogOut() {
  // One of three ways is taken: the channel's own exit, the aggregation's logout, or a question to
  // the player whose answer goes to SnsGlobal::GameQuit.
  if (isNd91()) {
    Nd91Proxy::instance()->GameExit();
  } else if (QuvSP::usesAggregation()) {
    if (auto* const adapter = QuvSP::currentPlatform<QuvSP::YijieAdapter>()) adapter->QuvLogout();
  } else {
    const std::string title = LangMappingKeys::OM_LOGOUT();
    askPlayer({Owner::always(), &SnsGlobal::GameQuit}, LangMappingKeys::OM_LOGOUT_MSG(), title,
              title);
  }
  // Stands outside the branches, so it is tried after whichever of them was taken.
  if (auto* const adapter = QuvSP::currentPlatform<QuvSP::ZVSdkAdapter>()) adapter->QuvLogout();
}

void OptionUI::OnClick91PSLogOut() {
  // Comes before the channels are told apart, so that each of them passes through it, even one
  // that then returns without logging out.
  SnsGameManager::instance()->QuitSave(true);
  if (isNd91()) return Nd91Proxy::instance()->logout();
  // The listed channels go on to the start scene below; two of them only leave a flag before that.
  // Any other channel returns and the window stays.
  switch (ServerConfig::SiteID()) {
    case Site::G_FAN:
      GfanProxy::instance()->startGfanLogout();
      break;
    case Site::QH360:
      *SnsGlobal::isQh360SwitchAccount = true;
      break;
    case Site::PPS:
      *SnsGlobal::isPPSSwitchAccount = true;
      break;
    default:
      return;
  }
  Scene::load("GfanStart");
}

void OptionUI::OnClickModifyInfo() {
  if (ServerConfig::SiteID() == Site::G_FAN) GfanProxy::instance()->startModfiyUserInfo();
}

void OptionUI::IsOnekeyUser(const std::string& result) {
  ZVTools::ZVGdb::L("IsOnekeyUser", result);
  m_BarJF->active(true);
  // Only the exact text "true" shows the button; any other answer shows the row without it.
  modifyUserInfoBtn->active(result == "true");
  Grid* const rows = m_BarJF->parent() ? m_BarJF->parent()->get<Grid>() : nullptr;
  // The row has just appeared, so the grid around it has to place its rows again.
  if (rows) rows->layoutWanted = true;
}
