/*
 * Fills the lines of a chat and fades them in and out. A setter keeps the record in WData, writes
 * the labels, settles the height and ends with FadeIn, which just sets flags; onFrame then moves
 * the alpha of the collected widgets step by step. The order inside a setter counts: TimeStamp has
 * to be set before UpdateTime reads it, and the text before FitText measures it.
 */
#include "unmade/social/chat/NewMsgBase.h"

#include "alliance/guild/GuildInfoData.h"
#include "config/shop/BanConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/GeneralMessage.h"
#include "net/commands/Scmd10000.h"
#include "net/session/SnsGlobal.h"
#include "social/chat/ChatLine.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using namespace protocol::s2c;

DESCRIBE(NewMsgBase, Component) {
  PARTS(lblPlayerName, lblEmpireName, lblTime, lblJob, empireIcon, sptBar, AvatarPanel);
  HANDLERS(OnClick);
}

void NewMsgBase::onStart() {
  // Collected once, so widgets added below the node later take no part in the fades.
  for (Widget* const widget : node().allBelow<Widget>(true)) allWidget.push_back(widget);
  SetUIAlpha(currentAlpha);
}

void NewMsgBase::onFrame() {
  constexpr float step = 0.05f;
  if (!needFadeIn && !needFadeOut) return;
  // The step is per frame and not per second, so a full fade takes about 20 frames at any frame
  // rate. The clamp makes the ends exactly 0 and 1, which the comparisons below rely on to stop
  // the fade.
  currentAlpha = num::clamp(currentAlpha + (needFadeIn ? step : -step), 0.0f, 1.0f);
  if (currentAlpha == 1) needFadeIn = false;
  if (currentAlpha == 0) needFadeOut = false;
  SetUIAlpha(currentAlpha);
}

void NewMsgBase::OnClick() {}

void NewMsgBase::setPlayerInfo(const std::string& id, const std::string& name, int job) {
  PlayerID = id;
  // Name keeps the result of GetBanStringEx, while the label shows what ConstrainPlayerName makes
  // of it.
  Name = Conf::BanConfManager::Instance()->GetBanStringEx(name, true);
  Job = job;
  lblPlayerName->text(SnsGlobal::instance()->ConstrainPlayerName(Name));
  lblJob->text(QuvUIUtility::ConvertJob(job));
}

void NewMsgBase::SetEmpireInfo() {
  // Name and banner are those of the player's own alliance, not taken from the record.
  const GuildInfoData& own = *player().GuildInfo;
  lblEmpireName->text(own.GuildName);
  empireIcon->picture(QuvUIUtility::cBannerPrefix + std::to_string(own.BannerId));
}

void NewMsgBase::UpdateTime() {
  const int passed = serverNow() - TimeStamp;
  // The difference can be negative when the record is ahead of serverNow, hence the absolute
  // value: -3 and 4 both show CT_RIGHTNOW, 5 is converted to text.
  lblTime->text(std::abs(passed) < 5 ? LangMappingKeys::CT_RIGHTNOW()
                                     : QELUtility::ConvertToString(passed));
}

void NewMsgBase::FadeIn() {
  // Just one of the two flags may be set, as onFrame lets needFadeIn win. The fade starts from 0
  // whatever the alpha was.
  needFadeIn = true;
  needFadeOut = false;
  currentAlpha = 0;
}

void NewMsgBase::FadeOut() {
  needFadeOut = true;
  needFadeIn = false;
  currentAlpha = 1;
}

void NewMsgBase::DestoryMessage() {
  // The line fades out and lets go of its record; the component itself stays.
  FadeOut();
  WData = nullptr;
}

void NewMsgBase::SetUIAlpha(float alpha) {
  for (const Ref<Widget>& widget : allWidget) {
    // A widget may have been destroyed since onStart, so each reference is checked.
    if (widget) widget->alpha(alpha);
  }
}

void NewMsgBase::SetLadderIcons(Image* background, Image* levelIcon, int ladderLevel) {
  QuvUIUtility::SetLadderIcons(background, levelIcon, ladderLevel);
}

// The line is as high as its text.
void NewMsgBase::FitText(const Label& label) {
  // The label hangs below the origin, so its y is negative: at -30 with text 40 high the line is
  // 70 high. The touch area then gets its centre at -35 and reaches from 0 down to -70.
  height = std::abs(label.node().localPosition().y) + label.printedSize().y;
  if (auto* const touch = get<BoxCollider>()) {
    touch->size.y = height;
    touch->center.y = -height / 2;
  }
  PlaceBar();
}

void NewMsgBase::TakeHeight() {
  // The reverse of FitText: the touch area sets the height. Without one, height keeps its last
  // value.
  if (const auto* const touch = get<BoxCollider>()) height = touch->size.y;
  PlaceBar();
}

void NewMsgBase::PlaceBar() {
  const Vec3 place = sptBar->node().localPosition();
  // The bar goes to the lower edge, so height must be settled before this call.
  sptBar->node().localPosition({place.x, -height, place.z});
}

DESCRIBE(NewMsgchat, NewMsgBase) { PARTS(lblMessage); }

void NewMsgchat::SetChatMessage(const std::shared_ptr<Scmd11150>& record) {
  WData = record;
  setPlayerInfo(record->c0_player_id, record->c1_player_name, record->c2_player_rank);
  lblMessage->text(record->e_message);
  MessageID = record->d_message_id;
  TimeStamp = record->b_sendTime;
  UpdateTime();
  FitText(*lblMessage);
  FadeIn();
}

DESCRIBE(NewMsgNotify, NewMsgBase) { PARTS(lblMessage); }

void NewMsgNotify::SetNotifyMessage(const std::shared_ptr<Scmd11151>& record) {
  WData = record;
  const ChatLine::Notice notice =
      ChatLine::noticeOf(record->e_op_type, record->i_op_name, record->g_target_name);
  // A notice with job 0 leaves Job as it was. This has to come before setPlayerInfo, which writes
  // Job into the label.
  if (notice.job) Job = notice.job;
  ChatLine::takeJob(notice, record->f_target_id, record->b_sendTime);
  setPlayerInfo(record->f_target_id, record->g_target_name, Job);
  MessageID = record->d_message_id;
  lblMessage->text(notice.text);
  TimeStamp = record->b_sendTime;
  UpdateTime();
  // The height comes from the touch area here, so the length of the notice does not change it.
  TakeHeight();
  FadeIn();
}

DESCRIBE(NewSystemMsgChat, NewMsgBase) { PARTS(lblMessage, ladderBg, ladderLv); }

void NewSystemMsgChat::Show(const std::string& text) {
  for (const Ref<Image>& icon : {ladderBg, ladderLv}) icon->node().active(false);
  // A system line has no sender or time to show. The cast is needed because lblJob is a UILabelEx
  // and the list must have a single element type.
  for (Label* const label : {lblPlayerName.get(), static_cast<Label*>(lblJob.get()), lblTime.get(),
                             lblEmpireName.get()}) {
    label->node().active(false);
  }
  lblMessage->text(text);
  FitText(*lblMessage);
  FadeIn();
}

void NewSystemMsgChat::SetChatMessage(const std::shared_ptr<Scmd31005>& record) {
  constexpr int plain = 1, task = 2;
  WData = record;
  // Type 2 changes the icon, type 1 hides it, and any other type leaves it as it is.
  if (record->a_type == task) empireIcon->picture("BtnTask");
  if (record->a_type == plain) empireIcon->node().active(false);
  Show(record->b_gm_message);
}

void NewSystemMsgChat::SetChatMessage(const std::shared_ptr<Scmd31007>& record) {
  WData = record;
  // The icon is hidden for each record of this kind, without looking at a type.
  empireIcon->node().active(false);
  Show(record->b_gm_message);
}
