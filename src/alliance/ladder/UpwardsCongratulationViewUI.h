// Tells the player of a new level on the ladder: a higher one, or a lower one.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class TextureImage;
struct LadderConfig;
struct UpwardsStateData;

// What both show: the level, and what it adds to the loot.
class UpwardsNewLevelViewUI : public Component {
 public:
  std::string texName;
  Ref<TextureImage> texBg;
  Ref<Image> sprLadderIcon;
  Ref<Label> txtUpwardsLv, txtBonusGold, txtBonusFood;

  void Open(const std::shared_ptr<UpwardsStateData>& upData);
  virtual void Refresh();
  void Close();

 protected:
  std::shared_ptr<UpwardsStateData> mUpData;
  std::shared_ptr<LadderConfig> mCurCfg;
  DESCRIBED(UpwardsNewLevelViewUI)
};

class UpwardsCongratulationViewUI : public UpwardsNewLevelViewUI {
 public:
  void Refresh() override;
  void OnConfirmClick();

 private:
  DESCRIBED(UpwardsCongratulationViewUI)
};

class UpwardsDemotionViewUI : public UpwardsNewLevelViewUI {
 public:
  void Refresh() override;
  void OnConfirmClick();

 private:
  DESCRIBED(UpwardsDemotionViewUI)
};
