/*
 * Asks the player to confirm a provocation of a person or a guild, or offers to buy horns when
 * none are left. Init comes first: it shows the popup and stores the name and kind that
 * OnConfirmClick hands to the chat manager. Each of the three buttons hides the popup.
 */
#include "social/chat/NewProvokePopupUI.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/horns/SendHornManager.h"

using Conf::LangMappingKeys;

DESCRIBE(NewProvokePopupUI, Component) {
  PARTS(m_BtnConfirm, m_BtnBuy, m_BtnClose, Label_Title, Label_HornNumber);
  HANDLERS(OnConfirmClick, OnBuyClick, OnCloseClick);
}

void NewProvokePopupUI::Init(const std::string& name, bool isPerson) {
  node().active(true);
  Name = name;
  IsPerson = isPerson;
  SendHornManager& horns = *SendHornManager::instance();
  // Called before the number is read, so that the text and the buttons go by the same count.
  horns.InitHornNumber();
  const int left = horns.ProvokeHornNumber();
  Label_Title->text(text::format(LangMappingKeys::IET_INFO_PROVOKE_PERSON(), {name}));
  Label_HornNumber->text(text::format(LangMappingKeys::IET_INFO_HORN_NUMBER(), {left}));
  // Just one of the two buttons shows: with 3 horns left it is confirm, with 0 it is buy.
  m_BtnConfirm->active(left != 0);
  m_BtnBuy->active(left == 0);
}

void NewProvokePopupUI::OnConfirmClick() {
  node().active(false);
  const Ref<NewChatManagerV2> chat = NewChatManagerV2::instance();
  if (IsPerson) {
    chat->ConfirmSendProvokePerson(Name);
  } else {
    chat->ConfirmSendProvokeGuild(Name);
  }
}

void NewProvokePopupUI::OnBuyClick() {
  node().active(false);
  NewChatManagerV2::instance()->OnClickBuyHorn();
}

void NewProvokePopupUI::OnCloseClick() { node().active(false); }
