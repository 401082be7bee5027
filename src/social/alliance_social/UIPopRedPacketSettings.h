// Packs a red packet: items that are worth diamonds, a wish, and among how many it is shared.
#pragma once

#include "engine/object/Component.h"

class Button;
class Image;
class Label;
class TextInput;
struct SendUnionRedPacketEvent_RedPacketSendData;

namespace Conf {
struct RedPacket;
}  // namespace Conf

// A number with a button on either side, shown as number/total. It has virtual functions, so kinds
// of pickers can draw more than the number.
struct UIPopRedPacketSettings_UINumberRef {
  // Holds the whole picker, so that hiding it hides the buttons and the text too.
  Ref<Node> goRoot;
  Ref<Label> txtLeft;
  Ref<Button> btnLeft, btnRight;

  virtual ~UIPopRedPacketSettings_UINumberRef() = default;
  // The number should lie between min and total; it is taken as given, and the limits are checked
  // only on clicks.
  void Init(const Component& owner, int min, int number, int total,
            const Delegate<void(int)>& changed);
  virtual void Refresh();
  void OnLeftClick();
  void OnRightClick();

 protected:
  // Told the number after each click, also when a limit kept it unchanged.
  Delegate<void(int)> mDlg;
  int mMin = 0, mNum = 0, mTotal = 0;
  DESCRIBED(UIPopRedPacketSettings_UINumberRef)
};

// Adds nothing to the number; it sets among how many the packet is shared.
struct UIPopRedPacketSettings_UIPeopleSettingRef : UIPopRedPacketSettings_UINumberRef {
  DESCRIBED(UIPopRedPacketSettings_UIPeopleSettingRef)
};

struct UIPopRedPacketSettings_UIRedPacketRef : UIPopRedPacketSettings_UINumberRef {
  Ref<Image> icon;

  std::string sprite;  // of the item

  void Refresh() override;
  DESCRIBED(UIPopRedPacketSettings_UIRedPacketRef)
};

class UIPopRedPacketSettings : public Component {
 public:
  using UINumberRef = UIPopRedPacketSettings_UINumberRef;
  using UIPeopleSettingRef = UIPopRedPacketSettings_UIPeopleSettingRef;
  using UIRedPacketRef = UIPopRedPacketSettings_UIRedPacketRef;
  using SendData = std::shared_ptr<SendUnionRedPacketEvent_RedPacketSendData>;
  using SendDlg = Delegate<void(const SendData&)>;

  UIPeopleSettingRef uiPeopleRef;
  // One slot for each item that can be shown; the slots come with the popup and none are added in
  // the code.
  std::vector<UIRedPacketRef> uiRedPackets;
  Ref<Label> txtDiamondNum;
  Ref<Image> sprDiamond;
  Ref<TextInput> txtDesc;

  static Ref<UIPopRedPacketSettings> Open(Node* parent, const SendDlg& callback);
  // For one player, given by uid, instead of a number of people.
  static Ref<UIPopRedPacketSettings> OpenPersonal(Node* parent, const SendDlg& callback,
                                                  const std::string& uid);
  // Makes the data anew, so it must run before InitPersonal and before any click.
  void Init(const SendDlg& callback);
  void InitPersonal(const std::string& uid);
  void OnSendClick();
  void OnCloseClick();

 private:
  void ShowDiamonds();

  // Written by the pickers as the player clicks, and handed as it is to the callback.
  SendData mSettingData;
  std::vector<std::shared_ptr<Conf::RedPacket>> mOwned;  // in the order of the data
  SendDlg mDlg;
  DESCRIBED(UIPopRedPacketSettings)
};
