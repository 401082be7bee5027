// Tells the player of a new level on the ladder: a higher one, or a lower one.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class TextureImage;
struct LadderConfgData;
struct LadderConfig;
struct LadderData;
struct UpwardsStateData;

class UpwardsCongratulationViewUI : public Component {
 public:
  std::string texName;
  Ref<TextureImage> texBg;
  Ref<Image> sprLadderIcon;
  Ref<Label> txtUpwardsLv, txtBonusGold, txtBonusFood;

  void Open(const std::shared_ptr<UpwardsStateData>& upData);
  void Refresh();
  void Close();
  void OnConfirmClick();
  void SetGoldAndFood();
  void LoadBackImage() {}

 private:
  std::shared_ptr<LadderData> mLdrData;
  std::shared_ptr<LadderConfgData> mLdrCfg;
  std::shared_ptr<UpwardsStateData> mUpData;
  std::shared_ptr<LadderConfig> mCurCfg;
  DESCRIBED(UpwardsCongratulationViewUI)
};

class UpwardsDemotionViewUI : public Component {
 public:
  std::string texName;
  Ref<TextureImage> texBg;
  Ref<Image> sprLadderIcon;
  Ref<Label> txtUpwardsLv, txtBonusGold, txtBonusFood;

  void Open(const std::shared_ptr<UpwardsStateData>& upData);
  void Refresh();
  void Close();
  void OnConfirmClick();
  void SetGoldAndFood();
  void LoadBackImage() {}

 private:
  std::shared_ptr<LadderData> mLdrData;
  std::shared_ptr<LadderConfgData> mLdrCfg;
  std::shared_ptr<UpwardsStateData> mUpData;
  std::shared_ptr<LadderConfig> mCurCfg;
  DESCRIBED(UpwardsDemotionViewUI)
};
