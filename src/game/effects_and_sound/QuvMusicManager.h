// The music of the scene, and the sounds of units, buildings and effects. Objects ask for a sound
// by their kind and what they do; a table names it.
#pragma once

#include "engine/object/Component.h"
#include "game/effects_and_sound/SEData.h"
#include "game/objects/QELObjectID.h"

class SoundSource;

enum BGMIndex : int { BGM_BUILD = 0, BGM_WAR = 1 };

class QuvMusicManager : public Component {
 public:
  enum class SeType : int {
    None = 0,
    Put = 1,
    Attack = 2,
    Dead = 3,
    ShootHit = 4,
    FightHit = 5,
    ShootFire = 6,
    Skill = 7,
    SelAndPut = 8
  };
  struct MusicConf {
    QELObjectID oid = ID_None;  // none: any object
    SeType sType = SeType::None;
    std::string sename;
    DESCRIBED(MusicConf)
  };

  static constexpr std::array<const char*, 2> bgmNames = {"BuildBGM", "WarBGM"};  // by BGMIndex
  static constexpr float cMinVolume = 0.001f;  // below it there is silence

  Array<SELimit> seLimit;
  std::string CSeRoot = "Music/SE/";
  Array<std::string> SeNamesEx;  // all sounds that there are
  int seSlotMax = 10;            // sounds at the same time, not counting those that overlap
  std::vector<MusicConf> confs;

  static Ref<QuvMusicManager> instance();  // none without a log line

  void onWake() override;
  void onDestroy() override;

  void PlayBGM(BGMIndex index);
  void PlayBGM(const std::shared_ptr<SEData>& track);
  void StopBGM();
  void ResumeBGM();
  void SetMusicValume(float volume);
  void SetSEValume(float volume);

  void PlaySE(const std::string& name);
  void PlayPutSE(int objectID) { PlaySE(GetSeName(objectID, SeType::Put)); }
  void PlayAttackSE(int objectID) { PlaySE(GetSeName(objectID, SeType::Attack)); }
  void PlayDeadSE(int objectID) { PlaySE(GetSeName(objectID, SeType::Dead)); }
  void PlayShootHitSE(int objectID) { PlaySE(GetSeName(objectID, SeType::ShootHit)); }
  void PlayFightHitSE(int objectID) { PlaySE(GetSeName(objectID, SeType::FightHit)); }
  void PlayShootFireSE(int objectID) { PlaySE(GetSeName(objectID, SeType::ShootFire)); }
  void PlaySkillSE(int objectID) { PlaySE(GetSeName(objectID, SeType::Skill)); }
  void SelectAndPutSE(int objectID) { PlaySE(GetSeName(objectID, SeType::SelAndPut)); }
  void PlayBirdSE();  // now and then
  void PlaySeaSE() { PlaySE("06-Sea"); }
  void PlayClickSE() { PlaySE("Buttons/Click"); }
  void PlayGiftSE() { PlaySE("104-ObtainGift"); }
  void PlayGlassBroken() { PlaySE("112-GlassBroken"); }
  void PlayLightingPreSE() { PlaySE("109-LightingPre"); }
  void PlayLightingAttack(bool isFinalHit) {
    PlaySE(isFinalHit ? "110-LightingAttackLong" : "111-LightingAttackShort");
  }

  std::string GetSeName(int objectID, SeType type) const;  // empty for silence
  const MusicConf* GetSeConf(int objectID, SeType type) const;
  void AddConf(int objectID, SeType type, const std::string& name);  // unless there is one
  std::shared_ptr<SEData> GetSfx(const std::string& name) const { return seDict.get(name); }

 private:
  void Miss(const std::string& name);  // says so, once for each name

  std::vector<Ref<SoundSource>> seSource;  // used in turn
  int curSeSlot = 0;
  Ref<SoundSource> bgmSource;
  Dictionary<std::string, std::shared_ptr<SEData>> seDict, bgmDict;
  std::shared_ptr<SEData> mLastBgm;  // also while there is silence
  std::set<std::string> missing_;
  DESCRIBED(QuvMusicManager)
};
