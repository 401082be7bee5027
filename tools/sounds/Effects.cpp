// Every effect of the game. Most are one or two blows, a rush of air and what falls down after it.
#include "Effects.h"

#include "Instruments.h"

namespace {

// How the pieces sound

Wave dying(Wave wave, float seconds) {  // 60 dB quieter after that time
  // At the given time the factor is exp(-6.9), about 0.001, which is the 60 dB. The sound is not
  // cut there; a wave that is longer just goes on getting quieter.
  for (std::size_t i = 0; i < wave.size(); ++i) wave[i] *= std::exp(-6.9f * i / (seconds * rate));
  // Short fades at both ends, since a wave that starts or stops away from zero is heard as a
  // click.
  return faded(std::move(wave), 0.0005f, 0.01f);
}

// Air, water and fire: noise around a pitch that moves.
Wave rush(float seconds, float from, float to, float sharpness = 1.5f) {
  Wave wave = noise(seconds);
  // One filter serves the whole wave, because it has to remember the samples before while its
  // pitch moves.
  Resonance filter{Resonance::Around, from, sharpness};
  for (std::size_t i = 0; i < wave.size(); ++i) {
    // Moves by equal ratios, as the ear hears pitch: halfway from 400 to 900 it is at 600, not
    // 650. Both ends must therefore be above zero.
    filter.pitch = from * std::pow(to / from, static_cast<float>(i) / wave.size());
    wave[i] = filter(wave[i]);
  }
  // The two fades cover 95 percent of the length, so the air swells and dies away with hardly a
  // steady part.
  return faded(std::move(wave), seconds * 0.35f, seconds * 0.6f);
}

// Two low tones make the body, the upper one dying in half the time. A burst of noise, cut above
// eight times the pitch, adds the moment of the blow; for a pitch of 48 that is 384 Hz.
Wave thump(float pitch, float seconds) {
  Wave wave = strike(pitch, {{1, 1, seconds}, {1.7f, 0.4f, seconds * 0.5f}}, 1.2f);
  add(wave, dying(filtered(noise(0.08f), {Resonance::Below, pitch * 8}), 0.07f), 0, 0.7f);
  return wave;
}

// The tones stand in uneven ratios and are gone within 0.13 seconds, so it knocks rather than
// rings. A pitch of 620 gives about 620, 1593 and 2666 Hz. Only the pitch can be chosen; the
// length is the same for small and large pieces.
Wave wood(float pitch) {
  Wave wave = strike(pitch, {{1, 1, 0.13f}, {2.57f, 0.5f, 0.07f}, {4.3f, 0.25f, 0.04f}}, 0.1f);
  add(wave, dying(filtered(noise(0.03f), {Resonance::Around, pitch * 3}), 0.02f), 0, 0.8f);
  return wave;
}

// The ratios are not whole numbers, which keeps the tones from melting into one note. Higher ones
// fade sooner: with one second given, the tone at 5.71 times the pitch lasts 0.2, so the sound
// starts bright and ends dull.
Wave metal(float pitch, float seconds) {
  return strike(pitch, {{1, 0.5f, seconds},
                        {1.51f, 0.45f, seconds * 0.8f},
                        {2.32f, 0.4f, seconds * 0.6f},
                        {2.9f, 0.35f, seconds * 0.5f},
                        {4.13f, 0.25f, seconds * 0.3f},
                        {5.71f, 0.2f, seconds * 0.2f}});
}

// The longest tone lies an octave below the given pitch, as the hum of a real bell does, and the
// one at 1.2 is its minor third. Tunes should count on the pitch named, not on the hum.
Wave bell(float pitch, float seconds) {
  return strike(pitch, {{0.5f, 0.4f, seconds},
                        {1, 0.6f, seconds * 0.8f},
                        {1.2f, 0.35f, seconds * 0.6f},
                        {2, 0.4f, seconds * 0.5f},
                        {3.01f, 0.2f, seconds * 0.3f},
                        {4.2f, 0.12f, seconds * 0.2f}});
}

// Pitch and length are drawn by chance on each call, so a shower of stones has no two alike. The
// noise lasts 0.12 seconds, as long as the slowest decay that can be drawn.
Wave stone() {
  return dying(filtered(noise(0.12f), {Resonance::Around, chance(250, 1400), 2}),
               chance(0.05f, 0.12f));
}

// Many small ones, thick at first and thinner towards the end.
template <class One>
Sound shower(float seconds, int count, const One& one) {
  Sound sound;
  for (int i = 0; i < count; ++i) {
    // Squaring draws the starts together at the beginning: a draw of 0.5 starts at a quarter of
    // the time, so about half of the pieces fall into the first quarter. The same draw lowers the
    // volume, down to 30 percent for the last ones. Pieces that start late ring on past the given
    // seconds.
    const float when = chance(0, 1);
    sound.add(one(), when * when * seconds, chance(0.3f, 1) * (1 - 0.7f * when),
              chance(-0.6f, 0.6f));
  }
  return sound;
}

Wave coin() { return metal(chance(2900, 4300), chance(0.15f, 0.3f)); }
Wave leaf() {
  return dying(filtered(noise(0.07f), {Resonance::Around, chance(2500, 6000), 1}), 0.06f);
}
Wave shard() {
  return strike(chance(2500, 7500), {{1, 1, 0.2f}, {1.47f, 0.6f, 0.12f}, {2.1f, 0.4f, 0.07f}});
}
Wave spark() {
  return dying(filtered(noise(0.02f), {Resonance::Around, chance(1500, 6000), 2}), 0.012f);
}
Wave bubble() {
  // Drawn once and kept, because the second note has to be 1.7 times the first. Two draws would
  // sometimes make the bubble fall instead of rise.
  const float from = chance(250, 600);
  return faded(
      hold({{0, 0.05f, from, 0.8f}, {0.03f, 0.05f, from * 1.7f, 0.8f}}, {0.01f, 0.02f, 0, 0.1f}),
      0.01f, 0.02f);
}

// A tone from a throat, sliding down or up.
Wave throat(float from, float to, float seconds, float mouth) {
  std::vector<Note> slide;
  constexpr int steps = 12;
  for (int i = 0; i < steps; ++i) {
    const float part = static_cast<float>(i) / steps;
    // Each of the twelve notes lasts 5 percent longer than its step, so that they overlap without
    // holes. The pitch moves by equal ratios and stops one step short of the end: from 95 to 62,
    // the last note is at about 64. The volume sinks from 0.8 to about 0.43.
    slide.push_back({part * seconds, 1.05f * seconds / steps, from * std::pow(to / from, part),
                     0.8f - 0.4f * part});
  }
  const Wave tone = hold(slide, {0.03f, 0.06f, 0.7f, 0.9f, 0.25f, 0});
  // Two resonances, at the mouth's pitch and at 2.1 times that, colour the tone like a vowel. The
  // mouth therefore sets the character of the voice, while the slide sets its melody.
  Wave wave = filtered(tone, {Resonance::Around, mouth, 3});
  add(wave, filtered(tone, {Resonance::Around, mouth * 2.1f, 4}), 0, 0.5f);
  // The filters let through more or less depending on how the tone meets them. Bringing the mean
  // square to a fixed level, 0.25 as its root, makes the volumes in the lists below mean the same
  // for all voices.
  float energy = 0;
  for (float one : wave) energy += one * one / wave.size();
  for (float& one : wave) one *= 0.25f / std::sqrt(energy);
  return wave;
}

// How they are put together

struct Piece {
  Wave wave;
  // Seconds from the start, volume and place between the two sides. Entries may leave out the last
  // ones: a wave alone starts at once, at full volume, in the middle.
  float at = 0, volume = 1, side = 0;
};

Sound of(const std::vector<Piece>& pieces, float room = 0.5f, float share = 0.12f) {
  Sound sound;
  for (const Piece& one : pieces) sound.add(one.wave, one.at, one.volume, one.side);
  // Comes after all pieces, so that they share one room.
  sound.room(room, share);
  return sound;
}

// Adds pieces to a sound that is already there, such as a shower or strings, and then puts
// everything into one room. The sounds handed in by the callers here have no room yet; one that
// had would get a second on top.
Sound with(Sound sound, const std::vector<Piece>& pieces, float room = 0.5f, float share = 0.12f) {
  for (const Piece& one : pieces) sound.add(one.wave, one.at, one.volume, one.side);
  sound.room(room, share);
  return sound;
}

const Player flute{0.03f, 0.06f, 0.12f, 0.38f, 0.1f};
const Player horns{0.03f, 0.12f, 0.35f, 0.70f, 0.02f, 0.003f, 3};

Sound strings(const std::vector<float>& pitches, float apart, float strength = 0.7f) {
  Sound sound;
  for (std::size_t i = 0; i < pitches.size(); ++i) {
    // Each string rings for 1.6 seconds, much longer than the pause before the next, so the notes
    // pile up into a chord. They move across from one side: of six, the first is at -0.4 and the
    // last at about 0.27.
    sound.add(pluck(pitches[i], 1.6f, strength), i * apart, 1, -0.4f + 0.8f * i / pitches.size());
  }
  return sound;
}

// Hertz in equal temperament, with A4 at 440. Notes of other octaves are made in place by doubling
// or halving, as in D4 / 2.
constexpr float C4 = 261.63f, D4 = 293.66f, F4 = 349.23f, A3 = 220, A4 = 440, Fis4 = 369.99f,
                D5 = 587.33f, E5 = 659.26f, Fis5 = 739.99f, A5 = 880, D6 = 1174.7f;

Wave birdCall(float pitch, int notes) {
  Wave call;
  for (int i = 0; i < notes; ++i) {
    // A note every 0.13 seconds, bending down and up in turn: from 3100 the first goes to 2635 and
    // the second to 3875. A note lasts 0.08 seconds, which leaves a short pause.
    const float at = 0.13f * i, bend = i % 2 ? 1.25f : 0.85f;
    // The call starts as an empty wave and grows with each note added.
    add(call,
        hold({{0, 0.03f, pitch, 0.6f}, {0.03f, 0.05f, pitch * bend, 0.7f}},
             {0.015f, 0.02f, 0, 0.05f, 0.02f, 0}),
        at);
  }
  return call;
}

// Layers from high to low: crackling sparks, the crack, a rumble and a thump. The rumble starts
// 0.03 seconds late and is added at volume 3, because little of the noise is left below 160 Hz.
// Its length also sets the room, so a long thunder echoes longer.
Sound thunder(float crack, float rumble) {
  Sound sound = shower(0.12f, 30, spark);
  sound.add(dying(filtered(noise(crack), {Resonance::Below, 3500}), crack), 0, 1.2f);
  sound.add(dying(filtered(noise(rumble), {Resonance::Below, 160, 1}), rumble), 0.03f, 3, -0.2f);
  sound.add(thump(48, 0.6f), 0, 1);
  sound.room(rumble, 0.2f, 1500);
  return sound;
}

// One length rules the stones, the thump, the noise and the room together, so a longer blast grows
// in all its parts at once. The noise dies a little earlier and leaves the end to the stones and
// the room.
Sound blast(float pitch, float seconds) {
  return with(
      shower(seconds, 14, stone),
      {{thump(pitch, seconds), 0, 1.2f},
       {dying(filtered(noise(seconds), {Resonance::Below, 1200}), seconds * 0.8f), 0, 0.9f}},
      seconds, 0.15f);
}

Sound hoofs(int steps) {
  Sound sound;
  // Two groups of three beats with a longer pause between them, as in a gallop. There are six
  // times, so no more than six steps may be asked for.
  const float rhythm[] = {0, 0.09f, 0.18f, 0.36f, 0.45f, 0.54f};
  for (int i = 0; i < steps; ++i) {
    // Each step is a hard knock of varying pitch, volume and side over a soft thump that stays the
    // same, so the beats differ like those of several horses.
    sound.add(wood(chance(240, 330)), rhythm[i], chance(0.6f, 1), chance(-0.3f, 0.3f));
    sound.add(thump(95, 0.08f), rhythm[i], 0.4f);
  }
  sound.room(0.3f, 0.1f);
  return sound;
}

Sound sea() {
  // Three rushes overlap so that the sound never drops out in the middle: one rises on one side,
  // one falls on the other from 0.6 to 5.1 seconds, and a quiet hiss lies between them from 1.6 to
  // 4.1.
  Sound sea;
  sea.add(rush(5, 350, 700, 0.5f), 0, 1, -0.5f);
  sea.add(rush(4.5f, 900, 400, 0.5f), 0.6f, 0.8f, 0.5f);
  sea.add(rush(2.5f, 2500, 4500, 0.6f), 1.6f, 0.25f, 0);
  return sea;
}

Sound victory() {
  // Both voices have the same times and lengths and differ in pitch, so the horns move as one. The
  // drums strike at 0, 0.44, 0.88 and 1.32, where the long notes begin; whoever shifts a note must
  // shift all three.
  const std::vector<Note> high{{0, 0.2f, A4, 0.7f},     {0.22f, 0.1f, A4, 0.6f},
                               {0.33f, 0.1f, A4, 0.6f}, {0.44f, 0.4f, D5, 0.8f},
                               {0.88f, 0.4f, E5, 0.8f}, {1.32f, 1.4f, Fis5, 0.85f}};
  const std::vector<Note> low{{0, 0.2f, D4, 0.7f},     {0.22f, 0.1f, D4, 0.6f},
                              {0.33f, 0.1f, D4, 0.6f}, {0.44f, 0.4f, Fis4, 0.8f},
                              {0.88f, 0.4f, A4, 0.8f}, {1.32f, 1.4f, A4, 0.85f}};
  return of({{hold(high, horns), 0, 1, 0.2f},
             {hold(low, horns), 0, 0.9f, -0.2f},
             {drum(66, 0.7f, 0.2f), 0, 0.6f},
             {drum(66, 0.7f, 0.2f), 0.44f, 0.7f},
             {drum(66, 0.7f, 0.2f), 0.88f, 0.7f},
             {drum(62, 1, 0.2f), 1.32f, 1},
             {cymbals(), 1.32f, 0.4f}},
            2, 0.25f);
}

Sound defeat() {
  // The tune steps down through a D minor chord to the A below, each note softer than the one
  // before. Low strings and drums mark only its first and last note, at 0 and 1.65 seconds.
  const std::vector<Note> tune{{0, 0.5f, A4, 0.7f},
                               {0.55f, 0.5f, F4, 0.65f},
                               {1.1f, 0.5f, D4, 0.6f},
                               {1.65f, 1.3f, A3, 0.55f}};
  return of({{hold(tune, {0.08f, 0.2f, 0.4f, 0.65f, 0.02f, 0.005f, 2})},
             {pluck(D4 / 2, 2, 0.5f), 0, 0.6f},
             {pluck(A3 / 2, 2, 0.5f), 1.65f, 0.6f},
             {drum(55, 1, 0.05f), 0, 0.5f},
             {drum(55, 1, 0.05f), 1.65f, 0.5f}},
            2.2f, 0.3f);
}

}  // namespace

// Builds all sounds anew on each call. Times inside a held tune count from the start of its piece:
// in 05-LevelUp the horns enter at 0.3 and their third note comes 0.34 later, so the second drum
// and the cymbals wait at 0.64 to meet it. Moving the horns means moving those too.
std::vector<Effect> allEffects() {
  // Pitches missing from the table are derived in place: E5 / 2 is an octave lower, and Fis4 *
  // 1.122 is a whole tone higher, about 415 Hz. Units/Horn shows the same tie as above, with its
  // drum at 0.17 under the second note.
  return {
      // The city
      {"04-Bird", -29,
       of({{birdCall(3100, 4), 0, 1, -0.6f},
           {birdCall(2700, 3), 0.75f, 0.5f, 0.5f},
           {birdCall(3300, 2), 1.4f, 0.7f, -0.5f}},
          1.2f, 0.3f)},
      {"06-Sea", -26, sea()},
      {"05-LevelUp", -19,
       with(strings({D4, Fis4, A4, D5, Fis5, A5}, 0.07f),
            {{hold({{0, 0.16f, A4, 0.7f}, {0.17f, 0.16f, D5, 0.75f}, {0.34f, 0.9f, Fis5, 0.8f}},
                   horns),
              0.3f, 0.7f},
             {drum(66, 0.7f, 0.2f), 0.3f, 0.5f},
             {drum(66, 0.9f, 0.2f), 0.64f, 0.7f},
             {cymbals(), 0.64f, 0.25f, 0.3f}},
            1.8f, 0.25f)},
      {"09-buildingFinish", -21,
       with(strings({D5, A5, D6}, 0.06f),
            {{wood(420), 0, 0}, {bell(D5, 1.6f), 0.02f, 0.25f}, {thump(80, 0.25f), 0, 0.5f}}, 1.2f,
            0.2f)},
      {"13-BuildPutDown", -22,
       with(shower(0.3f, 10, stone), {{thump(75, 0.3f), 0, 1}, {wood(210), 0.02f, 0.4f}}, 0.4f)},
      {"19-GainGold", -24, with(shower(0.45f, 11, coin), {{coin(), 0.02f, 0.8f}}, 0.4f)},
      {"20-GainFood", -24,
       with(shower(0.3f, 16, leaf),
            {{wood(300), 0.02f, 0.5f},
             {pluck(D5, 0.5f, 0.5f), 0.05f, 0.3f},
             {pluck(A5, 0.5f, 0.5f), 0.14f, 0.3f}},
            0.4f)},
      {"104-ObtainGift", -20,
       with(strings({D4, A4, D5, E5, Fis5, A5, D6}, 0.055f), {{cymbals(), 0.35f, 0.3f}}, 1.6f,
            0.25f)},
      {"Buttons/Click", -29, of({{wood(620)}, {wood(410), 0.012f, 0.4f}}, 0.2f, 0.05f)},

      // A building that is taken in hand
      {"Buildings/Stone", -26, with(shower(0.12f, 4, stone), {{thump(110, 0.12f), 0, 0.6f}}, 0.3f)},
      {"Buildings/Wood", -26, of({{wood(260)}, {wood(330), 0.09f, 0.7f}}, 0.3f)},
      {"Buildings/Town", -24,
       of({{bell(D5, 1.4f), 0, 0.7f},
           {pluck(D4, 1, 0.6f), 0, 0.8f},
           {pluck(A4, 1, 0.6f), 0.04f, 0.6f}},
          1.2f, 0.2f)},
      {"Buildings/Mine", -26,
       with(shower(0.25f, 5, stone),
            {{metal(1500, 0.2f), 0, 0.6f}, {metal(1620, 0.18f), 0.19f, 0.45f}}, 0.4f)},
      {"Buildings/Farm", -26,
       with(shower(0.35f, 22, leaf), {{rush(0.3f, 1800, 3200), 0, 0.5f}}, 0.3f)},
      {"Buildings/Coins", -26, with(shower(0.25f, 7, coin), {{wood(190), 0, 0.8f}}, 0.3f)},
      {"Buildings/Sacks", -26, with(shower(0.2f, 12, leaf), {{thump(90, 0.15f), 0, 0.8f}}, 0.3f)},
      {"Buildings/Arms", -26,
       of({{metal(1150, 0.45f), 0.03f, 0.5f},
           {rush(0.2f, 2500, 5500, 3), 0, 0.8f},
           {drum(90, 0.3f, 0.3f), 0.05f, 0.5f}})},
      {"Buildings/Cups", -26,
       of({{metal(1850, 0.3f), 0, 0.4f, -0.2f},
           {metal(2250, 0.28f), 0.11f, 0.3f, 0.2f},
           {wood(230), 0.24f, 0.7f}})},
      {"Buildings/Brew", -26, with(shower(0.6f, 9, bubble), {{wood(500), 0, 0.1f}}, 0.4f)},
      {"Buildings/Shrine", -26, of({{bell(A4, 1.8f)}, {bell(E5, 1.5f), 0.1f, 0.5f}}, 1.8f, 0.3f)},
      {"Buildings/Anvil", -26,
       of({{metal(980, 0.6f)}, {metal(980, 0.4f), 0.16f, 0.4f}, {thump(140, 0.1f), 0, 0.5f}},
          0.6f)},
      {"Buildings/Tower", -26,
       of({{wood(150)}, {throat(95, 130, 0.18f, 420), 0.05f, 0.25f}, {wood(280), 0.22f, 0.6f}},
          0.4f)},
      {"Buildings/Cloth", -27,
       of({{rush(0.16f, 700, 1500, 0.8f)}, {rush(0.2f, 900, 500, 0.8f), 0.14f, 0.7f}}, 0.2f)},
      {"Buildings/Water", -26,
       with(shower(0.5f, 12, bubble), {{rush(0.6f, 900, 1800, 0.7f), 0, 0.7f}}, 0.4f)},

      // A battle
      {"21-Win", -18, victory()},
      {"22-Lose", -20, defeat()},
      {"23-BuildDestory", -21,
       with(shower(1.1f, 60, stone),
            {{thump(52, 0.6f)},
             {rush(1.2f, 500, 200, 0.6f), 0, 1.2f},
             {wood(170), 0.05f, 0.6f},
             {wood(130), 0.25f, 0.5f}},
            0.9f, 0.2f)},
      {"109-LightingPre", -25,
       with(shower(0.9f, 45, spark), {{rush(1, 200, 900, 1), 0, 1}}, 1, 0.2f)},
      {"110-LightingAttackLong", -19, thunder(0.35f, 2.2f)},
      {"111-LightingAttackShort", -22, thunder(0.2f, 0.7f)},
      {"112-GlassBroken", -24,
       with(shower(0.5f, 26, shard), {{spark(), 0, 2}, {thump(160, 0.06f), 0, 0.5f}}, 0.5f)},

      // Soldiers: brought into battle, striking and falling
      {"Units/Ready", -27,
       of({{thump(100, 0.1f)},
           {metal(1400, 0.12f), 0.02f, 0.2f},
           {thump(95, 0.1f), 0.11f, 0.8f},
           {leaf(), 0.05f, 0.5f}},
          0.3f)},
      {"Units/Riders", -26, hoofs(6)},
      {"Units/Giant", -24,
       with(shower(0.2f, 6, stone), {{thump(48, 0.4f)}, {thump(46, 0.4f), 0.32f, 0.8f}}, 0.5f)},
      {"Units/Wings", -26,
       of({{rush(0.24f, 250, 700, 0.8f), 0, 1, -0.3f},
           {rush(0.26f, 250, 650, 0.8f), 0.27f, 0.9f, 0.3f}},
          0.4f)},
      {"Units/Horn", -21,
       of({{hold({{0, 0.16f, D4, 0.7f}, {0.17f, 0.6f, A4, 0.85f}}, horns)},
           {drum(70, 0.5f, 0.2f), 0.17f, 0.6f}},
          1.4f, 0.25f)},
      {"Units/Swing", -32, of({{rush(0.17f, 700, 2300, 1.6f)}}, 0.2f, 0.05f)},
      {"Units/Sword", -26,
       of({{metal(1720, 0.22f), 0, 0.5f}, {spark(), 0, 1}, {thump(210, 0.05f), 0, 0.5f}}, 0.3f)},
      {"Units/Dagger", -28, of({{metal(2700, 0.12f), 0, 0.35f}, {leaf(), 0, 1}}, 0.2f)},
      {"Units/Lance", -26,
       of({{wood(290)}, {metal(1280, 0.18f), 0.01f, 0.4f}, {thump(130, 0.09f), 0, 0.7f}}, 0.3f)},
      {"Units/Club", -24,
       with(shower(0.15f, 5, stone), {{thump(68, 0.25f)}, {wood(160), 0, 0.5f}}, 0.4f)},
      {"Units/Claws", -27,
       of({{rush(0.09f, 3200, 1700, 2)},
           {rush(0.08f, 3000, 1500, 2), 0.05f, 0.8f},
           {thump(140, 0.07f), 0.05f, 0.5f}},
          0.3f)},
      {"Units/Heal", -28,
       with(strings({A4, D5, Fis5}, 0.05f, 0.4f),
            {{hold({{0, 0.4f, A5, 0.4f}}, flute), 0.05f, 0.4f}}, 1, 0.3f)},
      {"Units/Fall", -28,
       of({{throat(175, 110, 0.18f, 620), 0, 0.8f},
           {thump(85, 0.15f), 0.16f, 0.8f},
           {metal(1250, 0.15f), 0.18f, 0.12f}},
          0.3f)},
      {"Units/BeastFall", -26,
       of({{throat(130, 65, 0.45f, 480)}, {thump(60, 0.3f), 0.35f, 1}}, 0.5f)},
      {"Units/Skill", -22,
       with(strings({D4, A4, D5}, 0.03f),
            {{rush(0.4f, 400, 3000)},
             {metal(880, 0.7f), 0.3f, 0.35f},
             {drum(64, 0.6f, 0.3f), 0.3f, 0.9f}},
            1, 0.2f)},

      // Shots: fired, and where they land
      {"Shots/Bow", -29,
       of({{pluck(150, 0.15f, 0.9f), 0, 0.8f}, {rush(0.16f, 3200, 1300, 2), 0.01f, 0.8f}}, 0.2f,
          0.05f)},
      {"Shots/Ballista", -26,
       of({{pluck(85, 0.3f, 0.9f)}, {wood(180), 0, 0.9f}, {rush(0.25f, 2200, 700), 0.02f, 0.8f}},
          0.3f)},
      {"Shots/Catapult", -25,
       of({{wood(120)}, {rush(0.4f, 300, 900, 1), 0.03f, 0.9f}, {thump(70, 0.2f), 0, 0.8f}}, 0.4f)},
      {"Shots/Fire", -27,
       with(shower(0.4f, 22, spark), {{rush(0.45f, 900, 300, 0.7f), 0, 1.3f}}, 0.4f)},
      {"Shots/Magic", -28,
       of({{hold({{0, 0.06f, A5, 0.6f}, {0.06f, 0.06f, D6, 0.6f}, {0.12f, 0.12f, A5 * 2, 0.5f}},
                 {0.01f, 0.08f, 0.1f, 0.4f, 0.1f})},
           {rush(0.25f, 1500, 5000, 2), 0, 0.6f}},
          0.7f, 0.25f)},
      {"Shots/Eagle", -27,
       of({{filtered(throat(1900, 1150, 0.35f, 1700), {Resonance::Above, 900})},
           {rush(0.2f, 400, 900), 0, 0.4f}},
          0.7f, 0.25f)},
      {"Shots/Slime", -27,
       with(shower(0.15f, 5, bubble), {{rush(0.15f, 300, 900, 2.5f), 0, 0.9f}}, 0.2f)},
      {"Shots/ArrowHit", -30, of({{wood(380), 0, 0.8f}, {leaf(), 0, 0.5f}}, 0.2f, 0.05f)},
      {"Shots/Blast", -23, blast(62, 0.5f)},
      {"Shots/Burn", -27,
       with(shower(0.35f, 20, spark),
            {{thump(110, 0.12f), 0, 0.6f}, {rush(0.3f, 1200, 350, 0.8f), 0, 1}}, 0.3f)},
      {"Shots/Splash", -27,
       with(shower(0.2f, 8, bubble),
            {{dying(filtered(noise(0.15f), {Resonance::Below, 900}), 0.12f), 0, 0.9f}}, 0.3f)},

      // Pets
      {"Pets/jingzhong_01", -20,
       of({{bell(D4, 1.5f)},
           {bell(D4, 1.5f), 0.42f, 0.95f},
           {bell(D4, 2.4f), 0.84f, 1},
           {drum(58, 0.8f, 0.1f), 0, 0.4f},
           {drum(58, 0.8f, 0.1f), 0.84f, 0.5f}},
          1.6f, 0.2f)},
      {"Pets/pet_magicbox", -21,
       with(strings({A3, E5 / 2, A4, Fis4 * 1.122f, E5, A5}, 0.08f, 0.6f),
            {{wood(240)}, {rush(0.6f, 900, 5000, 2), 0.05f, 0.35f}, {cymbals(), 0.45f, 0.25f}},
            1.8f, 0.3f)},
      {"Pets/Ready", -25, of({{throat(150, 240, 0.3f, 650)}, {thump(80, 0.2f), 0, 0.4f}}, 0.5f)},
      {"Pets/Strike", -27,
       of({{throat(210, 150, 0.13f, 700), 0, 0.5f}, {rush(0.14f, 800, 2200), 0.03f, 0.9f}}, 0.3f)},
      {"Pets/Bite", -26,
       of({{wood(340), 0, 0.5f}, {thump(120, 0.1f)}, {rush(0.08f, 2500, 1300, 2), 0, 0.8f}}, 0.3f)},
      {"Pets/Roar", -22,
       of({{throat(95, 62, 0.8f, 430)},
           {throat(143, 90, 0.75f, 560), 0.03f, 0.6f},
           {rush(0.8f, 700, 300, 0.8f), 0, 0.15f}},
          1, 0.2f)},
      {"Pets/Cry", -23,
       of({{filtered(throat(1500, 900, 0.55f, 1500), {Resonance::Above, 700})}}, 1.1f, 0.3f)},
      {"Pets/Howl", -23,
       of({{throat(260, 420, 0.35f, 700)}, {throat(420, 330, 0.7f, 800), 0.33f, 0.9f}}, 1.4f,
          0.3f)},
      {"Pets/Skill", -22, blast(55, 0.6f)},
      {"Pets/Victory", -23,
       of({{throat(170, 290, 0.25f, 700)}, {throat(200, 330, 0.35f, 760), 0.3f, 1}}, 0.9f, 0.25f)},
      {"Pets/Fall", -24, of({{throat(180, 75, 0.6f, 520)}, {thump(58, 0.3f), 0.5f, 1}}, 0.7f)},
  };
}
