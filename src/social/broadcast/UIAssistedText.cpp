/*
 * Runs messages across the screen one after the other. Server commands put texts into one of two
 * queues, for game masters and for players; add starts the first text if none is running. onFrame
 * moves it to the left and calls LoadNext when it is through, which takes the next text or closes
 * the bar. curMessage is the text that is running, and null means that the bar is idle.
 */
#include "social/broadcast/UIAssistedText.h"

#include "config/core/GameSettingsConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "net/commands/Scmd10000.h"
#include "net/link/OnCommand.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

using namespace protocol::s2c;
using ZVTools::ZVGdb;

DESCRIBE_ENUM(MsgType) { MEMBERS(Gm, Player); }

DESCRIBE(MsgConfig) { FIELDS(type, message, times); }

DESCRIBE(UIAssistedText, AUiPop) { PARTS(txtMsg, startPos, speed); }

Ref<UIAssistedText> UIAssistedText::Instance() { return *live<UIAssistedText>; }

void UIAssistedText::onWake() { *live<UIAssistedText> = this; }

void UIAssistedText::addGmText(const std::string& text, int times) {
  add(gmMessages, {MsgType::Gm, text, times});
}

void UIAssistedText::addPlayerText(const std::string& text, int times) {
  add(playerMessages, {MsgType::Player, text, times});
}

static const OnCommand<Scmd31002> Scmd31002Handler([](const auto& told) {
  const auto marquee = UIAssistedText::Instance();
  // Commands can come while there is no marquee; their texts are then dropped.
  if (!marquee) return;
  ZVGdb::L(fmt::format("{}==>{}=>{}==>{}", told->a_type, told->b_item_level, told->c_item_code,
                       told->d_nickname));
  marquee->addPlayerText(told->Message(), 1);
});

static const OnCommand<Scmd31003> Scmd31003Handler([](const auto& told) {
  const auto marquee = UIAssistedText::Instance();
  if (!marquee) return;
  ZVGdb::L(fmt::format("cmd=>{}, {}", told->a_last, told->b_gm_message));
  // a_last sets how many times the text passes.
  marquee->addGmText(told->b_gm_message, told->a_last);
});

static const OnCommand<Scmd31004> Scmd31004Handler([](const auto& told) {
  if (const auto marquee = UIAssistedText::Instance()) marquee->addPlayerText(told->Message(), 1);
});

// Nobody reads what would run for hours.
void UIAssistedText::add(Queue& queue, const MsgConfig& message) {
  constexpr std::size_t most = 100;
  // A text that comes when 100 are waiting is dropped. Texts that return for another pass are not
  // held to this limit.
  if (queue.size() < most) queue.push_back(std::make_shared<MsgConfig>(message));
  if (!curMessage) LoadNext();
}

// The first one; it comes again at the end while it has passes left.
std::shared_ptr<MsgConfig> UIAssistedText::TakeFrom(Queue& queue) {
  if (queue.empty()) return nullptr;
  const std::shared_ptr<MsgConfig> next = queue.front();
  queue.erase(queue.begin());
  // The same object goes back, so its count carries on: 3 becomes 2, then 1, then 0, which makes
  // three passes. A count of 0 or less still gives one.
  if (--next->times > 0) queue.push_back(next);
  return next;
}

// Players and game masters take turns.
void UIAssistedText::LoadNext() {
  // After a player's text the game masters come first, otherwise the players, also when the bar
  // was idle. If that queue is empty the other one is tried, so a lone queue runs without gaps.
  const bool gmFirst = curMessage && curMessage->type == MsgType::Player;
  Queue& first = gmFirst ? gmMessages : playerMessages;
  curMessage = TakeFrom(first);
  if (!curMessage) curMessage = TakeFrom(gmFirst ? playerMessages : gmMessages);
  if (!curMessage) return close();
  mTxtStartPos = {startPos->localPosition().x, 0, 0};
  txtMsg->text(curMessage->message);
  txtMsg->node().localPosition(mTxtStartPos);
  // Measured after the new text is set, since onFrame needs its width to tell when it has left.
  mMsgWidth = txtMsg->printedSize().x;
  open();
}

void UIAssistedText::onFrame() {
  if (!curMessage) return;
  // A step for each frame, not for each second, so the pace follows the frame rate. From 400 with
  // a width of 200 and a speed of 2, the text is through after 301 frames.
  mTxtStartPos.x -= speed;
  txtMsg->node().localPosition(mTxtStartPos);
  if (mTxtStartPos.x < -mMsgWidth) LoadNext();
}

DESCRIBE(UIMarqueeCreator, Component) { PARTS(rootUIMarquee); }

void UIMarqueeCreator::onStart() {
  // Makes no marquee if the settings switch it off or one is there already; a second would take
  // the first one's place in Instance.
  if (!Conf::GameSettingsConfManager::Instance()->showMarquee() || UIAssistedText::Instance()) {
    return;
  }
  const auto marquee = QuvUIUtility::CreateInstance(
      PrefabAssets::Instance()->prefabAssistedText.get(), rootUIMarquee.get());
  marquee->node().active(true);
}
