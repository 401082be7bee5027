// With which horn the player speaks, and in which colour his name is written.
#pragma once

#include "social/broadcast/AUiPop.h"

// Declares the chooser of horns and the dialog with the player's counts and name colour. The
// chooser keeps the shared player data, while the dialog is given it with each call.
class Image;
class Label;
class Node;
class UILabelEx;
class UIMsgSelector;
// Naming the underlying type lets the enum be passed by value here without its header; it has to
// match the definition.
enum UIMsgSelector_GlobalMsgType : int;
struct PlayerMsgData;

class UIMsgSettings : public AUiPop {
 public:
  // What each one chooses is decided by its own msgType, not by the name of the field.
  Ref<UIMsgSelector> commonSelector, empireSelector, colorfulSelector, dynamicSelector;
  Ref<UILabelEx> txtType;
  Ref<Label> txtLeftTimes;

  static Ref<UIMsgSettings> Instance();
  void onWake() override;
  void initPlayerData(const std::shared_ptr<PlayerMsgData>& data);
  void initMsgEvents(const Delegate<void(UIMsgSelector*)>& handler);
  void openWithType(UIMsgSelector_GlobalMsgType kind);
  void refreshUI();
  void OnUpdateLanguage();

 private:
  std::vector<Ref<UIMsgSelector>> Selectors() const;

  // The bar's own object, not a copy, so its changes need just a refreshUI. Empty until
  // initPlayerData.
  std::shared_ptr<PlayerMsgData> mPlayerData;
  DESCRIBED(UIMsgSettings)
};

class UIPlayerMsgSettings : public AUiPop {
 public:
  // Must be set before a box is clicked; the bar does so in its onStart.
  Delegate<void(int index)> evtColorChanged;
  Ref<Node> rootColorSetting;
  Ref<Label> txtPlayerName;
  Ref<Node> btnChangedColor;
  Ref<Label> txtCommonBugles, txtEmpireBugles, txtColorfulBugles, txtDynamicBugles;
  // The order matters, since a box's place is the colour index that is stored and sent.
  std::vector<Ref<Image>> colorBoxes;

  static Ref<UIPlayerMsgSettings> Instance();
  void onWake() override;
  void onStart() override;
  void close() override;
  void openWithPlayerData(const std::shared_ptr<PlayerMsgData>& data);
  void refreshUI(const PlayerMsgData& data);
  void onOpenColorClick();
  void onColorBoxClick(Node* box);
  void onColorBack();
  void onClosePlayerDialog();
  DESCRIBED(UIPlayerMsgSettings)
};
