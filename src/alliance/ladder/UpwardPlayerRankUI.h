// A player on the ladder's leaderboard.
#pragma once

#include "ui/lists/ScrollItem.h"

class Image;
class Label;
struct LadderRankData;

class UpwardPlayerRankUI : public ZVTools::ScrollItem {
 public:
  // The rank itself is the index, so the length of the array sets the last rank with a medal.
  static constexpr const char* MedalSprites[] = {"empty", "IconMedal1", "IconMedal2",
                                                 "IconMedal3"};  // by rank

  Color selfBackColor = Color::white();  // of the player's own row
  Ref<Image> spriteBg, spriteMedal;
  Ref<Label> txtRank;
  // SetFloatingRank picks by index, so the order matters; a mark beyond the end is left out.
  std::vector<Ref<Image>> spriteFloatings;  // better, worse, the same
  Ref<Label> txtFloating;
  Ref<Label> txtPlayerLv, txtNickName;
  Ref<Image> empireflag;
  Ref<Label> txtEmpireName, txtAttackWins, txtDefenseWins, txtPoint;

  using ZVTools::ScrollItem::Init;
  // The using line keeps the Init methods of the base callable, which this one would hide.
  void Init(const std::shared_ptr<LadderRankData>& data);
  virtual void RefreshUI();
  void SetMedal();
  void SetRanks();
  void SetFloatingRank();
  void SetEmpires();
  void AttackAndDefense();
  void HideFloatingSprites();
  void OnClick();
  void OnDrag();

 protected:
  // Null until Init. RefreshUI checks it before it calls the Set methods, which don't.
  std::shared_ptr<LadderRankData> mData;
  DESCRIBED(UpwardPlayerRankUI)
};
