/*
 * Lists who took how much from a red packet, with its sender, wish, time and count. Open makes the
 * popup, hands it the reply and has Fill write the labels and copy one row for each entry of the
 * history. The player's own share is picked out along the way and shown apart. The reply must be
 * set before Fill, which reads everything from it.
 */
#include "social/alliance_social/UIPopRedPacketDetails.h"

#include "api/alliance/GetUnionRedPacketEvent.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(UIPopRedPacketDetails, Component) {
  PARTS(txtNickname, txtSendDesc, txtSendTime, txtRecvNum, txtDiamonds, sprDiamond, pfbUIRecvPeople,
        peopleGrid);
  HANDLERS(OnCloseClick);
}

Ref<UIPopRedPacketDetails> UIPopRedPacketDetails::Open(Node* parent, const Reply& reply) {
  const auto popup =
      QuvUIUtility::CreateInstance(PrefabAssets::Instance()->pfbPopRedPacketDetails.get(), parent);
  popup->mData = reply;
  popup->node().active(true);
  popup->Fill();
  return popup;
}

// A text of the tables, or the plain one where they have none.
static std::string told(const char* key, const std::vector<text::Argument>& values,
                        const std::string& plain) {
  // An empty result counts as no entry, and the plain text stands in; for a packet with 7 of 10
  // that is 7/10.
  const std::string format = LangMappingKeys::GetString(key);
  return format.empty() ? plain : text::format(format, values);
}

void UIPopRedPacketDetails::Fill() {
  const auto& packet = mData->redpack;
  txtNickname->text(told("RP_SenderTitle01", {packet.owner_nickname}, packet.owner_nickname));
  txtSendDesc->text(packet.desc);
  txtRecvNum->text(told("RP_PacketNumber", {packet.current_num, packet.max_num},
                        fmt::format("{}/{}", packet.current_num, packet.max_num)));
  txtSendTime->text(QELUtility::ConvertUnixTimestamp(packet.send_ts));
  // Stays 0 if the player is not in the history. If he were in it more than once, the last entry
  // would count, as shares are not added up.
  int own = 0;
  // The pattern lies in the same parent as its copies, so it is hidden before they are laid out;
  // each copy is switched on by itself.
  pfbUIRecvPeople->active(false);
  for (const auto& taker : mData->history) {
    if (text::equalsIgnoringCase(taker.uid, player().GUID)) {
      own = taker.num;
    }
    Node* const row = Node::instantiate(pfbUIRecvPeople.get(), pfbUIRecvPeople->parent());
    QuvUIUtility::SetLabel(row, "txtName", taker.nickname);
    QuvUIUtility::SetLabel(row, "txtNum", std::to_string(taker.num));
    row->active(true);
  }
  // Comes after the loop, when all rows are there to be placed.
  peopleGrid->layout();
  txtDiamonds->text(std::to_string(own));
  const Vec3 place = sprDiamond->node().localPosition();
  // The number sets where the icon goes, so its text is written first; y and z stay as they were.
  sprDiamond->node().localPosition(
      {QuvUIUtility::GetWidgetRightPos(txtDiamonds.get()), place.y, place.z});
}

void UIPopRedPacketDetails::OnCloseClick() {
  node().active(false);
  node().destroy();
}
