#include "engine/sound/SoundSource.h"

DESCRIBE(SoundSource, Component) { PARTS(clip, loop); }

void SoundSource::volume(float /*volume*/) { NOT_BUILT(); }

void SoundSource::play() { NOT_BUILT(); }

void SoundSource::stop() { NOT_BUILT(); }

bool SoundSource::playing() const { NOT_BUILT(); }

void SoundSource::playOnce(const Ref<SoundClip>& /*sound*/) { NOT_BUILT(); }

float SoundSource::effectVolume() { NOT_BUILT(); }

void SoundSource::effectVolume(float /*volume*/) { NOT_BUILT(); }

void SoundSource::onDisable() { NOT_BUILT(); }
