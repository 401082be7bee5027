// Invited players, the rewards for them, and the field for the code of another player.
#pragma once

#include "ui/windows/QuvUIBase.h"

class CheckBox;
class Label;
class TextInput;
struct InvitationManager_InvitationData;

class InvitationPanel : public QuvUIBase {
 public:
  using InvitationData = std::shared_ptr<InvitationManager_InvitationData>;

  // How long the refresh button stays blocked after a click.
  static constexpr int FRESH_COUNT = 300;  // seconds
  // Place of the first row, and the distances between columns and between rows.
  static constexpr float LIST_SX = -205, LIST_SY = -140, LIST_W_GAP = 282, LIST_H_GAP = 57;

  Ref<Label> info_myInvitationCode;
  Ref<Node> panelBackground;
  Ref<TextInput> inputSystem;
  Ref<Label> submittedCode;
  Ref<CheckBox> submitButton;
  Ref<Label> submitLabel;
  Ref<Node> pfbPlayer;
  Ref<Label> invitedPlayersLabel, invitedMsg, inviteMsg;
  Ref<CheckBox> btnRefresh;
  Ref<Label> labelRefresh;

  void onStart() override;
  void onFrame() override;
  void updateDisplay();
  void updateInputInfo();
  void updatePlayerList();
  void updateMsgAndBackground();
  void updatePrefabButton(Node* button, const InvitationData& player);
  // Also sets clickEnable, so it has to run before that is read.
  int getNextStep(const InvitationData& player);
  static int getDiamondByStage(int stage);
  void onRefreshBtnClick();
  void refreshPanel();
  void OnUpdateLanguage();
  void updateRefreshCount();
  void OnClickSubmit();
  void onInputSubmit();
  void OnSubmitInvReward(Node* button);
  void hideSubmit();
  void OnInputReturn(int code, int diamonds);

 private:
  // Decides between the input field and the submitted code in updateInputInfo.
  bool hasBeenInvited = false;
  std::vector<InvitationData> invitedPlayerList;
  // The number the next tick will show, not the one on the label.
  int mFreshCount = 0;
  double mNextCount = 0;                                             // real time of the next second
  // Finds the player for a pressed button; rebuilt together with labelList.
  std::vector<std::pair<Ref<Node>, InvitationData>> dataDictionary;  // by button
  // Result of the last getNextStep, valid for that one player only.
  bool clickEnable = false;
  // The rows of the list, kept so that updatePlayerList can destroy them before it builds new
  // ones.
  std::vector<Ref<Node>> labelList;
  DESCRIBED(InvitationPanel)
};
