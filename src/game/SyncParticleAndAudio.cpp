#include "game/SyncParticleAndAudio.h"

DESCRIBE(SyncParticleAndAudio, Component) {}
