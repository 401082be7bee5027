// The looks of one piece of wall. Its sheet holds six directions for each level; the wall building
// chooses the direction by its neighbours. A rune may lie over it, which also lights up when the
// wall is selected or hit.
#pragma once

#include "game/animation/ObjectAnim.h"

class Node;
class SpriteAnimator;
namespace QuvData {
struct WallRuneData;
}

class WallAnim : public ObjectAnim {
 public:
  static constexpr int ccDirs = 6;

  Ref<SpriteAnimator> animRune;      // by direction and level of the rune
  Ref<SpriteAnimator> animAttacked;  // the same, lit up
  Ref<SpriteAnimator> WallObject;

  void SetLevel(int level) override;
  void SetDestory() override;
  void SetInUpdate() override;
  void SetDirect(int dir);
  int CurrrentAnimLevel() const;  // the highest that the sheet has

  void SetWallRuneData(const std::shared_ptr<QuvData::WallRuneData>& rdt);
  void SetRuneDirect();
  void LoadWallRuneRes();
  void ShowWallRune();
  void HideWallRune();
  void PlayAppearAnim();
  void PlayDisappearAnim();
  void PlayWallRuneAnim(bool bReverse);
  void ShowSelectedState();
  void HideSelectedState();
  void SetAttackedState();

 private:
  Ref<Node> mGoWallRune;  // from the bundle
  int currentDir = 0;
  std::shared_ptr<QuvData::WallRuneData> mRuneData;  // none without a rune
  DESCRIBED(WallAnim)
};
