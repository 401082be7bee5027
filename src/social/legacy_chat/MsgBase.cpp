/*
 * Fills, measures and fades the lines of the chat list. The subclass setters store the sender
 * through SetSender, settle the line's height and start a fade, which onFrame then carries out
 * step by step. A line that has faded out asks ChatManager to remove it, so a filled troop request
 * takes itself off the list. Clicks are handed to ChatManager with the ids stored earlier.
 */
#include "social/legacy_chat/MsgBase.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/SaveDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "social/chat/ChatLine.h"
#include "social/legacy_chat/ChatManager.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(MsgBase, Component) {
  PARTS(lblName, lblTime, lblLv, lblJob, sptBar, height, MessageID, PlayerID, Name, Job, TimeStamp);
  HANDLERS(OnClick);
}

void MsgBase::onStart() {
  // Gathered once, so a widget added below the node later takes no part in the fade.
  for (Widget* const widget : node().allBelow<Widget>(true)) allWidget.push_back(widget);
  SetAlpha();
}

void MsgBase::SetAlpha() {
  for (const Ref<Widget>& widget : allWidget) widget->alpha(currentAlpha);
}

void MsgBase::onFrame() {
  constexpr float step = 0.05f;
  if (!needFadeIn && !needFadeOut) return;
  currentAlpha += needFadeIn ? step : -step;
  if (currentAlpha > 1) needFadeIn = false;
  // Tested before the clamp, which would lift a value below 0 back to 0 and hide the end of the
  // fade.
  const bool gone = needFadeOut && currentAlpha < 0;
  currentAlpha = num::clamp(currentAlpha, 0.0f, 1.0f);
  SetAlpha();
  if (!gone) return;
  needFadeOut = false;
  ChatManager::instance()->RemoveMessage(this);
}

// Sets one direction and drops the other, restarting from the far end: at 0.05 a frame the change
// takes about 20 frames, whatever their length.
void MsgBase::Fade(bool in) {
  needFadeIn = in;
  needFadeOut = !in;
  currentAlpha = in ? 0 : 1;
}

void MsgBase::SetSender(const std::string& id, const std::string& name, const std::string& message,
                        int sendTime, int exp) {
  PlayerID = id;
  Name = name;
  MessageID = message;
  TimeStamp = sendTime;
  lblName->text(name);
  lblLv->text(std::to_string(QELUtility::PlayerExp2Level(exp)));
  UpdateTime();
}

void MsgBase::SetJob(int job) {
  Job = job;
  // A job without a text leaves the label as it was, though Job still changes.
  if (const std::string text = QuvUIUtility::ConvertJob(job); !text.empty()) lblJob->text(text);
}

void MsgBase::UpdateTime() {
  // The difference is negative if TimeStamp is ahead of the server time; from -4 to 4 it reads as
  // right now.
  const int passed = serverNow() - TimeStamp;
  lblTime->text(std::abs(passed) < 5 ? LangMappingKeys::CT_RIGHTNOW()
                                     : QELUtility::ConvertToString(passed));
}

void MsgBase::OnClick() {
  Vec3 place = node().position();
  place.y -= 0.1f;
  ChatManager::instance()->VisitPlayerOpen(Name, PlayerID, place, MessageID);
}

// The age stands below the text, the bar below both.
void MsgBase::Fit(const Label& text) {
  // Text at y -40 and 60 high gives a bottom of 100; with an age label 20 high, height is 120, the
  // touch box is centred at -60 and the bar lies at -120.
  const float bottom = std::abs(text.node().localPosition().y) + text.printedSize().y;
  const Vec3 age = lblTime->node().localPosition();
  lblTime->node().localPosition({age.x, -bottom, age.z});
  height = bottom + lblTime->printedSize().y;
  if (auto* const touch = get<BoxCollider>()) {
    touch->size.y = height;
    touch->center.y = -height / 2;
  }
  const Vec3 bar = sptBar->node().localPosition();
  sptBar->node().localPosition({bar.x, -height, bar.z});
  Fade(true);
}

DESCRIBE(MsgChat, MsgBase) { PARTS(lblMessage); }

void MsgChat::SetChatMessage(const std::string& text, const std::string& playerId,
                             const std::string& name, const std::string& messageId, int sendTime,
                             int exp) {
  lblMessage->text(text);
  SetSender(playerId, name, messageId, sendTime, exp);
  // Fit measures both the text and the age label, so both must be filled before it.
  Fit(*lblMessage);
}

DESCRIBE(MsgNotify, MsgBase) { PARTS(lblMessage); }

void MsgNotify::SetNotifyMessage(int opType, const std::string& targetId,
                                 const std::string& targetName, const std::string& messageId,
                                 int sendTime, const std::string& opName, int exp) {
  const ChatLine::Notice notice = ChatLine::noticeOf(opType, opName, targetName);
  ChatLine::takeJob(notice, targetId, sendTime);
  lblMessage->text(notice.text);
  SetSender(targetId, targetName, messageId, sendTime, exp);
  Fit(*lblMessage);
}

DESCRIBE(MsgSendSoldier, MsgBase) {
  PARTS(barStorage, btnDonate, lblThanks);
  HANDLERS(OnClickSendSoldier);
}

void MsgSendSoldier::SetSoldierRequest(const std::string& playerId, const std::string& name,
                                       int current, int max, const std::string& messageId,
                                       int sendTime, int exp) {
  constexpr float cardHeight = 160;
  SetSender(playerId, name, messageId, sendTime, exp);
  lblThanks->node().active(false);
  // The card has a fixed height and is not measured by Fit.
  height = cardHeight;
  btnDonate->node().active(playerId != player().GUID);
  if (current != max) Fade(true);
  UpdateSoldierRequest(current, max);
}

void MsgSendSoldier::UpdateSoldierRequest(int current, int max) {
  // 30 of 50 leaves 20 and fills the bar to 0.6; a count above max leaves 0, not a negative
  // number.
  leftStorage = std::max(max - current, 0);
  barStorage->value(static_cast<float>(current) / static_cast<float>(max));
  // A full request fades out and so ends in RemoveMessage; the manager is then not given a
  // remaining amount.
  if (leftStorage == 0) return Fade(false);
  ChatManager::instance()->SetLeftStorage(leftStorage);
}

void MsgSendSoldier::UpdateSoldierCloseStatus() {
  constexpr int mostTroops = 5;  // of one player for one request
  // The count is looked up by MessageID, so SetSoldierRequest must have run before.
  localSendNum = SaveDataManager::instance()->GetSendSoldierNumber(MessageID);
  const bool done = localSendNum >= mostTroops;
  if (done) btnDonate->node().active(false);
  lblThanks->node().active(done);
}

void MsgSendSoldier::OnClickSendSoldier() {
  const auto* const touch = get<BoxCollider>();
  ChatManager::instance()->SelectSendSoldierPanel(MessageID, PlayerID, node().localPosition(),
                                                  touch ? touch->size.y : height,
                                                  node().parent()->localPosition().y);
}
