/*
 * Shows one broadcast with its sender, alliance and age. setGlobalMessage fills the labels and
 * starts the clock that onFrame reads; calculateHeight must come after it, since Fit measures the
 * printed text. Clicks and drags leave through delegates that carry the widget itself.
 */
#include "social/legacy_chat/MsgGlobal.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd10000.h"
#include "social/broadcast/GlobalMessageAsset.h"
#include "ui/texts_and_pictures/UIColorfulEffect.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(MsgGlobal, Component) {
  PARTS(lblLv, lblVip, lblName, lblEmpire, lblMessage, lblTime, sprEmpire, headSplitLine);
  HANDLERS(OnClick, OnDrag);
}

void MsgGlobal::onFrame() {
  const int passed = num::toInt(static_cast<float>(Clock::realNow()) - initTime);
  // The label is written once per new second; mLastSeconds starts at -1, so second 0 is written
  // too.
  if (std::exchange(mLastSeconds, passed) != passed) lblTime->text(fmt::format("{}s", passed));
}

// Ids of alliances are long; shorter texts stand for none.
bool MsgGlobal::HasAlliance() const { return msgData && msgData->g_guild_id.size() > 15; }

void MsgGlobal::setGlobalMessage(const std::shared_ptr<protocol::s2c::Scmd31001>& broadcast) {
  // Stored first, because HasAlliance reads it below.
  msgData = broadcast;
  initTime = static_cast<float>(Clock::realNow());
  lblLv->text(
      text::format(LangMappingKeys::IET_PRE_LV(), {QELUtility::PlayerExp2Level(broadcast->b_exp)}));
  lblVip->text(text::format(LangMappingKeys::IET_PRE_VIP(), {int(broadcast->c_vip)}));
  lblName->text(broadcast->e_name);
  // At a level of 0 the name keeps whatever colour the label already has.
  if (broadcast->c_vip > 0) {
    lblName->color =
        GlobalMessageHelper::Instance()->GlobalMessageDefs()->NameColor(broadcast->f_color_id);
  }
  lblEmpire->node().active(HasAlliance());
  sprEmpire->node().active(HasAlliance());
  lblEmpire->text(broadcast->h_guild_name);
  sprEmpire->picture(QuvUIUtility::cBannerPrefix + std::to_string(broadcast->i0_guild_flag));
  lblMessage->text(broadcast->j_message);
}

void MsgGlobal::OnClick() { evtMsgGlobalSelected(this); }

void MsgGlobal::OnDrag(Vec2 /*delta*/) { evtMsgDragging(this); }

// Takes the distance downward as a positive number and leaves x and z as they are.
static void lower(Node& node, float y) {
  const Vec3 place = node.localPosition();
  node.localPosition({place.x, -y, place.z});
}

float MsgGlobal::Fit(float extra) {
  // A split line at -30, text 50 high and an extra of 10 put the age at -90; an age label 20 high
  // then makes msgHeight 110.
  const float text = -headSplitLine->localPosition().y + lblMessage->printedSize().y + extra;
  lower(lblTime->node(), text);
  msgHeight = text + lblTime->printedSize().y;
  if (auto* const touch = get<BoxCollider>()) {
    touch->size.y = msgHeight;
    touch->center.y = -msgHeight / 2;
  }
  return msgHeight;
}

DESCRIBE(MsgColorful, MsgGlobal) { PARTS(mColorful); }

void MsgColorful::onStart() {
  // An effect assigned beforehand is kept; otherwise one is found or added on this node.
  if (!mColorful) mColorful = node().getOrAdd<UIColorfulLabel>();
  mColorful->mLabel = lblMessage;
}

float MsgColorful::calculateHeight() { return Fit(0); }

DESCRIBE(MsgCommon, MsgGlobal) {}

float MsgCommon::calculateHeight() { return Fit(0); }

DESCRIBE(MsgDynamic, MsgGlobal) {}

float MsgDynamic::calculateHeight() { return Fit(0); }

DESCRIBE(MsgEmpire, MsgGlobal) {
  PARTS(btnJoin, extraHigh);
  HANDLERS(onJoinClick);
}

float MsgEmpire::calculateHeight() {
  const float height = Fit(extraHigh);
  // Fit has just moved the age label, so the button can take the same height; the minus undoes the
  // sign that lower adds.
  lower(btnJoin->node(), -lblTime->node().localPosition().y);
  return height;
}

void MsgEmpire::onJoinClick() { evtOnJoinClick(this); }
