/*
 * Makes and finishes sounds sample by sample: chance and filters shape single waves, Sound::add
 * places them in two channels, and room, brighten and level work on the whole. Filters carry state
 * from one sample to the next, so each channel needs a filter of its own. Both channels stay
 * equally long, and a loop keeps its length.
 */
#include "Sound.h"

#include <algorithm>
#include <array>
#include <random>

namespace {
std::mt19937 numbers;
}

void beginChance(const std::string& name) {
  std::seed_seq start(name.begin(), name.end());
  numbers.seed(start);
}

float chance(float low, float high) {
  // Shifting by 8 leaves 24 bits, which a float holds exactly, so the fraction stays below 1.
  return low + (high - low) * static_cast<float>(numbers() >> 8) / (1 << 24);
}

float Smooth::operator()(float in) {
  // Goes a fixed part of the way to the input: at a pitch of 4000 about 0.43 of the gap for each
  // sample.
  return value += (1 - std::exp(-2 * pi * pitch / rate)) * (in - value);
}

float Resonance::operator()(float in) {
  // A state variable filter, solved for the sample at hand so that it is stable at every pitch.
  const float g = std::tan(pi * std::min(pitch, rate * 0.45f) / rate), k = 1 / sharpness;
  const float high = (in - (g + k) * band - low) / (1 + g * (g + k));
  const float middle = g * high + band, below = g * middle + low;
  band = g * high + middle;
  low = g * middle + below;
  return kind == Below ? below : kind == Around ? k * middle : high;
}

Wave filtered(Wave wave, Resonance filter) {
  for (float& one : wave) one = filter(one);
  return wave;
}

Wave faded(Wave wave, float rise, float fall) {
  const auto slope = [](float part) { return 0.5f - 0.5f * std::cos(pi * std::min(part, 1.0f)); };
  for (std::size_t i = 0; i < wave.size(); ++i) {
    // The + 1 avoids a division by zero when a fade is 0 seconds long. A rise of 0.01 s gives 442,
    // so sample 221 is at half volume.
    wave[i] *= slope(i / (rise * rate + 1)) * slope((wave.size() - 1 - i) / (fall * rate + 1));
  }
  return wave;
}

Wave noise(float seconds) {
  Wave wave = silence(seconds);
  for (float& one : wave) one = chance(-1, 1);
  return wave;
}

void add(Wave& to, const Wave& wave, float at, float volume) {
  // Unlike Sound::add this does not clamp, so the start must not be negative.
  const std::size_t first = samples(at);
  to.resize(std::max(to.size(), first + wave.size()));
  for (std::size_t i = 0; i < wave.size(); ++i) to[first + i] += volume * wave[i];
}

void Sound::add(const Wave& wave, float at, float volume, float side) {
  const std::size_t first = samples(std::max(at, 0.0f));
  if (!loops && left.size() < first + wave.size()) {
    left.resize(first + wave.size());
    right.resize(left.size());
  }
  // Equal power across the sides: the middle gives both a factor of about 1, the far left 1.414
  // and 0.
  const float angle = (side + 1) * pi / 4;
  const float toLeft = volume * std::cos(angle) * 1.414f,
              toRight = volume * std::sin(angle) * 1.414f;
  for (std::size_t i = 0; i < wave.size(); ++i) {
    // Wraps only in a loop, which therefore needs its length beforehand: in one of 100 samples,
    // place 105 becomes 5.
    const std::size_t place = (first + i) % left.size();
    left[place] += toLeft * wave[i];
    right[place] += toRight * wave[i];
  }
}

void Sound::add(const Sound& other, float volume, float at) {
  // Dividing by 1.414 cancels the gain that a side of -1 or 1 brings.
  add(other.left, at, volume / 1.414f, -1);
  add(other.right, at, volume / 1.414f, 1);
}

namespace {
// Spreads a click over a moment, without a colour of its own: walls are not flat.
struct Spread {
  Wave line;
  std::size_t at = 0;
  float operator()(float in) {
    const float out = line[at] - 0.6f * in;
    line[at] = in + 0.6f * out;
    at = (at + 1) % line.size();
    return out;
  }
};
}  // namespace

void Sound::room(float seconds, float share, float dullness) {
  // Eight echoes that feed each other; their lengths share no factor, so that no tone rings on.
  constexpr std::array<int, 8> lengths{1423, 1637, 1861, 2053, 2281, 2503, 2749, 3011};
  std::array<Wave, 8> echoes;
  std::array<Smooth, 8> walls;
  std::array<std::size_t, 8> places{};
  std::array<float, 8> kept;
  std::array<Spread, 4> spread{{{Wave(113)}, {Wave(131)}, {Wave(337)}, {Wave(379)}}};
  for (std::size_t i = 0; i < 8; ++i) {
    echoes[i].resize(lengths[i]);
    walls[i] = {dullness};
    // Longer echoes lose more on each pass, so that all fade at one pace: 2053 samples and 2
    // seconds give about 0.85.
    kept[i] = std::pow(0.001f, lengths[i] / (seconds * rate));  // 60 dB less after that time
  }
  if (!loops) {
    left.resize(left.size() + samples(seconds * 0.8f));
    right.resize(left.size());
  }
  // A loop goes through the room twice: the second time the end is still heard at the beginning.
  for (int round = loops ? 0 : 1; round < 2; ++round) {
    for (std::size_t i = 0; i < left.size(); ++i) {
      const float in[]{spread[2](spread[0](left[i])), spread[3](spread[1](right[i]))};
      std::array<float, 8> heard;
      float sum = 0;
      for (std::size_t e = 0; e < 8; ++e) {
        heard[e] = walls[e](echoes[e][places[e]]) * kept[e];
        sum += heard[e];
      }
      for (std::size_t e = 0; e < 8; ++e) {
        // Taking off a quarter of the sum mixes all eight without changing their energy: a lone 1
        // becomes 0.75 and seven times -0.25. Only kept and the walls make the echoes fade.
        echoes[e][places[e]] = heard[e] - sum / 4 + in[e % 2];
        places[e] = (places[e] + 1) % echoes[e].size();
      }
      // The first round only fills the echoes; the samples must stay untouched for the second.
      if (round == 0) continue;
      left[i] += share * (heard[0] + heard[2] - heard[4] + heard[5]) / 2;
      right[i] += share * (heard[1] + heard[3] - heard[7] + heard[6]) / 2;
    }
  }
}

void Sound::brighten(float above, float share) {
  for (Wave* side : {&left, &right}) {
    Resonance high{Resonance::Above, above};
    for (float& one : *side) one += share * high(one);
  }
}

float Sound::loudest() const {
  float peak = 0;
  for (const Wave* side : {&left, &right}) {
    for (float one : *side) peak = std::max(peak, std::abs(one));
  }
  return peak;
}

float Sound::loudness(float stretch) const {
  // The ear is dull for low tones and keen around 3 kHz.
  std::vector<double> energy(left.size() + 1);
  for (const Wave* side : {&left, &right}) {
    Resonance deep{Resonance::Above, 90, 0.6f}, keen{Resonance::Above, 1700};
    double sum = 0;
    for (std::size_t i = 0; i < side->size(); ++i) {
      const float bass = deep((*side)[i]), heard = bass + 0.6f * keen(bass);
      sum += heard * heard;
      // Running totals of both channels, so that the energy of a stretch is the difference of two
      // entries.
      energy[i + 1] += sum;
    }
  }
  const std::size_t length = samples(stretch);
  double most = 0;
  for (std::size_t i = 0; i < energy.size(); i += 64) {
    most = std::max(most, energy[std::min(i + length, left.size())] - energy[i]);
  }
  // A sound shorter than the stretch counts as if silence followed. The tiny addend turns full
  // silence into -120 instead of minus infinity.
  return 10 * std::log10(static_cast<float>(most) / (2 * length) + 1e-12f);
}

void Sound::level(float wanted, float stretch, float limit) {
  const float volume = decibels(wanted - loudness(stretch)), knee = limit / 2;
  constexpr float silent = 0.0005f;
  while (!loops && !left.empty() &&
         volume * std::max(std::abs(left.back()), std::abs(right.back())) < silent) {
    left.pop_back();
    right.pop_back();
  }
  for (Wave* side : {&left, &right}) {
    for (float& one : *side) {
      one *= volume;
      // Up to half the limit nothing changes; beyond it tanh bends towards the limit. With a limit
      // of 0.7, a sample of 0.7 becomes about 0.62.
      const float over = std::abs(one) - knee;
      if (over > 0)
        one = std::copysign(knee + (limit - knee) * std::tanh(over / (limit - knee)), one);
    }
  }
}
