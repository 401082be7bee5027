#include "engine/sound/SoundOutput.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <atomic>

namespace {

constexpr int channelCount = 32;
constexpr int streamChannel =
    channelCount;  // the mixer has one more, for what it decodes meanwhile
constexpr int bytesASecond = 44100 * 2 * sizeof(std::int16_t);
constexpr std::size_t shortFile = 200'000;  // bytes; 10 s of a compressed sound
bool audible_ = false, paused_ = false;
std::array<int, channelCount + 1> numbers_{};  // of the sound that each channel plays
int lastNumber_ = 0;

// What is stopped ends in the middle of a wave. Its last value dies away within some milliseconds,
// since a sudden step is heard as a crack.
std::atomic<int> mayBeginWithStep_ = 0;  // so many of the next blocks

void smoothSteps(void*, std::uint8_t* block, int bytes) {
  static std::array<int, 2> last{}, missing{};  // left and right
  auto* const samples = reinterpret_cast<std::int16_t*>(block);
  if (mayBeginWithStep_ > 0) {
    --mayBeginWithStep_;
    for (int side = 0; side < 2; ++side) missing[side] = last[side] - samples[side];
  }
  for (int i = 0; i < bytes / 2; ++i) {
    int& rest = missing[i % 2];
    samples[i] = static_cast<std::int16_t>(num::clamp(samples[i] + rest, -32768, 32767));
    last[i % 2] = samples[i];
    rest = rest * 199 / 200;
  }
}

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
  Mix_SetPostMix(smoothSteps, nullptr);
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

void SoundOutput::pause(bool paused) {
  paused_ = paused;
  if (!audible_) return;
  mayBeginWithStep_ = 2;
  paused ? Mix_Pause(-1) : Mix_Resume(-1);
  paused ? Mix_PauseMusic() : Mix_ResumeMusic();
}

SoundOutput::Voice SoundOutput::play(const SoundClip& clip, bool loop, float volume) {
  // Else all that had begun in a pause would be heard at once after it.
  if (!audible_ || (paused_ && !loop)) return {};
  const int repeats = loop ? -1 : 0;
  int channel = streamChannel;
  if (!clip.stream_) {
    channel = Mix_PlayChannel(-1, clip.samples_, repeats);
  } else if (Mix_PlayMusic(static_cast<Mix_Music*>(clip.stream_), repeats) != 0) {
    channel = -1;
  }
  if (channel < 0) return {};  // more sounds at once than anybody can tell apart
  numbers_[channel] = ++lastNumber_;
  const Voice voice{channel, lastNumber_};
  SoundOutput::volume(voice, volume);
  if (paused_) pause(true);
  return voice;
}

bool SoundOutput::playing(Voice voice) {
  if (voice.channel < 0 || numbers_[voice.channel] != voice.number) return false;
  return voice.channel == streamChannel ? Mix_PlayingMusic() : Mix_Playing(voice.channel);
}

void SoundOutput::volume(Voice voice, float volume) {
  if (!playing(voice)) return;
  if (voice.channel == streamChannel) {
    Mix_VolumeMusic(mixerVolume(volume));
  } else {
    Mix_Volume(voice.channel, mixerVolume(volume));
  }
}

void SoundOutput::stop(Voice voice) {
  if (!playing(voice)) return;
  mayBeginWithStep_ = 2;  // the first of them may have been mixed already
  if (voice.channel == streamChannel) {
    Mix_HaltMusic();
  } else {
    Mix_HaltChannel(voice.channel);
  }
}

SoundClip::~SoundClip() {
  if (samples_) Mix_FreeChunk(samples_);
  if (stream_) Mix_FreeMusic(static_cast<Mix_Music*>(stream_));
}

Ref<SoundClip> SoundClip::decode(std::string name, std::string_view bytes) {
  // The mixer decodes only for a device.
  if (!isOpen()) openSilence();
  auto clip = std::make_unique<SoundClip>();
  const auto open = [](std::string_view from) {
    return SDL_RWFromConstMem(from.data(), static_cast<int>(from.size()));
  };
  if (bytes.size() > shortFile) {
    clip->bytes_ = bytes;
    Mix_Music* const music = Mix_LoadMUS_RW(open(clip->bytes_), 1);
    if (music) clip->length = static_cast<float>(Mix_MusicDuration(music));
    clip->stream_ = music;
  } else if (!bytes.empty()) {
    clip->samples_ = Mix_LoadWAV_RW(open(bytes), 1);
    if (clip->samples_) clip->length = static_cast<float>(clip->samples_->alen) / bytesASecond;
  }
  if (!clip->stream_ && !clip->samples_) {
    Log::error("the sound {} cannot be read: {}", name, SDL_GetError());
    return nullptr;
  }
  clip->name = std::move(name);
  return Asset::own(std::move(clip));
}
