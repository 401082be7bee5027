/*
 * Lets the player set recruiting conditions, then posts them as a message or sends them along with
 * a horn gift. init has to run first: it builds one panel per condition, and the later steps read
 * the choices back through Panel. OnClickSend uses the panels' texts and is held back by the
 * cooldown. After InitHornGifts the window waits for a click on a gift instead, which uses the
 * panels' numbers. Both ways end in OnClickClose, which destroys the window.
 */
#include "social/chat/NewRecruitConditionPopUI.h"

#include "alliance/guild/GuildInfoData.h"
#include "api/messages/SendHornEvent.h"
#include "config/items/ConsumableConf.h"
#include "config/items/ItemConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "social/chat/RecruitConditionPanel.h"
#include "social/horns/ButtonEnableCD.h"
#include "social/horns/SendHornManager.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE_ENUM(NewRecruitConditionPopUI_ConditionType) {
  MEMBERS(None, Achievement, Level, Job, PlayerState, GuildState);
}

DESCRIBE(HornGiftRef) { FIELDS(data, btn); }

DESCRIBE(NewRecruitConditionPopUI, Component) {
  PARTS(ConditionPanel, GridConditonPanel, BtnSend, BtnClose, mRootHornGifts, hornGiftBtns);
  HANDLERS(OnClickSend, OnClickClose, OnHornGiftItemClick);
}

// An alliance asks for achievement, level and job; a player without one describes himself and the
// alliance he seeks. The panel list is not emptied first, so a second call would add the panels
// again.
void NewRecruitConditionPopUI::init(bool hasGuild, ButtonEnableCD* cooldown) {
  isHasGuild = hasGuild;
  btnCD = cooldown;
  using enum ConditionType;
  const std::vector<ConditionType> kinds =
      hasGuild ? std::vector{Achievement, Level, Job} : std::vector{PlayerState, GuildState};
  for (const ConditionType kind : kinds) {
    const auto panel = QuvUIUtility::CreateInstance(ConditionPanel.get(), GridConditonPanel.get());
    panel->node().active(true);
    panel->init(kind);
    listConditionPanel.push_back(panel);
  }
  // Laid out once, after the last panel has become a child of the grid.
  if (auto* const grid = GridConditonPanel->get<Grid>()) grid->layout();
  mRootHornGifts->active(false);
}

// Gives null when init made no panel of this type, as for Job when hasGuild was false. The callers
// use the result unchecked, so they may ask only for kinds of their own mode.
Ref<RecruitConditionPanel> NewRecruitConditionPopUI::Panel(ConditionType type) const {
  const auto panel = std::ranges::find_if(
      listConditionPanel, [&](const auto& one) { return one->ConditionType() == type; });
  return panel == listConditionPanel.end() ? nullptr : *panel;
}

void NewRecruitConditionPopUI::OnClickSend() {
  // A granted click starts the cooldown at once. A refused one shows its own tip with the time
  // left, so nothing more is said here.
  if (!btnCD->ClickRecruitCD()) return;
  PlayerData& player = ::player();
  using enum ConditionType;
  using Horn = SendHornEvent::HornType;
  SendHornManager& horns = *SendHornManager::instance();
  if (isHasGuild) {
    // GetValue is empty for a first choice, so a condition left open adds nothing: with only level
    // 20 chosen, the achievement and job arguments are empty strings.
    horns.SendRecruit(static_cast<int>(Horn::RecruitInvite),
                      text::format(LangMappingKeys::IET_RECRUIT_INVITE(),
                                   {player.GuildInfo->GuildName, Panel(Achievement)->GetValue(),
                                    Panel(Level)->GetValue(), Panel(Job)->GetValue()}));
  } else {
    horns.SendRecruit(
        static_cast<int>(Horn::RecruitAsk),
        text::format(LangMappingKeys::IET_RECRUIT_ASK(),
                     {player.GetNickName(), Panel(PlayerState)->GetValue(), player.GetLevel(),
                      player.GetAcheivePoint(), Panel(GuildState)->GetValue()}));
  }
  OnClickClose();
}

void NewRecruitConditionPopUI::OnClickClose() {
  listConditionPanel.clear();
  btnCD = nullptr;
  node().destroy();
}

// A gift is chosen, or another channel: both close the window.
void NewRecruitConditionPopUI::InitHornGifts() {
  // Needs the panels of init(true), since a click on a gift reads achievement, level and job.
  BtnSend->active(false);
  BtnClose->active(false);
  for (const Ref<RecruitConditionPanel>& panel : listConditionPanel) {
    panel->SetGiftReq();
    // Hidden, not removed, because the click still reads it: at its starting choice 1, IntValue
    // gives 0.
    if (panel->ConditionType() == ConditionType::Job) panel->node().active(false);
  }
  mRootHornGifts->active(true);
  mUiHorns.clear();
  for (const auto& horn : Conf::ItemConfManager::Instance()->cnf_item_horns) {
    if (horn->recruit_type != static_cast<int>(SendHornManager::RecruitTypeSk::Cash)) continue;
    // The place counts accepted horns only, so skipped ones leave no gap among the buttons. With
    // two buttons, a third horn stays in the list without one.
    const std::size_t place = mUiHorns.size();
    const auto owned = std::dynamic_pointer_cast<Inv::Horn>(
        ItemDataManager::Instance()->GetFirstItemByCode(horn->item_code));
    // A horn the player does not own gets a fresh record with stack 0, so data is set in each
    // entry and the button can show a grey 0.
    HornGiftRef gift{owned ? owned : std::make_shared<Inv::Horn>(),
                     place < hornGiftBtns.size() ? hornGiftBtns[place] : nullptr};
    if (!owned) {
      gift.data->item_code = horn->item_code;
      gift.data->stack = 0;
    }
    mUiHorns.push_back(gift);
    if (!gift.btn) continue;
    QuvUIUtility::SetSprite(&gift.btn->node(), "Icon", horn->sprite);
    QuvUIUtility::SetLabel(&gift.btn->node(), "Count", std::to_string(gift.data->stack));
    QuvUIUtility::SetSpriteGray(&gift.btn->node(), gift.data->stack < 1 ? 1 : 0, true);
    gift.btn->enabled(gift.data->stack > 0);
  }
  // Buttons beyond the last horn are switched off: with two horns and four buttons, those at 2 and
  // 3.
  for (std::size_t i = mUiHorns.size(); i < hornGiftBtns.size(); ++i) {
    hornGiftBtns[i]->node().active(false);
  }
}

void NewRecruitConditionPopUI::OnHornGiftItemClick(Node* button) {
  const auto gift = std::ranges::find_if(
      mUiHorns, [&](const auto& one) { return one.btn && &one.btn->node() == button; });
  // Entries without a button never match. The stack is tested again although buttons of empty
  // stacks are disabled above.
  if (gift == mUiHorns.end() || gift->data->stack < 1 || gift->data->item_code.empty()) return;
  using enum ConditionType;
  SendHornManager::instance()->SendHornGift(gift->data->item_code, Panel(Achievement)->IntValue(),
                                            Panel(Level)->IntValue(), Panel(Job)->IntValue());
  OnClickClose();
}
