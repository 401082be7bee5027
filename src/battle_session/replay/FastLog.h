// Greets the player with the attacks of the time away.
#pragma once

#include "engine/object/Component.h"

struct FastBattleLogData;
class Image;
class Label;
class Node;

// One attack.
class FastLogInfo : public Component {
 public:
  Ref<Label> lblLevel, lblPlayerName, lblTime, lblResult;
  Ref<Image> sprNormalIcon, sprWorldIcon;

  void SetFastLogInfo(const FastBattleLogData& data);
  DESCRIBED(FastLogInfo)
};

class FastLog : public Component {
 public:
  // Read once in onWake; a later change makes no new rows.
  int LogNum = 10;  // rows
  Ref<Node> FastLogInfoTemplate;
  Ref<Node> FastLogInfoParent;
  // onEnable shows exactly one of them, by the level of the town center.
  Ref<Node> NormalPanel, WorldPanel;
  Ref<Label> NormalTotalResult, WorldTotalResult, WorldTotalExploitResult;

  void OnClickClose();
  void onWake() override;
  void onEnable() override;
  void onDisable() override;
  void onDestroy() override;

 private:
  // Runs parallel to mInfos: the same index means the same row. The rows are destroyed in
  // onDestroy.
  std::vector<Ref<Node>> mRows;
  std::vector<Ref<FastLogInfo>> mInfos;
  DESCRIBED(FastLog)
};
