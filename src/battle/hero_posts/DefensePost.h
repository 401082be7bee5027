// A building at which one hero stands guard, wherever the base is shown. It makes the hero, tells
// it where to stand, and shows how far Hercules throws.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "game/buildings/QELBuilding.h"

struct DefensePostData;
class Hero;
struct HeroData;
struct ObjectData;
class Sprite2D;

class DefensePost : public QELBuilding, public Gof::IQelObserver {
 public:
  void onWake() override;
  void InitWithPredefinedData() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;
  void StateSeek() override;
  void onStart() override;
  void Reset() override;
  void Build(const MapPos& leftTop) override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  void Select() override;
  void UnSelect() override;
  void CompleteMove() override;
  void ReplacedBuildPosition() override;
  void Aimed() override {}
  QELBuilding::OperateList OperateCodes() override;
  using QELBuilding::OnDataChanged;
  void OnDataChanged() override;  // of its record
  void onStep() override;

  void CreateHero();
  void AttachDefensePostData();
  void SetAttackRange();
  void StateAttack();
  MapPos GetHeroPosition();  // cells for units
  MapPos birthPoint() const;
  void SetDefenseIcon();
  void CheckDefensePostHero();  // lets go who has found another place
  void LetGo(int hero);         // if he guards this post
  int PostHeroId() const;

  // Shows the marker under a hero's place; its ring plays the clip, if there is one.
  static void ShowMarker(const Ref<Node>& marker, const char* clip);

 private:
  void UpdateMovePosList();
  void CallHero();
  std::shared_ptr<HeroData> RecordOfHero() const;  // of the base's owner; may be none

  std::shared_ptr<DefensePostData> mData;
  Ref<Hero> mHero;
  std::vector<MapPos> mHeroPosList;  // where the hero may stand
  float mAttackRange = 1, mSkillRange = 1;
  Ref<Sprite2D> mSprDefenseIcon;
  DESCRIBED(DefensePost)
};
