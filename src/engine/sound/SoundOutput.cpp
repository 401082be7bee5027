#include "engine/sound/SoundOutput.h"

#include <SDL.h>
#include <SDL_mixer.h>

namespace {

constexpr int channelCount = 32;
bool audible_ = false;
std::array<int, channelCount> numbers_{};  // of the sound that each channel plays
int lastNumber_ = 0;

int mixerVolume(float volume) {
  return num::toInt(num::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME);
}

bool isOpen() { return Mix_QuerySpec(nullptr, nullptr, nullptr) > 0; }

// All clips are converted to one format, so that the device may change under them.
bool openDevice() {
  if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return false;
  if (Mix_OpenAudioDevice(44100, AUDIO_S16SYS, 2, 1024, nullptr, 0) != 0) {
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
    return false;
  }
  Mix_AllocateChannels(channelCount);
  return true;
}

void closeDevice() {
  Mix_CloseAudio();
  SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

void openSilence() {
  SDL_SetHint(SDL_HINT_AUDIODRIVER, "dummy");
  openDevice();
  SDL_SetHint(SDL_HINT_AUDIODRIVER, nullptr);
}

}  // namespace

bool SoundOutput::open() {
  if (audible_) return true;
  if (isOpen()) closeDevice();
  audible_ = openDevice();
  if (!audible_) Log::warning("no sound: {}", SDL_GetError());
  return audible_;
}

bool SoundOutput::audible() { return audible_; }

SoundOutput::Voice SoundOutput::play(const SoundClip& clip, bool loop, float volume) {
  if (!audible_) return {};
  const int channel = Mix_PlayChannel(-1, clip.samples_, loop ? -1 : 0);
  if (channel < 0) return {};  // more sounds at once than anybody can tell apart
  Mix_Volume(channel, mixerVolume(volume));
  numbers_[channel] = ++lastNumber_;
  return {channel, lastNumber_};
}

bool SoundOutput::playing(Voice voice) {
  return voice.channel >= 0 && numbers_[voice.channel] == voice.number &&
         Mix_Playing(voice.channel);
}

void SoundOutput::volume(Voice voice, float volume) {
  if (playing(voice)) Mix_Volume(voice.channel, mixerVolume(volume));
}

void SoundOutput::stop(Voice voice) {
  if (playing(voice)) Mix_HaltChannel(voice.channel);
}

SoundClip::~SoundClip() {
  if (samples_) Mix_FreeChunk(samples_);
}

Ref<SoundClip> SoundClip::decode(std::string name, std::string_view bytes) {
  // The mixer decodes only for a device.
  if (!isOpen()) openSilence();
  SDL_RWops* const file = SDL_RWFromConstMem(bytes.data(), static_cast<int>(bytes.size()));
  Mix_Chunk* const samples = file ? Mix_LoadWAV_RW(file, 1) : nullptr;
  if (!samples) {
    Log::error("the sound {} cannot be read: {}", name, SDL_GetError());
    return nullptr;
  }
  auto clip = std::make_unique<SoundClip>();
  clip->name = std::move(name);
  clip->samples_ = samples;
  clip->length = static_cast<float>(samples->alen) / (44100 * 2 * sizeof(std::int16_t));
  return Asset::own(std::move(clip));
}
