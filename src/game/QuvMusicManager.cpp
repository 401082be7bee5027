#include "game/QuvMusicManager.h"

DESCRIBE_ENUM(BGMIndex) { MEMBERS(BGM_BUILD, BGM_WAR); }

DESCRIBE(QuvMusicManager, Component) {}

DESCRIBE_ENUM(QuvMusicManager::SeType) { MEMBERS(); }

DESCRIBE(QuvMusicManager::MusicConf) {}
