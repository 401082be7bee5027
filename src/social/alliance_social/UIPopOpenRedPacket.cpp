/*
 * Shows a red packet and lets the player open it. Open makes the popup from its prefab and Show
 * picks the buttons by the code of the reply. A click on the open button sends a request; the
 * answer comes back through the ZVSnsProxy listener, which books the gems and shows the gain. Two
 * seconds later the list of takers replaces the popup. The listener is added on enabling and
 * removed after a failed answer or on destruction.
 */
#include "social/alliance_social/UIPopOpenRedPacket.h"

#include "api/alliance/GetUnionRedPacketEvent.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "social/alliance_social/UIPopRedPacketDetails.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(UIPopOpenRedPacket, Component) {
  PARTS(txtDesc, txtNickName, txtDiamond, sprDiamond, btnOpen, btnHistory, particle);
  HANDLERS(OnOpenClick, OnHistoryClick, OnCloseClick);
}

Ref<UIPopOpenRedPacket> UIPopOpenRedPacket::Open(Node* parent, const Reply& reply) {
  const auto popup =
      QuvUIUtility::CreateInstance(PrefabAssets::Instance()->pfbPopOpenRedPacket.get(), parent);
  popup->node().active(true);
  popup->Show(reply);
  return popup;
}

// The first listener: the bag then knows that the reply has been shown.
void UIPopOpenRedPacket::onEnable() {
  ZVSnsProxy::Instance()->addListener({this, &UIPopOpenRedPacket::OnRedPacketReceived}, true);
}

void UIPopOpenRedPacket::onDestroy() { StopListening(); }

void UIPopOpenRedPacket::StopListening() {
  // Asks first whether the proxy exists, so that destroying the popup does not call Instance when
  // there is none.
  if (!ZVSnsProxy::IsCreated()) return;
  ZVSnsProxy::Instance()->removeListener({this, &UIPopOpenRedPacket::OnRedPacketReceived});
}

void UIPopOpenRedPacket::Show(const Reply& reply) {
  constexpr int empty = -11;
  mData = reply;
  // Code 0 offers opening and -11 offers the history; with another code neither button is shown
  // and the text is the wish of the sender.
  btnOpen->node().active(reply->code == 0);
  btnHistory->node().active(reply->code == empty);
  // The amount is not known before the answer, so its whole row stays hidden until then.
  txtDiamond->node().parent()->active(false);
  txtNickName->text(reply->redpack.owner_nickname);
  txtDesc->text(reply->code == empty ? GetUnionRedPacketEvent::GetError(empty)
                                     : reply->redpack.desc);
  if (particle) particle->stop();
}

void UIPopOpenRedPacket::OnOpenClick() {
  SnsGameManager::instance()->SendGetUnionRedPacket(mData->redpack.redpack_id);
}

bool UIPopOpenRedPacket::OnRedPacketReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto taken = std::dynamic_pointer_cast<GetUnionRedPacketEvent>(request);
  // Other events pass through this listener too and are left as they are.
  if (!taken) return true;
  taken->IsDone = true;
  btnOpen->node().active(false);
  const Reply reply = taken->Data();
  if (reply->code != 0) {
    txtDesc->text(GetUnionRedPacketEvent::GetError(reply->code));
    StopListening();
    return true;
  }
  if (particle) particle->play();
  PlayerData& player = ::player();
  txtDiamond->node().parent()->active(true);
  // The answer carries the new total, not the gain. With 120 gems before and 150 in the answer,
  // the label shows 30; the old total must be read before InitGem.
  const int before = player.GetGem();
  player.InitGem(reply->gem);
  txtDiamond->text(std::to_string(player.GetGem() - before));
  const Vec3 place = sprDiamond->node().localPosition();
  // The icon follows the right edge of the number, so it is moved after the text has been set.
  sprDiamond->node().localPosition(
      {QuvUIUtility::GetWidgetRightPos(txtDiamond.get()), place.y, place.z});
  run(ShowTakers(reply));
  return true;
}

Routine UIPopOpenRedPacket::ShowTakers(Reply reply) {
  co_await seconds(2);
  // The list hangs on the parent of this popup, so it stays when the popup is destroyed next.
  UIPopRedPacketDetails::Open(node().parent(), reply);
  OnCloseClick();
}

void UIPopOpenRedPacket::OnHistoryClick() {
  UIPopRedPacketDetails::Open(node().parent(), mData);
  OnCloseClick();
}

void UIPopOpenRedPacket::OnCloseClick() {
  node().active(false);
  node().destroy();
}
