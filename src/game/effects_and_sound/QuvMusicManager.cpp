/*
 * Plays one looping music track and many short sounds through sound sources that it adds to its
 * node. onWake fills both dictionaries with records that have no clip yet; the clip is loaded when
 * a track or sound is first played. Requests by object go through GetSeName, which finds a name in
 * confs, and then to PlaySE, which checks volume, name and time limit before it uses the next
 * source in the ring.
 */
#include "game/effects_and_sound/QuvMusicManager.h"

#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/sound/SoundClip.h"
#include "engine/sound/SoundSource.h"
#include "engine/store/Resources.h"
#include "engine/time/Clock.h"
#include "engine/widgets/UiCamera.h"
#include "game/player/SaveDataManager.h"

DESCRIBE_ENUM(BGMIndex) { MEMBERS(BGM_BUILD, BGM_WAR); }

DESCRIBE(QuvMusicManager, Component) { PARTS(seLimit, CSeRoot, SeNamesEx, seSlotMax, confs); }

Ref<QuvMusicManager> QuvMusicManager::instance() {
  if (!*live<QuvMusicManager>) {
    ZVTools::ZVGdb::L("MusicManager is singleton, please add the script to a gameobjec.");
  }
  return *live<QuvMusicManager>;
}

void QuvMusicManager::onWake() {
  if (*live<QuvMusicManager>) {
    ZVTools::ZVGdb::L("MusicManager is singleton, please add the script only once!");
    return;
  }
  *live<QuvMusicManager> = this;
  bgmSource = add<SoundSource>();
  // Only names listed here can be played later; PlaySE reports others as missing. A name without
  // an entry in seLimit keeps a limit of 0.
  for (const std::string& name : SeNamesEx) {
    const auto limit = std::find_if(seLimit.begin(), seLimit.end(),
                                    [&](const SELimit& one) { return one.SEName == name; });
    seDict[name] = std::make_shared<SEData>();
    if (limit != seLimit.end()) seDict[name]->LimitTime = limit->LimitTime;
  }
  for (const char* name : bgmNames) bgmDict[name] = std::make_shared<SEData>();
  for (int i = 0; i < seSlotMax; ++i) seSource.emplace_back(add<SoundSource>());
  // Comes after the sources are made, because both setters write to them.
  if (const SaveDataManager* saved = SaveDataManager::instance()) {
    SetSEValume(saved->configData()->seVolume);
    SetMusicValume(saved->configData()->musicVolume);
  }
  UiCamera::clicks() += {this, &QuvMusicManager::PlayClickSE};
}

void QuvMusicManager::onDestroy() {
  for (const Ref<SoundSource>& source : seSource) {
    if (source) source->destroy();
  }
  seSource.clear();
}

void QuvMusicManager::PlayBGM(BGMIndex index) {
  const std::string name = bgmNames.at(index);
  const auto track = bgmDict.get(name);
  if (track && !track->clip) track->clip = Resources::load<SoundClip>("Music/BGM/" + name);
  // The track is passed on even without a clip, so it still becomes the last one asked for.
  if (track && !track->clip) Miss(name);
  PlayBGM(track);
}

void QuvMusicManager::PlayBGM(const std::shared_ptr<SEData>& track) {
  if (!track) return;
  // Remembered before the volume is checked, so that music asked for in silence starts once
  // SetMusicValume raises the volume.
  mLastBgm = track;
  if (bgmSource->volume() <= cMinVolume) return;
  bgmSource->clip = track->clip;
  bgmSource->loop = true;
  bgmSource->play();
}

void QuvMusicManager::StopBGM() { bgmSource->stop(); }

void QuvMusicManager::ResumeBGM() {
  if (!bgmSource || bgmSource->volume() <= cMinVolume) return;
  bgmSource->loop = true;
  bgmSource->play();
}

// Above the threshold this starts the last track through PlayBGM, also after StopBGM, which does
// not forget it.
void QuvMusicManager::SetMusicValume(float volume) {
  bgmSource->volume(volume);
  if (volume <= cMinVolume) {
    bgmSource->stop();
  } else {
    PlayBGM(mLastBgm);
  }
}

void QuvMusicManager::SetSEValume(float volume) {
  SoundSource::effectVolume(volume);
  for (const Ref<SoundSource>& source : seSource) source->volume(volume);
}

void QuvMusicManager::PlaySE(const std::string& name) {
  // An empty name is how GetSeName says that there is no sound, so it passes without a log line.
  if (SoundSource::effectVolume() <= cMinVolume || name.empty()) return;
  const auto sound = seDict.get(name);
  if (!sound) return Miss(name);
  if (seSource.empty()) return;
  if (!sound->clip) sound->clip = Resources::load<SoundClip>(CSeRoot + name);
  if (!sound->clip) Miss(name);
  const double now = Clock::realNow();  // else a fast replay rattles
  // With a limit of 0.1, a sound played at 5.00 is held back at 5.05 and heard again at 5.20. A
  // held request leaves Time alone, so steady requests cannot silence a sound for good.
  if (sound->LimitTime <= 0 || now - sound->Time > sound->LimitTime) {
    sound->Time = now;
    if (sound->clip) seSource[curSeSlot]->playOnce(sound->clip);
  }
  // Moves on even when the sound was held back. With ten sources, slot 9 is followed by slot 0.
  curSeSlot = (curSeSlot + 1) % static_cast<int>(seSource.size());
}

void QuvMusicManager::Miss(const std::string& name) {
  if (missing_.insert(name).second) Log::warning("the sound {} is missing", name);
}

void QuvMusicManager::PlayBirdSE() {
  if (Random::part() < 0.6f) PlaySE("04-Bird");
}

std::string QuvMusicManager::GetSeName(int objectID, SeType type) const {
  const MusicConf* conf = GetSeConf(objectID, type);
  // An object without an entry of its own falls back to the one for ID_None with the same type.
  if (!conf) conf = GetSeConf(ID_None, type);
  return conf ? conf->sename : "";
}

// The first match wins. The pointer leads into confs, so it must not be kept across AddConf, which
// may move the entries.
const QuvMusicManager::MusicConf* QuvMusicManager::GetSeConf(int objectID, SeType type) const {
  for (const MusicConf& conf : confs) {
    if (conf.oid == objectID && conf.sType == type) return &conf;
  }
  return nullptr;
}

void QuvMusicManager::AddConf(int objectID, SeType type, const std::string& name) {
  // Compares the exact id: an entry for ID_None does not stop one for a certain object.
  if (!GetSeConf(objectID, type)) confs.push_back({QELObjectID(objectID), type, name});
}

DESCRIBE_ENUM(QuvMusicManager::SeType) {
  MEMBERS(None, Put, Attack, Dead, ShootHit, FightHit, ShootFire, Skill, SelAndPut);
}

DESCRIBE(QuvMusicManager::MusicConf) { FIELDS(oid, sType, sename); }
