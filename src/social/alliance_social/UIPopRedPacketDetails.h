// Who took how much out of a red packet.
#pragma once

#include "engine/object/Component.h"

class Grid;
class Image;
class Label;
struct GetUnionRedPacketEvent_UnionRedPacketRecvData;

class UIPopRedPacketDetails : public Component {
 public:
  using Reply = std::shared_ptr<GetUnionRedPacketEvent_UnionRedPacketRecvData>;

  Ref<Label> txtNickname, txtSendDesc, txtSendTime, txtRecvNum, txtDiamonds;
  Ref<Image> sprDiamond;
  // The pattern for the rows, itself kept inactive; its copies go under the same parent.
  Ref<Node> pfbUIRecvPeople;
  Ref<Grid> peopleGrid;

  static Ref<UIPopRedPacketDetails> Open(Node* parent, const Reply& reply);
  void OnCloseClick();

 private:
  void Fill();

  // Shared with the caller of Open, and only read here.
  Reply mData;
  DESCRIBED(UIPopRedPacketDetails)
};
