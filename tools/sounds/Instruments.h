// The instruments of both tracks; effects borrow them.
#pragma once

#include "Sound.h"

struct Note {
  float at, length;  // seconds
  float pitch;       // Hz
  float strength;    // 0 to 1
};

// A string of gut that is plucked and left to ring: lyre, harp and bass.
Wave pluck(float pitch, float seconds, float strength);

// Whoever holds a tone: flute, reed, horn and strings. One breath or bow leads from note to note.
struct Player {
  float rise, fall;          // seconds until a note is there, and gone
  float soft, loud;          // share of overtones, 0 to 1, at no and at full strength
  float breath = 0;          // noise in the tone
  float trembling = 0.005f;  // share of the pitch, once a note has been held for a while
  int players = 1;           // more of them are never quite together
};
Wave hold(const std::vector<Note>& notes, const Player& player);

// Whatever rings after one blow: skins, bells, swords. Each partial has its own pitch and dies on
// its own.
struct Partial {
  float pitch, volume, seconds;  // pitch as a multiple of the first one
};
Wave strike(float pitch, const std::vector<Partial>& partials, float bend = 0);

Wave drum(float pitch, float seconds, float slap);  // a skin on a frame; the hand is heard too
Wave rattle(float seconds, float pitch);
Wave cymbals();  // small ones, on fingers
