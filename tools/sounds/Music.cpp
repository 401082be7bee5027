// The two tracks, as they would stand on a sheet: tunes, chords and patterns for each part, then
// the players who read them.
#include "Music.h"

#include <sstream>
#include <stdexcept>

#include "Instruments.h"

namespace {

// The figures follow the order of Player: rise, fall, soft, loud, breath, trembling, players.
// Parts point at these objects, and Band knows the reed by its address, so a copy of it would not
// do.
const Player flute{0.07f, 0.07f, 0.12f, 0.38f, 0.10f, 0.006f};
const Player reed{0.05f, 0.08f, 0.45f, 0.72f, 0.03f, 0.006f};
const Player horns{0.06f, 0.10f, 0.35f, 0.72f, 0.02f, 0.003f, 3};
const Player strings{0.50f, 0.60f, 0.45f, 0.70f, 0.01f, 0.005f, 4};
const Player bows{0.02f, 0.05f, 0.60f, 0.80f, 0.04f, 0, 3};

// Chords have a letter for each bar. A tune counts in eighths: "A4/3" is three long, "-" a rest,
// and "B4~A4" touches B4 first.
// Patterns divide the bar into as many steps as they have signs, and change from bar to bar; digits
// are the tones of the chord from below.
struct Part {
  // The number of chords alone sets how long the part is. A tune has to be written to the same
  // number of bars, as read looks at the length of bars and not at how many there are.
  std::string chords;
  std::string tune, second;  // the second voice goes with it or answers
  const Player* singer;      // none: the lyre sings
  float strength;
  // An empty string keeps that player silent. Lyre and bows take digits; the bass plays the fifth
  // at 5 and the root at any other sign; the drum knows D, t and k; S is the loud rattle.
  std::string lyre, bass, bows, drum, rattle;
  bool strings;
};

struct Piece {
  float eighth;  // seconds
  std::vector<Part> parts;
  // How loud each player is beside the others, in decibels.
  float tune, second, lyre, bass, strings, bows, drum, rattle;
  float room;  // seconds
};

// Literals side by side are joined without a gap, so each line but the last ends in a blank. The
// tune must stand above home, which copies it when the program starts.
const std::string firstTune =
    "A4/2 D5/3 E5 F#5/2 | G5/3 F#5 E5/4 | D5/2 B4/2 D5/3 E5 | G5~F#5/6 -/2 | "
    "A5/3 G5 F#5/2 E5/2 | G5/3 F#5 E5/2 B4/2 | C5/2 D5/2 E5/2 G5/2 | F#5~E5/3 D5 E5/4 | "
    "A4/2 D5/3 E5 F#5/2 | G5/3 A5 G5/2 E5/2 | C6~B5/3 A5 G5/2 D5/2 | A5/3 G5 F#5/4 | "
    "G5/2 F#5/2 E5/2 B4/2 | D5/3 E5 D5/2 B4/2 | C5/2 E5/2 D5/2 C5/2 | D5/6 -/2";
const std::string firstChords = "D C G D D Em C A D C G D Em G C D";

// At 74 quarters a minute an eighth lasts 0.405 s and a bar 3.24 s, so the 68 bars take about 220
// s. The figures after the parts go by position: tune, second, lyre, bass, strings, bows, drum,
// rattle, room. No part here has bows, so their 0 is not heard.
const Piece home{
    60 / 74.0f / 2,
    {
        {"D C G D", "", "", nullptr, 0.65f, "0.2.3.4.5.4.3.2. 0.2.3.4.3.2.3...", "r.......", "", "",
         "", true},
        {firstChords, firstTune, "", &flute, 0.6f,
         "0.2.3.4.5.4.3.2. 0.2.3.5.4.3.2.3. 0.2.4.3.5.4.3.2. 0.2.3.4.3...2...", "r...5... r.....5.",
         "", "........ D..t..t.", "", true},
        {"G A Bm Em", "", "D5/2 E5/2 F#5/4 | E5/8 | -/8 | -/4 B4/2 E5/2", &flute, 0.6f,
         "0.2.34567.5.4.3. 0.2.3.4.5.6.5.4.", "r...5...", "", "D..t.... D..t..t.", "", true},
        {"Bm G D A Bm Em G A Bm G D F#m G Em A A",
         "G4~F#4/4 D4/2 B3/2 | D4/6 B3/2 | A3/2 D4/2 F#4/4 | E4/6 -/2 | "
         "F#4/3 G4 F#4/2 D4/2 | E4/3 F#4 A4~G4/4 | B4/4 A4/2 G4/2 | A4/6 -/2 | "
         "C#5~B4/4 A4/2 F#4/2 | G4/6 D4/2 | F#4/3 E4 D4/2 A3/2 | C#4/6 -/2 | "
         "B3/2 D4/2 G4/4 | G4/3 F#4 E4/2 G4/2 | E4/4 D4/2 C#4/2 | E4/6 -/2",
         "-/8 | -/8 | -/8 | -/4 E5/2 C#5/2 | -/8 | -/8 | -/8 | -/4 E5/2 A5/2 | "
         "-/8 | -/4 B5/2 G5/2 | -/8 | -/4 A5/2 F#5/2 | -/8 | -/8 | -/8 | -/4 A5 G5 F#5 E5",
         &reed, 0.6f, "0.3.4...5.4.3... 0.2.3...4.3.2...", "r.....5.", "", "D.tkD.t. D.t.D.tk",
         "..s...s.", true},
        {"C G Am Em F C G A", "",
         "-/8 | -/8 | F5~E5/3 D5 C5/4 | B4/8 | -/8 | G5/3 E5 D5/4 | D5/8 | -/8", &flute, 0.6f,
         "0...3.4.5.6.5... 0...2.3.4.5.4...", "r.......", "", "", "", true},
        {firstChords, firstTune,
         "F#4/8 | G4/8 | G4/4 B4/4 | A4/6 -/2 | F#5/3 E5 D5/2 A4/2 | B4/8 | G4/4 C5/4 | C#5/8 | "
         "F#4/4 A4/4 | E5/3 F#5 E5/2 C5/2 | D5/4 B4/4 | F#5/3 E5 D5/4 | "
         "B4/4 G4/4 | B4/3 C5 B4/2 G4/2 | G4/4 A4/2 G4/2 | F#4/6 -/2",
         nullptr, 0.62f, "0.2.3.4.5.4.3.2. 0.2.3.5.4.3.2.3.", "r..5r.5. r...5.r.", "",
         "D.t.D.tk Dkt.D.t.", "s.ssS.ss", true},
        {"D C Em A", "", "A5/8 | G5/6 E5/2 | E5/8 | -/8", &flute, 0.6f,
         "0.2.3.4.5.4.3.2. 0.2.3.4.3.2.3...", "r...5...", "", "D..t....", "", true},
    },
    0,
    -5,
    -3.5f,
    -5,
    -9,
    0,
    -9,
    -19,
    2.4f};

// B flat is written as A#, since step knows sharps only.
const std::string warTune =
    "D4/3 E4 F4/2 A4/2 | A#4/3 A4 F4/4 | G4/3 A4 G4/2 E4/2 | A4/6 -/2 | "
    "D5/3 C5 A4/2 F4/2 | D5/3 C5 A#4/4 | A#4/2 A4/2 G4/2 D4/2 | A4/3 C#5 E5/4 | "
    "D4/3 E4 F4/2 A4/2 | A#4/3 A4 F4/4 | C5/3 D5 C5/2 A4/2 | G4/3 A4 A#4/2 G4/2 | "
    "F4/2 A4/2 D5/4 | D5/3 C5 A#4/2 G4/2 | E4/3 F4 E4/2 C#4/2 | D4/6 -/2";
const std::string warChords = "Dm A# C Dm Dm A# Gm A Dm A# F C Dm Gm A Dm";
// Sixteen signs to a bar make each step 0.119 s in this piece: one long and two short to a beat,
// until the second bar ends on other tones.
const std::string gallop = "0.000.000.000.00 0.000.000.001.20";
const std::string march = "D..kD.kkD..kt.kk D..kD.kkD.D.t.tt";

// At 126 quarters a minute a bar lasts 1.9 s, and the 68 bars about 130 s.
const Piece war{
    60 / 126.0f / 2,
    {
        {"Dm Dm Dm Dm", "", "", nullptr, 0.7f, "", "r.rr.rr.", "", march, "s.ssS.ss", false},
        {"Dm Dm A# A", "", "", nullptr, 0.7f, "", "r.rr.rr.", gallop, march, "s.ssS.ss", false},
        {warChords, warTune, "", &horns, 0.75f, "", "r.rr.rr. r.rr.r5.", gallop, march, "s.ssS.ss",
         false},
        {"A# C Dm Dm A# C F A A# C Dm A# Gm A# A A",
         "F5/6 D5/2 | E5/6 G5/2 | A5/4 F5/4 | D5/8 | F5/4 G5/2 F5/2 | E5/4 C5/4 | F5/3 G5 A5/4 | "
         "E5/8 | "
         "D5/3 F5 A#5/4 | C5/3 E5 G5/4 | A5/3 G5 F5/2 E5/2 | D5/8 | A#4/2 D5/2 G5/4 | "
         "F5/3 E5 D5/4 | C#5/4 E5/4 | A5/6 -/2",
         "A#3/8 | C4/8 | D4/8 | A3/4 D4/4 | A#3/8 | C4/8 | C4/8 | C#4/8 | "
         "A#3/8 | C4/8 | D4/8 | F4/4 D4/4 | D4/8 | D4/8 | E4/8 | E4/4 C#4/4",
         &strings, 0.7f, "0.2.3.2.4.3.2.3.", "r.rr.rr. r.rr.r5.", "", "D.kkt.kkD.k.t.kk",
         "s.ssS.ss", true},
        {"Dm Dm Dm Dm Dm Dm D# D#", "",
         "-/8 | -/8 | D#4~D4/3 D#4 D4/4 | -/8 | A#4~A4/3 A#4 A4/2 G4/2 | F4/2 D#4/2 D4/4 | G4/8 | "
         "A#4/4 G4/4",
         &reed, 0.65f, "", "r.......", "", "D.....k.D..k.... D.....k.D.D.t.tt", "", true},
        {warChords, warTune,
         "D5/8 | D5/4 F5/4 | E5/8 | F5/4 D5/4 | F5/8 | F5/4 D5/4 | D5/4 A#4/4 | C#5/4 A5/4 | "
         "F5/8 | F5/4 D5/4 | F5/4 A5/4 | G5/4 E5/4 | F5/4 A5/4 | A#5/4 G5/4 | A5/4 G5/4 | F5/6 -/2",
         &horns, 0.85f, "", "r.rr.rr. r.rr.r5.", gallop, march, "s.ssS.ss", true},
        {"Dm A# Gm A", "", "", nullptr, 0.7f, "", "r.rr.rr.", gallop, "D..kD.kkD.D.t.tt",
         "s.ssS.ss", false},
    },
    0,
    -6,
    -8,
    -3,
    -9,
    -6,
    -1,
    -17,
    1.6f};

std::vector<std::string> words(const std::string& text) {
  std::istringstream stream(text);
  std::vector<std::string> all;
  for (std::string word; stream >> word;) all.push_back(word);
  return all;
}

// Keys count half steps. Key 69 is A4, and twelve more double the pitch, so 81 gives 880 Hz.
float hertz(int key) { return 440 * std::pow(2.0f, (key - 69) / 12.0f); }

// "F#" of "F#5" or "F#m", as a step above C.
int step(const std::string& name) {
  // The place of a letter in this string is its step, with blanks where the sharps lie: F is at 5,
  // so "F#m" gives 6.
  const std::size_t letter = std::string("C D EF G A B").find(name.at(0));
  if (letter == std::string::npos) throw std::runtime_error("no such note: " + name);
  return static_cast<int>(letter) + (name.size() > 1 && name[1] == '#');
}

float pitch(const std::string& note) {  // of "F#5" and what may follow
  // The octave is a single digit after the letter or its sharp. "F#5/2" gives key 12 * 6 + 6 = 78,
  // about 740 Hz.
  const int octave = note.at(note.at(1) == '#' ? 2 : 1) - '0';
  return hertz(12 * (octave + 1) + step(note));
}

std::vector<Note> read(const std::string& tune, float eighth) {
  std::vector<Note> notes;
  int at = 0;
  for (const std::string& word : words(tune)) {
    if (word == "|") {
      // Whole bars are multiples of 8 from the start, so a wrong length is caught at the next bar
      // sign.
      if (at % 8) throw std::runtime_error("a bar is too long or too short: " + tune);
      continue;
    }
    const std::size_t slash = word.find('/'), grace = word.find('~');
    const int length = slash == std::string::npos ? 1 : std::stoi(word.substr(slash + 1));
    if (word[0] != '-') {
      // The first eighth of a bar weighs most, the fifth comes next. With the swell, a note at the
      // start of the third bar gets 1 * 0.75, one at the very beginning 0.55.
      const float stressed = at % 8 == 0 ? 1 : at % 4 == 0 ? 0.93f : 0.85f;
      const float swell = 0.55f + 0.2f * std::sin(pi * (at % 32) / 32);  // over four bars
      // Notes that end in the middle or at the end of a bar stop 0.035 s early: two eighths from 6
      // end at 8 and do, two from 0 do not.
      const float end = (at + length) * eighth - ((at + length) % 4 ? 0 : 0.035f);  // a new breath
      Note note{at * eighth + chance(0, 0.012f), 0, pitch(word), stressed * swell};
      // The grace takes its 0.075 s from the note itself. Only the start moves and the end stays,
      // which is why the length is set after this.
      if (grace != std::string::npos) {
        notes.push_back({note.at, 0.075f, note.pitch, note.strength});
        note.at += 0.075f;
        note.pitch = pitch(word.substr(grace + 1));
      }
      note.length = end - note.at;
      notes.push_back(note);
    }
    at += length;
  }
  return notes;
}

// The tone of a chord with this number, counted from the lowest one that the player has.
int tone(const std::string& chord, int lowest, int number) {
  // Tone 0 is the lowest tone of the chord in reach and need not be the root: "G" from 48 gives
  // 50, 55, 59, which are D, G and B. The number must not be negative, or the search below finds
  // no end.
  const int root = step(chord), third = chord.back() == 'm' ? 3 : 4;
  for (int key = lowest;; ++key) {
    const int above = (key - root + 120) % 12;
    if ((above == 0 || above == third || above == 7) && number-- == 0) return key;
  }
}

// Calls back for every sign of a pattern but its rests.
template <class Play>
void eachSign(const std::string& patterns, int bars, float bar, const Play& play) {
  const std::vector<std::string> all = words(patterns);
  for (int i = 0; i < bars && !all.empty(); ++i) {
    const std::string& pattern = all[i % all.size()];
    for (std::size_t s = 0; s < pattern.size(); ++s) {
      // The place within the word gives the time: in "r...5..." the 5 is sign 4 of 8, counted from
      // 0, and falls on half the bar. Words may differ in how many signs they have.
      if (pattern[s] != '.')
        play(i, (i + static_cast<float>(s) / pattern.size()) * bar, pattern[s]);
    }
  }
}

// One player after the other plays the whole piece, so that each is as loud as he should be.
class Band {
 public:
  // Only a reference is kept, so the piece must outlive the band. The length has to be summed up
  // before empty can make the mix.
  explicit Band(const Piece& piece) : piece_(piece), bar_(piece.eighth * 8) {
    for (const Part& part : piece.parts) length_ += words(part.chords).size() * bar_;
    mix_ = empty();
  }

  // Gives the mix away at the end, so a Band plays once. Each function handed to player writes one
  // part into a Sound of its own, with times counted from the start of that part.
  Sound play() {
    player(piece_.tune, 0.35f, [&](const Part& part, Sound& to) {
      if (part.tune.empty()) return;
      // As hold needs at least one note, a voice that is silent for a whole part must be an empty
      // string and not a row of rests.
      const std::vector<Note> notes = read(part.tune, piece_.eighth);
      if (part.singer) return to.add(hold(notes, *part.singer), 0, 1, 0.1f);
      for (const Note& note : notes) {
        to.add(pluck(note.pitch, 2.5f, note.strength), note.at, 2, 0.1f);
        to.add(pluck(note.pitch / 2, 2.5f, note.strength), note.at + 0.02f, 1.2f, 0.15f);
      }
    });
    player(piece_.second, 0.5f, [&](const Part& part, Sound& to) {
      if (part.second.empty()) return;
      // The flute answers the reed and the lyre; other singers take the second voice themselves.
      // This goes by the singer alone, even where the part has no tune.
      const Player& who = part.singer == &reed || !part.singer ? flute : *part.singer;
      to.add(hold(read(part.second, piece_.eighth), who), 0, 1, -0.35f);
    });
    player(piece_.lyre, 0.25f, [&](const Part& part, Sound& to) {
      pattern(part, part.lyre, [&](const std::string& chord, float time, char sign) {
        const int key = tone(chord, 48, sign - '0');
        const float strength = chance(0.45f, 0.65f) * (sign == '0' ? 1 : 0.8f);
        to.add(pluck(hertz(key), 3, strength), time + chance(0, 0.015f), 1,
               -0.5f + 0.02f * (key - 48));
      });
    });
    player(piece_.bass, 0.08f, [&](const Part& part, Sound& to) {
      pattern(part, part.bass, [&](const std::string& chord, float time, char sign) {
        // Without the fifth the keys lie from 36 to 47: "D" gives 38, and its fifth 45.
        const float pitch = hertz(36 + step(chord) + (sign == '5' ? 7 : 0));
        to.add(filtered(pluck(pitch, 2, 0.6f), {Resonance::Below, 900}), time, 1, 0);
      });
    });
    player(piece_.strings, 0.5f, [&](const Part& part, Sound& to) {
      if (!part.strings) return;
      // Each voice takes the tone of its own number in every chord, so it moves by small steps:
      // voice 0 goes 54, 55, 55, 54 through "D C G D". The notes of a voice go to hold together,
      // which leads it from chord to chord.
      for (int voice = 0; voice < 4; ++voice) {
        std::vector<Note> notes;
        for (const std::string& chord : words(part.chords)) {
          notes.push_back({notes.size() * bar_, bar_, hertz(tone(chord, 53, voice)), 0.6f});
        }
        to.add(filtered(hold(notes, strings), {Resonance::Below, 2400}), 0, 1,
               -0.7f + 0.45f * voice);
      }
    });
    player(piece_.bows, 0.2f, [&](const Part& part, Sound& to) {
      std::vector<Note> low, high;
      pattern(part, part.bows, [&](const std::string& chord, float time, char sign) {
        const float strength = std::fmod(time, bar_ / 4) < 0.01f ? 0.9f : 0.6f;
        // The same digit counted from two lowest keys makes two lines: on "Dm" a 1 gives 53 and
        // 62. They are gathered first, since hold wants a whole line at once.
        low.push_back({time, 0.07f, hertz(tone(chord, 50, sign - '0')), strength});
        high.push_back({time, 0.07f, hertz(tone(chord, 57, sign - '0')), strength});
      });
      if (low.empty()) return;
      to.add(filtered(hold(low, bows), {Resonance::Below, 3500}), 0, 1, -0.4f);
      to.add(filtered(hold(high, bows), {Resonance::Below, 4000}), 0, 0.7f, 0.4f);
    });
    player(piece_.drum, 0.15f, [&](const Part& part, Sound& to) {
      pattern(part, part.drum, [&](const std::string&, float time, char sign) {
        const float strength = chance(0.8f, 1);
        // D is low and long with little of the hand in it; t and k are higher and shorter, k the
        // quieter one. Other signs make no sound.
        if (sign == 'D') to.add(drum(chance(66, 68), 0.7f, 0.15f), time, strength, 0);
        if (sign == 't') to.add(drum(chance(180, 186), 0.25f, 0.7f), time, 0.5f * strength, 0.3f);
        if (sign == 'k') to.add(drum(chance(205, 215), 0.15f, 0.5f), time, 0.25f * strength, -0.3f);
      });
    });
    player(piece_.rattle, 0.2f, [&](const Part& part, Sound& to) {
      pattern(part, part.rattle, [&](const std::string&, float time, char sign) {
        to.add(rattle(0.09f, chance(5500, 6500)), time, sign == 'S' ? 1 : chance(0.4f, 0.6f),
               0.45f);
      });
    });
    return std::move(mix_);
  }

 private:
  Sound empty() const { return {silence(length_), silence(length_), true}; }

  // Each part is made by itself, so that it can be brought to the player's level before its
  // strength sets it against the other parts. The room comes last and over the whole piece, so
  // that it does not break off where one part meets the next.
  template <class Play>
  void player(float volume, float share, const Play& play) {
    Sound all = empty();
    float at = 0;
    for (const Part& part : piece_.parts) {
      const float bars = words(part.chords).size() * bar_;
      Sound own{silence(bars), silence(bars)};
      play(part, own);
      // A silent part has nothing to bring to a level; it is left out, but its time still passes.
      if (own.loudest() > 0) {
        own.brighten(2500, 0.8f);
        own.level(volume - 20, 4, 1);
        all.add(own, part.strength, at);
      }
      at += bars;
    }
    all.room(piece_.room, share);
    mix_.add(all);
  }

  // There are as many bars as chords, so every bar that eachSign reports has its chord.
  template <class Play>
  void pattern(const Part& part, const std::string& patterns, const Play& play) const {
    const std::vector<std::string> chords = words(part.chords);
    eachSign(patterns, static_cast<int>(chords.size()), bar_,
             [&](int bar, float time, char sign) { play(chords[bar], time, sign); });
  }

  const Piece& piece_;
  float bar_, length_ = 0;
  Sound mix_;
};

}  // namespace

Sound homeMusic() { return Band(home).play(); }
Sound warMusic() { return Band(war).play(); }
