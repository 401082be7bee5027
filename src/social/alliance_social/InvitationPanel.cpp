/*
 * Shows the invitation data held by InvitationManager and lets the player claim rewards or enter
 * another player's code. onStart enters the panel as the manager's currentPanel, and answers come
 * back through updateDisplay or OnInputReturn. updateDisplay takes over the data, rebuilds the
 * rows and then fits texts and background to their number. A refresh hides the panel until
 * updateDisplay shows it again, while the refresh button stays blocked for a countdown run by
 * onFrame.
 */
#include "social/alliance_social/InvitationPanel.h"

#include "api/messages/InvitationRequestEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "social/alliance_social/InvitationManager.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace {

constexpr int allTaken = 5;  // behind the last stage

int heightOf(const Label& label) { return num::toInt(label.printedSize().y); }

void setTop(Node& node, float y) {
  const Vec3 place = node.localPosition();
  node.localPosition({place.x, y, place.z});
}

// Parts the node lacks are skipped, so this serves the reward buttons as well as the refresh
// button. For the latter the check box state set here is what starts and stops the countdown in
// onFrame.
void enable(Node& button, bool on) {
  if (auto* const touch = button.get<BoxCollider>()) touch->enabled(on);
  if (auto* const face = button.find<Image>("Foreground")) face->grey = on ? 0 : 1;
  if (auto* const box = button.get<CheckBox>()) {
    box->checked(true);
    box->enabled(on);
  }
}

}  // namespace

DESCRIBE(InvitationPanel, QuvUIBase) {
  PARTS(info_myInvitationCode, panelBackground, inputSystem, submittedCode, submitButton,
        submitLabel, pfbPlayer, invitedPlayersLabel, invitedMsg, inviteMsg, btnRefresh,
        labelRefresh);
  HANDLERS(OnClickSubmit, OnSubmitInvReward, onRefreshBtnClick, onInputSubmit, hideSubmit,
           updateInputInfo, updateRefreshCount, OnUpdateLanguage);
}

void InvitationPanel::onStart() {
  node().active(false);
  // The panel then stays hidden and never becomes currentPanel, so no answer can bring it up.
  if (!Conf::GameSettingsConfManager::Instance()->HasInvitation()) return;
  mFreshCount = FRESH_COUNT;
  InvitationManager::Instance()->currentPanel = this;
  updateDisplay();
}

void InvitationPanel::updateDisplay() {
  const Ref<InvitationManager> manager = InvitationManager::Instance();
  node().active(true);
  info_myInvitationCode->text("[EE7600]" + manager->my_invitationCode);
  hasBeenInvited = !manager->my_inputtedCode.empty();
  if (hasBeenInvited) submittedCode->text(manager->my_inputtedCode);
  invitedPlayerList = manager->my_invitationList;
  invitedPlayersLabel->text(
      fmt::format("{}: {} / 10", LangMappingKeys::OM_INVITED_NUM(), invitedPlayerList.size()));
  updateInputInfo();
  updatePlayerList();
  updateMsgAndBackground();
  // The panel has just been shown and resized, so a grid around it must place its children again.
  if (auto* const grid = node().parent()->get<Grid>()) grid->layout();
}

void InvitationPanel::OnUpdateLanguage() {
  // updateDisplay would make a hidden panel visible, even one still waiting for its data.
  if (node().active()) updateDisplay();
}

void InvitationPanel::updateInputInfo() {
  if (hasBeenInvited) return hideSubmit();
  inputSystem->node().active(true);
  submittedCode->node().active(false);
  submitLabel->key("OM_INVITATION_SUBMIT");
}

void InvitationPanel::updatePlayerList() {
  // labelList is already empty when the first row is destroyed, and the dictionary goes with it
  // because its keys are buttons of those rows.
  for (const Ref<Node>& row : std::exchange(labelList, {})) row->destroy();
  dataDictionary.clear();
  for (std::size_t i = 0; i < invitedPlayerList.size(); ++i) {
    const InvitationData& player = invitedPlayerList[i];
    Node* const row = Node::instantiate(pfbPlayer.get(), &node());
    row->active(true);
    // Two columns, filled from left to right: i = 3 is column 1 of row 1, so x = 282 - 205 = 77
    // and y = -140 - 57 = -197.
    row->localPosition({LIST_W_GAP * static_cast<float>(i % 2) + LIST_SX,
                        LIST_SY - LIST_H_GAP * static_cast<float>(i / 2), -10});
    row->localScale(Vec3::one());
    QuvUIUtility::SetLabel(row, "PlayerInviteUnit", player->Inv_nickname);
    QuvUIUtility::SetLabel(row, "txtLevel",
                           std::to_string(QELUtility::PlayerExp2Level(player->Inv_curExp)));
    Node* const button = row->find("btnSubmit");
    updatePrefabButton(button, player);
    dataDictionary.emplace_back(button, player);
    labelList.push_back(row);
  }
}

// The texts stand below the list, and the background behind all of it.
void InvitationPanel::updateMsgAndBackground() {
  // Rows are rounded up: 3 players take (3 + 1) / 2 = 2 rows, a list height of 114. The first text
  // then stands at -226, and the second lower by the printed height of the first.
  const float list = LIST_H_GAP * static_cast<float>((invitedPlayerList.size() + 1) / 2);
  setTop(invitedMsg->node(), -list - 112);
  setTop(inviteMsg->node(), -list - 112 - static_cast<float>(heightOf(*invitedMsg)));
  const int length = heightOf(*invitedMsg) + heightOf(*inviteMsg) + num::toInt(list) + 208;
  // Half the length is taken off 27, so the upper edge stays near 27 and the panel grows
  // downwards. With texts of 20 and 40 and a list of 114 the length is 382 and the middle 27 - 191
  // = -164.
  const auto middle = static_cast<float>(27 - length / 2);
  const Vec3 scale = panelBackground->localScale();
  panelBackground->localScale({scale.x, static_cast<float>(length), scale.z});
  setTop(*panelBackground, middle);
  // The touch area follows the background, or it would keep the size of an earlier list.
  if (auto* const touch = get<BoxCollider>()) {
    touch->center.y = middle;
    touch->size.y = static_cast<float>(length);
  }
}

// Rewards

int InvitationPanel::getDiamondByStage(int stage) {
  // The stage is the index, so stage 2 gives 50; anything outside 0 to 4 gives 0 instead of
  // reading past the table.
  static constexpr int gems[] = {0, 10, 50, 100, 200};
  return stage >= 0 && stage < static_cast<int>(std::size(gems)) ? gems[stage] : 0;
}

// Returns the stage whose reward comes next and leaves in clickEnable whether it can be claimed
// now. For allTaken clickEnable keeps its old value, so the caller must test the stage first.
int InvitationPanel::getNextStep(const InvitationData& player) {
  // What the invited player must have reached for the stages 2, 3 and 4.
  const int needed[] = {QELUtility::TotalExpFromlv1(20), QELUtility::TotalExpFromlv1(30),
                        QELUtility::TotalExpFromlv1(40)};
  constexpr int last = 4;
  if (player->Inv_stage >= last) return allTaken;
  clickEnable = true;
  // The first reward needs no level.
  if (player->Inv_stage <= 0) return 1;
  if (player->Inv_awardExp > needed[2]) return last;
  // Here Inv_stage is 1 to 3 and Inv_awardExp is at most needed[2], so the index stage - 2 stays
  // within 0 to 2 and the loop ends. Stages whose threshold lies below Inv_awardExp are passed
  // over: with Inv_stage 1 and an award value between needed[0] and needed[1], stage 3 is next,
  // claimable once Inv_curExp reaches needed[1].
  int stage = player->Inv_stage + 1;
  while (needed[stage - 2] < player->Inv_awardExp) ++stage;
  clickEnable = player->Inv_curExp >= needed[stage - 2];
  return stage;
}

void InvitationPanel::updatePrefabButton(Node* button, const InvitationData& player) {
  const int stage = getNextStep(player);
  button->active(stage != allTaken);
  if (stage == allTaken) return;
  // Kept with the player, because OnSubmitInvReward sends this stage and later books it as taken.
  player->Inv_targetStage = stage;
  QuvUIUtility::SetLabel(button, "lblSubmit", std::to_string(getDiamondByStage(stage)));
  enable(*button, clickEnable);
  if (clickEnable) {
    ClickListener::of(*button).click = {this, &InvitationPanel::OnSubmitInvReward};
  }
}

void InvitationPanel::OnSubmitInvReward(Node* button) {
  const auto row = std::ranges::find_if(dataDictionary,
                                        [&](const auto& entry) { return entry.first == button; });
  if (row == dataDictionary.end()) return;
  const auto request = std::make_shared<InvitationRewardEvent>();
  request->setData(row->second->Inv_uid, row->second->Inv_targetStage);
  // The entry is copied, since a redraw may clear dataDictionary before the answer arrives. The
  // copy keeps the player's data alive, and the button is tested before use.
  askBackendForAnyAnswer(this, request, [this, row = *row](const auto& claimed) {
    const auto& [button, player] = row;
    if (claimed->getResult() != 0) {
      tellPlayer(LangMappingKeys::WM_INVITE_GET_AWARD_ERROR());
      // The stages shown may be out of date, so they are asked for again.
      return refreshPanel();
    }
    // The stage must advance before the button is updated, or getNextStep would offer the same
    // reward again.
    player->Inv_stage = player->Inv_targetStage;
    if (button) updatePrefabButton(button.get(), player);
    ::player().InitGem(claimed->getGem());
    tellPlayer(LangMappingKeys::WM_INVITE_GET_AWARD_SUC());
  });
}

// The code of another player

void InvitationPanel::OnClickSubmit() {
  InvitationManager::Instance()->InvitaionCodeMessage(inputSystem->text());
}

// Called by TakeCode with the backend's result. Success and hasOne both close the field for good,
// but only after hasOne must the panel ask for the code, since it doesn't know which one was used.
void InvitationPanel::OnInputReturn(int code, int diamonds) {
  constexpr int hasOne = -1, unknown = -2, full = -3, own = -4;
  if (code == 0) {
    hasBeenInvited = true;
    // The answer brings no code, so the text is taken from the field before updateInputInfo hides
    // it.
    submittedCode->text(inputSystem->text());
    updateInputInfo();
    tellPlayer(LangMappingKeys::WM_INVITE_INPUT_SUC());
    player().InitGem(diamonds);
  } else if (code == unknown || code == own) {
    hasBeenInvited = false;
    tellPlayer(LangMappingKeys::WM_INVITE_INVALID_CODE());
  } else if (code == full) {
    hasBeenInvited = false;
    tellPlayer(LangMappingKeys::WM_INVITE_FULL_LIST());
  } else if (code == hasOne) {
    hasBeenInvited = true;
    tellPlayer(LangMappingKeys::WM_INVITE_HAS_INPUT());
    refreshPanel();
  }
}

void InvitationPanel::onInputSubmit() { updateInputInfo(); }

void InvitationPanel::hideSubmit() {
  inputSystem->node().active(false);
  submittedCode->node().active(true);
}

// Refreshing

void InvitationPanel::onRefreshBtnClick() {
  if (!btnRefresh->enabled()) return;
  enable(btnRefresh->node(), false);
  mFreshCount = FRESH_COUNT;
  // The first tick is due at once, so the label shows 300 without a second's delay.
  mNextCount = Clock::realNow();
  refreshPanel();
}

void InvitationPanel::refreshPanel() {
  // updateDisplay makes the panel visible again. A refused request leads there too, through
  // updateInfo, and then shows the old data.
  node().active(false);
  InvitationManager::Instance()->RequireInvitationMessage();
}

void InvitationPanel::onFrame() {
  QuvUIBase::onFrame();
  // Runs once for each second that has passed, so time without frames is made up. If the next
  // frame comes 2.5 seconds after the click, three ticks run and the label shows 298.
  while (!btnRefresh->enabled() && mNextCount <= Clock::realNow()) {
    ++mNextCount;
    updateRefreshCount();
  }
}

void InvitationPanel::updateRefreshCount() {
  labelRefresh->text(std::to_string(mFreshCount));
  // Reached 300 seconds after the click, on the tick that writes 0. Enabling the button also ends
  // the loop in onFrame, and the label gets its word back in place of the number.
  if (mFreshCount < 1) {
    mFreshCount = FRESH_COUNT;
    enable(btnRefresh->node(), true);
    labelRefresh->text(LangMappingKeys::GetStringEx("刷新"));
  }
  --mFreshCount;
}
