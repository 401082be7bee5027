// A red packet that can be opened.
#pragma once

#include "engine/object/Component.h"

class Button;
class Image;
class Label;
class Particles;
class Routine;
class ZVSnsEvent;
struct GetUnionRedPacketEvent_UnionRedPacketRecvData;

class UIPopOpenRedPacket : public Component {
 public:
  using Reply = std::shared_ptr<GetUnionRedPacketEvent_UnionRedPacketRecvData>;

  Ref<Label> txtDesc, txtNickName, txtDiamond;
  Ref<Image> sprDiamond;
  Ref<Button> btnOpen, btnHistory;
  Ref<Particles> particle;

  static Ref<UIPopOpenRedPacket> Open(Node* parent, const Reply& reply);
  void onEnable() override;
  void onDestroy() override;
  void OnOpenClick();
  void OnHistoryClick();
  void OnCloseClick();

 private:
  void Show(const Reply& reply);
  // Can run twice for one popup: after a failed answer and again in onDestroy.
  void StopListening();
  bool OnRedPacketReceived(const std::shared_ptr<ZVSnsEvent>& request);
  // Takes the reply by value: the routine waits after its caller has returned and needs its own
  // hold on the data.
  Routine ShowTakers(Reply reply);

  // What Open was given. The answer to opening is not stored here, so the history button shows
  // this one.
  Reply mData;
  DESCRIBED(UIPopOpenRedPacket)
};
