/*
 * Turns typed or random text into the player's new nickname. OnClickOK cleans and checks the text
 * and sends it to the backend; the nickname changes only when a reply with code 0 arrives, and it
 * is taken from that reply. OnClickOKOld first asks about the price in a pop-up and, if the player
 * agrees and has enough gems, dispatches an event instead of sending anything itself. Cancelling
 * and succeeding both pass through Clear, which empties the input and closes an open pop-up.
 */
#include "social/profile/ChangeNamePanel.h"

#include "api/player/SendGetProfileEvent.h"
#include "config/core/GameplayConfManager.h"
#include "config/shop/RndNameConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/BanString.h"
#include "ui/dialogs/PopTipPanel.h"
#include "ui/events/PlayerAvatarEvent.h"
#include "ui/windows/NewUIManager.h"

using Conf::LangMappingKeys;

namespace {

// Without settings the price is 0, so the question names 0 and the gem check refuses no balance of
// 0 or more.
int price() {
  const auto settings =
      Conf::GameplayConfManager::Instance()->GetConfig<Conf::GameplayConfManager::NormalConfig>();
  return settings ? settings->change_name_charge : 0;
}

// Without blanks, and without ideographic ones at its ends.
std::string cleaned(const std::string& name) {
  static constexpr std::string_view wide = "\u3000";
  // Plain blanks go first, so that ideographic ones hidden behind them reach the ends and the
  // loops below can strip them.
  std::string left = text::replace(name, " ", "");
  while (left.starts_with(wide)) left.erase(0, wide.size());
  while (left.ends_with(wide)) left.erase(left.size() - wide.size());
  return left;
}

// One refusal can show two messages: the tip for its code, then the server's own text if there is
// one.
void tellWhyNot(const QuvData::BaseServerData& refused) {
  constexpr int nameTaken = -39004, tooFewGems = -39101;
  if (refused.code == nameTaken) showRedTip(LangMappingKeys::GetString("SCM_CHANG_NAME_REPEAT"));
  if (refused.code == tooFewGems) showRedTip(LangMappingKeys::GetString("SCM_CHANGE_NAME_NO_RES"));
  if (!refused.msg.empty()) refused.ShowMessage();
}

bool isAllowed(const std::string& name) {
  // The empty name has to be refused here, because all_of below is true for a text without
  // characters.
  if (name.empty() || SnsGameManager::CheckEmptyNameFormat(name) ||
      SnsGlobal::instance()->ContainsBanString(name))
    return false;
  const BanString* const banned = BanString::Instance();
  return !banned || std::ranges::all_of(text::characters(name), [&](char32_t letter) {
    return banned->HasCharacter(text::fromCharacters({&letter, 1}));
  });
}

}  // namespace

DESCRIBE(ChangeNamePanel, NewEventDispatcher) {
  PARTS(TxtInput);
  HANDLERS(OnRndNameClick, OnClickOK, OnClickOKOld, OnClickCancel);
}

// Fills the input when the setting is above 0, but sends nothing; the player still has to confirm.
void ChangeNamePanel::AutoSetDefaultName() {
  using Conf::GameplayConfManager;
  if (GameplayConfManager::Instance()->GetConfField(GameplayConfManager::cAutoRandomNameKey) > 0) {
    OnRndNameClick();
  }
}

void ChangeNamePanel::OnRndNameClick() {
  if (TxtInput) TxtInput->text(Conf::RndNameConfManager::Instance()->GetRndName());
}

void ChangeNamePanel::OnClickOK() {
  // Cleaning comes before the check, so a name of blanks alone becomes empty and is refused.
  const std::string name = cleaned(ChangedName());
  if (isAllowed(name)) {
    SendNewName2Server(name);
  } else {
    showTip(LangMappingKeys::SCM_InvalidName());
  }
}

void ChangeNamePanel::SendNewName2Server(const std::string& name) {
  const auto request = std::make_shared<SendChangeNameEvent>();
  request->SetRequestData(name);
  askBackendForAnyAnswer(this, request, [this](const auto& renamed) {
    const auto reply = renamed->Data();
    // A refused name leaves the panel open with its text, so the player can alter it and try
    // again.
    if (reply->code != 0) return tellWhyNot(*reply);
    PlayerData& player = ::player();
    player.is_name_changed = reply->is_name_changed;
    player.InitNickName(reply->nickname);
    // The panel is emptied and hidden before evtRenamed runs, so its receivers find it already
    // closed.
    OnClickCancel();
    evtRenamed();
  });
}

void ChangeNamePanel::OnClickOKOld() {
  pop = dynamic_cast<PopTipPanel*>(NewUIManager::Instance()->CreatePopUI().get());
  if (!pop) return;
  pop->SetInfo(
      text::format(LangMappingKeys::GetString("POP_CHANGE_NAME"), {std::to_string(price())}), "",
      "", {this, &ChangeNamePanel::sendChangeName}, {this, &ChangeNamePanel::closePop});
}

// Leaves the typed text in place, so a receiver of the event can still read it through
// ChangedName().
void ChangeNamePanel::sendChangeName() {
  closePop();
  if (player().GetGem() < price()) {
    showRedTip(LangMappingKeys::GetString("SCM_CHANGE_NAME_NO_RES"));
  } else {
    DispatchEvent(std::make_shared<PlayerAvatarEvent>(PlayerAvatarEvent::ChangeName));
  }
}

void ChangeNamePanel::closePop() {
  // Emptying pop before the calls makes a second closePop(), such as the one in Clear(), do
  // nothing.
  if (const Ref<PopTipPanel> question = std::exchange(pop, {})) {
    question->Clear();
    NewUIManager::Instance()->ClearPopUI();
  }
}

void ChangeNamePanel::Clear() {
  TxtInput->text("");
  closePop();
}

void ChangeNamePanel::OnClickCancel() {
  Clear();
  node().active(false);
}

std::string ChangeNamePanel::ChangedName() const { return TxtInput->text(); }
