/*
 * Works out the waves of single instruments from sines, noise and filters, sample by sample. A
 * plucked string sends its shape round a loop, a held tone follows a list of notes with one
 * running phase, and a blow sums partials that die away; drum and cymbals are sets of figures for
 * that blow. The order of calls matters a little, as pluck and hold draw from chance.
 */
#include "Instruments.h"

#include <algorithm>

Wave pluck(float pitch, float seconds, float strength) {
  // The shape of the pulled string runs round and round in a loop as long as the string, and loses
  // its edges on the way.
  const float blunt = (0.4f - 0.3f * strength) * std::min(1.0f, 400 / pitch);
  // The smoothing in the loop delays by about blunt samples, which come off here, or the string
  // would sound flat.
  const float length = rate / pitch - blunt;
  // Taking off 0.3 first keeps part between 0.3 and 1.3, so shift never comes near 1. A loop of
  // 100.2 samples gives 99 whole ones and 1.2.
  const float whole = std::floor(length - 0.3f), part = length - whole;
  Wave string(static_cast<std::size_t>(whole));
  constexpr float finger = 0.14f;  // where on the string it plucks
  const float edge = 900 + 6500 * strength;
  for (int overtone = 1; overtone * pitch < 9000; ++overtone) {
    const float volume = 0.12f * strength * chance(0.8f, 1.2f) * std::sin(pi * finger * overtone) /
                         overtone / finger * std::exp(-overtone * pitch / edge);
    const float start = chance(0, 0.6f);
    for (std::size_t i = 0; i < string.size(); ++i) {
      string[i] += volume * std::sin(2 * pi * overtone * i / string.size() + start);
    }
  }
  const float ringing = 2.2f + 300 / pitch;  // seconds; low strings ring longer
  // The loop goes round pitch times a second. At 100 Hz ringing is 5.2 s, so 520 rounds bring the
  // string down to a thousandth.
  const float kept = std::pow(0.001f, 1 / (pitch * ringing));
  const float shift = (1 - part) / (1 + part);  // the last part of a sample, for a true pitch
  Wave wave = silence(seconds);
  Resonance wood{Resonance::Around, 210, 1.5f}, bowl{Resonance::Around, 430, 2};
  std::size_t at = 0;
  float before = 0, heard = 0;
  for (float& one : wave) {
    const float last = heard;
    heard = shift * (string[at] - last) + before;
    before = string[at];
    string[at] = kept * ((1 - blunt) * heard + blunt * last);
    at = (at + 1) % string.size();
    one = heard + 0.5f * wood(heard) + 0.4f * bowl(heard);
  }
  return faded(std::move(wave), 0.001f, std::min(0.25f, seconds / 3));
}

// Needs at least one note, and the notes in order of time. Notes that touch keep the volume up and
// held running; in a gap the volume falls at the pitch of the note before it.
Wave hold(const std::vector<Note>& notes, const Player& player) {
  Wave all;
  for (int one = 0; one < player.players; ++one) {
    const float off = player.players > 1 ? chance(-0.004f, 0.004f) : 0;
    const float late = player.players > 1 ? chance(0, 0.03f) : 0;
    const float speed = 2 * pi * chance(4.8f, 5.6f) / rate;
    const float end = notes.back().at + notes.back().length + 5 * player.fall + late;
    Wave wave = silence(end);
    Smooth glide{18, notes.front().pitch}, volume{0}, breath{3500};
    std::size_t index = 0;
    float phase = chance(0, 2 * pi), beat = 0, held = 0;
    for (std::size_t i = 0; i < wave.size(); ++i) {
      const float time = i / rate - late;
      while (index + 1 < notes.size() && time >= notes[index + 1].at) ++index;
      const Note& note = notes[index];
      const bool sounds = time >= note.at && time < note.at + note.length;
      volume.pitch = 0.35f / (sounds ? player.rise : player.fall);
      const float strength = volume(sounds ? note.strength : 0);
      held = sounds ? held + 1 / rate : 0;
      beat += speed;
      // The trembling starts once a note has been held for 0.2 s and is full at 0.7 s.
      const float tremble = std::sin(beat) * std::min(std::max(held - 0.2f, 0.0f) * 2, 1.0f);
      const float pitch = glide(note.pitch) * (1 + off + player.trembling * tremble);
      phase += 2 * pi * pitch / rate;
      if (phase > 2 * pi) phase -= 2 * pi;
      // All overtones at once, each by the same share quieter than the one below it.
      const float share = player.soft + (player.loud - player.soft) * strength;
      // A greater share adds power in the overtones, and the root takes it out again, so share
      // changes the colour and not the loudness. It must stay below 1.
      const float tone = std::sin(phase) / (1 - 2 * share * std::cos(phase) + share * share) *
                         std::sqrt(1 - share * share);
      const float air = breath(chance(-1, 1)) * player.breath * (1 + 3 * std::exp(-held * 25));
      wave[i] = strength * (tone * (1 + 0.08f * tremble) + air) * 0.5f;
    }
    // Players who are not in step add up in power, so four of them get half the volume each.
    add(all, wave, 0, 1 / std::sqrt(static_cast<float>(player.players)));
  }
  return all;
}

Wave strike(float pitch, const std::vector<Partial>& partials, float bend) {
  float longest = 0;
  for (const Partial& one : partials) longest = std::max(longest, one.seconds);
  Wave wave = silence(longest);
  for (const Partial& one : partials) {
    float phase = 0;
    for (std::size_t i = 0; i < samples(one.seconds); ++i) {
      const float time = i / rate;
      // The phase is summed up because the pitch moves: with a bend of 0.5 a blow of 67 Hz begins
      // at 100.5 Hz and has nearly settled after 0.1 s.
      phase += 2 * pi * pitch * one.pitch * (1 + bend * std::exp(-time * 28)) / rate;
      // 60 dB down at the end of its time.
      wave[i] += one.volume * std::sin(phase) * std::exp(-6.9f * time / one.seconds);
    }
  }
  return faded(std::move(wave), 0.0005f, 0.01f);
}

Wave drum(float pitch, float seconds, float slap) {
  Wave wave = strike(pitch,
                     {{1, 0.8f, seconds},
                      {1.59f, 0.4f, seconds * 0.6f},
                      {2.14f, 0.25f, seconds * 0.45f},
                      {2.65f, 0.15f, seconds * 0.3f},
                      {3.5f, 0.1f * slap, seconds * 0.2f}},
                     0.5f);
  Wave hand = filtered(noise(0.06f), {Resonance::Around, 900 + 1800 * slap, 0.8f});
  for (std::size_t i = 0; i < hand.size(); ++i) hand[i] *= std::exp(-static_cast<float>(i) / 500);
  add(wave, hand, 0, 0.3f + slap);
  return wave;
}

Wave rattle(float seconds, float pitch) {
  Wave wave = filtered(noise(seconds), {Resonance::Around, pitch, 1.2f});
  return faded(std::move(wave), seconds * 0.3f, seconds * 0.6f);
}

Wave cymbals() {
  // The first two partials lie 18 Hz apart and beat against each other.
  return strike(2600, {{1, 0.3f, 1.6f},
                       {1.007f, 0.3f, 1.5f},
                       {2.31f, 0.2f, 0.9f},
                       {2.33f, 0.2f, 0.8f},
                       {3.87f, 0.12f, 0.5f},
                       {5.1f, 0.08f, 0.3f}});
}
