// What the sounds of the game are made of: waves, the filters that shape them, and a room around
// them.
#pragma once

#include <cmath>
#include <string>
#include <vector>

constexpr float rate = 44100;  // samples a second
constexpr float pi = 3.14159265f;

using Wave = std::vector<float>;  // one channel

inline std::size_t samples(float seconds) { return static_cast<std::size_t>(seconds * rate); }
inline Wave silence(float seconds) { return Wave(samples(seconds)); }
inline float decibels(float db) { return std::pow(10.0f, db / 20); }

// Chance begins anew for each sound, so that a file changes only when its own notes do.
void beginChance(const std::string& name);
float chance(float low, float high);

// One sample after the other goes through a filter.
struct Smooth {  // takes the sharpness off
  float pitch, value = 0;
  float operator()(float in);
};
struct Resonance {  // lets pass what lies below, around or above a pitch
  enum Kind { Below, Around, Above } kind;
  float pitch, sharpness = 0.7f;
  float low = 0, band = 0;
  float operator()(float in);
};

// Changes to whole waves.
Wave filtered(Wave wave, Resonance filter);
Wave faded(Wave wave, float rise, float fall);  // seconds at both ends
Wave noise(float seconds);
void add(Wave& to, const Wave& wave, float at = 0, float volume = 1);  // makes it longer if need be

// Two channels. A loop has its length from the start; what sounds beyond the end is heard at the
// beginning.
struct Sound {
  Wave left, right;
  bool loops = false;

  void add(const Wave& wave, float at = 0, float volume = 1, float side = 0);  // -1 left, 1 right
  void add(const Sound& other, float volume = 1, float at = 0);
  void brighten(float above, float share);
  // Reflections: how long they take to die away, and how much of them is heard.
  void room(float seconds, float share, float dullness = 4000);
  float loudest() const;
  // Of the loudest stretch of so many seconds as the ear hears it, in decibels below full scale.
  float loudness(float stretch) const;
  // To this loudness; peaks above the limit are rounded off, and a silent end is cut off.
  void level(float loudness, float stretch, float limit = 0.7f);
};

void writeOgg(const std::string& file, const Sound& sound, float quality);
