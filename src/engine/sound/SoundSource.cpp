/*
 * Plays one clip and overlapping single sounds through SoundOutput, and keeps their voices so that
 * later changes of volume and stops reach them.
 */
#include "engine/sound/SoundSource.h"

#include "engine/time/Clock.h"

DESCRIBE(SoundSource, Component) {
  PARTS(clip, loop);
  PROPERTIES(volume);
}

namespace {
struct Effects {
  float volume = 1;
};
Static<Effects> effects_;
}  // namespace

float SoundSource::effectVolume() { return effects_->volume; }
void SoundSource::effectVolume(float volume) { effects_->volume = volume; }

void SoundSource::volume(float volume) {
  volume_ = volume;
  SoundOutput::volume(voice_, volume);
  for (const SoundOutput::Voice& one : single_) SoundOutput::volume(one, volume);
}

void SoundSource::play() {
  SoundOutput::stop(voice_);
  // Cleared before the early return, so that a source that cannot start does not count as playing.
  ends_ = 0;
  if (!clip || !running()) return;
  voice_ = SoundOutput::play(*clip, loop, volume_);
  // A clip of 2.5 s that starts at 10 ends at 12.5; a loop ends only by stop() or a new play().
  ends_ = loop ? std::numeric_limits<double>::infinity() : Clock::realNow() + clip->length;
}

void SoundSource::playOnce(const Ref<SoundClip>& sound) {
  if (!sound || !running()) return;
  // Voices that have ended are dropped here, else the list would grow with each sound.
  std::erase_if(single_, [](const auto& one) { return !SoundOutput::playing(one); });
  single_.push_back(SoundOutput::play(*sound, false, volume_));
}

void SoundSource::stop() {
  SoundOutput::stop(voice_);
  for (const SoundOutput::Voice& one : single_) SoundOutput::stop(one);
  single_.clear();
  ends_ = 0;
}

// By the clock rather than the loudspeaker, so that runs in silence go the same way.
bool SoundSource::playing() const { return clip && Clock::realNow() < ends_; }

void SoundSource::onDisable() { stop(); }
