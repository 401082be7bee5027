// Symbols that stand for resources, values and actions, each within a square of 100 units.
#include "game/stand_ins/StandIn.h"

namespace {

using P = ShapePainter;

// Turns the words of a name into a small drawing made of simple shapes. find() runs the words down
// an ordered table that pairs word lists with drawing functions, and the first match wins.
// symbol() then calls that function or, where further words or a number matter, compares its
// address to pick a variant in another colour, size or figure. isSymbol() does the same lookup
// without painting. The drawing functions keep no state: they share the colours below and paint
// from back to front, so the order of calls inside one decides what hides what.
const Color gold = Color::fromHex("F6BE3B"), orange = Color::fromHex("F08A34"),
            red = Color::fromHex("DE4B3F"), rose = Color::fromHex("E0679A"),
            violet = Color::fromHex("9266CF"), blue = Color::fromHex("4586E0"),
            sky = Color::fromHex("58BDEB"), teal = Color::fromHex("33B3A0"),
            green = Color::fromHex("62BB4E"), brown = Color::fromHex("A76D40"),
            cream = Color::fromHex("F7E7C4"), steel = Color::fromHex("AEBACB"),
            iron = Color::fromHex("6E7F99"), white = Color::fromHex("FBFBF6"),
            night = Color::fromHex("34405C");

// Angles run clockwise from straight up, because y grows downwards: 0 degrees lies above the
// centre and 90 to its right, so around({50, 50}, 25, 90) gives {75, 50}.
Vec2 around(Vec2 center, float radius, float degrees) {
  const float angle = degrees * num::toRadians;
  return center + Vec2{num::sin(angle), -num::cos(angle)} * radius;
}

// Walks once round the centre and alternates tips at the full radius with notches at radius *
// inner, beginning with a tip that points straight up. An inner near 1 gives a blunt, sun-like
// edge, a small one gives thin spikes.
std::vector<Vec2> star(Vec2 center, float radius, int points = 5, float inner = 0.48f) {
  std::vector<Vec2> corners;
  for (int i = 0; i < points * 2; ++i) {
    // Tips and notches together make points * 2 corners, so one step is 180 / points degrees: 36
    // for the usual five points, with tips at 0, 72, 144, 216 and 288.
    const float turn = 180.0f * static_cast<float>(i) / static_cast<float>(points);
    corners.push_back(around(center, i % 2 == 0 ? radius : radius * inner, turn));
  }
  return corners;
}

void coin(P& p) {
  p.circle({50, 50}, 40, Paint::solid(gold));
  p.circle({50, 50}, 29, Paint::solid(darker(gold, 0.16f), 0, 3));
  p.polygon(star({50, 51}, 19), Paint::solid(lighter(gold, 0.35f), 0, 3), 2);
}
void leaves(P& p, Color color) {
  // The stem goes first, so that the leaves and the middle cover its upper end.
  p.line({{50, 52}, {56, 76}, {68, 92}}, 7, Paint::solid(darker(color, 0.25f)));
  for (const Vec2 at : {Vec2{32, 30}, Vec2{68, 30}, Vec2{32, 62}, Vec2{68, 62}}) {
    p.circle(at, 20, Paint::solid(color, 2.5f, 6));
  }
  p.circle({50, 46}, 9, Paint::flat(darker(color, 0.2f)));
}
void clover(P& p) { leaves(p, gold); }
void loaf(P& p) {
  p.ellipse({50, 54}, {44, 29}, Paint::solid(Color::fromHex("D69A55"), 2.5f, 10));
  for (const float x : {30.0f, 50.0f, 70.0f})
    p.line({{x + 5, 38}, {x - 5, 60}}, 7, Paint::flat(cream));
}
void food(P& p) {
  // The bone comes before the meat, which hides its inner end.
  p.line({{66, 34}, {82, 18}}, 10, Paint::solid(cream));
  p.circle({80, 13}, 7, Paint::solid(cream));
  p.circle({87, 21}, 7, Paint::solid(cream));
  p.ellipse({44, 56}, {34, 31}, Paint::solid(Color::fromHex("C9683B"), 2.5f, 12));
  p.ellipse({34, 46}, {10, 7}, Paint::flat({1, 1, 1, 0.35f}));
}
// Stacks three bars: the upper one spans y 26 to 50 and the two lower ones 50 to 74. The second
// polygon in the loop is the light strip along a bar's top edge, moved by the same offset.
void ingot(P& p) {
  for (const Vec2 at : {Vec2{26, 38}, Vec2{0, 62}, Vec2{50, 62}}) {
    p.polygon({at + Vec2{12, -12}, at + Vec2{38, -12}, at + Vec2{47, 12}, at + Vec2{3, 12}},
              Paint::solid(iron, 2.5f, 5), 2);
    p.polygon({at + Vec2{15, -10}, at + Vec2{35, -10}, at + Vec2{37, -4}, at + Vec2{13, -4}},
              Paint::flat(lighter(iron, 0.45f)), 0.5f);
  }
}
// Paints the whole outline once with its edge, then lays edgeless facets over it in lighter and
// darker tones. The lower left facet has no polygon of its own: it is the base colour showing
// through, so a change to the neighbouring facets changes its shape too.
void jewel(P& p, Color color) {
  p.polygon({{26, 20}, {74, 20}, {92, 44}, {50, 88}, {8, 44}}, Paint::solid(color, 2.5f, 0), 2);
  p.polygon({{26, 20}, {34, 44}, {8, 44}}, Paint::flat(lighter(color, 0.3f)), 0);
  p.polygon({{26, 20}, {74, 20}, {66, 44}, {34, 44}}, Paint::flat(lighter(color, 0.55f)), 0);
  p.polygon({{74, 20}, {92, 44}, {66, 44}}, Paint::flat(lighter(color, 0.15f)), 0);
  p.polygon({{34, 44}, {66, 44}, {50, 88}}, Paint::flat(lighter(color, 0.2f)), 0);
  p.polygon({{66, 44}, {92, 44}, {50, 88}}, Paint::flat(darker(color, 0.18f)), 0);
}
void gem(P& p) { jewel(p, green); }
void ruby(P& p) { jewel(p, red); }

void sword(P& p) {
  p.polygon({{84, 8}, {90, 10}, {92, 16}, {44, 66}, {34, 56}}, Paint::solid(steel, 2.5f, 3), 1);
  p.line({{86, 14}, {41, 60}}, 1.6f, Paint::flat({1, 1, 1, 0.8f}));
  // Guard, grip and pommel follow the blade, so that they cover its lower end.
  p.line({{28, 48}, {52, 72}}, 8, Paint::solid(gold, 2.5f, 3));
  p.line({{36, 64}, {20, 80}}, 9, Paint::solid(brown, 2.5f, 3));
  p.circle({17, 83}, 8, Paint::solid(gold, 2.5f, 3));
}
void crossed(P& p) {
  sword(p);
  // The second sword is the first one flipped left to right. Its origin lies at x 100 because
  // flipped x runs backwards from there: the point near x 90 lands near x 10, still inside the
  // square.
  p.within({100, 0}, 1, true, [&] { sword(p); });
}
// Samples a closed curve at 40 steps of pi / 20, which is one full turn without repeating the
// first point. Step 0 gives {50, 33}, the notch at the top, step 10 reaches the right side at x
// 90, and step 20 gives {50, 87}, the point at the bottom.
void heart(P& p) {
  std::vector<Vec2> line;
  for (int i = 0; i < 40; ++i) {
    const float t = static_cast<float>(i) * num::pi / 20, s = num::sin(t);
    line.push_back({50 + 40 * s * s * s, 46 - 32 * num::cos(t) + 12 * num::cos(2 * t) +
                                             5 * num::cos(3 * t) + 2 * num::cos(4 * t)});
  }
  p.polygon(line, Paint::solid(red, 2.5f, 12), 1);
  p.ellipse({31, 33}, {9, 6}, Paint::flat({1, 1, 1, 0.45f}));
}
void shield(P& p) {
  const std::vector<Vec2> line{{50, 8},  {86, 18}, {84, 54}, {70, 78},
                               {50, 93}, {30, 78}, {16, 54}, {14, 18}};
  p.polygon(line, Paint::solid(steel, 2.5f, 5), 2);
  // The two halves share the line x = 50, from y 20 to 80, and differ in tone, which makes the
  // ridge down the middle. Move that line in both or a gap opens.
  p.polygon({{50, 20}, {50, 80}, {37, 69}, {27, 50}, {26, 27}}, Paint::flat(lighter(blue, 0.15f)),
            1);
  p.polygon({{50, 20}, {50, 80}, {63, 69}, {73, 50}, {74, 27}}, Paint::flat(darker(blue, 0.12f)),
            1);
}
void clock(P& p) {
  p.circle({50, 50}, 41, Paint::solid(gold));
  p.circle({50, 50}, 31, {white, darker(white, 0.08f), darker(gold, 0.5f), 1.5f});
  // Twelve marks, 30 degrees apart, starting at the top.
  for (int i = 0; i < 12; ++i)
    p.circle(around({50, 50}, 25, static_cast<float>(i) * 30), 1.8f, Paint::flat(night));
  p.line({{50, 50}, {50, 30}}, 5, Paint::flat(night));
  p.line({{50, 50}, {63, 57}}, 5, Paint::flat(red));
  p.circle({50, 50}, 4, Paint::flat(night));
}
// The glass narrows to a waist at y 50, and the sand is two separate triangles above and below it.
// The frame bars come last because they cover the flat ends of the glass.
void hourglass(P& p, Color frame) {
  p.polygon({{24, 14}, {76, 14}, {55, 50}, {76, 86}, {24, 86}, {45, 50}},
            Paint::solid(Color::fromHex("DCE9F2"), 2.5f, 4), 2);
  p.polygon({{35, 30}, {65, 30}, {50, 52}}, Paint::flat(orange), 1);
  p.polygon({{29, 84}, {71, 84}, {50, 62}}, Paint::flat(orange), 1);
  for (const float y : {6.0f, 82.0f}) p.box({16, y, 68, 12}, 4, Paint::solid(frame, 2.5f, 3));
}
// The table needs a function that takes just the painter, hence this overload in the default
// colour. Because the name is overloaded, symbol() must cast it to the table's type before it can
// compare addresses.
void hourglass(P& p) { hourglass(p, brown); }
void helmet(P& p) {
  // The crest goes behind the helmet, which covers its lower part.
  p.polygon({{14, 42}, {18, 20}, {34, 7}, {50, 4}, {66, 7}, {82, 20}, {86, 42}},
            Paint::solid(red, 2.5f, 9), 3);
  p.polygon(
      {{22, 46}, {28, 28}, {50, 18}, {72, 28}, {78, 46}, {74, 82}, {58, 92}, {42, 92}, {26, 82}},
      Paint::solid(gold, 2.5f, 9), 3);
  p.polygon({{32, 50}, {68, 50}, {66, 62}, {56, 64}, {55, 93}, {45, 93}, {44, 64}, {34, 62}},
            Paint::flat(night), 1.5f);
  p.box({20, 40, 60, 8}, 4, Paint::solid(lighter(gold, 0.2f), 1.5f, 3));
}
// The chain is a parabola sampled at 21 points: t runs from -1 to 1, so it starts at {14, 14},
// hangs down to {50, 64} and rises to {86, 14}.
void necklace(P& p) {
  std::vector<Vec2> chain;
  for (int i = -10; i <= 10; ++i) {
    const float t = static_cast<float>(i) / 10;
    chain.push_back({50 + 36 * t, 14 + 50 * (1 - t * t)});
  }
  p.line(chain, 5, Paint::solid(gold, 2, 2));
  // At 0.4 of its size and moved by {30, 52}, the ruby's middle lands at 50 * 0.4 + 30 = 50, and
  // its top at 20 * 0.4 + 52 = 60, just above the lowest point of the chain, so that it seems to
  // hang from it.
  p.within({30, 52}, 0.4f, false, [&] { ruby(p); });
}
void boots(P& p) {
  const auto boot = [&] {
    p.polygon({{30, 8}, {58, 8}, {57, 56}, {82, 68}, {88, 84}, {28, 84}}, Paint::solid(brown), 3);
    p.box({26, 6, 36, 13}, 4, Paint::solid(lighter(brown, 0.3f), 2.5f, 3));
    p.box({26, 82, 64, 9}, 3, Paint::solid(darker(brown, 0.4f), 2.5f, 2));
  };
  p.within({-12, 2}, 0.8f, false, boot);
  // The nearer boot is lower and to the right, and is painted second to overlap the other.
  p.within({18, 18}, 0.8f, false, boot);
}
void leggings(P& p) {
  p.polygon({{22, 12}, {78, 12}, {84, 90}, {58, 90}, {50, 42}, {42, 90}, {16, 90}},
            Paint::solid(steel, 2.5f, 6), 3);
  p.box({19, 8, 62, 13}, 4, Paint::solid(brown, 2.5f, 3));
  p.box({43, 6, 14, 17}, 3, Paint::solid(gold, 2, 2));
}
void cuirass(P& p) {
  p.polygon(
      {{14, 16}, {34, 10}, {50, 24}, {66, 10}, {86, 16}, {80, 46}, {76, 88}, {24, 88}, {20, 46}},
      Paint::solid(steel, 2.5f, 7), 3);
  p.line({{50, 26}, {50, 84}}, 2.5f, Paint::flat(darker(steel, 0.35f)));
  p.line({{26, 50}, {50, 56}, {74, 50}}, 2.5f, Paint::flat(darker(steel, 0.35f)));
  p.box({21, 76, 58, 12}, 3, Paint::solid(gold, 2.5f, 3));
}
void key(P& p) {
  p.line({{44, 44}, {86, 86}}, 10, Paint::solid(gold, 2.5f, 3));
  p.line({{70, 72}, {82, 60}}, 8, Paint::solid(gold, 2.5f, 3));
  // The ring covers the upper end of the shaft, which starts inside it at {44, 44}.
  p.circle({32, 32}, 23, Paint::solid(gold));
  p.circle({32, 32}, 9, Paint::flat(darker(gold, 0.6f)));
}
// Gold, silver and bronze are 1 to 3, and 4 is dull, for those who have won none yet.
void placed(P& p, int number) {
  // Any number other than 2, 3 or 4 gives gold, so a name that carries 0 looks like a first place.
  const Color metal = number == 2   ? steel
                      : number == 3 ? Color::fromHex("C9824A")
                      : number == 4 ? Color::fromHex("85827A")
                                    : gold;
  p.polygon({{26, 6}, {46, 6}, {58, 44}, {40, 48}}, Paint::solid(blue, 2.5f, 3), 1);
  p.polygon({{74, 6}, {54, 6}, {42, 44}, {60, 48}}, Paint::solid(lighter(blue, 0.2f), 2.5f, 3), 1);
  // The disc hides the place where the two ribbons cross.
  p.circle({50, 64}, 29, Paint::solid(metal));
  p.polygon(star({50, 65}, 17), Paint::solid(white, 0, 3), 1);
}
// symbol() recognises this function by its address and calls placed() with the number of the name
// instead, so a change to how numbered medals look belongs in placed().
void medal(P& p) { placed(p, 1); }
void rated(P& p, Color color) { p.polygon(star({50, 54}, 46), Paint::solid(color, 2.5f, 9), 4); }
// This overload is the one in the table. symbol() compares against it and then calls the one above
// with a colour chosen from the words.
void rated(P& p) { rated(p, gold); }
void trophy(P& p) {
  // The handles come before the cup, whose sides cover their inner ends.
  p.line({{24, 22}, {10, 24}, {14, 44}, {32, 50}}, 6, Paint::solid(gold, 2.5f, 2));
  p.line({{76, 22}, {90, 24}, {86, 44}, {68, 50}}, 6, Paint::solid(gold, 2.5f, 2));
  p.box({44, 56, 12, 22}, 2, Paint::solid(darker(gold, 0.15f), 2.5f, 3));
  p.polygon({{22, 10}, {78, 10}, {74, 44}, {60, 62}, {40, 62}, {26, 44}},
            Paint::solid(gold, 2.5f, 9), 3);
  p.box({28, 76, 44, 15}, 4, Paint::solid(brown, 2.5f, 4));
}
void padlock(P& p) {
  // Both ends of the shackle reach down to y 48, below the top of the body at y 44, so the body
  // has to be painted after it.
  p.line({{31, 48}, {31, 32}, {38, 20}, {50, 16}, {62, 20}, {69, 32}, {69, 48}}, 10,
         Paint::solid(steel, 2.5f, 3));
  p.box({20, 44, 60, 46}, 9, Paint::solid(gold, 2.5f, 7));
  p.circle({50, 62}, 6.5f, Paint::flat(night));
  p.line({{50, 64}, {50, 76}}, 6, Paint::flat(night));
}
void cross(P& p) {
  // The first pass paints the bars with an edge, the second without. In a single pass the edge of
  // the second bar would cut across the first; the flat pass paints over the edges inside the
  // crossing and leaves those around the outside. Other symbols joined from several shapes use the
  // same two passes.
  for (const bool edge : {true, false}) {  // both bars as one shape
    const Paint paint = edge ? Paint::solid(white, 3, 0) : Paint::flat(white);
    p.line({{26, 26}, {74, 74}}, 15, paint);
    p.line({{74, 26}, {26, 74}}, 15, paint);
  }
}
void tick(P& p) { p.line({{20, 54}, {42, 75}, {80, 28}}, 15, Paint::solid(white, 3, 0)); }
void plus(P& p) {
  for (const bool edge : {true, false}) {
    const Paint paint = edge ? Paint::solid(white, 3, 0) : Paint::flat(white);
    p.line({{50, 22}, {50, 78}}, 17, paint);
    p.line({{22, 50}, {78, 50}}, 17, paint);
  }
}
void minus(P& p) { p.line({{22, 50}, {78, 50}}, 17, Paint::solid(white, 3, 0)); }
// The outline points up, and turn counts quarter turns clockwise: 0 is up, 1 right, 2 down and 3
// left.
void arrow(P& p, int turn) {
  std::vector<Vec2> line{{50, 12}, {86, 50}, {64, 50}, {64, 86}, {36, 86}, {36, 50}, {14, 50}};
  for (Vec2& at : line) {
    // One quarter turn about {50, 50}. The tip {50, 12} goes to {88, 50}, then {50, 88}, then {12,
    // 50}. The right side is built in full before it is assigned, so at.x is still the old value
    // when it is read.
    for (int i = 0; i < turn; ++i) at = {100 - at.y, at.x};
  }
  p.polygon(line, Paint::solid(white, 3, 4), 2);
}
void up(P& p) { arrow(p, 0); }
void right(P& p) { arrow(p, 1); }
void down(P& p) { arrow(p, 2); }
void left(P& p) { arrow(p, 3); }
// Eight teeth, 45 degrees apart, and the disc are painted twice, with an edge and then without, to
// merge them into one outline. The teeth start at radius 24, inside the disc of radius 31, so no
// gap shows at their feet.
void gear(P& p) {
  for (const bool edge : {true, false}) {
    const Paint paint = edge ? Paint::solid(steel) : Paint::solid(steel, 0, 0);
    for (int i = 0; i < 8; ++i) {
      const float turn = static_cast<float>(i) * 45;
      p.line({around({50, 50}, 24, turn), around({50, 50}, 37, turn)}, 14, paint);
    }
    p.circle({50, 50}, 31, paint);
  }
  // The hole must come after both passes, or the disc would fill it again.
  p.circle({50, 50}, 13, {night, lighter(night, 0.2f), darker(steel, 0.5f), 2});
}
void letter(P& p) {
  p.box({10, 24, 80, 54}, 6, Paint::solid(cream, 2.5f, 4));
  // The flap's folds meet at {50, 58}, and the seal is centred on that same point.
  p.line({{14, 30}, {50, 58}, {86, 30}}, 4, Paint::flat(darker(cream, 0.45f)));
  p.circle({50, 58}, 9, Paint::solid(red, 1.5f, 4));
}
void bubble(P& p) {
  p.polygon({{26, 62}, {52, 62}, {24, 90}}, Paint::solid(white, 2.5f, 0), 2);
  p.box({8, 16, 84, 54}, 20, Paint::solid(white, 2.5f, 5));
  // Painted without an edge over the bottom of the box, which ends at y 70, so that its edge does
  // not separate the tail from the bubble.
  p.polygon({{30, 60}, {46, 60}, {28, 80}}, Paint::flat(darker(white, 0.08f)), 1);
  for (const float x : {30.0f, 50.0f, 70.0f}) p.circle({x, 43}, 6, Paint::flat(blue));
}
void bag(P& p) {
  p.line({{34, 40}, {36, 22}, {50, 14}, {64, 22}, {66, 40}}, 6, Paint::solid(brown, 2, 0));
  p.polygon({{18, 36}, {82, 36}, {90, 88}, {10, 88}}, Paint::solid(orange, 2.5f, 7), 3);
  p.circle({50, 63}, 15, Paint::solid(gold, 2, 4));
}
void chest(P& p) {
  p.box({10, 44, 80, 44}, 5, Paint::solid(brown, 2.5f, 5));
  p.box({10, 16, 80, 34}, 15, Paint::solid(lighter(brown, 0.12f), 2.5f, 6));
  // The bands run over both the lid and the body, so they come after the two boxes and before the
  // lock.
  for (const float x : {20.0f, 70.0f}) p.box({x, 17, 10, 70}, 1, Paint::solid(gold, 1.5f, 3));
  p.box({39, 38, 22, 24}, 5, Paint::solid(gold, 2.5f, 4));
  p.circle({50, 48}, 4, Paint::flat(night));
}
void present(P& p) {
  p.box({16, 44, 68, 44}, 4, Paint::solid(rose, 2.5f, 5));
  p.box({10, 30, 80, 19}, 4, Paint::solid(lighter(rose, 0.15f), 2.5f, 4));
  // One ribbon from y 30 to 88 covers lid and box together, so it has to follow both.
  p.box({43, 30, 14, 58}, 0, Paint::flat(gold));
  p.ellipse({36, 20}, {14, 9}, Paint::solid(gold, 2.5f, 4));
  p.ellipse({64, 20}, {14, 9}, Paint::solid(gold, 2.5f, 4));
}
void flask(P& p) {
  p.polygon({{42, 12}, {58, 12}, {58, 38}, {82, 78}, {74, 90}, {26, 90}, {18, 78}, {42, 38}},
            Paint::solid(Color::fromHex("DCE9F2"), 2.5f, 4), 2);
  // The liquid keeps inside the glass outline; if the flask changes shape, these corners have to
  // move with it.
  p.polygon({{34, 58}, {66, 58}, {78, 78}, {72, 86}, {28, 86}, {22, 78}},
            Paint::solid(violet, 0, 5), 1);
  p.box({36, 8, 28, 10}, 3, Paint::solid(brown, 2.5f, 3));
  p.circle({43, 70}, 5, Paint::flat({1, 1, 1, 0.5f}));
  p.circle({57, 77}, 3.5f, Paint::flat({1, 1, 1, 0.5f}));
}
void flame(P& p) {
  p.polygon({{50, 6},
             {62, 26},
             {76, 38},
             {82, 60},
             {72, 82},
             {50, 92},
             {28, 82},
             {18, 60},
             {26, 42},
             {34, 50},
             {38, 28}},
            Paint::solid(red, 2.5f, 8), 3);
  p.polygon({{51, 34}, {64, 54}, {66, 72}, {50, 85}, {35, 72}, {38, 58}, {46, 60}},
            Paint::solid(gold, 0, 6), 3);
}
void bolt(P& p) {
  p.polygon({{58, 6}, {20, 54}, {44, 54}, {36, 94}, {80, 40}, {54, 40}, {70, 6}},
            Paint::solid(gold, 2.5f, 5), 1);
}
// Of damage, hit points and speed, 1 to 3.
void bonus(P& p) { sword(p); }
// Six arms, 60 degrees apart, are painted in two passes so that they join in the middle without
// edges across each other. The lighter second pass leaves the darker blue as a rim.
void frost(P& p) {
  for (const bool edge : {true, false}) {
    const Paint paint = edge ? Paint::solid(sky, 2.5f, 0) : Paint::flat(lighter(sky, 0.45f));
    for (int i = 0; i < 6; ++i) {
      const float turn = static_cast<float>(i) * 60;
      // The fork sits on the arm at radius 26 and sends out two twigs of length 13, turned 50
      // degrees to either side of the arm's own direction.
      const Vec2 fork = around({50, 50}, 26, turn);
      p.line({{50, 50}, around({50, 50}, 42, turn)}, 6, paint);
      p.line({around(fork, 13, turn - 50), fork, around(fork, 13, turn + 50)}, 5, paint);
    }
  }
}
void waving(P& p, Color color) {
  p.line({{22, 10}, {22, 94}}, 7, Paint::solid(brown, 2.5f, 2));
  p.polygon({{26, 14}, {88, 14}, {74, 36}, {88, 58}, {26, 58}}, Paint::solid(color, 2.5f, 7), 1);
  p.polygon(star({49, 36}, 13), Paint::flat(gold), 1);
}
void flag(P& p) { waving(p, red); }
// One of eighteen, by the number: six cloths, three signs.
void cloth(P& p, int number) {
  const Color colors[] = {blue, red, green, violet, night, teal};
  p.line({{14, 12}, {86, 12}}, 7, Paint::solid(gold, 2.5f, 2));
  p.polygon({{22, 14}, {78, 14}, {78, 92}, {50, 74}, {22, 92}},
            Paint::solid(colors[number % 6], 2.5f, 6), 1);
  if (number / 6 % 3 == 0) {
    p.polygon(star({50, 44}, 17), Paint::solid(gold, 1.5f, 3), 1);
  } else if (number / 6 % 3 == 1) {
    p.polygon(star({50, 44}, 19, 12, 0.7f), Paint::solid(gold, 1.5f, 3), 1);
    p.circle({50, 44}, 8, Paint::solid(white, 0, 2));
  } else {
    // Two bars that form an upright cross, the wide one lying over the tall one.
    p.box({44, 26, 12, 38}, 3, Paint::solid(gold, 1.5f, 3));
    p.box({32, 34, 36, 11}, 3, Paint::solid(gold, 1.5f, 3));
  }
}
void banner(P& p) { cloth(p, 0); }
// One of many people, by the number; 0 is anybody.
void portrait(P& p, int number) {
  // The step divides before the remainder is taken, so with step 2 the colour changes at every
  // second number. The Color is returned by value, because the list it comes from lives no longer
  // than the call's expression. Numbers start at 0 here too, since the remainder is an index.
  const auto of = [number](std::initializer_list<Color> colors, int step) {
    return colors.begin()[number / step % std::ssize(colors)];
  };
  const Color skin =
      of({Color::fromHex("F2C79B"), Color::fromHex("B9794A"), Color::fromHex("E0A673")}, 1);
  const Color hair = of({brown, night, gold, red, Color::fromHex("D8D4CC")}, 1);
  const Color cloth = of({blue, red, gold, Color::fromHex("7A4FA3"), Color::fromHex("4E9A51")}, 2);
  p.polygon({{14, 92}, {20, 68}, {38, 58}, {62, 58}, {80, 68}, {86, 92}},
            Paint::solid(cloth, 2.5f, 8), 2);
  // Long hair goes behind the head, so that just the part beyond the face shows, while the beard
  // and the fringe go over the face.
  if (number % 4 == 3) p.circle({50, 34}, 31, Paint::solid(hair, 2, 4));  // long hair
  p.circle({50, 36}, 24, Paint::solid(skin, 2.5f, 8));
  if (number % 4 == 2) {  // a beard
    p.polygon({{28, 44}, {37, 53}, {63, 53}, {72, 44}, {66, 62}, {50, 70}, {34, 62}},
              Paint::solid(hair, 2, 4), 2);
  }
  p.polygon({{26, 34}, {30, 16}, {50, 8}, {70, 16}, {74, 34}, {62, 24}, {42, 26}},
            Paint::solid(hair, 2, 4), 2);
  p.circle({42, 39}, 3, Paint::flat(night));
  p.circle({58, 39}, 3, Paint::flat(night));
}
void person(P& p) { portrait(p, 0); }
void crown(P& p) {
  p.polygon({{10, 30}, {32, 48}, {50, 16}, {68, 48}, {90, 30}, {82, 82}, {18, 82}},
            Paint::solid(gold, 2.5f, 6), 2);
  for (const Vec2 at : {Vec2{10, 28}, Vec2{50, 14}, Vec2{90, 28}})
    p.circle(at, 6, Paint::solid(rose, 2, 3));
  p.circle({50, 66}, 7, Paint::solid(red, 1.5f, 3));
}
// The handle begins under the rim, at {64, 64}, so the rim is painted over it.
void glass(P& p) {
  p.line({{64, 64}, {86, 86}}, 13, Paint::solid(brown, 2.5f, 4));
  p.circle({42, 42}, 32, Paint::solid(steel));
  p.circle({42, 42}, 22, {lighter(sky, 0.55f), sky, darker(steel, 0.5f), 2});
  p.ellipse({35, 33}, {8, 5}, Paint::flat({1, 1, 1, 0.8f}));
}
void sign(P& p, std::string_view text) {
  p.circle({50, 50}, 41, Paint::solid(blue));
  p.text(text, {50, 50}, 68, 70, Color::white());
}
void info(P& p) { sign(p, "i"); }
void question(P& p) { sign(p, "?"); }
void house(P& p) {
  p.box({22, 44, 56, 46}, 3, Paint::solid(cream, 2.5f, 5));
  p.polygon({{50, 10}, {94, 50}, {6, 50}}, Paint::solid(red, 2.5f, 6), 2);
  p.box({41, 60, 18, 30}, 3, Paint::solid(brown, 2, 3));
}
void hammer(P& p) {
  p.line({{60, 36}, {22, 84}}, 11, Paint::solid(brown, 2.5f, 4));
  p.polygon({{34, 16}, {52, 8}, {90, 38}, {80, 56}, {66, 46}, {58, 48}, {38, 32}},
            Paint::solid(steel, 2.5f, 6), 3);
}
void skull(P& p) {
  p.box({32, 60, 36, 30}, 6, Paint::solid(white, 2.5f, 4));
  p.ellipse({50, 42}, {38, 34}, Paint::solid(white, 2.5f, 8));
  // Covers the lower edge of the head where it crosses the jaw, so that both read as one bone.
  // Eyes, nose and teeth have to come after it.
  p.box({34, 58, 32, 20}, 3, Paint::flat(darker(white, 0.03f)));
  p.circle({35, 45}, 10, Paint::flat(night));
  p.circle({65, 45}, 10, Paint::flat(night));
  p.polygon({{50, 54}, {55, 64}, {45, 64}}, Paint::flat(night), 1);
  for (const float x : {43.0f, 50.0f, 57.0f}) p.line({{x, 74}, {x, 86}}, 2, Paint::flat(night));
}
void paw(P& p) {
  p.ellipse({50, 66}, {26, 21}, Paint::solid(teal, 2.5f, 8));
  for (const Vec2 at : {Vec2{17, 46}, Vec2{38, 25}, Vec2{62, 25}, Vec2{83, 46}})
    p.ellipse(at, {10, 13}, Paint::solid(teal, 2.5f, 5));
}
void wolf(P& p) {
  // The sign mirrors the ear about x = 50: its tip lies at x 16 for -1 and x 84 for 1.
  for (const float side : {-1.0f, 1.0f}) {
    p.polygon({{50 + side * 34, 8}, {50 + side * 38, 46}, {50 + side * 10, 30}},
              Paint::solid(iron, 2.5f, 4), 2);
  }
  p.polygon({{14, 40}, {50, 24}, {86, 40}, {66, 74}, {50, 92}, {34, 74}},
            Paint::solid(steel, 2.5f, 8), 6);
  p.polygon({{38, 62}, {62, 62}, {50, 88}}, Paint::flat(white), 3);
  for (const float x : {34.0f, 66.0f}) p.circle({x, 50}, 5, Paint::flat(night));
  p.circle({50, 84}, 6, Paint::flat(night));
}
void hawk(P& p) {
  p.circle({44, 46}, 34, Paint::solid(brown, 2.5f, 8));
  p.ellipse({40, 56}, {22, 20}, Paint::flat(cream));
  p.polygon({{66, 38}, {96, 52}, {84, 70}, {64, 62}}, Paint::solid(gold, 2.5f, 4), 3);
  p.circle({54, 42}, 8, Paint::solid(white, 2, 0));
  p.circle({56, 42}, 4, Paint::flat(night));
  p.line({{40, 28}, {62, 34}}, 5, Paint::flat(night));
}
void cyclops(P& p) {
  p.ellipse({50, 54}, {37, 38}, Paint::solid(green, 2.5f, 8));
  p.polygon({{44, 20}, {50, 2}, {56, 20}}, Paint::solid(cream, 2.5f, 2), 1);
  p.ellipse({50, 46}, {21, 16}, Paint::solid(white, 2.5f, 4));
  p.circle({50, 46}, 8, Paint::flat(night));
  p.line({{32, 76}, {50, 82}, {68, 76}}, 5, Paint::flat(night));
}
// What calls a pet is a piece of it, and an awakened one shines.
void creature(P& p, const standIn::Words& words, const std::function<void(P&)>& draw) {
  if (words.has("moshen")) p.polygon(star({50, 50}, 50, 12, 0.8f), Paint::solid(gold, 2, 4), 2);
  if (words.has("chip")) {
    p.polygon({{10, 16}, {62, 6}, {94, 40}, {80, 92}, {24, 94}, {4, 56}},
              Paint::solid(violet, 2.5f, 6), 4);
  }
  // The condition groups as (moshen or chip) ? 0.66 : 1, so an animal without a background fills
  // the whole square.
  const float size = words.has("moshen") || words.has("chip") ? 0.66f : 1;
  // The offset keeps the middle in place: at 0.66 it is 17, and 17 + 50 * 0.66 = 50.
  p.within({50 - 50 * size, 50 - 50 * size}, size, false, [&] { draw(p); });
}
// Without what says that it is a pet.
standIn::Words nameOf(standIn::Words words) {
  std::erase_if(words.all, [](const std::string& one) {
    return one == "pet" || one == "chip" || one == "moshen";
  });
  return words;
}
void essence(P& p) {
  p.polygon({{50, 20}, {70, 54}, {50, 80}, {30, 54}}, Paint::solid(teal, 2.5f, 8), 14);
  p.ellipse({42, 54}, {6, 13}, Paint::flat({1, 1, 1, 0.5f}));
}
void manna(P& p) {
  for (const Vec2 at : {Vec2{30, 66}, Vec2{68, 68}, Vec2{50, 40}}) {
    p.circle(at, 22, Paint::solid(cream, 2.5f, 6));
  }
}
void holy(P& p) {
  p.polygon(star({50, 52}, 46, 4, 0.4f), Paint::solid(gold, 2.5f, 5), 2);
  p.circle({50, 52}, 12, Paint::flat(white));
}
void scroll(P& p) {
  p.box({20, 16, 60, 70}, 2, Paint::solid(cream, 2.5f, 3));
  for (const float y : {38.0f, 50.0f, 62.0f})
    p.line({{31, y}, {69, y}}, 4, Paint::flat(darker(cream, 0.4f)));
  for (const float y : {10.0f, 76.0f})
    p.box({12, y, 76, 15}, 7, Paint::solid(darker(cream, 0.12f), 2.5f, 5));
}
void eye(P& p) {
  p.polygon({{6, 50}, {28, 30}, {50, 24}, {72, 30}, {94, 50}, {72, 70}, {50, 76}, {28, 70}},
            Paint::solid(white, 2.5f, 5), 1);
  p.circle({50, 50}, 19, Paint::solid(blue, 2, 5));
  p.circle({50, 50}, 9, Paint::flat(night));
  p.circle({44, 44}, 4, Paint::flat(white));
}
void bin(P& p) {
  p.box({38, 8, 24, 14}, 4, Paint::solid(steel, 2.5f, 2));
  p.polygon({{20, 28}, {80, 28}, {74, 92}, {26, 92}}, Paint::solid(steel, 2.5f, 6), 3);
  p.box({14, 17, 72, 13}, 5, Paint::solid(lighter(steel, 0.15f), 2.5f, 4));
  for (const float x : {38.0f, 50.0f, 62.0f}) p.line({{x, 42}, {x, 80}}, 5, Paint::flat(iron));
}
// The arc takes 21 points, 13 degrees apart, clockwise from 75 to 335 degrees. It ends near {37,
// 27}, at the back of the arrowhead, whose corners are fixed: a change to the start, the step or
// the radius pulls the two apart.
void round(P& p) {  // an arrow that goes round
  std::vector<Vec2> line;
  for (int i = 0; i <= 20; ++i)
    line.push_back(around({50, 54}, 30, 75 + static_cast<float>(i) * 13));
  for (const bool edge : {true, false}) {
    const Paint paint = edge ? Paint::solid(white, 3, 0) : Paint::flat(white);
    p.line(line, 13, paint);
    p.polygon({{38, 4}, {66, 24}, {38, 44}}, paint, 2);
  }
}
// The knobs sit on the top and right sides of the box and overlap it, so the second, flat pass is
// what removes the edges between them.
void jigsaw(P& p) {  // a piece of a puzzle
  for (const bool edge : {true, false}) {
    const Paint paint = edge ? Paint::solid(violet, 4, 0) : Paint::flat(violet);
    p.box({16, 32, 52, 52}, 5, paint);
    p.circle({42, 28}, 13, paint);
    p.circle({72, 58}, 13, paint);
  }
}
void bomb(P& p) {
  p.line({{62, 30}, {72, 16}, {86, 18}}, 6, Paint::solid(brown, 2, 0));
  p.circle({44, 58}, 34, Paint::solid(night, 2.5f, 12));
  p.box({50, 20, 22, 16}, 3, Paint::solid(iron, 2.5f, 3));
  p.ellipse({32, 44}, {9, 7}, Paint::flat({1, 1, 1, 0.4f}));
  p.polygon(star({88, 18}, 12, 6), Paint::solid(gold, 0, 0), 1);
}
void wing(P& p) {
  // The shape covers x 4 to 47. The mirrored round starts from x 100 and puts the same shape at 53
  // to 96, which leaves a narrow gap between the wings.
  for (const bool mirrored : {false, true}) {
    p.within({mirrored ? 100.0f : 0.0f, 0}, 1, mirrored, [&] {
      p.polygon({{47, 74},
                 {36, 82},
                 {32, 74},
                 {22, 76},
                 {21, 66},
                 {12, 64},
                 {14, 54},
                 {6, 46},
                 {4, 22},
                 {18, 30},
                 {34, 34},
                 {47, 48}},
                Paint::solid(white, 2.5f, 6), 2);
      for (const Vec2 tip : {Vec2{32, 72}, Vec2{21, 63}, Vec2{14, 51}})
        p.line({tip, {43, 54}}, 2, Paint::flat(darker(white, 0.25f)));
    });
  }
}
void horn(P& p, Color color) {
  p.polygon({{8, 62}, {14, 74}, {34, 78}, {58, 70}, {92, 86}, {84, 16}, {56, 42}, {34, 56}},
            Paint::solid(color, 2.5f, 10), 3);
  p.ellipse({87, 51}, {8, 34}, Paint::solid(darker(color, 0.3f), 2, 3));
  p.line({{36, 55}, {40, 77}}, 5, Paint::flat(darker(color, 0.25f)));
}
// As with the hourglass, this is the overload for the table, and symbol() casts to its type to
// tell it apart.
void horn(P& p) { horn(p, gold); }
void packet(P& p) {  // red, with gems in it
  p.box({20, 6, 60, 88}, 5, Paint::solid(red, 2.5f, 6));
  p.polygon({{20, 8}, {80, 8}, {50, 42}}, Paint::solid(darker(red, 0.15f), 2, 3), 2);
  p.circle({50, 44}, 13, Paint::solid(gold, 2, 3));
}
void people(P& p) {
  p.within({-2, 8}, 0.6f, false, [&] { person(p); });
  p.within({42, 8}, 0.6f, false, [&] { person(p); });
  // The third person is larger, lower and painted last, so it stands in front of the other two.
  p.within({15, 25}, 0.7f, false, [&] { person(p); });
}

void leap(P& p) {  // over a wall
  for (const Vec2 at : {Vec2{34, 58}, Vec2{50, 58}, Vec2{34, 74}, Vec2{50, 74}}) {
    p.box({at.x, at.y, 16, 16}, 2, Paint::solid(steel, 2.5f, 4));
  }
  std::vector<Vec2> way;
  // Thirteen points from -90 degrees, left of the wall at {12, 58}, over the top at y 20 to 66
  // degrees, where the arrowhead takes over.
  for (int i = 0; i <= 12; ++i) {
    way.push_back(around({50, 58}, 38, -90 + static_cast<float>(i) * 13));
  }
  for (const bool edge : {true, false}) {
    const Paint paint = edge ? Paint::solid(green, 3, 0) : Paint::flat(green);
    p.line(way, 10, paint);
    p.polygon({{72, 52}, {98, 46}, {92, 76}}, paint, 2);
  }
}
void quake(P& p) {  // a crack in the ground
  p.polygon({{6, 40}, {94, 40}, {94, 88}, {6, 88}}, Paint::solid(brown, 2.5f, 8), 5);
  p.polygon({{44, 38}, {62, 38}, {54, 52}, {68, 58}, {54, 90}, {48, 90}, {50, 66}, {36, 58}},
            Paint::flat(night), 1);
  for (const float x : {18.0f, 74.0f}) {
    p.line({{x, 32}, {x + 5, 24}, {x - 3, 17}, {x + 3, 8}}, 5, Paint::solid(orange, 2, 0));
  }
}

// One line of the table: words separated by spaces, and the function that paints them. The views
// point at string literals, which last as long as the program. The function's address also serves
// symbol() as the identity of the symbol, so replacing it here can switch off a special case
// there.
struct Symbol {
  std::string_view words;
  void (*draw)(P&);
};
// The first line with a word of the name counts, so the plainer meaning stands further down.
constexpr Symbol symbols[] = {
    {"clover", clover},
    {"jigsaw", jigsaw},
    {"hourglass", hourglass},
    {"wolf", wolf},
    {"hawk", hawk},
    {"duyan", cyclops},
    {"essence", essence},
    {"manna", manna},
    {"holy", holy},
    {"jump", leap},
    {"earthquake", quake},
    {"helmet", helmet},
    {"necklace amulet", necklace},
    {"boots shoes", boots},
    {"leggings trousers", leggings},
    {"buckler shields", shield},
    {"dagger", sword},
    {"key", key},
    {"chest", chest},
    {"plan", scroll},
    {"scrap", gear},
    {"packet", packet},
    {"shield", shield},
    {"bread", loaf},
    {"close cancel del delete remove no cross lose", cross},
    {"confirm ok yes submit tick check done win complete", tick},
    {"reload refresh replay reset retry again rotate change rebound exchange", round},
    {"lock locked unlock", padlock},
    {"diamond gem gems stone jade", gem},
    {"ruby crystal", ruby},
    {"iron oil metal ore", ingot},
    {"gold coin coins money silver cost price resource income production", coin},
    {"food farm meat grain", food},
    {"clock time speed cd wait", clock},
    {"hitpoint hp heart life heal health blood", heart},
    {"armor", cuirass},
    {"defense defence def protect", shield},
    {"damage atk attack hit sword power strength weapon", sword},
    {"war battle fight points pvp arena versus raid duel", crossed},
    {"troops troop army camp soldier barracks equip equipment", helmet},
    {"medal rank honor honour achievement ladder quality grade", medal},
    {"star stars stardust mark", rated},
    {"trophy cup champion", trophy},
    {"vip crown king empire emperor", crown},
    {"set setting settings option config gear system", gear},
    {"mail letter email inbox post", letter},
    {"chat talk msg message say send speak", bubble},
    {"shop store buy sell mall market cart", bag},
    {"gift present award reward bonus lottery", present},
    {"box bag pack package storage treasure", chest},
    {"fire burn rage flame hot", flame},
    {"lighting lightning bolt thunder thunderstrike storm whirlwind shockwave aurora energy", bolt},
    {"buff", bonus},
    {"ice froze freeze frost cold snow", frost},
    {"bomb explode blast rocket trap rock stonebowler", bomb},
    {"ambrosia magic mag spell skill potion alchemy medicine research", flask},
    {"union alliance guild banner es league", banner},
    {"flag target goal stage", flag},
    {"horn", horn},
    {"friend friends member members social team support call summon", people},
    {"head avatar player user role face hero account photo", person},
    {"search find zoom", glass},
    {"preview view look watch visit spy", eye},
    {"info about detail details tip tips", info},
    {"help question hint", question},
    {"home base back return city house", house},
    {"build upgrade hammer smithy repair worker make forge", hammer},
    {"skull dead death kill boss monster soul", skull},
    {"pet pets animal beast moshen", paw},
    {"task quest mission scroll sketch book report log record notice list", scroll},
    {"trash bin garbage", bin},
    {"fly air wing angel", wing},
    {"add plus more new", plus},
    {"minus less sub", minus},
    {"up raise", up},
    {"left prev previous", left},
    {"right next go enter arrow play", right},
    {"down download", down},
};

// Goes through the table in order and returns a pointer into it, or null if no line has a word of
// the name. For a name with "gold" and "clover" the clover line comes first and wins over the coin
// line, which leaves "gold" to choose the colour.
const Symbol* find(const standIn::Words& words) {
  const auto found =
      std::ranges::find_if(symbols, [&](const Symbol& one) { return words.hasOne(one.words); });
  return found == std::end(symbols) ? nullptr : found;
}

}  // namespace

// Uses the same lookup as symbol(), so it is true for exactly those words for which symbol()
// paints and returns true.
bool standIn::isSymbol(const Words& words) { return find(words) != nullptr; }

// Paints nothing and returns false if the table knows none of the words. Otherwise the branches
// treat symbols that depend on more than their name, and the last one calls the function from the
// table as it is. A new variant needs its own branch, placed before that last one.
bool standIn::symbol(ShapePainter& painter, const Words& words) {
  const Symbol* const found = find(words);
  if (!found) return false;
  // From here on number 0 stands for anybody, which gives the same picture as person() itself.
  if (found->draw == person) {
    portrait(painter, words.number);
  } else if (found->draw == clover && !words.has("gold")) {
    // Reached without "gold" alone: bronze has its own colour and any other clover is steel. With
    // "gold" the test above fails and the last branch calls clover(), which is gold.
    leaves(painter, words.has("bronze") ? Color::fromHex("B9773F") : steel);
  } else if (found->draw == static_cast<void (*)(P&)>(hourglass)) {
    hourglass(painter, words.has("gold") ? gold : brown);
  } else if (found->draw == packet) {
    // "small" is tested before "medium". The offset centres the smaller packet: at 0.6 it is 20,
    // and 20 + 50 * 0.6 = 50.
    const float size = words.has("small") ? 0.6f : words.has("medium") ? 0.8f : 1;
    painter.within({50 - 50 * size, 50 - 50 * size}, size, false, [&] { packet(painter); });
  } else if (found->draw == static_cast<void (*)(P&)>(horn)) {
    // The first matching word decides, so "invite" goes before "provoke" and "world"; a horn with
    // none of them stays gold.
    horn(painter, words.has("invite")    ? green
                  : words.has("provoke") ? red
                  : words.has("world")   ? sky
                                         : gold);
  } else if (found->draw == wolf || found->draw == hawk || found->draw == cyclops) {
    // These three have drawings of their own, so creature() just adds the background that the
    // words ask for.
    creature(painter, words, found->draw);
  } else if (const Words pet = nameOf(words); found->draw == paw && figureLetters(pet) > 0) {
    // A pet without its own drawing is shown as a figure made from the rest of its name. If
    // figureLetters() finds nothing in what nameOf() leaves, the test fails and the last branch
    // paints the plain paw, without a background.
    creature(painter, words, [&](P& p) { figure(p, "", pet); });
  } else if (found->draw == static_cast<void (*)(P&)>(rated)) {
    // "red" takes precedence over "bluebig", and gold remains for the rest.
    rated(painter, words.has("red") ? red : words.has("bluebig") ? sky : gold);
  } else if (found->draw == flag && words.has("normal")) {  // closed, open or finished
    // 0 gives steel, 3 green and any other number red. Flags without "normal" go to the last
    // branch and are red.
    waving(painter, words.number == 0 ? steel : words.number == 3 ? green : red);
  } else if (found->draw == banner) {
    cloth(painter, words.number);
  } else if (found->draw == medal) {
    placed(painter, words.number);
  } else if (found->draw == bonus) {
    static constexpr void (*kinds[])(ShapePainter&) = {sword, heart, bolt};
    // Numbers 0 and 1 give the sword, 2 the heart and 3 the bolt, and 4 begins again with the
    // sword. The max comes before the remainder because std::size is unsigned: a negative value
    // would first turn into a huge one and pick an unrelated entry.
    kinds[std::max(words.number - 1, 0) % std::size(kinds)](painter);
  } else {
    found->draw(painter);
  }
  return true;
}
