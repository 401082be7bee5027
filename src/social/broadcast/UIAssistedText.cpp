#include "social/broadcast/UIAssistedText.h"

#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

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

// Nobody reads what would run for hours.
void UIAssistedText::add(Queue& queue, const MsgConfig& message) {
  constexpr std::size_t most = 100;
  if (queue.size() < most) queue.push_back(std::make_shared<MsgConfig>(message));
  if (!curMessage) LoadNext();
}

// The first one; it comes again at the end while it has passes left.
std::shared_ptr<MsgConfig> UIAssistedText::TakeFrom(Queue& queue) {
  if (queue.empty()) return nullptr;
  const std::shared_ptr<MsgConfig> next = queue.front();
  queue.erase(queue.begin());
  if (--next->times > 0) queue.push_back(next);
  return next;
}

// Players and game masters take turns.
void UIAssistedText::LoadNext() {
  const bool gmFirst = curMessage && curMessage->type == MsgType::Player;
  Queue& first = gmFirst ? gmMessages : playerMessages;
  curMessage = TakeFrom(first);
  if (!curMessage) curMessage = TakeFrom(gmFirst ? playerMessages : gmMessages);
  if (!curMessage) return close();
  mTxtStartPos = {startPos->localPosition().x, 0, 0};
  txtMsg->text(curMessage->message);
  txtMsg->node().localPosition(mTxtStartPos);
  mMsgWidth = txtMsg->printedSize().x;
  open();
}

void UIAssistedText::onFrame() {
  if (!curMessage) return;
  mTxtStartPos.x -= speed;
  txtMsg->node().localPosition(mTxtStartPos);
  if (mTxtStartPos.x < -mMsgWidth) LoadNext();
}

DESCRIBE(UIMarqueeCreator, Component) { PARTS(rootUIMarquee); }

void UIMarqueeCreator::onStart() {
  if (!Conf::GameSettingsConfManager::Instance()->showMarquee() || UIAssistedText::Instance()) {
    return;
  }
  const auto marquee = QuvUIUtility::CreateInstance(
      PrefabAssets::Instance()->prefabAssistedText.get(), rootUIMarquee.get());
  marquee->node().active(true);
}
