/*
 * Describes the music manager, its MusicConf record and two enums, and gives the methods bodies of
 * NOT_BUILT() alone. Music can be asked for by BGMIndex or by an SEData track, while sounds are
 * looked up by an object's number together with a SeType.
 */
#include "game/QuvMusicManager.h"

// The list repeats the enumerators of the header, so a new one belongs in both places.
DESCRIBE_ENUM(BGMIndex) { MEMBERS(BGM_BUILD, BGM_WAR); }

DESCRIBE(QuvMusicManager, Component) { PARTS(seLimit, CSeRoot, SeNamesEx, seSlotMax, confs); }

Ref<QuvMusicManager> QuvMusicManager::instance() { NOT_BUILT(); }

void QuvMusicManager::onWake() { NOT_BUILT(); }

void QuvMusicManager::onDestroy() { NOT_BUILT(); }

void QuvMusicManager::PlayBGM(BGMIndex /*index*/) { NOT_BUILT(); }

void QuvMusicManager::PlayBGM(const std::shared_ptr<SEData>& /*track*/) { NOT_BUILT(); }

void QuvMusicManager::StopBGM() { NOT_BUILT(); }

void QuvMusicManager::ResumeBGM() { NOT_BUILT(); }

void QuvMusicManager::SetMusicValume(float /*volume*/) { NOT_BUILT(); }

void QuvMusicManager::SetSEValume(float /*volume*/) { NOT_BUILT(); }

void QuvMusicManager::PlaySE(const std::string& /*name*/) { NOT_BUILT(); }

void QuvMusicManager::PlayBirdSE() { NOT_BUILT(); }

std::string QuvMusicManager::GetSeName(int /*objectID*/, SeType /*type*/) const { NOT_BUILT(); }

const QuvMusicManager::MusicConf* QuvMusicManager::GetSeConf(int /*objectID*/,
                                                             SeType /*type*/) const {
  NOT_BUILT();
}

void QuvMusicManager::AddConf(int /*objectID*/, SeType /*type*/, const std::string& /*name*/) {
  NOT_BUILT();
}

// The header leaves this enum's body empty, so its names appear in this list alone.
DESCRIBE_ENUM(QuvMusicManager::SeType) {
  MEMBERS(None, Put, Attack, Dead, ShootHit, FightHit, ShootFire, Skill, SelAndPut);
}

DESCRIBE(QuvMusicManager::MusicConf) { FIELDS(oid, sType, sename); }
