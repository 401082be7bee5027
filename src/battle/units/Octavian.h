// The hero who lets rocks fall: on a building of his choice from time to time, or, when his row
// says so, where the player taps.
#pragma once

#include "battle/units/Hero.h"
#include "battle/units/KnifeSwing.h"

class Node;
struct ObjectData;
class Routine;
namespace Conf {
struct RockFallUpConf;
}
namespace QuvData {
struct OctavianDecorator;
}
namespace QuvUI {
class ZVRockFall;
}

namespace Pvp {

class Octavian : public Hero {
 public:
  Ref<Node> goAtkCfx, goBullet, goHitCfx;  // templates: swing, rock and its hit

  void InitWithPredefinedData() override;
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void BulletDamage(Vec3 hitPos) override;  // a rock has landed
  void StateSkill() override;
  void PlayMagic(Vec3 position) override;
  void CastAt(Vec3 position) override;
  int MagicTimes() const override;
  int MagicCd() const override { return mMagCd; }
  void SetReplaySkill(int targetUid, const std::vector<int>& hits) override;

  void OnAttackEventReceived(const std::string& aname);
  void PlayAttackAnim();

 private:
  void LoadAttackCfx();
  std::vector<int> FindHitCells();
  std::shared_ptr<Conf::RockFallUpConf> RockRow() const;
  void PrepareRocks();
  void Record(const std::vector<int>& cells);  // of a cast
  void ThrowRocks();
  void ThrowRock(Vec3 p);
  Routine LaterThrowRock(Vec3 p, float delay);

  Ref<QuvUI::ZVRockFall> mRock;
  std::shared_ptr<QuvData::OctavianDecorator> mDctData;
  bool mInMagic = false;  // a rock is in the air
  KnifeSwing mSwing;
  Vec3 mMagHitPos;
  int mMagCd = 0;              // server time of the next cast
  std::vector<int> mRpSkHits;  // cells of a replayed cast
  DESCRIBED(Octavian)
};

}  // namespace Pvp
