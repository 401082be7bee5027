// The ladder before its start, and for a player who is not on it.
#pragma once

#include "engine/object/Component.h"

class Label;
class TextureImage;
class UpwardsLadderListViewUI;
struct LadderData;

class UpwardsNotStartViewUI : public Component {
 public:
  Ref<Label> txtStartTime;
  Ref<UpwardsLadderListViewUI> rootLadderView;

  void Open(const std::shared_ptr<LadderData>& data);
  void Close();
  void UpdateLeftTime();

  void onFrame() override;

 private:
  std::shared_ptr<LadderData> mData;
  int mLastCurTime = 0;  // server time
  DESCRIBED(UpwardsNotStartViewUI)
};

class UpwardsNoLadderViewUI : public Component {
 public:
  std::string texName;
  Ref<TextureImage> texBg;
  Ref<Label> txtPropmption;  // why not
  Ref<Label> txtDiamond;

  void Open(const std::shared_ptr<LadderData>& data);
  void Refresh();
  void Close();
  void SetGoldAndFood();
  void LoadBackImage() {}
  void UnloadUnusedImage() {}

 private:
  std::shared_ptr<LadderData> mData;
  DESCRIBED(UpwardsNoLadderViewUI)
};
