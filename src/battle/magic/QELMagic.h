// The base of spells: a spell stands on the battlefield for a while, works in pulses on the fixed
// steps and removes itself. Its hits go through its attack component. One more spell needs
//   its number in game/objects/QELObjectID, after the last one,
//   its class, derived from this one, and its template in assets/templates/Magic: both are called
//   MagicHeal if its number is TMID_MagicHeal (TMID_MagicFroze.json is the look of the place),
//   its rows in config/units/MagicBaseConf, and in MagicConfManager the member, its field and mark,
//   whom it reaches, in game/scenes/SceneManager_Targets.cpp: GetAreaAttackTargetList,
//   the values that players read, in base_ui/research/SpellEffects.cpp,
//   its name, ui/windows/QuvUIUtility_Names.cpp, and its texts SN_... and INTRO_TMID_... in each
//   assets/data/BuiltInStrings*.txt; SN_... also in l10n/TextKeys.inc,
//   its picture, which follows the words of its name, in game/stand_ins/StandInSymbols.cpp,
//   the end of the loop in tutorial/QelTutorialManager.cpp: InitArmyLevels,
//   and if it remembers earlier casts, its ResetData in
//   battle_session/scenes/HighLimitSceneManger.cpp: Enter.
// The server has its prices and levels in the table cnf_client_magics, its place in the shop in
// cnf_client_shopitems, and the level at which players begin in backend/data/new_player.json.
#pragma once

#include "game/objects/QELObject.h"

class ClipPlayer;
struct MapPos;
class Node;
struct ObjectData;
enum Targets : int;
class Particles;

class QELMagic : public QELObject {
 public:
  void onWake() override;
  void onDestroy() override;
  void InitWithPredefinedData() override;
  using QELObject::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;  // nobody goes there

 protected:
  // What the attack component does with a hit.
  void SetHits(Targets targets, float reach, float radius, float interval);
  void SetDamage(int damage, int most);  // the second at the highest level
  void ScaleRange(float radius);         // of the marker on the ground
  void playRangeAnima();
  void SelfDestory();  // and tells the attack scene
  void ClearParticleEffects();

  int mTrainingTime = 0;  // seconds
  float mEffectRange = 0;
  float mEffectInterval = 0;  // seconds between pulses
  float mEffectTimes = 0;     // pulses
  std::vector<Ref<ClipPlayer>> rangeAnims;
  Ref<Node> mHealEffect;
  Ref<Particles> mHealEffectPS;
  DESCRIBED(QELMagic)
};
