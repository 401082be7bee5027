// The ladders by name, each made up of some levels: as a list, and below the player's own level.
#pragma once

#include "engine/object/Component.h"

class Grid;
class Image;
class Label;
class Node;
struct LadderConfgData;
struct LadderConfig;
struct LadderData;

// A ladder, summed up from its levels.
struct UpwardsLadderListViewUI_LadderRefData {
  std::string name, icon_pic;
  int ladder_level = 0;
  int h_entry = 0;          // the lowest
  int number = 0;           // of levels
  int promotion_bonus = 0;  // the highest
  int in_ladder = 0;        // 1: the player is on it
  int has_promotion = 0;    // 1: the player has never been on it
  DESCRIBED(UpwardsLadderListViewUI_LadderRefData)
};

class LadderViewUI : public Component {
 public:
  static constexpr float GapVal = 10;  // each ladder stands higher by this

  Ref<Node> rootData;  // of the texts
  Ref<Node> goSplits, goMore;
  Ref<Image> sprBg, sprLadderIcon;
  Ref<Label> txtName, txtPoint, txtDiamond;

  void Init(const std::shared_ptr<UpwardsLadderListViewUI_LadderRefData>& data, bool created);
  void RefreshUI();

 private:
  std::shared_ptr<UpwardsLadderListViewUI_LadderRefData> mData;
  Vec3 mCachedRootDataPos;
  Vec2 mCachedBgSize;
  DESCRIBED(LadderViewUI)
};

class UpwardsLadderListViewUI : public Component {
 public:
  using LadderRefData = UpwardsLadderListViewUI_LadderRefData;

  Ref<LadderViewUI> pfbLadderUI;
  Ref<Grid> rootViewGrid;

  void Open(const std::shared_ptr<LadderData>& data, const std::shared_ptr<LadderConfgData>& cfg,
            const std::shared_ptr<LadderConfig>& curCfg);
  void InitLadderView();
  void Close();
  void SetLadderViews();
  const std::vector<std::shared_ptr<LadderRefData>>& LadderRefs();
  // None when no level belongs to that ladder.
  std::shared_ptr<LadderRefData> GetLadderRef(int level, int curUpwardsLv, int bestLv) const;

 private:
  std::shared_ptr<LadderData> mData;
  std::shared_ptr<LadderConfgData> mLdrCfg;
  std::shared_ptr<LadderConfig> mCurCfg;
  std::vector<std::shared_ptr<LadderRefData>> mLadderRefs;  // until the player's level changes
  int mLastUpwardsLevel = -1;
  std::vector<Ref<LadderViewUI>> mLadderViews;
  DESCRIBED(UpwardsLadderListViewUI)
};

class UpwardsDetailUI : public Component {
 public:
  struct LadderViewRef {
    Ref<UpwardsLadderListViewUI> rootListVeiw;
    Ref<Image> sprLadderIcon;
    Ref<Label> txtBonusGold, txtBonusFood;
    DESCRIBED(LadderViewRef)
  };

  LadderViewRef ldrViewRef;

  void Open(const std::shared_ptr<LadderData>& data, const std::shared_ptr<LadderConfgData>& cfg,
            const std::shared_ptr<LadderConfig>& curCfg);
  void InitLadderView();
  void Close();
  void SetGoldAndFood();

 private:
  std::shared_ptr<LadderData> mData;
  std::shared_ptr<LadderConfgData> mLdrCfg;
  std::shared_ptr<LadderConfig> mCurCfg;
  std::vector<Ref<LadderViewUI>> mLadderViews;
  DESCRIBED(UpwardsDetailUI)
};
