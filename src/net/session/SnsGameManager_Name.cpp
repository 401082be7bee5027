// The name of a new player.
#include "api/player/SendGetProfileEvent.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "channels/aggregation/YijieAdapter.h"
#include "channels/aggregation/YijieRuyouText.h"
#include "channels/older_stores/GfanProxy.h"
#include "channels/platform/CurrentPlatform.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "engine/draw/Font.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/rules/Names.h"
#include "heroes/screens/UIHeroGainView.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/BanString.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/PopupTips.h"

using Conf::LangMappingKeys;

bool SnsGameManager::CheckEmptyNameFormat(const std::string& name) {
  return rules::isPlaceholder(name);
}

void SnsGameManager::AskForName() {
  DialogUI& dialog = *SnsGlobal::instance()->dialogUI;
  // The adapter is looked up only when aggregation is in use. Otherwise channel stays null and the
  // dialog keeps its ordinary input.
  QuvSP::YijieAdapter* channel =
      QuvSP::usesAggregation() ? QuvSP::currentPlatform<QuvSP::YijieAdapter>() : nullptr;
  if (channel && channel->IsSupportChannelId(YiJieChannelId::Ruyou) && dialog.m_InputBox) {
    dialog.m_InputBox->getOrAdd<QuvSP::YijieRuyouText>();  // that channel has an input of its own
  }
  // OK leads to OnClickInputNameOK, which leaves the dialog open in every case.
  // FinishCheckNickName is what closes it.
  dialog.InitInput({this, &SnsGameManager::OnClickInputNameOK}, LangMappingKeys::DC_INPUTNAME());
  dialog.SetRandomName(true);
}

namespace {

// Strips plain and ideographic spaces from both ends and leaves those inside the name. A blank is
// erased by its length in bytes, because U+3000 takes more than one in UTF-8.
std::string trimmed(std::string name) {
  for (const std::string_view blank : {" ", "\u3000"}) {
    while (name.starts_with(blank)) name.erase(0, blank.size());
    while (name.ends_with(blank)) name.erase(name.size() - blank.size());
  }
  // Taking off a wide space can lay bare a plain one. From space, U+3000, space, "Bo" the loop
  // leaves space, "Bo", so a second round is needed. Wide spaces were stripped last and need no
  // test here, and each round shortens the name, so the recursion ends.
  const bool more = name.starts_with(" ") || name.ends_with(" ");
  return more ? trimmed(name) : name;
}

// Every character must be in the list, if there is one, and in the font that the tips are drawn
// with. An empty name passes, as the loop finds nothing to object to.
bool canBeShown(const std::string& name) {
  const BanString* allowed = BanString::Instance();
  const Label* line = SnsGlobal::instance()->popupTips->get<Label>();
  const Ref<Font> font = line && line->font ? line->font : Font::standard();
  for (const char32_t letter : text::characters(name)) {
    if (allowed && !allowed->HasCharacter(text::fromCharacters({&letter, 1}))) return false;
    if (!font->has(letter)) return false;
  }
  return true;
}

}  // namespace

bool SnsGameManager::OnClickInputNameOK(const std::string& input) {
  SnsGlobal* global = SnsGlobal::instance();
  std::string name = trimmed(input);
  if (!canBeShown(name) || global->ContainsBanString(name) || CheckEmptyNameFormat(name)) {
    showRedTip(LangMappingKeys::SCM_InvalidName());
  } else if (!name.empty()) {
    // CheckBanString may hand back another text, so its result is what gets stored and sent. The
    // player carries this name at once, before the server has answered.
    name = global->CheckBanString(name);
    const auto& player = PlayerManager::instance()->Player;
    player->roleName = name;
    player->SetNickName(name);
    SendNewNickName(name);
  }
  return false;  // the dialog stays until the name is accepted
}

// Both ways end in FinishCheckNickName: at once when the name check is switched off or its
// settings are absent, otherwise after the server's reply.
void SnsGameManager::SendNewNickName(const std::string& nname) {
  const auto features = QuvData::ZVControlCenterAssets::Instance();
  if (!features || features->fnCheckTutName < 1) {
    FinishCheckNickName();
    return;
  }
  ::player().NeedUpdateNickName = false;
  askBackend(this, requestWith<QuvData::SendCheckNameEvent>(nname), [this](const auto& checked) {
    const auto reply = checked->Data();
    const auto& player = PlayerManager::instance()->Player;
    // The nickname in the reply replaces the one that OnClickInputNameOK stored, and does so
    // before the finishing steps run.
    player->roleName = reply->nickname;
    player->SetNickName(reply->nickname);
    FinishCheckNickName();
    reply->ShowMessage();
  });
}

void SnsGameManager::FinishCheckNickName() {
  BindAllSendData();
  GetNewsByLang();
  if (ServerConfig::SiteID() == PlatformConfig::SITE_ID::PPS) {
    SDKPpsProxy::instance()->analysisCreateRole();
  }
  QuvSP::reportNewRole();
  SnsGlobal::instance()->dialogUI->CloseDialog();
  const auto hero = player().GetHeroData(HID_Mercenary);
  QuvUI::UIHeroGainView::Open(hero, "BuyHero");
}
