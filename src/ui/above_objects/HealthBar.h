// An object's hit points, for a while after each hit; those of enemies stay, with the banner of
// their alliance.

// From the game settings.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Image;
class Label;
class Node;
class QELObject;
class Slider;

struct HealthBar_BarConf {
  int show_diff_hp_colors = 0;  // above 0 enemies and buildings have a colour of their own
  DESCRIBED(HealthBar_BarConf)
};

class HealthBar : public QELObjectUI {
 public:
  using BarConf = HealthBar_BarConf;

  static constexpr float SHOW_TIME = 2;  // seconds
  static constexpr Color EnemyColor{1, 0.93f, 0.4f, 1};

  void Init(QELObject* tgt, float yOffset, float totalHP, bool isFriend, bool isBuilding);
  void UpdateHP(int curHP);
  void UpdateHP(int curHp, int totalHp);
  void SetUiOffset(float y) { mYOffset = y; }
  void SetOnceShowTime(float time) { mOnceShowTime = time; }  // instead of SHOW_TIME, once
  void onFrame() override;
  void Clear() override;

 private:
  static BarConf* sBarCnf();  // read once
  void FindSlider();
  void ShowBadge();
  void ShowPetLevel();
  void ShowFigures(int curHp, int totalHp);

  Ref<Slider> mSlider;
  Ref<Image> mEmpireBadge;
  float mTotalHP = 0;
  double lastUpdateHPTime = 0;
  Ref<Node> mBadgeRoot;
  bool mIsFriend = false, mIsBuilding = false;
  Ref<QELObject> mTgt;
  Ref<Label> txtLv;  // of pets
  float mOnceShowTime = 0;
  DESCRIBED(HealthBar)
};
